/*
 * Runs the collect-all play from the laying of the cards to the prize panel. init fills in the
 * amounts, lays the grid and picks out the result; each touch then turns a card, and checkCard
 * chooses its level so that only the result can come three times. The third such card stops all
 * touches and leads through the end animation to the panel, which closes itself. Destroying the
 * node, early or at the end, is what runs the caller's callBack.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { WuFuBlessing } from '@game/common/proto';
import {
  act,
  Animation,
  bind,
  bindAll,
  Button,
  type ClickEvent,
  ease,
  Handler,
  Label,
  Node,
  Particles,
  Prefab,
  Sprite,
  SpriteFrame,
} from '@game/engine';
import { ActivityWuFuCollectAllViewItmte } from './ActivityWuFuCollectAllViewItmte';
import { ActivityWuFuConstanVals, playSound } from './ActivityWuFuConstanVals';

const { CollectAllGetLst, wufuId } = ActivityWuFuConstanVals;

const ROCKET_SECONDS = 1;
const BURST_SECONDS = 2;
const END_REST_SECONDS = 2;
const COUNT_SECONDS = 3.6;
/**
 * Both count towards the closing, but from different moments: the first from the end of the
 * shuffle, the second from the opening of the panel. Of the 7.6 seconds, 3.6 go to the counting,
 * which leaves 4 to read the amount.
 */
const SECONDS_TO_CLOSE = { afterShuffle: 3, afterPanel: 7.6 };

interface CollectAll {
  /** What each level pays. */
  showAward: readonly number[];
  award: readonly WuFuBlessing[];
  callBack: () => void;
  /** As the player sees what he has won. */
  onShown: () => void;
}

/** A player who has all five blessings turns cards until three show the same level. The server has chosen which. */
export class ActivityWuFuCollectAllView extends ResourceKeepComponent {
  p_awardLbAry = bindAll(Label);
  p_contentNode = bind(Node);
  p_awardNode = bind(Node);
  p_box = bind(Sprite);
  p_light = bind(Sprite);
  p_boxLb = bind(Sprite);
  p_lb = bind(Label);
  // All these by level, from the first.
  p_boxSpriteFrame = bindAll(SpriteFrame);
  p_lightSpriteFrame = bindAll(SpriteFrame);
  p_boxLbSpriteFrame = bindAll(SpriteFrame);
  /** The parents of their nodes are where the rockets start. */
  p_fireworksAnimAry = bindAll(Animation);
  p_fireworksSpriteFrameAry = bindAll(SpriteFrame);
  p_coinParticle = bind(Particles);
  p_collectAllImtePre = bind(Prefab);
  p_fireworksPre = bind(Prefab);
  p_fireworksNode = bind(Node);

  private readonly _circleMaxIndex = 15;
  private readonly _breakRowCount = 5;
  private readonly _cardStartPos = { x: -340, y: 222.9 };
  private readonly _interval = { x: 173, y: 169.9 };
  private readonly _sameCardCount = 3;
  /**
   * How many cards have been turned for each level, by index from 0.
   */
  private readonly _openCardIndexAry = [0, 0, 0, 0, 0];
  private readonly _lbYAry = [-7.5, -19, -24.5, -22.9, -7.5];
  private readonly _coinNumAry = [30, 50, 70, 90, 60];
  private _resultAward?: WuFuBlessing;
  private onShown = () => {};

  init({ showAward, award, callBack, onShown }: CollectAll): void {
    this.onShown = onShown;
    // The view may be closed before it has been shown.
    this.whenDestroyed(callBack);
    // Cut to the number of labels, so that further levels in the reply do not reach past the last
    // label.
    for (const [level, amount] of showAward.slice(0, this.p_awardLbAry.length).entries())
      this.p_awardLbAry[level].string = GameUtil.formatNumberThousands(amount * PropmultManager.MultRate);
    this.iniBtn();
    // The blessing for a full set of five decides the play. If the reply has none, the cards take
    // touches but nothing happens.
    this._resultAward = award.find(({ fuCount }) => fuCount === wufuId);
  }

  onClickBtn({ target }: ClickEvent, index: string): void {
    if (!this._resultAward) return;
    // A card can be turned only once, so its touch is removed before anything else happens.
    target.component(Button).clickEvents = [];
    // Types count from 1, while the counts and pictures are indexed from 0.
    const result = this._resultAward.type - 1;
    const level = this.checkCard(result);
    // The index is the card's place among the children, so iniBtn has to add them in the order of
    // their names.
    this.cards[Number(index)].playOpenAnim(level, level === result);
    this.p_fireworksAnimAry[level].play();
    void this.playFireworks(level);
    // Only the result can get this far. Each of the other four levels stops at two, so it comes by
    // the eleventh card at the latest, and 15 are enough.
    if (this._openCardIndexAry[level] < this._sameCardCount) return;
    this.removeAllCardBtnTouch();
    void this.playCardEndAnim(this._resultAward);
  }

