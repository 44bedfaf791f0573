/*
 * Plays the novice event through its views against a game world in the test harness. The tests
 * start in the hub on the third day and press nodes by name or text, then check the views, the
 * messages sent and the player's wallet. They cover tasks and points, network faults, drawn cards
 * with their clock, red points, payments, and when the main view closes.
 */
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { COME_BACK } from '@game/common/data/jumps';
import { buildProto, CmdCode } from '@game/common/proto';
import { List, type Node } from '@game/engine';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { XSHDView } from './XSHDDefine';

/** On the event's third day. */
async function inTheHub() {
  const game = await startInHall({ scenario: '247' });
  const press = async (...targets: (string | Node)[]) => {
    // The targets are pressed one after another, each with a full second of game time, since a
    // later one may exist only after an earlier tap.
    for (const target of targets) {
      await game.tap(target);
      await game.step(700);
      // Closes an award layer that the tap may have brought up, so that the next press meets the
      // event's own view.
      PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
      await game.step(300);
    }
  };
  await press('icon247');
  return { game, press, isOpen: () => Boolean(PopLayerManger.getPopView(XSHDView.MainView)) };
}

it('pays the tasks of a chosen day and the points that they add up to', async () => {
  const { game, press } = await inTheHub();
  expect(game.texts('tasks')).toContain('累计登录3天');
  // Index 3 is the fourth day, which hasn't begun on day three. The tap must change nothing, so
  // the same task is still listed.
  await press('cboxitem_3');
  expect(game.texts('tasks')).toContain('累计登录3天');

  // Gives the player catches before the first day is opened, so that its fishing tasks can be
  // claimed.
  game.world.tally.add(game.player, 'catches', 80);
  await press('cboxitem_0');
  // The first row is looked up anew for both presses, because a claim can change which task stands
  // there.
  for (const _ of [1, 2]) await press(game.get('tasks').component(List).getItemByListId(0)!.get('spr_btn'));
  expect([game.texts('ownPoints'), game.find('xinshoufuli_day_1')]).toEqual([['30'], undefined]);
  expect(game.texts('tasks')).toContain('捕获5条小丑鱼');

  await press('step0/cell');
  expect(game.find('step0/gone')).toBeDefined();
  // With the tasks and the step claimed, nothing is left in this tab that should light its red
  // point.
  expect(RedPointManager.getRedPointByKey('ACT_247:welfare')).toBe(false);
  await expectSettled(game);
});

// A claim may be refused, lost or sent twice, and in the end the points must stand at 10: neither
// 0 nor 20.
it.each(['refuse', 'drop', 'swallow', 'duplicate'] as const)('pays a task once after the fault "%s"', async kind => {
  const { game, press } = await inTheHub();
  const firstTask = () => game.get('tasks').component(List).getItemByListId(0)!.get('spr_btn');
  await press('cboxitem_0');
  // Added after the day is chosen, right before the claim that it should hit.
  game.world.faults.add({ kind, command: CmdCode.NOVICE_WELFARE_RECEIVE_TASK_AWARD });
  await press(firstTask());
  // Leaves time for a claim without an answer to run its course before the outcome is read.
  await game.step(15_000);
  if (kind === 'refuse') await press('确定');
  // Points still at 0 mean that the claim didn't count, so the player tries again. If it did
  // count, a second press isn't needed.
  if (game.texts('ownPoints')[0] === '0') await press(firstTask());
  expect(game.texts('ownPoints')).toEqual(['10']);
  await expectSettled(game);
});

