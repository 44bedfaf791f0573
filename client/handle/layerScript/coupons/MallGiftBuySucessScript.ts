/*
 * Shows the coupons that have arrived and recommends how to spend them. `onLoad` looks for a
 * waiting purchase that the coupons now cover; failing that, it fetches the charge list and asks
 * for fitting beans. Either way `recommend` stores the choice and reveals the right button, and
 * `onClickRight` carries it out. With no recommendation that part stays hidden.
 */
import { awardText } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, SENDSERVERLOG } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { ChargeList } from '@game/common/data/chargeList';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, Label, Node, Sprite } from '@game/engine';
import { type Recommendation, recommendBeans, recommendPending } from './recommendation';

export interface BoughtCoupons {
  id: number;
  count: number;
  /** Still to pay for the VIP level `nmember`. */
  hmoney: number;
  nmember: number;
}

/**
 * Stands in when the view is opened without data; its `hmoney` of 0 also hides the VIP tip.
 */
const NOTHING_BOUGHT: BoughtCoupons = { id: 0, count: 1, hmoney: 0, nmember: 0 };
const BACKGROUND_REST_MS = 2000;

/** Bought coupons have arrived: offers to finish the purchase that waited for them, or else a pack of beans. */
export class MallGiftBuySucessScript extends WebsocketComponent {
  iconSp = bind(Sprite);
  boughtLab = bind(Label);
  vipTipNode = bind(Node);
  hmoneyLab = bind(Label);
  vipLab = bind(Label);
  bgBtn = bind(Button);
  leftLab = bind(Label);
  /** The recommendation with the right button: hidden while there is none. */
  costNode = bind(Node);
  costIcon = bind(Sprite);
  costNameLab = bind(Label);
  costLab = bind(Label);

  private recommendation?: Recommendation;

  override onLoad(): void {
    this.showBought(PopDataLayer.of(this, ViewConstantVals.MALLGIFTBUYSUCESS).data ?? NOTHING_BOUGHT);
    void GameUtil.onDealBtnStatus(this.bgBtn, BACKGROUND_REST_MS);

    const { giftBuyTempInfo, giftBuySpecialTempInfo } = GameUtil.globalDataInfo;
    // The ordinary purchase has precedence if both are set.
    const pending = giftBuyTempInfo ?? giftBuySpecialTempInfo;
    // Coupons that exactly equal the price are enough. If they fall short even after the top-up,
    // the waiting purchase is passed over and beans are recommended instead.
    if (pending && GameUtil.userInfo.giftCount >= pending.count) this.recommend(recommendPending(pending));
    else void this.recommendFromChargeList();
  }

  override onDestroy(): void {
    // Done on destruction rather than in `onClickClose`, so the lock is released whichever way the
    // view goes.
    GameUtil.setPopViewListDelayUnLock();
  }

  onClickClose(): void {
    // The view for too few coupons may still be open beneath, with a shortage that the top-up has
    // overtaken.
    PopLayerManger.closeView(ViewConstantVals.EXCHANGEGAMEPROPLACK);
    PopDataLayer.of(this).close();
  }

  onClickRight(): void {
    if (!this.recommendation) return;
    const { cid, exchangeCount, doubleCard, call } = this.recommendation;
    // A recommendation with its own `call` does its own sending, so no exchange message goes out
    // from here. The record is cleared first, so that a later top-up doesn't offer the same
    // purchase again.
    if (call) {
      GameUtil.clearGiftSpecialBuyTempInfo();
      call();
    } else GameUtil.sendExchangeGameProp(cid, exchangeCount, doubleCard);
    this.onClickClose();
  }

  private showBought({ id, count, hmoney, nmember }: BoughtCoupons): void {
    void BackpackManager.setSpriteFrameForItemId(this, id, this.iconSp);
    this.boughtLab.string = awardText({ id, count });
    this.hmoneyLab.string = `${hmoney}`;
    this.vipLab.string = `VIP${nmember}`;
    // At 0 nothing is left to pay for the next level, so the tip is hidden.
    this.vipTipNode.active = hmoney > 0;
  }

  private async recommendFromChargeList(): Promise<void> {
    const { data } = await this.fetchLoginData(
      CmdCode.LOGIN_SERVER_GET_CHARGE_LIST,
      buildProto.LoginServerChargeListResp,
      buildProto.LoginServerChargeListReq,
      { channel: `${ConstantVals.channelId}`, version: ConstantVals.version },
    );
    const beans = recommendBeans(parseJson<ChargeList>(data), GameUtil.userInfo.giftCount);
    // The view may have been closed while the list was on its way, and its nodes must not be
    // touched then. Without fitting beans nothing changes on screen.
    if (beans && this.isValid) this.recommend(beans);
  }

  private recommend(recommendation: Recommendation): void {
    // Stored before the button is shown, because `onClickRight` does nothing without it.
    const { cid, name, price, iconPath } = (this.recommendation = recommendation);
    GameUtil.sendServerLog(SENDSERVERLOG.PAYSUCCESSRECOMMEND, JSON.stringify({ cid, name, price, iconPath }));
    this.costNode.active = true;
    this.costNameLab.string = name;
    this.costLab.string = `${price}`;
    if (iconPath) void this.loadSpriteFrame(iconPath, this.costIcon);
    const { CHARGE_DJ_PREFIX, CHARGE_SCORE_PREFIX } = ConstantVals;
    if (cid.includes(CHARGE_DJ_PREFIX) || cid.includes(CHARGE_SCORE_PREFIX)) this.leftLab.string = '确  认';
  }
}
