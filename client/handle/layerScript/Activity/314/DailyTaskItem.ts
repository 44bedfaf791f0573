/*
 * Shows one daily task as a row: title, progress, awards and the look of its button. A tap on the
 * button emits a global event with the task's ID, and the claim itself is left to the listener.
 * Title, amounts and awards go through protected methods, which a subclass can override.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrToInteger } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award, FestivalTask } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, ProgressBar } from '@game/engine';
import { DWConstantVals } from './DuanWuConstanVals';

export class DailyTaskItem extends ResourceKeepComponent {
  titleLab = bind(Label);
  taskProgress = bind(ProgressBar);
  progressLab = bind(Label);
  awardNodeArr = bindAll(Node);
  /** By `DWAwardState`, less 1. */
  btnStatusArr = bindAll(Node);

  private _taskID = 0;

  onSetData(task: FestivalTask): void {
    const { name, doneCount, needCount } = task;
    this._taskID = task.taskId;
    this.titleLab.string = this.titleOf(name);
    const factor = PropmultManager.getLabelOrRichTextMult(this.titleLab);
    // The factor scales only the text: 3 of 10 at a factor of 2 gives 6 and 20, while the bar
    // stays at 3/10.
    const amounts = [doneCount, needCount].map(count => this.amountOf(name, count * factor));
    this.progressLab.string = amounts.map(amount => getNumStrToInteger(amount, true)).join('/');
    this.taskProgress.progress = doneCount / needCount;
    this.showAwards(task.awards);
    this.btnStatusArr.forEach((look, index) => (look.active = index === task.status - 1));
  }

  onClickGetAward(): void {
    // Until a task is set the ID is 0, and a tap emits nothing.
    if (this._taskID) events.emit(DWConstantVals.DAILYTASKGETAWARDEVENT, { taskID: this._taskID });
  }

  protected titleOf(name: string): string {
    return name;
  }

  protected amountOf(_name: string, count: number): number {
    return count;
  }

  protected showAwards(awards: readonly Award[]): void {
    GameUtil.setAwardIconComponent(this.awardNodeArr, awards);
  }
}
