/*
 * Puts a fixed list of packs into the world's mall when the feature starts, then answers two
 * commands. One lists whatever packs the mall holds at that moment, at the price this player would
 * pay. The other sells a pack by its cid. The mall does the selling, and the reply reads the
 * wallet afterwards, so it carries the balances that the sale has left.
 */
import { PropId, score } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import { doubleCardFor } from '../../families/beanPacks';
import type { Pack } from '../../families/Mall';
import { pricesFor, TICKETS_PER_YUAN } from '../../families/prices';
import { feature, Refusal } from '../../feature';

const { CHARGE_SCORE_PREFIX, CHARGE_DJ_PREFIX, CHARGE_GIFT_PREFIX } = PACK_PREFIXES;

const ticketPack = (price: number): Pack => {
  const count = price * TICKETS_PER_YUAN;
  return { cid: CHARGE_GIFT_PREFIX + count, name: `${count}点券`, price, awards: [{ id: PropId.TICKET, count }] };
};

/**
 * The cid carries the price and not the beans: beanPack(60, 60_000) gets the prefix followed by
 * 60. Two bean packs at one price would therefore share a cid. A ticket pack's cid ends in its
 * count of tickets.
 */
const beanPack = (price: number, beans: number): Pack => ({
  cid: CHARGE_SCORE_PREFIX + price,
  name: `${markedBeans(beans)}幸运豆`,
  price,
  awards: [score(beans)],
});

const PACKS: Pack[] = [
  ...[6, 30, 68, 128, 328, 648].map(ticketPack),
  beanPack(60, 60_000),
  beanPack(300, 320_000),
  beanPack(680, 750_000),
  beanPack(1280, 1_450_000),
  beanPack(3280, 3_800_000),
  beanPack(6480, 7_800_000),
  { cid: `${CHARGE_DJ_PREFIX}diamond`, name: '100绿钻', price: 50, awards: [{ id: PropId.DIAMOND, count: 100 }] },
];

/** The list of all packs, and their purchase for tickets. */
export const ticketMall = feature('ticketMall', ({ onPlayer, world }) => {
  const { mall } = world;
  mall.offer(...PACKS);

  onPlayer(CmdCode.TICKET_MALL_QUERY_ARR, { reply: buildProto.TicketMallQueryGoodsNewResp }, ({ player, reply }) => {
    const prices = pricesFor(world, player);
    // The player's own price has to come after the spread, or the list price would win. Only the
    // first award's count is told.
    reply({ infoList: mall.packs.map(pack => ({ ...pack, price: prices.of(pack), count: pack.awards[0]?.count })) });
  });

  onPlayer(
    CmdCode.TICKET_MALL_EXCHANGE,
    { request: buildProto.TicketMallExchangeReq, reply: buildProto.TicketMallExchangeResp },
    ({ player, request: { cid, exchangeCount, useDouble }, reply }) => {
      // A card that the request names must be the very one that doubleCardFor finds for this
      // player and pack. The check comes before the sale, so a refusal costs nothing.
      if (useDouble && useDouble !== doubleCardFor(player, cid)) throw new Refusal('没有可用的多倍券');
      mall.checkCommand(mall.get(cid));
      // The receipt goes into the sale empty, and what the sale writes there reaches the client.
      // The named fields after it in the reply win over equal names.
      const receipt = {};
      const awards = mall.sell(player, cid, exchangeCount, useDouble, receipt);
      reply({ ...receipt, cid, awards, pointTickets: player.wallet.tickets, userScore: player.wallet.score });
    },
  );
});
