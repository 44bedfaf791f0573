/*
 * Hands the voucher text straight to a bound label, which is also where the getter reads it back.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label } from '@game/engine';

/** Shows the vouchers that its catch brings. */
export class CrystalFish extends ResourceKeepComponent {
  p_label = bind(Label);

  get countInfo(): string {
    return this.p_label.string;
  }

  set countInfo(text: string) {
    this.p_label.string = text;
  }
}
