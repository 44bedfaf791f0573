import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, RoomPlayTask } from '@game/common/proto';

/** By the server's status. */
const TASK_STATES: Partial<Record<number, TaskState>> = { 1: TaskState.Collectable, 3: TaskState.Collected };

export const taskStateOf = ({ status }: RoomPlayTask): TaskState => TASK_STATES[status] ?? TaskState.Unfinished;

/** Credits a task's awards and shows them without waiting for the pop-up queue. */
export function presentAtOnce(awards: readonly Award[]): void {
  for (const { id, count } of awards) BackpackManager.addBackPackCountAndRefresh(id, count);
  GameUtil.onShowAwardLayerByTooolItem(awards);
}
