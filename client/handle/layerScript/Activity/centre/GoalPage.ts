/*
 * Lists amounts to reach, each with its progress, awards and a button. A subclass hands its goals
 * to showGoals, the list then draws each through renderEvent_task, and a click comes back to
 * onClickTask, which either claims or leads on. The subclass decides what these two do.
 */
import { Utils } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoConfig';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { TaskState } from '@game/client/util/ConstantVals';
import type { Award } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, List, Node } from '@game/engine';

interface Goal {
  has: number;
  need: number;
  awards: readonly Award[];
  state: TaskState;
}

/** A page of the centre with amounts to reach. A row's button claims its awards, or leads to where the amount grows. */
export abstract class GoalPage extends WebsocketComponent {
  taskList = bind(List);
  timeLabel = bind(Label);
  ruleNode = bind(Node);

  protected taskData: readonly Goal[] = [];

  protected abstract showProgress(row: Node, goal: Goal): void;
  protected abstract claim(need: number): Promise<unknown>;
  protected abstract goOn(): void;

  override onLoad(): void {
    this.onClickCloseRule();
  }

  renderEvent_task(row: Node, index: number): void {
    const goal = this.taskData[index];
    this.showProgress(row, goal);
    Utils.setRewardItem(this, row.get('layout'), goal.awards);
    const button = row.get('taskStateButton', TaskStateButton);
    button.setTaskState(goal.state);
    // The click carries its goal as text: a need of 500 in state 1 becomes "500@1", which
    // onClickTask splits back into numbers.
    button.setClick<GoalPage>(this, 'onClickTask', `${goal.need}@${goal.state}`);
    // A collected goal's button is switched off, as onClickTask would otherwise treat it like an
    // unfinished one and call goOn.
    button.node.component(Button).enabled = goal.state !== TaskState.Collected;
  }

  onClickTask(_event: ClickEvent, data: string): void {
    const [need, state] = data.split('@').map(Number);
    if (state === TaskState.Collectable) void this.claim(need);
    else this.goOn();
  }

  onClickRule(): void {
    this.ruleNode.active = true;
  }

  onClickCloseRule(): void {
    this.ruleNode.active = false;
  }

  protected showGoals(timeText: string, goals: readonly Goal[]): void {
    this.timeLabel.string = `活动时间:${timeText}`;
    // The goals are stored before the count is set, because drawing a row reads them by index.
    this.taskData = goals;
    this.taskList.numItems = goals.length;
  }
}
