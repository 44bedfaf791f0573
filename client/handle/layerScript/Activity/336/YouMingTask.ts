/*
 * Shows tasks in two halves and claims their awards. `HalfTabs` chooses which list `rowsOf`
 * returns, and a change of half draws again from the reply already held.
 */
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { CmdCode, type YouMingTaskPageResp } from '@game/common/proto';
import { bind, type Node } from '@game/engine';
import { type Task, TaskPage } from '../kit/TaskPage';
import { HalfTabs } from './HalfTabs';
import { claimOf, YouMiingShengDiSubMsgMap, YouMingShengDiSubContentIndex } from './YouMingShengDiConstanVals';

/** The event's tasks: those of the day, and those of the whole run. */
export class YouMingTask extends TaskPage<YouMingTaskPageResp> {
  halves = bind(HalfTabs);

  protected page = YouMiingShengDiSubMsgMap[YouMingShengDiSubContentIndex.Task];
  protected override afterTurn = [CmdCode.YOU_MING_TASK_PAGE, CmdCode.YOU_MING_MAIN_PAGE];
  protected override playTab = YouMingShengDiSubContentIndex.Collect;

  override onLoad(): void {
    super.onLoad();
    // The callback can run before the first reply, hence the check for `data`.
    this.halves.listen(() => this.data && this.initView(this.data));
  }

  protected rowsOf({ itemList1, itemList2 }: YouMingTaskPageResp) {
    return this.halves.pick(itemList1, itemList2);
  }

  protected claimOf({ taskId }: Task) {
    // The bare name is the imported function, not this method, so the call does not recurse.
    return claimOf(YouMingAwardGetType.task, taskId);
  }

  protected override showRow(node: Node, task: Task, index: number): void {
    // Cleared before the base class fills the row, so that it works with this value.
    node.component(TaskItemC).bW = false;
    super.showRow(node, task, index);
  }
}
