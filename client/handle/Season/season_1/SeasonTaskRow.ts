import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import type { SeasonTaskInfo } from '@game/common/proto';
import { bind, bindOptional, Component, Label, Node } from '@game/engine';
import { SeasonChallengeTaskState } from './SeasonOneData';
import { countsOf } from './taskTexts';

const STATE_FACES: Partial<Record<number, string>> = {
  [SeasonChallengeTaskState.GET]: 'get',
  [SeasonChallengeTaskState.UN_GET]: 'goto',
};

/** A row of the season's challenges, or of its pass's tasks. */
export class SeasonTaskRow extends Component {
  /** The pass experience that it gives. */
  index = bind(Label);
  task_name = bind(Label);
  task_desc = bind(Label);
  task_progress = bind(Label);
  /** The button, with a face for each state. */
  state = bind(Node);
  /** Stands in its place while the task is unfinished, if the row has it. */
  goto = bindOptional(Node);
  awards = bindOptional(Node);
  task_times = bindOptional(Label);

  show(name: string, exp: number, task: SeasonTaskInfo): void {
    this.index.string = String(exp);
    this.task_name.string = name;
    this.task_desc.string = task.name;
    this.task_progress.string = `(${countsOf(task)})`;
    if (this.awards) GameUtil.setAwardIconComponent(this.awards.children, task.awards);
    showOnly(this.state, STATE_FACES[task.status] ?? 'already');
    if (!this.goto) return;
    this.goto.active = task.status === SeasonChallengeTaskState.UN_GET;
    this.state.active = !this.goto.active;
  }
}
