import { CURVE_STEP, distance } from '@game/common/fish/curve';
import type { Fish } from '@game/client/handle/Game/fish/Fish';
import type { MovePoint } from '@game/client/handle/Game/fish/path/BuildBezier';
import { Path } from '@game/client/handle/Game/fish/path/Path';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { MyNodePoolComponent } from '@game/client/util/MyNodePool/MyNodePoolComponent';
import { act, type Action, clock, events, lerp, type Point } from '@game/engine';
import type { ShipBoss } from '@game/client/handle/Game/fishKinds/bosses/ShipBoss';

const DEFAULT_SPEED = 100;
const SPECIAL_PATH_TAG = 100;
const _smallBossActionTag = 101;
const SMALL_BOSS_EXIT = { secondsEarly: 5, distance: 11306, extraSpeed: 50 };
const SHIP_LEAVES_SECONDS_EARLY = 19;
const NO_PATH = new Path();

/**
 * Moves a fish along its path. On a curve or a line the place follows from the time spent on it alone, so a fish can
 * catch up after a stay in the background; the other paths are played as actions.
 */
export class CustomFishAction extends MyNodePoolComponent {
  /** Units per second. */
  fishSpeed = DEFAULT_SPEED;
  /** A small boss's heading in radians, in a list that each bounce writes to. */
  smallBossAngle = [0];
  guideFishID = 0;

  private _path = NO_PATH;
  private _isFixy = false;
  private _isStop = false;
  private _firstTick = true;
  private _elapsed = 0;
  private _duration = 0;
  private _movePoint: readonly MovePoint[] = [];
  private _linePoint = NO_PATH.points;
  private _dtV = NO_PATH.getDtV();
  private _smallBossLast = NO_PATH.smallBossPoint;

  override reuse(): void {
    this.fishSpeed = DEFAULT_SPEED;
    this.smallBossAngle = [0];
    this._path = NO_PATH;
    this._isFixy = this._isStop = this.enabled = false;
    this._firstTick = true;
    this._elapsed = this._duration = this.guideFishID = 0;
  }

  get path(): Path | null {
    return this._path === NO_PATH ? null : this._path;
  }

  /** Starts the path, so speed and mirror are set before. */
  set path(path: Path | null) {
    this._path = path ?? NO_PATH;
    this.takeCopy();
    this.refreshPath();
  }

  /** Whether the fish follows the mirrored copy of its path. */
  get isFixy(): boolean {
    return this._isFixy;
  }

  set isFixy(isFixy: boolean) {
    this._isFixy = isFixy;
    this.takeCopy();
  }

  get isStop(): boolean {
    return this._isStop;
  }

  set isStop(isStop: boolean) {
    this._isStop = isStop;
    const { pathType } = this._path;
    const isBoss = pathType === Path.SMALLBOSS || pathType === Path.BIGBOSS;
    if (!isBoss && pathType !== Path.SPEMO) return;
    if (isBoss && this.fish?.isDie) this.node.stopAction(_smallBossActionTag);
    else if (isStop) this.node.pauseAllActions();
    else this.node.resumeAllActions();
  }

  /** The seconds that a curve or a line takes. */
  get duration(): number {
    return this._duration;
  }

  addElapsed(seconds: number): void {
    this._elapsed += seconds;
  }

  refreshPath(): void {
    const path = this._path;
    switch (path.pathType) {
      case Path.BEISAIER:
        this._duration = (CURVE_STEP * this._movePoint.length) / this.fishSpeed;
        return;
      case Path.LINE:
        this._duration = path.length && path.length / this.fishSpeed;
        this.node.angle = -path.getAngel(this._isFixy);
        return;
      case Path.SPEMO:
        return this.sepcaiMove();
      case Path.SMALLBOSS:
        return this.startBouncing();
      case Path.BIGBOSS:
        return this.bigBossMove();
      case Path.BOSSWAR:
        return this.bossWarMove();
      case Path.WORLDBOSS:
        return this.worldBossMove();
      case Path.GUIDETYPE:
        return this.guideFishMoveToFirstPos();
    }
  }

  override update(dt: number): void {
    const { pathType } = this._path;
    if (this._isStop || (pathType !== Path.BEISAIER && pathType !== Path.LINE)) return;
    this._elapsed = this._firstTick ? 0 : this._elapsed + dt;
    this._firstTick = false;
    if (this._elapsed >= this._duration) this.removeFish();
    else this.step(this._elapsed / this._duration);
  }

  step(fraction: number): void {
    if (this._path.pathType === Path.BEISAIER) this.bezier(fraction);
    else this.line(fraction);
  }