  private get cards(): ActivityWuFuCollectAllViewItmte[] {
    return this.p_contentNode.getComponentsInChildren(ActivityWuFuCollectAllViewItmte);
  }

  private iniBtn(): void {
    const { _cardStartPos: start, _interval: step, _breakRowCount: columns } = this;
    for (let index = 0; index < this._circleMaxIndex; index++) {
      const card = this.p_collectAllImtePre.instantiate();
      card.name = `${index}`;
      // Card 7 is in column 2 of row 1, which puts it at x = -340 + 2 * 173 = 6 and y = 222.9 -
      // 169.9 = 53.
      card.setPosition(start.x + (index % columns) * step.x, start.y - Math.floor(index / columns) * step.y);
      card.getOrAddComponent(Button).onClick = Handler.of<ActivityWuFuCollectAllView>(this, 'onClickBtn', card.name);
      this.p_contentNode.addChild(card);
    }
  }

  /** The level that the next card shows. None but the result ever comes three times. */
  private checkCard(result: number): number {
    const counts = this._openCardIndexAry;
    const drawn = rnd(0, counts.length - 1);
    // A level that already has two cards gives way to the result. With counts [2, 0, 0, 0, 1],
    // result 4 and a draw of 0, the card shows level 4.
    const level = counts[drawn] + 1 < this._sameCardCount ? drawn : result;
    counts[level]++;
    return level;
  }

  private removeAllCardBtnTouch(): void {
    // The cards still closed must not be turned while the end plays.
    for (const { node } of this.cards) node.component(Button).clickEvents = [];
  }

  private async playFireworks(level: number): Promise<void> {
    const rocket = this.p_fireworksPre.instantiate();
    const [spark, burst] = [rocket.get('a', Particles), rocket.get('b', Particles)];
    spark.spriteFrame = burst.spriteFrame = this.p_fireworksSpriteFrameAry[level];
    rocket.position = this.p_fireworksAnimAry[level].node.parent!.position;
    this.p_fireworksNode.addChild(rocket);
    playSound('rocket');
    spark.restart();
    // The burst takes its place from where the spark stops, so the flight has to finish first.
    await spark.node.perform(act.moveTo(ROCKET_SECONDS, { x: 0, y: rnd(160, 400) }, ease.rateOut(1)));
    // Only made invisible, since its position is still needed and the whole rocket is destroyed
    // later.
    spark.node.opacity = 0;
    burst.node.position = spark.node.position;
    burst.restart();
    await this.wait(BURST_SECONDS);
    rocket.destroy();
  }

  private async playCardEndAnim(result: WuFuBlessing): Promise<void> {
    // The pause lets the third card finish turning. With the second pause, the panel comes four
    // seconds after the last touch.
    await this.wait(END_REST_SECONDS);
    // All cards are called, but those that do not show the result ignore it.
    for (const card of this.cards) card.playEndAnim();
    await this.wait(END_REST_SECONDS);
    this.showGetScoreNode(result);
  }

  private showGetScoreNode({ type, score }: WuFuBlessing): void {
    const level = type - 1;
    // Multiplied by the same rate as the amounts in init, so the prize agrees with the list.
    const amount = score * PropmultManager.MultRate;
    this.onShown();
    this.p_awardNode.active = true;
    this.p_box.spriteFrame = this.p_boxSpriteFrame[level];
    this.p_light.spriteFrame = this.p_lightSpriteFrame[level];
    this.p_boxLb.spriteFrame = this.p_boxLbSpriteFrame[level];
    this.p_lb.node.y = this._lbYAry[level];
    this.p_coinParticle.rate = this._coinNumAry[level];
    this.p_coinParticle.restart();
    playSound('prize');
    const closeAfter = (seconds: number) => this.scheduleOnce(() => this.node.destroy(), seconds);
    // xingyun has the value 5, so this branch serves type 5, the last level, whose amount is
    // shuffled instead of counted up.
    if (type === CollectAllGetLst.xingyun) {
      const callback = () => closeAfter(SECONDS_TO_CLOSE.afterShuffle);
      AnimationUtil.instance.playScoreRandomAnim(this.p_lb, amount, { isSplit: true, callback });
    } else {
      AnimationUtil.instance.playLabelRollingComplement(this.p_lb, 0, amount, {
        animTime: COUNT_SECONDS,
        isSplit: true,
      });
      // Started together with the counting, not after it, so this time has to be longer than
      // COUNT_SECONDS.
      closeAfter(SECONDS_TO_CLOSE.afterPanel);
    }
  }
}
