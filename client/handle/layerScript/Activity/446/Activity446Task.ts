/*
 * Lists the tasks of event 446 and claims their awards. The rows come out of the server's page
 * through tokenTasksOf, and a claim goes out through paramOption.
 */
import { CmdCode, type CmTokenTaskPage } from '@game/common/proto';
import { bind, List } from '@game/engine';
import { type Task, TaskPage, tokenTasksOf } from '../kit/TaskPage';
import { Activity446SubMsgMap, Activity446ViewEnum, HUB_PAGES } from './Activity446Data';
import { paramOption, ParamOption } from './options';

export class Activity446Task extends TaskPage<CmTokenTaskPage> {
  taskList = bind(List);

  protected page = Activity446SubMsgMap[Activity446ViewEnum.TASK];
  protected override afterTurn = [CmdCode.KHZNQ_TASK_PAGE, ...HUB_PAGES];

  protected override get list() {
    return this.taskList;
  }

  protected rowsOf(data: CmTokenTaskPage) {
    return tokenTasksOf(data);
  }

  /**
   * Only the task's id is sent; p2 stays undefined, since a task needs no second parameter.
   */
  protected claimOf({ taskId }: Task) {
    return paramOption(ParamOption.CLAIM_TASK, taskId);
  }

  protected override roomOf({ roomId }: CmTokenTaskPage) {
    return roomId;
  }
}
