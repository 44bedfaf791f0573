/*
 * Shows one task and turns a tap on its button into a claim. The claim leaves as an event with the
 * task's id, which the hub sends on; nothing changes here at the tap, and the new state arrives
 * with the page's next data.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { taskStateOf } from '@game/common/data/claims';
import type { Award } from '@game/common/proto';
import { bind, events, Label, Node, Prefab, ProgressBar, RichText } from '@game/engine';
import { GuoQingView323 } from './GuoQingDefine323';
import { showProps } from './PropItemScript';

interface TaskRecord {
  taskId: number;
  desc: string;
  /** From 0 to 1. */
  progress: number;
  /**
   * Finished text with the done and the needed amount, such as "3/4".
   */
  jindu: string;
  awards: readonly Award[];
  /**
   * The state as the server gives it. taskStateOf translates it for the button, while the claim
   * itself is checked against the raw value.
   */
  status: number;
}

export class GuoQingRenWuItem323 extends ResourceKeepComponent {
  richlb_name = bind(RichText);
  progress_jindu = bind(ProgressBar);
  lb_jindu = bind(Label);
  lay_reward = bind(Node);
  btn_status = bind(TaskStateButton);
  /** Shown while the award can be claimed. */
  lb_lingqu = bind(Label);
  pre_prop = bind(Prefab);

  /**
   * The task that the row shows now, kept for the tap. Filling the row again replaces it, so a
   * claim carries the id on display.
   */
  private data?: TaskRecord;

  setData(record?: TaskRecord): void {
    if (!record) return;
    this.data = record;
    this.richlb_name.string = GameUtil.onGetRichText(record.desc);
    this.progress_jindu.progress = record.progress;
    this.lb_jindu.string = GameUtil.addStrSpace(record.jindu, true);
    this.btn_status.setTaskSpirteFrame(taskStateOf(record.status));
    this.lb_lingqu.node.active = record.status === GameTaskCommonState.KLJ;
    showProps(this.lay_reward, this.pre_prop, record.awards);
  }

  /**
   * A tap in any other state, or before the row has been filled, does nothing.
   */
  clickBtnStatus(): void {
    if (this.data?.status === GameTaskCommonState.KLJ)
      events.emit(GuoQingView323.ActEvent.REQ_RENWU_REWARD_323, this.data.taskId);
  }
}
