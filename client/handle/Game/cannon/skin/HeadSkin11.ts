import { Animation } from '@game/engine';
import { FiringPart } from './FiringPart';

/** A head on the multiple panel that roars with the shots. */
export class HeadSkin11 extends FiringPart {
  protected playFire(): void {
    this.fireClip(this.node.getComponent(Animation));
  }
}
