/*
 * Runs the page of gift packs that unlock as progress grows. A reply picks a box that can still be
 * bought, fills the front card with it and sets the boxes and the bar. A tap on another box, or a
 * reply that finds the chosen one bought up, goes through shuffleTo, which swaps the two cards.
 * The box index and the card index are the shared state: the first names the pack, the second the
 * card that shows it.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode, type HaiShenGiftBox, type HaiShenLiBaoPageResp } from '@game/common/proto';
import { act, bind, bindAll, Button, type ClickEvent, Label, lerp, Node, ProgressBar, scenes } from '@game/engine';
import { EventPage } from '../../Activity/kit/EventPage';
import { buyListedPack } from '../../gifts/buyListedPack';
import { SeaGodRoadMsgMap, SeaGodSubContentIndex } from '../SeaGodRoadConstanVals';
import { showRule } from '../SeaGodRoadRule';
import { GiftCard } from './GiftCard';

/** Where the boxes stand along the bar, as shares of it. */
export const PLACES = [0.069, 0.245, 0.439, 0.674, 1];

/**
 * The arriving card uses this once for its rise and once for its fall, so a whole shuffle takes
 * 0.5, as long as SHRINK on the leaving card.
 */
const HALF_SHUFFLE = 0.25;
const RISE = 120;
const SHUFFLE = 'shuffle';
const SHRINK = act.sequence(act.scaleTo(HALF_SHUFFLE, 0.93), act.scaleTo(HALF_SHUFFLE, 1));

const canBeBoughtToday = ({ userBuyCount, maxBuyCount }: HaiShenGiftBox) => userBuyCount < maxBuyCount;

/** The bar reaches each box exactly when the progress reaches its need. */
export function barAt(progress: number, needs: readonly number[]): number {
  // Needs must ascend, as the first one not yet passed marks the stretch. For needs 10 and 30,
  // progress 20 is halfway along the second stretch, so the bar stands halfway between 0.069 and
  // 0.245, at 0.157. Progress beyond the last need fills the bar.
  const next = needs.findIndex(need => progress <= need);
  if (next < 0) return 1;
  const [need, needBefore] = [needs[next], needs[next - 1] ?? 0];
  // Equal neighbours, or a first need of 0, would divide by zero. Such a stretch counts as done,
  // so progress 0 with a first need of 0 puts the bar at the first box.
  const share = need > needBefore ? (progress - needBefore) / (need - needBefore) : 1;
  return lerp(PLACES[next - 1] ?? 0, PLACES[next], share);
}

/** In percent, cut off after two decimals. */
export function exactPercentText(progress: number, need: number): string {
  // Cutting the text instead of rounding keeps an unfinished bar from reading 100%: 99999 of
  // 100000 gives 99.99%. One of 8 is 12.5 and becomes 12.50%, while 1 of 4 stays 25%.
  const [whole, decimals] = String((100 * progress) / need).split('.');
  return decimals ? `${whole}.${decimals.padEnd(2, '0').slice(0, 2)}%` : `${whole}%`;
}

/** Packs that open along a bar. The chosen one lies on a card, which is shuffled in front of the last. */
export class seaGodRoadGiftPackage extends EventPage<HaiShenLiBaoPageResp> {
  p_boxNodeAry = bindAll(Node);
  p_progress = bind(ProgressBar);
  p_progressLb = bind(Label);
  /** Points at the chosen box. */
  p_arrowNode = bind(Node);
  p_cardNodeAry = bindAll(GiftCard);
  override subIndex = SeaGodSubContentIndex.GiftPackage;

  protected page = SeaGodRoadMsgMap[SeaGodSubContentIndex.GiftPackage];

  private _currentBoxIndex = 0;
  /** The card in front. */
  private _currentCardVieIndex?: number;

  private get currentBox(): HaiShenGiftBox | undefined {
    return this.data?.itemList[this._currentBoxIndex];
  }

  onClickBox(_event: ClickEvent, index: string): void {
    // A tap on the chosen box does nothing, as a shuffle would bring in a second card with the
    // same pack.
    if (this.data && Number(index) !== this._currentBoxIndex) this.shuffleTo(Number(index));
  }

