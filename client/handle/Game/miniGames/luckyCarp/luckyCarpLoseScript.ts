/*
 * Closes its own view 1.5 seconds after loading, through the same method that a click can use.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** A moment's sympathy after a lost bet. */
export class luckyCarpLoseScript extends ResourceKeepComponent {
  override onLoad(): void {
    this.scheduleOnce(this.closeClick, 1.5);
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}
