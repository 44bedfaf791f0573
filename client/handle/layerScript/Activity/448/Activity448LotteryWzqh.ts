/*
 * Runs a draw page with three kinds of play over one command: flowers for love points, the heart
 * card, and a draw that takes the four season cards. The page reply fills the labels, the pool
 * cells and the heart's shaking; a tap checks that same data and then sends a request through
 * playFor. What the reply holds steers the show: i2 is the cell to stop at for a season draw, and
 * the love gained for flowers.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Cost, Course } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { Play } from '@game/common/data/activity448';
import { props } from '@game/common/props/activity448';
import { type Award, buildProto, CmdCode, type CmTwoIntAwards, type HzyyhWzqhPageResp } from '@game/common/proto';
import { act, bind, bindAll, Label, Node, random, Skeleton, Sprite, SpriteFrame } from '@game/engine';
import { Activity448Config, Activity448SubMsgMap, Activity448ViewEnum } from './Activity448Data';
import { FlowerDrawPage, tellShortage } from './FlowerDrawPage';

/**
 * The order matters: the position of an id here is the position of its label in p_wzqhLb, and the
 * length is how many kinds a season draw needs.
 */
const _wzqhPropId = [props.SPRING, props.SUMMER, props.AUTUMN, props.WINTER].map(({ id }) => id);
const _actionConfig = { lotterySpeed: 0.07 };
const LAPS = [2, 3, 4];

const WAG = act.sequence(act.rotateTo(0.1, 15), act.rotateTo(0.1, -15));
/**
 * One round takes 3.25 seconds: 0.25 growing, two wags of 0.2 each, 0.6 shrinking and 2 of rest.
 * The turn to 0 in no time sets the card upright, since a wag ends at -15 degrees.
 */
const SHAKE = act.forever(
  act.sequence(act.scaleTo(0.25, 1.15), WAG, WAG, act.rotateTo(0, 0), act.scaleTo(0.6, 1), act.delay(2)),
);

/** Flowers bring love points and cards: the first open the heart card, the second a draw. */
export class Activity448LotteryWzqh extends FlowerDrawPage<HzyyhWzqhPageResp> {
  p_useLove = bind(Label);
  p_canGet = bind(AwardIconComponent);
  p_canGetLove = bind(Label);
  p_wzqhLb = bindAll(Label);
  /** Its children are the cells of the pool, each with a "select". */
  p_awardNode = bind(Node);
  /**
   * Looked up by the number that the reply's special list holds for a cell.
   */
  p_spf = bindAll(SpriteFrame);
  /** What shakes is its parent. */
  p_rightCardCanOpenAnim = bind(Node);
  p_leftLotteryNode = bind(Node);
  p_cardSpine = bind(Skeleton);

  protected draws = { one: Play.FLOWER, all: Play.FLOWERS };
  protected page = Activity448SubMsgMap[Activity448ViewEnum.LOTTERYWZQH];
  protected override afterTurn = [CmdCode.HZYYH_WZQH_PAGE, CmdCode.HZYYH_MAIN_PAGE];

  /**
   * Does nothing until the love suffices; with 150 of 100 the heart opens.
   */
  onLotteryHeart(): void {
    if (this.data && this.data.loveValue >= this.data.loveNeed)
      this.playFor(Play.HEART, { show: () => this.openHeart() });
  }

  onLottery(): void {
    const { cardsNum = [] } = this.data ?? {};
    // Without data the list is empty, so this also stops a tap that comes before the first reply.
    if (cardsNum.length < _wzqhPropId.length) return;
    // Names the first card that has run out, in the order of the reply. No okCall is passed, so
    // confirming does not lead to the packs.
    const missing = cardsNum.find(({ count }) => count < 1);
    if (missing) return tellShortage(missing.id);
    this.playFor(Play.SEASONS, {
      show: ({ i2 }) => this.runHighlight(i2),
      present: awards => GameUtil.showAward(awards, false, { breakMergeProp: true }),
    });
  }

  restetCardAction(): void {
    const card = this.p_rightCardCanOpenAnim.parent!;
    // Stop first, or a running shake would go on changing the scale and angle that are reset next.
    card.stopAllActions();
    Object.assign(card, { scale: 1, angle: 0 });
  }

