import { liftOwnFireBan } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews, open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Node, scenes } from '@game/engine';

/** What both designs of the first charge do when they come and go. */
export abstract class FirstRechargeView extends WebsocketComponent {
  /** The view stands in for the mall, which follows it unless the player tries to buy. */
  protected isPopMall = false;
  private scene: Node | null = null;

  override onLoad(): void {
    this.isPopMall = Boolean(PopDataLayer.of(this, ViewConstantVals.FIRSTRECHARGE).data?.isPopMall);
    this.scene = scenes.current;
  }

  override onDestroy(): void {
    liftOwnFireBan();
    // The way through `openMall` would lead back to this offer.
    // oxlint-disable-next-line house/mall-doors
    if (this.isPopMall && this.scene?.isValid) open(ViewConstantVals.MALL, { type: 0 });
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.FIRSTRECHARGE);
  }
}
