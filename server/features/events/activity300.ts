/*
 * Lets fish in the hall rooms drop phone money while the event runs, and trades that money for
 * phone cards. The balance is simply the count of a prop in the wallet, so there is no state to
 * keep or reset, and the red dot, the page and the exchange all read the same number.
 */
import { propNameOf } from '@game/common/data/catalogue';
import { amountOf } from '@game/common/data/props';
import { HALL_ROOMS, roomCodeOf, ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { PHONE_CARDS, props } from '@game/common/props/activity300';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { byWorth } from '../../families/Drops';
import { feature, Refusal } from '../../feature';

const money = amountOf(props.PHONE_MONEY.id);
/**
 * Prices are in hundredths of a yuan, the unit of the phone money: a card of 10 yuan costs 1000.
 */
const CARDS = PHONE_CARDS.map(({ id, yuan }) => ({ itemId: id, price: yuan * 100 }));

const TEXTS = {
  getWay: `活动期间，在${ROOMS_IN_WORDS}捕获鱼类，都有机会掉落<div fontcolor=#d9342b>话费红包</div>。鱼越大，几率越高；房间越高级，金额越高。`,
  actRule:
    '1. 攒够金额即可兑换话费卡，次数不限。<br/>2. 话费卡放入背包，使用后填写手机号码即可充值。<br/>3. 没用完的金额会保留到下一次活动。',
};

const HOW_TO_EARN = '捕鱼掉落<div fontcolor=#d9342b>话费红包</div>，房间越高级，红包越大！';

const moneyOf = ({ wallet }: Player) => wallet.count(props.PHONE_MONEY.id);

/** Fish drop phone money, which buys phone cards. The backpack opens the page at any time, so it outlasts the event. */
export const activity300 = feature('activity300', kit => {
  const event = kit.activity({
    type: 300,
    name: '红包来了',
    runs: 'headline',
    greets: true,
    side: 'right',
    centre: true,
    // Compares with the first card only, so the cheapest has to stand first in `PHONE_CARDS`.
    redPoints: player => moneyOf(player) >= CARDS[0].price,
    scenario: { props: [money(688)] },
  });

  kit.during(event).drop({
    rooms: HALL_ROOMS,
    chance: byWorth(0.002, 0.5),
    // A roll of 2 in a room with an `expRate` of 10 drops 20, which is 0.20 yuan.
    awards: (_fish, { room }) => money(kit.world.dice.integer(1, 3) * room.kind.expRate),
  });

  kit.onPlayer(CmdCode.RED_PACK_COMING_PAGE, { reply: buildProto.RedPackComingPageResp }, ({ player, reply }) => {
    const isOpen = event.isOpen(player);
    reply({
      ...TEXTS,
      tips: isOpen ? HOW_TO_EARN : '活动已结束，余额保留到下一次活动',
      money: moneyOf(player),
      timeStr: event.timeText(player),
      canExchangeProps: CARDS,
      // After the event no room drops phone money, and with a 0 the client leads nowhere.
      recommendRoomType: isOpen ? roomCodeOf(kit.world.rooms.hallRoomFor(player)) : 0,
    });
  });

  kit.onPlayer(
    CmdCode.RED_PACK_COMING_EXCHANGE,
    { request: buildProto.RedPackExchangeReq, reply: buildProto.RedPackExchangeResp },
    ({ player, request, reply }) => {
      // The price comes from the server's own list; the request only names the card.
      const card = CARDS.find(({ itemId }) => itemId === request.itemId);
      if (!card) throw new Refusal('该话费卡已下架');
      // Too little money is answered with a normal reply and result 1, so that the client gets the
      // balance along with the message. Nothing has been taken by then. Whether the event is open
      // changes only the wording, as saved money can be spent afterwards too.
      if (moneyOf(player) < card.price) {
        const exchangeResultMsg = event.isOpen(player) ? '话费不足，是否前往捕鱼获取？' : '话费不足，活动已结束';
        return reply({ money: moneyOf(player), exchangeResult: 1, exchangeResultMsg });
      }
      player.wallet.take(money(card.price));
      player.wallet.give({ id: card.itemId, count: 1 });
      reply({ money: moneyOf(player), exchangeResultMsg: `兑换成功，${propNameOf(card.itemId)}已放入背包` });
    },
  );
});
