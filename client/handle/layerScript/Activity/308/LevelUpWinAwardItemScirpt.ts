/*
 * Fills an award cell with a price, an icon, and a name with its count. Whoever makes the cell
 * writes money, iconId and iconCount first and then calls setPropInfo; a touch uses the same
 * iconId.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Label, scenes, Sprite } from '@game/engine';

/** Below the middle of its page. */
const Y = -34;

/** The award of one level. */
export class LevelUpWinAwardItemScirpt extends ResourceKeepComponent {
  p_money = bind(Label);
  p_icon = bind(Sprite);
  p_iconName = bind(Label);

  money = 0;
  iconId = 0;
  iconCount = 0;

  override onLoad(): void {
    this.node.y = Y;
  }

  /**
   * Reads the fields as they are at the call, so a later change to them shows only after another
   * call.
   */
  setPropInfo(): void {
    const { iconId, iconCount, money } = this;
    this.p_money.string = `${money}`;
    this.p_iconName.string = `${BackpackManager.getPropNameForId(iconId)}x${awardCountText(iconId, iconCount)}`;
    void BackpackManager.setSpriteFrameForItemId(this, iconId, this.p_icon);
  }

  click(): void {
    // Without a current scene there is nowhere to add the panel, and the touch does nothing.
    if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.iconId);
  }
}
