/*
 * Shows the task of one stop in a popup, drawn from the page data, index and end time that the
 * stop hands over when it is tapped. onLoad fills the view once, and afterwards just the remaining
 * time is refreshed, second by second. The button either closes the view with the task's id, which
 * the stop takes as a claim, or leads the player to a room. Closing by the other button returns no
 * id, so nothing is claimed.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { nowInSeconds, waitText } from '@game/client/util/math/time';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, isInRoom } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Award, HaiShenTask } from '@game/common/proto';
import { bind, bindAll, Label, Node, Prefab, ProgressBar } from '@game/engine';
import { SeaGodTaskStatusType as Status, SeaGodViewConstantVals } from '../SeaGodRoadConstanVals';
import { SeaGodTaskRwardItem } from './SeaGodTaskRwardItem';

/** By state, the button's picture. The last two are stamps, not buttons, and larger. */
const FRAMES: Record<number, number> = {
  [Status.NONE]: 0,
  [Status.GOING]: 1,
  [Status.CANGET]: 2,
  [Status.FAILED]: 3,
  [Status.GONE]: 4,
};
const FIRST_STAMP = 3;
const STAMP_SCALE = 1.5;

/** A stop's task, as it was when the stop was tapped. */
export class SeaGodTaskDetailView extends WebsocketComponent {
  lb_desc = bind(Label);
  progress_jindu = bind(ProgressBar);
  lb_jindu = bind(Label);
  spr_xing_list = bindAll(Node);
  lb_time = bind(Label);
  lay_mianfei = bind(Node);
  lay_gaoji = bind(Node);
  /** Lies over the premium rewards until the manual is bought. */
  spr_menpiao = bind(Node);
  btn_award = bind(TaskStateButton);
  spr_time_bg = bind(Node);
  lb_left_time = bind(Label);
  pre_item = bind(Prefab);

  private get view() {
    return PopDataLayer.of(this, SeaGodViewConstantVals.TaskDetailLayer);
  }

  private get task(): HaiShenTask {
    const { maininfo, itemindex } = this.view.data;
    return maininfo.taskList[itemindex];
  }

  override onLoad(): void {
    const { task } = this;
    this.showProgress(task);
    this.spr_xing_list.forEach((star, index) => (star.active = index < task.star));
    this.lb_time.string = task.timeLimitMins > 0 ? `${task.timeLimitMins}分` : '不限时';
    this.showAwards(this.lay_mianfei, task.freeAwards, task.freeAwardDone);
    this.showAwards(this.lay_gaoji, task.seniorAwards, task.seniorAwardDone);
    this.spr_menpiao.active = !this.view.data.maininfo.seniorOpen;
    this.showButton(task.taskStatus);
    this.spr_time_bg.active = task.taskStatus === Status.GOING && task.timeLimitMins > 0;
    // A task that is not under way, or has no limit, needs no timer.
    if (!this.spr_time_bg.active) return;
    this.refreshLeftTime();
    this.schedule(this.refreshLeftTime, 1);
  }

  btnClickAward(): void {
    // Read before the view is closed, because the second check still needs the status. After a
    // claim that check ends the method, as the status is not GOING.
    const { taskStatus, taskId, roomId } = this.task;
    if (taskStatus === Status.CANGET) this.view.close(taskId);
    if (taskStatus !== Status.GOING || roomId === 0) return;
    // Any room serves. The server knows whether the player can stay in his.
    if (!GameUtil.gotoRoom(isInRoom() ? 0 : roomId)) return;
    closeViews(SeaGodViewConstantVals.TaskDetailLayer, ViewConstantVals.SEAGODROADMAINLAYER);
  }

  btnClickClose(): void {
    this.view.close();
  }

  private showProgress({ desc, doneCount, needCount }: HaiShenTask): void {
    this.lb_desc.string = desc;
    // The multiplier is taken from the label once it holds the description. It scales both counts
    // alike, so 20 of 60 at a rate of 2 reads 40/120 and the bar stays at a third.
    const rate = PropmultManager.getLabelOrRichTextMult(this.lb_desc);
    // A task that needs nothing counts as complete; dividing 0 by 0 would give NaN.
    this.progress_jindu.progress = needCount > 0 ? doneCount / needCount : 1;
    this.lb_jindu.string = [doneCount, needCount].map(count => getNumStrKeepPointTwo(count * rate)).join('/');
  }

  /**
   * Adds cells without removing earlier ones, so it may run just once for a row, as onLoad does.
   */
  private showAwards(row: Node, awards: readonly Award[], isTaken: boolean): void {
    for (const award of awards)
      row.addChild(this.pre_item.instantiate()).component(SeaGodTaskRwardItem).setData(award, isTaken);
  }

  /**
   * An unknown status falls back to frame 0 at normal size. A failed task has frame 3, the first
   * stamp, and is drawn at 1.5.
   */
  private showButton(status: number): void {
    const frame = FRAMES[status] ?? 0;
    this.btn_award.setTaskSpirteFrame(frame);
    this.btn_award.node.scale = frame < FIRST_STAMP ? 1 : STAMP_SCALE;
  }

  /**
   * Subtracts the clock from a fixed end time, so a late tick does not make the display drift.
   * Zero is still shown, and the first negative value stops the timer.
   */
  private refreshLeftTime(): void {
    const left = this.view.data.endstamptime - nowInSeconds();
    if (left >= 0) this.lb_left_time.string = waitText(left);
    else this.unschedule(this.refreshLeftTime);
  }
}
