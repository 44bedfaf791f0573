import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';

/** A prop's icon with a text of the owner's choosing. Unlike `AwardIconComponent` it takes no touches. */
export class PropSlot extends ResourceKeepComponent {
  icon = bind(Sprite);
  count = bind(Label);

  show(propId: number, text: string): void {
    this.count.string = text;
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.icon);
  }
}
