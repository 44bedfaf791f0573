/*
 * Plays the first season's escort, temple and beads in a simulated room, and checks what the views
 * show against what the player's wallet and the world hold. Each test starts a room of its own
 * with startRoom, drives the views by taps and by steps of game time, then compares texts,
 * requests and balances. Chance is pinned where a test needs an exact course, and left open where
 * a range of results will do.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { CannonLayer } from '@game/client/handle/Game/cannon/CannonLayer';
import { lzsPlayMainView } from '@game/client/handle/Season/lzsPlay/lzsPlayMainView';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { appState } from '@game/engine';
import { SEASON_ROOMS } from '@game/server/families/season';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { expect, it, vi } from 'vitest';

const [kind] = SEASON_ROOMS;
const AHEAD = { x: 568, y: 300 };
/**
 * In the escort tests a cart moves on only after a tap here has closed its awards.
 */
const BESIDE_AWARDS = { x: 100, y: 80 };

it('drives the mystery cart on once its awards are closed, and pays at the capital', async () => {
  const { game, setLuck } = await startRoom({ scenario: 'escort', kind });
  // Without luck each pack moves the cart by a single station, which the count by leg relies on.
  // The next test leaves luck alone and therefore accepts one station or two.
  setLuck(false);
  await game.tap('seasonIcon/btnNode');
  await game.until('0/5站');
  await game.tap('help');
  await game.tap('押镖规则');
  expect(game.find('押镖规则')).toBeDefined();
  await game.tap({ x: 60, y: 60 });
  expect(game.find('押镖规则')).toBeUndefined();
  for (let leg = 1; leg <= 5; leg++) {
    await game.tap('pack0/btn');
    await game.step(2500);
    // The awards are still open, so the box must show the station before this leg: on leg 3 it
    // reads 2/5. The fifth leg ends in the word for arrival and not in 5/5.
    expect(game.texts('box0')).toEqual([`${leg - 1}/5站`]);
    await game.tap(BESIDE_AWARDS);
    await game.until(leg < 5 ? `${leg}/5站` : '已抵达', 12_000);
    await game.step(1000);
  }
  await game.tap('box0/state');
  await game.step(1500);
  expect(game.sent(CmdCode.SEASON_YABIAO_FINAL_AWARD)).toHaveLength(1);
  await expectSettled(game);
});

it('leaves a cart at its city until the awards of its pack are closed', async () => {
  const { game } = await startRoom({ scenario: 'escort', kind });
  await game.tap('seasonIcon/btnNode');
  await game.until('0/5站');
  await game.tap('pack1/btn');
  await game.tap('pay');
  await game.step(5000);
  expect(game.texts('box1')).toEqual(['0/5站']);
  await game.tap(BESIDE_AWARDS);
  await game.until(() => /^[12]\/5站$/.test(game.texts('box1')[0]), 20_000);
});

it('shows how far a cart has come, and how often it can still be sent on, though the reply is lost', async () => {
  const { game } = await startRoom({ scenario: 'escort', kind });
  await game.open(ViewConstantVals.SEASON_1_ESCORTCARGO);
  game.world.faults.add({ kind: 'mute', command: CmdCode.TICKET_MALL_EXCHANGE });
  await game.tap('pack1/btn');
  await game.tap('pay');
  await game.until(() => /^[12]\/5站$/.test(game.texts('box1')[0]), 20_000);
  // Stations reached and packs left must add up to five: a cart at 2/5 leaves three purchases.
  expect(game.texts('pack1')).toContain(`剩余${5 - Number.parseInt(game.texts('box1')[0])}次`);
  await expectSettled(game);
});

