/*
 * Sells a cart of up to five goods for tickets in one purchase, with an amount taken off large
 * totals. The page sends the goods with their numbers, and the buy command turns the numbers back
 * into goods, checks the cart, works out the price, charges it and hands the goods over. Nothing
 * about a cart is stored between requests.
 */
import { amountOf, type Award, PropId, score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { rulesOf } from '../../core/markup';
import { itemOf, merged } from '../../families/awards';
import { event } from '../../families/event';
import {
  brassMissiles,
  chests,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  lasers,
  locks,
  silverMissiles,
} from '../../families/goods';
import { Refusal } from '../../feature';

/** The fifteen goods, each below its worth, with their prices in tickets. */
export const GOODS: readonly [price: number, award: Award][] = [
  [45, score(50_000)],
  [170, score(200_000)],
  [400, score(500_000)],
  [8, diamonds(25)],
  [60, diamonds(200)],
  [5, locks(20)],
  [5, freezes(20)],
  [16, lamps(40)],
  [32, lasers(20)],
  [105, chests(5)],
  [40, brassMissiles(10)],
  [12, silverMissiles(1)],
  [110, silverMissiles(10)],
  [33, goldMissiles(1)],
  [300, goldMissiles(10)],
];
/** What is taken off a cart from a certain total on, the largest total first. */
const DISCOUNTS = [
  { amount: 1111, reduce: 200 },
  { amount: 500, reduce: 70 },
  { amount: 200, reduce: 22 },
  { amount: 60, reduce: 5 },
];
const MOST_IN_CART = 5;

const RULE = rulesOf(
  `点击商品即可加入购物车，购物车最多放${MOST_IN_CART}件，同一商品可以多次加入。`,
  '购物车总价达到满减要求时，结算自动减免，只享受最高的一档。',
  '购买后商品立即到账。点券不足时可前往商城获取，购物车会为您保留。',
);

const tickets = amountOf(PropId.TICKET);

/** The double-eleven shop, which sells a whole cart at once. */
export const activity327 = event({ type: 327, name: '满减狂欢', side: 'right', centre: true }, kit => {
  // An id is the position in GOODS plus one, and the buy command subtracts that one again. The
  // order of GOODS thus decides what an id buys.
  kit.page(CmdCode.DOUBLE_ELEVEN_PAGE, buildProto.DoubleElevenPageResp, player => ({
    actTime: `活动时间:${kit.occasion.timeText(player)}`,
    tips: '满额立减，凑单更划算',
    itemList: GOODS.map(([tprice, award], index) => ({ id: index + 1, ...itemOf(award), tprice })),
    discountList: DISCOUNTS,
    playRule: RULE,
  }));

  const messages = { request: buildProto.DoubleElevenBuyReq, reply: buildProto.DoubleElevenBuyResp };
  kit.onPlayer(CmdCode.DOUBLE_ELEVEN_BUY, messages, ({ player, request: { ids }, reply }) => {
    // Unknown ids drop out here, which makes the cart shorter than the request and gets it refused
    // as a whole. An id that is named twice stays in twice and is paid for twice.
    const cart = ids.flatMap(id => (GOODS[id - 1] ? [GOODS[id - 1]] : []));
    if (ids.length === 0 || ids.length > MOST_IN_CART || cart.length < ids.length) throw new Refusal('购物车有误');
    const total = cart.reduce((sum, [price]) => sum + price, 0);
    const items = merged(cart.map(([, award]) => award));
    // The first match is the highest step reached, because the largest amount stands first. Goods
    // for 45 and 170 make 215, which takes off 22 and leaves 193 to pay; below 60 nothing comes
    // off.
    const saving = DISCOUNTS.find(({ amount }) => total >= amount)?.reduce ?? 0;
    // The charge comes before the goods, so if it throws, nothing has been given.
    kit.world.mall.charge(player, 'cart', { goods: items, costs: [tickets(total - saving)] });
    player.wallet.give(...items);
    reply({ items, totalScore: player.wallet.score });
  });
});
