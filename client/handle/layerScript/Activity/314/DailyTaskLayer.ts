/*
 * Lists the day's tasks and claims their awards. A row emits its task's ID as a global event,
 * getAwardReq turns it into a request through claimOf, and the base class shows the awards and
 * refreshes the page. The button that claims everything takes the same path, with -1 in place of
 * an ID.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { buildProto, CmdCode, type DuanWuReceiveTaskRewardResp, type DuanWuTaskPageInfoResp } from '@game/common/proto';
import { bind, events, List, type Node } from '@game/engine';
import { DailyTaskItem } from './DailyTaskItem';
import { DWConstantVals, DWSubContentIndex, DWSubMsgMap } from './DuanWuConstanVals';
import { DWSubContent } from './DWSubContent';

const ALL = -1;

export class DailyTaskLayer extends DWSubContent<DuanWuTaskPageInfoResp> {
  itemScorll = bind(List);

  protected page: PageReply<DuanWuTaskPageInfoResp> = DWSubMsgMap[DWSubContentIndex.dailyTask];

  /**
   * A subclass can override this to claim by another command and still keep getAwardReq as it is.
   */
  protected claimOf(taskId: number): Request<DuanWuReceiveTaskRewardResp> {
    return request(
      CmdCode.DUAN_WU_DAILY_TASK_RECEIVE_REWARD2,
      buildProto.DuanWuReceiveTaskRewardResp,
      buildProto.DuanWuReceiveTaskRewardReq,
      { taskId },
    );
  }

  override onLoad(): void {
    super.onLoad();
    events.on(DWConstantVals.DAILYTASKGETAWARDEVENT, this.getAwardReq, this);
  }

  renderEvent(row: Node, index: number): void {
    const task = this.data?.dailyTasks.at(index);
    if (task) row.component(DailyTaskItem).onSetData(task);
  }

  onClickOneKeyGet(): void {
    void this.getAwardReq({ taskID: ALL });
  }

  async getAwardReq({ taskID }: { taskID: number }): Promise<void> {
    const reply = await this.claim(this.claimOf(taskID));
    // Without a reply there is no new score, so the hall is left alone.
    if (reply) BackpackManager.refreshHallAllScore(reply.totalScore);
  }

  protected initView({ dailyTasks }: DuanWuTaskPageInfoResp): void {
    this.itemScorll.numItems = dailyTasks.length;
  }
}
