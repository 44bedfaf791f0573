import { bind, Label, Node, Prefab, Sprite } from '@game/engine';
import { getNumStrKeepPointTwo } from '../math/amounts';
import { PropmultManager } from '../PropmultManager';
import { services } from '../services';
import { TextTip } from './TextTip';

export interface PackItem {
  id: number;
  count: number;
}

/** Asks whether to buy a pack, and lists what is in it. */
export class ActCommonBuyGiftBag extends TextTip {
  itemLayNode = bind(Node);
  /** A cell with an "icon" and a "cnt". */
  itemPre = bind(Prefab);

  onShowItem(items: readonly PackItem[]): void {
    for (const { id, count } of items) {
      const cell = this.itemLayNode.addChild(this.itemPre.instantiate());
      const amount = getNumStrKeepPointTwo(count * PropmultManager.getPropMultByID(id));
      services.GameUtil.setPropSpAndCount(this, cell.get('icon', Sprite), cell.get('cnt', Label), id, `x${amount}`);
    }
  }

  protected override close(): void {
    this.onRemoveSelf();
  }
}
