/*
 * Runs a lottery of three wheels, one pack to a tab, and sells the pack that was drawn. Choosing a
 * tab clears the wheels and asks for its page; the reply is kept and fills the wheels, the buttons
 * and, for a pack already drawn, the result. A draw writes its result into that same kept page,
 * then turns the wheels one after another and flies each value to its label before the total
 * appears. The texts of the result are read from the kept page, so it has to be updated before
 * they are shown.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { amountText } from '@game/client/util/amountText';
import { showOnly } from '@game/client/util/Components/showOnly';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { closeViews, open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  type BaGuaLotteryResp,
  type BaGuaMainPage,
  type BaGuaResult,
  type BaGuaSecondPageResp,
  buildProto,
  CmdCode,
} from '@game/common/proto';
import { act, Animation, bind, bindAll, type ClickEvent, ease, events, Label, Node, Prefab } from '@game/engine';
import { roomRequest } from '../plays/roomRequest';
import { Season3BaGuaStateEnum, Season3DataConfig, Season3GiftStateEnum } from './season3Data';
import { SeasonActConfig } from '../season_1/SeasonOneData';
import { SeasonNames } from '../seasonNames';

export const TrigramButton = { rule: '1', close: '2', draw: '3', buy: '4' } as const;

const SEGMENTS = 5;
/**
 * 72 degrees. angleOf relies on the same number of segments.
 */
const STEP = 360 / SEGMENTS;
/**
 * Three whole turns, so they don't change where the wheel comes to rest.
 */
const SPIN = { seconds: 3, degrees: 1080 };
const UNKNOWN = '???';
/** By wheel: where its result flies from, and the label that it flies to. */
const FLIGHTS = [
  { from: 'effPos/score_pos', to: 'labels/baseScore' },
  { from: 'effPos/rate1_pos', to: 'labels/mult1' },
  { from: 'effPos/rate2_pos', to: 'labels/mult2' },
];
/** The tilt of the "x" and of the "mult" on the wheels of multiples. */
const TILTS = [
  { x: 25, mult: -28 },
  { x: 20, mult: -25 },
];
/**
 * Grows past full size and settles at 1, in half a second. A launched node starts at 0.1, so it
 * seems to spring out.
 */
const POP = act.sequence(act.scaleTo(0.25, 1.5), act.scaleTo(0.25, 1));

/** Three wheels make the sum that a pack pays: a score and two multiples. */
export class season3Gift extends WebsocketComponent {
  /** Their children are the segments. */
  zpArray = bindAll(Node);
  tagList = bind(TagList);
  baseScore = bind(Label);
  mult1 = bind(Label);
  mult2 = bind(Label);
  totalScore = bind(Label);
  leftTimes = bind(Label);
  /** Holds "begin", "animation", "price" and "finish". */
  stateNode = bind(Node);
  /** By tab. */
  rps = bindAll(Node);
  price = bind(Label);
  /** A result in flight, with its "score" and an "x". */
  eff = bind(Prefab);
  /** By tab, what frames the wheels. */
  zpBoxNode = bind(Node);
  longHead = bind(Node);
  mask = bind(Node);
  bagua = bind(Animation);
  /** Lies on the wheel that has just stopped. */
  heightLight = bind(Node);

  /**
   * The page of the shown tab. showDraw replaces its res, and the texts of the result are read
   * from there.
   */
  private _data?: BaGuaSecondPageResp;
  /**
   * Counts from 0, while the type in the requests counts from 1, so callers add 1.
   */
  private _currentGiftIndex = 0;
  /**
   * By wheel, the segment of the result; -1 stands for a value that the wheel doesn't have.
   */
  private _awardResult = [-1, -1, -1];
  private _rule = '';

  set GiftPrice(packId: string) {
    // A pack that isn't known shows -1 as its price.
    this.price.string = String(GameUtil.getGiftPackPropInfo(packId)?.price ?? -1);
  }

  set ShowGiftBox(tab: number) {
    const boxes = this.zpBoxNode.children;
    boxes.forEach((box, index) => (box.active = index === tab));
    this.longHead.active = tab === boxes.length - 1;
  }

  override onLoad(): void {
    SeasonActConfig.LOGIN_GAMEROOM_TIMES++;
    // Both pages are listened for before the tabs are wired, since choosing a tab sends the
    // requests that they answer.
    this.listen(CmdCode.SEASON_BAGUA_MAIN_PAGE, buildProto.BaGuaMainPage, this.initView);
    this.listen(CmdCode.SEASON_BAGUA_SECOND_PAGE, buildProto.BaGuaSecondPageResp, this.initGiftByInfo);
    this.tagList.setTagSelectEvent((_tab, index) => this.showTab(index));
    // The segments stand at 0, -72, -144, -216 and -288 degrees, and angleOf counts on this order.
    for (const wheel of this.zpArray) wheel.children.forEach((segment, index) => (segment.angle = -STEP * index));
  }

