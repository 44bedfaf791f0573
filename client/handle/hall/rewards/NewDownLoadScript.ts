/*
 * Fetches the offer when the view starts, lays out one cell for each award, and keeps the offer
 * for the download button, whose press needs its address.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type ActivityInfoResp, buildProto, CmdCode } from '@game/common/proto';
import { bind, Layout, Prefab } from '@game/engine';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, openWebPage } from '@game/client/util/shorthands';

const CELL_SCALE = 0.85;

/** Shows what installing the new client earns, and leads to its download. */
export class NewDownLoadScript extends WebsocketComponent {
  lay_item = bind(Layout);
  cellPrefab = bind(Prefab);

  /**
   * Null until the reply has come; a press before that does nothing for a player who has a phone
   * number.
   */
  private offer: ActivityInfoResp | null = null;

  override async start(): Promise<void> {
    this.offer = await this.fetchLoginData(CmdCode.NEW_VERSION_DOWNLOAD_INFO, buildProto.ActivityInfoResp);
    for (const { id, count } of this.offer.awards) {
      const cell = this.lay_item.node.addChild(this.cellPrefab.instantiate());
      cell.component(PropFrameScript).onSetProp(id, count, CELL_SCALE);
    }
  }

  onBtnDown(): void {
    // The number is checked before the offer, so a player without one is led to the binding view
    // even while the offer is still on its way.
    if (!GameUtil.userInfo.mobilePhone) open(ViewConstantVals.BINDINGPHONE);
    else if (this.offer) openWebPage(this.offer.url);
  }

  onBtnClose(): void {
    PopDataLayer.of(this).close();
  }
}
