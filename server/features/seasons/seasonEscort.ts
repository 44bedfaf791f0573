/*
 * Runs four carts that move along a road of five legs and pay a prize on arrival. One cart is
 * moved by escort orders from the wallet, the other three by packs from the mall, which also
 * contain orders for the first. Both ways end in the same step, which rolls the distance, stores
 * it in the player's state for the day and tells the client. An arrived cart pays once, either
 * when the player claims it or by mail when the day is over. A cart that is still under way is
 * paid by mail for its share of the road.
 */
import { amountOf, type Award, score } from '@game/common/data/props';
import { EscortAwardState, EscortCartType } from '@game/common/data/seasonPlays';
import { props } from '@game/common/props/seasonPlays';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { brassMissiles, diamonds, freezes, locks, silverMissiles } from '../../families/goods';
import { drain, mailLeftovers, partOf } from '../../families/leftovers';
import { servesOnly } from '../../families/ofUse';
import { SEASON_ROOM_IDS, seasonKit } from '../../families/season';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const orders = amountOf(props.ESCORT_ORDER.id);

const LEGS = 5;
/** How many orders the mystery cart takes for each move. */
const ORDERS = 5;
/**
 * With it, a cart needs three to five purchases: 2 + 2 + 1 legs at best, five single legs at
 * worst.
 */
const TWO_LEGS_CHANCE = 0.3;

/**
 * One cart with its price and rewards. These entries are shared by all players, so what changes
 * for a player belongs in his road.
 */
interface Cart {
  /**
   * Also gives the cart's place in a player's legs, which is id - 1, so the ids have to run from 1
   * to 4.
   */
  id: number;
  /** What moves the cart on: a pack, with its price in tickets, or props. */
  price: number | Award;
  /** What each purchase gives, and what arriving in the last city pays. */
  pack: Award[];
  /**
   * Paid whole once the cart has arrived. For a cart on its way, the leftovers pay the share of
   * the legs it has done.
   */
  prize: Award[];
}

/**
 * The cart that moves for orders has to stay first, as it is split off by position below. The
 * bought packs return 5, 16 and 28 orders, so even the cheapest pays for one move of the mystery
 * cart.
 */
const CARTS: Cart[] = [
  { id: EscortCartType.MYSTERY, price: orders(ORDERS), pack: [score(3000)], prize: [score(8000), diamonds(10)] },
  {
    id: EscortCartType.NORMAL,
    price: 60,
    pack: [score(60_000), orders(5)],
    prize: [score(50_000), locks(5), freezes(5)],
  },
  {
    id: EscortCartType.ADVANCED,
    price: 180,
    pack: [score(180_000), orders(16)],
    prize: [score(160_000), brassMissiles(4)],
  },
  {
    id: EscortCartType.LUXURY,
    price: 300,
    pack: [score(300_000), orders(28)],
    prize: [score(280_000), silverMissiles(3)],
  },
];
/**
 * The rest must have a price in tickets, since they are offered in the mall.
 */
const [MYSTERY, ...BOUGHT] = CARTS;
/**
 * An id of 2 gives '17012'. The offer, the count of purchases and the client's chargeId all use
 * this, so they have to agree.
 */
const packIdOf = ({ id }: Cart) => `1701${id}`;

