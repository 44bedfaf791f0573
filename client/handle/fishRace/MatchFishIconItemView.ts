import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';

/** A prop with its count, both set before it loads. Without them it is the prefab's coin. */
export class MatchFishIconItemView extends ResourceKeepComponent {
  p_icon = bind(Sprite);
  p_count = bind(Label);
  itemId = 0;
  count = 0;

  override onLoad(): void {
    if (this.itemId !== 0) void BackpackManager.setSpriteFrameForItemId(this, this.itemId, this.p_icon);
    this.p_count.string = this.count === 0 ? '' : `${this.count}`;
  }
}
