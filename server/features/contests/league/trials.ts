/*
 * Turns daily tasks into points, and lets the points open a line of stage awards. The tasks belong
 * to a day, while the stages are set up without a period and take their progress from the tasks'
 * points. One request can claim a single task, or all tasks and then the stages. Both sides can
 * light the dot.
 */
import { Assistant, TrialClaim } from '@game/common/data/league';
import { score } from '@game/common/data/props';
import { HALL_ROOMS, ROOMS_IN_WORDS } from '@game/common/data/rooms';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { claims, ClaimStatus } from '../../../families/claims';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, silverMissiles } from '../../../families/goods';
import { type Task, tasks } from '../../../families/tasks';
import { Refusal } from '../../../feature';
import type { Staff } from './assistants';
import { balls, jade, MERIT, writs } from './goods';

const RULE = [
  '1. 试炼任务每日0点重置，完成后可领取试炼积分，部分任务另有道具奖励。',
  '2. 试炼积分在本期联赛内累计，达到要求后可通过一键领取获得阶段奖励。',
  '3. 雇佣剑仙师兄可提升获得的试炼积分。',
].join('<br/>');

/** The tasks by tab. Their `exp` is trial points. */
const LISTS: Task[][] = [
  [
    { name: `在${ROOMS_IN_WORDS}获得500战功`, measure: MERIT, rooms: HALL_ROOMS, need: 500, awards: [], exp: 20 },
    {
      name: `在${ROOMS_IN_WORDS}获得3000战功`,
      measure: MERIT,
      rooms: HALL_ROOMS,
      need: 3000,
      awards: [jade(30)],
      exp: 30,
    },
    { name: '在百炮房获得2000战功', measure: MERIT, rooms: [102], need: 2000, awards: [], exp: 40 },
    { name: '在千炮房获得5000战功', measure: MERIT, rooms: [103], need: 5000, awards: [writs(1)], exp: 50 },
  ],
  [
    { name: '今日登录游戏', measure: 'loginDays', need: 1, awards: [writs(1)], exp: 10 },
    { name: '在渔场修炼10分钟', measure: 'minutes', need: 10, awards: [], exp: 20 },
    { name: '在渔场修炼30分钟', measure: 'minutes', need: 30, awards: [jade(30)], exp: 30 },
    { name: '开炮1000次', measure: 'shots', need: 1000, awards: [], exp: 20 },
  ],
  [
    { name: '捕获50条鱼', measure: 'catches', need: 50, awards: [], exp: 20 },
    { name: '捕获500条鱼', measure: 'catches', need: 500, awards: [balls(1)], exp: 40 },
    { name: '使用3次锁定', measure: 'skills', kinds: [SKILL_IDS.SKILL_LOCKFISH], need: 3, awards: [], exp: 20 },
    { name: '使用2次定屏', measure: 'skills', kinds: [SKILL_IDS.SKILL_LOCKSCREEN], need: 2, awards: [], exp: 20 },
  ],
];
/**
 * A task's id is its position here plus 1, so the three tabs hold ids 1 to 4, 5 to 8 and 9 to 12.
 * Inserting a task shifts the ids after it.
 */
const TASKS = LISTS.flat();

const STAGES = [
  { need: 50, awards: [jade(50), writs(1)] },
  { need: 150, awards: [score(20_000), balls(1)] },
  { need: 400, awards: [diamonds(50), writs(3)] },
  { need: 800, awards: [jade(300), balls(2)] },
  { need: 1500, awards: [brassMissiles(2), writs(5)] },
  { need: 3000, awards: [silverMissiles(1), balls(5)] },
];

/** Three lists of daily tasks, whose points open a line of stage awards. Returns whether something can be claimed. */
export function trials(kit: EventKit, staff: Staff) {
  // The assistant's rate is added to 1 and the result is rounded: at a rate of 0.25, 30 points
  // become 38.
  const raised = (player: Player, exp: number) => Math.round(exp * (1 + staff.rateOf(player, Assistant.TRIALS)));
  const chores = tasks(kit, {
    key: 'trials',
    per: 'day',
    list: TASKS,
    feeds: 'trialPoints',
    raised,
  });
  const line = claims(kit, {
    key: 'trialStages',
    goals: STAGES.map((stage, id) => ({ ...stage, id })),
    progress: chores.exp,
  });

  kit.page(CmdCode.XXLS_SHILIAN_PAGE, buildProto.LeagueShiLianPage, player => {
    const rows = chores.rows(player);
    // `flat` keeps the same task objects, so `includes` can find a row's tab by identity. A copied
    // task would be missing from every tab.
    const [zgTaskList, nqTaskList, slTaskList] = LISTS.map(list =>
      rows.filter(({ id }) => list.includes(TASKS[id - 1])).map(task => ({ task, score: raised(player, task.exp) })),
    );
    const stageList = line.rows(player).map(row => ({ ...row, stage: row.need }));
    return { zgTaskList, nqTaskList, slTaskList, stageList, totalIntegral: chores.exp(player), rule: RULE };
  });

  const messages = { request: buildProto.LeagueShiLianRcvAwardReq, reply: buildProto.LeagueShiLianRcvAwardResp };
  kit.onPlayer(CmdCode.XXLS_SHILIAN_AWARD, messages, ({ player, request: { type, targetId }, reply }) => {
    // Any other type wants no task, so the request ends in the refusal below.
    const isWanted = (id: number) => type === TrialClaim.ALL || (type === TrialClaim.TASK && id === targetId);
    const due = chores.rows(player).filter(({ id, status }) => status === ClaimStatus.CLAIMABLE && isWanted(id));
    // The points are measured as a difference, so this must be read before the claims. If the
    // total goes from 140 to 190, the reply says 50.
    const before = chores.exp(player);
    const awards = due.flatMap(({ id }) => chores.claim(player, id));
    const points = chores.exp(player) - before;
    // The stages come after the tasks, so that points from this very request count: those 190
    // points open the stage that needs 150.
    if (type === TrialClaim.ALL && line.isDue(player)) awards.push(...line.claimAll(player));
    // Some tasks give points but no items, so an empty award list alone is no reason to refuse.
    // Both counts must be 0.
    if (due.length + awards.length === 0) throw new Refusal(Refusal.NOT_DUE);
    reply({ awards: merged(awards), score: points });
  });

  return (player: Player) => chores.isDue(player) || line.isDue(player);
}
