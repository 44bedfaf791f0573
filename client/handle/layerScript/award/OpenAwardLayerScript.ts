/*
 * Works in one of two modes, chosen by `use` in the view's data. In show mode, '0', the gains go
 * through checkSqBonus to operationData, which merges, sorts and pages them, and a tap or the
 * countdown ends the page in onClickBg. Otherwise onShowUseProp takes props off `usable` one by
 * one, a use is sent, and takeUseReply collects the yield in `opened`, to be shown in batches.
 * Whatever closes the pop-up, onDestroy decides whether the chain goes on or is finished, so
 * hasFollowUp must be right before the close.
 */
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { MySdk } from '@game/client/sdk/MySdk';
import { GAINS_SHOWN } from '@game/client/util/Components/awards/EventFigure';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { AwardViewData } from '@game/client/util/gameutil/awards';
import type { AwardItem } from '@game/client/util/records/sessionShapes';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { setInTurn } from '@game/client/util/views/turns';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode, type LoginServerPackageResp } from '@game/common/proto';
import { events, type Node, scenes } from '@game/engine';
import { bonusIn, ShenQiAwardLayerBonus } from '../shenQi/ShenQiAwardLayerBonus';
import { finestFirst, type Gain, isTrifle, onDealSameProp, onGetUseItems, toGain } from './awardLists';
import { AwardStage } from './AwardStage';
import { bookUse, needsBoundPhone, sendUse, wearGrantedSkin } from './propUse';

const CELLS_PER_PAGE = 8;
const OPENED_PER_BATCH = 5;
const PAGE_SECONDS = 5;
const ADVANCE_SECONDS = 3;

/**
 * Announces gains, a page at a time, and then offers the usable ones. Each page is a pop-up that opens the next; the
 * last of the chain unlocks the queue and tells the opener. It credits only what a use yields.
 */
export class OpenAwardLayerScript extends AwardStage {
  private data: AwardViewData = { items: [], use: '0', bLock: false, bOpenUse: true };
  /**
   * The scene at the time of opening. When it is no longer valid, onDestroy opens nothing and
   * calls nobody back.
   */
  private scene: Node | null = null;
  private page: Gain[] = [];
  private nextPage: Gain[] = [];
  /**
   * May be the very array that came in as useItems: onShowUseProp shifts props off it, so whoever
   * shares the array sees which ones are left.
   */
  private usable: AwardItem[] = [];
  /**
   * Stays set after a use is sent, so a refused prop can be tried again with the same button.
   */
  private offered?: Gain;
  /** What uses yielded: still to be shown, and of the latest. */
  private opened: Gain[] = [];
  private lastOpened: Gain[] = [];
  /**
   * Set once the first cells are complete and never reset; until then taps on the background are
   * ignored.
   */
  private areCellsUp = false;
  private isBonusPlaying = false;
  private hasSentUse = false;
  /**
   * Tells onDestroy that onClickBg opens the next pop-up itself. Without it the next page would
   * open twice.
   */
  private hasFollowUp = false;

