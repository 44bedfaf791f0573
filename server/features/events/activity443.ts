/*
 * Runs a list of tasks with a final box that opens once all of them are done. The box is a claim
 * of its own, whose progress is the number of finished tasks, so it needs no counter beside the
 * tasks. One page shows both, and each has its own request for claiming.
 */
import { BoxState } from '@game/common/data/activity443';
import { score } from '@game/common/data/props';
import { SKILL_IDS } from '@game/common/ids';
import { buildProto, CmdCode } from '@game/common/proto';
import { markedBeans } from '@game/common/markedBeans';
import type { Player } from '../../accounts/Player';
import { claims, ClaimStatus } from '../../families/claims';
import { event } from '../../families/event';
import { brassMissiles, diamonds, freezes, lamps, locks, silverMissiles } from '../../families/goods';
import { type Task, tasks } from '../../families/tasks';

const CHORES = [
  { name: '登录游戏2天', measure: 'loginDays', need: 2, awards: [score(2000), locks(1)] },
  { name: '开炮1000次', measure: 'shots', need: 1000, awards: [score(3000), freezes(1)] },
  { name: '捕获200条鱼', measure: 'catches', need: 200, awards: [score(5000), diamonds(5)] },
  {
    name: '使用5次锁定',
    measure: 'skills',
    kinds: [SKILL_IDS.SKILL_LOCKFISH],
    need: 5,
    awards: [score(3000), locks(2)],
  },
  {
    name: `捕鱼累计获得${markedBeans(200_000)}幸运豆`,
    measure: 'winnings',
    need: 200_000,
    awards: [lamps(1), diamonds(5)],
  },
  { name: '捕获800条鱼', measure: 'catches', need: 800, awards: [score(10_000), lamps(2)] },
] satisfies Task[];
/**
 * The need follows the length of the list, so adding a task also raises what the box asks for.
 */
const BOX = { id: 1, need: CHORES.length, awards: [score(30_000), silverMissiles(1), brassMissiles(1), diamonds(30)] };
const BOX_STATES = {
  [ClaimStatus.UNFINISHED]: BoxState.UNFINISHED,
  [ClaimStatus.CLAIMABLE]: BoxState.CLAIMABLE,
  [ClaimStatus.CLAIMED]: BoxState.CLAIMED,
};

const RULE = [
  '1. 活动期间完成任务，即可领取对应奖励。',
  '2. 全部任务完成后，可开启最终宝箱。点击宝箱可查看其中的奖励。',
].join('<br/>');

/** The task chain, a page of the activity centre. */
export const activity443 = event({ type: 443, name: '连环挑战', centre: true }, kit => {
  const chores = tasks(kit, { list: CHORES });
  // Counts tasks whose awards are still waiting as well as claimed ones. With five claimed and one
  // claimable the result is 6, and the box can be opened before the last award is fetched.
  const countDone = (player: Player) =>
    chores.rows(player).filter(({ status }) => status !== ClaimStatus.UNFINISHED).length;
  const box = claims(kit, { key: 'box', goals: [BOX], progress: countDone });

  kit.dots([chores.isDue, box.isDue]);
  // The box has a single goal, so its first row is its whole state. That status is translated, as
  // the page has its own values for it.
  kit.page(CmdCode.CR_MAIN_PAGE, buildProto.CRMainPage, player => ({
    actTime: `活动时间:${kit.occasion.timeText(player)}`,
    taskItem: chores.rows(player),
    finalAwards: BOX.awards,
    status: BOX_STATES[box.rows(player)[0].status],
    rule: RULE,
  }));
  kit.onPlayer(
    CmdCode.CR_TASK_AWARD,
    { request: buildProto.CRTaskAwardReq, reply: buildProto.CRAwardMsg },
    ({ player, request: { taskId }, reply }) => reply({ awards: chores.claim(player, taskId) }),
  );
  kit.onPlayer(CmdCode.CR_FINAL_AWARD, { reply: buildProto.CRAwardMsg }, ({ player, reply }) =>
    reply({ awards: box.claim(player, BOX.id) }),
  );
  kit.cue('do the whole task chain', player => {
    // The kind has to go along, or the locks used wouldn't be told apart from other skills. The
    // two fishing tasks share a measure, so it grows by 1000 in all, more than either needs.
    for (const { measure, need, kinds } of CHORES) kit.world.tally.add(player, measure, need, { kind: kinds?.[0] });
  });
});
