/*
 * Keeps the state around the board: what a draw costs, what the player holds, which cards are open
 * and when the next free draw comes. The page reply fills all of it, and smaller replies update
 * parts. Touches on cards and on the two draw buttons meet in notifyOpenCard, which checks the
 * cover, the card and the cost before it asks the server. A request that gets no reply leads to
 * catchUp, which reads everything again under the cover.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { whenPagesCome } from '@game/client/util/Components/turn/pages';
import { isCovered } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Choice } from '@game/common/data/activity324';
import {
  buildProto,
  CmdCode,
  type WuFuBasePageResp,
  type WuFuDoBlessResp,
  type WuFuPageInfoResp,
} from '@game/common/proto';
import { Animation, bind, bindAll, Button, type ClickEvent, events, Label, Node, Sprite } from '@game/engine';
import { ActivityWuFuConstanVals as Views, ActivityWuFuNotifyEvent } from './ActivityWuFuConstanVals';
import { ActivityWuFuMainContent } from './ActivityWuFuMainContent';

const TYPE = 324;
const DISCOUNT_TILT = 45;

/**
 * These numbers also arrive as the custom data of the draw buttons, and one and all index
 * p_lotteryBtnAry, so their order matters.
 */
export enum LotteryBtn {
  one,
  all,
  end,
}

/** The five blessings: the board's frame, with what a card costs and the blessings that were found. */
export class ActivityWuFuMain extends WebsocketComponent {
  p_timeLb = bind(Label);
  p_freeLotteryLb = bind(Label);
  p_currentFuNumLb = bind(Label);
  p_bolckInputNode = bind(Node);
  p_rightFuNodeAry = bindAll(Node);
  /** For one card, and for all. */
  p_lotteryBtnAry = bindAll(Node);
  s_content = bind(ActivityWuFuMainContent);

  /**
   * Null until the first page comes; until then draws and the ending of a round are ignored.
   */
  private _data: WuFuPageInfoResp | null = null;
  private readonly _lotteryBtnNameList = LotteryBtn;
  private readonly _FREE = 0;
  /**
   * Used as a set. The keys come from the replies and are looked up with the position of the
   * touched card.
   */
  private readonly _openCardIndexMap = new Map<number, true>();

