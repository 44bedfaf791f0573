/*
 * Fills one task row and routes the click on its button. Both ways of passing data end in
 * `setData`, which writes the description first, since the widgets holding it decide the factor
 * for the counts, and then stores callbacks, status and room. A click carries only the row number;
 * `onGetClick` takes the rest from those fields, so the latest `setData` decides what it does.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { Award } from '@game/common/proto';
import { bind, bindAll, bindOptional, type ClickEvent, Label, Node, ProgressBar, RichText } from '@game/engine';
import type { TaskRecord } from './records';
import { TaskStateButton } from './TaskStateButton';

type RowCallback = (rowIndex: number) => unknown;

/** The classic task row. Its button claims, through the view's callback, or leads to where the task is done. */
export class TaskItemC extends ResourceKeepComponent {
  p_taskStateBtn = bind(TaskStateButton);
  p_progressBar = bindOptional(ProgressBar);
  p_progressLabel = bind(Label);
  p_infoLabel = bindOptional(Label);
  p_richInfoLabel = bindOptional(RichText);
  p_award = bindAll(Node);
  /** Left for the view to fill. */
  p_pointScore = bindOptional(Label);

  /** Stands before the counts. */
  progressCaption = '';
  /** Counts read "5w" in place of "5万". */
  bW = true;
  /** Counts are written out, however long. */
  isPlain = false;

  private _call?: RowCallback;
  private _wwcCall?: RowCallback;
  /**
   * Matches neither branch of `onGetClick`, so a row without data calls nobody back and jumps
   * nowhere.
   */
  private _status = GameTaskCommonState.YLJ;
  private _roomId = 0;

  setDataByProto(task: TaskRecord, rowIndex: number, claim?: RowCallback, goOn?: RowCallback): void {
    const { name, doneCount, needCount, awards, status, roomId } = task;
    this.setData(name, doneCount, needCount, awards, status, roomId, rowIndex, claim, goOn);
  }

  /** `goOn` takes the place of the jump to an unfinished task's room. */
  setData(
    name: string,
    done: number,
    needed: number,
    awards: readonly Award[] | undefined,
    status: GameTaskCommonState,
    roomId: number | undefined,
    rowIndex: number,
    claim?: RowCallback,
    goOn?: RowCallback,
  ): void {
    this.showProgress(name, done, needed, this.describe(name));
    GameUtil.setAwardIconComponent(this.p_award, awards ?? []);
    // Both callbacks are overwritten even when omitted, so a row that is filled again keeps none
    // from its former task.
    this._call = claim;
    this._wwcCall = goOn;
    this._status = status;
    this._roomId = roomId ?? 0;
    // A status of 2 picks index 1. An index beyond the button's frames leaves its caption without
    // a picture.
    this.p_taskStateBtn.setTaskSpirteFrame(status - 1);
    // The handler's custom data is text, hence the conversion here and back to a number in
    // `onGetClick`.
    this.p_taskStateBtn.setClick<TaskItemC>(this, 'onGetClick', String(rowIndex));
  }

  onGetClick({ target }: ClickEvent, rowIndex: string): void {
    GameUtil.unMadClick(target);
    if (this._status === GameTaskCommonState.KLJ) this._call?.(Number(rowIndex));
    if (this._status !== GameTaskCommonState.WWC) return;
    if (this._wwcCall) this._wwcCall(Number(rowIndex));
    else GameUtil.gotoRoom(this._roomId);
  }

  /** Gives the factor of the counts, which are scores when the description holds one. */
  private describe(name: string): number {
    const text = GameUtil.onGetRichText(PlatformAPI.instance.moneyConversionReplaceStr(name));
    // A prefab may bind either widget, both or neither; with neither, `some` below is false and
    // the factor stays 1.
    const labels = [this.p_infoLabel, this.p_richInfoLabel].filter(label => label !== null);
    for (const label of labels) label.string = text;
    return labels.some(label => label.isMultRate) ? PropmultManager.MultRate : 1;
  }

  private showProgress(name: string, done: number, needed: number, factor: number): void {
    const amount = (count: number) => {
      const shown = PlatformAPI.instance.moneyConversionProgress(name, count * factor);
      // `isPlain` wins: `bW` has no effect beside it.
      return this.isPlain ? String(shown) : getNumStrKeepPointTwo(shown, this.bW);
    };
    this.p_progressLabel.string = `${this.progressCaption}${amount(done)}/${amount(needed)}`;
    // The factor would cancel out, so the raw counts serve: 3 of 12 fills a quarter of the bar.
    if (this.p_progressBar) this.p_progressBar.progress = done / needed;
  }
}
