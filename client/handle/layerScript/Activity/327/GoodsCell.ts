/*
 * Holds what shelf and cart cells share. `show` copies the goods into the fields and then calls
 * `refreshInfo`, which fills the name and the icon. Subclasses override that method and call the
 * base first, because they rework the name it has set.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { DoubleElevenGoods } from '@game/common/proto';
import { bind, Label, Sprite } from '@game/engine';

/** One of the shop's goods, on the shelf or in the cart. */
export abstract class GoodsCell extends ResourceKeepComponent {
  p_nameLb = bind(Label);
  p_iconSp = bind(Sprite);
  p_priceLb = bind(Label);
  shopId = 1;
  propId = -1;
  propCount = 0;
  shopPrice = 0;

  protected get isScore(): boolean {
    return this.propId === ConstantVals.PROPDATA_LUCKYSCORE;
  }

  protected get countText(): string {
    return awardCountText(this.propId, this.propCount);
  }

  show({ id, itemId, itemCount, tprice }: DoubleElevenGoods): void {
    // The fields are set before the refresh, which reads them and not the message.
    Object.assign(this, { shopId: id, propId: itemId, propCount: itemCount, shopPrice: tprice });
    this.refreshInfo();
  }

  refreshInfo(): void {
    const name = BackpackManager.getPropNameForId(this.propId);
    // The score has its amount in front of the name, in one label. Other goods get the bare name,
    // and the subclass chooses whether to show a count.
    this.p_nameLb.string = this.isScore ? `${this.countText}${name}` : name;
    void BackpackManager.setSpriteFrameForItemId(this, this.propId, this.p_iconSp);
  }
}