  override onLoad(): void {
    this.data = PopDataLayer.of(this, Views.OPENAWARDLAYER).data ?? this.data;
    this.scene = scenes.current;
    // The show beneath goes on when the awards are closed, so its page is not to tell the end before.
    if (this.data.ext?.overCallBack) setInTurn(this, Infinity);
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, buildProto.LoginServerPackageResp, this.takeUseReply);
    PopLayerManger.closeView(Views.MALL);
    const [showTitle, useTitle] = this.titleArr;
    showTitle.active = this.isShowMode;
    useTitle.active = !this.isShowMode;
    // Until the award is there, there is nothing to use.
    this.useBtnNode.active = false;
  }

  override start(): void {
    const gains = this.data.items.map(toGain);
    if (this.isShowMode) return this.checkSqBonus(gains);
    this.usable = this.data.useItems ?? [...gains];
    void this.onShowUseProp();
    // All uses are sent at once, while the offers pass by on a timer with the button hidden.
    if (this.data.autoUse) this.autoUseProp(gains);
  }

  override onDestroy(): void {
    const { bOpenUse, bLock, ext } = this.data;
    // A page checks the guides for its own gains only, as later pages do the same for theirs. In
    // use mode it is the props not yet offered, and what the latest use yielded.
    const kept = this.isShowMode ? this.page : this.usable.map(toGain);
    for (const { id } of [...kept.filter(({ cnt }) => cnt > 0), ...this.lastOpened]) GameUtil.onCheckPropGuide(id);
    if (!bOpenUse) {
      events.emit(ConstantVals.LGDBAWARDANIEND);
      events.emit(ConstantVals.DRAGONTREASURERESULTCLOSE);
    }
    if (this.hasFollowUp || !this.scene?.isValid) return;
    // Closed by the back key or along with another pop-up, it still tells what else was won.
    if (this.nextPage.length > 0) return this.openNext();
    // The chain ends then, too, or the queue would wait for ever.
    if (bLock) GameUtil.setPopViewListUnLock();
    if (MySdk.ins.getIsQzone()) events.emit(ConstantVals.AWARDANIMPLAYOVER);
    ext?.overCallBack?.();
  }

  async onClickBg(): Promise<void> {
    // The countdown ends here too, so during a bonus neither a tap nor the time running out closes
    // the page.
    if (!this.isShowMode || !this.areCellsUp || this.isBonusPlaying) return;
    const { bOpenUse } = this.data;
    const home = GameUtil.getIsRoomScene() ? this.cannonNode : this.bagNode;
    await this.flyAway(bOpenUse ? home : this.bulletGoBagNode);

    // Must come before close, because onDestroy reads it.
    this.hasFollowUp = this.followUp() !== null;
    this.close();
    this.openNext();
  }

  onClickUse(): void {
    const { offered } = this;
    if (!offered) return;
    if (needsBoundPhone(offered.id)) void PopLayerManger.popView(Views.BINDINGPHONE);
    else this.use(offered);
  }

  /**
   * Skips the prop on offer without using it. The timer of automatic use calls this as well, to
   * move on to the next.
   */
  onClickUseClose(): void {
    void this.onShowUseProp();
  }

  /**
   * Yields still waiting come first, then the end if no prop is left, and only then the next
   * offer. Runs by tap or when a batch has been up for three seconds.
   */
  onClickOpenUseBg(): void {
    if (this.opened.length > 0) return this.onShowOpenAward();
    if (this.usable.length === 0) return this.close();
    this.hideOpened();
    this.useBtnNode.active = !this.data.autoUse;
    void this.onShowUseProp();
  }

  private get isShowMode(): boolean {
    return this.data.use === '0';
  }

  /** With an artifact's bonus, the awards are first shown as they were without it. */
  private checkSqBonus(gains: Gain[]): void {
    const bonus = bonusIn(this.data.ext?.sqBonus);
    // Handed to the bonus view as well, which can show the list anew. Called without the second
    // argument, it marks the bonus as over and lets the page be closed.
    const show = (list: Gain[], isBonusPlaying = false) => {
      this.isBonusPlaying = isBonusPlaying;
      this.p_useBtnNode.active = !isBonusPlaying;
      void this.operationData(list);
    };
    this.p_sqAwardLayerBonus.active = bonus !== null;
    show(bonus?.originAwards.map(toGain) ?? gains, bonus !== null);
    if (bonus) void this.p_sqAwardLayerBonus.component(ShenQiAwardLayerBonus).setView(bonus, show, gains);
  }

  private async operationData(gains: Gain[]): Promise<void> {
    const { ext, useItems } = this.data;
    GuideGlobalData.ins._propGuideList = [];
    // Two gains of 2 locks become one of 4, unless the opener asks to keep them apart.
    const sorted = finestFirst(ext?.breakMergeProp ? gains : onDealSameProp(gains));
    // The first page finds the usable props among all gains, not only its own eight. Later pages
    // receive them as useItems, or those of earlier pages would be lost.
    this.usable = useItems?.length ? useItems : onGetUseItems(sorted);
    this.page = sorted.slice(0, CELLS_PER_PAGE);
    this.nextPage = sorted.slice(CELLS_PER_PAGE);
    // A later page brings useItems, even if empty, and so never gives way; nor does one with a
    // bonus.
    if (isTrifle(sorted) && !useItems && !ext?.sqBonus) this.giveWay();
    events.emit(GAINS_SHOWN, ext?.isClaim ? 'nod' : 'hop');
    await this.onShowAward(this.page);
    this.areCellsUp = true;

    this.countDownTimeLab.node.active = true;
    // Shows 5 down to 0 and closes at 0, after five waits of a second.
    for (let left = PAGE_SECONDS; ; left--) {
      this.countDownTimeLab.string = `点击空白处领取(${left}s)`;
      if (left === 0) return this.onClickBg();
      await this.wait(1);
    }
  }

  private openNext(): void {
    const followUp = this.followUp();
    if (!followUp) return;
    const { bLock, bOpenUse, ext } = this.data;
    // The opener's callback travels on in ext, but the bonus is dropped, or it would play again on
    // the next page.
    const data: AwardViewData = { ...followUp, bLock, bOpenUse, ext: { ...ext, sqBonus: undefined } };
    void PopLayerManger.popView(Views.OPENAWARDLAYER, data);
  }

  /**
   * Remaining pages go before the offer. With 11 gains the first page passes on 3, and the second,
   * having no next page, turns to the usable props.
   */
  private followUp(): Pick<AwardViewData, 'items' | 'use' | 'useItems'> | null {
    if (this.nextPage.length > 0) return { items: this.nextPage, use: '0', useItems: this.usable };
    return this.usable.length > 0 && this.data.bOpenUse ? { items: this.usable, use: '1' } : null;
  }

  private async onShowUseProp(): Promise<void> {
    const next = this.usable.shift();
    if (!next) return this.close();
    this.offered = toGain(next);
    await this.onShowAward([this.offered]);
    // Only the first offer reveals the button here, once its cell is up; after a batch
    // onClickOpenUseBg does it.
    if (!this.areCellsUp) this.useBtnNode.active = !this.data.autoUse;
    this.areCellsUp = true;
    if (this.data.autoUse) this.scheduleOnce(this.onClickUseClose, ADVANCE_SECONDS);
  }

  private autoUseProp(gains: readonly Gain[]): void {
    // A prop that demands a bound phone is passed over silently, since nobody asked for it to be
    // used.
    for (const gain of gains) if (!needsBoundPhone(gain.id)) this.use(gain);
  }

  private use(gain: Gain): void {
    if (GameUtil.onCheckRealNameAuth(gain.id)) return;
    this.hasSentUse = true;
    sendUse(this, gain);
  }

  private takeUseReply(reply: LoginServerPackageResp): void {
    // Replies to uses sent from elsewhere arrive here too, and booking them would count their
    // yield again.
    if (!this.hasSentUse) return;
    if (reply.type !== USE_OPERATION) return;
    // Only an explicit false leaves the score alone; a missing flag refreshes it.
    this.lastOpened = bookUse(reply, this.data.ext?.isRefrshScore !== false);
    this.opened.push(...this.lastOpened);
    wearGrantedSkin(this, reply.itemid);
    // Automatic uses are answered in a burst; later answers wait for the batch that is up.
    if (this.openUseNode.active) return;
    // A use that yielded nothing goes straight to the next offer. In automatic use the timer does
    // that.
    if (this.opened.length > 0) this.onShowOpenAward();
    else if (!this.data.autoUse) void this.onShowUseProp();
  }

  private onShowOpenAward(): void {
    // Taking the batch out of `opened` is what makes progress: 12 gains are shown as 5, 5 and 2.
    this.showOpened(this.opened.splice(0, OPENED_PER_BATCH));
    this.scheduleOnce(this.onClickOpenUseBg, ADVANCE_SECONDS);
  }

  private close(): void {
    PopDataLayer.of(this).close();
  }
}
