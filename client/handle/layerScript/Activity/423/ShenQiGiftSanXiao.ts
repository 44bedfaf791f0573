/*
 * Sells one gift pack of activity 423. Loading asks for the main page, and the answer fills the
 * countdown, the artifact, the award cells and the buy button. That answer is also kept, because a
 * tap on the button needs its pack id. A completed purchase closes the view.
 */
import { SQConstanVals } from '@game/client/handle/layerScript/shenQi/ShenQiConstanvals';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { countDown } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type SxxlMainPageRes } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';
import { leftTimeText } from './leftTimeText';

const FIGURE = { pos: { x: 21, y: -12 }, scale: 0.75 };

/** A pack beside the artifact that it is for. */
export class ShenQiGiftSanXiao extends WebsocketComponent {
  /** Its children are the cells. */
  awards = bind(Node);
  shenQiIcon = bind(Node);
  actTime = bind(Label);
  soldOut = bind(Node);

  /**
   * Unset until the first answer, so a tap before then buys nothing.
   */
  private page?: SxxlMainPageRes;

  override onLoad(): void {
    // The listener goes in before the request, so that the answer finds it.
    this.listen(CmdCode.SXXL_MAIN_PAGE, buildProto.SxxlMainPageRes, this.initView);
    this.sendLoginMsg(CmdCode.SXXL_MAIN_PAGE);
    whenBought(this, this.clickCloseCb);
  }

  clickBuyGift({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    if (this.page) GameUtil.buyTicketPackage(this.page.libaoId, SPECIALSHOPICONPATH.sanxiaoshenqi);
  }

  clickCloseCb(): void {
    closeViews(ViewConstantVals.ACTIVITY_423);
  }

  private initView(page: SxxlMainPageRes): void {
    this.page = page;
    countDown(this, {
      from: page.remainSeconds,
      show: left => (this.actTime.string = `${leftTimeText(left)}后结束`),
    });
    // Only the part after the first underscore is used: a `show` of "1_3" gives artifact 3.
    const [, artifact] = page.show.split('_');
    void SQConstanVals.addSqPreToNode(this, this.shenQiIcon, Number(artifact), FIGURE);
    GameUtil.setAwardIconComponent(this.awards.children, page.awards);
    const button = this.node.get('buyBtnPlus', BuyBtnPlus).setBtnTitle(page.price);
    // An empty pack id means that the pack is sold out. The button is the exact opposite of that
    // sign, so one of the two is visible at a time.
    this.soldOut.active = page.libaoId === '';
    button.node.active = !this.soldOut.active;
  }
}
