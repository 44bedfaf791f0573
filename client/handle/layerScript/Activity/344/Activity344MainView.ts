/*
 * Shows the gifts side by side, each with its own buy button, and one shared button that shoots at
 * the chosen gift. Each page that arrives fills the cells through `initView` and then goes out as
 * an event, so that an open task view can follow. Shots and purchases run through `playTurn` and
 * end by asking for the page again, so counts and multiples come from the server's answer.
 * `_currentGiftIndex` outlives these refreshes and keeps the aim.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { BuyBtnPlus } from '@game/client/util/Components/buy/BuyBtnPlus';
import { showOnly } from '@game/client/util/Components/showOnly';
import { isCovered, playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type XingYunBbbLiBao, type XingYunBbbPageResp } from '@game/common/proto';
import { act, Animation, bind, Button, type ClickEvent, ease, events, Label, Node } from '@game/engine';
import { Act344Config, crit, type CritTasks, mostBeansText, purchase } from './Activity344Data';

/**
 * `clickBtnCb` compares its text argument with these. CRIT is whatever the other three do not
 * match, so a further code needs its own branch there.
 */
export const MainButton = { CLOSE: '1', TASK: '2', RULE: '3', CRIT: '4' };

const { SubView, Event } = Act344Config;
const PURCHASE_REST_SECONDS = 2;
const FLIGHT_SECONDS = 0.45;

/** The crit gifts: a shot at a gift multiplies its beans, until it is bought. */
export class Activity344MainView extends WebsocketComponent {
  actTime = bind(Label);
  /** The shots that are left. */
  assetsInfo = bind(AwardIconComponent);
  /** A cell for each gift. */
  giftLayout = bind(Node);
  critBtn = bind(Button);
  /** Flies into the chosen gift, where the burst plays. */
  ball = bind(Node);
  burst = bind(Animation);

  private _currentGiftIndex = 0;
  private _data?: XingYunBbbPageResp;

  override onLoad(): void {
    this.listen(CmdCode.XING_YUN_BBB_PAGE, buildProto.XingYunBbbPageResp, page => {
      this.initView(page);
      events.emit(Event.TASK_VIEW, tasksOf(page));
    });
    this.askPage();
  }

  /**
   * Closing works before the first page has come; the other buttons need `_data` and do nothing
   * until then.
   */
  clickBtnCb({ target }: ClickEvent, code: string): void {
    GameUtil.unMadClick(target);
    if (code === MainButton.CLOSE) PopDataLayer.of(this).close();
    else if (!this._data) return;
    else if (code === MainButton.TASK) open(SubView.TASK, tasksOf(this._data));
    else if (code === MainButton.RULE) open(SubView.RULE, this._data.playRule);
    else this.crit(this._data);
  }

  clickGiftBuyCb({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target, PURCHASE_REST_SECONDS);
    // The handler is set by `listCall`, which runs only with a page at hand, and `index` is the
    // list place it passed on as text.
    const { libaoId: liBaoId } = this._data!.liBaoList[Number(index)];
    const pack = GameUtil.getGiftPackPropInfo(liBaoId);
    if (!pack) return;
    const cost = {
      id: ConstantVals.PROPDATA_GIFTID,
      count: pack.price,
      held: GameUtil.userInfo.giftCount,
      onShort: () => GameUtil.ticketInsufficientTips(),
    };
    const buy = () => void playTurn(this, purchase(liBaoId), { cost, refresh: () => this.askPage() });
    // The question is asked only if the cost is covered. Otherwise the purchase goes straight to
    // `playTurn`, which is handed `onShort` along with the cost.
    if (!isCovered(cost)) return buy();
    // The button lies in the cell that is touched to aim at the gift.
    const str = `是否花费${pack.price}${ConstantVals.MONEY_NAME_GIFT}购买${pack.name}？\n购买后不可再暴击`;
    void ResourceLoadUtil.openTipsTwo({ str, okCall: buy });
  }

  clickGiftBtnCb(_event: unknown, index: string): void {
    this.choose(Number(index));
  }

