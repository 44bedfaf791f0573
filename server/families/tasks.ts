import { ANY_PURCHASE, COME_BACK, DAILY_TASKS } from '@game/common/data/jumps';
import type { Award } from '@game/common/data/props';
import { ROOM_KINDS } from '@game/common/data/rooms';
import type { Player } from '../accounts/Player';
import type { Measure, TallyFilter } from '../calendar/Tally';
import type { Kit } from '../feature';
import { periodOf } from './awards';
import { claims, type ClaimTerms } from './claims';
import { AZURE_ROOM, FINCH_ROOM } from './symbolRooms';

export interface Task extends TallyFilter {
  name: string;
  /** What the tally must have counted, and how much of it. */
  measure: Measure | 'minutes';
  need: number;
  awards: readonly Award[];
  /** What a claimed task adds to a pass. When the pass is full, `isOpen` closes a list that brings nothing else. */
  exp?: number;
  /**
   * The jump code that the task's button follows. Without one, the button leads to the task's `rooms`, to the mall, or
   * to the room that suits the player.
   */
  roomId?: number;
}

interface Tasks extends ClaimTerms {
  list: readonly Task[];
  /** The number of the first task. Two lists that share one command need different numbers. */
  firstId?: number;
  /** Names another sum for the tasks' experience than that of the feature's pass. */
  feeds?: string;
  /** The experience with the player's bonus. */
  raised?(player: Player, exp: number): number;
}

/** Jump codes by measure. A day of logins counts by itself, so its button leads nowhere. */
const OUTSIDE_ROOMS: Record<string, number> = {
  packs: ANY_PURCHASE,
  money: -3,
  'hallTasks.exp': DAILY_TASKS,
  'signIn.days': -4,
  loginDays: COME_BACK,
};

/** The jump codes of the rooms, by their `serverId`s. */
const ROOMS = new Map([
  ...ROOM_KINDS.map(({ serverId, typeId }) => [serverId, typeId] as const),
  [AZURE_ROOM.serverId, 13],
  [FINCH_ROOM.serverId, 14],
]);

/** The jump code of the place where a player can do the task. */
export const placeOf = ({ rooms: [room] = [], measure }: TallyFilter & { measure: string }): number =>
  ROOMS.get(room) ?? OUTSIDE_ROOMS[measure] ?? 0;

/** Tasks on the tally, numbered from 1. Their rows are `CmTask`s: the claimable first and the claimed last. */
export function tasks(kit: Kit, { key = 'tasks', per, list, firstId = 1, feeds = 'exp', ...terms }: Tasks) {
  const { raised = (_player, exp) => exp } = terms;
  const { rooms, tally } = kit.world;
  const period = periodOf(kit, per);
  const experience: Measure = `${kit.name}.${feeds}`;

  const goals = claims(kit, {
    ...terms,
    key,
    per,
    goals: list.map((task, index) => ({ exp: 0, ...task, id: firstId + index })),
    progress: (player, task) =>
      task.measure === 'minutes'
        ? tally.minutes(player, period, task)
        : tally.count(player, period, task.measure, task),
    onClaimed: (player, { exp }) => tally.add(player, experience, raised(player, exp)),
  });

  return {
    ...goals,
    rows(player: Player) {
      const home = rooms.hallRoomFor(player);
      /** If the task counts in several rooms, this picks the one that suits the player. */
      const placeFor = (task: Task) => (task.rooms?.includes(home.serverId) ? home.typeId : placeOf(task));
      return goals
        .rows(player)
        .map(row => ({
          ...row,
          taskId: row.id,
          doneCount: row.done,
          needCount: row.need,
          roomId: row.roomId ?? placeFor(row),
        }))
        .sort((a, b) => a.status - b.status);
    },
    /** The sum of what the claimed tasks of this feature have added, under the name `feeds`. */
    exp: (player: Player) => tally.count(player, periodOf(kit), experience),
  };
}
