/*
 * Draws one task with its progress, award and state, and passes clicks on. updateItem must run
 * first: it stores the task that both buttons read, and without it they do nothing. A claim goes
 * to the callback set by the list's owner, while going to a room is handled here.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import type { CmTask } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node, ProgressBar } from '@game/engine';
import { Activity427Config } from '../Activity417Data';
import { ratio, showTask } from '../drawing';

/** A row of the trials. */
export class LeagueTaskItem extends Component {
  description = bind(Label);
  progress = bind(Label);
  bar = bind(ProgressBar);
  cell = bind(AwardIconComponent);
  /** For the statuses 1 to 3. */
  states = bindAll(Node);
  claim?: (taskId: number) => void;

  private task?: CmTask;

  updateItem(task: CmTask, score: number): void {
    this.task = task;
    showTask(task, this.description, this.progress);
    this.bar.progress = ratio(task.doneCount, task.needCount);
    // Only the first award has room in the cell. A task without awards shows its points instead,
    // under the currency's icon.
    const award = task.awards.at(0);
    if (award) this.cell.setIcon(award.id, award.count);
    else this.cell.setIconCustomIdCount(Activity427Config.XIANYUPROP.ICON, `x${score}`);
    // Status 1 lights the first node and status 3 the third; a status outside that range hides
    // them all.
    this.states.forEach((node, index) => (node.active = task.status === index + 1));
  }

  onButtonReceive(): void {
    if (this.task) this.claim?.(this.task.taskId);
  }

  onButtonGoto(): void {
    if (this.task) GameUtil.gotoRoom(this.task.roomId);
  }
}
