import { act, Component, ease, random } from '@game/engine';

const SWAY = act.sequence(...[9, -8, 5, -3, 0].map(angle => act.rotateTo(0.12, angle, ease.sineInOut)));
const REST_SECONDS = [3, 12] as const;

/** Sways its node now and then, each at its own time. */
export class Sway extends Component {
  override start(): void {
    this.rest();
  }

  private rest(): void {
    this.scheduleOnce(this.sway, random.between(...REST_SECONDS));
  }

  private sway(): void {
    this.node.run(SWAY);
    this.rest();
  }
}
