import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, Label, Node, Sprite } from '@game/engine';
import { type MallEntry, type Ownership, WingConstantVals } from '../WingConstanVals';
import { cannonWingCommonFunc, showOnly } from './cannonWingCommonFunc';
import { GearItem } from './GearItem';

export class WingCannonItem extends GearItem {
  p_cannonIcon = bind(Sprite);
  p_buyBtnIcon = bind(Sprite);
  p_customDesc = bind(Label);
  starNode = bind(Node);
  starLv = bind(Label);
  /** Its children are its looks: "btn_custom", "btn_inUse", "btn_use" and "btn_buy". */
  stateNode = bind(Button);

  protected showGear(entry: MallEntry, { canUpgrade, star, cannonStage }: Ownership): void {
    const price = { icon: this.p_buyBtnIcon, amount: this.p_btnPrice };
    const { showName, index } = cannonWingCommonFunc.showCannonSate(this, entry, this.p_customDesc, price);
    showOnly(this.stateNode.node, showName);
    GameUtil.setButtonClickEvent<WingCannonItem>(this.stateNode, this, 'onClickState', String(index));
    this.starNode.active = canUpgrade;
    this.starLv.string = String(star);
    void this.loadSpriteFrame(WingConstantVals.getCannonIconPath(entry.image, cannonStage), this.p_cannonIcon);
    void this.loadSpriteFrame(WingConstantVals.getCannonNamePath(entry.image), this.p_name);
  }
}
