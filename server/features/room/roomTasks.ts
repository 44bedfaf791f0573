import { GuideKind } from '@game/common/data/guides';
import { PRIZE_FISH_WORTH } from '@game/common/data/prizePool';
import { type Award, PropId, score } from '@game/common/data/props';
import { ClaimResult, NO_TASK, TaskType } from '@game/common/data/roomTasks';
import { SPECIES } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../accounts/Player';
import type { Measure, TallyFilter } from '../../calendar/Tally';
import { feature } from '../../feature';
import type { Seat } from '../../room/Seat';
import { guideTypeOf, isGuided, stepOf } from '../../families/guidance';

const FIRST_ID = 1001;
const diamonds = (count: number): Award => ({ id: PropId.DIAMOND, count });

type Row = [type: TaskType, targetCount: number, name: string, award: Award];

const LEVEL_FOUR: Row = [TaskType.level, 4, '升到 , 级', score(4000)];
const ROWS: Row[] = [
  [TaskType.shots, 20, '开炮 , 次', score(1000)],
  [TaskType.fish, 15, '捕获 , 条鱼', score(2000)],
  [TaskType.score, 5000, '赢取 , 幸运豆', diamonds(3)],
  [TaskType.fish, 40, '捕获 , 条鱼', score(4000)],
  [TaskType.prizeFish, 2, '捕获 , 条积分鱼', diamonds(5)],
  [TaskType.level, 5, '升到 , 级', score(6000)],
  [TaskType.fish, 150, '捕获 , 条鱼', score(8000)],
  [TaskType.score, 100_000, '赢取 , 幸运豆', diamonds(8)],
  [TaskType.prizeFish, 10, '捕获 , 条积分鱼', score(15_000)],
  [TaskType.level, 10, '升到 , 级', score(30_000)],
];

/**
 * The tasks under the main-list guide, which opens the prize pool after the third one and the hundred-cannon room after
 * the fourth. The rest must be short: a player who reaches a certain level first misses the guide's farewell.
 */
const MAIN_GUIDE_ROWS: Row[] = [
  ...[ROWS[0], ROWS[1], LEVEL_FOUR, ROWS[5], ROWS[2]],
  [TaskType.prizeFish, 1, '捕获 , 条积分鱼', diamonds(5)],
  [TaskType.fish, 30, '捕获 , 条鱼', score(8000)],
  [TaskType.score, 10_000, '赢取 , 幸运豆', diamonds(8)],
  ...ROWS.slice(8),
];
/** The guide's steps that follow the claims of these tasks. */
const STEPS_AFTER_CLAIMS = [210, 214, 218, 223, 226, 228, 230, 232];
/** In the item-list guide, these tasks wait for the step that teaches their skill. None asks for a level. */
const TEACHING_STEPS: Partial<Record<number, number>> = { 1002: 5, 1003: 7, 1004: 10 };

const chainOf = (rows: Row[]) =>
  rows.map(([type, targetCount, name, { id, count }], index) => ({
    taskId: FIRST_ID + index,
    type,
    targetCount,
    name,
    awardId: id,
    awardCount: count,
  }));
const TASKS = chainOf(ROWS);
const MAIN_GUIDE_TASKS = chainOf(MAIN_GUIDE_ROWS);

/** Whether the client begins each task, as it does under the main-list guide. */
const beginsTasks = (player: Player) => guideTypeOf(player) === GuideKind.mainList;
const tasksOf = (player: Player) => (beginsTasks(player) ? MAIN_GUIDE_TASKS : TASKS);

const PRIZE_FISH = [...SPECIES.values()].filter(({ worth }) => worth >= PRIZE_FISH_WORTH).map(({ kind }) => kind);

const COUNTED: Partial<Record<TaskType, [Measure, TallyFilter?]>> = {
  [TaskType.shots]: ['shots'],
  [TaskType.fish]: ['catches'],
  [TaskType.prizeFish]: ['catches', { kinds: PRIZE_FISH }],
  [TaskType.score]: ['winnings'],
};