  protected override initView(data: HzyyhWzqhPageResp): void {
    super.initView(data);
    const { loveValue, loveNeed, scoreMin, scoreMax, loveMin, loveMax, cardsNum } = data;
    const range = (least: number, most: number) => [least, most].map(n => getNumStrKeepPointTwo(n)).join('-');
    // Scores go through the multiplier before they are shown; love points are shown as they come.
    const scores = [scoreMin, scoreMax].map(n => PropmultManager.convertNumberByMultRate(n));
    this.p_useLove.string = `${loveValue}/${loveNeed}`;
    this.p_canGet.setIconCustomCount(ConstantVals.PROPDATA_LUCKYSCORE, range(scores[0], scores[1]));
    this.p_canGetLove.string = range(loveMin, loveMax);
    this.p_wzqhLb.forEach((label, card) => {
      // A card that the reply leaves out keeps the text its label had.
      const held = cardsNum.find(({ id }) => id === _wzqhPropId[card]);
      if (held) label.string = `x${countTextOf(held)}`;
    });
    // The length must be checked too, since every() is true for an empty list.
    const canDraw = cardsNum.length >= _wzqhPropId.length && cardsNum.every(({ count }) => count > 0);
    GameUtil.setButtonAllChilderGray(this.p_leftLotteryNode, !canDraw);
    this.showPool(data);
    this.showHeart(loveValue >= loveNeed);
  }

  protected checkLookFlowerProp(play: number, cost: Cost): void {
    // Runs once the award layer is over, when the page may already be gone; hence the check of
    // isValid.
    const bloom = () => this.isValid && this.p_cardSpine.setAnimation(0, 'animation2', false);
    this.playFor(play, {
      cost,
      show: () => PopLayerManger.popView(Activity448Config.SubView.WZQHANIMTIPS),
      // For flowers i2 is the love gained, which showFlower adds to the awards as an item of its
      // own.
      present: (awards, { i2 }) => showFlower(awards, i2, bloom),
    });
  }

  private showPool({ awardsList }: HzyyhWzqhPageResp): void {
    const { awards = [], special = [] } = awardsList ?? {};
    GameUtil.setAwardIconComponent(this.p_awardNode.children, awards);
    this.p_awardNode.children.forEach((cell, index) => {
      // A cell without a special number, or with one that has no frame, keeps the picture it has.
      const frame: SpriteFrame | undefined = this.p_spf[special[index]];
      if (frame) cell.component(Sprite).spriteFrame = frame;
    });
  }

  private showHeart(canOpen: boolean): void {
    this.p_rightCardCanOpenAnim.active = canOpen;
    // Each page reply comes through here, so the old shake is ended before a new one starts;
    // otherwise they would pile up on the card.
    this.restetCardAction();
    if (canOpen) this.p_rightCardCanOpenAnim.parent?.run(SHAKE);
  }

  private playFor(param: number, course: Course<CmTwoIntAwards>): void {
    // All plays of this page share one command, so a reply is told apart by i1, which repeats the
    // play asked for.
    const isOwn = ({ i1 }: CmTwoIntAwards) => i1 === param;
    void this.play(
      request(CmdCode.HZYYH_WZQH_OPT, buildProto.CmTwoIntAwards, buildProto.CmOneIntParamReq, { param }, { isOwn }),
      course,
    );
  }

  private async openHeart(): Promise<void> {
    // Ends the shaking before the card opens, without waiting for the refreshed page.
    this.showHeart(false);
    await this.p_cardSpine.perform('animation');
    this.p_cardSpine.setAnimation(0, 'animation3', false);
  }

  private runHighlight(index: number): Promise<void> {
    const cells = this.p_awardNode.children;
    return new Promise(overCall => {
      // A negative index names no cell, so the promise is settled at once and the turn can go on
      // to the awards.
      if (index < 0) return overCall();
      const { lotterySpeed } = _actionConfig;
      AnimationUtil.instance.playCircleAnim2(this, index, cells, random.pick(LAPS), lotterySpeed, { overCall });
    });
  }
}

/** Love points are no prop, so the awards are shown here and counted by asking for the totals. */
function showFlower(awards: readonly Award[], love: number, overCallBack: () => void): void {
  const { loveImage: img, loveName: name } = Activity448Config;
  const items = awards.map(({ id, count }) => ({ id, cnt: count }));
  const loveItem = { id: `${ConstantVals.PROPDATA_448ACT_LOVE}`, cnt: love, img, name };
  GameUtil.onShowAwardLayer([...items, loveItem], null, false, true, { overCallBack });
  GameUtil.queryUserScore();
}
