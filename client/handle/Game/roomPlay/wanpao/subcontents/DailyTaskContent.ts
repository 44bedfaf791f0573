/*
 * Shows the day's tasks sorted by state and lets the player claim their awards. setData and a
 * successful claim both end in refresh, which sorts the tasks, sizes the list and sets the red
 * dot. After a claim only the matching task in the kept list is altered.
 */
import { taskStateOf } from '@game/common/data/claims';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { TaskState } from '@game/client/util/ConstantVals';
import { SortByState } from '@game/client/util/gameutil/texts';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ClaimStatus } from '@game/common/data/claims';
import type { HouYiFightingDailyTaskInfoResp, RoomPlayTask } from '@game/common/proto';
import { bind, List, type Node } from '@game/engine';
import { presentAtOnce } from '../../playTasks';
import { TaskItem } from '../../TaskItem';
import { claimOf } from '../pageRequests';
import { TaskRedpointName } from '../WanPaoData';

/** The plainer view's daily tasks. A claim changes the list without asking for it again. */
export class DailyTaskContent extends ActivitySubContentBaseComponent<HouYiFightingDailyTaskInfoResp> {
  list = bind(List);

  private data: RoomPlayTask[] = [];

  setData({ tasks }: HouYiFightingDailyTaskInfoResp): void {
    this.data = tasks;
    this.refresh();
  }

  refresh(): void {
    // The sort needs a "state", which is derived from the status on copies of the tasks. It is
    // worked out anew each time, so changing a task's status is enough to move it.
    const sorted = SortByState(this.data.map(task => ({ ...task, state: taskStateOf(task.status) })));
    // The sorted list replaces the old one before numItems is set, so that a row's index in
    // renderEvent meets the right task.
    this.data = sorted;
    this.list.numItems = sorted.length;
    RedPointManager.setNodeVisibleByKey(
      TaskRedpointName,
      sorted.some(({ state }) => state === TaskState.Collectable),
    );
  }

  renderEvent(row: Node, index: number): void {
    const task = this.data[index];
    // The click remembers the task's id and not its row, since a later refresh may put the task
    // elsewhere in the list.
    row
      .component(TaskItem)
      .setData({ ...task, taskState: taskStateOf(task.status) }, () => this.clickToGetTask(task.taskId), index);
  }

  async clickToGetTask(taskId: number): Promise<void> {
    const reply = await playTurn(this, claimOf(taskId), { present: presentAtOnce });
    // Without a reply the id is undefined and no task matches, so the list stays as it is.
    const task = this.data.find(it => it.taskId === reply?.taskId);
    if (!task) return;
    // The count is raised to the full need along with the status, so the row does not show a
    // claimed task as half done.
    Object.assign(task, { status: ClaimStatus.CLAIMED, doneCount: task.needCount });
    this.refresh();
  }
}
