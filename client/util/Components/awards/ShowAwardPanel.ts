/*
 * Keeps a list of award cells under `p_lyNode`, made from a prefab. `setDataB` always replaces the
 * cells, while `setData` leaves a filled panel alone, even if the awards differ. Taps only show or
 * hide the node, so the cells outlast a closing.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import type { Award } from '@game/common/proto';
import { bind, Label, Node, Prefab, Sprite } from '@game/engine';

/** A pop-over that lists awards, and goes at a tap. */
export class ShowAwardPanel extends ResourceKeepComponent {
  p_lyNode = bind(Node);
  /** A cell with "icon" and "cnt". */
  p_awardIcon = bind(Prefab);

  /** Fills the panel only while it is empty. */
  setData(awards: readonly Award[]): void {
    if (!this.p_lyNode.children.some(cell => cell.isValid)) this.setDataB(awards);
  }

  setDataB(awards: readonly Award[]): void {
    this.cleanAwards();
    for (const { id, count } of awards) {
      const cell = this.p_lyNode.addChild(this.p_awardIcon.instantiate());
      // Not awaited: the count is written at once, whether or not the icon is there.
      void BackpackManager.setSpriteFrameForItemId(this, id, cell.get('icon', Sprite), true);
      cell.get('cnt', Label).string = awardCountText(id, count);
    }
  }

  cleanAwards(): void {
    // Walks a copy, because `removeFromParent` takes cells out of the list during the loop.
    for (const cell of this.p_lyNode.children.slice()) {
      cell.destroy();
      cell.removeFromParent();
    }
  }

  onClickShow(): void {
    this.node.active = true;
  }

  onClick(): void {
    this.node.active = false;
  }
}
