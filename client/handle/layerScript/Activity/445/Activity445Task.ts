/*
 * Lists the daily tasks and claims their rewards. The rows come from the page, a claim carries the
 * task id, and a task that is played inside the event leads to the ladder tab.
 */
import { CmdCode, type DddzzTaskPageRes } from '@game/common/proto';
import { bind, List } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';
import { option, Option } from './option';

export class Activity445Task extends TaskPage<DddzzTaskPageRes> {
  taskList = bind(List);

  protected page = Activity445SubMsgMap[Activity445ViewEnum.TASK];
  protected override afterTurn = [CmdCode.DDDZZ_TASK_PAGE, CmdCode.DDDZZ_MAIN_PAGE];
  protected override playTab = Activity445ViewEnum.LADDER;

  protected override get list() {
    return this.taskList;
  }

  protected rowsOf({ taskItem }: DddzzTaskPageRes) {
    // The common row reads `exp`, while this page sends that value as `extra`. The copy leaves the
    // page's own tasks unchanged.
    return taskItem.map(task => ({ ...task, exp: task.extra }));
  }

  protected claimOf({ taskId }: Task) {
    return option(Option.CLAIM_TASK, taskId);
  }

  protected override roomOf({ roomId }: DddzzTaskPageRes) {
    return roomId;
  }
}
