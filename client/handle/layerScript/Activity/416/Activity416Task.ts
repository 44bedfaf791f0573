/*
 * Shows the tasks of event 416 through TaskPage: the rows come straight from taskItem, and a claim
 * sends the task's id as an option turn.
 */
import { CmdCode, type YuRenJieTaskPageRes } from '@game/common/proto';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity416SubMsgMap, Activity416ViewEnum, option, Option } from './Activity416Data';

/**
 * The task list and the main page, for use after a turn.
 */
const PAGES = [CmdCode.YRJ_TASK_PAGE, CmdCode.YRJ_MAIN_PAGE];

export class Activity416Task extends TaskPage<YuRenJieTaskPageRes> {
  protected page = Activity416SubMsgMap[Activity416ViewEnum.TASK];
  protected override afterTurn = PAGES;
  protected override writesInFull = true;

  protected rowsOf({ taskItem }: YuRenJieTaskPageRes) {
    return taskItem;
  }

  protected claimOf({ taskId }: Task) {
    return option(Option.TASK, taskId);
  }
}
