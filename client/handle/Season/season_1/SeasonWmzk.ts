/*
 * Draws the server's page of a plum tree and plays the results of a watering on top of it. A
 * single watering goes through its results round by round: the round's number, then the new plums,
 * and in round seven their flight into the bags. Watering all shows only the pouring. During the
 * show the bags' counts advance locally, until initCurPlumCount sets them again from a message.
 * Leaving the tab stops the timers and leaves waiting steps unresolved, so nothing of an old show
 * reaches a later visit.
 */
import { EventPage } from '@game/client/handle/layerScript/Activity/kit/EventPage';
import { amountText } from '@game/client/util/amountText';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { type Request, request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { rankArray } from '@game/client/util/math/draws';
import { open } from '@game/client/util/shorthands';
import {
  type Award,
  buildProto,
  CmdCode,
  type SeasonWmzkMainPage,
  type SeasonWmzkWatering,
  type SeasonWmzkWaterResp,
} from '@game/common/proto';
import { act, Animation, bind, type ClickEvent, events, Label, Node, Prefab, Skeleton } from '@game/engine';
import { SeasonLuanDouConfig } from './SeasonLuanDouConfig';
import { SeasonOneActEnum, SeasonOneEvent, SeasonPlumState } from './SeasonOneData';
import { SeasonWmzkPlumItem } from './SeasonWmzkPlumItem';

export const PlumButton = { WATER: '1', WATER_ALL: '2', RULE: '3', GIFTS: '4' };

/**
 * One plum is made for each place. The messages' tree lists must have as many states as there are
 * plums, or initTreePlumByState ignores them.
 */
const PLACES = [
  [-135, 10],
  [-80, 165],
  [-60, 85],
  [36, 128],
  [60, -5],
  [135, 63],
  [215, -10],
  [220, 145],
] as const;

/** The bags, as the messages list them. */
const BAGS = [SeasonPlumState.COLORFUL, SeasonPlumState.YELLOW, SeasonPlumState.RED, SeasonPlumState.GREEN];

const HARVEST_ROUND = 7;
const REAP_AFTER = 1.5;
const STEP_SECONDS = 1;
/**
 * Must outlast the harvest: 1.5 seconds until it starts, up to 8 × 0.15 = 1.2 until the last plum
 * takes off and 0.35 of flight make 3.05, which leaves 1.95 for a full bag's animation.
 */
const HARVEST_SECONDS = 5;
const FLIGHT_SECONDS = 0.35;
const FLIGHT_INTERVAL = 0.15;

interface Bag {
  target: Node;
  /** The plums in it, as far as the show has come. */
  count: number;
  /** Its places, of which the filled ones are shown. */
  plumBag: Node;
  desc: Node;
}

/** One entry for each prop: the props by their ids, and what has a negative id after them. */
function summed(results: readonly SeasonWmzkWatering[]): Award[] {
  // Prop 7 with a count of 2 in one result and 3 in another ends as one entry with 5.
  const totals: Record<number, number> = {};
  for (const { id, count } of results.flatMap(({ awards }) => awards)) totals[id] = (totals[id] ?? 0) + count;
  return Object.entries(totals).map(([id, count]) => ({ id: Number(id), count }));
}

const ONCE = request(
  CmdCode.SEASON_WMZK_WATER,
  buildProto.SeasonWmzkWaterResp,
  buildProto.CmOneIntParamReq,
  { param: 1 },
  { awardsOf: ({ res }) => summed(res) },
);
/** The first result tells the sum of all. */
const ALL = request(CmdCode.SEASON_WMZK_WATER_ALL, buildProto.SeasonWmzkWaterResp, null, undefined, {
  awardsOf: ({ res }) => res.at(0)?.awards ?? [],
});

/** A plum tree: each watering brings its plums on, and every seventh round they fall into four bags that pay beans. */
export class SeasonWmzk extends EventPage<SeasonWmzkMainPage> {
  override subIndex = SeasonOneActEnum.SEASON_WMZK;
  totalProp = bind(AwardIconComponent);
  onceCost = bind(AwardIconComponent);
  curGetTotal = bind(Label);
  curCostTotal = bind(AwardIconComponent);
  curRound = bind(Label);
  totalItemInfo = bind(Node);
  tree = bind(Node);
  treeTemp = bind(Node);
  plumPre = bind(Prefab);
  roundNode = bind(Node);
  maskNode = bind(Node);
  warter = bind(Node);

  protected page = { cmdCode: CmdCode.SEASON_WMZK_MAIN_PAGE, resp: buildProto.SeasonWmzkMainPage };
  /** With the centre's own page, whose red points may have changed. */
  protected override afterTurn = [CmdCode.SEASON_WMZK_MAIN_PAGE, CmdCode.SEASON_PAGE];

  /**
   * Grows at each leaving, so unlessLeft can tell whether a step began in an earlier visit.
   */
  private visit = 0;
  private readonly _plumManager = new Map<SeasonPlumState, Bag>();

  override onLoad(): void {
    super.onLoad();
    this.initPlums();
  }

  initPlums(): void {
    this.addPlums();
    // The children must stand in the order of BAGS, since a bag gets its state by position only.
    this.totalItemInfo.children.forEach((target, index) => {
      this._plumManager.set(BAGS[index], { target, count: 0, plumBag: target.get('show'), desc: target.get('desc') });
    });
  }

  addPlums(): void {
    for (const [x, y] of PLACES) this.tree.addChild(this.plumPre.instantiate()).position = { x, y };
  }

  initView({ have, oneCost, cost, round, gain, count, score, tree }: SeasonWmzkMainPage): void {
    this.totalProp.setIcon(have?.id, have?.count);
    this.onceCost.setIconCustomCountPrefix(have?.id, oneCost, { showTips: false });
    this.curCostTotal.setIcon(have?.id, cost);
    this.curRound.string = String(round);
    this.curGetTotal.string = amountText(gain);
    this.initCurPlumCount(count, score);
    this.initTreePlumByState(tree, false);
    GameUtil.sendQueryThinPackInfo();
  }

  initTreePlumByState(states: readonly SeasonPlumState[], animate: boolean): void {
    if (states.length === this.plums.length) this.plums.forEach((plum, i) => plum.setPlumState(states[i], animate));
  }

  initCurPlumCount(counts: readonly number[], scores: readonly number[]): void {
    // Counts and scores belong together by index. If the lengths differ, as when reapAnimation has
    // no page to take scores from, the bags stay as they are.
    if (counts.length !== scores.length) return;
    BAGS.forEach((state, index) => {
      const bag = this._plumManager.get(state);
      if (!bag || counts[index] === undefined) return;
      bag.count = counts[index];
      // Places fill from the first: a count of 3 shows places 0, 1 and 2.
      bag.plumBag.children.forEach((slot, place) => (slot.active = place < bag.count));
      bag.target.get('coin', Label).string = `${amountText(scores[index])}豆`;
      bag.desc.component(Label).string = `获得${amountText(scores[index])}幸运豆`;
      bag.desc.active = false;
    });
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === PlumButton.WATER) this.reqWaterTimes(1);
    if (button === PlumButton.WATER_ALL) this.reqWaterTimes(10);
    if (button === PlumButton.RULE) open(SeasonLuanDouConfig.SubView.RULE, this.data?.rule ?? '');
    if (button === PlumButton.GIFTS) events.emit(SeasonOneEvent.CHANGE_ACT_PAGE, SeasonOneActEnum.SEASON_GIFT);
  }

  reqWaterTimes(times: number): void {
    // The number only chooses the request: 1 waters once and plays its rounds, anything else
    // waters all. The 10 itself is not sent.
    if (times === 1) this.water(ONCE, results => this.playWaterPlumCb(results));
    else this.water(ALL);
  }

  async playWaterPlumCb(results: readonly SeasonWmzkWatering[]): Promise<void> {
    // Counts on from the page that was on display before the watering, in a local variable, so the
    // page's data stays unchanged.
    let round = this.data?.round ?? 0;
    for (const result of results) {
      // Round 6 becomes 7, and round 7 starts again at 1.
      round = (round % HARVEST_ROUND) + 1;
      this.curRound.string = String(round);
      await this.unlessLeft(this.roundNode.component(Animation).perform());
      this.initTreePlumByState(result.tree, true);
      const isHarvest = round === HARVEST_ROUND;
      // Scheduled rather than awaited, so the new plums can be seen on the tree first. The longer
      // wait below covers the whole harvest.
      if (isHarvest) this.scheduleOnce(() => this.reapPlums(result), REAP_AFTER);
      await this.unlessLeft(this.wait(isHarvest ? HARVEST_SECONDS : STEP_SECONDS));
    }
  }

  /** The plums leave the tree one by one, in any order. */
  reapPlums(result: SeasonWmzkWatering): void {
    // Eight plums give delays from 0.15 to 1.2 seconds. Empty places have a delay too, which goes
    // unused.
    const delays = rankArray(this.plums.map((_, index) => (index + 1) * FLIGHT_INTERVAL));
    this.plums.forEach((plum, index) => {
      // Read before the plum is emptied below, because the copy and its later flight still need
      // the state.
      const state = plum.PlumState;
      if (state === SeasonPlumState.NULL) return;
      // A copy makes the flight, so the real plum stays on the tree for the next round. Copies
      // live in treeTemp, where onDisable finds those still under way.
      const copy = this.treeTemp.addChild(this.plumPre.instantiate());
      copy.position = this.treeTemp.fromWorld(plum.node.worldPosition);
      copy.component(SeasonWmzkPlumItem).PlumState = state;
      plum.PlumState = SeasonPlumState.NULL;
      this.scheduleOnce(() => void this.reapAnimation(copy, state, result), delays[index]);
    });
  }

  async reapAnimation(copy: Node, state: SeasonPlumState, { count }: SeasonWmzkWatering): Promise<void> {
    const bag = this._plumManager.get(state);
    // The count is also the index of the next free place. Without a bag or such a place the copy
    // is dropped.
    const slot = bag?.plumBag.children[bag.count];
    if (!bag || !slot) return copy.destroy();
    // Moved on before the flight, so a plum of the same state that takes off meanwhile aims at the
    // next place. In a bag of five, 4 becomes 0, which marks it as full.
    bag.count = (bag.count + 1) % bag.plumBag.children.length;
    const isFull = bag.count === 0;
    const place = this.treeTemp.fromWorld(slot.worldPosition);
    await copy.perform(act.parallel(act.moveTo(FLIGHT_SECONDS, place), act.scaleTo(FLIGHT_SECONDS, slot.scale)));
    slot.active = true;
    copy.destroy();
    if (!isFull) return;
    await this.unlessLeft(bag.target.component(Animation).perform());
    // Only the plum that filled a bag gets here. The counts come from this result, the scores from
    // the page.
    this.initCurPlumCount(count, this.data?.score ?? []);
  }

  /** Cuts the show short. A player who comes back to the tab finds the server's page. */
  override onDisable(): void {
    this.visit++;
    this.unscheduleAll();
    // The show can't switch the water off itself once its step is left unresolved.
    this.warter.active = false;
    for (const copy of this.treeTemp.children) copy.destroy();
  }

  private get plums(): SeasonWmzkPlumItem[] {
    return this.tree.getComponentsInChildren(SeasonWmzkPlumItem);
  }

  private water(watering: Request<SeasonWmzkWaterResp>, play?: (results: readonly SeasonWmzkWatering[]) => unknown) {
    void this.play(watering, {
      shield: this.maskNode,
      show: async ({ res }) => {
        this.warter.active = true;
        await this.unlessLeft(this.warter.component(Skeleton).perform('animation'));
        this.warter.active = false;
        await play?.(res);
      },
    });
  }

  /** Never resolves once the tab was left, so that a show which was cut short doesn't go on behind a new page. */
  private async unlessLeft(step: Promise<unknown>): Promise<void> {
    // Noted before the wait, so a leaving is noticed even if the player is back by the time the
    // step ends. A step that fails still throws to its caller.
    const { visit } = this;
    await step;
    if (visit !== this.visit) await new Promise<never>(() => {});
  }
}
