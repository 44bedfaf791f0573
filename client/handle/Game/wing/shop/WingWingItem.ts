/*
 * Draws a wing's row: the price, the one button that fits the player's hold on it, the picture and
 * the name. `showGear` does this for an entry and reads the ownership that the last page reply
 * left in `WingDataMap`.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, Node, Sprite } from '@game/engine';
import { type MallEntry, WingConstantVals } from '../WingConstanVals';
import { WingUtil } from '../WingUtil';
import { cannonWingCommonFunc, gearIdOf } from './cannonWingCommonFunc';
import { GearItem } from './GearItem';

/** A wing in the list of the wing tab. */
export class WingWingItem extends GearItem {
  p_wingIcon = bind(Node);
  /** In the order of `buyTypeList`. */
  p_btnAry = bindAll(Node);
  p_btnBuyIcon = bind(Sprite);
  p_btnVip = bind(Sprite);

  loadName(image: MallEntry['image']): void {
    void this.loadSpriteFrame(WingConstantVals.getWingNamePath(image), this.p_name);
  }

  loadCannonIcon(kind: number): void {
    void WingUtil.getNewShowWingNodeInMall(this, kind, this.p_wingIcon, this);
  }

  protected showGear(entry: MallEntry): void {
    this.buttons.showPrice(this, { icon: this.p_btnBuyIcon, amount: this.p_btnPrice, term: this.p_btnTerm });
    cannonWingCommonFunc.switchBtn(this, entry, this.p_btnAry, this.p_btnVip);
    // The picture goes by the wing itself, so an exchange entry looks the same as its wing on the
    // other tab.
    this.loadCannonIcon(GameUtil.subWingId(gearIdOf(entry)));
    this.loadName(entry.image);
  }
}
