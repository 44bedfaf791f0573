import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Label, scenes, Sprite } from '@game/engine';

/** An award in an end list. Its prop and count are set before it is added. */
export class BossWarPropIconView extends ResourceKeepComponent {
  p_count = bind(Label);
  p_img = bind(Sprite);

  count = '';
  propId = 0;

  override onLoad(): void {
    this.p_count.string = this.count;
    void BackpackManager.setSpriteFrameForItemId(this, this.propId, this.p_img);
  }

  /** The score has no description, and opens none. */
  click(): void {
    if (scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this.propId);
  }
}
