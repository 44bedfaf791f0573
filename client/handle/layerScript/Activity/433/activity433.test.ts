/*
 * Plays the shop event through its real pages against a test server, and checks the rules for
 * order numbers on the server alone. Most page tests start with onTab, which enters the hall,
 * opens the event and waits until the chosen tab is quiet. The order numbers are read from the
 * notices of the running world, so the tests depend on no fixed number. Where a test ends with
 * expectSettled, it comes after the last expected change.
 */
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { DAY_MS } from '@game/common/days';
import type { World } from '@game/server/core/World';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

/**
 * A veteran with only this event running, for the tests that must start without vouchers.
 */
const WITHOUT_PROPS = { ...VETERAN, activities: [433] };

/** The order numbers that today's notices give out. */
function ordersIn({ hooks }: World): string[] {
  const notices: { theme: string; content: string }[] = [];
  hooks.emit('listNotices', notices);
  return notices.flatMap(({ content }) => content.match(/^\d{8}$/gm) ?? []);
}

async function onTab(tab: string, scenario: string | typeof WITHOUT_PROPS = '433') {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.ACTIVITY_433);
  await game.tap(tab);
  await game.quiet();
  // Waits for the award layer, closes it and lets a second pass, so that the next tap meets the
  // page again.
  const takeAwards = async () => {
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(1000);
  };
  return { game, takeAwards };
}

// The first tap on the box finds none ready and opens the preview. Drawing with all vouchers
// empties the purse and fills three boxes, which a single claim then opens together.
it('draws with all vouchers, and opens the boxes that this fills', async () => {
  const { game, takeAwards } = await onTab('点餐抽奖');
  await game.tap('box');
  expect(game.find('awardPanel')).toBeDefined();
  await game.tap('全部下单');
  await takeAwards();
  expect([game.texts('purse'), game.texts('boxLb')]).toEqual([['0'], ['3份']]);
  await game.tap('box');
  await takeAwards();
  expect(game.texts('boxLb')).toEqual(['0份']);
  await expectSettled(game);
});

it('has its figure leave the place beside the pages while it cooks in one', async () => {
  // On the draw tab the hub's place fades to opacity 0, and it is back at 255 once 今日特餐 is chosen.
  const { game } = await onTab('点餐抽奖');
  const place = game.get('hub/place');
  await game.until(() => place.opacity === 0);
  await game.tap('今日特餐');
  await game.until(() => place.opacity === 255);
});

it('leads a player without vouchers to the tasks', async () => {
  const { game } = await onTab('点餐抽奖', WITHOUT_PROPS);
  await game.tap('点一份');
  await game.until('配餐券数量不足');
  await game.tap('确定');
  await game.until('可兑换(3 / 3)');
  // The shortage is caught on the client, so no operation reaches the server.
  expect(game.sent(CmdCode.MY_SHOP_OPT)).toEqual([]);
});

it.each([
  ['点餐抽奖', '点一份', CmdCode.MY_SHOP_OPT],
  ['积分兑换', 'left/buy', CmdCode.MY_SHOP_OPT],
  ['任务兑换', '兑换', CmdCode.MY_SHOP_ORDER_EXCHANGE],
])('on the tab %s, a lost reply to "%s" leaves the page as the server has it', async (tab, button, command) => {
  const { game } = await onTab(tab);
  // Only the counter has an order field, and its button would send nothing while that is empty.
  if (game.find('order')) await game.type('order', ordersIn(game.world)[0]);
  await expectCatchUp(game, button, command, () => game.texts('pages'));
  await expectSettled(game);
});

// An empty field gives the hint and uses up no exchange, so after the one success two of three
// remain.
it('takes an order number at the counter', async () => {
  const { game, takeAwards } = await onTab('任务兑换');
  await game.tap('兑换');
  await game.until('请输入正确的订单号');
  await game.type('order', ordersIn(game.world)[0]);
  await game.tap('兑换');
  await takeAwards();
  await game.until('可兑换(2 / 3)');
  await expectSettled(game);
});

it('pays a player once for each order number of the day', () => {
  const server = new TestServer({ scenario: WITHOUT_PROPS });
  const [peer, other] = [server.guest('one'), server.guest('two')];
  const bring = (who: typeof peer, orderId: string) =>
    who.send(CmdCode.MY_SHOP_ORDER_EXCHANGE, buildProto.MyShopOrderExchangeReq, { orderId }).heard().at(-1);
  const orders = ordersIn(server.game.world);
  // Nothing, an unknown number and a real one with a trailing space are all refused: the match is
  // exact.
  expect(['', '12345678', `${orders[0]} `].map(order => bring(peer, order))).toEqual(Array(3).fill('SERVER_ERROR'));
  // The refusals above cost no exchange, as all three orders still succeed. The repeated first
  // number then fails.
  expect([...orders, orders[0]].map(order => bring(peer, order))).toEqual([
    ...Array(3).fill('MY_SHOP_ORDER_EXCHANGE'),
    'SERVER_ERROR',
  ]);
  // Use is counted per player, so a number spent by one still works for another.
  expect(bring(other, orders[0])).toBe('MY_SHOP_ORDER_EXCHANGE');
  server.game.world.clock.leap(DAY_MS);
  // This player never used the second number, yet it fails a day later, because numbers hold only
  // for their day.
  expect(bring(other, orders[1])).toBe('SERVER_ERROR');
});
