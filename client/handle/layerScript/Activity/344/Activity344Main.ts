/*
 * Shows one crit gift at a time, lets the player raise its multiple and then buy it, and lists
 * tasks to claim. A crit, a purchase or a claim ends by asking for the page again, and the
 * listener in `onLoad` redraws the view from the answer. `_pageIndex` decides which gift the
 * labels, the crit and the purchase refer to, so it has to move together with the page view. After
 * an answered purchase the next page also turns to a later gift.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { TaskItemC } from '@game/client/util/Components/rows/TaskItemC';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { getAwardAllScore } from '@game/client/util/gameutil/awards';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type XingYunBbbLiBao, type XingYunBbbPageResp } from '@game/common/proto';
import {
  Animation,
  bind,
  bindAll,
  Button,
  Font,
  Label,
  List,
  Node,
  PageView,
  RichText,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { payWithCoupons } from '../kit/payWithCoupons';
import { crit, mostBeansText, purchase, taskAward } from './Activity344Data';

/** The crit gifts with a page to each, and the tasks beside them. Here a gift is sold only after its first crit. */
export class Activity344Main extends WebsocketComponent {
  p_time = bind(Label);
  p_maxBomScoreLb = bind(Label);
  p_currentGiftScoreLb = bind(Label);
  p_upLb = bind(Label);
  p_upSpAry = bindAll(Sprite);
  /** The lit marks, and then as many dark ones. */
  p_upSpfAry = bindAll(SpriteFrame);
  p_bomLb = bind(Label);
  p_dayBomCntLb = bind(Label);
  p_dayBomCntRichLb = bind(RichText);
  p_gfitNameSp = bind(Sprite);
  /**
   * In the order of the gifts, as `_pageIndex` picks from it.
   */
  p_giftNameSpfAry = bindAll(SpriteFrame);
  /** A `BuyBtn`, beside the mark "yigoumai". */
  p_btnPrice = bind(Node);
  p_pageView = bind(PageView);
  p_taskList = bind(List);
  p_critBtn = bind(Button);
  p_upAnim = bind(Animation);
  p_critBtnAnimNode = bind(Node);
  p_tipsLb = bind(Label);
  /** The price's font while the gift is on sale, and the one before. */
  p_font = bindAll(Font);

  private _pageIndex = 0;
  /**
   * The last index, not the number of pages: from 0 the left arrow goes to 2, and from 2 the right
   * arrow goes to 0.
   */
  private readonly _pageIndexMax = 2;
  private _data?: XingYunBbbPageResp;
  /**
   * Set by `buy` and used up by the next page that arrives, so that a page asked for after a crit
   * or a claim leaves the player where they are.
   */
  private _buySucessRefresh = false;
  private _firstBuyGift = true;

  override onLoad(): void {
    this.listen(CmdCode.XING_YUN_BBB_PAGE, buildProto.XingYunBbbPageResp, page => {
      this._data = page;
      // Has to come before `refreshData`, which draws the gift that `_pageIndex` points at by
      // then.
      this.getNextBuyGift();
      this.refreshData(page);
    });
    this.askPage();
  }

  onClickLeft(): void {
    this.turnTo(this._pageIndex > 0 ? this._pageIndex - 1 : this._pageIndexMax);
  }

  onClickRight(): void {
    this.turnTo(this._pageIndex < this._pageIndexMax ? this._pageIndex + 1 : 0);
  }

  onPageEvent({ currentPage }: PageView): void {
    // The arrows set `_pageIndex` before they scroll, so an event for the page they chose stops
    // here and nothing is drawn twice.
    if (currentPage === this._pageIndex) return;
    this._pageIndex = currentPage;
    this.refreshGiftViewInfo();
  }

  onCritClick(): void {
    if (!this.gift) return;
    void playTurn(this, crit(this.gift.libaoId), {
      show: () => this.p_upAnim.play(),
      refresh: () => this.askPage(),
    });
  }

  onClickBuy(): void {
    const pack = this.gift && GameUtil.getGiftPackPropInfo(this.gift.libaoId);
    if (!pack) return;
    const picture = `fish/activity/344/textures/baoxiang${this._pageIndex}`;
    // The pack is fixed at the click, so turning the page before the payment is confirmed does not
    // change what is bought.
    payWithCoupons(this, pack, picture, () => void this.buy(pack.cid));
  }

  onClickRule(): void {
    open(ViewConstantVals.RULE1, { str: this._data?.playRule ?? '' });
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  taskListCall(row: Node, index: number): void {
    // Rows exist only once `refreshData` has set their number, and `_data` is filled before that.
    const { task, awardCount, doneCount, maxCount } = this._data!.taskList[index];
    row.get('jiaobiao').active = awardCount > 0;
    row.get('jiaobiao').children[0].component(Label).string = `${awardCount}`;
    row.get('label', Label).string = `已完成${doneCount}/${maxCount}`;
    // The row gets an empty award list, because the corner mark above already gives the number.
    if (task) row.component(TaskItemC).setDataByProto({ ...task, awards: [] }, index, () => this.claim(task.taskId));
  }

  /**
   * Undefined before the first page, and where the server lists fewer gifts than there are pages.
   * The crit, the purchase and the drawing all stop in that case.
   */
  private get gift(): XingYunBbbLiBao | undefined {
    return this._data?.liBaoList.at(this._pageIndex);
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.XING_YUN_BBB_PAGE);
  }

