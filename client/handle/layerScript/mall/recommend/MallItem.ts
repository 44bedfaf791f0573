import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Button, Label, Node, Sprite } from '@game/engine';
import { payWithMoney } from '../../coupons/goods';
import { sell } from '../selling';

const PRICE_FONT_SIZE = 60;

/** What the recommendation mall's two kinds of item share: a name, a picture and a price on a button. */
export abstract class MallItem extends ResourceKeepComponent {
  nameLab = bind(Label);
  priceLab = bind(Label);
  iconSp = bind(Sprite);
  itemBtn = bind(Button);
  p_giftIconNode = bind(Node);

  protected cid = '';
  protected price = 5;
  /** The order's title. */
  protected priceDec = '50,000幸运豆';

  protected showPrice(cid: string, price: number): void {
    const platform = PlatformAPI.instance;
    const costsCoupons = GameUtil.getIsGiftCharge(cid);
    this.cid = cid;
    this.price = price;
    this.priceLab.string = platform.setDollarFlag(platform.conversionMoney(price), costsCoupons);
    platform.setLabelInfo(this.priceLab, PRICE_FONT_SIZE);
    this.p_giftIconNode.active = costsCoupons;
  }

  /** `ordered` is what an order for money names: the pack and its prop, or nothing for plain beans. */
  protected buy(
    looks: { propId?: number; image?: string; shopName?: string },
    ordered: [cid?: string, propId?: number],
    needVip = 0,
  ): void {
    void GameUtil.onDealBtnStatus(this.itemBtn);
    const goods = { cid: this.cid, giftCount: this.price, propName: this.priceDec, ...looks };
    sell(goods, () => payWithMoney(this.priceDec, this.price, ...ordered), needVip);
  }
}
