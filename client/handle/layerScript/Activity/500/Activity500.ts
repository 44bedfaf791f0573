import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Leads the player to the gift codes. */
export class Activity500 extends ResourceKeepComponent {
  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
