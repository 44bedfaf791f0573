import { buildProto, CmdCode } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Player } from '../../../accounts/Player';
import { ClaimStatus } from '../../../families/claims';
import { SEASON_VIP_PACK, type SeasonKit } from '../../../families/season';
import { type Task, tasks } from '../../../families/tasks';
import { Refusal } from '../../../feature';
import { toTask } from '../seasonTasks';

/** How many percent more a player gets who has bought the season's VIP pack. */
const VIP_BONUS = 20;

interface PassTask extends Task {
  title: string;
  loop: number;
}

/** A task that can be done several times. It has a goal for each time. */
const looped = (title: string, text: string, loop: number, { need, ...task }: Omit<Task, 'name'>): PassTask[] =>
  range(1, loop).map(time => ({
    ...task,
    title,
    loop,
    name: text.replace('#', String(need * time)),
    need: need * time,
  }));

const TASKS = {
  day: [
    ...looped('勤练炮术', '今日发射#发炮弹', 3, { measure: 'shots', need: 200, exp: 20, awards: [] }),
    ...looped('渔获满仓', '今日捕获#条鱼', 3, { measure: 'catches', need: 60, exp: 20, awards: [] }),
    ...looped('坐镇渔场', '今日在渔场停留#分钟', 2, { measure: 'minutes', need: 10, exp: 30, awards: [] }),
  ],
  week: [
    ...looped('全勤渔夫', '本周登录#天', 2, { measure: 'loginDays', need: 3, exp: 100, awards: [] }),
    ...looped('炮声隆隆', '本周发射#发炮弹', 3, { measure: 'shots', need: 1500, exp: 80, awards: [] }),
    ...looped('收获之周', '本周捕获#条鱼', 3, { measure: 'catches', need: 400, exp: 80, awards: [] }),
  ],
};
const WEEK_TASKS_FROM = 101;

/** The pass's daily and weekly tasks. They bring only experience, so they are gone once the pass is full. */
export function passTasks(kit: SeasonKit, isFull: (player: Player) => boolean) {
  const { onPlayer, world } = kit;
  const hasBonus = (player: Player) => world.mall.bought(player, SEASON_VIP_PACK) > 0;
  const raised = (player: Player, exp: number) => Math.round(exp * (hasBonus(player) ? 1 + VIP_BONUS / 100 : 1));
  const terms = { raised, isOpen: (player: Player) => !isFull(player) };
  const lists = [
    tasks(kit, { key: 'day', per: 'day', list: TASKS.day, ...terms }),
    tasks(kit, { key: 'week', per: 'week', list: TASKS.week, firstId: WEEK_TASKS_FROM, ...terms }),
  ];

  /** The rows of a list. A task that is done several times has one row, for the first time that isn't claimed. */
  function rowsOf(player: Player, list: (typeof lists)[number]) {
    if (isFull(player)) return [];
    const rows = list.rows(player).sort((a, b) => a.id - b.id) as (ReturnType<typeof list.rows>[number] & PassTask)[];
    return [...new Set(rows.map(({ title }) => title))]
      .map(title => {
        const steps = rows.filter(row => row.title === title);
        const times = steps.filter(({ status }) => status === ClaimStatus.CLAIMED).length;
        return { times, row: steps[Math.min(times, steps.length - 1)] };
      })
      .sort((a, b) => a.row.status - b.row.status);
  }

  const taskInfo = { request: buildProto.SeasonZhanLingTaskInfoReq, reply: buildProto.SeasonZhanLingTaskInfoResp };
  onPlayer(CmdCode.SEASON_ZHANLING_TASK_INFO, taskInfo, ({ player, request: { type }, reply }) => {
    const list = lists[type - 1];
    if (!list) throw new Refusal('任务不存在');
    reply({
      vipEnhance: hasBonus(player) ? VIP_BONUS : -VIP_BONUS,
      tasks: rowsOf(player, list).map(({ times, row }) => ({
        exp: row.exp,
        name: row.title,
        times,
        loop: row.loop,
        task: toTask(row),
      })),
    });
  });
  const taskClaim = { request: buildProto.SeasonZhanLingTaskAwardReq, reply: buildProto.SeasonZhanLingTaskAwardResp };
  onPlayer(CmdCode.SEASON_ZHANLING_TASK_AWARD, taskClaim, ({ player, request: { taskId }, reply }) => {
    const list = lists[taskId < WEEK_TASKS_FROM ? 0 : 1];
    const before = list.exp(player);
    list.claim(player, taskId);
    reply({ exp: list.exp(player) - before });
  });

  return {
    isDue: (player: Player) => lists.some(list => list.isDue(player)),
    /** The lists that have something to claim, as bits. */
    flags: (player: Player) => lists.reduce((flags, list, index) => flags + (list.isDue(player) ? 1 << index : 0), 0),
  };
}
