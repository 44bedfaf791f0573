/*
 * Fills a popup with the icon, name and count of one composed prop and destroys it on closing.
 * ComposeLayerScript calls show right after adding it, with the first prop that the answer lists.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Award } from '@game/common/data/props';
import { bind, Label, Sprite } from '@game/engine';

/** Shows what has been composed. */
export class SuccessComposeScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  nameLab = bind(Label);
  cntLab = bind(Label);

  show({ id, name, count }: Award & { name: string }): void {
    this.nameLab.string = name;
    this.cntLab.string = awardCountText(id, count);
    void BackpackManager.setSpriteFrameForItemId(this, id, this.iconSp);
  }

  onCloseSure(): void {
    this.node.destroy();
  }
}
