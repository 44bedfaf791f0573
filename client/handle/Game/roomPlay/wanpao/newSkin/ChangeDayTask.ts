/*
 * Shows the day's tasks and acts on a click according to the task's status. setData keeps the
 * reply's tasks, sizes the list and sets the red dot; listCall then draws each row from the kept
 * array. A click carries the row's index back to clickTaskCb, which claims the award or leads the
 * player to where the task is done. After a claim the page is asked for again instead of being
 * patched here.
 */
import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { SwitchBaseLayerComponent } from '@game/client/util/Components/tabs/SwitchBaseLayerComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ClaimStatus } from '@game/common/data/claims';
import { CmdCode, type HouYiFightingDailyTaskInfoResp, type RoomPlayTask } from '@game/common/proto';
import { bind, type ClickEvent, Handler, List, type Node } from '@game/engine';
import { claimOf } from '../pageRequests';
import { TaskRedpointName } from '../WanPaoData';
import { ChangeSubViewEnum } from './ChangeData';

const isClaimable = ({ status }: RoomPlayTask) => status === ClaimStatus.CLAIMABLE;

/** The hub's daily tasks. */
export class ChangeDayTask extends ActivitySubContentBaseComponent<HouYiFightingDailyTaskInfoResp> {
  taskList = bind(List);

  override subIndex = ChangeSubViewEnum.DAY_TASK;

  private tasks: RoomPlayTask[] = [];

  override onLoad(): void {}

  setData({ tasks }: HouYiFightingDailyTaskInfoResp): void {
    // Kept before numItems is set, because listCall looks its task up in this array.
    this.tasks = tasks;
    this.taskList.numItems = tasks.length;
    // An empty list puts the dot out, as some() is false for it.
    RedPointManager.setNodeVisibleByKey(TaskRedpointName, tasks.some(isClaimable));
  }

  listCall(row: Node, index: number): void {
    const task = this.tasks[index];
    // The row reads "name" where the reply has "taskName", so a copy with the added field is
    // passed and the reply stays as it came.
    const item = row.component(newTaskItem).initTaskItem({ ...task, name: task.taskName });
    // The index travels as text, and clickTaskCb turns it back into a number.
    item.StateBtn.onClick = Handler.of<ChangeDayTask>(this, 'clickTaskCb', String(index));
  }

  clickTaskCb(_event: ClickEvent, index: string): void {
    const task = this.tasks[Number(index)];
    // A task that is neither claimable nor unfinished matches no branch, so a click on it does
    // nothing.
    if (isClaimable(task)) void playTurn(this, claimOf(task.taskId), { refresh: () => this.askPage() });
    else if (task.status === ClaimStatus.UNFINISHED) this.leadTo(task);
  }

  /** Every task but the forging is done by fishing in this very room. */
  private leadTo({ taskName }: RoomPlayTask): void {
    // The forging task is told apart by the start of its name alone. For any other, closing the
    // popup brings the player back to the room.
    if (!taskName.startsWith('锻造')) return PopDataLayer.of(this).close();
    this.node.getComponentInParents(SwitchBaseLayerComponent)?.changeView(ChangeSubViewEnum.QIFANG);
  }

  private askPage(): void {
    this.sendGameMsg(CmdCode.HOU_YI_FIGHTING_DAILY_TASK_INFO);
  }
}
