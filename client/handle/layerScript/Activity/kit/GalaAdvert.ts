/*
 * Closes the advert on a press of any of its buttons, and opens the event as well if the button's
 * code is `GO`.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';

export const AdvertButton = { CLOSE: '1', GO: '2' };

/** An advert after the login, which gives way to its event. */
export abstract class GalaAdvert extends WebsocketComponent {
  protected abstract readonly advert: ViewDescriptor;
  protected abstract readonly event: ViewDescriptor;

  clickBtnCb(_event: unknown, code: string): void {
    closeViews(this.advert);
    if (code === AdvertButton.GO) open(this.event);
  }
}
