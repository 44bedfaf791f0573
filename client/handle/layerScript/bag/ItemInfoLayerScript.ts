import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { bind, Label, Sprite } from '@game/engine';

const TYPE_NAMES = ['道具', '材料', '其他', '其他'];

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
    const prop = BackpackManager.getItemInfoForID(this.itemID);
    const price = MathUtil.getNumStrKeepPointTwo(prop.nSellPrice * PropmultManager.MultRate);
    this.itemName.string = prop.sName;
    this.itemType.string = TYPE_NAMES[prop.nType] ?? '';
    this.itemLevel.string = `${prop.nItemLevel}级`;
    this.itemBind.string = prop.nBinding === 0 ? '(绑定)' : '(未绑定)';
    this.itemDesc.string = prop.sDesc;
    this.itemPrice.string = prop.nSell === 0 ? '无法丢弃' : `${price} ${ConstantVals.SCORE_NAME}`;
    void BackpackManager.setSpriteFrameForItemId(this, this.itemID, this.itemIcon);
  }

  onClickBG(): void {
    this.node.destroy();
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    ItemInfoLayerScript: ItemInfoLayerScript;
  }
}
