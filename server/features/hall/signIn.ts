/*
 * Runs two separate sign-ins. The monthly one picks the award by the date, multiplies it for VIPs
 * on some days, opens boxes by the days signed in the month, and promises a double to a player who
 * hasn't paid yet. That promise outlasts the day and is redeemed through takeDouble, by command,
 * by delayed mail or with the leftovers. The other sign-in counts seven days that needn't be
 * consecutive, with awards for stages and a drawn multiple. Both mark the day as signed before
 * they give its awards.
 */
import { type Award, score } from '@game/common/data/props';
import { Collect } from '@game/common/data/signIn';
import { dateOf, firstDayOfMonth } from '@game/common/days';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { merged, multiplied } from '../../families/awards';
import { claims, ClaimStatus } from '../../families/claims';
import { diamonds, freezes, lamps, locks } from '../../families/goods';
import { isGuided } from '../../families/guidance';
import { mailLeftovers } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';
import { hasCharged } from '../shops/firstCharge';

/** An open sign-in asks for the double when it hears of the payment. If it hasn't by then, the double is mailed. */
const DOUBLE_BY_MAIL_MS = 10_000;
/** The awards of the days, which begin anew after the last. */
const DAILY = [score(1000), locks(2), score(2000), diamonds(5), freezes(2), score(3000), lamps(1)];
const BOXES = [
  { id: 7, need: 7, awards: [score(5000), diamonds(10)] },
  { id: 15, need: 15, awards: [score(12_000), diamonds(20), locks(5)] },
  { id: 25, need: 25, awards: [score(30_000), diamonds(40), lamps(3)] },
];
/** On every third day a VIP's award is multiplied. */
const VIP_MULTIPLES = [
  { vip: 2, times: 2 },
  { vip: 6, times: 3 },
];
/**
 * The tiers must stay in ascending order for findLast. VIP 1 gets 1, VIP 2 to 5 get 2, and VIP 6
 * and above get 3.
 */
export const signInTimesAt = (vip: number): number => VIP_MULTIPLES.findLast(tier => tier.vip <= vip)?.times ?? 1;
/**
 * The date is the day of the month, so the VIP days are the 3rd, the 6th and so on up to the 30th.
 */
const isVipDay = (date: number) => date % 3 === 0;
/**
 * The 7th gets DAILY[6], the 8th starts again at DAILY[0], and the 31st gets DAILY[2].
 */
const awardOn = (date: number) => DAILY[(date - 1) % DAILY.length];
/** These messages count 0 unfinished, 1 claimable, 2 claimed. */
const stateOf = (status: number) => ({ [ClaimStatus.CLAIMABLE]: 1, [ClaimStatus.CLAIMED]: 2 })[status] ?? 0;

