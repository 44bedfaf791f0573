/*
 * Runs the main view of activity 426, from the letter of welcome to the daily gifts and the super
 * award. The server's page is the one source of what is shown: initView stores it, and the list's
 * rows, the arrows and the purchase read it from there. Claims and purchases go out through
 * `play`, and their answers make the view ask for a fresh page, which draws everything again. The
 * exchange is a view of its own whose turns refresh this one in the same way.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { showOnly } from '@game/client/util/Components/showOnly';
import { type Course, playTurn } from '@game/client/util/Components/turn/playTurn';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { daysAndHours } from '@game/client/util/math/time';
import { closeViews, open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { DayStatus, Option } from '@game/common/data/activity426';
import { buildProto, CmdCode, type RetentionMainPage, type RetentionSuperAward } from '@game/common/proto';
import { bind, type ClickEvent, host, Label, List, Node, ProgressBar, Skeleton, SpriteFrame } from '@game/engine';
import { DayRow } from './DayRow';
import { option } from './option';
import { showPreview } from './SuperPreview';

/**
 * The storage key under which the device remembers that the letter was shown.
 */
export const WELCOMED = '426Welcom';
/**
 * The child of `superStateNode` for each status; a status that is missing here shows "close".
 */
const SUPER_FACES: Partial<Record<number, string>> = { 1: 'buy', 2: 'already' };

/**
 * The codes reach clickBtnCb as strings. Any code other than the first three ends in the purchase
 * there.
 */
export const Button426 = { CLOSE: '1', NEXT: '2', PREVIOUS: '3', BUY: '4' };

/** Welcomes a player back with a gift for each day, and a super award for those who stay. */
export class Activity426MainView extends WebsocketComponent {
  view = bind(Node);
  actTime = bind(Label);
  dayProgress = bind(ProgressBar);
  dayLab = bind(Label);
  superPrice = bind(Label);
  buyNeedDay = bind(Label);
  extAward = bind(Node);
  superStateNode = bind(Node);
  /** The letter of welcome. */
  email = bind(Skeleton);
  totalDayList = bind(List);
  superNode = bind(Node);
  mask = bind(Node);
  exBtnNode = bind(Node);
  maxBeanIcon = bind(SpriteFrame);

  private data?: RetentionMainPage;
  /**
   * Set once the preview has been built, because initView runs again after every answered turn.
   */
  private hasPreview = false;

  override onLoad(): void {
    this.listen(CmdCode.RETENTION_MAIN_PAGE, buildProto.RetentionMainPage, this.initView);
    // The exchange's turns change this page too.
    this.listen(CmdCode.RETENTION_OPT, null, this.askPage);
    this.askPage();
    void this.welcome();
  }

  clickBtnCb({ target }: ClickEvent, code: string): void {
    // The list counts its pages from 0, and each page holds one day.
    const { curPageNum: page } = this.totalDayList;
    if (code === Button426.CLOSE) closeViews(ViewConstantVals.ACTIVITY_426);
    else if (code === Button426.NEXT) this.totalDayList.scrollTo(page + 1);
    else if (code === Button426.PREVIOUS) this.totalDayList.scrollTo(page - 1);
    else {
      GameUtil.unMadClick(target);
      this.buySuper();
    }
  }

  clickExchangeCb(): void {
    open(ViewConstantVals.ACTIVITY_426_EXCHANGE);
  }

  /** `place` is the row's index and its day. */
  clickGetCb({ target }: ClickEvent, place: string): void {
    GameUtil.unMadClick(target);
    // Splits what listCall has joined: "4/5" is index 4 and day 5. The index finds the entry in
    // the page, and the day is what the server is sent.
    const [index, day] = place.split('/').map(Number);
    // The status is read from the latest page, not from the row, so a tap on a day that can't be
    // claimed sends nothing.
    if (this.data?.retentionInfo[index]?.status === DayStatus.CLAIMABLE) this.play(Option.CLAIM_DAY, day);
  }

  /** There is nothing before the first day and after the last. A point shows the way to the gift that is ready. */
  onTurn(page: number): void {
    // The index of the first gift that can be claimed, or -1 without one or before the page has
    // come. With -1 both points stay hidden.
    const ready = this.data?.retentionInfo.findIndex(({ status }) => status === DayStatus.CLAIMABLE) ?? -1;
    const [previous, next] = ['previous', 'next'].map(name => this.view.get(name));
    previous.active = page > 0;
    previous.get('rp').active = ready >= 0 && ready < page;
    // With five days the last page is 4, so the next arrow shows on pages 0 to 3.
    next.active = page < this.totalDayList.numItems - 1;
    next.get('rp').active = ready > page;
  }

