/*
 * Sells two packs a day that the player fills himself from a list of twelve goods. The list is
 * drawn from dice keyed by feature name and day, and buy tests a choice against the same list that
 * the page shows. What each cart was filled with is kept per player and day, and that one record
 * drives the red dot, the page and the refusal of a second purchase.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { secondsToMidnight } from '@game/common/days';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import {
  brassMissiles,
  diamonds,
  freezes,
  goldMissiles,
  lamps,
  lasers,
  locks,
  silverMissiles,
} from '../../families/goods';
import { seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const [provisions, summons] = [props.PROVISIONS, props.SUMMONS].map(({ id }) => amountOf(id));

/** The goods by item id, from 1. Each is worth about 45,000 beans, or more with a discount, which is in tenths. */
const GOODS: readonly [goods: Award, discount: number][] = [
  [score(45_000), 10],
  [score(56_000), 8],
  [diamonds(110), 10],
  [diamonds(160), 7],
  [goldMissiles(1), 10],
  [silverMissiles(3), 10],
  [silverMissiles(4), 8],
  [brassMissiles(9), 10],
  [brassMissiles(12), 7],
  [provisions(15), 10],
  [provisions(20), 8],
  [summons(10), 10],
  [summons(13), 8],
  [locks(30), 9],
  [freezes(30), 9],
  [lamps(30), 9],
  [lasers(10), 9],
];
/**
 * Must stay at 6 or more: the two carts take 2 and 4 goods, and no good may be picked twice in a
 * day.
 */
const ON_OFFER = 12;
/** The left and the right cart. A purchase takes a full cart. */
const CARTS = [
  { type: 1, price: 60, limit: 2 },
  { type: 2, price: 108, limit: 4 },
];

/** Two packs a day whose contents the player picks from the day's list. */
export const freePick = feature('freePick', owner => {
  const kit = seasonKit(owner, 4);
  const { world, onPlayer } = kit;
  const boughtBy = kit.state(() => CARTS.map((): number[] => []), { per: 'day' });

  /** The ids of the goods that are offered today. */
  const offered = () =>
    world.company
      .dice('freePick', world.today())
      .shuffled(GOODS.map((_, index) => index + 1))
      .slice(0, ON_OFFER);

  // Checks everything before the sale, and records the choice only after it, so a sale that throws
  // leaves the cart open for another try. The type doubles as a position, so types must run from 1
  // in the order of CARTS.
  function buy(player: Player, type: number, choose: readonly number[]): Award[] {
    const cart = CARTS.find(it => it.type === type);
    if (!cart) throw new Refusal(Refusal.INVALID);
    const carts = boughtBy(player);
    if (carts[type - 1].length > 0) throw new Refusal('该礼包今日已购买');
    // Goods from the other cart count as taken, so with 3 and 7 in the first, the second can't
    // hold either.
    const taken = new Set(carts.flat());
    const list = offered();
    if (choose.length !== cart.limit) throw new Refusal(`请选择${cart.limit}件商品`);
    if (new Set(choose).size < choose.length) throw new Refusal('不能重复选择同一商品');
    if (choose.some(id => taken.has(id) || !list.includes(id))) throw new Refusal('商品已更新，请重新选择');
    const goods = choose.map(id => GOODS[id - 1][0]);
    const awards = world.mall.sellFilled(player, { cid: `freePick${type}`, price: cart.price }, goods);
    carts[type - 1] = [...choose];
    return awards;
  }

  // Lit while at least one cart is still empty today.
  kit.dot('freePick', player => boughtBy(player).some(choice => choice.length === 0));
  kit.page(CmdCode.SEASON_ZXHL_MAIN_PAGE, buildProto.SeasonZxhlMainPageResp, player => ({
    libaoItems: CARTS.map((cart, index) => ({ ...cart, choose: boughtBy(player)[index] })),
    giftItems: offered().map(id => ({ id, toolItem: GOODS[id - 1][0], discount: GOODS[id - 1][1] })),
    nextRefreshSeconds: secondsToMidnight(world.clock.now()),
  }));
  onPlayer(
    CmdCode.SEASON_ZXHL_BUY,
    { request: buildProto.SeasonZxlbBuy, reply: buildProto.SeasonZxlbBuyResp },
    ({ player, request: { type, choose }, reply }) => reply({ type, awards: buy(player, type, choose) }),
  );

  kit.scenario('freePick', {
    ...VETERAN,
    season: 4,
    about: 'In a season room, the day’s two carts are to be filled',
  });
});
