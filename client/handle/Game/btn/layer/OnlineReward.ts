/*
 * Runs the online-reward button of a room on two server messages. A page brings the steps and the
 * seconds left; the result of a claim marks the current step as claimed and brings the seconds for
 * the one after it. Both end in onlineTimeCountDown, which picks the first unclaimed step and
 * starts a count whose ticks reach the label, the red point and the guide through showTime. The
 * red point's active flag is itself the record that a step is ready, and it decides whether a
 * press claims or opens the view.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { countDown } from '@game/client/util/Components/time/countDown';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type OnlineAwardItem, type OnlineAwardPageInfoResp } from '@game/common/proto';
import type { OnlineAwardPrizeResp } from '@game/common/proto';
import { act, Animation, events } from '@game/engine';
import { introduceInTurn } from '../../scene/introduceInTurn';
import type { GameButtonLayer } from '../GameButtonLayer';
import { VisibleBtnSharedData } from '../VisibleBtnSharedData';

const CLAIMED = 1;
const LAST_SECONDS = 10;
/**
 * The pulse takes 0.2 + 0.2 + 0.1 = 0.5 seconds, so it is over before the next second is shown.
 */
const PULSE = act.sequence(act.scaleTo(0.2, 1.5), act.delay(0.2), act.scaleTo(0.1, 1));
const GuideStep = { openList: 10901, claim: 10902 };

/** Counts down to the next reward for time spent in rooms, and applies the result of every claim, from any view. */
export class OnlineReward {
  _onlineAwardArray: OnlineAwardItem[] = [];
  /** The minute mark of the step to claim. */
  _onlineAwardTime = 0;
  /** Seconds until that step is ready. */
  _onLineTime = 0;

  /**
   * Does nothing until a count runs, so that onlineTimeCountDown can call it without a check.
   */
  private stopCounting = () => {};

  constructor(private readonly layer: GameButtonLayer) {}

  /** The count-down in two digits each, for the online-award view. */
  get _onlineTime(): Map<'hour' | 'min' | 'sec', string> {
    const left = this._onLineTime;
    // 3700 seconds give 01, 01 and 40: the minutes are taken modulo 60, the hours aren't wrapped.
    // The order of the entries matters, since _onlineTimeHideUseLab unpacks the values by
    // position.
    return new Map([
      ['hour', MathUtil.addZeor(Math.floor(left / 3600))],
      ['min', MathUtil.addZeor(Math.floor(left / 60) % 60)],
      ['sec', MathUtil.addZeor(left % 60)],
    ]);
  }

  get _onlineTimeHideUseLab(): string {
    const [hour, min, sec] = this._onlineTime.values();
    return `${hour}   :    ${min}    :   ${sec}`;
  }

  /** The first step that isn't claimed. */
  get nextStep(): OnlineAwardItem | undefined {
    return this._onlineAwardArray.find(({ status }) => status !== CLAIMED);
  }

  load(): void {
    const { layer } = this;
    layer.listen(CmdCode.ONLINE_AWARD_PAGE, buildProto.OnlineAwardPageInfoResp, page => this.takePage(page));
    layer.listen(CmdCode.ONLINE_AWARD_PRIZE, buildProto.OnlineAwardPrizeResp, result => this.takeResult(result));
    layer.hear(ConstantVals.ONLINEAWARDEVENT, () => this.claimOrOpen());
  }

  start(): void {
    if (VisibleBtnSharedData.hides('onileBtn')) this.layer.onlineBtn.node.active = false;
  }

  getOnileAwardRedPointStatus(): boolean {
    return this.layer.onlineBtn.node.get('red_point').active;
  }

  claimOrOpen(): void {
    if (this.getOnileAwardRedPointStatus()) this.claim();
    else void PopLayerManger.popView(ViewConstantVals.ONLINEAWARD, true, null, null, null, true);
  }

  claim(): void {
    // The reply isn't handled here: takeResult, registered in load, applies it, and so treats
    // claims from other views alike.
    const [reply, body] = [buildProto.OnlineAwardPrizeResp, buildProto.OnlineAwardPrizeReq];
    void this.layer.askGameData(CmdCode.ONLINE_AWARD_PRIZE, reply, body, { minutes: this._onlineAwardTime });
  }

