/*
 * Plays activity 412 through its screens against a test world with a known stock, checking the
 * requests sent, the texts shown and the items held. `onTab` opens the event from its advert and
 * presses one entry, and each test goes on from there. Most tests end with `expectSettled`.
 */
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity412';
import { buildProto, CmdCode } from '@game/common/proto';
import { EditBox, Sprite, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it, onTestFinished, vi } from 'vitest';

/**
 * The counts below build on this stock: 15 flour, 7 yam, 3 fireworks and 1000 coupons.
 */
const HELD = [
  amountOf(props.FLOUR.id)(15),
  amountOf(props.YAM.id)(7),
  amountOf(props.FIREWORK.id)(3),
  amountOf(PropId.TICKET)(1000),
];

/** From the advert to a page of the hub. */
async function onTab(tab: string) {
  const event = await startEvent(412, HELD);
  await event.press('立即参与');
  await event.press(tab);
  return event;
}

it('steps back to its home screen before it closes, and asks again for a page that is pressed twice', async () => {
  const { game, press, isOpen } = await onTab('元宵任务');
  await press('元宵任务');
  // One request from opening the page in `onTab`, and one from the second press.
  expect(game.sent(CmdCode.XQYYNYX_TASK_PAGE)).toHaveLength(2);
  const chosen = () =>
    game.get('tagList').children.filter(tab => tab.component(Sprite).spriteFrame?.path.includes('chosen'));
  expect(chosen().map(({ name }) => name)).toEqual(['tab3']);
  await press('close');
  // Back on the home screen no entry may stay marked, and the hub itself must still be open.
  expect(chosen()).toEqual([]);
  expect([game.find('pages/task'), isOpen(ViewConstantVals.ACTIVITY_412)]).toEqual([undefined, true]);

  await press('元宵任务');
  // With this delay the hub steps back before the kitchen's page arrives. The late reply must not
  // bring the panel up again.
  game.network.latencyMs = 1500;
  await press('制作元宵');
  await press('close');
  await game.step(5000);
  expect(game.find('pages')).toBeUndefined();
  // The delay is taken back before the last press, which now closes the hub itself.
  game.network.latencyMs = 0;
  await press('close');
  expect(isOpen(ViewConstantVals.ACTIVITY_412)).toBe(false);
  await expectSettled(game);
});

// Each row holds the typed text, the count that is then shown, and the tip. Where a tip is
// expected, the count stays at 1 and nothing may be made. 99 becomes 3, because 7 yam at 2 each
// suffice for 3 dumplings.
it.each([
  ['2.5', '2', undefined],
  ['99', '3', undefined],
  ['0', '1', '请先设置制作数量'],
  ['-3', '1', '请先设置制作数量'],
  ['', '1', '请先设置制作数量'],
  ['many', '1', '请设置正确的制作数量'],
])('reads the typed count "%s" as %s', async (typed, count, tip) => {
  const { game, press } = await onTab('制作元宵');
  await press('kind3');
  await press('make');
  const box = game.get('countEditBox').component(EditBox);
  box.focus();
  box.string = typed;
  // A press on the button ends the typing, and makes nothing of what the tip refuses.
  const sure = middleOf(game.get('sure'));
  // Blur comes before the touch, as when a finger leaves the box for the button. The count is
  // checked while the button is still held down.
  box.blur();
  touch.start(sure);
  await game.step(100);
  expect(game.texts('make_sub_view')).toContain(count);
  touch.end(sure);
  await game.step(500);
  if (tip) expect(game.texts()).toContain(tip);
  // A refused text must also cancel the press that is under way, so no request goes out.
  expect(game.sent(CmdCode.XQYYNYX_MAKE_OPT)).toHaveLength(tip ? 0 : 1);
});

it('makes as many dumplings as were chosen, and keeps to that kind', async () => {
  const { game, press, isOpen, count } = await onTab('制作元宵');
  await press('kind3');
  await press('make');
  await press('plus');
  await press('sure');
  // The needs are shown for both dumplings, 2 times 2, before the stock changes.
  expect(game.texts('materials')).toEqual(['15~4', '7~4']);
  await game.until(() => isOpen(ViewConstantVals.OPENAWARDLAYER));
  // Two dumplings use 4 flour and 4 yam: 15 becomes 11, and 7 becomes 3.
  expect([props.YAM_DUMPLING, props.FLOUR, props.YAM].map(count)).toEqual([2, 11, 3]);
  // The new page shows the needs of one dumpling again, with the third kind still marked.
  expect(game.texts('materials')).toEqual(['11~2', '3~2']);
  expect(game.get('kind3/xz').active).toBe(true);
  await expectSettled(game);
});

it('leads to the mall until a purchase has doubled the day', async () => {
  const { game, press, isOpen } = await onTab('每日签到');
  await press('双倍领取');
  expect(isOpen(ViewConstantVals.MALL)).toBe(true);
  // The way to the mall must not claim the day as well.
  expect(game.sent(CmdCode.XQYYNYX_SIGN_OPT)).toEqual([]);
  await expectSettled(game);
});