it('opens a drawn card when its clock runs out', async () => {
  const { game, press } = await inTheHub();
  await press('七天乐', 'card0/face');
  // The third day is sent as 3, counted from 1, while the first card has type 0.
  expect(game.sent(CmdCode.NOVICE_QI_TIAN_LE_DRAW, buildProto.NoviceQiTianLeDoDrawReq)).toEqual([{ day: 3, type: 0 }]);
  // After the draw the other cards are hidden. The clock starts at ten minutes, and the pattern
  // accepts anything down to 09:50 for the time the presses take.
  expect([game.find('card1')?.name, game.texts('clock')]).toEqual([
    undefined,
    [expect.stringMatching(/^00:(09:5.|10:00)$/)],
  ]);
  // A tap while the clock still runs must not send a claim.
  await press('card0/state');
  expect(game.sent(CmdCode.NOVICE_QI_TIAN_LE_RECEIVE_AWARD)).toHaveLength(0);

  // Leaps over 595 of the 600 seconds; the presses and waits around it use up the rest.
  game.world.clock.leap(595_000);
  await press('新手福利', '七天乐');
  await game.until('qitianle_day_3');
  await press('card0/state');
  // Keeps the names that were not found, so a failure tells which of the two marks is absent.
  expect(['cboxitem_2/gone', 'card0/face/taken'].filter(name => !game.find(name))).toEqual([]);
  await expectSettled(game);
});

it('puts the red point of the cards out with the last draw', async () => {
  const { press } = await inTheHub();
  await press('七天乐');
  const isLit = () => RedPointManager.getRedPointByKey('ACT_247:qitianle');
  // One reading before the draws and one after each of the three days, which makes four. The point
  // may go out with the last draw and no sooner.
  const lit = [isLit()];
  for (const day of [0, 1, 2]) {
    await press(`cboxitem_${day}`, 'card0/face');
    lit.push(isLit());
  }
  expect(lit).toEqual([true, true, true, false]);
});

it('pays the sea king’s card and a charge task after a payment', async () => {
  const { game, press, isOpen } = await inTheHub();
  // Makes the player one who has not paid yet, the case in which a first-charge view could come
  // up.
  GameUtil.userInfo.firstChargeDone = 0;
  await press('七天乐', 'card1/face', '任意充值后领取');
  expect(isOpen()).toBe(false);
  // The first-charge packs take coupons, which are no payment.
  await game.step(1500);
  expect(game.find('firstRecharge')).toBeUndefined();
  PopLayerManger.closeAllPopView();
  game.world.tally.add(game.player, 'payments');
  game.world.tally.add(game.player, 'money', 6);
  // Read after the payment, so that the difference below is the award of the task alone.
  const before = game.player.wallet.score;

  await press('icon247', '充值好礼', '领取');
  expect(game.player.wallet.score - before).toBe(20_000);
  await press('七天乐', 'card1/state');
  expect(game.find('cboxitem_2/gone')).toBeDefined();
  // Another day's card needs no second payment.
  await press('cboxitem_1', 'card1/face', 'card1/state');
  expect(game.find('cboxitem_1/gone')).toBeDefined();
  await expectSettled(game);
});

it('stays open for a task that only asks to come back tomorrow', async () => {
  const { game, isOpen } = await inTheHub();
  // The three days get the same task, so it shows whichever day is ticked.
  const tasks = [1, 2, 3].map(() => ({ taskList: [{ status: 2, needCount: 1, recommendType: COME_BACK }] }));
  await game.push(CmdCode.NOVICE_WELFARE_PAGE, buildProto.NoviceWelfarePageInfoResp, { tasks });
  await game.tap('spr_btn');
  await game.until('今日登录已计入!');
  // The jump only gives a message, so the hub has to remain open behind it.
  expect(isOpen()).toBe(true);
});

it('leaves the icon dark for charge tasks alone, and closes for an unfinished task', async () => {
  const { game, isOpen } = await inTheHub();
  // Like the task of the test before except for its jump, which does take the player away and
  // therefore closes the hub.
  const tasks = [1, 2, 3].map(() => ({ taskList: [{ status: 2, needCount: 1, recommendType: -4 }] }));
  // The page reports a charge task to claim, yet the check at the end wants the icon's own red
  // point to stay out.
  await game.push(CmdCode.NOVICE_WELFARE_PAGE, buildProto.NoviceWelfarePageInfoResp, { rpCharge: 1, tasks });
  await game.tap('spr_btn');
  await game.step(500);
  expect(isOpen()).toBe(false);
  expect(RedPointManager.getRedPointByKey('ACT_247')).toBe(false);
});
