/*
 * Adds spacing, the count and the price to what the base cell shows, and reports a touch by goods
 * id alone; `Activity327Main` decides whether the cart has room.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, events, Label } from '@game/engine';
import { Activity327NotifyEvent } from './Activity327ConstanVals';
import { GoodsCell } from './GoodsCell';

/** Goods on the shelf. A touch puts them into the cart. */
export class Activity327ShopItem extends GoodsCell {
  p_numLb = bind(Label);

  override refreshInfo(): void {
    super.refreshInfo();
    // For the score the base class has already put the count into the name.
    if (!this.isScore) {
      this.p_nameLb.string = GameUtil.addStrSpace(this.p_nameLb.string);
      this.p_numLb.string = GameUtil.addStrSpace(this.countText);
    }
    this.p_priceLb.string = `${this.shopPrice}点券`;
  }

  onClick(): void {
    events.emit(Activity327NotifyEvent.ACTIVITY327_ADDSHOPPINGCART, this.shopId);
  }
}
