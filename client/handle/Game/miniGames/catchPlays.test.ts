/*
 * Plays the four special catches through a whole game with a test server, from the catch or a cue
 * to the payout. The tests fix the luck or the dice, tap through the views, and then compare
 * messages, texts and the wallet. Nearly all of them finish by checking that the player can fire
 * again, since a play holds the seat while it lasts. Faults, cut lines and players who leave are
 * added to show that a play still ends and pays no more than once.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { score } from '@game/common/data/props';
import { SKILL_IDS as ID, SPECIALBULLETID } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { assets, Button, events, host, touch } from '@game/engine';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import { TestServer } from '@game/server/testing/TestServer';
import type { Game } from '@game/tests/harness';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { type Room, startRoom } from '@game/tests/harness/room';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { armedCrablotteryScript } from './armedCrab/armedCrablotteryScript';
import { LandFishViewScirpt } from './landGod/LandFishViewScirpt';

/**
 * Straight above the place at x 568 from which the own drill starts, so a tap here also aims the
 * drill upwards.
 */
const AHEAD = { x: 568, y: 330 };
/**
 * The keys double as the names in the play cues, and the numbers are the fish kinds that the
 * events report.
 */
const KINDS = { luckyCarp: 94, armedCrab: 95, earthGod: 97, drillingBit: 98 };
const PLAYS = Object.keys(KINDS) as (keyof typeof KINDS)[];

// Spies on the dice and on the asset loader would otherwise reach into the next test.
afterEach(() => vi.restoreAllMocks());

/** Gives the score as it is after the shot that made the catch. */
async function catchOne({ game, place, setLuck }: Room, kind: number, isLuckyAfter = false): Promise<number> {
  const fish = await place(kind, AHEAD);
  setLuck(true);
  await game.tap(AHEAD);
  await game.until(() => fish.isDie);
  // Luck is switched back only after the fish has died, so the catch is certain and what follows
  // isn't lucky by accident.
  setLuck(isLuckyAfter);
  // The price of the shot is already gone from this score, so a later difference holds the play's
  // payout alone.
  return game.player.wallet.score;
}

async function canFire(game: Game): Promise<boolean> {
  // Counts instead of looking for a message, because earlier shots are in the same list.
  const before = game.sent(CmdCode.GAMESERVER_FISHFIRE).length;
  await game.tap({ x: 300, y: 400 });
  await game.step(400);
  return game.sent(CmdCode.GAMESERVER_FISHFIRE).length > before;
}

async function expectFree(game: Game): Promise<void> {
  await game.step(8000);
  // A view that waits for its button may still be open after the eight seconds, and it would take
  // the test shot's tap.
  if (game.find('确定')) await game.tap('确定');
  await expectSettled(game);
  expect(await canFire(game)).toBe(true);
}

describe('the earth god', () => {
  // A turn is open when the table is there and the waiting node has gone; a tap before that proves
  // nothing.
  const turn = (game: Game) => game.until(() => game.find('table') && !game.find('await'), 20_000);
  const draws = (game: Game) => game.received(CmdCode.EARTH_GOD_BLESS_DO_DRAW, buildProto.EarthGodBlessOpenCardResp);

  it('deals after the rules, and pays the cards up to the zero', async () => {
    const room = await startRoom();
    const { game } = room;
    const before = await catchOne(room, 97);
    expect(await canFire(game)).toBe(false);
    await game.tap(await game.until('开始翻牌', 6000));
    await game.until('有缘人，头一张包你中！');
    // The flag is stored per player once the rules have been passed.
    expect(host.storage.getItem(`landFishCard_${game.player.id}`)).toBe('true');

    const bursts = game.heard(ConstantVals.NOTIFY_SHOW_BURSTMONEY);
    // The multiples add up to 50 + 20 + 0 = 70, shown as 070 and paid as 700. The zero ends the
    // round, so three draws are expected.
    for (const card of [50, 20, 0]) {
      await turn(game);
      expect(game.texts('table')).toEqual([]);
      // Holds for the next pick only, so it has to be set anew before each card is tapped.
      vi.spyOn(game.world.dice, 'pick').mockReturnValueOnce(card);
      await game.tap('slot2/card');
      // A second card tapped in the same turn must not draw again, which the count of three draws
      // below confirms.
      await game.tap('slot3/card');
      await game.until(() => game.texts('table').length === 8);
      expect(game.texts('slot2')).toEqual([`${card}倍`]);
    }
    expect(game.get(LandFishViewScirpt).p_landGodFishMultiple.string).toBe('070');
    await game.until(() => !game.find('table'));
    expect([draws(game).length, bursts, game.player.wallet.score - before]).toEqual([3, [[700, 97]], 700]);
    await expectFree(game);
  });

  it.each(['refuse', 'swallow', 'mute'] as const)('picks by itself, and goes on after a %s', async kind => {
    const { game } = await startRoom();
    // Spoils the first draw only, so that the following ones can show that the play has recovered.
    game.world.faults.add({ kind, command: CmdCode.EARTH_GOD_BLESS_DO_DRAW, times: 1 });
    await game.cue('play earthGod');
    await turn(game);
    await game.until(() => draws(game).length > 0, 50_000);
    // Set after a draw has come through, so the zero falls to a later draw and closes the table.
    vi.spyOn(game.world.dice, 'pick').mockReturnValueOnce(0);
    await game.until(() => !game.find('table'), 40_000);
    await expectFree(game);
  });
});

