/*
 * Leads each player through a fixed chain of ten tasks, one at a time. What is kept per player is
 * the number of claimed tasks, which doubles as the index of the current one, the tally's standing
 * when that task began, and the count last sent. Progress is worked out afresh from the lifetime
 * tally or from the player's level. Tally and level events push it to a seated player, while a
 * claim pays the award, moves the index on and takes a new baseline.
 */
import { PRIZE_FISH_WORTH } from '@game/common/data/prizePool';
import { type Award, PropId, score } from '@game/common/data/props';
import { ClaimResult, NO_TASK, TaskType } from '@game/common/data/roomTasks';
import { SPECIES } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../accounts/Player';
import type { Measure, TallyFilter } from '../calendar/Tally';
import { feature } from '../feature';
import type { Seat } from '../room/Seat';

const FIRST_ID = 1001;
const diamonds = (count: number): Award => ({ id: PropId.DIAMOND, count });

/**
 * Order matters: the row's position gives the task id, 1001 for the first and 1010 for the last,
 * and a player's claimed count is an index into this list. A row put in or moved changes the
 * current task of players who are under way.
 */
const ROWS: [type: TaskType, targetCount: number, name: string, award: Award][] = [
  [TaskType.shots, 20, '开炮 , 次', score(1000)],
  [TaskType.fish, 15, '捕获 , 条鱼', score(2000)],
  [TaskType.score, 5000, '赢取 , 幸运豆', diamonds(3)],
  [TaskType.level, 4, '升到 , 级', score(4000)],
  [TaskType.prizeFish, 2, '捕获 , 条奖金鱼', diamonds(5)],
  [TaskType.level, 5, '升到 , 级', score(6000)],
  [TaskType.fish, 150, '捕获 , 条鱼', score(8000)],
  [TaskType.score, 100_000, '赢取 , 幸运豆', diamonds(8)],
  [TaskType.prizeFish, 10, '捕获 , 条奖金鱼', score(15_000)],
  [TaskType.level, 10, '升到 , 级', score(30_000)],
];

const TASKS = ROWS.map(([type, targetCount, name, { id, count }], index) => ({
  taskId: FIRST_ID + index,
  type,
  targetCount,
  name,
  awardId: id,
  awardCount: count,
}));

const PRIZE_FISH = [...SPECIES.values()].filter(({ worth }) => worth >= PRIZE_FISH_WORTH).map(({ kind }) => kind);

/**
 * Level tasks have no entry, since `doneOf` reads the level straight from the player.
 */
const COUNTED: Partial<Record<TaskType, [Measure, TallyFilter?]>> = {
  [TaskType.shots]: ['shots'],
  [TaskType.fish]: ['catches'],
  [TaskType.prizeFish]: ['catches', { kinds: PRIZE_FISH }],
  [TaskType.score]: ['winnings'],
};

/** The chain of small tasks that leads a newcomer through the first rooms. */
export const roomTasks = feature('roomTasks', ({ onPlayer, onSeat, when, state, world }) => {
  /** A task counts from where the tally stood `before` it began. */
  const progressOf = state((): { claimed: number; before?: number; reported?: number } => ({ claimed: 0 }));
  // After ten claims the index is past the end and `at` gives undefined, which stands for a
  // finished chain.
  const taskOf = (player: Player) => TASKS.at(progressOf(player).claimed);
  const taskIdOf = (player: Player) => taskOf(player)?.taskId ?? NO_TASK;

  function talliedFor(player: Player): number {
    const task = taskOf(player);
    const counted = task && COUNTED[task.type];
    return counted ? world.tally.count(player, 'life', ...counted) : 0;
  }

  function doneOf(player: Player): number {
    // A level counts from the start and not from a baseline, so a player of level 7 who reaches
    // the level 4 task can claim it at once.
    if (taskOf(player)?.type === TaskType.level) return player.level;
    // With a baseline of 40 catches and a tally of 60, the task for 15 fish shows 15, not 20. When
    // the chain is finished the target falls to 0, and so does the count.
    return Math.min(talliedFor(player) - (progressOf(player).before ?? 0), taskOf(player)?.targetCount ?? 0);
  }

  function report(seat: Seat): void {
    const doneCount = (progressOf(seat.player).reported = doneOf(seat.player));
    seat.push(CmdCode.NEWBIE2_GAME_UPDATE, buildProto.GameTask2ProcessResp, {
      taskId: taskIdOf(seat.player),
      doneCount,
    });
  }

  when('tallied', (player, measure) => {
    const [task, seat] = [taskOf(player), world.rooms.seatOf(player)];
    const isCounted = task && COUNTED[task.type]?.[0] === measure;
    // A plain catch also raises the measure of a prize fish task but not its filtered count, so
    // comparing with the last report saves a push that says nothing new. The same holds for
    // catches beyond the target.
    if (seat && isCounted && doneOf(player) !== progressOf(player).reported) report(seat);
  });
  when('levelUp', player => {
    const seat = world.rooms.seatOf(player);
    if (seat && taskOf(player)?.type === TaskType.level) report(seat);
  });
  // What a player missed while the line was down.
  when('enterRoom', seat => taskOf(seat.player) && report(seat));

  onPlayer(CmdCode.NEWBIE2_GAME_TASK_INFO, { reply: buildProto.GameTask2InfoResp }, ({ player, reply }) =>
    reply({ currTaskId: taskIdOf(player), currDoneCount: doneOf(player), taskList: TASKS }),
  );

  onSeat(CmdCode.NEWBIE2_GAME_AWARD, { reply: buildProto.GameTask2AwardResp }, ({ seat, player, reply }) => {
    const task = taskOf(player);
    const taskId = taskIdOf(player);
    if (!task || doneOf(player) < task.targetCount) {
      return reply({ errCode: ClaimResult.unfinished, taskId, nextTaskId: taskId });
    }
    progressOf(player).claimed++;
    // Has to follow the increment, because `talliedFor` reads the measure of the current task.
    // Before it, the new task would start from the old task's count.
    Object.assign(progressOf(player), { before: talliedFor(player), reported: 0 });
    player.wallet.give({ id: task.awardId, count: task.awardCount });
    reply({ errCode: ClaimResult.granted, taskId, nextTaskId: taskIdOf(player) });
    // A tallied task starts at 0 here, but a level task may already be part done or complete.
    if (doneOf(player) > 0) report(seat);
  });
});
