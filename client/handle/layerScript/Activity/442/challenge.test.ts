/*
 * Tests the boss challenge and the exchange of activity 442, mostly by tapping and holding in a
 * running game. onTab opens the hub on a tab, challenge goes on into the game of one boss, and
 * hold keeps a finger down while game time passes. The replies collected by blows tell which shots
 * counted. One test leaves the client out and talks to a TestServer directly, so that the dice can
 * be fixed for each blow.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity442';
import { buildProto, CmdCode } from '@game/common/proto';
import { List, touch } from '@game/engine';
import { type Scenario, VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { Activity442ChallengeGame } from './Activity442ChallengeGame';
import { Activity442Config } from './Activity442Data';

/**
 * Brings no orders of its own; tests that need some add them.
 */
const WITHOUT_PROPS: Scenario = { ...VETERAN, activities: [442] };
const BOSS_AT = { x: 568, y: 300 };

async function onTab(tab: string, scenario: string | Scenario = '442') {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.ACTIVITY_442);
  await game.tap(tab);
  await game.quiet();
  return game;
}

async function challenge(slot: number, scenario?: Scenario) {
  const game = await onTab('挑战首领', scenario);
  await game.tap(`boss${slot}/btn`);
  await game.until('challengeGame');
  await game.quiet();
  return game;
}

async function hold(game: Game, point: { x: number; y: number }, ms: number): Promise<void> {
  touch.start(point);
  await game.step(ms);
  touch.end(point);
}

const blows = (game: Game) => game.received(CmdCode.XLZL_ATTACK_BOSS, buildProto.XlzlBossAttackResp);

it.each([0, 1, 2])('fires at boss %i for as long as a finger is down, and pays for what hits', async slot => {
  const game = await challenge(slot);
  await hold(game, { x: 239, y: 300 }, 500);
  expect(game.get('bullets').children).toHaveLength(0);
  await hold(game, BOSS_AT, 1900);
  // Bullets fly on after the finger lifts, so the number of blows is final only once none is left.
  await game.until(() => game.get('bullets').children.length === 0);
  await game.quiet();
  expect(blows(game)).toHaveLength(10);
  // Ten blows at one order each leave 190 of 200.
  expect(game.player.wallet.count(props.ORDER.id)).toBe(190);
  expect(game.texts('total')).toEqual([`${blows(game).reduce((sum, { damage }) => sum + damage, 0)}`]);

  await game.tap('back');
  await game.until(() => game.texts('held')[0] === '190');
  await expectSettled(game);
});

it('shows the awards of a kill, after which the boss is whole again', async () => {
  const game = await challenge(0);
  await game.cue('weaken the bosses');
  await hold(game, BOSS_AT, 50);
  await closeAwards(game);
  await game.until('3000/3000');
  // The list has one entry, so the touch of 50 ms must give a single blow, and that one kills.
  expect(blows(game)).toMatchObject([{ die: 1, curBlood: 0 }]);
  await game.tap('orders/plus');
  await game.until('先锋礼包');
  await game.step(1000);
  expect(game.find('boss0/btn')).toBeUndefined();
  await expectSettled(game);
});

it('holds fire once the boss has fallen, until the next touch', async () => {
  const game = await challenge(0);
  await game.cue('weaken the bosses');
  touch.start(BOSS_AT);
  await game.until(() => blows(game).length > 0);
  await game.step(1000);
  // The second before this lets bullets already in flight land, so a higher count later would mean
  // new shots under the same finger.
  const fired = blows(game).length;
  await game.step(2000);
  touch.end(BOSS_AT);
  expect(blows(game)).toHaveLength(fired);
  await closeAwards(game);
  await hold(game, BOSS_AT, 50);
  await game.until(() => blows(game).length > fired);
  await expectSettled(game);
});

it.each([
  ['the line breaks', (game: Game) => game.cut()],
  ['he leaves', () => PopLayerManger.closeView(Activity442Config.SubView.CHALLENGEGAME)],
  ['he closes all', () => PopLayerManger.closeAllPopView()],
])('keeps what a player has won when %s under fire', async (_case, interrupt) => {
  const game = await challenge(1);
  vi.spyOn(game.world.dice, 'chance').mockReturnValue(true);
  // Replies are slow enough for some to be still on their way when the interruption comes.
  game.network.latencyMs = 300;
  await hold(game, BOSS_AT, 1000);
  interrupt(game);
  await game.step(3000);
  await expectSettled(game);
});

