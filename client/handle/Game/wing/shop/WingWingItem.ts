import { GameUtil } from '@game/client/util/GameUtil';
import { bind, bindAll, Node, Sprite } from '@game/engine';
import { type MallEntry, WingConstantVals } from '../WingConstanVals';
import { WingUtil } from '../WingUtil';
import { cannonWingCommonFunc, gearIdOf } from './cannonWingCommonFunc';
import { GearItem } from './GearItem';

/** A wing in the list of the wing tab or of the exchange tab. */
export class WingWingItem extends GearItem {
  p_wingIcon = bind(Node);
  /** In the order of `buyTypeList`. */
  p_btnAry = bindAll(Node);
  p_btnBuyIcon = bind(Sprite);
  p_btnVip = bind(Sprite);

  protected showGear(entry: MallEntry): void {
    const price = { icon: this.p_btnBuyIcon, amount: this.p_btnPrice };
    cannonWingCommonFunc.switchBtn(this, entry, this.p_btnAry, this.p_btnVip, price);
    void WingUtil.getNewShowWingNodeInMall(this, GameUtil.subWingId(gearIdOf(entry)), this.p_wingIcon, this);
    void this.loadSpriteFrame(WingConstantVals.getWingNamePath(entry.image), this.p_name);
  }
}
