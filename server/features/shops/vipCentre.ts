/*
 * Runs the VIP pages: a table of what each level costs and brings, one gift per level and day for
 * tickets, and a plan of four tasks. The gifts are computed once from the level, and each request
 * combines them with the player's level and the ids that he has bought today. Buying goes through
 * the same list that the page shows, so what isn't shown as claimable can't be bought. Progress
 * and claims of the plan are left to the shared tasks helper, while the texts about privileges
 * come from the privileges module.
 */
import type { Award } from '@game/common/data/props';
import { score } from '@game/common/data/props';
import { HIGHEST_VIP, NO_PLAN, rechargeFor, VIP_RECHARGES, VipAward } from '@game/common/data/vip';
import { startOfDay } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../../accounts/Player';
import { ClaimStatus } from '../../families/claims';
import { brassMissiles, chests, diamonds, discountOf, freezes, lasers, locks } from '../../families/goods';
import { tasks } from '../../families/tasks';
import { feature, Refusal } from '../../feature';
import { VETERAN } from '../../scenarios/Scenario';
import { newsAt, privilegesAt } from './vipCentre/privileges';

/**
 * Levels from 1 up to HIGHEST_VIP. Level 0 has neither a gift nor a description.
 */
const LEVELS_ABOVE_NONE = Array.from({ length: HIGHEST_VIP }, (_, index) => index + 1);

/** The gift of each level, which can be had once a day. */
const GIFTS = LEVELS_ABOVE_NONE.map(vip => {
  // For level 3 this makes a price of 60 for 75,000 score, 15 diamonds and 6 locks, since 3 % 3 is
  // 0. Level 4 gets 8 freezes and level 5 gets 10 lasers as the third award.
  const nowPrice = 20 * vip;
  const awards = [score(25_000 * vip), diamonds(5 * vip), [locks, freezes, lasers][vip % 3](2 * vip)];
  return { giftId: vip, needVip: vip, ...discountOf({ price: nowPrice, awards }), nowPrice, awards };
});

/**
 * The order counts: the page finds a title by the task's id less one, and the scenario below takes
 * the first entry to be the one about catches.
 */
const PLAN = [
  { title: '初露锋芒', name: '捕获300条鱼', measure: 'catches', need: 300, awards: [score(50_000), locks(10)] },
  {
    title: '炮火连天',
    name: '开炮5000次',
    measure: 'shots',
    need: 5000,
    awards: [score(100_000), freezes(10), diamonds(20)],
  },
  {
    title: '富甲一方',
    name: `捕鱼赢得${markedBeans(5_000_000)}幸运豆`,
    measure: 'winnings',
    need: 5_000_000,
    awards: [score(200_000), chests(1), diamonds(50)],
  },
  {
    title: '出手阔气',
    name: '累计购买10个礼包',
    measure: 'packs',
    need: 10,
    awards: [score(300_000), brassMissiles(1), chests(2)],
  },
] as const;

/**
 * Joins the recharge that the level needs and its privileges into one text, a line for each, with
 * the value in red.
 */
const describe = (vip: number) =>
  [['累计充值', `${rechargeFor(vip)}元`], ...privilegesAt(vip)]
    .map(([what, value]) => `◆ ${what}：<div fontcolor=#d9342b>${value}</div>`)
    .join('<br/>');

