/*
 * Fills one task row of a room play from a `PlayTask`. `setData` writes the button, the name and
 * the progress, then keeps the awards on the row and draws them by one of two paths. A row with a
 * prefab of its own fills its cells at once; the other path waits for the pooled prop frames
 * first. Both read the awards from the row, not from an argument.
 */
import { PropFrameNoolPoolUtil } from '@game/client/handle/layerScript/bag/PropFrameNoolPoolUtil';
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { ConstantVals, TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo, getNumStrToInteger } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award } from '@game/common/proto';
import { bind, bindOptional, type ClickEvent, Label, Node, Prefab, ProgressBar, RichText, Sprite } from '@game/engine';
import { fillChildren } from './fillChildren';

export interface PlayTask {
  taskState: TaskState;
  taskName: string;
  taskType: number;
  doneCount: number;
  needCount: number;
  awards?: readonly Award[];
}

type ClaimHandler = (event: ClickEvent, rowIndex: string) => unknown;

/** Tasks of this type count seconds and show minutes. */
const TIMED_TASK = 6;
/** Any progress shows as at least this much of the bar. */
const LEAST_PROGRESS = 0.1;

/** The task row of the room plays. */
export class TaskItem extends ResourceKeepComponent {
  /** Holds the award cells. */
  content = bind(Node);
  /** A cell with "icon" and "count". Without one, the pooled prop frames serve. */
  itemPrefab = bindOptional(Prefab);
  taskStateBtn = bind(TaskStateButton);
  progressBar = bind(ProgressBar);
  progressLabel = bind(Label);
  infoLabel = bind(Label);
  p_richLb = bindOptional(RichText);

  /**
   * The button is given this field's name as a string, so renaming the field must change `setData`
   * too.
   */
  clickEvent: ClaimHandler = () => {};

  private awards: readonly Award[] = [];

  /**
   * Can be called again for new data. The handler gets `rowIndex` as a string, and only a
   * collectable task has its click set here.
   */
  setData(task: PlayTask, claim: ClaimHandler, rowIndex: number): void {
    this.clickEvent = claim;
    this.taskStateBtn.setTaskState(task.taskState);
    if (task.taskState === TaskState.Collectable)
      this.taskStateBtn.setClick<TaskItem>(this, 'clickEvent', String(rowIndex));
    this.infoLabel.string = GameUtil.addStrSpace(task.taskName, true);
    if (this.p_richLb) this.p_richLb.string = GameUtil.addStrSpace(task.taskName, true);
    this.showProgress(task);
    // A task without awards hides the holder, but the empty list still goes through the fill
    // below.
    this.awards = task.awards ?? [];
    this.content.active = this.awards.length > 0;
    if (this.itemPrefab) this.showCells(this.itemPrefab);
    else void this.showPropFrames();
  }

  /**
   * The bar uses the plain counts, while the label shows them multiplied and converted. With 5 of
   * 100 done the bar stands at 0.1 rather than 0.05; with nothing done it is empty.
   */
  private showProgress({ taskName, taskType, doneCount, needCount }: PlayTask): void {
    // Whole minutes only: 150 of 600 seconds become 2 and 10, so the bar stands at 0.2. Below 60
    // seconds done is 0 and the bar stays empty.
    const counts = [doneCount, needCount].map(count => (taskType === TIMED_TASK ? Math.floor(count / 60) : count));
    const [done, need] = counts;
    const factor = this.infoLabel.isMultRate ? PropmultManager.MultRate : 1;
    const amount = (count: number) =>
      getNumStrKeepPointTwo(PlatformAPI.instance.moneyConversionProgress(taskName, count * factor), true);
    this.progressBar.progress = done > 0 ? Math.max(LEAST_PROGRESS, done / need) : 0;
    this.progressLabel.string = counts.map(amount).join(' / ');
  }

  private showCells(prefab: Prefab): void {
    fillChildren(
      this.content,
      this.awards,
      () => prefab.instantiate(),
      (cell, { id, count }) => {
        // Only the lucky score is multiplied; other awards show their plain count.
        const factor = id === ConstantVals.PROPDATA_LUCKYSCORE ? PropmultManager.MultRate : 1;
        void BackpackManager.setSpriteFrameForItemId(this, id, cell.get('icon', Sprite), true);
        cell.get('count', Label).string = getNumStrToInteger(count * factor, true);
      },
    );
  }

  /**
   * The row may be gone by the time the pool is ready, hence the check after the wait. If
   * `setData` runs again meanwhile, both calls draw the latest awards, since the field is read
   * only then.
   */
  private async showPropFrames(): Promise<void> {
    if (!(await PropFrameNoolPoolUtil.init()) || !this.isValid) return;
    fillChildren(
      this.content,
      this.awards,
      () => PropFrameNoolPoolUtil.getItemPre(),
      (cell, { id, count }) => cell.component(PropFrameScript).onSetProp(id, count),
    );
  }
}
