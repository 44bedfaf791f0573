/*
 * Opens a week of welcome when a player comes back after at least 14 days, with an award for each
 * day and two goals. Login and logout note the day of the last visit, and the day of the return is
 * derived from it and then stored. The activity runs from that day, and the goals and the days
 * taken belong to it. A daily award is either claimed on the page or mailed when the day is over;
 * both ways pass through `takeDaily`, which marks the day, so it is paid once.
 */
import { TASK_STATES } from '@game/common/data/claims';
import type { Award } from '@game/common/data/props';
import { score } from '@game/common/data/props';
import { roomCodeOf } from '@game/common/data/rooms';
import { RETURN_ACTIVITY, ReturnAward } from '@game/common/data/welcomeGifts';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { Activity } from '../../calendar/Occasion';
import { claims, ClaimStatus } from '../../families/claims';
import { brassMissiles, chests, diamonds, freezes, lasers, locks } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';

const LONG_ABSENCE_DAYS = 14;
const WELCOME_DAYS = 7;
const DAILY_AWARDS = [score(30_000), locks(5), freezes(5)];
/**
 * The page takes the two rows by position, so the recharge must stay first and the fishing second.
 */
const GOALS = [
  { id: ReturnAward.RECHARGE, measure: 'money', need: 30, awards: [score(200_000), chests(2), diamonds(50)] },
  { id: ReturnAward.FISHING, measure: 'winnings', need: 500_000, awards: [score(80_000), brassMissiles(1), lasers(3)] },
] as const;

/** A week of welcome for a player who has been away for long. */
export const playerReturn = feature('playerReturn', kit => {
  const { world } = kit;
  // A new player's last visit is today, so he does not count as having been away.
  const visitsOf = kit.state((): { lastDay: number; returnedDay?: number } => ({ lastDay: world.today() }), {
    key: 'visits',
  });

  /** The day on which the player came back. It is right even while his login is still being answered. */
  function returnedDayOf(player: Player): number | undefined {
    // Until the login is noted, `lastDay` is still the old one and the gap shows: with a last
    // visit on day 100, day 114 is a return and day 113 is not. Afterwards the gap is zero and the
    // stored day answers. The session is asked for because a player who is still away would
    // otherwise seem to return anew on each day.
    const { lastDay, returnedDay } = visitsOf(player);
    const isBack = player.session && world.today() - lastDay >= LONG_ABSENCE_DAYS;
    return isBack ? world.today() : returnedDay;
  }

  const welcome: Activity = kit.activity({
    type: RETURN_ACTIVITY,
    name: '回归福利',
    side: 'left',
    runs(player) {
      const firstDay = returnedDayOf(player);
      return firstDay === undefined ? undefined : { firstDay, days: WELCOME_DAYS };
    },
    // `isDue` is declared further down as a constant, so it must be called from within a function.
    // Passing it directly would read it before it exists and throw.
    redPoints: player => isDue(player),
    greets: player => isDue(player),
    scenario: { arrange: player => (visitsOf(player).lastDay -= LONG_ABSENCE_DAYS) },
  });
  const during = kit.during(welcome);
  const daysTakenBy = during.state((): number[] => [], { key: 'days' });
  const goals = claims(during, {
    goals: GOALS,
    // Counts over the welcome as its period, and not over the day or the player's whole life.
    progress: (player, { measure }) => world.tally.count(player, welcome, measure),
  });
  const isDailyDue = (player: Player) => !daysTakenBy(player).includes(world.today());
  const isDue = (player: Player): boolean => isDailyDue(player) || goals.isDue(player);

  // Marks the day and returns its awards without paying them, since one caller mails them and the
  // other fills the wallet. An empty list means that nothing is due. The check for an open welcome
  // is needed for the mailing, which does not come through the page.
  function takeDaily(player: Player): Award[] {
    if (!welcome.isOpen(player) || !isDailyDue(player)) return [];
    daysTakenBy(player).push(world.today());
    return DAILY_AWARDS;
  }
  // The greeting gives way to others, and then the player may overlook the icon.
  mailLeftovers(kit, 'day', takeDaily);

  function claimDaily(player: Player): Award[] {
    const awards = takeDaily(player);
    if (awards.length === 0) throw new Refusal('今日奖励已领取');
    player.wallet.give(...awards);
    return awards;
  }

  // The day of the return is worked out before the assignment overwrites `lastDay`. Noting the new
  // visit first would close the gap and lose the return.
  kit.when('login', player =>
    Object.assign(visitsOf(player), { returnedDay: returnedDayOf(player), lastDay: world.today() }),
  );
  // Without this, the days of a long session would later count as days away.
  kit.when('logout', player => (visitsOf(player).lastDay = world.today()));

  kit.onPlayer(CmdCode.OLD_USER_RETURN_OPEN_PAGE, { reply: buildProto.ActCanPopResp }, ({ player, reply }) =>
    reply({ canPop: Number(world.calendar.greetersOf(player).includes(welcome)) }),
  );

  during.onPlayer(CmdCode.OLD_USER_RETURN_PAGE, { reply: buildProto.OldUserReturnPageResp }, ({ player, reply }) => {
    const [recharge, fishing] = goals.rows(player);
    const taken = daysTakenBy(player).length;
    // The days after today, and today if it is not yet taken. On day 3 with one award taken, 7 - 3
    // + 1 = 5 are left, which makes 6 in all. Once today's is taken, it is 2 + 4, still 6. A
    // missed day lowers the sum.
    const daysToTake = WELCOME_DAYS - welcome.dayOf(player) + Number(isDailyDue(player));
    reply({
      timeStr: welcome.timeText(player),
      dailyAwards: DAILY_AWARDS,
      hasReceivedCount: taken,
      continueAwardDays: taken + daysToTake,
      dailyAwardReceiveStatus: TASK_STATES[isDailyDue(player) ? ClaimStatus.CLAIMABLE : ClaimStatus.CLAIMED],
      rechargeAwardTitle: `累计充值${recharge.need}元`,
      rechargeAwards: recharge.awards,
      currentChargeCount: recharge.done,
      needChargeCount: recharge.need,
      rechargeAwardReceiveStatus: TASK_STATES[recharge.status],
      fishScoreAwardTitle: `捕鱼赢得${markedBeans(fishing.need)}幸运豆`,
      fishScoreAwards: fishing.awards,
      currentFishScore: fishing.done,
      needTotalFishScore: fishing.need,
      fishScoreAwardReceiveStatus: TASK_STATES[fishing.status],
      recommendRoomType: roomCodeOf(world.rooms.hallRoomFor(player)),
    });
  });

  during.onPlayer(
    CmdCode.OLD_USER_RETURN_RECEIVE_AWARD,
    { request: buildProto.ReceiveAwardReq, reply: buildProto.ReceiveAwardResp },
    ({ player, request: { receiveAwardType: type }, reply }) =>
      reply({ awards: type === ReturnAward.DAILY ? claimDaily(player) : goals.claim(player, type) }),
  );
});
