/*
 * Shows one item of the trial shop and asks the player before it is bought. The shop writes the
 * fields before `onLoad`, which draws them once; a change of stock therefore needs a new item. A
 * click ends early for a bought item or too few points, and otherwise opens a question whose
 * confirmation calls the shop's `buy`.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { open } from '@game/client/util/shorthands';
import { bind, Label, Node, Sprite } from '@game/engine';
import { describeProp, floatTip } from '../../notices';
import { ShanHaiRichLabelTips, ShanHaiViewConstantVals } from '../../ShanHaiConstanVals';

export class ShanHaiTrialShopItem extends ResourceKeepComponent {
  p_icon = bind(Sprite);
  p_score = bind(Label);
  p_already = bind(Node);
  /** Gives way to `p_already`. */
  p_buyBtn = bind(Node);
  p_costIcon = bind(Sprite);

  /**
   * These defaults only stand until the shop assigns its own values.
   */
  propId = 0;
  costItemId = 0;
  myCostItemCount = 0;
  /** The price. */
  scoreCnt = 0;
  /** Whether the item is bought. */
  state = false;
  /** The shop's, since a new page may take this item's place while the player is still asked. */
  buy = (_propId: number) => {};

  override onLoad(): void {
    this.p_score.string = `x${this.scoreCnt}`;
    this.p_already.active = this.state;
    this.p_buyBtn.active = !this.state;
    void BackpackManager.setSpriteFrameForItemId(this, this.propId, this.p_icon);
    void BackpackManager.setSpriteFrameForItemId(this, this.costItemId, this.p_costIcon);
  }

  onInfoClick(): void {
    describeProp(this, this.propId);
  }

  onClick(): void {
    if (this.state) return;
    // Exactly the price is enough: 40 points buy an item for 40. The count is that of the page the
    // item was built from.
    if (this.myCostItemCount < this.scoreCnt) return floatTip(ShanHaiRichLabelTips.trialTaskByError);
    const [itemName, costName] = [this.propId, this.costItemId].map(id => BackpackManager.getPropNameForId(id));
    open(ShanHaiViewConstantVals.TrailTaskPopUpLayer, {
      tips: ShanHaiRichLabelTips.trialTaskBuyTips(this.scoreCnt, itemName, costName),
      buyTips: true,
      // Nothing is sent before this callback runs, so a player who cancels pays nothing.
      callBack: () => this.buy(this.propId),
    });
  }
}
