/*
 * Draws one task: its text, its progress, its awards, and a button that depends on its state.
 * setData fills the whole row and keeps the task for a later tap. The tap then either emits an
 * event that asks the page to claim, or takes the player to the task's room, so the row sends no
 * claim itself.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { stopDescribingOnTap } from '@game/client/util/backpack/propIcons';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { ConstantVals, TaskState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Button, events, Label, Node, ProgressBar, RichText, Sprite } from '@game/engine';
import { countTextOf } from '../awardText';
import { ActivityEvent325 } from './ActivityDefine325';

export interface TaskRecord325 {
  taskId: number;
  /** The jump code of the place where it is done. */
  roomId: number;
  name: string;
  has: number;
  need: number;
  awards: readonly Award[];
  state: TaskState;
}

/** A task's row, whose button claims, or leads to where the task is done. */
export class TaskItemScript325 extends ResourceKeepComponent {
  richlb_desc = bind(RichText);
  progress_jindu = bind(ProgressBar);
  lb_jindu = bind(Label);
  /** The award cells, and in their order what each holds. */
  spr_list = bindAll(Node);
  spr_icon_list = bindAll(Sprite);
  lb_count_list = bindAll(Label);
  node_btn = bind(TaskStateButton);

  /**
   * Holds what the row shows at the moment, as the button handler gets no task of its own.
   */
  private task?: TaskRecord325;

  setData(task?: TaskRecord325): void {
    // A call without a task leaves the row as it was.
    if (!task) return;
    this.task = task;
    const { name, has, need, awards, state } = task;
    this.richlb_desc.string = name;
    // The bar takes a fraction: 3 of 4 gives 0.75.
    this.progress_jindu.progress = has / need;
    this.lb_jindu.string = [has, need].map(count => MathUtil.getNumStrKeepPointTwo(count)).join('~');
    // Goes through the cells and not the awards, so cells without an award are hidden and awards
    // beyond the last cell aren't shown.
    this.spr_list.forEach((cell, index) => this.fillCell(cell, index, awards.at(index)));
    this.node_btn.setTaskState(state);
    // Set on each call in both directions, so a row that is filled with another task gets its
    // button back.
    this.node_btn.node.component(Button).enabled = state !== TaskState.Collected;
    this.node_btn.setClick<TaskItemScript325>(this, 'onBtnClick');
  }

  /**
   * A collected task, or a row without one, does nothing.
   */
  onBtnClick(): void {
    if (this.task?.state === TaskState.Collectable) events.emit(ActivityEvent325.REQ_REWARD_325, this.task.taskId);
    else if (this.task?.state === TaskState.Unfinished) GameUtil.gotoRoom(this.task.roomId);
  }

  private fillCell(cell: Node, index: number, award?: Award): void {
    // Set for both cases, because a cell hidden by an earlier task has to come back when the next
    // one has an award for it.
    cell.active = award !== undefined;
    if (!award) return;
    const icon = this.spr_icon_list[index];
    const isScore = award.id === ConstantVals.PROPDATA_LUCKYSCORE;
    // A score icon doesn't describe itself on a tap, unlike the icons of other awards.
    if (isScore) stopDescribingOnTap(icon);
    void BackpackManager.setSpriteFrameForItemId(this, award.id, icon, !isScore);
    this.lb_count_list[index].string = countTextOf(award);
  }
}
