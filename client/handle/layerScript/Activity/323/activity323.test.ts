/*
 * Plays the festival hub through the test harness and checks what the player sees, holds and
 * sends. The hub tests start with onTab, which gives a fixed stock and opens one tab, except the
 * one that pays with money, which starts in the hall with its own config. Each of them ends with
 * expectSettled. The table of wheel runs needs no game and checks the path alone.
 */
import { GameButtonLayer } from '@game/client/handle/Game/btn/GameButtonLayer';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity323';
import { CmdCode } from '@game/common/proto';
import { Sprite } from '@game/engine';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { enterByAdvert, startInHall } from '@game/tests/harness/startInHall';
import { expect, it, vi } from 'vitest';
import { GuoQingEntrance323 } from './GuoQingEntrance323';
import { GuoQingView323 } from './GuoQingDefine323';
import { wheelCourse } from './wheelCourse';

const { MainView, JGHQRankView, RuleView } = GuoQingView323;
/**
 * The counts in the tests start from this stock: 12 medals cover one draw of ten but not a second,
 * and 2 grand fireworks do not cover ten.
 */
const HELD = [
  amountOf(props.LANTERN.id)(30),
  amountOf(props.FIREWORK.id)(12),
  amountOf(props.GRAND_FIREWORK.id)(2),
  amountOf(props.MEDAL.id)(12),
  amountOf(PropId.TICKET)(1000),
];

/** From the activity centre, which greets the login, to a page of the hub. */
async function onTab(tab: string, cues = {}) {
  const event = await startEvent(323, HELD, cues);
  await enterByAdvert(event.game);
  closeViews(ViewConstantVals.ACTIVITY);
  await event.press(tab);
  return event;
}

// In the row from 5 to 2, the target lies behind the start, so the end becomes 10 and the cells
// are 5, 6, 7, 0, 1, 2: six in all.
it.each([
  [0, 5, true, 14, 'the first draw makes a lap more'],
  [5, 6, true, 10, 'the next reply begins where the last one stopped'],
  [5, 2, false, 6, 'a later draw takes the short way'],
  [5, 5, false, 9, 'the same cell again takes a whole lap'],
  [7, 0, false, 2, 'one move over the beginning'],
  [1, 3, false, 11, 'too short a way gets a lap'],
])('runs from cell %i to %i (first: %s) over %i cells: %s', (from, to, isFirst, count) => {
  const course = wheelCourse(from, to, isFirst);
  // Both ends are counted, so a run of 13 moves has 14 cells.
  expect([course.length, course[0], course.at(-1)]).toEqual([count, from, to]);
});

it('blesses the region whose outline is touched until it changes its colour', async () => {
  const { game, press, count, isOpen } = await onTab('举国欢庆', {
    'bring a region to ten blessings before its next colour': 4,
  });
  // The picture's path stands for the colour, so the test asks only that it changes, not which
  // colour comes next.
  const colour = () => game.get('region3').component(Sprite).spriteFrame?.path;
  const before = colour();
  await press('region3');
  expect(game.find('pick3')).toBeDefined();
  await press('祝福10次');
  // Ten blessings go out as a single request.
  expect(game.sent(CmdCode.HUA_DAN_HUAN_QING_WISH)).toHaveLength(1);
  expect(colour()).not.toBe(before);
  // Ten of the 30 lanterns are spent, and the label must agree with the wallet.
  expect([count(props.LANTERN), game.texts('held')]).toEqual([20, [' 20 ']]);
  // A touch on a bare point, not on a named node, puts the choice of blessings away.
  await press({ x: 222, y: 230 });
  expect(game.texts()).not.toContain('祝福10次');
  await press('rule');
  expect(isOpen(JGHQRankView)).toBe(true);
  await press('奖池规则');
  expect(game.find('ruleText')).toBeDefined();
  await expectSettled(game);
});

it('hands out the awards after the fireworks, also when the hub closes under them', async () => {
  const { game, press, count, isOpen } = await onTab('共庆华诞');
  // With every draw fixed at 3 locks, the sum at the end can be worked out.
  vi.spyOn(game.world.dice, 'weighted').mockReturnValue({ ...amountOf(PropId.LOCK)(3), weight: 1 });
  const locks = game.player.wallet.count(PropId.LOCK);
  await press('festive/fire10');
  // Two grand fireworks do not cover ten, so nothing is spent and no show begins.
  expect([count(props.GRAND_FIREWORK), game.find('fireworkShow')]).toEqual([2, undefined]);
  await press('确定');
  await press('festive/fire1');
  // The motto is already up while the award window is still closed, which proves the order of the
  // two.
  expect([game.find('festive/motto'), isOpen(ViewConstantVals.OPENAWARDLAYER)]).toEqual([expect.anything(), false]);
  expect(await closeAwards(game)).toContain('3');
  await press('normal/fire10');
  await press(game.get('close'));
  // One grand firework pays 3 locks and ten normal ones pay 30, hence 33, although the hub was
  // closed right after the last press.
  expect(game.player.wallet.count(PropId.LOCK)).toBe(locks + 33);
  await expectSettled(game);
});

