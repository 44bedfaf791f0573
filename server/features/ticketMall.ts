/*
 * Offers four fixed packs to the mall at the start and sells them for tickets. The list shows
 * every pack that the mall holds at the time of the request, at its own price. A purchase is
 * handed to the mall whole, and the reply then reads the wallet, so its balances are those after
 * the sale.
 */
import { PropId, score } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Pack } from '../families/Mall';
import { feature } from '../feature';

const { CHARGE_SCORE_PREFIX, CHARGE_DJ_PREFIX, CHARGE_GIFT_PREFIX } = PACK_PREFIXES;

/**
 * The part after the prefix is the amount of tickets or beans, not the price. It has to differ
 * between packs of one prefix, since a purchase names its pack by the cid alone.
 */
const PACKS: Pack[] = [
  { cid: `${CHARGE_GIFT_PREFIX}60`, name: '60点券', price: 6, awards: [{ id: PropId.TICKET, count: 60 }] },
  { cid: `${CHARGE_SCORE_PREFIX}60000`, name: '6万幸运豆', price: 60, awards: [score(60_000)] },
  { cid: `${CHARGE_SCORE_PREFIX}320000`, name: '32万幸运豆', price: 300, awards: [score(320_000)] },
  { cid: `${CHARGE_DJ_PREFIX}diamond`, name: '100绿钻', price: 50, awards: [{ id: PropId.DIAMOND, count: 100 }] },
];

/** The list of all packs, and their purchase for tickets. */
export const ticketMall = feature('ticketMall', ({ onPlayer, world: { mall } }) => {
  mall.offer(...PACKS);

  // Tells only the first award's count, which is enough as each pack here has a single award.
  onPlayer(CmdCode.TICKET_MALL_QUERY_ARR, { reply: buildProto.TicketMallQueryGoodsNewResp }, ({ reply }) =>
    reply({ infoList: mall.packs.map(pack => ({ ...pack, count: pack.awards[0]?.count })) }),
  );

  onPlayer(
    CmdCode.TICKET_MALL_EXCHANGE,
    { request: buildProto.TicketMallExchangeReq, reply: buildProto.TicketMallExchangeResp },
    ({ player, request: { cid, exchangeCount }, reply }) => {
      const awards = mall.sell(player, cid, exchangeCount);
      reply({ cid, awards, pointTickets: player.wallet.tickets, userScore: player.wallet.score });
    },
  );
});
