/*
 * Plays the campaign through its real views against a server in the same process, from the choice
 * of a mecha to the packs. The tests tap texts and nodes, then compare what the screen shows with
 * what the server's wallet holds. Faults are added to lose an answer or a request, and a cut line
 * breaks the connection. Time moves by game.step, so the lengths of the steps decide which phase a
 * test hits.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FIT_CANNON, skinIdOf } from '@game/common/data/cannons';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/mecha';
import { buildProto, CmdCode } from '@game/common/proto';
import { MECHA_ROOM } from '@game/server/features/campaigns/mecha/goods';
import { land } from '@game/server/room/catches';
import { owns } from '@game/server/families/wardrobe';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startRoom } from '@game/tests/harness/room';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { MeChaRoomPlayEntrance } from './MeChaRoomPlayEntrance';

const { FUEL, CORE, PART } = props;

/**
 * Starts in the mecha room and opens the main view, ready once its button for the fight can be
 * seen. The press it returns taps its targets in order, with 1100 ms after each.
 */
async function openCampaign() {
  const { game } = await startRoom({ scenario: 'mecha', kind: MECHA_ROOM });
  await game.open(ViewConstantVals.MECHA_MAIN);
  await game.until('出击');
  const press = async (...targets: string[]) => {
    for (const target of targets) {
      await game.tap(target);
      await game.step(1100);
    }
  };
  return { game, press };
}

/**
 * Counts in the server's wallet, not in what the client shows.
 */
const held = ({ player }: Game, { id }: { id: number }) => player.wallet.count(id);
/**
 * The indices of the places that are lit: [2] means that only the third one is.
 */
const litPlaces = (game: Game) => game.get('places').children.flatMap((it, i) => (it.get('icon2').active ? [i] : []));
/**
 * Fixes the next throws in order; once they are used up, the dice are real again.
 */
const throwing = (game: Game, ...throws: number[]) => {
  const dice = vi.spyOn(game.world.dice, 'integer');
  for (const thrown of throws) dice.mockReturnValueOnce(thrown);
};

it('leads from the hall to the choice of a mecha, which survives a lost answer, and then to the campaign', async () => {
  const game = await startInHall({ scenario: 'mechaChoice' });
  await game.tap('经典捕鱼');
  await game.tap('机甲霸主');
  await game.until('我的积分', 20_000);
  await game.step(1000);
  await game.tap('我的积分');
  await game.until('选择你的机甲，选定后不可更改');
  await game.step(500);
  // The choice reaches the server but its answer doesn't come back, so only the main page can lead
  // on.
  game.world.faults.add({ kind: 'mute', command: CmdCode.MECHA_OPT });
  await game.tap('选择');
  await game.until('出击', 20_000);
  expect(PopLayerManger.getPopView(ViewConstantVals.MECHA_SELECT)).toBeFalsy();
  // One request in all: the choice wasn't sent a second time.
  expect(game.sent(CmdCode.MECHA_OPT)).toHaveLength(1);
  await expectSettled(game);
});

it('tells in the room’s panel what there is to do, and the points of every catch', async () => {
  const { game, seat } = await startRoom({ scenario: 'mecha', kind: MECHA_ROOM });
  await game.until('redPoint');
  await game.tap('smallSwitch');
  await game.until('我的积分');
  // Without a seat nothing would land, and the wait for the points below would fail.
  if (seat) land(seat, { id: 0, multiple: 1000, power: 1 }, seat.room.spawner.release(19, [0], 30));
  await game.until(() => game.texts(game.get(MeChaRoomPlayEntrance).node).includes('60'));
});

it('marches by the dice, strikes at the end of the way, and kills at once', async () => {
  const { game, press } = await openCampaign();
  await press('出击');
  const hpOf = () => game.texts('battle/progressBar').join('');
  const whole = hpOf();

  throwing(game, 2, 4);
  await game.tap('行进一次');
  // The second tap comes while the first march is under way and must not count. The mecha stands
  // on place 2, and the throw of 4 is still unused.
  await game.tap('行进一次');
  await game.until(() => litPlaces(game).join() === '2', 8000);
  await game.quiet();
  // The health is whole, since the way hasn't been finished.
  expect([held(game, FUEL), hpOf()]).toEqual([29, whole]);

  await game.step(600);
  // Now the 4 is thrown, and 2 + 4 = 6 reaches the end of the way, as the single 6 does in a later
  // test.
  await game.tap('行进一次');
  await game.tap('wheel/close');
  expect((await closeAwards(game)).join()).toContain('幸运豆');
  await game.quiet();
  // After the blow the mecha is back at the start, and the monster's health has changed.
  expect(litPlaces(game)).toEqual([0]);
  expect(hpOf()).not.toBe(whole);

  await press('一击歼灭');
  await closeAwards(game);
  await game.until('出击');
  expect(held(game, CORE)).toBe(2);
  await expectSettled(game);
});