  private initView(page: XingYunBbbPageResp): void {
    this._data = page;
    this.actTime.string = page.actTime;
    this.assetsInfo.setIcon(page.welfareCount?.id, page.leftCritTimes);
    // Cells are matched to gifts by place: with three cells and two gifts, the third cell is
    // hidden.
    this.giftLayout.children.forEach((cell, index) => {
      const gift = page.liBaoList.at(index);
      cell.active = gift !== undefined;
      if (gift) this.listCall(cell, gift, index);
    });
    // Comes last because the crit button depends on the new `_data`: a gift just bought, or out of
    // crits, must switch it off.
    this.choose(this._currentGiftIndex);
  }

  private listCall(cell: Node, gift: XingYunBbbLiBao, index: number): void {
    const { libaoId, buyStatus, maxScore, currMulti, maxCritTimes, nowCritTimes } = gift;
    cell.get('limit/limit_times', Label).string = buyStatus ? '1/1' : '0/1';
    cell.get('totalCoin/coin', Label).string = amountText(GameUtil.getLuckBeanCountByGiftID(libaoId));
    cell.get('maxMult', Label).string = mostBeansText(maxScore);
    // Two places are always shown, so 1.5 reads 1.50倍.
    cell.get('critMult', Label).string = `${currMulti.toFixed(2)}倍`;
    cell.get('leftTimes', Label).string = `还可暴击:${maxCritTimes - nowCritTimes}次`;
    showOnly(cell.get('state'), buyStatus ? 'already' : 'buy');
    const buyBtn = cell.get('state/buy', BuyBtnPlus);
    buyBtn.setBtnTitle(`${GameUtil.getGiftPackPropInfo(libaoId)?.price ?? '--'}`);
    GameUtil.setButtonClickEvent<Activity344MainView>(buyBtn.BtnComponet, this, 'clickGiftBuyCb', `${index}`);
    GameUtil.setButtonClickEvent<Activity344MainView>(cell.get('bg', Button), this, 'clickGiftBtnCb', `${index}`);
  }

  private choose(index: number): void {
    this._currentGiftIndex = index;
    this.giftLayout.children.forEach((cell, place) => (cell.get('chooseBg').active = place === index));
    this.showCritStateByIndex(index);
  }

  private showCritStateByIndex(index: number): void {
    const gift = this._data?.liBaoList.at(index);
    // Looks at the gift alone, not at the shots left. With none left the button still works, so
    // that `crit` can point the player to the tasks.
    this.critBtn.interactable = gift !== undefined && !gift.buyStatus && gift.nowCritTimes < gift.maxCritTimes;
  }

  private crit(page: XingYunBbbPageResp): void {
    if (page.leftCritTimes < 1) {
      // `_data` is read when the player confirms, so the tasks shown are those of the latest page.
      const okCall = () => open(SubView.TASK, tasksOf(this._data!));
      return void ResourceLoadUtil.openTips({ str: '剩余足球数量不足', okCall });
    }
    const { libaoId: liBaoId } = page.liBaoList[this._currentGiftIndex];
    void playTurn(this, crit(liBaoId), {
      show: () => this.showShot(this.giftLayout.children[this._currentGiftIndex]),
      refresh: () => this.askPage(),
    });
  }

  private async showShot(gift: Node): Promise<void> {
    const { ball, burst } = this;
    // `moveTo` works in the coordinates of the ball's parent, so the cell's world position is
    // converted first. The burst is put at the same local goal, so its parent must share those
    // coordinates.
    const [start, goal] = [ball.position, ball.parent!.fromWorld(gift.worldPosition)];
    ball.active = true;
    await ball.perform(act.moveTo(FLIGHT_SECONDS, goal, ease.sineOut));
    // The ball is hidden and put back before the burst plays, so the next shot starts from the
    // same place.
    Object.assign(ball, { active: false, position: start });
    Object.assign(burst.node, { active: true, position: goal });
    // Waiting here keeps the burst visible until its animation is over, and the promise of
    // `showShot` open as long.
    await burst.perform();
    burst.node.active = false;
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.XING_YUN_BBB_PAGE);
  }
}

/**
 * Used both for opening the task view and for the event, so the view gets the same shape either
 * way. It may stand below the class, since it is read only when a method runs.
 */
const tasksOf = ({ taskList, welfareCount, welfareState }: XingYunBbbPageResp): CritTasks => ({
  task: taskList,
  welfAward: welfareCount,
  welfState: welfareState,
});
