import { request } from '@game/client/util/Components/turn/request';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { rnd } from '@game/client/util/math/draws';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { buildProto, CmdCode, type FuTuShootAwardResp, type FuTuShootPageResp } from '@game/common/proto';
import { act, bind, clamp, events, Label, Node, type Point, ProgressBar, random, type TouchEvent } from '@game/engine';
import { Activity419SubMsgMap, Activity419ViewEnum } from './Act419Data';
import { ThrowPage } from './ThrowPage';

/** The pull of the string, in degrees of its halves, and where the arrow lies at rest and at full draw. */
const _maxBowStringAngle = 30;
const _arrowInitY: Point = { x: 2, y: 182 };
const _arrowMaxY: Point = { x: 2, y: 109 };
/** How far the arrow moves for each degree. */
const ARROW_STEP = 1.7;

/** The size of the arrow in the target. */
const _arrowScale: Point = { x: 0.2, y: 0.12 };
const _circlePoint: Point = { x: 2, y: 363 };
/** How far from the centre each ring is hit, from the tenth ring on. */
const _circleRList = [0, 20, 35, 55, 65, 79];
const _converRing = 10;

const _wobbleT = 1.5;
const _wobbleAngle = 25;
const _reboundT = 0.1;
const _serverStrengthRatio = 5;
/** The zones of the sway, by their widest angle. */
const _anglArean = [10, 20, _wobbleAngle];
const _countFialeError = '穿云箭数量不足';

const FLIGHT_SECONDS = 0.2;
const PAUSE = act.delay(1);
const SWAY = 'sway';

/** Holding a finger down makes the bow sway, a drag draws the string, and lifting the finger shoots. */
export class Activity419Bow extends ThrowPage<FuTuShootPageResp> {
  p_countLb = bind(Label);
  p_arrowNode = bind(Node);
  /** The picture of the arrow, which leans with the bow. */
  arrowShaft = bind(Node);
  /** Marks the place that was hit, since the arrow looks small from afar. */
  hitMark = bind(Node);
  p_bowNode = bind(Node);
  p_leftBowLine = bind(Node);
  p_rightBowLine = bind(Node);
  p_tipsNode = bind(Node);
  p_strengthProgress = bind(ProgressBar);
  p_strengthLb = bind(Label);
  p_circleTipsNode = bind(Node);
  p_tipsLb = bind(Label);
  p_ruleLb = bind(Label);
  p_touchListen = bind(Node);

  protected page = Activity419SubMsgMap[Activity419ViewEnum.BOW];
  protected override afterTurn = [CmdCode.FUTU_SHOOT_PAGE, CmdCode.FUTU_MAIN_PAGE];

  private _currentBowStringAngle = 0;
  private _lastBowAngle = 0;

  override onLoad(): void {
    super.onLoad();
    this.p_arrowNode.position = _arrowInitY;
    events.on(ConstantVals.SERVER_ERROR, this.onServerError, this);
    this.initTouch();
  }

  override update(): void {
    const lean = this.p_bowNode.angle;
    this.arrowShaft.angle = lean;
    this.arrowShaft.x = (_arrowInitY.y - this.p_arrowNode.y) * Math.sin((lean * Math.PI) / 180);
  }

  /** A sway that was cut short must not go on when the page is shown again. */
  override onDisable(): void {
    this.setBankClick(false);
    this.stopWobble();
    this.layDown();
  }

  onClickGetMore(): void {
    this.gotoTasks();
  }

  protected initView({ count, rule }: FuTuShootPageResp): void {
    this.p_countLb.string = String(count);
    this.p_ruleLb.string = rule;
  }

  private initTouch(): void {
    const area = this.p_touchListen;
    area.takesOneFinger = true;
    area.on('touchStart', this.onTouchStart, this);
    area.on('touchMove', this.onTouchMove, this);
    area.on('touchEnd', () => this.onTouchOver(() => void this.sendArrow()), this);
    area.on('touchCancel', () => this.onTouchOver(() => this.layDown()), this);
  }

  private onTouchStart(): void {
    if (this.getBankClick()) return;
    if (this.checkCount(true)) this.startWobble();
    // The rest of this touch is ignored, so that it says so only once.
    else this.setBankClick(true);
  }

  private onTouchMove({ delta }: TouchEvent): void {
    if (!this.getBankClick()) this.changeBowString(delta.y);
  }

  private onTouchOver(finish: () => void): void {
    if (!this.checkCount()) return this.setBankClick(false);
    if (this.getBankClick()) return;
    this.stopWobble();
    finish();
  }

  private checkCount(tellsWhy = false): boolean {
    const hasArrow = !this.data || this.data.count > 0;
    if (!hasArrow && tellsWhy) this.hint(_countFialeError, true);
    return hasArrow;
  }

