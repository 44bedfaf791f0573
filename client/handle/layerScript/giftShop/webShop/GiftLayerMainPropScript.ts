/*
 * Draws one catalogue item as a cell and turns a click on it into the global GIFTEXCHANGEITEMCLICK
 * event. The event carries a PickedItem, and WebShopView listens for it to open the order panel,
 * so the cell needs no reference to its view.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import type { ShopItem } from '@game/common/data/giftShop';
import { bind, events, Label, log, Sprite } from '@game/engine';

/** The shop item that the player wants to order. */
export interface PickedItem {
  imgUrl?: string;
  name?: string;
  daoju_id?: ShopItem['daoju_id'];
  typeID?: ShopItem['typeid'];
  propID?: ShopItem['id'];
  propCnt?: ShopItem['shopspend'];
}

/** A cell of the web shop's catalogue. */
export class GiftLayerMainPropScript extends ResourceKeepComponent {
  iconSp = bind(Sprite);
  nameLab = bind(Label);
  cntLab = bind(Label);

  private picked: PickedItem = {};

  async show(item: ShopItem, bigImgUrl: string): Promise<void> {
    // Set before the picture is awaited, so a click during loading already sends this item. imgUrl
    // comes after the spread because the caller's choice of picture must replace the big_img that
    // pick puts there.
    this.picked = { ...pick(item), imgUrl: bigImgUrl, propCnt: item.shopspend };
    this.nameLab.string = item.shopname;
    this.cntLab.string = `${item.shopspend}`;
    const picture = await ResourceLoadUtil.loadSpriteFrameRemote(item.small_img ?? '', this.iconSp);
    if (!picture) log.warn(`not find img: ${item.shopname}`);
  }

  onClickProp(): void {
    events.emit(ConstantVals.GIFTEXCHANGEITEMCLICK, this.picked);
  }
}

export function pick({ big_img, shopname, daoju_id, typeid, id }: ShopItem): PickedItem {
  return { imgUrl: big_img, name: shopname, daoju_id, typeID: typeid, propID: id };
}

declare module '@game/engine' {
  interface GlobalEvents {
    GIFTEXCHANGEITEMCLICK: [PickedItem];
  }
}
