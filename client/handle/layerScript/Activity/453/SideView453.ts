import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';

/** A page of the wheel event that has nothing to show yet. */
export abstract class SideView453 extends WebsocketComponent {
  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }
}