/** Four carts travel to the capital every day. Each purchase for a cart moves it on by a leg or two. */
export const seasonEscort = feature('seasonEscort', owner => {
  const kit = seasonKit(owner, 1);
  servesOnly(kit, props.ESCORT_ORDER);
  const { world, onPlayer, offer, drop } = kit;
  // Starts afresh each day: legs done by cart, ids of the carts whose prize was taken, and the
  // mystery cart's moves.
  const roadOf = kit.state(() => ({ legs: [0, 0, 0, 0], claimed: [] as number[], ordersUsed: 0 }), { per: 'day' });
  const legsOf = (player: Player, { id }: Cart) => roadOf(player).legs[id - 1];

  // Keeps a player from paying for a cart that can't move any further. Both ways of paying call it
  // before they move the cart.
  function check(player: Player, cart: Cart): void {
    if (legsOf(player, cart) === LEGS) throw new Refusal('镖车已抵达');
  }

  function moveOn(player: Player, cart: Cart): void {
    const start = legsOf(player, cart);
    // Cut off at the last city: a cart at leg 4 that rolls two legs still ends at 5. The test for
    // arrival relies on this, as it compares for equality.
    const end = Math.min(LEGS, start + (world.dice.chance(TWO_LEGS_CHANCE) ? 2 : 1));
    roadOf(player).legs[cart.id - 1] = end;
    // The client gets both ends of the move, so start has to be read before the road is updated.
    player.push(CmdCode.SEASON_YABIAO_FORWARD, buildProto.YabiaoForwardResp, { type: cart.id, start, end });
  }

  // The claim is looked up first, because a claimed cart still stands at its last leg and would
  // otherwise count as ready again.
  function stateOf(player: Player, cart: Cart): number {
    if (roadOf(player).claimed.includes(cart.id)) return EscortAwardState.ALREADY_GET;
    return legsOf(player, cart) === LEGS ? EscortAwardState.FINISH : EscortAwardState.UN_FINISH;
  }

  // Only marks the prize as taken and returns it. The caller has to hand it over, into the wallet
  // or by mail.
  function takePrize(player: Player, { id, prize }: Cart): readonly Award[] {
    roadOf(player).claimed.push(id);
    return prize;
  }

  function rowOf(player: Player, cart: Cart) {
    const schedule = legsOf(player, cart);
    // Despite its name, ordersUsed goes up by one for each move, not by the five orders it costs,
    // so it compares with the number of packs bought.
    const bought = cart === MYSTERY ? roadOf(player).ordersUsed : world.mall.bought(player, packIdOf(cart));
    const row = {
      id: cart.id,
      schedule,
      awardState: stateOf(player, cart),
      bought,
      // A cart that has moved two legs at once needs one purchase less.
      limit: bought + LEGS - schedule,
      lbState: Number(schedule === LEGS),
    };
    // A price in tickets needs only the pack's id for the purchase. A price in props is sent with
    // its amount, what the player holds and what the move gives.
    if (typeof cart.price === 'number') return { ...row, chargeId: packIdOf(cart) };
    const { id: costId, count: costCount } = cart.price;
    return { ...row, costId, costCount, have: player.wallet.count(costId), awards: cart.pack };
  }

  drop({ rooms: SEASON_ROOM_IDS, chance: byWorth(0.003, 0.6), awards: [orders(1)] });
  // Offers a pack for each cart that is moved by tickets. Five a day are enough, since every
  // purchase moves the cart by at least one leg.
  for (const cart of BOUGHT) {
    offer({
      cid: packIdOf(cart),
      name: '押镖礼包',
      price: Number(cart.price),
      awards: cart.pack,
      limit: { times: LEGS, per: 'day' },
      // One at a time, because a purchase moves the cart only once, however many packs it holds.
      // The inner call goes to the function above, not to this method.
      check(player, times) {
        if (times > 1) throw new Refusal('每次只能购买一份');
        check(player, cart);
      },
      onBought: player => moveOn(player, cart),
    });
  }

  // Lights up when the mystery cart can be moved or when a prize waits to be claimed.
  kit.dot('escort', player => {
    const canSendOn = player.wallet.count(props.ESCORT_ORDER.id) >= ORDERS && legsOf(player, MYSTERY) < LEGS;
    return canSendOn || CARTS.some(cart => stateOf(player, cart) === EscortAwardState.FINISH);
  });
  kit.page(CmdCode.SEASON_YABIAO_MAIN_PAGE, buildProto.YaBiaoMainPage, player => ({
    info: CARTS.map(cart => rowOf(player, cart)),
  }));
  onPlayer(CmdCode.SEASON_YABIAO_BUY_LIBAO, { reply: buildProto.YaBiaoBuyLibaoResp }, ({ player, reply }) => {
    // Comes before the wallet is touched, so that no orders are spent on a cart that has arrived.
    check(player, MYSTERY);
    player.wallet.take(orders(ORDERS));
    player.wallet.give(...MYSTERY.pack);
    roadOf(player).ordersUsed++;
    moveOn(player, MYSTERY);
    reply({ awards: MYSTERY.pack });
  });
  onPlayer(
    CmdCode.SEASON_YABIAO_FINAL_AWARD,
    { request: buildProto.YaBiaoFinalAwardReq, reply: buildProto.YaBiaoFinalAwardResp },
    ({ player, request: { id }, reply }) => {
      const cart = CARTS.find(cart => cart.id === id);
      // Refuses unknown ids, carts on their way and prizes already taken with the same answer.
      if (!cart || stateOf(player, cart) !== EscortAwardState.FINISH) throw new Refusal(Refusal.NOT_DUE);
      const awards = takePrize(player, cart);
      player.wallet.give(...awards);
      reply({ awards });
    },
  );
  kit.ignore(CmdCode.SEASON_YABIAO_RP);
  // The next day's carts start from the first city, so today's are paid for their way.
  mailLeftovers(kit, 'day', player =>
    CARTS.flatMap(cart => {
      // An arrived cart pays in full and a claimed one nothing. For any other, the share is its
      // legs out of five: the normal cart after 3 legs gets 3/5 of its prize, which is 30,000 of
      // the 50,000 score. Draining the legs keeps them from being paid again.
      const state = stateOf(player, cart);
      if (state === EscortAwardState.FINISH) return takePrize(player, cart);
      if (state === EscortAwardState.ALREADY_GET) return [];
      return partOf(cart.prize, drain(roadOf(player).legs, cart.id - 1) / LEGS);
    }),
  );

  kit.scenario('escort', {
    ...VETERAN,
    season: 1,
    about: 'In a season room, with orders for the mystery cart',
    props: [orders(30)],
  });
});
