import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { PropId } from '@game/common/data/props';
import { bind, Label, type Node, type Prefab, Sprite } from '@game/engine';
import { describeProp } from './describeProp';

/** Describes one prop, until the player taps anywhere. It is a plain node on the scene, not a view. */
export class ItemInfoLayerScript extends ResourceKeepComponent {
  itemIcon = bind(Sprite);
  itemName = bind(Label);
  itemType = bind(Label);
  itemLevel = bind(Label);
  itemBind = bind(Label);
  itemDesc = bind(Label);
  itemPrice = bind(Label);
  /** Set it before the panel starts. */
  itemID = 0;

  override start(): void {
    const texts = describeProp(BackpackManager.getItemInfoForID(this.itemID));
    this.itemName.string = texts.name;
    this.itemType.string = texts.type;
    this.itemLevel.string = texts.level;
    this.itemBind.string = texts.binding;
    this.itemDesc.string = texts.description;
    this.itemPrice.string = texts.price;
    void BackpackManager.setSpriteFrameForItemId(this, this.itemID, this.itemIcon);
  }

  onClickBG(): void {
    this.node.destroy();
  }
}

/** Describes a prop on top of a view that has the panel's prefab at hand. The score needs no description. */
export function showItemInfo(parent: Node, prefab: Prefab, propId: number): void {
  if (propId !== PropId.SCORE) parent.addChild(prefab.instantiate()).component(ItemInfoLayerScript).itemID = propId;
}

declare module '@game/engine' {
  interface NamedComponents {
    ItemInfoLayerScript: ItemInfoLayerScript;
  }
}
