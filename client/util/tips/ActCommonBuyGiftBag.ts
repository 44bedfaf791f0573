import { bind, Node, Prefab } from '@game/engine';
import { TextTip } from './TextTip';

export interface PackItem {
  id: number;
  count: number;
}

/** Asks whether to buy a pack, and lists what is in it. */
export class ActCommonBuyGiftBag extends TextTip {
  itemLayNode = bind(Node);
  itemPre = bind(Prefab);

  onShowItem(items: readonly PackItem[]): void {
    for (const { id, count } of items) {
      const cell = this.itemLayNode.addChild(this.itemPre.instantiate());
      cell.getComponent('PropFrameScript')?.onSetProp(id, count);
    }
  }

  protected override close(): void {
    this.onRemoveSelf();
  }
}