  initView({ rpList, rule }: BaGuaMainPage): void {
    this.rps.forEach((dot, tab) => (dot.active = rpList.at(tab) === 1));
    events.emit(SeasonNames.SeasonEntranceIconRedPointEvent, rpList.includes(1));
    this._rule = rule;
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    GameUtil.unMadClick(target);
    if (button === TrigramButton.rule) open(Season3DataConfig.viewConfig.Season3Rule, this._rule);
    if (button === TrigramButton.close) closeViews(ViewConstantVals.SEASON_3_GIFT);
    if (button === TrigramButton.draw) this.requestBaGuaLottery(this._currentGiftIndex + 1);
    if (button === TrigramButton.buy) this.buyGift(this._data?.res?.libaoId ?? '', this._currentGiftIndex + 1);
  }

  setBtnByState(state: Season3GiftStateEnum): void {
    // A numeric enum maps back from value to name, so BEGIN (1) shows the child "begin". A renamed
    // member needs its child renamed too.
    showOnly(this.stateNode, Season3GiftStateEnum[state].toLowerCase());
  }

  initGiftByInfo(page: BaGuaSecondPageResp): void {
    this._data = page;
    this.ShowGiftBox = this._currentGiftIndex;
    const [scores, ...rates] = this.zpArray;
    fillWheel(scores, page.showScores, (segment, score) => {
      segment.get('score', Label).string = amountText(score);
    });
    rates.forEach((wheel, index) => {
      fillWheel(wheel, [page.showRates1, page.showRates2][index], (segment, rate) => {
        segment.get('value', Label).string = rate.toFixed(1);
        segment.get('x').angle = TILTS[index].x;
        segment.get('mult').angle = TILTS[index].mult;
      });
    });
    this.leftTimes.string = String(page.times);
    this.setBtnByState(controlsFor(page.state));
    // Must come before the result is shown, or it would wipe the texts that showLottlyResult
    // writes.
    this.resetLotteryResult();
    if (page.state === Season3BaGuaStateEnum.BUY && page.res) this.showLottlyResult(page.res);
  }

  /** At once, for a pack that was drawn before. */
  showLottlyResult(result: BaGuaResult): void {
    this.findSegments(result);
    this.zpArray.forEach((wheel, index) => {
      const segment = this._awardResult[index];
      // Segment 2 sits at -144, and angleOf(2) is -72 * 3 = -216; together they make one full
      // turn, which brings the segment to the top of the wheel's own zero.
      if (segment >= 0) wheel.angle = angleOf(segment);
      this.resultLabels[index].string = this.getContentByIndex(index);
    });
    // Without the animation nothing is awaited, so the text is in place as soon as the call
    // returns.
    void this.showTotalScore(false);
    this.GiftPrice = result.libaoId;
  }

  /** A value that isn't on its wheel has no segment to stop on, so that wheel rests. */
  async playZpAnimation({ targetIndex, awardIndex }: { targetIndex: number; awardIndex: number }): Promise<void> {
    const wheel = this.zpArray[targetIndex];
    if (awardIndex < 0) return;
    // After a spin to segment 2 the wheel stands at -1296; the remainder, -216, looks the same.
    // The next goal lies between -1440 and -1152, so there are more than two turns to go even if
    // the same segment wins again.
    wheel.angle %= 360;
    this.bagua.play();
    await wheel.perform(act.rotateTo(SPIN.seconds, angleOf(awardIndex) - SPIN.degrees, ease.cubicInOut));
    this.bagua.stop();
  }

  async showLotteryEff(wheel: number): Promise<void> {
    const { from, to } = FLIGHTS[wheel];
    const place = this.node.get(from);
    this.heightLight.position = this.node.fromWorld(place.worldPosition);
    this.heightLight.active = true;
    MusicManger.playEffectAt('fish/Season/season_3/result');
    const result = this.launch(place, this.getContentByIndex(wheel));
    await result.perform(
      act.sequence(POP, act.delay(0.35), act.moveTo(0.35, this.node.fromWorld(this.node.get(to).worldPosition))),
    );
    // The label is written only when the value lands; until then it keeps its question marks.
    this.resultLabels[wheel].string = this.getContentByIndex(wheel);
    result.destroy();
    this.heightLight.active = false;
  }

  resetLotteryResult(): void {
    for (const label of [...this.resultLabels, this.totalScore]) label.string = UNKNOWN;
  }

  getContentByIndex(wheel: number): string {
    const { score = 0, rate1 = 0, rate2 = 0 } = this._data?.res ?? {};
    // A score of 50 at a MultRate of 10 reads "500", and a rate of 1.5 reads "1.5倍". Without a
    // result the values count as 0.
    return [String(score * PropmultManager.MultRate), `${rate1}倍`, `${rate2}倍`][wheel];
  }

