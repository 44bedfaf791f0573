/*
 * Runs the view of a prize ring, from asking the server for a level's page to presenting what the
 * draws have won. Choosing a level requests the page, and the reply fills the ring, the costs and
 * the counts. Every draw goes through sendDraw, whose turn plays the reply in runDraw and gathers
 * its prizes in collect. Free draws are sent as a chain of batches, and _oneKeyDrawCnt tells the
 * steps of each batch whether more will follow. A ring that is used up is renewed between batches,
 * or by the next resetAfterResult when the last batch has ended it.
 */
import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { banOwnFire } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews, isInHall, isInRoom, open, tell } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import type { DuoBaoDrawResp, DuoBaoExchangeResp, DuoBaoPageInfoResp } from '@game/common/proto';
import { buildProto, CmdCode } from '@game/common/proto';
import { act, appState, bind, Button, clock, events, host, Label, log, Node, RichText } from '@game/engine';
import { ExchangeNode } from './ExchangeNode';
import { Payout } from './Payout';
import { describe, isBeans, type Prize } from './prizes';
import { RingDraw } from './RingDraw';

const OPENING_GUIDE = 11101;
const LEVEL_FRAMES = ['greenItem', 'blueItem', 'purpleItem'];
const BATCH = 10;
/** For this long a level press keeps draws off, and a draw press the levels. */
const GUARD_MS = 500;
/** In a room the view opens by itself, and may find nobody there. */
const PATIENCE_SECONDS = 30;

const SHRINK = act.scaleTo(0.2, 0.1);
const GROW = act.scaleTo(0.2, 1);

const serverIdInRoom = () => (isInRoom() ? LoginManger.lastServerid : undefined);

/** The reply's score includes the beans that were won, so they only have to be shown. */
function credit(prize: Prize): void {
  if (isBeans(prize)) events.emit(ConstantVals.UPDATEUSERINFO);
  else BackpackManager.addBackPackCountAndRefresh(prize.itemId, prize.itemCount);
}

/** The dragon treasure: in the hall drawn for cards at a level of the player's choice, in a room for nothing. */
export class DragonTreasureLayerScript extends RingDraw {
  /** The chosen level's button is not interactable, and only its node is shown. */
  primaryBtn = bind(Button);
  intermediateBtn = bind(Button);
  seniorBtn = bind(Button);
  primaryNode = bind(Node);
  intermediateNode = bind(Node);
  seniorNode = bind(Node);
  layerNode = bind(Node);
  todayDrawCtn = bind(Label);
  leftRefreshCtn = bind(RichText);
  freeInfoNode = bind(Node);
  ydbCntLab = bind(Label);
  freeCtnLab = bind(Label);
  freeTips = bind(Label);
  freeLeftRefreshCtn = bind(RichText);
  hideLab = bind(Label);
  exchange = bind(ExchangeNode);

  /**
   * Counts from 1, so lists that are ordered by level are indexed with it minus 1.
   */
  private _currLevel = 1;
  private _bFree = false;
  private _leftFreshCnt = 0;
  private _freeCnt = 0;
  private _leftDuobaoCards = 0;
  private _onceNeedCards = 0;
  private _tenthNeedCards = 0;
  private _lotteryStr = '';
  /**
   * The kind of the last press that was let through, and the clock time until which it keeps the
   * other kind off.
   */
  private _clickType = { kind: '', until: 0 };
  /**
   * While this is set, an arriving page leaves the free draw buttons as they are.
   */
  private _bClickFreeDraw = false;
  /** The draws of a chain that are still to be sent, and what the draws since the press have won. */
  private _oneKeyDrawCnt = 0;
  private _oneKeyGetAwardList: Prize[] = [];
  /**
   * Set when all free draws were asked for at once. Even a batch of one draw then uses the slots,
   * and its prize isn't presented as a single one.
   */
  private _bClickOneKeyGet = false;
  /**
   * Set when the last reply has used up the ring, so that resetAfterResult renews it.
   */
  private _bShowAwardAfterRefreshMap = false;

