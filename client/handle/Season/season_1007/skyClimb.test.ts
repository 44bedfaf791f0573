/*
 * Plays the climb of season 1007: fights with guardians, training, the ladder above the last floor
 * and the way in from a room. Most tests enter through atClimb, which opens the view and waits
 * until an opponent or the ladder is there, while two walk in from the hall. Two more drive
 * Season1007Arena directly, to put a late arrival at an exact moment of a fight. What the screen
 * shows is checked against the wallet and against the commands sent, which reveals a request made
 * twice or not at all.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FighterId, LAST_FLOOR, Side } from '@game/common/data/skyClimb';
import { props } from '@game/common/props/skyClimb';
import { CmdCode } from '@game/common/proto';
import { touch } from '@game/engine';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { Season1007Arena } from './Season1007Arena';
import { Season1007Config } from './Season1007Config';

const { SKY, RULE } = Season1007Config.SubViewConfig;
const CHALLENGE = 'challengeState/challenge';
/**
 * Returns a waiter for the game, hence the two pairs of brackets where it is used. The limit of
 * 60_000 leaves room for a whole fight to be played before the floor's text changes.
 */
const floorIs = (text: string) => (game: Game) => game.until(() => game.texts('floor').includes(text), 60_000);

async function atClimb(before?: (game: Game) => unknown) {
  const game = await startInHall({ scenario: 'skyClimb', before });
  await game.open(SKY);
  // Either node will do: a floor with a guardian has the boss, and above the last floor there are
  // the ladder's players instead.
  await game.until(() => game.find('roles/boss') ?? game.find('players'));
  await game.quiet();
  const held = (prop: { id: number }) => game.player.wallet.count(prop.id);
  return { game, held };
}

it('leads from the hall to the first guardian, and past him to the next floor', async () => {
  const game = await startInHall({ scenario: 'skyClimb' });
  await game.tap('sj');
  await game.until('climb');
  await game.step(1000);
  await game.tap('seasonNode/help');
  await game.until('活动规则');
  PopLayerManger.closeAllPopView();
  await game.step(1000);
  await game.tap('climb');
  await game.until('roles/boss');
  await game.step(1000);
  await game.tap(CHALLENGE);
  // The second tap comes while the first is being dealt with and must be swallowed. The check for
  // a single challenge command below, and the 49 orders left, depend on it.
  await game.tap(CHALLENGE);
  await game.until('当前回合数: 2', 20_000);
  // A page that comes during the fight doesn't end it.
  await game.push(CmdCode.TICKET_MALL_EXCHANGE);
  await game.step(500);
  // The mask still being up shows that the view is locked for the running fight even after the
  // page has come.
  expect(game.get('mask').active).toBe(true);
  expect(game.find('跳过战斗')).toBeUndefined();
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER), 30_000);
  await closeAwards(game);
  await floorIs('第二重天')(game);
  expect(game.sent(CmdCode.SEASON_JSJCT_CHALLENGE)).toHaveLength(1);
  expect(game.player.wallet.count(props.CHALLENGE.id)).toBe(49);
  await expectSettled(game);
});

it('frees the view after a refusal, and pays once when it is closed during a fight', async () => {
  const { game, held } = await atClimb();
  // Refuses one challenge only, so the same button can be tried again with success further down.
  game.world.faults.add({ kind: 'refuse', command: CmdCode.SEASON_JSJCT_CHALLENGE, times: 1 });
  await game.tap(CHALLENGE);
  await game.tap('确定');
  await game.step(1000);
  // A mask left up after the refusal would swallow the next tap, and the player would be stuck in
  // the view.
  expect(game.get('season1007_Sky').get('mask').active).toBe(false);
  await game.tap(CHALLENGE);
  await game.until('当前回合数: 1');
  // Closes the view in the first round. The reward must come all the same, and the exact sum in
  // the wallet shows that it came once.
  PopLayerManger.closeView(SKY);
  await closeAwards(game);
  expect(held(props.PILL)).toBe(5011);
  await expectSettled(game);
});

it('goes on with the fight when a guardian who has loaded late takes the place of the one that runs', async () => {
  const { game } = await atClimb();
  const arena = game.get(Season1007Arena);
  const step = { attackPos: Side.RIGHT, targetPos: Side.LEFT, skillId: 0, damage: 1, crit: false, flow: false };
  const end = vi.fn();
  // The strike isn't awaited, because the test has to step in while it runs. `end` records that
  // its promise was resolved.
  void arena.strike({ ...step, effect: [] }, FighterId.FIRST_GUARDIAN).then(end);
  await game.step(100);
  // The newcomer takes the right side, the very side that is attacking. If the strike kept waiting
  // for the replaced fighter, `end` would never be called and the wait below would run out.
  await arena.initRole(FighterId.LAST_GUARDIAN, 100, true, Side.RIGHT);
  await game.until(() => end.mock.calls.length > 0);
});

it('shows a rival who has loaded only after the fight has begun', async () => {
  const { game } = await atClimb();
  const arena = game.get(Season1007Arena);
  const arrival = arena.initRole(FighterId.RIVAL, 0, false, Side.RIGHT);
  // The arrival is still pending here, so `enter` finds the rival not yet loaded. The request to
  // show him has to be remembered until he is there.
  arena.enter(Side.RIGHT, 100);
  await arrival;
  expect(arena.fighterAt(Side.RIGHT)?.node.active).toBe(true);
});

