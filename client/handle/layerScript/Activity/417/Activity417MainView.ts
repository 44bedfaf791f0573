/*
 * Shows the pack with its bonus, price and remaining time, and sells it. The page is asked for on
 * load, and its reply fills the view and starts the countdown. A purchase that was answered closes
 * the view; without an answer the server is asked for the time, and the listener for that reply
 * closes the view if nothing is left.
 */
import { awardCountText } from '@game/client/util/amountText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { countDown } from '@game/client/util/Components/time/countDown';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { addZeor } from '@game/client/util/math/amounts';
import { splitDuration } from '@game/client/util/math/time';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type GuiXiangLibaoPageResp } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';

/** One pack at a discount, for a short time. */
export class Activity417MainView extends WebsocketComponent {
  actTime = bind(Label);
  /** Their children are the cells of the pack and of its bonus. */
  awards = bind(Node);
  sendAwards = bind(Node);
  buyBtn = bind(BuyBtnPlus);
  zhe = bind(Label);
  discount = bind(Node);

  private page?: GuiXiangLibaoPageResp;

  override onLoad(): void {
    // Both listeners stand before the request goes out, so its reply can't be missed.
    this.listen(CmdCode.GUI_XIANG_PAGE, buildProto.GuiXiangLibaoPageResp, this.initView);
    this.listen(CmdCode.GUI_XIANG_TIME, buildProto.GuiXiangTimeResp, ({ showTime }) => {
      if (showTime <= 0) this.clickCloseCb();
    });
    this.sendLoginMsg(CmdCode.GUI_XIANG_PAGE);
  }

  clickBuyCb({ target }: ClickEvent): void {
    const price = this.page?.price.at(0);
    // Until the page has come there is no price, and a click does nothing.
    if (!price) return;
    GameUtil.unMadClick(target);
    void playTurn(this, request(CmdCode.GUI_XIANG_BUY, buildProto.GuiXiangBuyLibaoResp), {
      cost: { ...price, held: GameUtil.userInfo.giftCount, onShort: () => GameUtil.ticketInsufficientTips() },
      // Without a reply, the time that is left tells whether the pack was sold.
      refresh: wasAnswered => (wasAnswered ? this.clickCloseCb() : this.sendLoginMsg(CmdCode.GUI_XIANG_TIME)),
    });
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  private initView(page: GuiXiangLibaoPageResp): void {
    const { showTime, discount, awards, gift, price } = page;
    // Kept for `clickBuyCb`, which takes the price from it.
    this.page = page;
    // A discount of 0 hides the badge.
    this.discount.active = discount > 0;
    this.zhe.string = `${discount}`;
    GameUtil.setAwardIconComponent(this.awards.children, awards, true);
    GameUtil.setAwardIconComponent(this.sendAwards.children, gift, true);
    if (price[0]) this.buyBtn.setBtnIcon(price[0].id).setBtnTitle(awardCountText(price[0].id, price[0].count));
    // Ends at 1, not at 0, and then closes the view.
    countDown(this, {
      from: showTime,
      to: 1,
      show: left => this.showTime(left),
      onEnd: () => this.clickCloseCb(),
    });
  }

  private showTime(seconds: number): void {
    // Seconds are dropped: 3725 reads 01小时02分, and the last minute reads 00小时00分.
    const { h, m } = splitDuration(seconds);
    this.actTime.string = `温馨提示:${addZeor(h)}小时${addZeor(m)}分后结束`;
  }
}
