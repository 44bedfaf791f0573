/*
 * Plays the card game of event 447. A press goes through sendQuery, which guards it, to turn,
 * which sends it; playFireAnim then shows the card, the light of a dragon and the run round the
 * pool, and showAwards hands out the result. Two pieces of state hold this together: _openList
 * bars a second press on an open card, and isSetFull holds back the next deal until layNewCards
 * has turned the old cards down.
 */
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { type Award, buildProto, CmdCode, type DragonNewYearCollectPageRes } from '@game/common/proto';
import { act, bind, bindAll, type ClickEvent, Label, MotionStreak, Node, random } from '@game/engine';
import { Activity447CardItem, DRAGON_CARD } from './Activity447CardItem';
import { Activity447Config } from './Activity447Data';
import { PoolPlay } from './PoolPlay';

const _actionConfig = { lightFadeIn: 0.2, lightT: 0.5, offset: 300, bezierDelayT: 1.5, lotterySpeed: 0.1 };
const LAPS = [2, 3, 4];
const SCORE = ConstantVals.PROPDATA_LUCKYSCORE;

const isDragon = ({ id }: Award): boolean => id === DRAGON_CARD;

/** Cards are turned until all the dragons among them are found, which wins a prize and brings new cards. */
export class Activity447CollectLottery extends PoolPlay<DragonNewYearCollectPageRes> {
  p_finalAward = bind(Label);
  p_listContent = bindAll(Activity447CardItem);
  /** The lights of the dragons, each in its dragon. One that is transparent is out. */
  p_leftDragon = bindAll(Node);
  p_lightNode = bind(MotionStreak);

  protected page = { cmdCode: CmdCode.DRAGON_COLLECT_PAGE, resp: buildProto.DragonNewYearCollectPageRes };

  /** The cards that were turned in this view and still lie open. */
  private readonly _openList = new Set<number>();
  /** From the last dragon until new cards lie there. The server has dealt them already. */
  private isSetFull = false;

  /**
   * The card's index comes as text. Nothing is sent before the page has named a price, for a card
   * that was already turned here, or while a full set is waiting to be replaced.
   */
  sendQuery(_event: ClickEvent, index: string): void {
    const card = Number(index);
    if (this.data?.cost && !this.isSetFull && !this._openList.has(card)) this.turn(card, this.data.cost);
  }

  protected poolOf({ poolAward }: DragonNewYearCollectPageRes) {
    return poolAward;
  }

  protected override initView(data: DragonNewYearCollectPageRes): void {
    super.initView(data);
    this.p_finalAward.string = `${PropmultManager.convertNumberByMultRate(data.finalAward?.count ?? 0)}`;
    // While the set is full, the page's open cards belong to the next deal. Showing them now would
    // wipe the finished cards too early.
    if (!this.isSetFull) this.showCards(data.open);
  }

  private showCards(open: DragonNewYearCollectPageRes['open']): void {
    // Cards that the page no longer reports as open are forgotten, so that they can be turned
    // again after a new deal. A Set allows an entry to be deleted while it is being walked.
    for (const card of this._openList) if (!open.some(({ pos }) => pos === card)) this._openList.delete(card);
    this.p_listContent.forEach((card, index) =>
      card.setExisit(open.find(({ pos }) => pos === index)?.award ?? undefined),
    );
    // Two dragons found light the places 0 and 1; the others get opacity 0, by which
    // showDragonAnim finds the next dark one.
    const found = open.filter(({ award }) => award && isDragon(award)).length;
    this.p_leftDragon.forEach((light, index) => (light.opacity = index < found ? 255 : 0));
  }

  private turn(card: number, cost: NonNullable<DragonNewYearCollectPageRes['cost']>): void {
    void this.playOption(Activity447Config.OPTID447.CollectLottery, card, {
      cost: this.costOf(cost),
      show: ({ awards }) => {
        this._openList.add(card);
        return this.playFireAnim(this.p_listContent[card], awards);
      },
      present: awards => this.showAwards(awards),
    });
  }

