/*
 * Builds a group of daily tasks for each play and serves them through one page and one claim turn.
 * Each group joins two chores from CHORES with two tasks for using the play's own prop. The
 * group's type, its position in PLAYS counted from 1, is also built into its task ids, so a claim
 * finds its group from the id alone. The page shows one group in full and the red dots of all.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';
import { type Task, tasks } from '../../../families/tasks';
import { Refusal } from '../../../feature';
import type { Play } from './Play';
import { isOpen, PLAYS, statusOf } from './plays';

const food = amountOf(props.FOOD.id);

/** The tasks at sea of each play's group. */
const CHORES: readonly (readonly Pick<Task, 'name' | 'measure' | 'need'>[])[] = [
  [
    { name: '今日登录游戏', measure: 'loginDays', need: 1 },
    { name: '捕获30条鱼', measure: 'catches', need: 30 },
  ],
  [
    { name: '开炮300次', measure: 'shots', need: 300 },
    { name: '购买任意1个礼包', measure: 'packs', need: 1 },
  ],
  [
    { name: '捕获60条鱼', measure: 'catches', need: 60 },
    { name: '在渔场游玩10分钟', measure: 'minutes', need: 10 },
  ],
  [
    { name: '开炮600次', measure: 'shots', need: 600 },
    { name: '捕获90条鱼', measure: 'catches', need: 90 },
  ],
  [
    { name: '在渔场游玩15分钟', measure: 'minutes', need: 15 },
    { name: '开炮900次', measure: 'shots', need: 900 },
  ],
  [
    { name: '捕获120条鱼', measure: 'catches', need: 120 },
    { name: '在渔场游玩20分钟', measure: 'minutes', need: 20 },
  ],
  [
    { name: '开炮1200次', measure: 'shots', need: 1200 },
    { name: '捕获150条鱼', measure: 'catches', need: 150 },
  ],
];
/**
 * Ids are spaced by this number, so a group must stay within ten of them. Group 3 starts at 30,
 * and id 32 leads back to it as 32 / 10 rounded down.
 */
const MOST_TASKS = 10;

/** A group of tasks for each play. It opens with the play, and pays the prop that the play takes. */
export function playTasks(kit: EventKit): Play {
  const groups = PLAYS.map((play, index) => {
    const type = index + 1;
    // Using 3 props pays 3 food, and using 10 pays 5. Only spending of this play's own prop
    // counts.
    const turns = [3, 10].map((need): Task => {
      const name = `在${play.name}中使用${need}个道具`;
      return { name, measure: 'spent', kinds: [play.propId], need, awards: [score(1000), food(need > 3 ? 5 : 3)] };
    });
    // CHORES is matched to PLAYS by position, so a new play needs its own entry there, or set-up
    // fails here.
    const atSea = CHORES[index].map(task => ({
      ...task,
      awards: [{ id: play.propId, count: 3 }, food(3)],
    }));
    const list = tasks(kit, {
      key: `tasks${type}`,
      per: 'day',
      firstId: type * MOST_TASKS,
      isOpen: player => isOpen(kit, player, play),
      list: [...atSea, ...turns],
    });
    return { type, play, list };
  });
  /** The group that each player looked at last. A request that names no group means this one. */
  const lastAsked = new WeakMap<Player, number>();

  kit.onPlayer(
    CmdCode.DRAGON_TASK_PAGE,
    { request: buildProto.DragonNewYearTaskPageReq, reply: buildProto.DragonNewYearTaskPageRes },
    ({ player, request, reply }) => {
      // Type 0 counts as no choice and falls back to the last group. If that is unset or the type
      // is unknown, the first group is shown.
      const wanted = request.type || lastAsked.get(player);
      const { type, list } = groups.find(group => group.type === wanted) ?? groups[0];
      // The resolved type is stored, not the requested one, so an unknown type isn't remembered.
      lastAsked.set(player, type);
      reply({
        rp: groups.map(group => ({
          type: group.type,
          rp: group.list.isDue(player),
          status: statusOf(kit, player, group.play),
        })),
        type,
        taskItem: list.rows(player).map(row => ({ ...row, subRoomId: row.kinds ? type : 0 })),
        remainSeconds: kit.occasion.secondsToRefresh(player),
      });
    },
  );
  return {
    isDue: player => groups.some(({ list }) => list.isDue(player)),
    turns: {
      [Option.TASK](player, taskId) {
        // A task id outside all groups finds none and gets the same refusal as one whose play is
        // still closed.
        const group = groups.find(({ type }) => type === Math.floor(taskId / MOST_TASKS));
        if (!group || !isOpen(kit, player, group.play)) throw new Refusal('任务尚未开启');
        return group.list.claim(player, taskId);
      },
    },
  };
}
