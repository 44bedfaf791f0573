/*
 * Lays out a grid of cards, shows on it the page the server sends, and plays each bless reply as a
 * chain of awaited steps. The cards turn over, a pop-up shows their props, and each blessing flies
 * to its stage and is paid in a pop-up of its own. The blessing whose count equals wufuId leads to
 * the collect-all play behind a curtain instead. Counts are credited as soon as the reply comes,
 * while `untold` keeps what the player hasn't been shown, for the case that the board is destroyed
 * first. WUFULINMEN_BANCLICK goes out with true at the start and with false once the play is done.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { whenPagesCome } from '@game/client/util/Components/turn/pages';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { AwardItem } from '@game/client/util/records/sessionShapes';
import {
  type Award,
  buildProto,
  CmdCode,
  type WuFuBlessing,
  type WuFuCard,
  type WuFuDoBlessResp,
  type WuFuPageInfoResp,
} from '@game/common/proto';
import { act, bind, events, type Node, type Point, Prefab, Skeleton } from '@game/engine';
import { ActivityWuFuCard, type CardFace } from './ActivityWuFuCard';
import { ActivityWuFuCollectAllView } from './ActivityWuFuCollectAllView';
import {
  ActivityWuFuCardBgStyle,
  ActivityWuFuConstanVals,
  ActivityWuFuNotifyEvent,
  playSound,
} from './ActivityWuFuConstanVals';

const { breakRowCount, maxCardCount, isFu, wufuId, Curtain, WuFuCollectAllView } = ActivityWuFuConstanVals;
const { WUFULINMEN_BANCLICK, WUFULINMEN_RIGHTFUCOLLECT } = ActivityWuFuNotifyEvent;
const SCORE = ConstantVals.PROPDATA_LUCKYSCORE;

const FLIP_REST_SECONDS = 0.5;
const FLIGHT_SECONDS = 0.8;
const STAGE_REST_SECONDS = 0.8;
const SECONDS_TO_CURTAIN = 1.5;

/** The board of cards, which plays out what the server says a bless has opened. */
export class ActivityWuFuMainContent extends WebsocketComponent {
  p_card = bind(Prefab);
  /** A blessing that flies to its stage. */
  p_fuPrticle = bind(Prefab);

  /**
   * Place of card 0. Columns go right by 95 and rows go down by 102.3, so the first card of the
   * second row is at x 65, y 303.7.
   */
  private readonly _cardStartPos = { x: 65, y: 406 };
  private readonly _interval = { x: 95, y: 102.3 };
  /**
   * Where blessings land, in the board's own coordinates. The entry is fuCount - 1: the first
   * blessing flies to y 352, the fifth to y 160.
   */
  private readonly _fuMovePosAry: readonly Point[] = [352, 299, 257, 205, 160].map(y => ({ x: 579, y }));
  private readonly _curtainAnimList = { close: 'close', open: 'open' };
  /** Under the board's parent. */
  private readonly _viewZindex = { curtain: 21, collectAll: 20 };
  /**
   * The latest page, null until one has come. It names the item a bless costs and holds the awards
   * for the collect-all play.
   */
  private _data: WuFuPageInfoResp | null = null;
  /**
   * Loaded for the first collect-all play and then kept for later ones.
   */
  private curtain: Skeleton | null = null;
  /** What a bless has won and the play hasn't shown yet. */
  private untold: readonly AwardItem[] = [];

  /**
   * The cards are made before the listeners are set, because replies look them up by name.
   */
  override onLoad(): void {
    this.initCard();
    this.listen(CmdCode.WU_FU_PAGE_INFO, buildProto.WuFuPageInfoResp, this.refreshInfo);
    this.listen(CmdCode.WU_FU_DO_BLESS, buildProto.WuFuDoBlessResp, reply => {
      events.emit(WUFULINMEN_BANCLICK, true);
      // The reply carries a total, not a difference, so the count is set. Without a page the
      // item's id isn't known yet.
      if (this._data) BackpackManager.resetBackPackCountAndRefresh(this._data.drawCostItem, reply.currentDrawItem);
      // Not as the cards turn over: totals that are told meanwhile, as after a lost line, hold these props already.
      for (const { awards } of reply.rewards) if (awards) this.credit(awards);
      void this.showGetAward(reply);
    });
  }