describe('the lucky carp', () => {
  const turn = (game: Game) => game.until('prompt', 10_000);

  // The stake is 1,600 and doubles with each win: three wins make 12,800 and one makes 3,200,
  // while a lost bet leaves nothing. The bets are on the left, where 1, 2 and 3 win and 4 loses.
  it.each([
    ['wins every turn', [3, 1, 2], 12_800],
    ['loses the second bet', [3, 4], 0],
    ['lets the time run out after a win', [2], 3200],
  ])('pays a player who %s', async (_, faces, payout) => {
    const room = await startRoom();
    const { game } = room;
    const before = await catchOne(room, 94);
    await game.tap(await game.until('挑战翻倍'));
    for (const face of faces) {
      await turn(game);
      vi.spyOn(game.world.dice, 'integer').mockReturnValueOnce(face);
      await game.tap('leftDesk');
      // The other side is tapped in the same turn, and must not count as another bet: the messages
      // sent have to equal the number of faces.
      await game.tap('rightDesk');
      await game.until(`${face}星赢`, 6000);
    }
    await game.until(() => !game.find('pond'), 25_000);
    if (payout === 0) await game.until('luckCarpLoseView');
    expect([game.sent(CmdCode.LUCKY_CARP_BET).length, game.player.wallet.score - before]).toEqual([
      faces.length,
      payout,
    ]);
    await expectFree(game);
  });

  it('is given up once, even if the reply is lost', async () => {
    const { game } = await startRoom();
    const before = game.player.wallet.score;
    // No limit is given for this fault, unlike the single one in the earth god's test.
    game.world.faults.add({ kind: 'mute', command: CmdCode.LUCKY_CARP_GAME_OVER });
    await game.cue('play luckyCarp');
    await game.tap(await game.until('直接领取'));
    // Long enough for a repeated request or a second payment to show up, so the count of one means
    // something.
    await game.step(50_000);
    expect([game.sent(CmdCode.LUCKY_CARP_GAME_OVER).length, game.player.wallet.score - before]).toEqual([1, 1600]);
    await expectFree(game);
  });

  it.each(['refuse', 'mute'] as const)('opens the turn again after a bet that meets a %s', async kind => {
    const { game } = await startRoom();
    game.world.faults.add({ kind, command: CmdCode.LUCKY_CARP_BET });
    await game.cue('play luckyCarp');
    await game.tap(await game.until('挑战翻倍'));
    await turn(game);
    await game.tap('rightDesk');
    // The prompt has to come back without a tap, and the stake of 1,600 must still be shown, as
    // the failed bet cost nothing.
    await game.until('prompt', 15_000);
    expect(game.texts()).toContain('1,600');
    await game.step(17_000);
    await expectFree(game);
  });
});

// The second column lists the skills whose icons should vanish during the play. The earth god
// stops both, while the armed crab leaves the lock running.
it.each([
  ['earthGod', [ID.SKILL_LOCKFISH, ID.SKILL_QUICKBULLET]],
  ['armedCrab', [ID.SKILL_QUICKBULLET]],
] as const)('lets the time of a skill that the play %s has no use for stand still', async (play, idle) => {
  const { game } = await startRoom({ scenario: 'skills' });
  const used = [ID.SKILL_LOCKFISH, ID.SKILL_QUICKBULLET];
  for (const id of used) {
    await game.tap(await game.until(`skill${id}`));
    await game.step(600);
  }
  await game.cue(`play ${play}`);
  await game.step(500);
  // What goes on in the play begins again with it.
  const icons = () => game.get('LeftDuration').children.filter(icon => icon.isValid);
  // Gives 2 - 2 = 0 icons for the earth god and 2 - 1 = 1 for the armed crab.
  await game.until(() => icons().length === used.length - idle.length);
});

