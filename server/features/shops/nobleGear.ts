import { GRANTED_CANNONS, voucherFor } from '@game/common/data/gear';
import { skinIdOf } from '@game/common/data/cannons';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/gear';
import { props as nobleProps } from '@game/common/props/nobles';
import { buildProto, CmdCode } from '@game/common/proto';
import { checkUse } from '../../families/ofUse';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

const [CANNONS, WINGS] = [1, 2];
const [points, stones, dust, cores, plumes] = [
  nobleProps.NOBLE_SCORE,
  props.STAR_STONE,
  props.STARDUST,
  props.STAR_CORE,
  props.PLUME,
].map(({ id }) => amountOf(id));

const cannon = (index: number, days?: number) => voucherFor(skinIdOf(GRANTED_CANNONS[index].kind), days);

const ROWS: [type: number, vip: number, award: Award, price: number, perDay: number][] = [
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

export const OFFERS = ROWS.map(([type, vip, award, price, perDay], index) => ({
  id: index + 1,
  type,
  vip,
  award,
  cost: points(price),
  perDay,
}));

/** Cannons, wings and their materials for a noble's points. */
export const nobleGear = feature('nobleGear', ({ onPlayer, state, scenario, world }) => {
  const takenOf = state((): Partial<Record<number, number>> => ({}), { per: 'day' });

  const page = { request: buildProto.NobleMallPageReq, reply: buildProto.NobleMallPageRes };
  onPlayer(CmdCode.NOBLE_MALL_PAGE, page, ({ player, request, reply }) =>
    reply({
      items: OFFERS.filter(({ type }) => type === request.type).map(({ id, vip, award, cost, perDay }) => ({
        id,
        vip,
        award,
        cost: { ...cost, myCount: player.wallet.count(cost.id) },
        remainTimes: perDay - (takenOf(player)[id] ?? 0),
      })),
    }),
  );

  const exchange = { request: buildProto.CannonWingMallExchangeReq, reply: buildProto.CannonWingMallExchangeRes };
  onPlayer(CmdCode.CANNON_WING_MALL_EXCHANGE, exchange, ({ player, request: { id }, reply }) => {
    const offer = OFFERS.find(it => it.id === id);
    if (!offer) throw new Refusal('商品不存在');
    if (player.record.vip < offer.vip) throw new Refusal(`达到VIP${offer.vip}才能兑换`);
    checkUse(world, player, [offer.award]);
    const taken = (takenOf(player)[id] ?? 0) + 1;
    if (taken > offer.perDay) throw new Refusal('今日兑换次数已用完');
    player.wallet.take(offer.cost);
    player.wallet.give(offer.award);
    takenOf(player)[id] = taken;
    reply({ id, awards: [offer.award], remainTimes: offer.perDay - taken });
  });

  scenario('nobleGear', { ...VETERAN, about: 'Points for the nobles’ cannons and wings', props: [points(2000)] });
});