  async showTotalScore(isAnimated = true): Promise<void> {
    const { total = 0, libaoId = '' } = this._data?.res ?? {};
    const text = String(total * PropmultManager.MultRate);
    if (isAnimated) {
      // The label is blank while the copy pops up in its place, so the sum isn't seen twice.
      this.totalScore.string = '';
      const sum = this.launch(this.totalScore.node, text);
      sum.get('x').active = false;
      sum.get('score').y -= 5;
      MusicManger.playEffectAt('fish/Season/season_3/total');
      await sum.perform(act.sequence(POP, act.delay(0.75)));
      sum.destroy();
      // The price appears only after the total has been seen. Without the animation, the buttons
      // and the price are set by the callers.
      this.setBtnByState(Season3GiftStateEnum.PRICE);
      this.GiftPrice = libaoId;
    }
    this.totalScore.string = text;
  }

  requestBaGuaInfo(type: number): void {
    this.sendGameMsg(CmdCode.SEASON_BAGUA_SECOND_PAGE, buildProto.BaGuaSecondPageReq, { type });
    this.sendGameMsg(CmdCode.SEASON_BAGUA_MAIN_PAGE);
  }

  requestBaGuaLottery(type: number): void {
    this.resetLotteryResult();
    const draw = roomRequest(CmdCode.SEASON_BAGUA_LOTTERY, buildProto.BaGuaLotteryResp, buildProto.BaGuaLotteryReq, {
      type,
    });
    void playTurn(this, draw, {
      shield: this.mask,
      show: reply => {
        // The free draw's dot goes out while the wheels turn.
        this.sendGameMsg(CmdCode.SEASON_BAGUA_MAIN_PAGE);
        return this.showDraw(reply);
      },
      // An answered draw has already brought the new state, so the pages are asked for again only
      // when no answer came.
      refresh: wasAnswered => wasAnswered || this.requestBaGuaInfo(type),
    });
  }

  buyGift(packId: string, type: number): void {
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (!pack) return;
    if (GameUtil.userInfo.giftCount < pack.price) return GameUtil.ticketInsufficientTips();
    const purchase = roomRequest(CmdCode.SEASON_BAGUA_BUY, buildProto.BaGuaBuyResp, buildProto.BaGuaBuyReq, { type });
    void playTurn(this, purchase, { refresh: () => this.requestBaGuaInfo(this._currentGiftIndex + 1) });
  }

  private get resultLabels(): Label[] {
    return [this.baseScore, this.mult1, this.mult2];
  }

  private showTab(tab: number): void {
    // Must be set before the reply arrives, because initGiftByInfo frames the wheels by this
    // index.
    this._currentGiftIndex = tab;
    for (const wheel of this.zpArray) wheel.angle = 0;
    this.requestBaGuaInfo(tab + 1);
    this.resetLotteryResult();
  }

  private async showDraw({ times, res }: BaGuaLotteryResp): Promise<void> {
    if (!this._data || !res) return;
    this.leftTimes.string = String(times);
    this.setBtnByState(Season3GiftStateEnum.ANIMATION);
    // Comes before the wheels turn, because getContentByIndex and showTotalScore read the result
    // from here.
    this._data.res = res;
    this.findSegments(res);
    for (const [targetIndex, awardIndex] of this._awardResult.entries()) {
      // Each wheel finishes its turn and its flight before the next one starts.
      await this.playZpAnimation({ targetIndex, awardIndex });
      await this.showLotteryEff(targetIndex);
    }
    await this.wait(0.5);
    await this.showTotalScore();
  }

  private findSegments({ score, rate1, rate2 }: BaGuaResult): void {
    const { showScores = [], showRates1 = [], showRates2 = [] } = this._data ?? {};
    // The first equal value wins: a rate of 2 on a wheel of 1.5, 2 and 2.5 gives segment 1.
    this._awardResult = [showScores.indexOf(score), showRates1.indexOf(rate1), showRates2.indexOf(rate2)];
  }

  private launch(from: Node, text: string): Node {
    const result = this.eff.instantiate();
    result.get('score', Label).string = text;
    result.position = this.node.fromWorld(from.worldPosition);
    result.scale = 0.1;
    return this.node.addChild(result);
  }
}

/** Brings the segment to the pointer. */
const angleOf = (segment: number) => -STEP * (SEGMENTS - segment);

function controlsFor(state: number): Season3GiftStateEnum {
  if (state === Season3BaGuaStateEnum.UN_CHOUJIANG) return Season3GiftStateEnum.BEGIN;
  return state === Season3BaGuaStateEnum.BUY ? Season3GiftStateEnum.PRICE : Season3GiftStateEnum.FINISH;
}

/**
 * Goes by position: with three values the fourth and fifth segments are hidden. The test is
 * against undefined, so that a value of 0 is still shown.
 */
function fillWheel(wheel: Node, values: readonly number[], show: (segment: Node, value: number) => void): void {
  wheel.children.forEach((segment, index) => {
    const value = values.at(index);
    segment.active = value !== undefined;
    if (value !== undefined) show(segment, value);
  });
}
