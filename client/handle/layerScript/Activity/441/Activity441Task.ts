/*
 * Lists the tasks of the party pass and builds the request that claims one. The rows come from the
 * task page that the server sends, and a click on a row goes on to the base class. Each row is
 * drawn in three parts: the task itself, its awards and the face of its button.
 */
import { showOnly } from '@game/client/util/Components/showOnly';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type CmTaskPage } from '@game/common/proto';
import type { ClickEvent, Node } from '@game/engine';
import { StageTaskRow } from '../kit/rows/StageTaskRow';
import { type Task, TaskPage } from '../kit/TaskPage';
import { Activity441SubMsgMap, Activity441ViewEnum } from './Activity441Data';
import { faceOf } from './taskFaces';

/** The tasks that lead up the pass. */
export class Activity441Task extends TaskPage<CmTaskPage> {
  protected page = Activity441SubMsgMap[Activity441ViewEnum.SHRW];
  protected override afterTurn = [CmdCode.DWZB_PARTY_TASK_PAGE, CmdCode.DWZB_MAIN_PAGE];
  protected override playTab = Activity441ViewEnum.YYZB;

  onItemClick(event: ClickEvent): void {
    this.clickTaskCb(event);
  }

  protected rowsOf({ tasks }: CmTaskPage) {
    return tasks;
  }

  /**
   * The request names the task by its id and not by its row, so the order of the rows doesn't
   * matter to a claim.
   */
  protected claimOf({ taskId }: Task) {
    return request(CmdCode.DWZB_PARTY_TASK, buildProto.CommonAwardResp, buildProto.TaskAwardReq, { taskId });
  }

  protected override roomOf({ roomId }: CmTaskPage) {
    return roomId;
  }

  /**
   * StageTaskRow must sit on the row's node, since its button holds the faces that faceOf names:
   * "get", "goto" or "already".
   */
  protected override showRow(node: Node, task: Task): void {
    const row = node.component(StageTaskRow);
    row.show(task);
    GameUtil.setAwardIconComponent(node.get('awards').children, task.awards);
    showOnly(row.button.node, faceOf(task.status));
  }
}
