import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { Animation } from '@game/engine';

/** Lets an event of the prize pool's unlock animation stop it. */
export class JbpUnlockAni extends ResourceKeepComponent {
  stopAni(): void {
    this.getComponent(Animation)?.stop();
  }
}
