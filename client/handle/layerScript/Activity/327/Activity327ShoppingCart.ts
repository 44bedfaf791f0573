/*
 * Shows name and price of goods in the cart, reports their removal by id and opens an info panel
 * for the prop.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { type ClickEvent, events, scenes } from '@game/engine';
import { Activity327NotifyEvent } from './Activity327ConstanVals';
import { GoodsCell } from './GoodsCell';

/** Goods in the cart. */
export class Activity327ShoppingCart extends GoodsCell {
  override refreshInfo(): void {
    super.refreshInfo();
    this.p_nameLb.string = GameUtil.addStrSpace(this.p_nameLb.string);
    this.p_priceLb.string = GameUtil.addStrSpace(`${this.shopPrice}`);
  }

  onCloseClick({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    // The listener corrects the list and the total but gets no node, so the cell must remove
    // itself.
    events.emit(Activity327NotifyEvent.ACTIVITY327_REMOVESHOPPINGCART, this.shopId);
    this.node.destroy();
  }

  onPropClick(): void {
    if (scenes.canvas) void GameUtil.addPropInfoPanel(this, scenes.canvas, this.propId);
  }
}