  private get levelButtons(): Button[] {
    return [this.primaryBtn, this.intermediateBtn, this.seniorBtn];
  }

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.DUO_BAO_PAGE_INFO, buildProto.DuoBaoPageInfoResp, this.showPage);
    this.listen(CmdCode.DUO_BAO_EXCHANGE, buildProto.DuoBaoExchangeResp, this.showPurchase);
    events.on(ConstantVals.DRAGON_REQ_MAININFO, this.askPage, this);
    this.whenDestroyed(() => events.emit(ConstantVals.ADDCOUNTDOWNNODE));
  }

  override start(): void {
    const session = GameUtil.globalDataInfo;
    if (isInHall()) LoginManger.onDealModuleGuide(OPENING_GUIDE);
    else banBackKey(this);
    session.bActivityLayerShow = true;
    closeViews(Views.ACTIVITY);

    const { data } = PopDataLayer.of(this, Views.DRAGONTREASURE);
    // In a room the session's level comes first. Otherwise the level handed to the view counts
    // only together with free draws: 3 free draws at level 2 open level 2, while 0 free draws open
    // level 1.
    const level = (isInRoom() && session.nShowGameDragonTreasureLv) || (data?.freeCnt && data.lv) || 1;
    // Has to be set before the level is chosen, because resetAfterResult decides by it which of
    // the two panels to show.
    this._bFree = isInRoom();
    this.onClickLevel(null, `${level}`);
    if (!this._bFree) return;
    // Free draws belong to one level, so the buttons of the others disappear.
    this.levelButtons.forEach(({ node }, index) => (node.active = index + 1 === level));
    banOwnFire('dragonTreasureLayer', true);
    events.emit(ConstantVals.JUMP_MODULEGUIDE, false);
    // Each such event starts the waiting time anew.
    appState.on('use', this.awaitPlayer, this);
    this.awaitPlayer();
  }

  onClickLevel(_event: unknown, level: string): void {
    if (!this.passesGuard('level')) return;
    this._currLevel = Number(level);
    this._currIndex = 0;
    // Cleared before the reset, which would otherwise renew the ring and ask for the page a second
    // time.
    this._bShowAwardAfterRefreshMap = false;
    this.resetAfterResult();
    const levelNodes = [this.primaryNode, this.intermediateNode, this.seniorNode];
    this.levelButtons.forEach((button, index) => {
      button.interactable = index + 1 !== this._currLevel;
      levelNodes[index].active = !button.interactable;
    });
    this.askPage();
    waitForAnswer(CmdCode.DUO_BAO_PAGE_INFO);
  }

  async onClickDraw(_event: unknown, count: string): Promise<void> {
    const cost = count === '1' ? this._onceNeedCards : this._tenthNeedCards;
    // Missing cards stop the draw here only if no purchase is left either. With 3 cards, a cost of
    // 10 and 2 purchases left the draw is still sent, and the server names the price of making up
    // the difference.
    if (this.exchange._leftExchanges <= 0 && this._leftDuobaoCards < cost) return tell('夺宝卡数量不足！');
    if (this.passesGuard('draw')) await this.drawForCards(Number(count));
  }

  /**
   * Sends one draw for '1', and otherwise all free draws in batches of at most ten, each after the
   * one before has been played: 23 draws go out as 10, 10 and 3.
   */
  async onClickFreeDraw(_event: unknown, count: string): Promise<void> {
    if (this.maskNode.active) return;
    this._bClickFreeDraw = true;
    this._bClickOneKeyGet = count !== '1';
    this._oneKeyDrawCnt = this._bClickOneKeyGet ? this._freeCnt : 1;
    this.enableDraws(this.freeInfoNode, false);
    while (this._oneKeyDrawCnt > 0) {
      const batch = Math.min(BATCH, this._oneKeyDrawCnt);
      // Lowered before the batch is sent, because runDraw, collect and sendDraw read it as the
      // number of draws that come after this batch. At 0 the winnings are presented and the
      // functions enabled again.
      this._oneKeyDrawCnt -= batch;
      if (!(await this.sendDraw(batch))) this.breakChain();
    }
    // By now _freeCnt holds the count from the latest reply, so draws that are left can be pressed
    // again.
    this.enableDraws(this.freeInfoNode, this._freeCnt > 0);
  }

  onClickFrame(_event: unknown, view: 'rule' | 'rank' | 'record'): void {
    open(Views.DRAGONTREASUREFRAME, { view, lottery: this._lotteryStr });
  }

  /**
   * Only in a room with free draws left is the player asked first, and the server told that he
   * quits. A refusal keeps the view open.
   */
  async onClickClose(): Promise<void> {
    if (this._freeCnt > 0 && isInRoom()) {
      if (!(await this.exchange.agreesToLeave(this._freeCnt))) return;
      ask(CmdCode.DUO_BAO_QUIT);
    }
    this.leave();
  }

  protected drawOnce(): void {
    void this.onClickDraw(null, '1');
  }

  protected override resetAfterResult(): void {
    super.resetAfterResult();
    this.infoNode.active = !this._bFree;
    this.freeInfoNode.active = this._bFree;
    // Has to be read before the next line clears it, so that a used-up ring is renewed just once.
    if (this._bShowAwardAfterRefreshMap) void this.renewRing();
    this._bShowAwardAfterRefreshMap = this.hideLab.node.active = false;
    this.hideLab.string = '';
  }

  protected override showSlotPanel(): void {
    super.showSlotPanel();
    this.freeInfoNode.active = false;
  }

  private leave(): void {
    // Without this, a later opening in a room could take up the old level again.
    GameUtil.globalDataInfo.nShowGameDragonTreasureLv = 0;
    closeViews(Views.DRAGONTREASURE, Views.DRAGONTREASUREANI);
  }

  private awaitPlayer(): void {
    // Removes the running timer first, so that the time counts from the latest call and only one
    // timer is pending.
    this.unschedule(this.endWithoutPlayer);
    this.scheduleOnce(this.endWithoutPlayer, PATIENCE_SECONDS);
  }

  /** Plays the free draws of a player who isn't there, so that his auto fire goes on. Draws that fail stay his. */
  private async endWithoutPlayer(): Promise<void> {
    // A draw is still being played, so the view waits for another full period instead of closing
    // in the middle of it.
    if (this.maskNode.active) return this.awaitPlayer();
    if (this._freeCnt > 0) await this.onClickFreeDraw(null, 'all');
    this.leave();
  }

  /**
   * Presses of the same kind pass and prolong the guard. After a level press at 1000 ms a draw is
   * refused until 1500 ms, and a second level press at 1200 ms moves that to 1700 ms.
   */
  private passesGuard(kind: 'level' | 'draw'): boolean {
    if (clock.elapsed() < this._clickType.until && this._clickType.kind !== kind) return false;
    this._clickType = { kind, until: clock.elapsed() + GUARD_MS };
    return true;
  }

  /**
   * The reply isn't awaited here. It comes to showPage through the listener that onLoad has set
   * up.
   */
  private askPage(): void {
    const body = { level: this._currLevel, serverId: serverIdInRoom() };
    this.sendLoginMsg(CmdCode.DUO_BAO_PAGE_INFO, buildProto.DuobaoPageInfoReq, body);
  }

  private showPage(page: DuoBaoPageInfoResp): void {
    this.layerNode.active = true;
    this.exchange._leftExchanges = page.leftExchanges;
    this.exchange._exchangeCost = page.exchangeCost;
    this._lotteryStr = page.probDesc;
    this._onceNeedCards = page.onceNeedCards;
    this._tenthNeedCards = page.tenthNeedCards;
    this.showCosts(page.onceNeedCards, page.tenthNeedCards);
    this.showCounts(page, page.leftDuobaoCards, page.freeCount);
    this.tips.string = this.freeTips.string = `${page.tips} `;
    // Renewing the ring during a chain of free draws brings a page too, which must not enable the
    // buttons before the chain has ended.
    if (!this._bClickFreeDraw) this.enableDraws(this.freeInfoNode, page.freeCount > 0);
    this.showRing(page);
    this.tellOfWins(page.pmdList);
  }

  private showRing({ itemList, multiple }: DuoBaoPageInfoResp): void {
    const flag = multiple === 1 ? 'jb_xy' : 'jb_sb';
    this.cells.forEach((cell, index) => {
      const prize = itemList[index];
      // A cell without a prize in the reply keeps what it showed before.
      if (!prize) return;
      const isRare = prize.rare === 1;
      cell.show(prize, isRare);
      // A rare prize has the yellow frame and a flag at any level. A common one has the frame of
      // its level, and a flag only if multiple is 2: at level 3 that is 'purpleItem' with 'jb_sb'.
      cell.dress(
        isRare ? 'yellowItem' : LEVEL_FRAMES[this._currLevel - 1],
        isRare || multiple === 2 ? flag : undefined,
      );
    });
  }

  /**
   * Serves the page and the draw reply. The two name their card and free draw counts differently,
   * so these come as arguments of their own.
   */
  private showCounts(counts: DuoBaoPageInfoResp | DuoBaoDrawResp, cards: number, freeDraws: number): void {
    const { todayDoneCount, leftCountRefresh } = counts;
    this.showCards(cards);
    this._freeCnt = freeDraws;
    this._leftFreshCnt = leftCountRefresh;
    this.freeCtnLab.string = `${freeDraws} `;
    this.todayDrawCtn.string = `今日已夺宝:${todayDoneCount}次 `;
    this.ydbCntLab.string = `已夺宝次数:${todayDoneCount} `;
    this.leftRefreshCtn.string = this.freeLeftRefreshCtn.string =
      `<color=#99cbff><size=18>再抽</size></c><color=#00ff00><size=22> ${leftCountRefresh} </size></color>` +
      '<size=18><color=#99cbff>次刷新奖励</size></c> ';
  }

  private showCards(count: number): void {
    this._leftDuobaoCards = count;
    this.cardCntLab.string = `${count} `;
  }

  /**
   * Answers the card purchase that ExchangeFrameScript sends without waiting for the result.
   */
  private showPurchase({ duoBaoCards, leftExchanges, userScore }: DuoBaoExchangeResp): void {
    this.showCards(duoBaoCards);
    this.exchange._leftExchanges = leftExchanges;
    BackpackManager.refreshHallAllScore(userScore);
    GameUtil.sendQueryThinPackInfo();
  }

  /**
   * A reply without prizes means that the cards didn't suffice. The player is then asked to pay
   * the named price in beans, and if he agrees the same draw is sent again with makesUp set.
   */
  private async drawForCards(count: number, makesUp = false): Promise<void> {
    if (this.maskNode.active) return;
    this.enableDraws(this.infoNode, false);
    const reply = await this.sendDraw(count, makesUp);
    this.enableDraws(this.infoNode, true);
    if (!reply || reply.itemList.length > 0) return;
    // Updated before the question, which quotes the number of purchases left and checks it after
    // the answer.
    this.exchange._leftExchanges = reply.leftExchanges;
    if (await this.exchange.agreesToPay(reply.needExchangeScore)) await this.drawForCards(count, true);
  }

  /**
   * Yields the reply, or null if the turn failed, which ends a chain of free draws. A negative
   * drawCount marks free draws, so a free batch of ten is sent as -10.
   */
  private async sendDraw(count: number, makesUp = false): Promise<DuoBaoDrawResp | null> {
    const draw = request(CmdCode.DUO_BAO_DRAW, buildProto.DuoBaoDrawResp, buildProto.DuoBaoDrawReq, {
      level: this._currLevel,
      drawCount: this._bFree ? -count : count,
      confirmExchange: Number(makesUp),
      serverId: serverIdInRoom(),
    });
    // Shared by the show and the presentation of this one reply, so that no prize is credited
    // twice.
    const payout = new Payout(credit);
    const reply = await playTurn(this, draw, {
      shield: this.maskNode,
      show: result => result.itemList.length > 0 && this.runDraw(result, payout),
      present: (_, result) => this.collect(result, payout),
      // Without an answer the counts on show may be out of date, so the page is asked for again.
      refresh: wasAnswered => wasAnswered || this.askPage(),
    });
    // Between the batches of a chain the functions stay disabled.
    if (this._oneKeyDrawCnt === 0) this.enableFunctions(true);
    return reply;
  }

  /** The prizes of a chain are shown after its last batch, or when the view has been closed. */
  private collect({ itemList, userScore }: DuoBaoDrawResp, payout: Payout): void {
    if (itemList.length === 0) return;
    // Pays only what the show hasn't: if it was cut short after 4 of 10 prizes, the last 6 are
    // credited now.
    payout.payUpTo(itemList.length, itemList);
    BackpackManager.refreshHallAllScore(userScore);
    this._oneKeyGetAwardList.push(...itemList);
    if (this._oneKeyDrawCnt === 0 || !this.isValid) this.presentWinnings();
  }

  /** A batch went wrong: what the earlier ones won is shown, and the rest stays to be drawn. */
  private breakChain(): void {
    // Also ends the loop in onClickFreeDraw.
    this._oneKeyDrawCnt = 0;
    this._bClickFreeDraw = false;
    // sendDraw has left the functions disabled if further batches were due.
    this.enableFunctions(true);
    if (this._oneKeyGetAwardList.length > 0) this.presentWinnings();
    else this.resetAfterResult();
  }

  private presentWinnings(): void {
    // Takes the prizes out of the list, so that the next press starts with an empty one.
    const prizes = this._oneKeyGetAwardList.splice(0);
    const isSingle = prizes.length === 1 && !this._bClickOneKeyGet;
    // A single prize puts its id and count before the draws left until the ring changes: item 5,
    // twice, with 7 left gives '5;2;7'. Several prizes give just '7'.
    this.hideLab.string = `${isSingle ? [prizes[0].itemId, prizes[0].itemCount, ''].join(';') : ''}${this._leftFreshCnt}`;
    this.presentPrizes(prizes, isSingle);
  }

  private async runDraw(reply: DuoBaoDrawResp, payout: Payout): Promise<void> {
    const { itemList, mapRefreshIndex } = reply;
    this.showReply(reply);
    this.enableFunctions(false);
    if (itemList.length > 1 && host.device.os === 'ios') GameUtil.globalDataInfo.bDOVARunDraw = true;
    const usesSlots = itemList.length > 1 || this._bClickOneKeyGet;
    if (usesSlots) this.showSlotPanel();
    await this.showDraw(itemList, payout, async landed => {
      // If mapRefreshIndex is 4 in a batch of ten, the ring changes after the fourth prize and the
      // rest are drawn from the new one. An index equal to the batch size is handled below, after
      // the show.
      if (landed === mapRefreshIndex && landed < itemList.length) await this.renewBetweenDraws();
    });
    if (usesSlots) await this.wait(0.5);
    const endsRing = mapRefreshIndex === itemList.length;
    // More batches follow, so the ring is renewed right away and the slots are emptied for them.
    // After the last batch the renewal is left to resetAfterResult.
    if (this._oneKeyDrawCnt > 0) {
      if (endsRing) await this.renewBetweenDraws();
      return this.emptySlots();
    }
    this._bShowAwardAfterRefreshMap = endsRing;
    if (usesSlots) await this.wait(0.25);
  }

  private showReply(reply: DuoBaoDrawResp): void {
    const { userScore, itemList } = reply;
    // A fall shows at once, and a rise with the prizes.
    if (GameUtil.userInfo.serverScore > userScore) BackpackManager.refreshHallAllScore(userScore);
    GameUtil.userInfo.lUserScore = userScore;
    this.exchange._leftExchanges = reply.leftExchanges;
    this.showCounts(reply, reply.leftDuoBaoCard, reply.leftFreeCount);
    for (const prize of itemList) log.info(`抽奖 ${prize.index} 的奖品是${describe(prize)}`);
  }

  private async renewBetweenDraws(): Promise<void> {
    await this.wait(0.15);
    void this.renewRing();
    // The renewal isn't awaited. This pause outlasts the 0.2 seconds of shrinking, but not the
    // growing that follows.
    await this.wait(0.25);
  }

  /**
   * The page is asked for only when the faces are small, so that the prizes don't change at full
   * size. They grow again without waiting for the reply.
   */
  private async renewRing(): Promise<void> {
    const faces = this.cells.map(({ propNode }) => propNode);
    await Promise.all(faces.map(face => face.perform(SHRINK)));
    this.askPage();
    for (const face of faces) face.run(GROW);
  }
}
