import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** Invites the player to follow the game's public account. */
export class Activity500 extends ResourceKeepComponent {
  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
