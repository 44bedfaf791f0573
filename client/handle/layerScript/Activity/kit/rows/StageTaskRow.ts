import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import type { CmTask } from '@game/common/proto';
import { bind, bindOptional, Button, Component, Label } from '@game/engine';

/** A narrow task row. Its page shows the state on the button. */
export class StageTaskRow extends Component {
  title = bind(Label);
  progress = bind(Label);
  /** What the task gives, in words. */
  info = bindOptional(Label);
  button = bind(Button);

  show({ name, doneCount, needCount }: CmTask, info = ''): void {
    this.title.string = name;
    if (this.info) this.info.string = info;
    this.progress.string = `(${getNumStrKeepPointTwo(doneCount)}/${getNumStrKeepPointTwo(needCount)})`;
  }
}