  private startWobble(): void {
    this.p_tipsNode.active = false;
    const legs = [-_wobbleAngle, _wobbleAngle].map(angle => act.rotateTo(_wobbleT, angle));
    this.p_bowNode.run(act.forever(...legs), SWAY);
  }

  private stopWobble(): void {
    this.p_tipsNode.active = true;
    this._lastBowAngle = this.p_bowNode.angle;
    this.p_bowNode.stopAction(SWAY);
    this.p_bowNode.angle = 0;
  }

  /** Upwards is positive, and slackens the string. */
  private changeBowString(distance: number): void {
    if (!this.checkCount(true)) return;
    const pull = this._currentBowStringAngle - distance;
    this.setStrengthShow(pull / _maxBowStringAngle);
    this.setBowString(clamp(pull, 0, _maxBowStringAngle));
    if (pull < 0) this.p_arrowNode.position = _arrowInitY;
    else if (pull >= _maxBowStringAngle) this.p_arrowNode.position = _arrowMaxY;
    else this.p_arrowNode.y += ARROW_STEP * distance;
  }

  private setBowString(angle: number): void {
    this._currentBowStringAngle = angle;
    for (const half of [this.p_leftBowLine, this.p_rightBowLine]) half.stopAllActions();
    this.p_leftBowLine.angle = -angle;
    this.p_rightBowLine.angle = angle;
  }

  private setStrengthShow(fraction: number): void {
    this.p_strengthLb.string = String(clamp(Math.ceil(100 * fraction), 0, 100));
    this.p_strengthProgress.progress = fraction;
  }

  private relaxBowString(): void {
    this._currentBowStringAngle = 0;
    this.setStrengthShow(0);
    for (const half of [this.p_leftBowLine, this.p_rightBowLine]) half.run(act.rotateTo(_reboundT, 0));
  }

  /** Bow and arrow as they are before a shot. */
  private layDown(): void {
    this.relaxBowString();
    this.p_arrowNode.stopAllActions();
    this.p_arrowNode.position = _arrowInitY;
    this.p_arrowNode.setScale(1, 1);
    this.p_circleTipsNode.active = this.hitMark.active = false;
  }

  private async sendArrow(): Promise<void> {
    if (!this.checkCount(true)) return;
    this.setBankClick(true);
    const shot = this.getAnglAndStrength();
    const overCallBack = () => this.setBankClick(false);
    const reply = await this.playAndAsk(
      request(CmdCode.FUTU_SHOOT_AWARD, buildProto.FuTuShootAwardResp, buildProto.FuTuShootAwardReq, shot),
      {
        shield: this.p_maks,
        show: hit => this.sendArrowAnim(hit),
        // A finger that is down when the awards open must not shoot when it is lifted.
        present: awards => GameUtil.showAward(awards, false, { overCallBack }),
      },
    );
    if (!reply?.awards.length) overCallBack();
    this.layDown();
  }

  private getAnglAndStrength() {
    const lean = Math.abs(this._lastBowAngle);
    const zone = _anglArean.findIndex(widest => lean <= widest);
    const strength = Math.ceil(this.p_strengthProgress.progress * _serverStrengthRatio);
    return {
      strength: clamp(strength, 1, _serverStrengthRatio),
      angle: zone < 0 ? _anglArean.length : zone + 1,
    };
  }

  private sendArrowAnim({ res }: FuTuShootAwardResp): Promise<void> {
    const landing = this.landingOf(res);
    const showHit = () => {
      this.hitMark.position = landing;
      this.hitMark.active = true;
    };
    const showRing = () => {
      this.p_tipsLb.string = `${res}环,好箭法`;
      this.p_circleTipsNode.active = true;
    };
    MusicManger.playEffectAt('fish/activity/419/shoot');
    this.relaxBowString();
    const flight = act.parallel(act.moveTo(FLIGHT_SECONDS, landing), act.scaleTo(FLIGHT_SECONDS, _arrowScale));
    return this.p_arrowNode.perform(act.sequence(flight, act.call(showHit), PAUSE, act.call(showRing), PAUSE));
  }

  /** Somewhere on that ring, on the side to which the bow leant. */
  private landingOf(ring: number): Point {
    const radius = _circleRList[clamp(_converRing - ring, 0, _circleRList.length - 1)];
    const right = random.pick([rnd(0, 90), rnd(270, 360)]);
    const direction = ((this._lastBowAngle > 0 ? rnd(90, 270) : right) * Math.PI) / 180;
    return {
      x: _circlePoint.x + radius * Math.cos(direction),
      y: _circlePoint.y + radius * Math.sin(direction),
    };
  }

  /** Any request may have failed. A shot that is under way ends by itself. */
  private onServerError(): void {
    if (this.p_maks.active) return;
    this.setBankClick(false);
    if (this.checkCount()) this.stopWobble();
    this.layDown();
  }
}
