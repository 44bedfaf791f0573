import { newTaskItem } from '@game/client/util/Components/rows/newTaskItem';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import type { Request } from '@game/client/util/Components/turn/request';
import { GameTaskCommonState } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { converCutDownToDHMS } from '@game/client/util/math/time';
import type { CmTask, CmTokenTaskPage } from '@game/common/proto';
import { type ClickEvent, Label, type Node } from '@game/engine';
import { ListPage } from './ListPage';

export interface Task extends CmTask {
  /** What it adds to the event's pass. */
  exp?: number;
}

/** The rows of the common page whose tasks feed a pass. */
export const tokenTasksOf = ({ tasks }: CmTokenTaskPage): Task[] =>
  tasks.flatMap(({ base, oneInt }) => (base ? [{ ...base, exp: oneInt }] : []));

export const resetText = (seconds: number): string =>
  seconds < 0 ? '' : `剩余重置时间:${converCutDownToDHMS(seconds)}`;

/** A list of tasks, in rows of either kind. A row's button claims, or leads to where the task is done. */
export abstract class TaskPage<Data> extends ListPage<Data, Task> {
  /** Writes large counts out, which the newer rows shorten otherwise. */
  protected writesInFull = false;

  protected abstract claimOf(task: Task): Request;

  /** The jump code of the page's own button. */
  protected roomOf?(data: Data): number;

  clickTaskCb(event: ClickEvent): void {
    const task = this.rowAt(event);
    if (task.status === GameTaskCommonState.KLJ) this.claim(task);
    else if (task.status === GameTaskCommonState.WWC) this.goTo(task.roomId);
  }

  clickGotoCb({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.data && this.roomOf) GameUtil.gotoRoom(this.roomOf(this.data));
  }

  protected claim(task: Task): void {
    void this.play(this.claimOf(task));
  }

  protected showRow(node: Node, task: Task, index: number): void {
    node.getComponent(TaskItemC)?.setDataByProto(
      task,
      index,
      () => this.claim(task),
      () => this.goTo(task.roomId),
    );
    const row = node.getComponent(newTaskItem)?.initTaskItem(task);
    if (row) GameUtil.setButtonClickEvent<TaskPage<Data>>(row.StateBtn, this, 'clickTaskCb');
    if (this.writesInFull) row?.writeProgressInFull(task);
    const cell = node.child('exp');
    if (cell) this.showExp(cell, task.exp ?? 0);
  }

  protected showExp(cell: Node, exp: number): void {
    cell.get('cnt', Label).string = `x${exp}`;
  }
}
