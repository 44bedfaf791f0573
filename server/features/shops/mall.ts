/*
 * Serves the shop pages for beans, gifts and coupons, and keeps the record of what a player has
 * paid. The gifts are a fixed table: each is registered once as an offer that can be bought, and
 * the pages show a player those that are of use to him, at his prices. Beans and coupons come from
 * the packs that the world's mall already holds. Each page of the second mall splits its list in
 * two, with the last packs apart, so the order of a list decides what is shown large.
 */
import { propNameOf, propRecordOf } from '@game/common/data/catalogue';
import type { Recommended } from '@game/common/data/chargeList';
import { Tag } from '@game/common/data/mall';
import { type Award, PropId, score } from '@game/common/data/props';
import { DAY_MS, dateTimeText } from '@game/common/days';
import { props as lotteryProps } from '@game/common/props/bigAwardLottery';
import { props as playProps } from '@game/common/props/roomPlays';
import { props as seasonProps } from '@game/common/props/seasons';
import { CHARGE_RECORDS_PATH, type ChargeRecord } from '@game/common/data/records';
import { HIGHEST_VIP, rechargeFor } from '@game/common/data/vip';
import { PACK_PREFIXES } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../accounts/Player';
import {
  beanGainOf,
  beanOffers,
  beanPacksOf,
  BEANS_PER_TICKET,
  extraBeansOf,
  heapOf,
  titleOf,
} from '../../families/beanPacks';
import { discountOf } from '../../families/goods';
import { pricesFor } from '../../families/prices';
import { records } from '../../families/records';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';

/** The last packs of each list are shown large. */
const SPECIAL_PACKS = 2;

/**
 * The id is made from the prop alone, so a prop can stand in the table only once. An old price of
 * 0 means that the gift is no bargain, and later filters rely on it.
 */
const gift = (propId: number, count: number, price: number, { isBargain = false, vip = 0 } = {}) => ({
  id: `${PACK_PREFIXES.CHARGE_DJ_PREFIX}mall_${propId}`,
  name: `${propNameOf(propId)}x${count}`,
  desc: propRecordOf(propId)?.description ?? '',
  tag: isBargain ? Tag.GREAT_VALUE : Tag.HOT,
  propId,
  count,
  price,
  oldPrice: isBargain ? discountOf({ price, awards: [{ id: propId, count }] }).oldPrice : 0,
  vip,
});

/** The first gifts are in sight at once, and other features send players here for them. */
export const GIFTS = [
  gift(lotteryProps.TOKEN_PACK.id, 1, 30),
  gift(playProps.FINE_FIRE_PACK.id, 1, 120),
  gift(seasonProps.WEEK_KEY.id, 1, 20),
  gift(PropId.LOCK, 20, 10),
  gift(PropId.FREEZE, 20, 10),
  gift(PropId.QUICK_BULLET, 20, 10),
  gift(PropId.LAMP, 20, 10),
  gift(PropId.ADVANCED_LAMP, 5, 40, { vip: 2 }),
  gift(PropId.DOUBLE_LASER, 10, 20, { vip: 3 }),
  gift(PropId.FOURFOLD_LASER, 10, 40, { vip: 5 }),
  gift(PropId.MATCH_CARD, 5, 10),
  gift(PropId.HOUSE_CARD, 5, 10),
  gift(PropId.DIAMOND, 800, 280, { isBargain: true }),
  gift(PropId.LUCKY_CHEST, 6, 140, { isBargain: true }),
];

/** What some packs hold, which are delivered unwrapped. */
const CONTENTS: Partial<Record<number, Award[]>> = {
  [playProps.FINE_FIRE_PACK.id]: [
    { id: playProps.FINE_FIRE.id, count: 100 },
    { id: playProps.CAVE_TOKEN.id, count: 20 },
  ],
  [lotteryProps.TOKEN_PACK.id]: [{ id: lotteryProps.TOKEN.id, count: 10 }, score(30_000)],
};

/**
 * Together with the function below it splits a list without overlap: 14 entries give 12 normal and
 * 2 special ones. A list of two or fewer has no normal entries.
 */
