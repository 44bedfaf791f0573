/*
 * Fits the reply of the task tab to the shared task page, which gets its rows, its room and the
 * claim for a task from here.
 */
import { type LeFanTianHYTaskPageRes } from '@game/common/proto';
import type { Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity432SubMsgMap, Activity432ViewEnum } from './Activity432Data';
import { option, Option } from './option';
import { inkedTaskRow } from './taskRow';

export class Activity432Task extends TaskPage<LeFanTianHYTaskPageRes> {
  protected page = Activity432SubMsgMap[Activity432ViewEnum.TASK];

  protected rowsOf({ taskItem }: LeFanTianHYTaskPageRes) {
    return taskItem;
  }

  protected claimOf({ taskId }: Task) {
    return option(Option.TASK, taskId);
  }

  protected override roomOf({ roomId }: LeFanTianHYTaskPageRes) {
    return roomId;
  }

  protected override showRow(node: Node, task: Task, index: number): void {
    // The row goes through the same helper as those of the tour's own tasks, before the base class
    // fills it.
    inkedTaskRow(node);
    super.showRow(node, task, index);
  }
}
