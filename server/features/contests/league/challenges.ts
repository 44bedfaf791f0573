/*
 * Defines the league's challenges and pays supply experience for them, with balls for finishing
 * those of a whole week. Two families of claims build on each other: the goals measure the
 * player's tallies, and the weeks count how many goals of their week are finished. The hired
 * supply assistant raises the experience both on the page and when it is claimed, but not the
 * balls. A claim can name one goal, one week or everything that is due.
 */
import { Assistant, ChallengeClaim } from '@game/common/data/league';
import type { Award } from '@game/common/data/props';
import { props } from '@game/common/props/league';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { Measure } from '../../../calendar/Tally';
import { merged } from '../../../families/awards';
import { claims, ClaimStatus } from '../../../families/claims';
import type { EventKit } from '../../../families/event';
import { Refusal } from '../../../feature';
import type { Staff } from './assistants';
import { balls, MERIT, supplyExp } from './goods';

/**
 * As category 0 is never above the current week, these challenges are open from the first day.
 */
const SEASON = 0;
/**
 * The needs grow with the week: 100 fish, 1,000 shots and 3,000 merit in week 1 become 6,400,
 * 16,000 and 48,000 in week 4.
 */
const WEEKS = [1, 2, 3, 4];

/**
 * The need fills the # in the text, so the name and the goal can't differ. Ids are given by
 * position in the list, so a row put in the middle shifts the ids of those after it.
 */
const challenge = (category: number, text: string, measure: Measure, need: number, exp: number) => ({
  category,
  name: text.replace('#', `${need}`),
  measure,
  need,
  awards: [supplyExp(exp)],
});

/** The challenges count from the league's first day, so a player can make up for those of earlier weeks. */
const CHALLENGES = [
  challenge(SEASON, '参加联赛#天', 'loginDays', 1, 100),
  challenge(SEASON, '参加联赛#天', 'loginDays', 14, 200),
  challenge(SEASON, '捕获#条鱼', 'catches', 20_000, 200),
  challenge(SEASON, '获得#战功', MERIT, 200_000, 300),
  ...WEEKS.flatMap(week => [
    challenge(week, '累计捕获#条鱼', 'catches', 100 * week ** 3, 80),
    challenge(week, '累计开炮#次', 'shots', 1000 * week ** 2, 80),
    challenge(week, '累计获得#战功', MERIT, 3000 * week ** 2, 120),
  ]),
].map((row, index) => ({ ...row, id: index + 1 }));

const asTask = <Row extends { id: number; done: number; need: number }>(row: Row) => ({
  ...row,
  taskId: row.id,
  doneCount: row.done,
  needCount: row.need,
});

/** The tasks that earn supply experience. Returns whether something can be claimed. */
export function challenges(kit: EventKit, staff: Staff) {
  const factorFor = (player: Player) => 1 + staff.rateOf(player, Assistant.SUPPLY);
  // Day 7 is still week 1 and day 8 is week 2. Challenges of later weeks show a progress of 0
  // until their week comes.
  const weekOf = (player: Player) => Math.ceil(kit.occasion.dayOf(player) / 7);
  const goals = claims(kit, {
    key: 'challenges',
    goals: CHALLENGES,
    // Rounding keeps the count whole: 100 * 1.1 is 110.00000000000001 in floating point.
    grown: (player, { count }) => supplyExp(Math.round(count * factorFor(player))),
    progress: (player, { category, measure }) =>
      category <= weekOf(player) ? kit.world.tally.count(player, kit.occasion, measure) : 0,
  });
  // Each week needs its 3 challenges and pays one ball more than the week before, from 2 in week 1
  // to 5 in week 4.
  const weeks = claims(kit, {
    key: 'weeks',
    goals: WEEKS.map(id => ({ id, need: CHALLENGES.filter(it => it.category === id).length, awards: [balls(1 + id)] })),
    // Counts claimed goals as well as claimable ones, so claiming a goal doesn't set its week
    // back.
    progress: (player, { id }) =>
      goals.rows(player).filter(row => row.category === id && row.status !== ClaimStatus.UNFINISHED).length,
  });

  function claim(player: Player, type: number, targetId: number): Award[] {
    if (type === ChallengeClaim.TASK) return goals.claim(player, targetId);
    // A target of 0 stands for the current week.
    if (type === ChallengeClaim.WEEK) return weeks.claim(player, targetId || weekOf(player));
    // For a type that is none of the three the list stays empty, so it ends in the same refusal as
    // having nothing due.
    const due = [goals, weeks].filter(family => type === ChallengeClaim.ALL && family.isDue(player));
    if (due.length === 0) throw new Refusal('暂无可领取的奖励');
    return due.flatMap(family => family.claimAll(player));
  }

  kit.page(CmdCode.XXLS_CHALLENGE_PAGE, buildProto.LeagueChallengePage, player => ({
    week: weekOf(player),
    taskList: goals.rows(player).map(row => ({ category: row.category, taskInfo: asTask(row) })),
    taskProgressList: weeks.rows(player).map(asTask),
  }));

  const messages = { request: buildProto.LeagueChallengeRcvAwardReq, reply: buildProto.LeagueChallengeRcvAwardResp };
  kit.onPlayer(CmdCode.XXLS_CHALLENGE_RCV_AWARD, messages, ({ player, request, reply }) => {
    const awards = merged(claim(player, request.type, request.targetId));
    const addup = factorFor(player);
    // The factor is told only when the awards are all supply experience, as balls are not raised
    // by it. The counts in exp already include it: 110 with a factor of 1.1, not 100.
    const isRaised = addup > 1 && awards.every(({ id }) => id === props.SUPPLY_EXP.id);
    reply(isRaised ? { exp: awards, addup } : { awards });
  });

  return (player: Player) => goals.isDue(player) || weeks.isDue(player);
}
