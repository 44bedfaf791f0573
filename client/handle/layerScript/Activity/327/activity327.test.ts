/*
 * Plays the shop from the shelf to the payment against the test server. `openShop` enters the hall
 * with a given number of tickets and waits for the shop's tip, `put` taps goods by id, and
 * `prices` reads total, price and tip together. The tests cover the discount steps, a sale at the
 * edge of the purse, lost and refused replies, a sale in a room, and carts sent past the view.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { VETERAN } from '@game/server/scenarios/Scenario';
import type { Game } from '@game/tests/harness';
import { closeAwards } from '@game/tests/harness/closeAwards';
import { expectSettled } from '@game/tests/harness/expectSettled';
import { enterByAdvert, startInHall } from '@game/tests/harness/startInHall';
import { expect, it } from 'vitest';
import { ActivityIconItemScript } from '../ActivityIconItemScript';
import { Activity327ConstanVals } from './Activity327ConstanVals';

/**
 * Highest amount first, the order in which `Activity327Main` looks for the step reached.
 */
const STEPS = [
  { amount: 500, reduce: 100 },
  { amount: 200, reduce: 30 },
];
/**
 * Fifteen prices, by id from 1: 50, 100, 150, 450 and then eleven times 10.
 */
const PRICES = [50, 100, 150, 450, ...Array.from({ length: 11 }, () => 10)];

async function openShop(tickets: number) {
  const game = await startInHall({ scenario: { ...VETERAN, tickets, activities: [327] } });
  await enterByAdvert(game);
  await game.until('满60减5');
  return game;
}

const put = async (game: Game, ...ids: number[]) => {
  // Ids count from 1 and children from 0, so id 3 is the cell at index 2. This holds as long as
  // the shelf is in the order of the ids.
  for (const id of ids) await game.tap(game.get('shelf').children[id - 1]);
};
const prices = (game: Game) => ['total', 'buy/price', 'discount'].map(name => game.texts(name)[0]);

it('lowers the price by the highest step that the cart reaches', async () => {
  const game = await openShop(1000);
  game.push(CmdCode.DOUBLE_ELEVEN_PAGE, buildProto.DoubleElevenPageResp, {
    itemList: PRICES.map((tprice, index) => ({ id: index + 1, itemId: -1, itemCount: 1, tprice })),
    discountList: STEPS,
  });
  // Lets the pushed page replace the shelf before the cells are tapped.
  await game.step(100);
  await put(game, 3);
  expect(prices(game)).toEqual(['150点券', '150购买', '满200减30']);
  // 3 × 150 is 450, still short of 500, so the lower step stays: 450 - 30 = 420.
  await put(game, 3, 3);
  expect(prices(game)).toEqual(['450点券', '420购买', '满200减30']);
  // 450 + 50 reaches 500 exactly, which is enough for the higher step: 500 - 100 = 400.
  await put(game, 1);
  expect(prices(game)).toEqual(['500点券', '400购买', '满500减100']);
  // The first cell is one of the goods at 150. The total falls to 350, and the discount back to
  // 30.
  await game.tap(game.get('cart').children[0].get('close'));
  expect(prices(game)).toEqual(['350点券', '320购买', '满200减30']);
  // Three goods are in the cart, so just two of these three fit under the limit of five: 350 + 10
  // + 10 = 370.
  await put(game, 15, 15, 15);
  expect([game.get('cart').children.length, prices(game)[0]]).toEqual([5, '370点券']);
});

it('sells a whole cart once, to a player who can just pay for it', async () => {
  const game = await openShop(365);
  // An empty cart sends no order.
  await game.tap('buy');
  expect(game.sent(CmdCode.DOUBLE_ELEVEN_BUY)).toEqual([]);

  // 170 + 170 + 45 + 5 less 22 is three more than the player has.
  await put(game, 2, 2, 1, 6);
  await game.tap('buy');
  await game.until(() => PopLayerManger.getPopView(ViewConstantVals.MALL) !== null);
  PopLayerManger.closeView(ViewConstantVals.MALL);
  await game.step(500);
  // The cart survives the detour to the mall: 390 - 22 = 368.
  expect(prices(game)[1]).toBe('368购买');

  // The fourth cell holds the goods at 5. 385 - 22 = 363 is within the 365 tickets.
  await game.tap(game.get('cart').children[3].get('close'));
  expect(prices(game)[1]).toBe('363购买');
  const before = game.player.wallet.score;
  await game.tap('buy');
  // The second press must not send a second order.
  await game.tap('buy');
  await game.step(2000);
  expect(game.sent(CmdCode.DOUBLE_ELEVEN_BUY)).toHaveLength(1);
  // 365 - 363 leaves 2 tickets.
  expect([game.player.wallet.tickets, game.player.wallet.score - before]).toEqual([2, 450_000]);
  expect(prices(game)).toEqual(['0点券', '0购买', '满60减5']);
  await expectSettled(game);
  expect(GameUtil.userInfo.giftCount).toBe(2);
});

it('empties a cart that may have been paid when the reply is lost, and keeps one that is refused', async () => {
  const game = await openShop(1000);
  const buy = async (kind: 'mute' | 'refuse') => {
    await put(game, 1);
    game.world.faults.add({ kind, command: CmdCode.DOUBLE_ELEVEN_BUY, times: 1 });
    await game.tap('buy');
    await game.step(12_000);
    if (kind === 'mute') await closeAwards(game);
    return [game.player.wallet.tickets, prices(game)[0]];
  };
  // The order was paid although its reply was lost: 1000 - 45 = 955. The cart is empty, so another
  // press can't pay for it again.
  expect(await buy('mute')).toEqual([955, '0点券']);
  // A refusal takes no tickets, and the goods at 45 stay in the cart.
  expect(await buy('refuse')).toEqual([955, '45点券']);
  await expectSettled(game);
});

it('sells in a room too, where no touch reaches the cannon', async () => {
  const game = await openShop(1000);
  await game.tap('close');
  await game.enterRoom();
  await game.step(2000);
  await game.tap('活动');
  await game.step(500);
  await game.tap(game.get(ActivityIconItemScript).iconBtn!.node);
  await game.until('满60减5');
  await put(game, 2, 4);
  // The delay leaves time to close the shop before the answer arrives.
  game.world.faults.add({ kind: 'delay', command: CmdCode.DOUBLE_ELEVEN_BUY, ms: 1000, times: 1 });
  await game.tap('buy');
  // What was bought is shown although the shop has closed meanwhile.
  PopLayerManger.closeView(Activity327ConstanVals.FESTIVAL11);
  expect(await closeAwards(game)).toContain('20万');
  // 1000 - 827 = 173 tickets were paid, and none of the taps fired a shot.
  expect([game.player.wallet.tickets, game.sent(CmdCode.GAMESERVER_FISHFIRE).length]).toEqual([827, 0]);
  await expectSettled(game);
});

it('refuses carts that the view can’t fill', async () => {
  const game = await openShop(1000);
  // An empty cart, ids just outside the shelf's 1 to 15, and six goods where the cart takes five.
  // They are sent directly because the view would stop them, and each must bring an error.
  for (const ids of [[], [0], [16], [1, 1, 1, 1, 1, 1]])
    WebSocketUtil.sendLoginMsg(CmdCode.DOUBLE_ELEVEN_BUY, buildProto.DoubleElevenBuyReq.encode({ ids }));
  await game.step(1000);
  expect(game.received(CmdCode.SERVER_ERROR)).toHaveLength(4);
  expect(game.player.wallet.tickets).toBe(1000);
});
