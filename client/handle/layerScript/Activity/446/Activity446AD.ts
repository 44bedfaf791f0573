import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const AdvertButton = { CLOSE: '1', GO: '2' };

export class Activity446AD extends WebsocketComponent {
  clickBtnCb(_event: unknown, code: string): void {
    closeViews(ViewConstantVals.ACTIVITY_446AD);
    if (code === AdvertButton.GO) open(ViewConstantVals.ACTIVITY_446);
  }
}