it('runs the wheel for every draw, and pays also when a draw is cut short', async () => {
  const { game, press, count, isOpen } = await onTab('勋章夺宝');
  await press('夺宝10次');
  // While the wheel runs, the shield is up and the awards wait.
  expect([game.find('shield'), isOpen(ViewConstantVals.OPENAWARDLAYER)]).toEqual([expect.anything(), false]);
  // The awards open only after the runs, so this wait has a longer limit of its own.
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER), 15_000);
  await closeAwards(game);
  // 12 medals less 10 leave 2, in the wallet and on the page.
  expect([count(props.MEDAL), game.texts('wheel')]).toEqual([2, expect.arrayContaining(['2 '])]);
  expect(game.texts('records').join()).toContain(game.player.record.nickname);
  await press('夺宝10次');
  // Two medals do not cover ten, so the count must stay as it was.
  expect(count(props.MEDAL)).toBe(2);
  await press('确定');
  await press('夺宝1次');
  // The event ends right after the single draw was asked for, and the accounts must still settle.
  await game.cue('end the event');
  await expectSettled(game);
});

it('sends the van for the next gifts when both packs are bought', async () => {
  const { game, press } = await onTab('国庆快递');
  for (const pack of ['fireworks', 'medals']) {
    await press(`${pack}/buy`);
    await press('pay');
    await closeAwards(game);
  }
  // With both packs of the first wave bought, the toast names wave 2 of 5, and a buy button has to
  // come back with its price.
  expect(game.texts('toast')).toContain('金秋礼包第 2/5 波');
  await game.until('fireworks/buy');
  expect(game.texts('fireworks')).toContain('120购买');
  await expectSettled(game);
});

it('sells its packs for money where there are no tickets', async () => {
  // With this flag at 0 the pack is paid for with money. The stock of onTab is not given here.
  const game = await startInHall({ scenario: '323', config: { feature_isShowGiftTicket: 0 } });
  const { record, wallet } = game.player;
  // The amount is copied before the purchase, because the same record is read again afterwards for
  // the difference.
  const { recharged } = record;
  await enterByAdvert(game);
  for (const target of ['国庆快递', 'fireworks/buy', '确定']) {
    await game.tap(target);
    await game.step(1100);
  }
  await closeAwards(game);
  expect([record.recharged - recharged, wallet.count(props.FIREWORK.id)]).toEqual([6, 15]);
  // A delivered pack loses its buy button and says so in its text.
  expect([game.find('fireworks/buy'), game.texts('fireworks')]).toEqual([
    undefined,
    expect.arrayContaining(['已送达']),
  ]);
  await expectSettled(game);
});

it('claims a task that is done, and asks once for two quick touches, also when the reply is lost', async () => {
  const { game, press, count } = await onTab('国庆任务');
  // The row is found by its mark for a finished task, and the touch goes to the status node beside
  // it.
  await press(game.get('已达成').parent!.get('status'));
  expect(await closeAwards(game)).toContain('5');
  // The task adds 5 to the 30 lanterns, and its finished mark must be gone.
  expect([count(props.LANTERN), game.find('已达成')]).toEqual([35, undefined]);
  await press('共庆华诞');
  await expectCatchUp(game, 'normal/fire1', CmdCode.HUA_DAN_HUA_DAN_FIRE, () => game.texts('normal').join());
  // 12 less 1: the quick second touch and the lost reply must not cost another firework.
  expect(count(props.FIREWORK)).toBe(11);
  await expectSettled(game);
});

it('keeps a page for each tab however quickly they change, shows the rule, and closes when the event is over', async () => {
  const { game, press, isOpen } = await onTab('举国欢庆');
  // The ranking is tapped three times with other tabs between, yet it may have only one page.
  for (const tab of ['国庆排行', '勋章夺宝', '国庆排行', '国庆任务', '国庆排行']) await game.tap(tab);
  await game.step(1000);
  // The exact list proves one page for each tab, in the order of the first visits, with only the
  // last one tapped active.
  expect(game.get('pages').children.map(({ name, active }) => [name, active])).toEqual([
    ['juguohuanqing_323', false],
    ['guoqingpaihang_323', true],
    ['xunzhangduobao_323', false],
    ['guoqingrenwu_323', false],
  ]);
  await press('help');
  expect(game.texts('rulePage').join()).toContain('举国欢庆');
  await press(game.get('rule_view_323').get('panel/close'));
  expect(isOpen(RuleView)).toBe(false);
  await press('close');
  await press(game.get(GuoQingEntrance323).node);
  expect(isOpen(MainView)).toBe(true);
  await game.cue('end the event');
  // Once the event is over, the next touch on a tab closes the hub.
  await press('国庆任务');
  expect(isOpen(MainView)).toBe(false);
  await expectSettled(game);
});

it('serves in a room too', async () => {
  const { game, press, isOpen } = await onTab('举国欢庆');
  await press('close');
  await game.enterRoom();
  await game.step(2000);
  // In a room the entrance is reached through the activity button, so that is pressed first.
  await press(game.get(GameButtonLayer).activiytBtnRedPointNode.parent!);
  await press(game.get(GuoQingEntrance323).node);
  expect(isOpen(MainView)).toBe(true);
  await press('共庆华诞');
  await press('normal/fire10');
  await closeAwards(game);
  // Touches on the hub must not reach the room beneath it as shots.
  expect(game.sent(CmdCode.GAMESERVER_FISHFIRE), 'shots through the hub').toEqual([]);
  await expectSettled(game);
});