it('sells a pack only with a chosen material, which doubles the day’s award', async () => {
  const { game, press, count } = await onTab('自选礼包');
  await press('gift1/buyBtnPlus');
  // Without a material the purchase stops before any request.
  expect(game.sent(CmdCode.XQYYNYX_LIBAO_BUY)).toEqual([]);
  await press('确定');
  await press('gift1/add');
  await press('sure');
  // The chooser has its own prompt when it is confirmed with no row marked.
  expect(game.texts()).toContain('请先选择一种材料');
  await press('确定');
  await press(game.get('body/materials').children[0]);
  await press('sure');
  await press('gift1/buyBtnPlus');
  // The pack costs 60 of the 1000 coupons and brings 10 flour on top of the 15 held. Of bean paste
  // none was held at the start.
  expect([props.BEAN_PASTE, props.FLOUR, { id: PropId.TICKET }].map(count)).toEqual([6, 25, 940]);
  await closeAwards(game);
  await press('每日签到');
  await press('双倍领取');
  // The sign-in, doubled by the purchase, adds 6 bean paste and 12 flour.
  expect([props.BEAN_PASTE, props.FLOUR].map(count)).toEqual([12, 37]);
  await expectSettled(game);
});

it('fires one firework for two quick touches, also when the reply is lost', async () => {
  const { game, press, count } = await onTab('盛世烟花');
  await expectCatchUp(game, 'fire/fire', CmdCode.XQYYNYX_FIRE_OPT, () => game.texts('held').join());
  await closeAwards(game);
  // One of the 3 fireworks is gone, however often the button was touched.
  expect(count(props.FIREWORK)).toBe(2);
  await press('fire/tasks');
  expect(game.find('pages/task')).toBeDefined();
  await expectSettled(game);
});

it('writes the progress of a task about beans in full, in the beans that players see', async () => {
  const { game } = await onTab('元宵任务');
  PropmultManager.MultRate = 1000;
  // The rate is shared by the whole module, so it is put back even if the test fails.
  onTestFinished(() => void (PropmultManager.MultRate = 1));
  await game.push(CmdCode.XQYYNYX_TASK_PAGE, buildProto.YuanXiaoTaskPage, {
    tasks: [{ taskId: 1, name: '赢得\u200b10\u200c幸运豆', doneCount: 3, needCount: 10, status: 2 }],
  });
  // At a rate of 1000, 3 of 10 beans read as 3000 of 10000, with no shortened form.
  expect(game.texts('pages/task')).toContain('3000/10000');
});

it('fires the next firework while the last one bursts, and hands out each prize once', async () => {
  const { game, press, isOpen, count } = await onTab('盛世烟花');
  const held = (id: number) => game.player.wallet.count(id);
  // Fixes the draw, so that each firework brings 3 of the same item and the sums can be foretold.
  vi.spyOn(game.world.dice, 'weighted').mockReturnValue({ ...amountOf(PropId.LOCK)(3), weight: 1 });
  const before = held(PropId.LOCK);
  await press('fire/fire');
  await press('fire/fire');
  await game.step(1500);
  // Two fireworks are spent, but the second show still runs, so no prizes may be on screen yet.
  expect([count(props.FIREWORK), isOpen(ViewConstantVals.OPENAWARDLAYER)]).toEqual([1, false]);
  // Both prizes come together, 3 and 3.
  expect(await closeAwards(game)).toContain('6');
  await press('fire/fire');
  // Leaves the page in the middle of the third show, which must hand out its prize at once.
  await press('close');
  expect(isOpen(ViewConstantVals.OPENAWARDLAYER)).toBe(true);
  // Three firings of 3 each make 9, so nothing was lost or paid twice.
  expect(held(PropId.LOCK)).toBe(before + 9);
  await expectSettled(game);
});

it('leads to the coupons that are missing, and then sells the pack with the material that was chosen', async () => {
  const { game, press, count } = await onTab('自选礼包');
  await press('gift0/add');
  await press(game.get('body/materials').children[1]);
  await press('sure');
  // Leaves 100 of the 1000 coupons, too few for this pack. The push tells the client of the new
  // stock.
  game.player.wallet.take(amountOf(PropId.TICKET)(900));
  game.player.pushBackpack();
  await press('gift0/buyBtnPlus');
  await press('确定');
  await press('68');
  await press('确定');
  await game.tap(await game.until('确  认'));
  await game.step(1100);
  // No material is chosen anew. The purchase goes through only if the choice outlived the way to
  // the coupons.
  await press('gift0/buyBtnPlus');
  expect([count(props.PUMPKIN), count({ id: PropId.TICKET })]).toEqual([70, 100]);
  await closeAwards(game);
  // After the sale the choice is gone, and the slot prompts again.
  expect(game.find('gift0/add/custom')).toBeUndefined();
  await expectSettled(game);
});
