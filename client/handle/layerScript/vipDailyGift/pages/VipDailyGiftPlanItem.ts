/*
 * Draws one task of the plan with its progress, and lets its button follow the task's status: a
 * finished task is claimed through the VIP window, an unfinished one takes the player to its room.
 * Clicks use the task kept by the last refresh.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { VipAward } from '@game/common/data/vip';
import type { CmTask } from '@game/common/proto';
import type { VipDailyGiftRichItem } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, Label, ProgressBar, Sprite, SpriteFrame } from '@game/engine';
import { ClaimStatus } from '@game/common/data/claims';
import { VipDailyGiftRow } from './VipDailyGiftRow';

/** One task of the plan. */
export class VipDailyGiftPlanItem extends VipDailyGiftRow {
  p_titleSpriteFrame = bindAll(SpriteFrame);
  p_titleIcon = bind(Sprite);
  p_title = bind(Label);
  p_descLb = bind(Label);
  taskProgress = bind(ProgressBar);
  progressLabel = bind(Label);

  private task: CmTask | null = null;

  set Progress({ current, total }: { current: number; total: number }) {
    const rate = PropmultManager.getLabelOrRichTextMult(this.p_descLb);
    // The bar divides the raw counts, as the multiplier would cancel out; only the text is scaled.
    // For 5 of 20 at a multiplier of 2 the bar is at 0.25 and the text is made from 10 and 40. A
    // total of 0 counts as 1, which avoids a division by zero.
    this.taskProgress.progress = current / (total || 1);
    this.progressLabel.string = [current, total].map(count => MathUtil.getNumStrKeepPointTwo(count * rate)).join(' / ');
  }

  refreshData({ icon, name, item: task }: VipDailyGiftRichItem): void {
    this.task = task;
    // The empty task is stored first, so a click on such a row does nothing, though its old texts
    // stay.
    if (!task) return;
    this.show(task);
    // Frames are looked up one place further on, so icon 0 takes the second; an icon without a
    // frame leaves the present picture.
    this.p_titleIcon.spriteFrame = this.p_titleSpriteFrame[icon + 1] ?? this.p_titleIcon.spriteFrame;
    this.p_title.string = name;
    this.p_descLb.string = task.name;
    // Set after the description, because the setter takes its multiplier from that label.
    this.Progress = { current: task.doneCount, total: task.needCount };
  }

  onClick({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    if (this.task?.status === ClaimStatus.CLAIMABLE) this.hub?.claim(VipAward.PLAN, this.task.taskId);
    else if (this.task?.status === ClaimStatus.UNFINISHED) GameUtil.gotoRoom(this.task.roomId);
  }
}
