/*
 * Sells four packs of beans whose bonus grows with the price, and fills the page that shows them.
 * One list of offers feeds both the sale and the page, so what is shown matches what is sold.
 */
import { score } from '@game/common/data/props';
import { buildProto, CmdCode } from '@game/common/proto';
import { BEANS_PER_TICKET, heapOf } from '../../families/beanPacks';
import { event } from '../../families/event';
import { packs } from '../../families/packs';
import { pricesFor } from '../../families/prices';

/** The prices must differ from those of all other packs of beans, since orders for money name only the price. */
const OFFERS = [
  { name: '小袋幸运豆', price: 120, gain: 0.25, limit: 5 },
  { name: '大袋幸运豆', price: 480, gain: 0.3, limit: 3 },
  { name: '整箱幸运豆', price: 980, gain: 0.4, limit: 2 },
  { name: '满库幸运豆', price: 1980, gain: 0.5, limit: 1 },
].map((offer, index) => ({
  ...offer,
  id: 42001 + index,
  awards: [score(offer.price * BEANS_PER_TICKET * (1 + offer.gain))],
}));

/** Packs of beans with more than the usual in them. */
export const activity420 = event({ type: 420, name: '多充多送', runs: 'turns', side: 'left' }, kit => {
  const { mall } = kit.world;
  const sale = packs(kit, { list: OFFERS });
  // Looked up by id, as text, once packs has been given the list.
  mall.unnamed.push(...OFFERS.map(({ id }) => mall.get(`${id}`)));

  // The multiple follows the best gain in the list: 1 + 0.5 goes out as the text 1.5.
  kit.page(CmdCode.MULTIPLE_CHARGE_MAIN_PAGE, buildProto.MultipleChargeMainPage, player => ({
    multiple: `${1 + Math.max(...OFFERS.map(({ gain }) => gain))}`,
    timeStr: kit.occasion.timeText(player),
    chargeInfo: sale.rows(player).map(({ remain, total }, index) => {
      // Rows and offers are paired by position, so the rows have to come in the order of the list.
      const { id, name, price, gain, awards } = OFFERS[index];
      return {
        remainTimes: remain,
        totalTimes: total,
        item: {
          chargeId: `${id}`,
          price: pricesFor(kit.world, player).amount(price),
          desc: name,
          name,
          showName: name,
          realScore: awards[0].count,
          finalGain: gain,
          image: heapOf(index),
        },
      };
    }),
  }));
});
