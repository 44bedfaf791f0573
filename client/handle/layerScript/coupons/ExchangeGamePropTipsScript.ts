/*
 * Confirms a purchase with coupons and then either sends it or hands it to the view for too few
 * coupons. `onLoad` fills the labels and, for goods whose `cid` contains the score prefix, asks
 * the server for a double card; the answer decides which of two buttons appears. Both buying
 * buttons end in `buy`, which compares the total price with the player's coupons.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Goods } from '@game/client/util/gameutil/purchase';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type TicketMallDoubleScoreRes } from '@game/common/proto';
import { bind, Label, Node, Sprite } from '@game/engine';
import { goodsNameOf, iconPathOf, propNameOf, timesCount } from './goods';

/** Asks whether to buy a pack with coupons. Every button closes it at once, so none can be pressed twice. */
export class ExchangeGamePropTipsScript extends WebsocketComponent {
  priceLab = bind(Label);
  goodsLab = bind(Label);
  iconSp = bind(Sprite);
  cancelBtn = bind(Node);
  doubleBtn = bind(Node);

  private doubleCard = 0;

  private get goods(): Goods {
    return PopDataLayer.of(this, ViewConstantVals.EXCHANGEGAMEPROPTIPS).data;
  }

  /**
   * Price of one pack times the number of packs: 50 coupons and 2 packs give 100. A missing price
   * counts as 0 and a missing number as 1.
   */
  private get totalCoupons(): number {
    const { giftCount = 0, exchangeCount = 1 } = this.goods;
    return giftCount * exchangeCount;
  }

  override onLoad(): void {
    const { goods } = this;
    const { cid, exchangeCount, propCount = 0 } = goods;
    const name = goodsNameOf(goods);
    const icon = iconPathOf(goods);
    this.priceLab.string = `${this.totalCoupons}点券`;
    this.goodsLab.string = name
      ? timesCount(name, exchangeCount)
      : `x${GameUtil.formatNumberThousands(propCount)}${propNameOf(goods)}`;
    if (icon) void this.loadSpriteFrame(icon, this.iconSp);

    this.listen(CmdCode.QUERY_DOUBLE_ITEM_INFO, buildProto.TicketMallDoubleScoreRes, this.offerDoubleCard);
    // The answer tells which of two buttons has their common place: one that cancels must not turn into one that buys.
    this.cancelBtn.active = !cid.includes(ConstantVals.CHARGE_SCORE_PREFIX);
    if (!this.cancelBtn.active)
      this.sendLoginMsg(CmdCode.QUERY_DOUBLE_ITEM_INFO, buildProto.TicketMallDoubleScoreReq, { cid });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  onClickPay(): void {
    this.buy();
  }

  onClickDouble(): void {
    this.buy(this.doubleCard);
  }

  /**
   * An `itemId` of 0 means that there is no card, and brings the cancel button back.
   */
  private offerDoubleCard({ itemId }: TicketMallDoubleScoreRes): void {
    this.doubleCard = itemId;
    this.cancelBtn.active = itemId === 0;
    this.doubleBtn.active = itemId !== 0;
  }

  private buy(doubleCard?: number): void {
    // The goods are read from the layer's data, so they are taken before the layer is closed.
    const { goods, totalCoupons } = this;
    this.onClickClose();
    if (GameUtil.userInfo.giftCount >= totalCoupons) return exchange(goods, doubleCard);
    // From here on `giftCount` is the total and no longer the price of one pack, so the next view
    // must not multiply it again. The chosen card travels along to be used after the top-up.
    const shortage = { ...goods, doubleCard, giftCount: totalCoupons, propName: goodsNameOf(goods) };
    void PopLayerManger.popView(ViewConstantVals.EXCHANGEGAMEPROPLACK, shortage);
  }
}

function exchange(
  { cid, exchangeCount = 1, specialOperation, okCallBack, callBack }: Goods,
  doubleCard?: number,
): void {
  // Once it is made, a later top-up must not offer this purchase again.
  if (specialOperation) GameUtil.clearGiftSpecialBuyTempInfo();
  // `okCallBack` replaces the sending: neither the exchange message nor `callBack` follows.
  if (okCallBack) return okCallBack();
  GameUtil.sendExchangeGameProp(cid, exchangeCount, doubleCard);
  // Runs right after the message is sent, without waiting for the server's answer.
  callBack?.();
}
