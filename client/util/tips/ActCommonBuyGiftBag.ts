import { bind, type Component, Node, Prefab } from '@game/engine';
import { TextTip } from './TextTip';

export interface PackItem {
  id: number;
  count: number;
}

type PropCell = Component & { onSetProp(id: number, count: number): unknown };

/** Asks whether to buy a pack, and lists what is in it. */
export class ActCommonBuyGiftBag extends TextTip {
  itemLayNode = bind(Node);
  itemPre = bind(Prefab);

  onShowItem(items: readonly PackItem[]): void {
    for (const { id, count } of items) {
      // By name: the cell stands on `GameUtil`, which stands on the tips.
      this.itemLayNode
        .addChild(this.itemPre.instantiate())
        .getComponent<PropCell>('PropFrameScript')
        ?.onSetProp(id, count);
    }
  }

  protected override close(): void {
    this.onRemoveSelf();
  }
}
