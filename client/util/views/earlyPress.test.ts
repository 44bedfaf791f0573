/*
 * Presses buttons while the pages behind them are still on their way, and checks that a press is
 * neither lost nor answered from missing data. The tests slow the network to a latency of 1000, or
 * swallow a reply altogether, then open a view and press. Steps and limits shorter than the
 * latency show what happens before the reply, longer ones what happens after it.
 */
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { startInHall } from '@game/tests/harness/startInHall';
import { startEvent } from '@game/tests/harness/startEvent';
import { expect, it } from 'vitest';

it('opens a rule with its text, also when the page that brings it is still to come', async () => {
  const { game, press } = await startEvent(440);
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.ACTIVITY_440);
  await game.until('help');
  await press('help');
  const rule = () => game.texts().find(text => text.startsWith('1. '));
  // Shows that the press came before the text; otherwise the wait below would prove nothing.
  expect(rule()).toBeUndefined();
  await game.until(rule, 2000);
});

it('opens a list of awards with its cells filled, also when the page that brings them is still to come', async () => {
  const { game, press } = await startEvent(343);
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.ACTIVITY_343);
  await game.until('tagList/award');
  await press('tagList/award');
  await game.until('CarpJumpDoorAwardView', 2000);
  await game.step(500);
  // A cell that is filled shows an amount, such as x5. An open view with an empty list would fail
  // here.
  expect(game.texts('CarpJumpDoorAwardView').join()).toMatch(/x\d/);
});

it('makes a press again when the first page is there, since there was nothing to act on before', async () => {
  const { game, press } = await startEvent(431);
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.ACTIVITY_431);
  await game.until('431Main');
  await press('431Main/task');
  // The first press has opened nothing, so the task view that appears below comes from the
  // repeated press.
  expect(game.find('促织任务')).toBeUndefined();
  await game.until('促织任务', 3000);
});

it.each([
  ['eggTwisterLayer/one', VETERAN, ViewConstantVals.EGGTWISTERLAYER, CmdCode.VIP_DRAW_RAFFLE, '抽奖次数不足'],
  [
    'privateHouseView/panel/body/create',
    'privateRooms',
    ViewConstantVals.PRIVATEHOUSEVIEW,
    CmdCode.PRIVATE_ROOM_CREATEORUPDATE,
    '请选择炮倍范围',
  ],
])('neither pays nor refuses before the player has seen what he has: %s', async (button, scenario, view, deed, no) => {
  const game = await startInHall({ scenario });
  game.network.latencyMs = 1000;
  void game.open(view);
  // 700 is less than the latency of 1000, so the tap falls before the reply. The 2000 after it
  // leave time for the reply and for whatever a repeated press would do.
  await game.step(700);
  await game.tap(button);
  await game.step(2000);
  expect(game.texts().join()).not.toContain(no);
  expect(game.sent(deed)).toEqual([]);
});

it('names the way to what the player lacks only when all pages are there that tell it', async () => {
  const { game, press } = await startEvent(313);
  game.network.latencyMs = 1000;
  await press('entrance313');
  await game.tap('修炼');
  await game.tap('raise');
  // The full sentence names the purchase that is still possible today, so a refusal given before
  // all pages are there would read differently.
  await game.until('升级失败，经验丹不足，少侠今日还可使用绿钻购买经验丹。');
});

it('sends nobody to the mall who has what he needs', async () => {
  const { game, isOpen } = await startEvent(230);
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.BULLETEGOGOGOLAYER);
  await game.tap('cards/plus');
  await game.until(() => isOpen(ViewConstantVals.BULLETEGOGOGOEXCHANGELAYER));
  expect(isOpen(ViewConstantVals.FIRSTRECHARGE)).toBe(false);
});

it('says at once why it has opened another view', async () => {
  const game = await startInHall({ scenario: 'bindPhone' });
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.USERCENTER);
  await game.tap('rename');
  // The limit of 500 lies below the latency, so the reason can't have waited for a reply.
  await game.until('修改昵称需先绑定手机', 500);
  expect(game.find('commonwait')).toBeUndefined();
});

it('waits only once for a page that never comes', async () => {
  const game = await startInHall({ scenario: VETERAN });
  // The page's reply is dropped, so only the end of the waiting time can release the first press.
  game.world.faults.add({ kind: 'swallow', command: CmdCode.VIP_DRAW_PAGE });
  await game.open(ViewConstantVals.EGGTWISTERLAYER);
  const refusal = () => game.texts().some(text => text.startsWith('抽奖次数不足'));
  await game.tap('eggTwisterLayer/one');
  await game.step(1000);
  // After 1000 the first press is still waiting and has refused nothing.
  expect(refusal()).toBe(false);
  await game.until(refusal);
  await game.step(3000);
  await game.tap('eggTwisterLayer/one');
  await game.step(100);
  // The page has been given up for this view, so the second press is refused within 100 and
  // doesn't wait again.
  expect(refusal()).toBe(true);
});

it('doesn’t make a press again that has set a panel moving', async () => {
  const { game } = await startEvent(446);
  game.network.latencyMs = 1000;
  void game.open(ViewConstantVals.ACTIVITY_446);
  await game.tap('hideRevelry');
  await game.step(500);
  // A press that waited for its page would still show the wait layer at 500, half the latency. The
  // moving panel counts as an effect, so there is nothing to repeat.
  expect(game.find('commonwait')).toBeUndefined();
});