const normalOf = <Entry>(entries: Entry[]) => entries.slice(0, -SPECIAL_PACKS);
/** The last packs of a list, which show large. Only those that cost less than elsewhere are called excellent. */
const specialOf = <Entry extends { price: number; oldPrice?: number }>(entries: Entry[]) =>
  entries.slice(-SPECIAL_PACKS).map(entry => ({ ...entry, excellent: Number(entry.price < (entry.oldPrice ?? 0)) }));

/** The lists of both malls, and the record of a player's payments. */
export const mall = feature('mall', kit => {
  const { onPlayer, when, offer, scenario, cue, world } = kit;
  const note = records<ChargeRecord>(kit, CHARGE_RECORDS_PATH);

  // The filter comes before the map, so the index that picks the image counts coupon packs only.
  // Each pack needs at least one award, since the first gives the count.
  const couponPacks = (player: Player) =>
    world.mall.packs
      .filter(({ cid }) => cid.startsWith(PACK_PREFIXES.CHARGE_GIFT_PREFIX))
      .map((pack, index) => ({
        cid: pack.cid,
        chargeId: pack.cid,
        name: titleOf(world, player, pack),
        price: pack.price,
        count: pack.awards[0].count,
        image: heapOf(index),
      }));

  /** The gifts that the player can use. */
  function giftsFor(player: Player) {
    // Both prices go through the same conversion, so comparing them still tells whether a gift is
    // a bargain.
    const { amount } = pricesFor(world, player);
    return GIFTS.filter(({ id }) => world.mall.isOfUse(player, id)).map(entry => ({
      ...entry,
      price: amount(entry.price),
      oldPrice: amount(entry.oldPrice),
    }));
  }

  // Rounds up to whole percents: a gain of 0.254 shows as 26.
  const gainPercent = (player: Player, cid: string) => Math.ceil(100 * beanGainOf(world, player, cid));

  // The time can be given so that the scenario can note payments of past days; otherwise it is the
  // moment of the call.
  function notePayment(player: Player, money: number, at = world.clock.now()): void {
    note(player, { OrderID: `${at}${player.id}`, ApplyDate: dateTimeText(at), OrderAmount: money, status: '已到账' });
  }

  for (const { id: cid, name, price, propId, count, vip } of GIFTS) {
    // The pages only tell the client which level a gift needs; this check enforces it. A gift for
    // level 2 refuses level 1 and accepts level 2, and one for level 0 is open to everybody.
    const check = ({ record }: Player) => {
      if (record.vip < vip) throw new Refusal(`购买此商品需vip${vip}`);
    };
    // Where contents are listed, they replace the prop and its count. The token pack thus arrives
    // as 10 tokens and 30,000 beans, and raising its count in the table would change its name but
    // not what is delivered.
    offer({ cid, name, price, awards: CONTENTS[propId] ?? [{ id: propId, count }], check });
  }

  when('paid', (player, money) => notePayment(player, money));

  // What is still to pay is the next level's threshold less all that was recharged. At the highest
  // level there is no next threshold, so it is 0.
  onPlayer(
    CmdCode.TICKET_MALL2_PAGE,
    { reply: buildProto.TicketMall2PageResp },
    ({ player: { wallet, record }, reply }) =>
      reply({
        totalTicket: wallet.tickets,
        totalScore: wallet.score,
        userVip: record.vip,
        nextVipNeedPay: record.vip < HIGHEST_VIP ? rechargeFor(record.vip + 1) - record.recharged : 0,
      }),
  );

  onPlayer(CmdCode.TICKET_MALL2_SCORE, { reply: buildProto.TicketMall2ScorePage }, ({ player, reply }) => {
    const prices = pricesFor(world, player);
    // The old price is what the same beans would cost at the plain rate of beans per ticket,
    // rounded to whole tickets before it is converted. A special pack is marked excellent if it
    // costs less than that.
    const entries = beanPacksOf(world.mall).map((pack, index) => ({
      chargeId: pack.cid,
      name: pack.name,
      showName: titleOf(world, player, pack),
      desc: titleOf(world, player, pack),
      realScore: pack.awards[0].count,
      image: heapOf(index),
      price: prices.of(pack),
      priceType: PropId.TICKET,
      oldPrice: prices.amount(Math.round(pack.awards[0].count / BEANS_PER_TICKET)),
      moreGive: extraBeansOf(pack),
      finalGain: gainPercent(player, pack.cid),
    }));
    reply({ specialList: specialOf(entries), scoreList: normalOf(entries) });
  });

  onPlayer(CmdCode.TICKET_MALL2_LIBAO, { reply: buildProto.TicketMall2LiBaoPage }, ({ player, reply }) => {
    // The id goes out as the charge id, too. It is the same one under which the gift was
    // registered as an offer, so the two must stay equal.
    const entries = giftsFor(player).map(entry => ({ ...entry, chargeId: entry.id, needVip: entry.vip }));
    reply({ specialList: specialOf(entries), liBaoList: normalOf(entries) });
  });

  onPlayer(CmdCode.TICKET_MALL2_TICKET, { reply: buildProto.TicketMall2TicketPage }, ({ player, reply }) => {
    const packs = couponPacks(player);
    // Coupon packs have no old price, so none of them is marked excellent.
    reply({ specialList: specialOf(packs), ticketList: normalOf(packs) });
  });

  onPlayer(CmdCode.RECOMMEND_PRO_LIST, { reply: buildProto.LoginServerChargeListResp }, ({ player, reply }) => {
    const offers = beanOffers(world, player).map(pack => ({
      ...pack,
      finalGain: gainPercent(player, pack.cid),
    }));
    // The roles depend on the order of the offers. Of six, the first and second are used singly
    // and the fifth and sixth as the larger ones; the third and fourth are left out.
    const [smallest, next, ...larger] = offers;
    // The names before the colons are the keys of the lists below, so a list must be renamed in
    // both places. The prop list holds bargains only, as other gifts have an old price of 0.
    const recommended: Recommended = {
      recommendType: 1,
      recommendItem: next,
      keyArrary: ['changgoujinbi:1', 'chaozhiprop:2', 'chaozhijinbi:2'],
      changgoujinbi: [smallest],
      chaozhiprop: giftsFor(player).filter(({ oldPrice }) => oldPrice > 0),
      chaozhijinbi: larger.slice(-SPECIAL_PACKS),
    };
    // The reply carries the whole recommendation as one JSON string, not as fields of the message.
    reply({ data: JSON.stringify(recommended) });
  });

  onPlayer(CmdCode.PROP_SHOP_LIST, { reply: buildProto.LoginServerPropShopList }, ({ player, reply }) =>
    reply({ items: giftsFor(player) }),
  );

  onPlayer(CmdCode.TICKET_MALL_TICKET_LIST, { reply: buildProto.TicketMallTicketShopResp }, ({ player, reply }) =>
    reply({ ticketList: couponPacks(player) }),
  );

  scenario('mall', {
    ...VETERAN,
    about: 'Tickets to spend, and three pages of past payments',
    config: { feature_room_buy_item_tab: 1, feature_hand_money: 1 },
    // Notes twelve payments, the oldest first: 30 for those 12, 8 and 4 days ago and 6 for the
    // others. They go straight into the record without the hook for payments, so nothing else
    // reacts to them.
    arrange(player) {
      for (const daysAgo of range(1, 12).toReversed())
        notePayment(player, daysAgo % 4 ? 6 : 30, world.clock.now() - daysAgo * DAY_MS);
    },
  });

  // Credits the wallet first and then pushes the award message by itself, so that the client's
  // display can be seen without a purchase.
  cue('deliver a prop', player => {
    const award = { id: PropId.GOLD_MISSILE, count: 1 };
    player.wallet.give(award);
    player.push(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, buildProto.Item, {
      isBuyProp: false,
      itemId: award.id,
      count: award.count,
      newVip: player.record.vip,
    });
  });
});
