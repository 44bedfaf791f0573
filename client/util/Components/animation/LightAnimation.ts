import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, Node } from '@game/engine';

const USUAL_TURN_SECONDS = 4;

/** Turns a ray of light counter-clockwise, for ever. */
export class LightAnimation extends ResourceKeepComponent {
  icon = bind(Node);
  /** The seconds that one turn takes. */
  time = 0;

  override start(): void {
    this.icon.run(act.forever(act.rotateBy(this.time > 0 ? this.time : USUAL_TURN_SECONDS, -360)));
  }
}
