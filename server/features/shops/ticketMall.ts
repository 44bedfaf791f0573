import { PropId, score } from '@game/common/data/props';
import { PACK_PREFIXES } from '@game/common/ids';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { World } from '../../core/World';
import { doubleCardFor } from '../../families/beanPacks';
import type { Pack } from '../../families/Mall';
import { feature, Refusal } from '../../feature';

const { CHARGE_SCORE_PREFIX, CHARGE_DJ_PREFIX, CHARGE_GIFT_PREFIX } = PACK_PREFIXES;

export const TICKETS_PER_YUAN = 10;

/** The two prices of a pack that is sold for tickets or for money. */
export const costing = (money: number) => ({ money, price: money * TICKETS_PER_YUAN });

const ticketPack = (price: number): Pack => {
  const count = price * TICKETS_PER_YUAN;
  return { cid: CHARGE_GIFT_PREFIX + count, name: `${count}点券`, price, awards: [{ id: PropId.TICKET, count }] };
};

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

/** Tells what a page names as a pack's price: a client without tickets takes it for money. */
export function priceListFor({ hooks }: World, player: Player): (pack: Pick<Pack, 'price' | 'money'>) => number {
  const config: Record<string, string | number | object> = {};
  hooks.emit('configure', config, player);
  const hasTickets = Number(config.feature_isShowGiftTicket) > 0;
  return ({ price, money = price }) => (hasTickets ? price : money);
}

/** The list of all packs, and their purchase for tickets. */
export const ticketMall = feature('ticketMall', ({ onPlayer, world }) => {
  const { mall } = world;
  mall.offer(...PACKS);

  onPlayer(CmdCode.TICKET_MALL_QUERY_ARR, { reply: buildProto.TicketMallQueryGoodsNewResp }, ({ player, reply }) => {
    const priceOf = priceListFor(world, player);
    reply({ infoList: mall.packs.map(pack => ({ ...pack, price: priceOf(pack), count: pack.awards[0]?.count })) });
  });

  onPlayer(
    CmdCode.TICKET_MALL_EXCHANGE,
    { request: buildProto.TicketMallExchangeReq, reply: buildProto.TicketMallExchangeResp },
    ({ player, request: { cid, exchangeCount, useDouble }, reply }) => {
      if (useDouble && useDouble !== doubleCardFor(player, cid)) throw new Refusal('没有可用的双倍卡');
      if (mall.get(cid).hasOwnCommand) throw new Refusal('请在活动中购买该商品');
      const receipt = {};
      const awards = mall.sell(player, cid, exchangeCount, useDouble, receipt);
      reply({ ...receipt, cid, awards, pointTickets: player.wallet.tickets, userScore: player.wallet.score });
      // The reply has no word for the card that is gone.
      if (useDouble) player.pushBackpack();
    },
  );
});