/** The VIP levels' table, and their centre: privileges, a gift a day for each level, and a plan of tasks. */
export const vipCentre = feature('vipCentre', kit => {
  const { onPlayer, world } = kit;
  // Ids of the gifts bought today. The list is changed in place by buy, and the state starts anew
  // each day, which puts all gifts back on sale.
  const boughtBy = kit.state((): number[] => [], { key: 'gifts', per: 'day' });
  const plan = tasks(kit, { list: PLAN });
  // The plan exists for a player from VIP 1 on, and only until its last row is claimed.
  const hasPlan = (player: Player) =>
    player.record.vip > 0 && plan.rows(player).some(row => row.status !== ClaimStatus.CLAIMED);

  function giftsOf(player: Player) {
    // The purchase is looked at first, so a gift that was bought today stays claimed whatever the
    // level is.
    const statusOf = ({ giftId, needVip }: (typeof GIFTS)[number]) => {
      if (boughtBy(player).includes(giftId)) return ClaimStatus.CLAIMED;
      return player.record.vip >= needVip ? ClaimStatus.CLAIMABLE : ClaimStatus.UNFINISHED;
    };
    // Sorts by the numbers of ClaimStatus, so changing those numbers would reorder the page. The
    // sort is stable, which keeps the levels ascending within one status, and it works on the
    // mapped copy, so GIFTS keeps its order.
    return GIFTS.map(gift => ({ ...gift, status: statusOf(gift) })).sort((a, b) => a.status - b.status);
  }

  const onSaleTo = (player: Player) => giftsOf(player).filter(({ status }) => status === ClaimStatus.CLAIMABLE);

  function buy(player: Player, id: number): Award[] {
    // An unknown id, a level that is too high and a second purchase on one day all end here,
    // because none of them is in the list on sale.
    const gift = onSaleTo(player).find(({ giftId }) => giftId === id);
    if (!gift) throw new Refusal('礼包不可购买');
    // The sale comes before the note of it: if the sale throws, the gift stays on sale for the
    // day.
    const awards = world.mall.sellFilled(player, { cid: `vipGift${id}`, price: gift.nowPrice }, gift.awards);
    boughtBy(player).push(id);
    return awards;
  }

  kit.when('configure', config => (config.feature_vipEnterance = 1));
  kit.answerEmpty(CmdCode.LOGIN_SERVER_VIP_CHARGE);

  // The index in VIP_RECHARGES is the level, starting with 0. Each privilege travels as a JSON
  // text with one object per part: for level 3, ['每日特惠礼包', '3档'] becomes
  // [{"t":"每日特惠礼包"},{"t":"3档"}].
  onPlayer(CmdCode.LGOIN_SERVER_VIP_ALL_SHOW, { reply: buildProto.LoginServerVipAllShowResp }, ({ reply }) =>
    reply({
      vipInfo: VIP_RECHARGES.map((charge, viplevel) => ({
        viplevel,
        charge,
        priviliges: newsAt(viplevel).map(texts => ({ show: JSON.stringify(texts.map(t => ({ t }))) })),
      })),
    }),
  );

  // The seconds run to the start of the next day, when the gifts return. rp2 is 1 only if the
  // tickets suffice for at least one gift that is still on sale. rp3 is 0 or 1 while there is a
  // plan and NO_PLAN otherwise, so the two cases mustn't be merged.
  onPlayer(CmdCode.VIP_DAILY_GIFT_PAGE, { reply: buildProto.VipDailyGiftPageResp }, ({ player, reply }) =>
    reply({
      leftSeconds: Math.floor((startOfDay(world.today() + 1) - world.clock.now()) / 1000),
      rp2: Number(onSaleTo(player).some(({ nowPrice }) => player.wallet.tickets >= nowPrice)),
      rp3: hasPlan(player) ? Number(plan.isDue(player)) : NO_PLAN,
    }),
  );

  // What is still to pay for the next level is held at 0 if the recharges already cover it.
  onPlayer(CmdCode.VIP_DAILY_GIFT_DESC, { reply: buildProto.VipDailyGiftDescResp }, ({ player: { record }, reply }) =>
    reply({
      itemList: LEVELS_ABOVE_NONE.map(vip => ({ vip, desc: describe(vip) })),
      userVip: record.vip,
      totalPay: record.recharged,
      nextVipNeedPay: Math.max(0, rechargeFor(record.vip + 1) - record.recharged),
    }),
  );

  onPlayer(CmdCode.VIP_DAILY_GIFT_PRIVILEGE, { reply: buildProto.VipDailyGiftPrivilegeResp }, ({ player, reply }) =>
    reply({ itemList: giftsOf(player), userTickets: player.wallet.tickets }),
  );

  // The ids of the rows count from 1: the row with id 1 gets icon 0 and the title of PLAN[0].
  onPlayer(CmdCode.VIP_DAILY_GIFT_RICH, { reply: buildProto.VipDailyGiftRichResp }, ({ player, reply }) =>
    reply({ itemList: plan.rows(player).map(item => ({ icon: item.id - 1, name: PLAN[item.id - 1].title, item })) }),
  );

  onPlayer(
    CmdCode.VIP_DAILY_GIFT_AWARRD,
    { request: buildProto.VipDailyGiftAwardReq, reply: buildProto.VipDailyGiftAwardResp },
    ({ player, request: { awardType, awardId }, reply }) => {
      // A gift needs no check here, since buy refuses by itself. For the plan, hasPlan is asked
      // again, so a player at VIP 0 can't claim by sending the command directly.
      if (awardType === VipAward.GIFT) return reply({ awardType, awards: buy(player, awardId) });
      if (awardType !== VipAward.PLAN || !hasPlan(player)) throw new Refusal(Refusal.NOT_DUE);
      reply({ awardType, awards: plan.claim(player, awardId) });
    },
  );

  kit.scenario('vip', {
    ...VETERAN,
    about: 'VIP 3, with gifts to buy and a task of the plan done',
    // Adds the 300 catches that the first task needs, so it can be claimed at once.
    arrange: player => world.tally.add(player, 'catches', PLAN[0].need),
  });
});
