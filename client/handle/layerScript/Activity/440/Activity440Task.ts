/*
 * Fills in the shared task page with the token tasks: tokenTasksOf turns the page message into
 * rows, and a claim sends the id of its task.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type CmTokenTaskPage } from '@game/common/proto';
import { type Task, TaskPage, tokenTasksOf } from '../kit/TaskPage';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

export class Activity440Task extends TaskPage<CmTokenTaskPage> {
  protected page = Activity440SubMsgMap[Activity440ViewEnum.TASK];
  protected override afterTurn = [CmdCode.SMSH_TASK_PAGE, CmdCode.SMSH_MAIN_PAGE];

  protected rowsOf(data: CmTokenTaskPage) {
    return tokenTasksOf(data);
  }

  protected claimOf({ taskId }: Task) {
    // The generic one-number request carries the task id as `param`.
    return request(CmdCode.SMSH_TASK_AWARD, buildProto.CmGetAwardsResp, buildProto.CmOneIntParamReq, { param: taskId });
  }

  /**
   * Hands the page's own roomId to the base class.
   */
  protected override roomOf({ roomId }: CmTokenTaskPage) {
    return roomId;
  }
}