  bezier(fraction: number): void {
    const { node, _movePoint: points } = this;
    const offset = fraction * points.length;
    const index = Math.min(Math.floor(offset), points.length - 1);
    const from = points[index];
    if (index === points.length - 1) return node.setPosition(from.point.x, from.point.y);
    const to = points[index + 1];
    const share = offset - index;
    node.setPosition(lerp(from.point.x, to.point.x, share), lerp(from.point.y, to.point.y, share));
    // Between 170° and -175° the way round would be a whole spin.
    node.angle = Math.abs(from.angle - to.angle) > 180 ? -from.angle : -lerp(from.angle, to.angle, share);
  }

  line(fraction: number): void {
    const start = this._linePoint[0];
    this.node.setPosition(start.x + this._dtV.x * fraction, start.y + this._dtV.y * fraction);
  }

  /** One action for the whole chain: a step hands its spare time on, so both seats' fish keep pace at any frame rate. */
  sepcaiMove(): void {
    const points = this._path.speMovePoints;
    const legs = points.slice(1).flatMap(({ point: target }, i) => {
      const { point, angle, time = 0 } = points[i];
      return [act.call(node => (node.angle = -angle)), ...this.runMove(time, this.secondsTo(point, target), target)];
    });
    if (points.length > 0) {
      this.node.position = points[0].point;
      this.node.angle = -points[0].angle;
    }
    this.node.run(act.sequence(...legs, this.removal()), SPECIAL_PATH_TAG);
  }

  smallBossMove(): void {
    const { width, height } = this._path.screen;
    const from = this._smallBossLast;
    const to = MathUtil.getBulletTargetPoint(from, this.smallBossAngle[0], this.smallBossAngle, width, height);
    this._smallBossLast = to;
    const nextLeg = act.call(() => this.smallBossMove());
    this.node.run(act.sequence(act.moveTo(this.secondsTo(from, to), to), nextLeg), _smallBossActionTag);
  }

  smallTimeOver(): void {
    if (this.fish?.isDie) return;
    const { node } = this;
    const exit = MathUtil.getCirclePoint(this._smallBossLast, SMALL_BOSS_EXIT.distance, this.smallBossAngle[0]);
    const seconds = distance(node.position, exit) / (this.fishSpeed + SMALL_BOSS_EXIT.extraSpeed);
    node.stopAction(_smallBossActionTag);
    node.run(act.sequence(act.moveTo(seconds, exit), this.removal()), _smallBossActionTag);
    if (this._isStop) node.pauseAllActions();
  }

  /** The ship's time runs on in the background, like the server's. */
  bigBossMove(): void {
    this.bossWarMove();
    const leave = () => this.isValid && this.getComponent<ShipBoss>('ShipBoss')?.shipMove();
    const timer = clock.setTimeout(leave, (this._path.bossPathLiveTime - SHIP_LEAVES_SECONDS_EARLY) * 1000);
    this.whenDestroyed(() => timer.cancel());
  }

  /** Only places the boss: its own script moves it. */
  bossWarMove(): void {
    this.node.position = this._path.bigBossPoint;
  }

  worldBossMove(): void {
    this.bossWarMove();
  }

  guideFishMoveToFirstPos(): void {
    const { guideFishPos, guideFishMoveTime } = this._path;
    this.node.position = guideFishPos[0];
    this.node.run(act.moveTo(guideFishMoveTime, guideFishPos[1]));
  }

  guideFishMoveToSecondPos(seconds: number): void {
    this.node.run(act.moveTo(seconds, this._path.guideFishPos[2]));
  }

  guideFishMoveToThirdPos(seconds: number): void {
    this.node.run(act.moveTo(seconds, this._path.guideFishPos[3]));
  }

  /** Asks the fish layer to take the fish away. */
  removeFish(): void {
    if (this.fish) events.emit(ConstantVals.REMOVEFISHEVENT, { fishid: this.fish.fishId });
  }

  // By name: the record imports this class.
  private get fish(): Fish | null {
    return this.getComponent<Fish>('Fish');
  }

  private takeCopy(): void {
    this._linePoint = this._path.getLinePointsForIsFix(this._isFixy);
    this._movePoint = this._path.getMovePointsForIsFix(this._isFixy);
    this._dtV = this._path.getDtV(this._isFixy);
  }

  private startBouncing(): void {
    const path = this._path;
    this.node.position = this._smallBossLast = path.smallBossPoint;
    this.smallBossAngle = [path.getAngel()];
    this.scheduleOnce(this.smallTimeOver, path.bossPathLiveTime - SMALL_BOSS_EXIT.secondsEarly);
    this.smallBossMove();
  }

  private runMove(waitSeconds: number, moveSeconds: number, target: Point): Action[] {
    const move = act.moveTo(moveSeconds, target);
    return waitSeconds > 0 ? [act.delay(waitSeconds), move] : [move];
  }

  private secondsTo(from: Point, to: Point): number {
    return distance(from, to) / this.fishSpeed || 0;
  }

  private removal(): Action {
    return act.call(() => this.removeFish());
  }
}
