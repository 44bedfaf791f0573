/*
 * Supplies the task list and the claim for each task to TaskPage, which is typed by this page's
 * reply.
 */
import { CmdCode, type QingXinChunTaskPage } from '@game/common/proto';
import { type Task, TaskPage } from '../kit/TaskPage';
import { BZQXCSubContentIndex, BZQXCSubMsgMap, claimOf, QingXinChunAwardPageType } from './Activity_341_data';

export class bzqxc_task extends TaskPage<QingXinChunTaskPage> {
  protected page = BZQXCSubMsgMap[BZQXCSubContentIndex.TASK];
  protected override afterTurn = [this.page.cmdCode, CmdCode.QING_XIN_CHUN_MAIN_PAGE];

  protected rowsOf({ taskList }: QingXinChunTaskPage) {
    return taskList;
  }

  /**
   * Inside the body the bare name is the imported function, not this method, so there is no
   * recursion.
   */
  protected claimOf({ taskId }: Task) {
    return claimOf(QingXinChunAwardPageType.TASK, taskId);
  }
}
