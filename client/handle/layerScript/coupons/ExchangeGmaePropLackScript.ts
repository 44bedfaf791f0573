/*
 * Shows what a purchase costs in coupons and which coupon pack to buy for money. `onLoad` picks
 * the pack, fills the labels and puts the waiting purchase aside in `GameUtil`, where
 * `MallGiftBuySucessScript` looks for one once coupons have arrived. The pay button buys the
 * coupon pack only; the wanted goods are left for that later view.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getCouponPacks } from '@game/client/util/gameutil/packs';
import type { Goods } from '@game/client/util/gameutil/purchase';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import type { TicketMallGoodsInfo } from '@game/common/proto';
import { bind, Button, Label, Sprite } from '@game/engine';
import { aboutCoupons, iconPathOf, payWithMoney, propNameOf, timesCount } from './goods';

/** Goods that the coupons don't pay for. Here `giftCount` is the price of all their packs together. */
export type Shortage = Goods & { giftCount: number };

/** The first pack that makes up for what is missing, or else the last. */
function proposeCouponPack(needed: number): TicketMallGoodsInfo | undefined {
  const owned = GameUtil.userInfo.giftCount;
  const shortfall = needed > owned ? needed - owned : owned;
  const packs = getCouponPacks();
  // With 150 coupons owned and 300 needed, 150 are missing, and the first pack in the list with at
  // least 150 is taken. If 9000 are missing and no pack reaches that, the last one is proposed. An
  // empty list gives undefined.
  return packs.find(({ count }) => count >= shortfall) ?? packs.at(-1);
}

function titleOf(goods: Shortage): string {
  // `||` also passes over empty names, so the title then comes from the prop and its count.
  const name = goods.shopName || goods.propName;
  return name ? timesCount(name, goods.exchangeCount) : `${propNameOf(goods)}x${goods.propCount ?? 0}`;
}

/** Too few coupons: proposes a pack of them for money, and remembers the purchase that has to wait. */
export class ExchangeGmaePropLackScript extends WebsocketComponent {
  needLab = bind(Label);
  goodsLab = bind(Label);
  iconSp = bind(Sprite);
  packPriceLab = bind(Label);
  packCountLab = bind(Label);
  totalLab = bind(Label);
  aboutLab = bind(Label);
  payBtn = bind(Button);
  payLab = bind(Label);

  private pack?: TicketMallGoodsInfo;

  override onLoad(): void {
    const goods = PopDataLayer.of(this, ViewConstantVals.EXCHANGEGAMEPROPLACK).data;
    const { cid, giftCount: total, exchangeCount = 1, doubleCard } = goods;
    this.pack = proposeCouponPack(total);
    // Without a pack the labels show 0 and the pay button is disabled below.
    const { price = 0, count = 0 } = this.pack ?? {};
    const title = titleOf(goods);
    const icon = iconPathOf(goods);

    this.needLab.string = `点券x${total}`;
    this.packPriceLab.string = `${price}`;
    this.packCountLab.string = `${count}`;
    this.totalLab.string = `${total}`;
    this.aboutLab.string = aboutCoupons();
    this.payLab.string = `￥${price}bdq`;
    this.payBtn.interactable = this.pack !== undefined;
    this.goodsLab.string = title;
    if (icon) void this.loadSpriteFrame(icon, this.iconSp);
    // Put aside on opening rather than on payment, so that it is also known when the player leaves
    // for the mall and buys another pack there. Goods marked `specialOperation` are not recorded
    // here.
    if (!goods.specialOperation) GameUtil.setGiftBuyTempInfo(cid, price, total, exchangeCount, title, icon, doubleCard);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  onClickMore(): void {
    // Closing leaves the recorded purchase in place.
    this.onClickClose();
    GameUtil.openMallFor(PropId.TICKET);
  }

  onClickPay(): void {
    if (!this.pack) return;
    void GameUtil.onDealBtnStatus(this.payBtn);
    // The `cid` paid for is that of the coupon pack, not that of the waiting goods.
    const { cid, name, price } = this.pack;
    payWithMoney(name, price, cid, ConstantVals.PROPDATA_GIFTID);
  }
}
