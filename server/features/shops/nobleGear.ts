/*
 * Sells cannons, wings and their materials for noble points, with a limit on each offer per day.
 * ROWS is the price list, and OFFERS gives it the numbers and the shape that the shared exchange
 * works with. One command shows the offers of a requested type together with the player's balance;
 * the other checks the VIP level, leaves payment and limit to the exchange and answers with what
 * remains.
 */
import { GRANTED_CANNONS, voucherFor } from '@game/common/data/gear';
import { skinIdOf } from '@game/common/data/cannons';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/gear';
import { props as nobleProps } from '@game/common/props/nobles';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { exchange } from '../../families/exchange';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/**
 * The page compares the request's type with these numbers, so they have to agree with what the
 * client sends.
 */
const [CANNONS, WINGS] = [1, 2];
/**
 * Each name becomes a function from a count to an award. Names and props are matched by position,
 * so both lists must keep the same order.
 */
const [points, stones, dust, cores, plumes] = [
  nobleProps.NOBLE_SCORE,
  props.STAR_STONE,
  props.STARDUST,
  props.STAR_CORE,
  props.PLUME,
].map(({ id }) => amountOf(id));

const cannon = (index: number, days?: number) => voucherFor(skinIdOf(GRANTED_CANNONS[index].kind), days);

const ROWS: [type: number, vip: number, award: Award, price: number, limit: number][] = [
  [CANNONS, 1, cannon(0, 1), 30, 2],
  [CANNONS, 1, stones(10), 20, 3],
  [CANNONS, 1, score(20_000), 20, 1],
  [CANNONS, 3, cannon(1, 1), 30, 2],
  [CANNONS, 3, dust(3), 40, 3],
  [CANNONS, 3, cannon(0), 900, 1],
  [CANNONS, 5, cores(1), 80, 2],
  [CANNONS, 5, cannon(1), 900, 1],
  [WINGS, 1, voucherFor('CB32', 7), 60, 1],
  [WINGS, 1, plumes(3), 20, 3],
  [WINGS, 3, voucherFor('CB33', 7), 120, 1],
  [WINGS, 3, voucherFor('CB07', 7), 180, 1],
  [WINGS, 3, voucherFor('CB34', 7), 240, 1],
  [WINGS, 5, voucherFor('CB09'), 1800, 1],
];

/**
 * The id comes from the position in ROWS. A row put in the middle renumbers those after it; one
 * added at the end leaves the ids as they are.
 */
export const OFFERS = ROWS.map(([type, vip, award, price, limit], index) => ({
  id: index + 1,
  type,
  vip,
  award,
  awards: [award],
  cost: points(price),
  limit,
}));

/** Cannons, wings and their materials for a noble's points. */
export const nobleGear = feature('nobleGear', kit => {
  const counter = exchange(kit, { per: 'day', offers: OFFERS });
  const rowsOf = (player: Player) =>
    counter.rows(player).map(({ bought, limit, ...row }) => ({ ...row, remainTimes: limit - bought }));

  const page = { request: buildProto.NobleMallPageReq, reply: buildProto.NobleMallPageRes };
  kit.onPlayer(CmdCode.NOBLE_MALL_PAGE, page, ({ player, request, reply }) =>
    reply({
      items: rowsOf(player)
        .filter(({ type }) => type === request.type)
        .map(row => ({ ...row, cost: { ...row.cost, myCount: player.wallet.count(row.cost.id) } })),
    }),
  );

  const purchase = { request: buildProto.CannonWingMallExchangeReq, reply: buildProto.CannonWingMallExchangeRes };
  kit.onPlayer(CmdCode.CANNON_WING_MALL_EXCHANGE, purchase, ({ player, request: { id }, reply }) => {
    // An unknown id counts as VIP 0 here and is left for trade() to deal with. The check stands
    // before the trade, so a refused player has paid nothing.
    const { vip = 0 } = OFFERS.find(it => it.id === id) ?? {};
    if (player.record.vip < vip) throw new Refusal(`达到VIP${vip}才能兑换`);
    const awards = counter.trade(player, id);
    // The rows are read again after the trade, so this purchase is already taken off.
    reply({ id, awards, remainTimes: rowsOf(player).find(row => row.id === id)?.remainTimes });
  });

  kit.scenario('nobleGear', { ...VETERAN, about: 'Points for the nobles’ cannons and wings', props: [points(2000)] });
});
