import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Tells how to put the game's icon on the desktop. */
export class Activity242 extends ResourceKeepComponent {
  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}
