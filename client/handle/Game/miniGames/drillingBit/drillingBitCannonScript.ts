import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind } from '@game/engine';

/** The cradle that takes the place of a seat's barrel. */
export class drillingBitCannonScript extends ResourceKeepComponent {
  p_anim = bind(Animation);

  playReday(): void {
    this.p_anim.play(0);
  }

  playFire(): void {
    this.p_anim.play(1);
  }
}
