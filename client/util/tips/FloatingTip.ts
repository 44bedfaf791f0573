import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, Label, type Node } from '@game/engine';

const FLOAT_AWAY = act.parallel(act.moveBy(0.2, { x: 0, y: 30 }), act.fadeOut(0.2));

/** A line of text that stands for a moment, then rises and fades. */
export class FloatingTip extends ResourceKeepComponent {
  txtLab = bind(Label);
  /** Seconds before it fades. */
  time = 0.7;

  protected async floatAway(box: Node): Promise<void> {
    await box.perform(act.sequence(act.delay(this.time), FLOAT_AWAY));
    this.node.destroy();
  }
}