/** The month's sign-in. */
export const monthlySignIn = feature('signIn', kit => {
  const { onPlayer, world } = kit;
  const todayOf = kit.state((): { isSigned?: boolean; isSeen?: boolean } => ({}), { per: 'day' });
  /** The award that the player's first payment doubles. He has read so, and may pay after midnight. */
  const promiseOf = kit.state((): { toDouble?: readonly Award[] } => ({}), { key: 'promise' });
  const daysOf = (player: Player) => world.tally.count(player, 'month', 'signIn.days');
  const boxes = claims(kit, { per: 'month', goals: BOXES, progress: daysOf });

  // Picks the box that the page shows and that a claim is for: the first one not yet claimed, or
  // the last when all are claimed.
  function boxOf(player: Player) {
    const rows = boxes.rows(player);
    return rows.find(({ status }) => status !== ClaimStatus.CLAIMED) ?? rows[rows.length - 1];
  }

  kit.when('describeLogin', (description, player) => {
    const { isSigned, isSeen } = todayOf(player);
    // The sign-in opens until the player has seen it, not by a count of logins: in a room, a login can't open it.
    const isFirst = world.scenarios.isEveryday && !isSigned && !isSeen;
    Object.assign(description, {
      isReceived: Number(isSigned ?? 0),
      // The first charge isn't offered while the guide lasts, so then the sign-in always has room.
      isTodayFirstLogin: Number(isFirst && (isGuided(player) || world.calendar.hasRoomToGreet(player))),
    });
  });
  kit.scenario('signIn', {
    about: 'Today’s sign-in opens the first box',
    vip: 2,
    // Six days are counted already, so today's sign-in makes seven, which the first box needs.
    arrange: player => world.tally.add(player, 'signIn.days', 6),
  });

  onPlayer(CmdCode.SIGN_IN_PAGE_INFO, { reply: buildProto.SignInPageInfoResp }, ({ player, reply }) => {
    // From now on, logins of this day no longer ask the client to open the page.
    todayOf(player).isSeen = true;
    const first = firstDayOfMonth(world.today());
    // No month has more than 31 days, so first + 31 lies in the next month, and the difference is
    // this month's length, such as 30 in April.
    const dates = Array.from({ length: firstDayOfMonth(first + 31) - first }, (_, index) => index + 1);
    // A player below VIP 2 is shown the first tier, though his own award isn't multiplied.
    const tier = VIP_MULTIPLES.findLast(({ vip }) => vip <= player.record.vip) ?? VIP_MULTIPLES[0];
    reply({
      continueSignInDays: daysOf(player),
      leijiSignInAwardType: boxOf(player).need,
      receiveLeiJiAwardStatus: stateOf(boxOf(player).status),
      dayOfToday: dateOf(world.today()).date,
      todayIsSigned: Number(todayOf(player).isSigned ?? 0),
      nextVipLevel: tier.vip,
      vipAdditionMulti: dates.map(date => (isVipDay(date) ? tier.times : 0)),
      dailySignInAwards: dates.map(date => ({ awards: [awardOn(date)] })),
    });
  });

  onPlayer(CmdCode.SIGN_IN, { reply: buildProto.SignInResp }, ({ player, reply }) => {
    const [today, { date }, { vip }] = [todayOf(player), dateOf(world.today()), player.record];
    if (today.isSigned) throw new Refusal('今日已签到');
    // On other days the list is empty, so own and next are undefined and the award stays single.
    // On a VIP day, VIP 3 has 2 as his own multiple, and his next tier is VIP 6.
    const tiers = isVipDay(date) ? VIP_MULTIPLES : [];
    const [own, next] = [tiers.findLast(tier => tier.vip <= vip), tiers.find(tier => tier.vip > vip)];
    const awards = multiplied(awardOn(date), own?.times ?? 1);
    const canDouble = !hasCharged(world, player);
    today.isSigned = true;
    // The promise holds the award with its VIP multiple. A later sign-in without a payment
    // replaces it, so only the latest award is doubled.
    if (canDouble) promiseOf(player).toDouble = awards;
    world.tally.add(player, 'signIn.days');
    player.wallet.give(...awards);
    reply({
      awards,
      firstRechargeStatus: Number(canDouble),
      currentVipAwardMulti: own?.times,
      nearestVipAwardMulti: next?.times,
      nearestHasMultiVipLevel: next?.vip,
    });
  });

  onPlayer(CmdCode.RECEIVE_LEIJI_AWARD, { reply: buildProto.LeiJiSignInAwardReceiveResp }, ({ player, reply }) =>
    reply({ awards: boxes.claim(player, boxOf(player).id) }),
  );

  // Removes the promised awards from the state and returns them for the caller to give or mail.
  // Until the player has paid, it returns nothing and keeps the promise. Whichever of the command,
  // the timer and the leftovers comes first gets the awards, and the others get an empty list.
  function takeDouble(player: Player): readonly Award[] {
    const { toDouble = [] } = promiseOf(player);
    if (!hasCharged(world, player)) return [];
    delete promiseOf(player).toDouble;
    return toDouble;
  }
  function mailDouble(player: Player): void {
    // Looked up only when the timer fires, since the player may have claimed the double in the
    // meantime.
    const awards = takeDouble(player);
    if (awards.length === 0) return;
    const content = ['您已完成首充，这是签到奖励的双倍部分。'];
    world.post.send(player, { title: '首充双倍签到奖励', content, awards });
  }
  kit.when('bought', player => {
    if (promiseOf(player).toDouble) world.timers.after(DOUBLE_BY_MAIL_MS, () => mailDouble(player));
  });
  // A restart loses the timer that would have mailed the double.
  mailLeftovers(kit, 'day', takeDouble);

  onPlayer(CmdCode.SIGN_IN_GET_DOUBLE_AWARD, { reply: buildProto.RechargeDoubleAwardResp }, ({ player, reply }) => {
    const awards = takeDouble(player);
    // Nothing to take means either that the player has paid and no promise is left, or that he
    // hasn't paid yet.
    if (awards.length === 0) throw new Refusal(hasCharged(world, player) ? '双倍签到奖励已发放' : Refusal.NOT_DUE);
    player.wallet.give(...awards);
    reply({ awards });
  });
});

const WEEK = [score(500), locks(2), score(1500), diamonds(5), score(2500), freezes(3), score(5000)];
/**
 * Stage 3 gives 3000 beans and 6 diamonds, stage 7 gives 7000 and 14.
 */
const STAGES = [3, 5, 7].map(need => ({ id: need, need, awards: [score(1000 * need), diamonds(2 * need)] }));
const VIP_DAYS = [3, 5, 7];
/**
 * The multiples run from 2 to 9. The weights add up to 100, so 2 has a weight of 40 in 100 and 9
 * has 1.
 */
