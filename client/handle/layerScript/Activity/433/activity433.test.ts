import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { VETERAN } from '@game/server/scenarios/Scenario';
import { TestServer } from '@game/server/testing/TestServer';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { expectCatchUp } from '@game/tests/harness/startEvent';
import { startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';

const WITHOUT_PROPS = { ...VETERAN, activities: [433] };

/** The date in China with which order numbers begin, so many days from now. */
const stampOf = (clock: { now(): number }, days = 0) =>
  new Date(clock.now() + 8 * 3_600_000 + days * 86_400_000).toISOString().slice(0, 10).replaceAll('-', '');

async function onTab(tab: string, scenario: string | typeof WITHOUT_PROPS = '433') {
  const game = await startInHall({ scenario });
  await game.open(ViewConstantVals.ACTIVITY_433);
  await game.tap(tab);
  await game.quiet();
  const takeAwards = async () => {
    await game.until(() => PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER));
    PopLayerManger.closeView(ViewConstantVals.OPENAWARDLAYER);
    await game.step(1000);
  };
  return { game, takeAwards };
}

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

it('leads a player without vouchers to the tasks', async () => {
  const { game } = await onTab('点餐抽奖', WITHOUT_PROPS);
  await game.tap('点一份');
  await game.until('配餐券数量不足');
  await game.tap('确定');
  await game.until('可兑换(3 / 3)');
  expect(game.sent(CmdCode.MY_SHOP_OPT)).toEqual([]);
});

it.each([
  ['点餐抽奖', '点一份', CmdCode.MY_SHOP_OPT],
  ['积分兑换', 'left/buy', CmdCode.MY_SHOP_OPT],
  ['任务兑换', '兑换', CmdCode.MY_SHOP_ORDER_EXCHANGE],
])('on the tab %s, a lost reply to "%s" leaves the page as the server has it', async (tab, button, command) => {
  const { game } = await onTab(tab);
  if (game.find('order')) await game.type('order', `${stampOf(game.world.clock)}0001`);
  await expectCatchUp(game, button, command, () => game.texts('pages'));
  await expectSettled(game);
});

it('takes an order number at the counter', async () => {
  const { game, takeAwards } = await onTab('任务兑换');
  await game.tap('兑换');
  await game.until('请输入正确的订单号');
  await game.type('order', `${stampOf(game.world.clock)}0001`);
  await game.tap('兑换');
  await takeAwards();
  await game.until('可兑换(2 / 3)');
  await expectSettled(game);
});

it('pays each order number once, of the right form and day, and three a day', () => {
  const server = new TestServer({ scenario: WITHOUT_PROPS });
  const [peer, other] = [server.guest('one'), server.guest('two')];
  const stamp = (days: number) => stampOf(server.clock, days);
  const bring = (who: typeof peer, orderId: string) =>
    who.send(CmdCode.MY_SHOP_ORDER_EXCHANGE, buildProto.MyShopOrderExchangeReq, { orderId }).heard().at(-1);
  const wrong = ['', '1', `${stamp(1)}0001`, `${stamp(0)}001`, `${stamp(0)}0001 `, `${stamp(-40)}0001`];
  expect(new Set(wrong.map(order => bring(peer, order)))).toEqual(new Set(['SERVER_ERROR']));
  expect(bring(peer, `${stamp(0)}0001`)).toBe('MY_SHOP_ORDER_EXCHANGE');
  expect(bring(other, `${stamp(0)}0001`)).toBe('SERVER_ERROR');
  const more = [2, 3, 4].map(number => bring(peer, `${stamp(0)}000${number}`));
  expect(more).toEqual(['MY_SHOP_ORDER_EXCHANGE', 'MY_SHOP_ORDER_EXCHANGE', 'SERVER_ERROR']);
});
