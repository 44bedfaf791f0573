/*
 * Draws prizes for tickets and shows each result as a light running round a ring. A page fills the
 * labels and costs and, at first, the ring's cells. A click goes to draw, which checks the page's
 * limits and sends the request. The reply goes through runLight, then endRun restores the page and
 * the awards and conversions are shown. The mask event sent at the start of a run has its
 * counterpart in endRun.
 */
import { playCircleAnim } from '@game/client/util/Components/animation/highlightRuns';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import {
  buildProto,
  CmdCode,
  type ShanHaiDuoBaoDoDrawResp,
  type ShanHaiDuoBaoPageInfoResp,
  type ShanHaiPrize,
} from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Prefab } from '@game/engine';
import { showConversion, showRule, showTip } from '../../notices';
import {
  ShanHaiNotifyEvent,
  ShanHaiRichLabelTips,
  ShanHaiSubContentIndex,
  ShanHaiSubMsgMap,
} from '../../ShanHaiConstanVals';
import { ShanHaiSubContent } from '../../ShanHaiSubContent';
import { ShanHaiLotteryLayerItem } from './ShanHaiLotteryLayerItem';

/**
 * The numbers are sent as the draw count and also serve as the keys of _needCost.
 */
const _lotteryList = { one: 1, ten: 10 };
const STEP_SECONDS = 0.05;

/** A ring of prizes, round which a light runs to each one that is won. */
export class ShanHaiLotteryLayer extends ShanHaiSubContent<ShanHaiDuoBaoPageInfoResp> {
  p_itemNodeAry = bindAll(Node);
  p_itemPre = bind(Prefab);
  p_oneLb = bind(Label);
  p_tenLb = bind(Label);
  p_leftDrawLb = bind(Label);
  p_leftCertificateCnt = bind(Label);
  p_ligthNode = bindAll(Node);
  /** These give way to `p_awardShowNode`, where the prizes of several draws gather. */
  p_hideNode = bindAll(Node);
  p_awardShowNode = bind(Node);
  p_awardPrefab = bind(Prefab);
  override subIndex = ShanHaiSubContentIndex.Lottery;

  protected page = ShanHaiSubMsgMap[ShanHaiSubContentIndex.Lottery];

  /** The tickets for so many draws. */
  private _needCost: Record<number, number> = {};

  onOneClick(event: ClickEvent): void {
    this.draw(event, _lotteryList.one);
  }

  onTenClick(event: ClickEvent): void {
    this.draw(event, _lotteryList.ten);
  }

  ruleClick(): void {
    showRule(this.data?.rules);
  }

  protected initView(page: ShanHaiDuoBaoPageInfoResp): void {
    // The cells are built once and later pages change only the numbers. Without this test each
    // refresh would add another set of cells to the ring.
    if (this.p_itemNodeAry[0].children.length === 0) this.createItem(page.prizeList);
    this.p_leftCertificateCnt.string = `${page.leftDiamondCount}`;
    this.p_oneLb.string = `x${page.oneTimesCost}`;
    this.p_tenLb.string = `x${page.tenTimesCost}`;
    this.p_leftDrawLb.string = `${page.leftDrawTimes}`;
    this._needCost = { [_lotteryList.one]: page.oneTimesCost, [_lotteryList.ten]: page.tenTimesCost };
  }

  private createItem(prizes: readonly ShanHaiPrize[]): void {
    // Prizes beyond the number of ring nodes are left out, since there would be no node at their
    // slot.
    prizes.slice(0, this.p_itemNodeAry.length).forEach(({ index, itemId, itemCount, rare }, slot) => {
      const cell = this.p_itemPre.instantiate();
      const fields = { index, propId: itemId, propCount: itemCount, iconFalg: rare };
      // The fields must be set before the cell joins the ring, because the item reads them in its
      // onLoad.
      Object.assign(cell.component(ShanHaiLotteryLayerItem), fields);
      this.p_itemNodeAry[slot].addChild(cell);
    });
  }

  private draw({ target }: ClickEvent, drawTimes: number): void {
    GameUtil.unMadClick(target);
    // Until a page has come there are no limits or costs to check against.
    if (!this.data) return;
    // With 5 draws left, a single draw passes and ten are refused. The tickets are checked only
    // after this.
    if (this.data.leftDrawTimes < drawTimes) return void showTip(ShanHaiRichLabelTips.lotteryNumberError);
    if (this.data.leftDiamondCount < this._needCost[drawTimes])
      return void showTip(ShanHaiRichLabelTips.lotteryCountError);
    // The reply lists its prizes by itemId and itemCount, so awardsOf renames these to the id and
    // count of an award.
    const draw = request(
      CmdCode.SHAN_HAI_DUO_BAO_DO_DRAW,
      buildProto.ShanHaiDuoBaoDoDrawResp,
      buildProto.ShanHaiDuoBaoDoDrawReq,
      { drawTimes },
      { awardsOf: ({ awards }) => awards.map(({ itemId, itemCount }) => ({ id: itemId, count: itemCount })) },
    );
    void this.play(draw, {
      show: reply => this.runLight(reply),
      present: (awards, { extraPrizeList }) => {
        // The page may have been closed during the run. Its nodes are then left alone, but the
        // awards are still shown.
        if (this.isValid) this.endRun();
        GameUtil.showAward(awards);
        // Each conversion is queued as a view of its own, after the awards have been handed over.
        for (const { itemId, exchangeCount } of extraPrizeList)
          GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.AWARDANIM, () => showConversion(itemId, exchangeCount));
      },
      // After an answer runLight has already asked for the page, so only an unanswered request
      // asks here.
      refresh: wasAnswered => wasAnswered || this.refresh(),
    });
  }

  private async runLight({ leftDiamondCount, awards }: ShanHaiDuoBaoDoDrawResp): Promise<void> {
    events.emit(ShanHaiNotifyEvent.ShanHaiMaskOpen);
    // The ticket count comes straight from the reply, so it is right before the refreshed page
    // arrives.
    this.p_leftCertificateCnt.string = `${leftDiamondCount}`;
    this.refresh();
    // Without a prize the light has nowhere to stop.
    if (awards.length === 0) return;
    // A single draw keeps these nodes in place. Ten prizes hide them to make room for the gathered
    // icons.
    for (const node of this.p_hideNode) node.active = awards.length === 1;
    await playCircleAnim(awards, this.p_itemNodeAry, this.p_ligthNode, STEP_SECONDS, {
      dragDt: 0,
      // The number of the stop is the index of its prize, so the icons gather in the order of the
      // draws.
      openOneAwardCall: stop => this.createAwardIcon(awards[stop]),
    });
  }

  private createAwardIcon({ itemId, itemCount }: ShanHaiPrize): void {
    const cell = this.p_awardShowNode.addChild(this.p_awardPrefab.instantiate());
    cell.component(AwardIconComponent).setIconCustomCountPrefix(itemId, itemCount, { prefix: 'x' });
  }

  /** Also for a run that was cut short. */
  private endRun(): void {
    events.emit(ShanHaiNotifyEvent.ShanHaiMaskClose);
    for (const light of this.p_ligthNode) {
      // The actions are stopped before the light goes out, so that an unfinished one can't go on
      // changing the node.
      light.stopAllActions();
      light.active = false;
    }
    for (const node of this.p_hideNode) node.active = true;
    this.clearLayoutChilder();
  }

  private clearLayoutChilder(): void {
    // Otherwise the next draw would add its icons to those of this one.
    for (const cell of this.p_awardShowNode.children) cell.destroy();
  }
}