describe('the armed crab', () => {
  it.each([
    ['free', true, '×1倍', 0, 233],
    ['power', false, '×2倍', 10, 226],
  ])(
    'lends the %s cannon for a time that fish prolong, and pays unfired shots',
    async (cannon, isFree, badge, price, restsAt) => {
      const { game, place, setLuck } = await startRoom();
      // Luck decides the draw here: lucky gives the free cannon, unlucky the power one.
      setLuck(isFree);
      await game.cue('play armedCrab');
      await game.until('chosen', 10_000);
      // A precision of -1 allows a difference of less than 5, so 233 and 226 can't stand in for
      // each other. The free strip stops while it still has some speed, and so rests further
      // right.
      expect(game.get(armedCrablotteryScript).p_binkLightMask.x).toBeCloseTo(restsAt, -1);
      expect(await canFire(game)).toBe(false);
      await game.until('22秒');
      expect([game.texts('LEFTNODE'), !!game.find(`${cannon}CannonMark`)]).toEqual([[badge], true]);

      const totals = game.heard(ConstantVals.NOTIFY_SHOW_VERYGOOD);
      const before = game.player.wallet.score;
      await place(9, AHEAD);
      setLuck(true);
      await game.tap(AHEAD);
      await game.until('+2秒');
      // The fish pays 90, and the shot costs nothing with the free cannon but 10 with the power
      // one.
      expect(game.player.wallet.score - before).toBe(90 - price);
      await game.step(22_000);
      // The first 22 seconds are over, but the two that the fish added are not, so no total may
      // have appeared.
      expect(totals).toEqual([]);
      await game.until(() => totals.length > 0);
      await game.step();
      // The total is the catch of 90 plus 119 unfired shots at 10 each, which makes 1,280.
      expect([totals, game.find('RIGHTNode'), game.find(`${cannon}CannonMark`)]).toEqual([
        [[90 + 119 * 10, true, 95]],
        undefined,
        undefined,
      ]);
      expect(game.get('rBtn').component(Button).interactable).toBe(true);
      await expectFree(game);
    },
  );

  // Ends the play at an early and at a later moment of its opening. In neither case may a draw be
  // sent afterwards.
  it.each([500, 3000])('takes no cannon after an end at %i ms', async ms => {
    const { game, chairId } = await startRoom();
    await game.cue('play armedCrab');
    await game.step(ms);
    await game.push(CmdCode.ARMED_CRAB_TIME_OUT, buildProto.ArmedCrabEndResp, { chairId });
    await game.step(8000);
    expect([game.find('crabWheel'), game.sent(CmdCode.ARMED_CRAB_DRAW), await canFire(game)]).toEqual([
      undefined,
      [],
      true,
    ]);
  });
});

describe('the drill', () => {
  it('flies where it is aimed, catches what it touches and shows the total after its blast', async () => {
    const room = await startRoom({ rivalChair: 0 });
    const { game, rival } = room;
    const before = await catchOne(room, 98);
    // Lies on the line from the start through the aimed point, so a drill shot straight up has to
    // touch it.
    const prey = await room.place(9, { x: 568, y: 450 });
    touch.start({ x: 300, y: 400 });
    await game.until('drillTips', 5000);
    events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: false });
    events.emit(ConstantVals.STOPFIRE);
    // A finger that has rested on the sea since before hasn't aimed.
    touch.move({ x: 200, y: 400 });
    await game.step(1000);
    touch.end({ x: 200, y: 400 });
    await game.step();
    await game.tap(AHEAD);
    await game.until(() => prey.isDie, 5000);
    await game.step(100);
    expect(game.texts('drillScore')).toEqual(['90']);
    const [{ bulletangle }] = game.sent(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillReq);
    // The own screen sends -270 and the rival receives 270, so the sign is turned on the way.
    expect(bulletangle).toBeCloseTo(-270);
    const relayed = rival.take(CmdCode.DRILL_FISH_OTHER_PLAYER_FIRED_DRILL, buildProto.FireDrillResp);
    expect(relayed.bulletangle).toBeCloseTo(270);

    await game.until('drillBlast', 12_000);
    // The win must wait for the blast, although the drill is already done catching.
    expect(game.find('bigWinner')).toBeUndefined();
    await game.until('bigWinner');
    const [{ totalWinScore }] = game.received(CmdCode.DRILL_FISH_GAME_OVER, buildProto.DrillFishGameOver);
    expect(game.player.wallet.score - before).toBe(totalWinScore);
    await expectFree(game);
  });

  it('fires straight up when nobody aims', async () => {
    const { game } = await startRoom();
    await game.cue('play drillingBit');
    await game.until('9秒', 6000);
    // Outlasts the nine seconds of the countdown, after which the drill goes off without a point.
    await game.step(10_000);
    expect(game.sent(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillReq)).toMatchObject([{ bulletangle: 90 }]);
  });

  it('may claim only in flight, and no more than its budget', () => {
    const server = new TestServer();
    const ann = server.guest().enterRoom();
    const { spawner, sea } = ann.seat.room;
    const [drill] = spawner.releaseSchool(98);
    const squids = spawner.release(9, Array(40).fill(0), 60);
    const claimAll = () => squids.forEach(({ id }) => ann.hit(SPECIALBULLETID.drillingBit, id));
    server.roll = 0;
    ann.fire(1).hit(1, drill.id);
    // The drill is caught but not fired yet, so none of the forty squids may be taken.
    claimAll();
    expect(sea.fish).toHaveLength(40);
    ann.send(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillReq, { bulletangle: 90 });
    server.clock.advance(9000);
    claimAll();
    // All forty are claimed again in flight, but only eight go: 40 - 32 is what the budget covers.
    expect(sea.fish).toHaveLength(32);
  });
});

