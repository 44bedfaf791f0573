/*
 * Gives a newcomer one gift a day in the week that starts on the day he joined. The page, the red
 * dot and the claim all depend on the day of that week, counted from 1, and on the list of days
 * already claimed. The player's own claim and the mail for a forgotten gift both go through
 * takeToday, so no gift is handed out twice.
 */
import { type Award, score } from '@game/common/data/props';
import { DayStatus, GIFT_DAYS, SEVEN_DAY_ACTIVITY } from '@game/common/data/welcomeGifts';
import { markedBeans } from '@game/common/markedBeans';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import { Activity } from '../../calendar/Occasion';
import { brassMissiles, chests, diamonds, freezes, lamps, lasers, locks, silverMissiles } from '../../families/goods';
import { mailLeftovers } from '../../families/leftovers';
import { feature, Refusal } from '../../feature';

const NOVICE_ROOM = 10;

/**
 * The gift of day n is DAYS[n - 1]. The beans add up to 290,000, which the page's text states as a
 * number of its own, so the two must change together.
 */
const DAYS = [
  { awardLevel: 1, awards: [score(10_000), locks(5)] },
  { awardLevel: 2, awards: [score(30_000), chests(1), diamonds(10)] },
  { awardLevel: 1, awards: [score(20_000), freezes(5)] },
  { awardLevel: 1, awards: [score(30_000), lamps(5)] },
  { awardLevel: 2, awards: [score(50_000), brassMissiles(1), lasers(3)] },
  { awardLevel: 1, awards: [score(50_000), diamonds(20)] },
  { awardLevel: 3, awards: [score(100_000), silverMissiles(1), chests(2), diamonds(50)] },
];

/** A gift on each of a newcomer's first seven days. If he doesn't come on a day, its gift is lost. */
export const sevenDays = feature('sevenDays', kit => {
  const { activity, onPlayer, state, scenario } = kit;
  const claimedBy = state((): number[] => []);
  const week: Activity = activity({
    type: SEVEN_DAY_ACTIVITY,
    name: '七日好礼',
    side: 'left',
    runs: ({ record }) => ({ firstDay: record.joinedDay, days: GIFT_DAYS }),
    // The callback reads week, which is assigned only when activity has returned, so it must not
    // run before that.
    redPoints: player => !claimedBy(player).includes(week.dayOf(player)),
    scenario: { age: 0 },
  });

  function statusOf(player: Player, day: number): DayStatus {
    // This test goes first, or a claimed day would read as claimable or missed. On day 3 with only
    // day 1 claimed, the days read CLAIMED, MISSED, CLAIMABLE and then NOT_YET.
    if (claimedBy(player).includes(day)) return DayStatus.CLAIMED;
    if (day === week.dayOf(player)) return DayStatus.CLAIMABLE;
    return day < week.dayOf(player) ? DayStatus.MISSED : DayStatus.NOT_YET;
  }

  // The hall asks for every player, so one who is past his first week gets an empty page and no refusal.
  onPlayer(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO, { reply: buildProto.NewUserAwardsResp }, ({ player, reply }) => {
    if (!week.isOpen(player)) return reply({});
    reply({
      days: week.dayOf(player),
      valueDesc: `登录七天，共送<div fontcolor=#ffe680 fontSize=34>${markedBeans(290_000)}</div>幸运豆和<div fontcolor=#ffe680 fontSize=34>白银弹头</div>`,
      tips: '当天忘领，次日邮件补发；未登录的不补',
      awardList: DAYS.map((day, index) => ({ ...day, dayIndex: index + 1, awardStatus: statusOf(player, index + 1) })),
    });
  });

  // Notes today's gift as claimed and returns its awards, which the caller must give or mail.
  // Returns an empty list if nothing is due.
  function takeToday(player: Player): readonly Award[] {
    const day = week.dayOf(player);
    if (!week.isOpen(player) || statusOf(player, day) !== DayStatus.CLAIMABLE) return [];
    claimedBy(player).push(day);
    return DAYS[day - 1].awards;
  }
  // On a newcomer's first day, the guide leads him past the hall, where the gift waits.
  mailLeftovers(kit, 'day', takeToday);

  onPlayer(CmdCode.NEW_USER_SEVEN_DAY_AWARD, { reply: buildProto.NewUserGetAwardResp }, ({ player, reply }) => {
    week.check(player);
    const days = week.dayOf(player);
    const awards = takeToday(player);
    // Each row of DAYS has awards, so an empty list means that nothing was due.
    if (awards.length === 0) throw new Refusal('今日礼物已领取');
    player.wallet.give(...awards);
    reply({ days, awards, gameRoom: NOVICE_ROOM });
  });

  scenario('fifthDay', {
    about: 'A newcomer on his fifth day, who has missed the fourth',
    activities: [SEVEN_DAY_ACTIVITY],
    age: 4,
    day: 5,
    // Day 4 is left out, so the page shows it as missed and day 5 as claimable.
    arrange: player => claimedBy(player).push(1, 2, 3),
  });
});
