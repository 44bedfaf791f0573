/*
 * Adds a cannon's icon, stars and state button to the common row. One button serves all states:
 * the state found for the entry picks the child that is shown and the action number bound to the
 * press, which comes back as text and goes on to GearButtons.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, type ClickEvent, Label, Node, Sprite } from '@game/engine';
import { type MallEntry, type Ownership, WingConstantVals } from '../WingConstanVals';
import { showOnly } from '@game/client/util/Components/showOnly';
import { cannonWingCommonFunc, leadsSomewhere } from './cannonWingCommonFunc';
import { GearItem } from './GearItem';

export class WingCannonItem extends GearItem {
  p_cannonIcon = bind(Sprite);
  p_buyBtnIcon = bind(Sprite);
  p_customDesc = bind(Label);
  starNode = bind(Node);
  starLv = bind(Label);
  /** Its children are its looks: "btn_custom", "btn_inUse", "btn_use" and "btn_buy". */
  stateNode = bind(Button);

  loadName(image: MallEntry['image']): void {
    void this.loadSpriteFrame(WingConstantVals.getCannonNamePath(image), this.p_name);
  }

  loadCannonIcon(image: MallEntry['image'], stage = 1): void {
    void this.loadSpriteFrame(WingConstantVals.getCannonIconPath(image, stage), this.p_cannonIcon);
  }

  clickCannonStateCb(event: ClickEvent, action: string): void {
    this.buttons.act(event, Number(action));
  }

  protected showGear(entry: MallEntry, { canUpgrade, star, cannonStage }: Ownership): void {
    const { showName, index } = cannonWingCommonFunc.showCannonSate(entry, this.p_customDesc);
    // The price is worked out from the entry held by the buttons, which refreshData has set by
    // now.
    this.buttons.showPrice(this, { icon: this.p_buyBtnIcon, amount: this.p_btnPrice, term: this.p_btnTerm });
    showOnly(this.stateNode.node, showName);
    // The button can be pressed only when its action leads somewhere, so some looks serve as plain
    // labels.
    this.stateNode.interactable = leadsSomewhere(index);
    // Bound anew at each refresh, because a reused row may now stand for a cannon in another
    // state.
    GameUtil.setButtonClickEvent<WingCannonItem>(this.stateNode, this, 'clickCannonStateCb', String(index));
    this.starNode.active = canUpgrade;
    // Written even while the stars are hidden, so the label does not keep another cannon's number.
    this.starLv.string = String(star);
    this.loadCannonIcon(entry.image, cannonStage);
    this.loadName(entry.image);
  }
}
