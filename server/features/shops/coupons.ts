import { propRecordOf } from '@game/common/data/catalogue';
import type { ChargeList } from '@game/common/data/chargeList';
import { PropId } from '@game/common/data/props';
import { props } from '@game/common/props/coupons';
import { buildProto, CmdCode } from '@game/common/proto';
import { addBeans, beanOffers, cardPaidWith, DOUBLE_DAYS, doubleCardFor } from '../../families/beanPacks';
import { isOfferedTickets } from '../../families/prices';
import { feature } from '../../feature';
import { isFirstChargeDone } from './firstCharge';

/** What goes with a purchase for tickets: the list of bean packs, and the card that doubles one of them. */
export const coupons = feature('coupons', ({ onPlayer, when, scenario, world }) => {
  onPlayer(
    CmdCode.LOGIN_SERVER_GET_CHARGE_LIST,
    { reply: buildProto.LoginServerChargeListResp },
    ({ player, reply }) => {
      const data = beanOffers(world, player);
      // While the first charge is open, no pack is recommended: it brings twice the beans for the same tickets.
      const liBaoIdSet = isFirstChargeDone(world, player) ? data.map(({ cid }) => cid) : [];
      const list: ChargeList = { data, liBaoIdSet };
      reply({ data: JSON.stringify(list) });
    },
  );

  onPlayer(
    CmdCode.QUERY_DOUBLE_ITEM_INFO,
    { request: buildProto.TicketMallDoubleScoreReq, reply: buildProto.TicketMallDoubleScoreRes },
    ({ player, request, reply }) => reply({ itemId: doubleCardFor(player, request.cid) }),
  );

  // A card doubles one pack, however many are bought at once.
  when('buying', (player, { pack, money, doubleCard, awards }) => {
    const card = money > 0 ? cardPaidWith(world, player, pack) : doubleCard;
    if (!card) return;
    player.wallet.take({ id: card, count: 1 });
    addBeans(awards, pack.awards[0].count);
    // No receipt tells of the card that was used up.
    player.pushBackpack();
  });

  when('configured', (config, player) => {
    const record = propRecordOf(PropId.TICKET);
    const use = isOfferedTickets(world, player) ? record?.description : '可购买炮台、翅膀、VIP每日礼包和部分活动礼包';
    config[`i_${PropId.TICKET}`] = { ...record, description: `${use}；${DOUBLE_DAYS}充值双倍到账` };
  });

  scenario('doubleCard', {
    about: 'Tickets for one pack of beans, and a card that doubles it',
    tickets: 60,
    props: [{ id: props.DOUBLE_CARD.id, count: 1 }],
  });
});