it('leads a player without an order to the packs, and one who sits in a room back to the hall', async () => {
  const game = await onTab('挑战首领', WITHOUT_PROPS);
  await game.tap('boss0/btn');
  await game.until('破阵令数量不足,是否前往获取');
  await game.tap('确定');
  await game.until('先锋礼包');
  PopLayerManger.closeView(ViewConstantVals.ACTIVITY_442);
  // The same tap is now tried from within a room, where it must bring the message and not the
  // game.
  await game.enterRoom();
  await game.open(ViewConstantVals.ACTIVITY_442);
  await game.tap('挑战首领');
  await game.tap('boss0/btn');
  await game.until('游戏内无法进行挑战,请回到大厅进行挑战！');
  expect(game.find(`${Activity442ChallengeGame.name}`)).toBeUndefined();
});

it('stops with the last order, and tells only once that it was the last', async () => {
  const game = await challenge(0, { ...WITHOUT_PROPS, props: [{ id: props.ORDER.id, count: 1 }] });
  // The delay lets more shots go out before the client hears that the orders are used up.
  game.network.latencyMs = 200;
  await hold(game, BOSS_AT, 2000);
  await game.until('破阵令不足');
  // At least three requests go out, yet there is one blow, for the one order, and a single error
  // for all the rest.
  expect([blows(game).length, game.received(CmdCode.SERVER_ERROR).length]).toEqual([1, 1]);
  expect(game.sent(CmdCode.XLZL_ATTACK_BOSS).length).toBeGreaterThan(2);
  await expectSettled(game);
});

it('executes a boss only once it is weak', () => {
  const server = new TestServer({ scenario: WITHOUT_PROPS });
  const peer = server.guest();
  const { dice } = server.game.world;
  peer.player.wallet.give({ id: props.ORDER.id, count: 9 });
  const isLucky = vi.spyOn(dice, 'chance');
  // Strikes with fixed damage and fixed rolls, and returns how the boss fell: 0 for not at all, 1
  // for killed by the damage itself, 2 for executed.
  const fallAfter = (damage: number) => {
    vi.spyOn(dice, 'integer').mockReturnValue(damage);
    // Not critical, but fatal.
    isLucky.mockReturnValueOnce(false).mockReturnValueOnce(true);
    peer.send(CmdCode.XLZL_ATTACK_BOSS, buildProto.CmOneIntParamReq, { param: 1 });
    // A fatal roll that was not asked for would stay in the queue and be taken as the first roll
    // of the next blow.
    isLucky.mockReset();
    return peer.take(CmdCode.XLZL_ATTACK_BOSS, buildProto.XlzlBossAttackResp).die;
  };
  // After 2000 the boss is still too strong for the fatal roll; another 600, making 2600, lets the
  // roll execute it. The last blow needs no roll, as 3000 is enough by itself.
  expect([fallAfter(2000), fallAfter(600), fallAfter(3000)]).toEqual([0, 2, 1]);
});

it('sells its stock by the clock, in the quantity that was picked, and takes the rest back', async () => {
  const game = await onTab('仙灵宝阁');
  await game.cue('open the sale of the boss challenge');
  await game.quiet();
  await game.tap(game.get('exchange/list').component(List).content.children[0].get('btn'));
  // The dialog opens at the most that can be had, which is 1 here.
  await game.until('已选数量:1');
  await game.tap('确定');
  await game.until('领取成功');
  await game.tap('确定');
  await game.until(() => game.texts('held')[0] === '270');
  expect(game.texts('exchange/list')).toContain('今日售罄');
  await game.step(600);
  await game.tap('reclaim');
  await game.tap('确定');
  await closeAwards(game);
  // The whole rest is handed back at once, so 270 becomes 0.
  expect(game.texts('held')).toEqual(['0']);
  await expectSettled(game);
});