  /** A player who leaves in the middle of the play still hears what he has won. The main view reads the totals. */
  override onDestroy(): void {
    // showAwards and the collect-all view take things out of `untold`, so what is left here has
    // had no pop-up yet.
    const { untold } = this;
    if (untold.length === 0) return;
    GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, () => GameUtil.onShowAwardLayer(untold, null, true));
  }

  private initCard(): void {
    const { _cardStartPos: start, _interval: step } = this;
    for (let index = 0; index < maxCardCount; index++) {
      const card = this.p_card.instantiate();
      card.name = `${index}`;
      // The remainder gives the column and the quotient the row, both from 0.
      card.setPosition(
        start.x + (index % breakRowCount) * step.x,
        start.y - Math.floor(index / breakRowCount) * step.y,
      );
      // The node itself is passed, since a lookup by name can't find it before it is added to the
      // board.
      this.setCardSprite(card, { cardStyle: ActivityWuFuCardBgStyle.yellowClose });
      this.node.addChild(card);
    }
  }

  private refreshInfo(page: WuFuPageInfoResp): void {
    this._data = page;
    // An empty list means a fresh board, so cards left open from the last one are closed.
    // Otherwise cards that the page doesn't list keep their face.
    if (page.rewards.length === 0) {
      for (let index = 0; index < maxCardCount; index++)
        this.setCardSprite(index, { cardStyle: ActivityWuFuCardBgStyle.yellowClose });
    }
    for (const card of page.rewards) this.refreshCardInfo(card);
  }

  /**
   * An award makes the card open yellow, a blessing without one open red, and anything else
   * closed. A page uses the default isInit, a bless passes false.
   */
  private refreshCardInfo({ index, awards: award, isFu: mark }: WuFuCard, isInit = true): void {
    const { yellowOpen, redOpen, yellowClose } = ActivityWuFuCardBgStyle;
    const unawarded = mark === isFu ? redOpen : yellowClose;
    // The server counts cards from 1 and the nodes are named from 0, so its card 8 is node "7".
    this.setCardSprite(index - 1, {
      cardStyle: award ? yellowOpen : unawarded,
      isInit,
      award,
      isOpen: award !== null,
    });
  }

  private setCardSprite(card: number | Node, face: CardFace): void {
    const node = typeof card === 'number' ? this.getCardNode(card) : card;
    node?.component(ActivityWuFuCard).setCard(face);
  }

  private getCardNode(index: number): Node | null {
    return this.node.child(`${index}`);
  }

  /** Turns the cards over one by one, shows what they hold, and then sends the blessings to their stages. */
  private async showGetAward({ rewards, fuRewards, hasDrawCount }: WuFuDoBlessResp): Promise<void> {
    // Cards without an award give an empty array, which flatMap drops.
    const gains = rewards.flatMap(({ awards }) => (awards ? { id: awards.id, cnt: awards.count } : []));
    const stages = fuRewards.map(({ score }) => ({ id: SCORE, cnt: score }));
    // showAwards later removes these entries by identity, so the play must pass on these same
    // objects and not copies.
    this.untold = [...gains, ...stages];
    const blessings: Node[] = [];
    for (const card of rewards) {
      // Blessings are collected in the order of the cards, and the loop below pairs them by that
      // order with fuRewards. The reply must therefore bring a reward for each.
      if (!card.awards && card.isFu === isFu) blessings.push(...this.createFuParticle(card.index - 1));
      this.refreshCardInfo(card, false);
      await this.wait(FLIP_REST_SECONDS);
    }
    // Kept as a function because the collect-all play may have to call it much later. A new page
    // is asked for only when the whole board has been drawn.
    const done = () => {
      GameUtil.queryUserScore();
      const askBoard = () => hasDrawCount >= maxCardCount && this.sendLoginMsg(CmdCode.WU_FU_PAGE_INFO);
      whenPagesCome(this, askBoard, () => events.emit(WUFULINMEN_BANCLICK, false));
    };
    await this.showAwards(gains, true, gains.length === 1);
    for (const [order, blessing] of blessings.entries()) {
      const reward = fuRewards[order];
      await this.flyToStage(blessing, reward);
      // The last stage's award gets no pop-up here. It stays in `untold` and goes on with the
      // collect-all play, which takes over calling `done`.
      if (reward.fuCount === wufuId) return this.startCollectAll(fuRewards, done);
      await this.showAwards([stages[order]], false);
    }
    done();
  }

  /** The reply's total of blessing cards includes those that it brought. */
  private credit({ id, count }: Award): void {
    // The score isn't kept in the backpack here, and the cost item's total was set from the reply.
    // With 25 cards told and one of them won, adding it again would show 26.
    const isCounted = id === SCORE || id === this._data?.drawCostItem;
    if (!isCounted) BackpackManager.addBackPackCountAndRefresh(id, count);
  }

  /** Resolves when the pop-up has closed, unless the board is gone by then. */
  private showAwards(items: readonly AwardItem[], canUse: boolean, isRefrshScore?: boolean): Promise<void> {
    // Taken out before the pop-up opens, so a player who leaves while it is up isn't told the same
    // thing again.
    this.untold = this.untold.filter(item => !items.includes(item));
    return new Promise(resolve => {
      // Once the board is destroyed the promise stays pending, so the rest of showGetAward doesn't
      // run on dead nodes.
      const overCallBack = () => this.isValid && resolve();
      GameUtil.onShowAwardLayer(items, null, false, canUse, { overCallBack, isRefrshScore });
    });
  }

  /** A hidden blessing on its card; none for a card that isn't there. */
  private createFuParticle(index: number): Node[] {
    const card = this.getCardNode(index);
    if (!card) return [];
    const blessing = this.p_fuPrticle.instantiate();
    // The blessing becomes a sibling of the card, so the card's position can be used as it is.
    Object.assign(blessing, { position: card.position, active: false, zIndex: 1 });
    return [this.node.addChild(blessing)];
  }

  private async flyToStage(blessing: Node, { fuCount }: WuFuBlessing): Promise<void> {
    blessing.active = true;
    await blessing.perform(act.moveTo(FLIGHT_SECONDS, this._fuMovePosAry[fuCount - 1]));
    // Listeners get the stage counted from 0.
    events.emit(WUFULINMEN_RIGHTFUCOLLECT, fuCount - 1, true, true);
    playSound('blessing');
    // Hides the blessing at once, while its node lives on until the rest is over.
    blessing.opacity = 0;
    await this.wait(STAGE_REST_SECONDS);
    blessing.destroy();
  }

  private async startCollectAll(fuRewards: readonly WuFuBlessing[], done: () => void): Promise<void> {
    for (let index = 0; index < maxCardCount; index++)
      this.getCardNode(index)?.component(ActivityWuFuCard).playFuAnim();
    await this.wait(SECONDS_TO_CURTAIN);
    await this.loadCurtain(this._data?.wuFuAwards ?? [], fuRewards, done);
  }

  /** Changes the board for the collect-all play behind a curtain. Without the play, the board goes on at once. */
  private async loadCurtain(
    showAward: readonly number[],
    award: readonly WuFuBlessing[],
    callBack: () => void,
  ): Promise<void> {
    const { parent } = this.node;
    const { close, open } = this._curtainAnimList;
    // The curtain is a sibling of the board and lies above the collect-all view, 21 over 20, so it
    // can hide the change.
    this.curtain ??= await this.spawnScript(Curtain.path, Skeleton, { parent, zIndex: this._viewZindex.curtain });
    // Not awaited yet, so the view loads while the curtain closes. Without a curtain this is
    // undefined and the later await passes at once.
    const isClosed = this.curtain?.perform(close);
    playSound('gong');
    const view = await this.spawnScript(WuFuCollectAllView.path, ActivityWuFuCollectAllView, {
      parent,
      zIndex: this._viewZindex.collectAll,
      // The view stays inactive until the curtain is closed and begins to open. When it reports
      // onShown, nothing is left to tell on leaving.
      setup: play => {
        play.node.active = false;
        play.init({ showAward, award, callBack, onShown: () => (this.untold = []) });
      },
    });
    await isClosed;
    // The board may have been destroyed during the loading or the animation.
    if (!this.isValid) return;
    void this.curtain?.perform(open);
    if (view) view.node.active = true;
    else {
      // Shows what is still untold, such as the last stage's award, and ends the play without
      // waiting for the pop-up to close.
      void this.showAwards(this.untold, false);
      callBack();
    }
  }
}