  onClickBuy({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const { data, currentBox: box } = this;
    // The conditions are tested again on the tap: there must be a page, the need must be met, and
    // the day's limit must not be used up. A box bought 1 of 1 times stops here.
    if (!data || !box || data.process < box.needProcess || !canBeBoughtToday(box)) return;
    buyListedPack(box.liBaoId, SPECIALSHOPICONPATH.haishenzhilulibao, () => closeViews(ViewConstantVals.FIRSTRECHARGE));
  }

  onClickAward({ target }: ClickEvent, index: string): void {
    GameUtil.unMadClick(target);
    // The index counts through the whole award list, so 0 is the main award and 1 is the first of
    // the smaller slots on the card.
    const award = this.currentBox?.awards[Number(index)];
    if (award && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, award.id);
  }

  onClickRule({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    showRule(this.data?.playRule);
  }

  protected initView(page: HaiShenLiBaoPageResp): void {
    // This must run while the card index may still be undefined, since that is how it tells the
    // first reply from later ones. The first choice of a box is then made without a shuffle.
    this.checkCanBuyBox(page.itemList);
    this.refreshBoxAwardPos(page);
    this._currentCardVieIndex ??= 0;
    this.refreshBoxClickInfo();
    this.refreshProgress(page);
    // A new main page lets the hub redraw its dots after this page has changed.
    ask(CmdCode.HAI_SHEN_MAIN_PAGE);
  }

  private refreshBoxAwardPos({ process, itemList }: HaiShenLiBaoPageResp): void {
    this.p_boxNodeAry.forEach((box, index) => {
      const entry = itemList[index];
      box.active = entry !== undefined;
      if (!entry) return;
      box.get('Box/Tips').active = entry.status === 1;
      const isReached = process >= entry.needProcess;
      box.get('Box/Icon', Button).interactable = isReached;
      box.get('Box/lock').active = !isReached;
    });
  }

  private refreshProgress({ process, itemList }: HaiShenLiBaoPageResp): void {
    const needs = itemList.map(({ needProcess }) => needProcess);
    this.p_progress.progress = barAt(process, needs);
    this.p_progressLb.string = exactPercentText(process, needs.at(-1) ?? 1);
  }

  /** Moves on from a box that is bought up for the day. */
  private checkCanBuyBox(boxes: readonly HaiShenGiftBox[]): void {
    if (this.currentBox && canBeBoughtToday(this.currentBox)) return;
    // The search starts from the first box, so it can go back as well as forward, and it doesn't
    // look at the need, so it may land on a locked box. If the whole list is bought up, the choice
    // stays.
    const next = boxes.findIndex(canBeBoughtToday);
    if (next < 0) return;
    if (this._currentCardVieIndex === undefined) this._currentBoxIndex = next;
    else this.shuffleTo(next);
  }

  private shuffleTo(box: number): void {
    this._currentBoxIndex = box;
    // The card index turns before the refresh, so the new pack is written on the card that lay
    // behind and the old one stays readable while it leaves.
    this._currentCardVieIndex = this._currentCardVieIndex === 0 ? 1 : 0;
    this.refreshBoxClickInfo();
    this.runCardAnim();
  }

  private refreshBoxClickInfo(): void {
    const { data, currentBox } = this;
    if (!data || !currentBox) return;
    const isShown = this.p_cardNodeAry[this._currentCardVieIndex ?? 0].show(currentBox, data.process);
    // The arrow follows only if the card took the pack. Otherwise it would point at a box whose
    // pack isn't shown.
    if (isShown) this.p_arrowNode.x = this.p_boxNodeAry[this._currentBoxIndex].x;
  }

  private runCardAnim(): void {
    const front = this._currentCardVieIndex ?? 0;
    // There are two cards, so 1 - front is the other one.
    const [arriving, leaving] = [front, 1 - front].map(index => this.p_cardNodeAry[index].node);
    // The order changes at the top of the rise: the arriving card goes up behind the other and
    // comes down in front of it.
    const comeInFront = act.call(() => ([arriving.zIndex, leaving.zIndex] = [1, 0]));
    const { x } = arriving;
    arriving.run(
      act.sequence(act.moveTo(HALF_SHUFFLE, { x, y: RISE }), comeInFront, act.moveTo(HALF_SHUFFLE, { x, y: 0 })),
      SHUFFLE,
    );
    // Both cards end at y 0, so one that is sent away while still raised comes down too.
    leaving.run(act.parallel(SHRINK, act.moveTo(HALF_SHUFFLE, { x: leaving.x, y: 0 })), SHUFFLE);
  }
}
