import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';

/** One prop of the first-charge pack, with its name below. */
export class QzoneFirstChargeItem extends ResourceKeepComponent {
  p_sp = bind(Sprite);
  p_lb = bind(Label);

  updateIconInfo(itemId: number, name: string): void {
    this.p_lb.string = name;
    void BackpackManager.setSpriteFrameForItemId(this, itemId, this.p_sp);
  }
}