  override onLoad(): void {
    // The wrapper passes on the position alone, so that the kind keeps its default of one card.
    events.on(ActivityWuFuNotifyEvent.WUFULINMEN_OPENCARD, position => this.notifyOpenCard(position), this);
    events.on(ActivityWuFuNotifyEvent.WUFULINMEN_RIGHTFUCOLLECT, this.notifyRightFuCollect, this);
    events.on(ActivityWuFuNotifyEvent.WUFULINMEN_BANCLICK, this.notifyBanClick, this);
    this.listen(CmdCode.WU_FU_PAGE_INFO, buildProto.WuFuPageInfoResp, this.refreshInfo);
    this.listen(CmdCode.WU_FU_DO_BLESS, buildProto.WuFuDoBlessResp, this.takeBless);
    this.listen(CmdCode.WU_FU_BASE_PAGE, buildProto.WuFuBasePageResp, this.takePurse);
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.ACTIVITY_324.name, this);
  }

  override start(): void {
    this.askPage();
  }

  override onDestroy(): void {
    // Draws change what the player owns, so the score and the pack are read again for the screens
    // that remain.
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
  }

  onClickLottery({ target }: ClickEvent, customData: string): void {
    if (!this._data) return;
    void GameUtil.onDealBtnStatus(target.component(Button));
    const kind = Number(customData);
    // For one card the kind is 0, which as a position means any card. For all cards the position
    // is ignored.
    this.notifyOpenCard(kind, kind);
  }

  onClickEnd({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    if (!this._data) return;
    const { endCostItem, endItemCount } = this._data;
    const cost = `${endItemCount}${BackpackManager.getPropNameForId(endCostItem)}`;
    void ResourceLoadUtil.openTips({
      str: '',
      ritchStr: `是否消耗<color=#ffff00>${cost}</c>结束本轮?`,
      okCall: () => {
        // Checked when the player agrees, not when the question opens, since the held amount may
        // change in between.
        if (this.checkLotteryProp(this._lotteryBtnNameList.end)) void this.endTurn();
        else this.propLackTips(endCostItem);
      },
    });
  }

  onClickLockAward({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    open(Views.WuFuAwardShowView);
  }

  onClickAwardHistory({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    // Before the first page the window opens with an empty list.
    open(Views.WuFuRecoderView, this._data?.wuFuAwards ?? []);
  }

  onClickRule({ target }: ClickEvent): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    open(Views.WuFudRule, this._data?.rules ?? '');
  }

  onClickClose(): void {
    PopLayerManger.closeView(ViewConstantVals.ACTIVITY_324);
  }

  /** `type` is a card's position, or 0 for any card. */
  private notifyOpenCard(type: number, kind = this._lotteryBtnNameList.one): void {
    // The active cover also turns away events that do not come through a touch on this view, so a
    // second draw cannot start while one is running.
    if (this.p_bolckInputNode.active || !this._data) return;
    const isAll = kind === this._lotteryBtnNameList.all;
    // An open card is passed over silently. Position 0 is meant to miss the map, because it names
    // no card.
    if (!isAll && this.checkCardIsOpen(type)) return;
    if (this.checkLotteryProp(kind)) void this.bless(isAll ? Choice.ALL : type);
    else this.propLackTips(this._data.drawCostItem);
  }

  /** The cover stays until the board has played the reply out. */
  private async bless(type: number): Promise<void> {
    // The cover goes up before the request, so that a quick second touch finds it active.
    events.emit(ActivityWuFuNotifyEvent.WUFULINMEN_BANCLICK, true);
    const reply = await this.askLoginData(
      CmdCode.WU_FU_DO_BLESS,
      buildProto.WuFuDoBlessResp,
      buildProto.WuFuDoBlessReq,
      { type },
    );
    // With a reply the cover is left alone here. Without one the board has nothing to play, so the
    // page has to be read again and the cover lifted that way.
    if (!reply) this.catchUp();
  }

  private async endTurn(): Promise<void> {
    // The result is not looked at: whether the round ended or not, the fresh page tells.
    await this.askLoginData(CmdCode.WU_FU_END_THIS_TURN, buildProto.WuFuEndThisTurnResp);
    this.catchUp();
  }

  /** Reads all that a lost or refused request may have changed. Nobody chooses on a board that is about to go. */
  private catchUp(): void {
    GameUtil.queryUserScore();
    GameUtil.sendQueryThinPackInfo();
    // Set before the page is asked for, and lifted again by the last callback below.
    this.notifyBanClick(true);
    whenPagesCome(
      this,
      () => this.askPage(),
      () => this.notifyBanClick(false),
    );
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.WU_FU_PAGE_INFO);
  }

  private takeBless(reply: WuFuDoBlessResp): void {
    // Added to the cards already known, as the reply tells only of newly opened ones; a new page
    // replaces the whole map instead.
    for (const { index } of reply.rewards) this._openCardIndexMap.set(index, true);
    this.setLotteryFreeTime(reply.freeDrawLeftSec);
    // The draw's reply carries the same three purse fields as the base page, so one method takes
    // both.
    this.takePurse(reply);
  }

  private takePurse({ currentDrawItem, currentEndItem, drawAllCost }: WuFuBasePageResp): void {
    // checkLotteryProp compares costs with these held amounts, so an old value here would let
    // through or refuse the wrong draws.
    if (this._data) Object.assign(this._data, { currentDrawItem, currentEndItem, drawAllCost });
    // Only the price for all is renewed, as the reply brings no new price for one card.
    this.setLotteryBtn(this._lotteryBtnNameList.all, { cost: drawAllCost });
  }

  private refreshInfo(page: WuFuPageInfoResp): void {
    // Stored first, because the button setters below write the free time back into it.
    this._data = page;
    this.refreshLotteryBtnInfo(this._lotteryBtnNameList.one, page);
    this.refreshLotteryBtnInfo(this._lotteryBtnNameList.all, page);
    this.setLotteryFreeTime(page.freeDrawLeftSec);
    this.setRightFuInfo(page);
    this.initOpenCardMap(page);
    this.p_currentFuNumLb.string = `${page.fuCount}`;
    this.p_timeLb.string = `活动时间：${page.timeStr}`;
  }

  private refreshLotteryBtnInfo(kind: LotteryBtn, page: WuFuPageInfoResp): void {
    const { drawCostItem: propId, drawOnceCost, drawAllCost, discount, freeDrawLeftSec } = page;
    if (kind === this._lotteryBtnNameList.one) {
      return this.setLotteryBtn(kind, { propId, cost: drawOnceCost, freeSeconds: freeDrawLeftSec });
    }
    const label = this.p_lotteryBtnAry[kind].get('discount/lb', Label);
    // A discount of 85 reads 8.5折, which means paying 85 percent of the price.
    label.string = `${discount / 10}折`;
    label.node.angle = DISCOUNT_TILT;
    this.setLotteryBtn(kind, { propId, cost: drawAllCost });
  }

  /** Sets only what is given. */
  private setLotteryBtn(kind: LotteryBtn, face: { propId?: number; cost?: number; freeSeconds?: number }): void {
    const { propId, cost, freeSeconds } = face;
    const button = this.p_lotteryBtnAry[kind];
    if (propId !== undefined) {
      void BackpackManager.setSpriteFrameForItemId(this, propId, button.get('cost/prop', Sprite));
    }
    if (cost !== undefined) button.get('cost/count', Label).string = `${cost}`;
    // Only the button for one card has a free state; the one for all stops here.
    if (freeSeconds === undefined || kind !== this._lotteryBtnNameList.one) return;
    const isFree = freeSeconds === this._FREE;
    // The free sign and the price take turns, so exactly one of them is active.
    button.get('freeIcon').active = isFree;
    button.get('cost').active = !isFree;
    // Kept in step with the button, because checkLotteryProp takes the free draw from here. It
    // does not tick down: any value but 0 means waiting.
    if (this._data) this._data.freeDrawLeftSec = freeSeconds;
    lightActivityIcon(TYPE, isFree);
  }

  private setLotteryFreeTime(seconds: number): void {
    const isWaiting = seconds > this._FREE;
    // The same timer serves every call, so a new free time replaces the old countdown and two
    // never run side by side.
    const timer = this.node.getOrAddComponent(TimerUtile);
    const showTime = (left: number) => (this.p_freeLotteryLb.string = `${waitText(left)}后免费`);
    this.p_freeLotteryLb.node.active = isWaiting;
    this.setLotteryBtn(this._lotteryBtnNameList.one, { freeSeconds: seconds });
    // A countdown still running from an earlier reply would otherwise write to the label again.
    if (!isWaiting) return timer.stopTimer();
    // Shown at once, so that the label does not keep an old text until the first tick.
    showTime(seconds);
    timer.secondCallBack = showTime;
    timer.timeOverCallBack = () => {
      this.p_freeLotteryLb.node.active = false;
      // The free draw is offered as soon as the countdown ends, without waiting for the reply to
      // the request below.
      this.setLotteryBtn(this._lotteryBtnNameList.one, { freeSeconds: this._FREE });
      this.sendLoginMsg(CmdCode.WU_FU_BASE_PAGE);
    };
    timer.startTimer(seconds);
  }

  private setRightFuInfo({ stages, fuCount }: WuFuPageInfoResp): void {
    this.p_rightFuNodeAry.forEach((node, index) => {
      const stage = stages.at(index);
      // With a fuCount of 3, the stages 0, 1 and 2 are collected and the rest are open.
      const isCollected = index < fuCount;
      if (stage) {
        node.get('awardNode/lb', Label).string = amountText(stage.score);
      }
      this.notifyRightFuCollect(index, isCollected, false);
      const caption = node.child('wufulinmenlb');
      // Not every stage has this caption, and here it is only ever switched on.
      if (caption && !isCollected) caption.active = true;
    });
  }

  private notifyRightFuCollect(index: number, isCollected: boolean, isAnimated: boolean): void {
    const node = this.p_rightFuNodeAry.at(index);
    // An index beyond the stages is ignored.
    if (!node) return;
    // The stage counts from 0 and the label from 1, so stage 2 writes 3.
    if (isAnimated) this.p_currentFuNumLb.string = `${index + 1}`;
    // The cover of a stage that has just been collected waits for its animation; in all other
    // cases it is set directly.
    if (isAnimated && isCollected) void this.playCollecting(node);
    else node.get('zhezhao').active = isCollected;
  }

  private async playCollecting(stage: Node): Promise<void> {
    await stage.get('gx_node', Animation).perform();
    // The view may be closed while the animation plays, and then its nodes must not be touched.
    if (this.isValid) stage.get('zhezhao').active = true;
  }

  private notifyBanClick(isBanned: boolean): void {
    this.p_bolckInputNode.active = isBanned;
  }

  private initOpenCardMap({ rewards }: WuFuPageInfoResp): void {
    // A new round starts with closed cards, so marks from the last one would block them.
    this._openCardIndexMap.clear();
    for (const { index } of rewards) this._openCardIndexMap.set(index, true);
  }

  private checkCardIsOpen(position: number): boolean {
    return this._openCardIndexMap.has(position);
  }

  private checkLotteryProp(kind: LotteryBtn): boolean {
    if (!this._data) return false;
    const { drawCostItem, drawOnceCost, drawAllCost, currentDrawItem, freeDrawLeftSec } = this._data;
    const canDraw = (count: number) => isCovered({ id: drawCostItem, count, held: currentDrawItem });
    // A free draw needs no props, so the held amount counts only when no free draw is ready.
    if (kind === LotteryBtn.one) return freeDrawLeftSec === this._FREE || canDraw(drawOnceCost);
    if (kind === LotteryBtn.all) return canDraw(drawAllCost);
    // What remains is the ending of a round, which has a prop and a held amount of its own.
    const { endCostItem: id, endItemCount: count, currentEndItem: held } = this._data;
    return isCovered({ id, count, held });
  }

  private propLackTips(propId: number): void {
    void ResourceLoadUtil.openTips({
      str: '',
      ritchStr: `所需<color=#ffff00>${BackpackManager.getPropNameForId(propId)}</c>不足,是否立即前往补充？`,
      okCall: () => GameUtil.openTopUp(),
    });
  }
}
