import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews, open } from '@game/client/util/shorthands';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals, type ViewDescriptor, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bindOptional, Label } from '@game/engine';

/** What the hall's queue gives an advert. */
interface AdvertData {
  activityInfo?: { id: number };
}

/** An event's picture with its dates and a button that opens it: a pop-up after the login, or a page of the centre. */
export class ActivityAdComponent extends WebsocketComponent {
  /** A pure pop-up, which asks the server nothing. */
  p_popAd = false;
  /** The key of the event's view. With "AD" after it, that of the pop-up. */
  p_viewName = '';
  p_timeLb = bindOptional(Label);

  /** Set by the centre. */
  viewName: ViewDescriptor | null = null;
  nID = 0;

  private get _activityInfo(): AdvertData['activityInfo'] {
    return (PopDataLayer.of(this).data as AdvertData | undefined)?.activityInfo;
  }

  override onLoad(): void {
    if (this.p_popAd) return;
    this.showTime('');
    if (!this._activityInfo && !this.nID) return;
    this.listen(CmdCode.LOGIN_SERVER_ACTIVITY_QUERY, buildProto.LoginServerQueryDaliyActivityResp, ({ timeStr }) =>
      this.showTime(timeStr),
    );
    GameUtil.sendActQuery(this._activityInfo?.id ?? this.nID);
  }

  onClick(): void {
    if (this.p_popAd || this._activityInfo) return this.openFromPopUp();
    const view = this.viewName ?? viewForKey(this.p_viewName);
    if (view) open(view);
    closeViews(ViewConstantVals.ACTIVITY);
  }

  onClickClse(): void {
    const popUp = viewForKey(`${this.p_viewName}AD`);
    if (popUp) closeViews(popUp);
  }

  private showTime(text: string): void {
    if (this.p_timeLb) this.p_timeLb.string = text;
  }

  /** The event's view takes over the duty to let the queue of adverts go on, also from one that the player has opened. */
  private openFromPopUp(): void {
    const view = viewForKey(this.p_viewName);
    const unlocker = this.node.getComponent(DestroyUnLockPopViewList);
    if (view) {
      open(view, { unLockPopViewAdList: true });
      if (unlocker) unlocker.unLockPopViewAdList = false;
    }
    this.onClickClse();
  }
}
