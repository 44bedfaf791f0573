import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { AdvertButton } from '../kit/GalaAdvert';
import { askTourView } from './askTourView';

/** The tour's advert after a login. */
export class Activity432AD extends WebsocketComponent {
  clickBtnCb(_event: unknown, code: string): void {
    if (code === AdvertButton.GO) void this.openTour();
    else closeViews(ViewConstantVals.ACTIVITY_432AD);
  }

  /** The view that opens takes over the duty to let the queue of adverts go on. */
  private async openTour(): Promise<void> {
    const view = await askTourView(this);
    if (!view) return;
    open(view, { unLockPopViewAdList: true });
    this.node.component(DestroyUnLockPopViewList).unLockPopViewAdList = false;
    closeViews(ViewConstantVals.ACTIVITY_432AD);
  }
}
