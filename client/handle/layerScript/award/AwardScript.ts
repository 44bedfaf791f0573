import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';

/** A cell with one prop's icon, count and name. Its fields are set before it is added. */
export class AwardScript extends ResourceKeepComponent {
  countLabel = bind(Label);
  itemSprite = bind(Sprite);
  p_propName = bind(Label);
  itemId = 0;
  /** The amount, in display units. */
  count = 0;

  override onLoad(): void {
    this.countLabel.string = String(this.count);
    this.p_propName.string = BackpackManager.getPropNameForId(this.itemId);
    void BackpackManager.setSpriteFrameForItemId(this, this.itemId, this.itemSprite);
  }
}