it('hires a mecha, asks until it is told that the work has ended, and collects the pay', async () => {
  const { game, press } = await openCampaign();
  const asked = () => game.sent(CmdCode.MECHA_EMPLOY_PAGE).length;
  await press('雇佣机甲', '雇佣');
  await game.until('工作中');
  await game.cue('finish the mechas’ work');
  // Counted before the push, so that the requests made from here on can be told apart.
  const before = asked();
  // The server's work is already done, but the client is told of 3 more seconds and must wait for
  // them.
  const employInfo = [{ id: 3, work: true, workTimeRemain: 3 }];
  await game.push(CmdCode.MECHA_EMPLOY_PAGE, buildProto.MechaEmployPageRes, { employInfo });
  await game.step(2900);
  // After 2.9 of the 3 seconds the clock still shows one, and nothing has been asked.
  expect([game.texts('state2').includes('00小时00分01秒'), asked()]).toEqual([true, before]);
  // The first question gets lost, so a client that asks only once would wait for ever.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.MECHA_EMPLOY_PAGE, times: 1 });
  await game.step(5000);
  // Two more: the one that was swallowed, and the one that was answered.
  expect(asked()).toBe(before + 2);
  await press('领取');
  expect((await closeAwards(game)).join()).toContain('歼灭核心');
  await expectSettled(game);
});

it('builds the mechas up until they join to a cannon, whose stars rise', async () => {
  const { game, press } = await openCampaign();
  await press('机甲工厂', 'btn_fit');
  await game.until('相关机甲等级不足,无法使用合体功能!');
  await press('确定');
  // Joining was refused above for too low levels, so each mecha in the factory is tapped once.
  for (const mecha of game.get('factory').get('list/view/content').children) {
    await game.tap(mecha.get('state1').worldPosition);
    await closeAwards(game);
  }
  expect(held(game, PART)).toBe(180);
  await press('btn_fit', '激活合体');
  const cannon = skinIdOf(FIT_CANNON);
  expect(owns(game.world, game.player, cannon)).toBe(true);
  await game.cue('let the next star succeed');
  await press('升星');
  await game.until('LV.1');
  // Star stones, and from now on stardust as well.
  expect(game.texts('costs').filter(text => text.includes('/'))).toHaveLength(2);
  await expectSettled(game);
});

it('pays a march once, whether its hub closes before the blow or its answer is lost', async () => {
  const { game, press } = await openCampaign();
  await press('出击');
  // A single 6 goes all the way, so this march ends with a blow.
  throwing(game, 6);
  await game.tap('行进一次');
  await game.tap('wheel/close');
  await game.step(1000);
  // The hub closes before the blow has been shown, yet the award must still appear.
  await game.tap('hub/close');
  expect((await closeAwards(game)).join()).toContain('幸运豆');

  await game.open(ViewConstantVals.MECHA_MAIN);
  await game.until('一击歼灭');
  await game.step(600);
  game.world.faults.add({ kind: 'mute', command: CmdCode.MECHA_OPT });
  await game.tap('一击歼灭');
  await game.until('出击', 20_000);
  // The fuel went down for one march, and the lost answer to the kill didn't pay the cores twice.
  expect([held(game, FUEL), held(game, CORE)]).toEqual([29, 2]);
  await expectSettled(game);
});

// The delay after the tap picks the phase in which the line is cut. In each case the server has
// already moved the mecha by 3, so the client must end on place 3 with one march paid.
it.each([
  ['before the answer', 0],
  ['while the wheel spins', 2000],
  ['while the mecha walks', 4200],
])('brings the mecha to where the server has it after a line that was cut %s', async (_when, ms) => {
  const { game, press } = await openCampaign();
  await press('出击');
  throwing(game, 3);
  await game.tap('行进一次');
  await game.step(ms);
  game.cut();
  await game.step(10_000);
  await game.until(() => litPlaces(game).join() === '3', 20_000);
  // A mask left over from the broken march would keep the page from being touched.
  expect(game.find('fight/mask')).toBeFalsy();
  expect(held(game, FUEL)).toBe(29);
  await game.until('x29');
  await expectSettled(game);
});

it('pays tasks into the pass, and sells packs for tickets and for diamonds', async () => {
  const { game, press } = await openCampaign();
  // Ten runs are entered straight into the server's tally, so that a task can be claimed without
  // playing them.
  game.world.tally.add(game.player, 'mecha.runs', 10);
  await press('军团任务', '领取');
  await closeAwards(game);
  await press('通行证', '一键领取');
  await closeAwards(game);
  await game.until('already_get');
  await press('mechaPassCard/panel/close');
  // The claim in the pass put out the red point on the task page beneath it.
  expect(game.find('passCard/rp')).toBeFalsy();

  await press('战争补给', '10', '购买');
  await closeAwards(game);
  await game.until(() => game.texts('gift0').join('').includes('今日剩余2'));

  await press('讨伐怪兽', '出击', '歼灭礼包', '50');
  await closeAwards(game);
  expect(held(game, CORE)).toBe(4);
  // Takes all tickets but 20, so that the pack for 60 can't be paid.
  game.player.wallet.take({ id: PropId.TICKET, count: GameUtil.userInfo.giftCount - 20 });
  game.player.pushBelongings();
  // Waits until the client knows the new count, or the tap could still go by the old one.
  await game.until(() => GameUtil.userInfo.giftCount === 20);
  await press('60');
  await game.until('您的点券数量不足，是否补充？');
  await expectSettled(game);
});