it('loses to a strong guardian, and says when the orders have run out', async () => {
  // Taking 49 leaves a single order, enough for one fight and no more.
  const { game, held } = await atClimb(it => it.player.wallet.take({ id: props.CHALLENGE.id, count: 49 }));
  await game.tap('跳过战斗');
  await game.cue('go to a floor of heaven', 30);
  await game.step(600);
  await game.tap(CHALLENGE);
  await floorIs('第三十重天')(game);
  expect(held(props.CHALLENGE)).toBe(0);
  await game.step(600);
  await game.tap(CHALLENGE);
  await game.step(300);
  // The second tap is answered on the client: the tip is fully visible, and the count of challenge
  // commands stays at one.
  expect(game.get('tips').opacity).toBe(255);
  expect(game.sent(CmdCode.SEASON_JSJCT_CHALLENGE)).toHaveLength(1);
  await expectSettled(game);
});

it('trains the hero, and a held button stops at the first refusal', async () => {
  const { game, held } = await atClimb(it => it.player.wallet.take({ id: props.PILL.id, count: 4850 }));
  await game.tap('attackInfo/plus');
  await game.until('46-66');
  expect(held(props.PILL)).toBe(140);
  // The price is a part of the button.
  const finger = game.get('upCost/icon').worldPosition;
  touch.start(finger);
  await game.step(5000);
  // The second level costs a hundred, and there are ninety left.
  expect(held(props.PILL)).toBe(90);
  // The count includes the earlier tap on plus. The finger stays down for 5000, so a button that
  // went on asking after the refusal would send far more than three.
  expect(game.sent(CmdCode.SEASON_JSJCT_OPT)).toHaveLength(3);
  touch.end(finger);
  await game.step(500);
  // Lifting the finger over the price's icon must not count as a tap on the icon, which would open
  // the prop's panel.
  expect(game.find('九转金丹')).toBeUndefined();
  await expectSettled(game);
});

it('tells what training has cost also to a player who leaves before the answer', async () => {
  const { game, held } = await atClimb();
  const pills = held(props.PILL);
  await game.step(1000);
  game.network.latencyMs = 100;
  const finger = game.get('upCost/icon').worldPosition;
  touch.start(finger);
  // Half of the latency set above, so the answer is still on its way when the finger lifts and the
  // views close.
  await game.step(50);
  touch.end(finger);
  PopLayerManger.closeAllPopView();
  await expectSettled(game);
  expect(held(props.PILL)).toBeLessThan(pills);
});

it('opens a ladder above the last floor, on which a win takes the loser’s place', async () => {
  const { game } = await atClimb(async it => {
    // Runs before the view opens, so atClimb finds the ladder and no guardian.
    await it.cue('go to a floor of heaven', LAST_FLOOR + 1);
  });
  expect(game.texts('player4')).toContain('第21名');
  await game.tap('player4/state/unchallenge');
  await game.until('无法挑战自己');
  await game.tap('确定');
  await game.step(1000);
  await game.cue('train the hero', 200);
  await game.tap('跳过战斗');
  await game.tap('player0/state/challenge');
  await closeAwards(game);
  // The player stands in slot 4 before and after, so only the rank tells of the win. From 21 it
  // goes to 17, the place of player0 four rows above.
  await game.until(() => game.texts('player4').includes('第17名'));
  expect(game.texts('player4')).toContain(game.player.record.nickname);
  await expectSettled(game);
});

it('opens from the season’s room, answers for its rule there, and moves the mark when it closes', async () => {
  const game = await startInHall({ scenario: 'skyClimb' });
  await game.tap('sj');
  await game.until('sea');
  await game.step(1000);
  await game.tap('sea');
  await game.until('season1007_CurFloor', 20_000);
  await game.step(1000);
  await game.tap('十重');
  // Waits until shots are being fired, so the view opens over a room in play.
  await game.until(() => game.sent(CmdCode.GAMESERVER_FISHFIRE).length > 0);
  await game.tap('skyClimbEntrance/big');
  await game.until('roles/boss');
  await game.step(1000);
  await game.tap('season1007_Sky/help');
  await game.until(() => PopLayerManger.getPopView(RULE));
  PopLayerManger.closeView(RULE);
  expect(game.find('skyClimbEntrance/redPoint')).toBeDefined();
  // With the orders gone, the red point on the entrance has to go out as well.
  game.player.wallet.take({ id: props.CHALLENGE.id, count: 50 });
  await game.tap('attackInfo/plus');
  await game.until(() => !game.find('skyClimbEntrance/redPoint'));
  await game.cue('go to a floor of heaven', 20);
  await game.step(1000);
  await game.tap('season1007_Sky/left');
  await game.until('season1007_CurFloor');
  await game.quiet();
  // The mark stood at the tenth floor when the room was entered. Closing the view must bring it to
  // the twentieth, reached in the meantime.
  expect(game.get('二十重').parent?.name).toBe('cur');
  await expectSettled(game);
});
