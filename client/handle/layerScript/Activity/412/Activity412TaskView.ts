/*
 * Supplies the base task page with the tasks of the reply and with the request that claims an
 * award by task id. After a turn the task page and the main page are asked for.
 */
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, CmdCode, type YuanXiaoTaskPage } from '@game/common/proto';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

export class Activity412TaskView extends TaskPage<YuanXiaoTaskPage> {
  protected page = Activity412SubMsgMap[Activity412ViewEnum.TASK];
  protected override afterTurn = [CmdCode.XQYYNYX_TASK_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];
  protected override writesInFull = true;
  /**
   * The tab of the kitchen, given by its enum value.
   */
  protected override playTab = Activity412ViewEnum.MAKE;

  protected rowsOf({ tasks }: YuanXiaoTaskPage) {
    return tasks;
  }

  protected claimOf({ taskId: id }: Task) {
    return request(CmdCode.XQYYNYX_TASK_AWARD, buildProto.YuanXiaoTaskAwardResp, buildProto.YuanXiaoTaskAwardReq, {
      id,
    });
  }
}