it('sells packs for tickets until their cart has arrived, and mails a prize that nobody claimed', async () => {
  const { game } = await startRoom({ scenario: 'escort', kind });
  const { player, world } = game;
  const tickets = player.wallet.tickets;
  expect(() => world.mall.sell(player, '17012', 2)).toThrow();
  // With every chance won, three packs are enough for the five stations and the fourth sale must
  // throw.
  vi.spyOn(world.dice, 'chance').mockReturnValue(true);
  for (let purchase = 0; purchase < 3; purchase++) world.mall.sell(player, '17012', 1);
  expect(() => world.mall.sell(player, '17012', 1)).toThrow('镖车已抵达');
  // Three packs at 60 tickets make 180. The balance was read before the refused sale of two, so
  // this also proves that neither refusal cost anything.
  expect(player.wallet.tickets).toBe(tickets - 180);
  await game.cue('go on a day');
  world.today();
  const prize = { id: PropId.FREEZE, count: 5 };
  expect(world.post.boxOf(player).flatMap(({ awards }) => awards)).toContainEqual(prize);
});

it('wakes a hero for tokens, which speeds the cannon up, and prays for ten sticks', async () => {
  const { game } = await startRoom({ scenario: 'temple', kind });
  await game.tap('templeEntrance/big');
  await game.until('等级');
  await game.tap('activate');
  await game.until('1/5');
  expect(game.get(CannonLayer).m_pBottomCannon?.yueMiaoFireSpeed).toBe(0.01);
  await game.step(1500);
  await game.tap(BESIDE_AWARDS);
  await game.step(1500);
  await game.tap('祈福10次');
  await game.until('x50');
  await game.step(1500);
  await game.tap(BESIDE_AWARDS);
  await game.step(1000);
  expect(game.texts('templeEntrance/big')).toContain('125');

  // As for a player who comes from the season's hall.
  Object.assign(LoginManger.stay!, { gameType: ConstantVals.GAME_TYPE_SEASON });
  game.cut();
  await game.step(8000);
  // What the cannon gained from the hero must be there again after the cut, without a new
  // activation.
  expect(game.get(CannonLayer).m_pBottomCannon?.yueMiaoFireSpeed).toBeGreaterThan(0);
  await expectSettled(game);
});

it('tells what the monk’s beads have won though the back key closes them', async () => {
  const { game } = await startRoom({ scenario: 'season1', kind });
  const score = 7500;
  await game.open(
    ViewConstantVals.SEASON_1_LZSPLAY,
    buildProto.LzsScoreInfoResp.create({ rate: [1, 2, 3, 4, 5], score }),
  );
  // The key comes before any bead is touched, so the score can only come from the reply that the
  // view was opened with.
  appState.emit('keydown', { key: 'Back' });
  await game.until(`${score}`);
});

it('links the monk’s beads by touch, opens the balls from the largest, and pays once', async () => {
  const { game, seat, place, setLuck } = await startRoom({ scenario: 'season1', kind });
  const rates = [300, 50, 300, 20, 80];
  // Hands out the five rates in order, one for each weighted draw. Further draws would get 0 and
  // leave the sum at 750.
  vi.spyOn(game.world.dice, 'weighted').mockImplementation(() => ({ value: rates.shift() ?? 0, weight: 1 }) as never);
  const before = game.player.wallet.score;
  // No drops, so that nothing but the beads adds to the wallet.
  vi.spyOn(game.world.drops, 'roll').mockReturnValue([]);
  await place(FISHNAMETYPE.LZS, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
  await game.until('4s');
  const paid = seat.multiple;
  // Taken while the view is open, because the test later waits for this very instance to become
  // invalid.
  const play = game.get(lzsPlayMainView);
  // Beads 0 and 2 are touched twice and bead 3 not at all, yet all five rates must be opened in
  // the end.
  for (const bead of [0, 0, 2, 4, 2, 1]) {
    await game.tap(`part1/bead${bead}`);
    await game.step(250);
  }
  await game.until('x300', 8000);
  await game.until(() => game.texts('total/sum')[0] === '750', 12_000);
  // The order is that of strings, which puts x300 before x50.
  expect(
    game
      .texts('part2')
      .filter(text => text.startsWith('x'))
      .toSorted(),
  ).toEqual(['x20', 'x300', 'x300', 'x50', 'x80']);
  await game.until(() => !play.isValid);
  await game.quiet();
  // The rates add up to 750 stakes, but the balance was read before the shot, so the gain is one
  // stake less: 749.
  expect(game.player.wallet.score).toBe(before + 749 * paid);
  expect(GameUtil.userInfo.serverScore).toBe(game.player.wallet.score);
  await expectSettled(game);
});
