/*
 * Lists the charge tasks of the novice event and reacts to taps on them. A page message is kept in
 * tasks, and both the row filling and the click handler index into that same array. A tap either
 * leads to the top-up view or claims the award over the network, after which the page is requested
 * again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ClaimStatus } from '@game/common/data/claims';
import { buildProto, CmdCode, type CmTask, type NoviceChargeTaskPage } from '@game/common/proto';
import { bind, type ClickEvent, List, type Node } from '@game/engine';

/** The novice event's tasks for paying. */
export class XinShouChongZhiTask extends WebsocketComponent {
  layout = bind(List);

  private tasks: readonly CmTask[] = [];

  setData({ taskItem }: NoviceChargeTaskPage): void {
    // Stored before the row count is set, because listCall reads its row from this array.
    this.tasks = taskItem;
    this.layout.numItems = taskItem.length;
  }

  listCall(node: Node, index: number): void {
    const row = node.component(newTaskItem);
    row.RichTextColorConfig = { content: '#217411', num: '#f05222' };
    row.initTaskItem(this.tasks[index]);
    // The index travels as a string and clickTaskCb looks the task up again, so a tap acts on the
    // page held at that moment.
    GameUtil.setButtonClickEvent(row.StateBtn, this as XinShouChongZhiTask, 'clickTaskCb', `${index}`);
  }

  clickTaskCb(_event: ClickEvent, index: string): void {
    const { status, taskId } = this.tasks[Number(index)];
    if (status === ClaimStatus.UNFINISHED) GameUtil.openTopUp();
    // An unfinished task has opened the top-up view by now and stops here too, so no claim is sent
    // for it.
    if (status !== ClaimStatus.CLAIMABLE) return;
    const [reply, body] = [buildProto.NoviceTaskAwardRes, buildProto.NoviceChargeTaskAwardReq];
    void playTurn(this, request(CmdCode.NOVICE_CHARGE_TASK_AWARD, reply, body, { taskId }), {
      present: GameUtil.GetReward,
      refresh: () => this.sendLoginMsg(CmdCode.NOVICE_CHARGE_TASK_PAGE),
    });
  }
}
