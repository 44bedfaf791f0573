/*
 * Fills the exchange tab and keeps the shop's head informed of the prop that its wings cost. A
 * page reply goes through `setData`, and `showHeld` then raises `initPropInfo` for `WingMainView`;
 * a change of the user's data raises it again. `selectionAfter` lets another tab name the wing to
 * be selected through `WingCommonConfig.curSelectWingID`.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { CannonWingMallPageResp } from '@game/common/proto';
import { events } from '@game/engine';
import { WingCommonConfig, WingDataMap, WingMainSubContentIndex } from '../WingConstanVals';
import { gearIdOf, offersIn } from './cannonWingCommonFunc';
import { WingPage } from './WingPage';

/** The wings that are had for props. Here the selection doesn't follow what is worn. */
export class WingExchangeView extends WingPage {
  override subIndex = WingMainSubContentIndex.EXCHANGE;

  protected readonly tag = WingDataMap.tagTypeList.exchange;
  protected readonly offered = WingCommonConfig.buyTypeList.exchange;

  override onLoad(): void {
    super.onLoad();
    events.on(ConstantVals.UPDATEUSERINFO, this.showHeld, this);
  }

  override setData(page: CannonWingMallPageResp): void {
    super.setData(page);
    this.showHeld();
  }

  /** Shows in the head how much the player has of the prop that the wings cost. */
  private showHeld(): void {
    const [offer] = this._shopList.flatMap(({ exchangePrice }) => offersIn(exchangePrice));
    // The listener also runs while this page is inactive, when its count would replace what
    // another page shows.
    if (!offer || !this.node.active) return;
    const { useId: id } = offer;
    // The `null` marks the count as the whole stock, not as an amount spent.
    events.emit(WingCommonConfig.initPropInfo, { id, count: BackpackManager.getUserItemCount(id) }, null);
  }

  protected override selectionAfter(): string {
    const asked = this._shopList.findIndex(entry => gearIdOf(entry) === WingCommonConfig.curSelectWingID);
    // Cleared even when the wing isn't found, so that a later refresh doesn't force the same
    // selection again.
    WingCommonConfig.curSelectWingID = '';
    if (asked < 0) return super.selectionAfter();
    if (!this.p_list.getItemByListId(asked)) this.p_list.scrollTo(asked);
    return this._shopList[asked].id;
  }
}
