/*
 * Closes the popup that this component belongs to, which it looks up at the moment of the call.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Celebrates the player's first crystal voucher. */
export class CrystalFirstAnimationView extends ResourceKeepComponent {
  close(): void {
    PopDataLayer.of(this).close();
  }
}
