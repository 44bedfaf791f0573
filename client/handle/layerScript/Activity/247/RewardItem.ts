/*
 * Adds an icon, its scale, a title and a step label to the state button it extends. They are
 * setters without getters: assigning draws at once, and reading one back gives undefined.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';
import { RewardSprite } from './RewardSprite';

/** A step on the track of points. */
export class RewardItem extends RewardSprite {
  spr_icon = bind(Sprite);
  lb_title = bind(Label);
  lb_step = bind(Label);

  set itemid(id: number) {
    void BackpackManager.setSpriteFrameForItemId(this, id, this.spr_icon);
  }

  set itemscale(scale: number) {
    this.spr_icon.node.scale = scale;
  }

  set title(text: string) {
    this.lb_title.string = text;
  }

  set step(text: string) {
    this.lb_step.string = text;
  }
}
