/*
 * Plays activity 418 as a player would, by pressing nodes and letting game time run, and checks
 * what is shown, held and sent. Each test starts from openWith, so its sums begin at 20 tokens,
 * and a roll takes one. Where the outcome of a roll matters, the pick of the world's dice is
 * replaced, so that it can't vary between runs.
 */
import { noteGain } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { amountOf, PropId } from '@game/common/data/props';
import { props } from '@game/common/props/activity418';
import { buildProto, CmdCode } from '@game/common/proto';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp, startEvent } from '@game/tests/harness/startEvent';
import { expect, it, vi } from 'vitest';

const { ACTIVITY_418, ACTIVITY_418_GIFT, ACTIVITY_418_Lottly, OPENAWARDLAYER } = ViewConstantVals;

const ROLL = 'tier0/state/find';

async function openWith(tickets = 0, cues = {}) {
  const held = [amountOf(props.TOKEN.id)(20), amountOf(PropId.TICKET)(tickets)];
  const event = await startEvent(418, held, cues);
  await event.game.open(ACTIVITY_418);
  await event.game.step(1000);
  return event;
}

it('walks past the box, opens it, and pays when the token has arrived', async () => {
  const { game, press, isOpen, count } = await openWith(0, { 'stand before the treasure box': 1 });
  vi.spyOn(game.world.dice, 'pick').mockImplementation(items => items[2]);
  await press(ROLL);
  const before = game.get('role').position;
  await game.step(4000);
  expect(game.get('mask').active).toBe(true);
  await game.until(() => isOpen(OPENAWARDLAYER), 15_000);
  expect(game.get('role').position).not.toEqual(before);
  // Children count from 0, so the lit cell must become the second one. This waits for the mark
  // instead of expecting it at the very moment the awards open.
  await game.until(() => game.get('cell').parent?.children.findIndex(cell => cell.get('eff').active) === 1);
  expect([count(props.TOKEN), game.texts('purse')]).toEqual([19, ['19']]);
  await expectSettled(game);
});

it('pays once for a walk that a closing cuts short', async () => {
  const { game, press, isOpen } = await openWith();
  await press(ROLL);
  await game.until(() => !isOpen(ACTIVITY_418_Lottly));
  await press('close');
  expect(isOpen(ACTIVITY_418)).toBe(false);
  // The view is gone by now, yet the awards still have to open, so the payment can't hang on the
  // end of the walk.
  await game.until(() => isOpen(OPENAWARDLAYER));
  await expectSettled(game);
});

it('asks once for two quick touches, and catches up after a lost reply', async () => {
  const { game, count } = await openWith();
  await expectCatchUp(game, ROLL, CmdCode.RICH_MAN_OPT, () => game.texts('purse').join());
  expect(count(props.TOKEN)).toBe(19);
  await expectSettled(game);
});

it('shows another road after a double tap without rolling, and claims nothing that is locked', async () => {
  const { game, press } = await openWith();
  const cells = () => game.texts('road').join();
  const before = cells();
  // TierCard swaps "change" for "find" once a road is chosen. The position is kept so that the
  // second tap lands on the same spot, where the roll button may stand by then.
  const button = game.get('tier2/state').worldPosition;
  await game.tap(button);
  await press(button);
  expect(cells()).not.toBe(before);
  await press('marker');
  expect(game.sent(CmdCode.RICH_MAN_OPT)).toEqual([]);
});

it('sells as many packs of tokens as were chosen, also once missing coupons were bought', async () => {
  const { game, press, count } = await openWith(100);
  await press('寻宝任务');
  await press('shop/minus');
  await press('shop/plus');
  await press('shop/plus');
  expect(game.texts('shop')).toContain('90');
  await press('shop/buyBtn');
  // 90 tickets bought 15 tokens: 100 - 90 = 10 and 20 + 15 = 35. The 10 that are left can't pay
  // for the same choice again, so the next press may only ask and must send no order.
  expect([count(props.TOKEN), count({ id: PropId.TICKET })]).toEqual([35, 10]);
  await closeAwards(game);
  await press('shop/buyBtn');
  expect(game.texts()).toContain('您的点券数量不足，是否补充？');
  expect(game.sent(CmdCode.RICH_MAN_OPT)).toHaveLength(1);
  await press('确定');
  await press('68');
  await game.step(3000);
  await press('确定');
  await game.until('立即购买', 8000);
  await press('立即购买');
  await game.step(2000);
  // The refill adds 680 tickets and the same packs are paid for: 10 + 680 - 90 = 600, and 35 + 15
  // = 50 tokens.
  expect([count(props.TOKEN), count({ id: PropId.TICKET })]).toEqual([50, 600]);
  await expectSettled(game);
});

it('claims the award that a road’s steps have earned, once', async () => {
  const { game, press, isOpen } = await openWith();
  vi.spyOn(game.world.dice, 'pick').mockImplementation(items => items.at(-1)!);
  await press('tier2/state/change');
  for (const _roll of [1, 2]) {
    await press('tier2/state/find');
    await game.until(() => isOpen(OPENAWARDLAYER), 15_000);
    await closeAwards(game);
  }
  // Looked up anew for each press, since TierCard destroys and rebuilds its markers whenever it is
  // shown.
  const reached = () => game.get('tier2/awards').children[0].worldPosition;
  await press(reached());
  await press(reached());
  // Each roll on this road sends 3, and the first press on the marker sends 30_010. A fourth entry
  // would mean that the second press had claimed again.
  expect(game.sent(CmdCode.RICH_MAN_OPT, buildProto.RichManOptReq).map(({ params }) => params)).toEqual([3, 3, 30_010]);
  await expectSettled(game);
});

it('fills the view of the packs, and leaves the hub on its tab', async () => {
  const { game, press, isOpen } = await openWith();
  await press('特惠礼包');
  expect(isOpen(ACTIVITY_418_GIFT)).toBe(true);
  expect(game.texts('RichGift')).toContain('探路礼包');
  // The page is asked for again.
  noteGain();
  await game.step(3000);
  expect(game.find('roadPage')).toBeDefined();
});