describe.each(PLAYS)('%s', name => {
  /** What is seen of the play at the other seat. */
  const show = { earthGod: 'tudi_other', luckyCarp: 'lucky_fish_other', armedCrab: 'crabWheel', drillingBit: 'drill' }[
    name
  ];

  // The early cut comes while the play is still being set up, the late one when it is well under
  // way.
  it.each([200, 7000])('is paid once, and frees the seat, when the line is cut after %i ms', async ms => {
    const { game } = await startRoom();
    const before = game.player.wallet.score;
    await game.cue(`play ${name}`);
    await game.step(ms);
    await game.cut();
    await game.step(6000);
    const paid = game.player.wallet.score;
    // A piece that is still there adds its name to the list, so a failure tells which one was
    // left.
    expect([paid > before, ...['table', 'start', 'crabWheel', 'drill'].filter(it => game.find(it))]).toEqual([true]);
    await game.step(50_000);
    expect(game.player.wallet.score).toBe(paid);
    await expectFree(game);
  });

  it('frees the seat when its pieces fail to load', async () => {
    const { game } = await startRoom();
    // Bound before the spy is set; taken later, it would be the mock, which would call itself
    // without end.
    const load = assets.load.bind(assets);
    vi.spyOn(assets, 'load').mockImplementation((path, ...rest) =>
      path.includes('specialPlay') ? Promise.resolve(null) : load(path, ...rest),
    );
    await game.cue(`play ${name}`);
    // With no view to tap, the play can end only by itself, so the wait is generous.
    await game.step(65_000);
    await expectFree(game);
  });

  it('leaves nothing behind for the next player when the other stands up in mid-play', async () => {
    const { game, rival } = await startRoom({ rivalChair: 0 });
    await game.cue(`play ${name} opposite`);
    await game.until(show);
    await game.step(4000);
    // Sent under every play name, but it is meant for the drill, which should be in the air when
    // its player leaves.
    rival.send(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillReq, { bulletangle: 90 });
    await game.step(500);
    game.world.rooms.leave(rival.player);
    // His place is kept for him while he is in the hall.
    rival.connection.closed();
    const next = new ScriptedPeer(game.server).register('next').logIn('next');
    // An odd sum, so that the score on the screen can be told from one left by the former player.
    next.player.wallet.give(score(77));
    next.enterRoom();
    await game.step(15_000);
    expect(game.find(show)).toBeUndefined();
    expect(game.texts('topInfo')).toContain(String(next.player.wallet.score));
  });

  it('is played by the robot, with a show at its seat and a wheel at the end', async () => {
    const { game, seat } = await startRoom();
    seat.room.seatRobot();
    await game.step(2000);
    const wheels = game.heard(ConstantVals.NOTIFY_SHOW_TURNTABLE);
    await game.cue(`play ${name} opposite`);
    await game.until(show);
    // A play at the other seat must not hold the own one.
    expect(await canFire(game)).toBe(true);
    await game.until(() => wheels.length > 0, 40_000);
    await game.step(1000);
    // Exactly one wheel is expected, with the kind of the play and the other chair.
    expect([wheels, game.find(show)]).toEqual([
      [[expect.any(Number), KINDS[name], GameUtil.userInfo.chairIdOther]],
      undefined,
    ]);
  });
});