  private async buy(liBaoId: string): Promise<void> {
    await playTurn(this, purchase(liBaoId), {
      refresh: wasAnswered => {
        // Without an answer the flag stays false, and the page asked for next does not turn away
        // from the gift.
        this._buySucessRefresh = wasAnswered;
        this.askPage();
      },
    });
  }

  private claim(taskId: number): void {
    void playTurn(this, taskAward(taskId), {
      refresh: () => this.askPage(),
    });
  }

  private turnTo(page: number): void {
    if (!this._data) return;
    this._pageIndex = page;
    this.p_pageView.scrollToPage(page);
    this.refreshGiftViewInfo();
  }

  /** At first, and after a purchase, turns to the next gift that is still for sale. */
  private getNextBuyGift(): void {
    if (!this._firstBuyGift && !this._buySucessRefresh) return;
    // The search starts behind the gift just bought: after gift 0 at 1, after gift 2 at 0 again.
    // On opening it starts at 0.
    const next = this._firstBuyGift || this._pageIndex === this._pageIndexMax ? 0 : this._pageIndex + 1;
    const found = this._data!.liBaoList.findIndex(({ buyStatus }, index) => index >= next && !buyStatus);
    // Both flags are cleared before the early return. Otherwise, with nothing found, a later page
    // that follows a mere crit could still turn.
    this._buySucessRefresh = this._firstBuyGift = false;
    if (found < 0) return;
    this._pageIndex = found;
    this.p_pageView.scrollToPage(found);
  }

  private refreshData({ actTime, leftCritTimes, taskList }: XingYunBbbPageResp): void {
    this.p_time.string = actTime;
    this.p_dayBomCntLb.string = `今日剩余暴击次数:${leftCritTimes}次`;
    this.refreshGiftViewInfo();
    this.p_taskList.numItems = taskList.length;
  }

  private refreshGiftViewInfo(): void {
    if (!this.gift) return;
    const { libaoId, currMulti, maxScore, maxCritTimes, nowCritTimes, buyStatus } = this.gift;
    const beans = getAwardAllScore(GameUtil.getGiftPackPropInfo(libaoId)?.awards ?? []) * PropmultManager.MultRate;
    // The beans below are worked out from this rounded text, so they match the multiple on show:
    // 60000 beans at "1.5" make 90000.
    const multiple = currMulti.toFixed(1);
    const critsLeft = maxCritTimes - nowCritTimes;
    this.showPrice(this.gift);
    this.setUpSpLightOrBlack(currMulti > 1);
    this.p_upLb.string = this.p_bomLb.string = multiple;
    this.p_gfitNameSp.spriteFrame = this.p_giftNameSpfAry[this._pageIndex];
    this.p_currentGiftScoreLb.string = getNumStrKeepPointTwo(Math.round(beans * Number(multiple)));
    this.p_maxBomScoreLb.string = mostBeansText(maxScore);
    this.p_dayBomCntRichLb.string = `<color=#c65d32>该礼包今日还可暴击<color=#ff0000>${critsLeft}次</c>`;
    // A bought gift takes no more crits, even when some are left for today.
    this.refreshCritBtn(critsLeft > 0 && !buyStatus);
  }

  /**
   * A gift is on sale after a crit today or with a multiple above 1. With no crit today, a
   * multiple of 1.5 is enough, and a multiple of 1 is not.
   */
  private showPrice({ libaoId, nowCritTimes, currMulti, buyStatus }: XingYunBbbLiBao): void {
    // The crits are counted by the day, and the multiple stays.
    const isOnSale = nowCritTimes > 0 || currMulti > 1;
    this.p_tipsLb.string = isOnSale ? '购买后不可再暴击' : '至少暴击一次后可购买';
    this.p_btnPrice.component(Button).interactable = isOnSale;
    this.p_btnPrice.get('ly/quan', Sprite).grey = !isOnSale;
    this.p_btnPrice.get('ly/lb', Label).font = this.p_font[isOnSale ? 0 : 1];
    // `buyStatus` serves as the number bought out of one, so 1 means that the gift is sold.
    this.p_btnPrice.component(BuyBtn).setData({
      dj: libaoId,
      currentBuyCnt: buyStatus,
      maxBuyCnt: 1,
      btn: this.p_btnPrice,
      ygm: this.p_btnPrice.parent!.get('yigoumai'),
      // The button's own purchase would leave out the multiple.
      call: () => this.onClickBuy(),
    });
  }

  private setUpSpLightOrBlack(isLit: boolean): void {
    // With three marks, frames 0 to 2 are the lit ones and 3 to 5 the dark ones, so there must be
    // twice as many frames as marks.
    const first = isLit ? 0 : this.p_upSpAry.length;
    this.p_upSpAry.forEach((mark, index) => (mark.spriteFrame = this.p_upSpfAry[first + index]));
  }

  private refreshCritBtn(canCrit: boolean): void {
    this.p_critBtn.interactable = this.p_critBtnAnimNode.active = canCrit;
  }
}