  listCall(node: Node, index: number): void {
    const row = node.component(DayRow);
    const { retentionInfo = [], itemIds = [] } = this.data ?? {};
    row.show(retentionInfo[index], itemIds, this.maxBeanIcon);
    // Index and day travel together in one string, since the click event carries a single value.
    const place = `${index}/${retentionInfo[index].day}`;
    GameUtil.setButtonClickEvent<Activity426MainView>(row.getBtn, this, 'clickGetCb', place);
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.RETENTION_MAIN_PAGE);
  }

  /** Every answer asks for the page by itself. */
  private play(opt: Option, params?: number, course: Course<unknown> = {}): void {
    // An answered turn is already followed by the listener in onLoad, so only an unanswered one
    // asks for the page here. `course` is spread last and may replace this.
    void playTurn(this, option(opt, params), { refresh: wasAnswered => wasAnswered || this.askPage(), ...course });
  }

  /** Once on each device. */
  private async welcome(): Promise<void> {
    if (host.storage.getItem(WELCOMED) !== '1') {
      // Stored before the letter plays, so that leaving halfway doesn't bring it back the next
      // time.
      host.storage.setItem(WELCOMED, '1');
      this.mask.active = this.email.node.active = true;
      // The parts play one after the other; each is awaited before the next starts.
      for (const part of ['animation1', 'animation3']) await this.email.perform(part);
    }
    // Reached on both paths. The view becomes fully visible only here, after the letter or at once
    // if it was read before.
    this.mask.active = this.email.node.active = false;
    this.view.opacity = 255;
  }

  private initView(data: RetentionMainPage): void {
    // Must come first: listCall and onTurn read the days from this field.
    this.data = data;
    const { remainSeconds, retentionInfo, superAwardInfo, showNew, rp } = data;
    this.actTime.string = `${daysAndHours(remainSeconds)}后结束`;
    this.totalDayList.numItems = retentionInfo.length;
    // Called by hand because new data can change the arrows and points without a turn of the page.
    // It needs the item count that was set just before.
    this.onTurn(this.totalDayList.curPageNum);
    // Hands over the first day that is ready or missed, whichever comes earlier, or -1 if there is
    // neither.
    this.totalDayList.pointOut(
      retentionInfo.findIndex(({ status }) => [DayStatus.CLAIMABLE, DayStatus.MISSED].includes(status)),
    );
    this.exBtnNode.active = showNew;
    this.exBtnNode.get('rp').active = showNew && rp;
    this.superNode.active = superAwardInfo !== null;
    if (superAwardInfo) this.showSuper(superAwardInfo);
  }

  private showSuper({ today, day, status, cost, awardShow }: RetentionSuperAward): void {
    this.dayLab.string = `${today}/${day}`;
    // A goal of 0 days would divide by zero, so it counts as 1. Day 3 of 5 gives 0.6.
    this.dayProgress.progress = today / (day || 1);
    showOnly(this.superStateNode, SUPER_FACES[status] ?? 'close');
    this.superPrice.string = countTextOf(cost);
    // The days still to go, held at 0 once the goal is passed: day 2 of 5 leaves 3, and day 6 of 5
    // leaves 0.
    this.buyNeedDay.string = `${Math.max(0, day - today)}`;
    this.extAward.active = awardShow !== '';
    // The flag is set before the preview is built, and later pages leave the preview as it is.
    if (!awardShow || this.hasPreview) return;
    this.hasPreview = true;
    showPreview(this, this.extAward.get('awardType'), awardShow);
  }

  /**
   * Missed days are checked before ready ones. A player who has both is therefore asked to confirm
   * and may go on, while one with only a ready gift is told to claim it first.
   */
  private buySuper(): void {
    const has = (wanted: number) => this.data?.retentionInfo.some(({ status }) => status === wanted);
    const buy = () => this.paySuper();
    if (has(DayStatus.MISSED))
      void ResourceLoadUtil.openTipsTwo({ str: '您未领取全部奖励，是否确定购买已领取奖励?', okCall: buy });
    else if (has(DayStatus.CLAIMABLE)) tell('您有可领取的奖励未领取，请先领取!');
    else buy();
  }

  private paySuper(): void {
    // The price comes from the latest page and counts as 0 if there is none. It is passed with the
    // amount held, and `onShort` is the answer to a shortage.
    const count = this.data?.superAwardInfo?.cost?.count ?? 0;
    const onShort = () => GameUtil.ticketInsufficientTips();
    this.play(Option.BUY_SUPER, undefined, {
      cost: { id: ConstantVals.PROPDATA_GIFTID, count, held: GameUtil.userInfo.giftCount, onShort },
    });
  }
}