/** The chain of small tasks that leads a newcomer through the first rooms. */
export const roomTasks = feature('roomTasks', ({ onPlayer, onSeat, when, state, world }) => {
  /** `before` is what the tally had counted when the task began. */
  const progressOf = state((): { claimed: number; before?: number; reported?: number; begun?: number } => ({
    claimed: 0,
  }));
  const taskOf = (player: Player) => tasksOf(player).at(progressOf(player).claimed);
  const taskIdOf = (player: Player) => taskOf(player)?.taskId ?? NO_TASK;

  const isBegun = (player: Player) => !beginsTasks(player) || progressOf(player).begun === taskIdOf(player);

  function talliedFor(player: Player): number {
    const task = taskOf(player);
    const counted = task && COUNTED[task.type];
    return counted ? world.tally.count(player, 'life', ...counted) : 0;
  }

  function doneOf(player: Player): number {
    const task = taskOf(player);
    if (!task || !isBegun(player)) return 0;
    const done = task.type === TaskType.level ? player.level : talliedFor(player) - (progressOf(player).before ?? 0);
    const waitsForGuide = isGuided(player) && stepOf(player) < (TEACHING_STEPS[task.taskId] ?? 0);
    return Math.min(done, task.targetCount - Number(waitsForGuide));
  }

  function report(seat: Seat): void {
    if (taskOf(seat.player) && !isBegun(seat.player)) return;
    const doneCount = (progressOf(seat.player).reported = doneOf(seat.player));
    seat.push(CmdCode.NEWBIE2_GAME_UPDATE, buildProto.GameTask2ProcessResp, {
      taskId: taskIdOf(seat.player),
      doneCount,
    });
  }

  when('tallied', (player, measure) => {
    const [task, seat] = [taskOf(player), world.rooms.seatOf(player)];
    const isCounted = task && COUNTED[task.type]?.[0] === measure;
    if (seat && isCounted && doneOf(player) !== progressOf(player).reported) report(seat);
  });
  when('levelUp', player => {
    const seat = world.rooms.seatOf(player);
    if (seat && taskOf(player)?.type === TaskType.level) report(seat);
  });
  when('guideStep', player => {
    const seat = world.rooms.seatOf(player);
    if (seat && taskOf(player) && doneOf(player) !== (progressOf(player).reported ?? 0)) report(seat);
  });
  // The player may have missed progress while his line was down, or even the end of the chain.
  when('enterRoom', report);

  onPlayer(CmdCode.NEWBIE2_GAME_TASK_INFO, { reply: buildProto.GameTask2InfoResp }, ({ player, reply }) =>
    reply({ currTaskId: taskIdOf(player), currDoneCount: doneOf(player), taskList: tasksOf(player) }),
  );

  // The chat makes room for the task's panel if there is a task.
  onSeat(CmdCode.GAME_TASK_QUERY, { reply: buildProto.GameTaskItem }, ({ player, reply }) =>
    reply({ taskId: taskIdOf(player) }),
  );

  onSeat(CmdCode.NEWBIE2_GAME_BEGIN, { request: buildProto.CmOneIntParamReq }, ({ seat, player, request }) => {
    if (request.param !== taskIdOf(player)) return;
    if (!isBegun(player)) Object.assign(progressOf(player), { begun: request.param, before: talliedFor(player) });
    report(seat);
  });

  onSeat(CmdCode.NEWBIE2_GAME_AWARD, { reply: buildProto.GameTask2AwardResp }, ({ seat, player, reply }) => {
    const task = taskOf(player);
    const taskId = taskIdOf(player);
    if (!task || doneOf(player) < task.targetCount) {
      return reply({ errCode: ClaimResult.unfinished, taskId, nextTaskId: taskId });
    }
    // The guide's step moves on here, so that a player who loses his line now doesn't come back to a task that is gone.
    const { guide } = player.record;
    if (guide && isGuided(player) && beginsTasks(player))
      guide.step = STEPS_AFTER_CLAIMS.at(progressOf(player).claimed) ?? guide.step;
    progressOf(player).claimed++;
    Object.assign(progressOf(player), { before: talliedFor(player), reported: 0 });
    player.wallet.give({ id: task.awardId, count: task.awardCount });
    reply({ errCode: ClaimResult.granted, taskId, nextTaskId: taskIdOf(player) });
    if (doneOf(player) > 0) report(seat);
  });
});
