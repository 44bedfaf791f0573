import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { startAsGuest } from '../scene/startLogin';

/** A guest's button, for a login view that needs no more than that. */
export class LoginPrefabHandle extends ResourceKeepComponent {
  guestLogin(): void {
    startAsGuest();
  }
}