const MULTIPLES = [40, 25, 15, 8, 5, 4, 2, 1].map((weight, index) => ({ times: index + 2, weight }));

/** The other design: seven days in a life. Each award is multiplied by a number that is drawn. */
export const sevenDaySignIn = feature('sevenDaySignIn', kit => {
  const { onPlayer, world } = kit;
  // This state has no period, so a missed day neither resets nor raises the count.
  const lifeOf = kit.state(() => ({ days: 0 }));
  const todayOf = kit.state(() => ({ isSigned: false, isMultiplied: false }), { key: 'today', per: 'day' });
  const stages = claims(kit, { goals: STAGES, progress: player => lifeOf(player).days });
  const canSign = (player: Player) => !todayOf(player).isSigned && lifeOf(player).days < WEEK.length;

  function sign(player: Player): Award[] {
    if (!canSign(player)) throw new Refusal('今日已签到');
    // The count is raised first, so day is 1 at the first sign-in and its award is WEEK[0].
    const [day, { vip }] = [++lifeOf(player).days, player.record];
    // A VIP 2 on day 3 gets 1500 beans, 500 * 2 more for his level and the day's 1500 again, 4000
    // in all.
    const extra = vip > 0 ? [score(500 * vip), ...(VIP_DAYS.includes(day) ? [WEEK[day - 1]] : [])] : [];
    const awards = merged([WEEK[day - 1], ...extra]);
    todayOf(player).isSigned = true;
    player.wallet.give(...awards);
    return awards;
  }

  // A positive number is taken as the id of a stage, 3, 5 or 7, before DAY and ALL are compared.
  function collect(player: Player, what: number): Award[] {
    if (what > 0) return stages.claim(player, what);
    if (what !== Collect.DAY && what !== Collect.ALL) throw new Refusal(Refusal.INVALID);
    // Signing comes first because it raises the count that the stages depend on. With ALL, the
    // third sign-in can so claim stage 3 as well.
    const awards = sign(player);
    return what === Collect.ALL && stages.isDue(player) ? merged([...awards, ...stages.claimAll(player)]) : awards;
  }

  onPlayer(CmdCode.SEVEN_DAY_SIGN_IN_PAGE_INFO, { reply: buildProto.SevenDaySignInPageResp }, ({ player, reply }) => {
    const [{ days }, { isSigned, isMultiplied }] = [lifeOf(player), todayOf(player)];
    // In signInRewards, status is 2 for a signed day, 1 for the one that can be signed now and 0
    // for the rest. After two days, with today still open, that gives 2, 2, 1, 0, 0, 0, 0.
    reply({
      continueSignInDays: days,
      vipRewardStatus: player.record.vip > 0 ? 1 + Number(isSigned) : 0,
      vipRewardRules: 'VIP玩家每次签到，按VIP等级额外获得幸运豆。<br/>第3、5、7天的奖励双倍领取。',
      signInRewards: WEEK.map((award, index) => ({
        awards: [award],
        status: index < days ? 2 : Number(index === days && canSign(player)),
        noviceDoubleReward: isSigned && index === days - 1 ? 1 + Number(isMultiplied) : 0,
      })),
      cumulativeSignInRewards: stages
        .rows(player)
        .map(row => ({ ...row, stageVal: row.need, status: stateOf(row.status) })),
    });
  });

  const messages = {
    request: buildProto.SevenDaySignInReceiveAwardReq,
    reply: buildProto.SevenDaySignInReceiveAwardResp,
  };
  onPlayer(CmdCode.SEVEN_DAY_SIGN_IN_RECEIVE_AWARD, messages, ({ player, request: { receiveType }, reply }) =>
    reply({ receiveType, awards: collect(player, receiveType) }),
  );

  const lotMessages = { reply: buildProto.SevenDaySignInNoviceMultiRewardResp };
  onPlayer(CmdCode.SEVEN_DAY_SIGN_IN_NOVICE_MULTI_REWARD, lotMessages, ({ player, reply }) => {
    const today = todayOf(player);
    // A sign-in today also means that days is at least 1, which the lookup in WEEK needs.
    if (!today.isSigned || today.isMultiplied) throw new Refusal(Refusal.NOT_DUE);
    const [award, { times }] = [WEEK[lifeOf(player).days - 1], world.dice.weighted(MULTIPLES)];
    today.isMultiplied = true;
    // The sign-in has paid the award once, so a draw of 4 on day 1 adds 3 * 500 beans, while the
    // reply shows the full 2000. The VIP extras aren't multiplied.
    player.wallet.give(...multiplied(award, times - 1));
    reply({ multi: times, multiRewards: multiplied(award, times)[0] });
  });
});
