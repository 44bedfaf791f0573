/*
 * Destroys its node on CANNONGUIDEEVENT or after 3 seconds, whichever comes first; both ways go
 * through onClickBG.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { events } from '@game/engine';

const SECONDS = 3;

/** Shows for a moment which cannon is the player's. */
export class CannonGuideScript extends ResourceKeepComponent {
  override onLoad(): void {
    events.on(ConstantVals.CANNONGUIDEEVENT, this.onClickBG, this);
    this.scheduleOnce(this.onClickBG, SECONDS);
  }

  onClickBG(): void {
    this.node.destroy();
  }
}
