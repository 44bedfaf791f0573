/*
 * Shows a prop's picture and count, and opens its info panel on a click. `hold` has to run before
 * `onLoad`, which reads the id and count once; a later `hold` would change what the click opens,
 * but not the picture.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/data/props';
import { bind, Label, scenes, Sprite } from '@game/engine';

/** A prop with its count. It is told which before it loads. */
export class RichManPropView extends ResourceKeepComponent {
  p_sp = bind(Sprite);
  p_count = bind(Label);

  itemId = 0;
  itemCount = 0;

  override onLoad(): void {
    void BackpackManager.setSpriteFrameForItemId(this, this.itemId, this.p_sp);
    // A count of 0 leaves the label's text as it was.
    if (this.itemCount > 0) this.p_count.string = `x${awardCountText(this.itemId, this.itemCount)}`;
  }

  hold({ id, count }: Award): this {
    this.itemId = id;
    this.itemCount = count;
    return this;
  }

  onClick(): void {
    if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.itemId);
  }
}
