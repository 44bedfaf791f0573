import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation, bind } from '@game/engine';

/** Holds the animation of a special cannon's mark, which plays by itself. */
export class armedCrabTurnTableScript extends ResourceKeepComponent {
  p_anim = bind(Animation);
}