  private takePage({ itemList, leftSeconds }: OnlineAwardPageInfoResp): void {
    if (VisibleBtnSharedData.hides('onileBtn')) return;
    PopLayerManger.closeView(ViewConstantVals.ONLINEAWARD);
    this._onlineAwardArray = itemList;
    this.onlineTimeCountDown(leftSeconds);
    // Comes last, so that whoever listens finds the new steps and a new count.
    events.emit(ConstantVals.ONLINEAWARDTIME);
  }

  private takeResult({ errMsg, totalScore, award, leftSeconds }: OnlineAwardPrizeResp): void {
    // A refusal ends here: score, steps and the running count stay as they are.
    if (errMsg) return void ResourceLoadUtil.openTips({ str: errMsg });
    BackpackManager.coveredMyGameScore(totalScore);
    // The claimed step is found by the mark that the last count set. It must be marked before
    // onlineTimeCountDown runs, which moves the mark on: with steps of 10 and 20 minutes, claiming
    // 10 makes 20 the next.
    const step = this._onlineAwardArray.find(({ minutes }) => minutes === this._onlineAwardTime);
    if (step) step.status = CLAIMED;
    if (award) GameUtil.showAward([award]);
    this.onlineTimeCountDown(leftSeconds);
  }

  private onlineTimeCountDown(seconds: number): void {
    const { layer, nextStep } = this;
    // The old count has to stop first, or two counts would write to the same label in turn.
    this.stopCounting();
    this._onlineAwardTime = nextStep?.minutes ?? this._onlineAwardTime;
    layer.onlineBtn.node.active = nextStep !== undefined;
    if (!nextStep) return this.palyOnlineAwardAnim(false);
    // A negative rest counts as 0, which makes the step ready at once.
    this.stopCounting = countDown(layer, { from: Math.max(0, seconds), show: left => this.showTime(left) });
  }

  private showTime(left: number): void {
    this._onLineTime = left;
    const { onlineTimeLab: label } = this.layer;
    // True from 10 down to 1. At 0 the step is ready and its time is hidden instead.
    const isClose = left > 0 && left <= LAST_SECONDS;
    if (label.node.parent) label.node.parent.active = left > 0;
    label.string = MathUtil.clockText(left);
    label.node.color = isClose ? '#ffff00' : '#ffffff';
    // A pulse cut off halfway would leave the label enlarged, hence the reset of the scale.
    label.node.stopAllActions();
    label.node.scale = 1;
    if (isClose) label.node.run(PULSE);
    this.palyOnlineAwardAnim(left === 0);
  }

  private palyOnlineAwardAnim(isReady: boolean): void {
    const { onlineBtn, activities, activityNode } = this.layer;
    const animation = onlineBtn.node.getComponent(Animation);
    const clip = Number(isReady);
    // This runs at every tick, so a clip that is playing already is left alone; otherwise it would
    // start over each second.
    if (!animation?.isPlaying(clip)) animation?.play(clip);
    onlineBtn.node.get('red_point').active = isReady;
    // The activities share this red point, so their own status keeps it lit when no reward is
    // ready.
    activities.setActRP(isReady || activities._actRedPointStatus);
    GameUtil.globalDataInfo.bGameOnlineCountDownEnd = isReady && activityNode.active;
    // Has to follow the change of the red point above, which isGuideDue reads. The condition is
    // also handed over as a function, so that it can be tested again later.
    if (activityNode.active && this.isGuideDue)
      void introduceInTurn(
        this.layer,
        () => this.isGuideDue,
        () => this.offerGuide(),
      );
  }

  private get isGuideDue(): boolean {
    return this.getOnileAwardRedPointStatus() && GameUtil.onCheckModuleGuideByID(GuideStep.openList);
  }

  private offerGuide(): void {
    // The step is chosen when the guide is offered: with the list already open, the player is led
    // straight to the claim.
    LoginManger.onDealModuleGuide(this.layer.activities.isOpen ? GuideStep.claim : GuideStep.openList);
  }
}
