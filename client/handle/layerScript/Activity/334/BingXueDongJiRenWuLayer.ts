/*
 * Lists the event's tasks on the inherited task page and turns claims into requests. A single task
 * and all tasks together take the same path: claimOf builds the request from a task id, and play
 * carries it out.
 */
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { tell } from '@game/client/util/shorthands';
import { type BingXueTaskPageResp, buildProto, CmdCode } from '@game/common/proto';
import type { Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { BingXueSubContentIndex, BingXueSubMsgMap } from './BingXuePages';

/**
 * The id 0 takes the place of a task's own id when everything is claimed at once.
 */
const EVERY_TASK = { taskId: 0 };

export class BingXueDongJiRenWuLayer extends TaskPage<BingXueTaskPageResp> {
  protected page = BingXueSubMsgMap[BingXueSubContentIndex.DongJiRenWu];
  protected override afterTurn = [CmdCode.BING_XUE_TASK_PAGE, CmdCode.BING_XUE_MAIN_PAGE];

  onClickGetAll(): void {
    // With no row ready to claim, or no rows yet, the player gets a message and no request goes
    // out.
    if (this.rows.some(({ status }) => status === GameTaskCommonState.KLJ)) void this.play(this.claimOf(EVERY_TASK));
    else tell('当前没有可领取的奖励');
  }

  protected rowsOf({ itemList }: BingXueTaskPageResp) {
    return itemList;
  }

  /**
   * Asks for the id alone, which is what lets EVERY_TASK pass for a task.
   */
  protected claimOf({ taskId }: Pick<Task, 'taskId'>) {
    const { BING_XUE_TASK_AWARD } = CmdCode;
    return request(BING_XUE_TASK_AWARD, buildProto.BingXueTaskAwardResp, buildProto.BingXueTaskAwardReq, { taskId });
  }

  protected override showRow(node: Node, task: Task, index: number): void {
    // Set ahead of super.showRow, so that the caption is in place when the inherited code fills
    // the row.
    Object.assign(node.component(TaskItemC), { progressCaption: '任务进度:', bW: false });
    super.showRow(node, task, index);
  }
}