  /** More than one award tells that the set is full. */
  private async playFireAnim(card: Activity447CardItem, awards: readonly Award[]): Promise<void> {
    // A dragon goes before anything else, since the turn that fills the set brings prizes along
    // with it. Without a dragon, the first award is the card's own.
    await card.playAnim(awards.find(isDragon) ?? awards.at(0));
    if (awards.some(isDragon)) await this.showDragonAnim(card.node);
    if (awards.length > 1) await this.runHighlight(this.prizesIn(awards));
  }

  /**
   * Sends a streak of light from the card to the first dark dragon and then lights it. If no
   * dragon is dark, nothing happens.
   */
  private async showDragonAnim(card: Node): Promise<void> {
    const dark = this.p_leftDragon.find(({ opacity }) => opacity === 0);
    if (!dark?.parent) return;
    const { lightFadeIn, lightT, offset, bezierDelayT } = _actionConfig;
    const { node } = this.p_lightNode;
    // Card and dragon may hang elsewhere in the tree, so their places are converted to the space
    // of the streak's parent.
    const placeOf = (other: Node) => node.parent!.fromWorld(other.worldPosition);
    const from = placeOf(card);
    Object.assign(node, { active: true, position: from });
    // Cleared after the node has been moved; otherwise a trail would be drawn from where the last
    // flight ended.
    this.p_lightNode.reset();
    const above = { x: from.x + 100, y: from.y + offset };
    await node.perform(
      act.sequence(act.bezierTo(lightT, [from, above, placeOf(dark.parent)]), act.delay(bezierDelayT)),
    );
    node.active = false;
    dark.run(act.fadeIn(lightFadeIn));
  }

  private runHighlight(prizes: readonly Award[]): Promise<void> {
    const placeOf = ({ id, count }: Award) => this._awardPool.findIndex(it => it.id === id && it.count === count);
    // The run stops at the last prize that the pool contains: places of [2, -1, 4] give 4. If none
    // is found, it stops at cell 0.
    const index = prizes.map(placeOf).findLast(place => place >= 0) ?? 0;
    // Children beyond the length of the pool show no award and are left out of the run.
    const cells = this.p_node.children.slice(0, this._awardPool.length);
    return new Promise(overCall =>
      AnimationUtil.instance.playCircleAnim1(this, index, cells, random.pick(LAPS), _actionConfig.lotterySpeed, {
        overCall,
      }),
    );
  }

  /** Without the set's own prize, which is added to beans that were won. */
  private prizesIn(awards: readonly Award[]): Award[] {
    const setPrize = this.data?.finalAward?.count ?? 0;
    // If the set's prize is 500, beans of 800 come down to 300, while beans of exactly 500 come to
    // zero and drop out.
    return awards
      .filter(award => !isDragon(award))
      .map(award => (award.id === SCORE ? { id: SCORE, count: award.count - setPrize } : award))
      .filter(({ count }) => count > 0);
  }

  private showAwards(awards: readonly Award[]): void {
    this.isSetFull = awards.length > 1;
    // A dragon is a mark and no prize, so it is not shown among the awards.
    if (!this.isSetFull) return GameUtil.showAward(awards.filter(award => !isDragon(award)));
    const setPrize = { id: SCORE, count: this.data?.finalAward?.count ?? 0 };
    GameUtil.showAward([...this.prizesIn(awards), setPrize], false, {
      breakMergeProp: true,
      // The view may have been closed while the awards were showing, so it is checked before its
      // cards are touched.
      overCallBack: () => this.isValid && void this.layNewCards(),
    });
  }

  private async layNewCards(): Promise<void> {
    for (const light of this.p_leftDragon) light.run(act.fadeOut(_actionConfig.lightFadeIn));
    await Promise.all(this.p_listContent.map(card => card.playAnim()));
    // Must be cleared before the refresh, because initView lays no cards while it is set. It must
    // also wait for the flips, so that the new cards do not appear over the old ones.
    this.isSetFull = false;
    this.refresh();
  }
}
