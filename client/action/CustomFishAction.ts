import { CURVE_STEP, distance } from '@game/common/fish/curve';
import type { Fish } from '@game/client/handle/Game/fish/Fish';
import { Path } from '@game/client/handle/Game/fish/path/Path';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { MyNodePoolComponent } from '@game/client/util/MyNodePool/MyNodePoolComponent';
import { act, clock, DESIGN, events, lerp, type Point } from '@game/engine';
import type { ShipBoss } from '@game/client/handle/Game/fishKinds/bosses/ShipBoss';

const DEFAULT_SPEED = 100;
/** Each second, a fish that lags makes up for so many. It must be gone before the server gives up on it. */
const CATCH_UP_RATE = 3;
const SMALL_BOSS_EXIT = { secondsEarly: 5, distance: 11306, extraSpeed: 50 };
const SHIP_LEAVES_SECONDS_EARLY = 19;
/**
 * A fish whose middle is its own length and this away from the stage is out of sight, with its shadow and all that hangs on
 * it, also where the bars let the sea shine through.
 */
const SIGHT_MARGIN = 60;
const NO_PATH = new Path();

/** A straight move. Time between two legs is a wait. */
interface Leg {
  beginsAt: number;
  moveSeconds: number;
  endsAt: number;
  from: Point;
  to: Point;
  angle: number;
}

function placeOn({ beginsAt, moveSeconds, from, to }: Leg, now: number): Point {
  const share = now > beginsAt ? (now - beginsAt) / moveSeconds : 0;
  return { x: lerp(from.x, to.x, share), y: lerp(from.y, to.y, share) };
}

/**
 * Moves a fish along its path. The place follows from the time spent on it alone, so a fish can catch up after a stay in
 * the background. The bosses that stand are only placed.
 */
export class CustomFishAction extends MyNodePoolComponent {
  /** Units per second. */
  fishSpeed = DEFAULT_SPEED;
  guideFishID = 0;
  /** When the fish should have set out, by `clock.elapsed()`, since it may come late. Without a time it is now. */
  beganAt = 0;
  /** The fish is stopped on this screen only, and the server's swims on. Set it after `isStop`. */
  isHeldAlone = false;

  private _path = NO_PATH;
  private _isFixy = false;
  private _isStop = false;
  private _firstTick = true;
  private _elapsed = 0;
  /** By how much the fish is behind the server's. */
  private lag = 0;
  /** Until it has swum for so long, it can't come into sight, and rests where it is. */
  private unseenUntil = 0;
  private _duration = 0;
  private _movePoint = NO_PATH.getRowForIsFix();
  private _linePoint = NO_PATH.points;
  private _dtV = NO_PATH.getDtV();
  private hasTimedPath = false;
  private legs: Leg[] = [];
  private legIndex = 0;

  override reuse(): void {
    this.fishSpeed = DEFAULT_SPEED;
    this._path = NO_PATH;
    this._isFixy = this._isStop = this.isHeldAlone = this.enabled = false;
    this._firstTick = true;
    this._elapsed = this.lag = this._duration = this.guideFishID = this.beganAt = 0;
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
    this.isHeldAlone = false;
    // A show that has held the fish may have moved it.
    this.unseenUntil = 0;
    if (this._path.pathType !== Path.BIGBOSS || this.fish?.isDie) return;
    if (isStop) this.node.pauseAllActions();
    else this.node.resumeAllActions();
  }

  /** The seconds that the path takes, if the follower moves the fish. */
  get duration(): number {
    return this._duration;
  }

  /** Time that has passed without frames. A fish that was stopped, or not yet on its way, has lost none. */
  addElapsed(seconds: number): void {
    if (this._firstTick) return;
    // The time counts at once, since the fish may be stopped before the next frame.
    this.update(seconds);
  }

  /** Takes the fish to where the server's is, while nobody sees it. */
  catchUp(): void {
    this.lag = 0;
    if (this.keepsTime && !this._firstTick) this.step(Math.min(1, this.swum / this._duration));
  }

  refreshPath(): void {
    const path = this._path;
    this.hasTimedPath = [Path.BEISAIER, Path.LINE, Path.SPEMO, Path.SMALLBOSS].includes(path.pathType);
    switch (path.pathType) {
      case Path.BEISAIER:
        this._duration = (CURVE_STEP * this.movePointCount) / this.fishSpeed;
        return;
      case Path.LINE:
        this._duration = path.length && path.length / this.fishSpeed;
        this.node.angle = -path.getAngel(this._isFixy);
        return;
      case Path.SPEMO:
        return this.sepcaiMove();
      case Path.SMALLBOSS:
        return this.smallBossMove();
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
    if (!this.keepsTime || (this._isStop && !this.isHeldAlone)) return;
    if (!this._firstTick) this._elapsed += dt;
    else if (this.beganAt > 0) this._elapsed = Math.max(0, clock.elapsed() - this.beganAt) / 1000;
    this._firstTick = false;
    // A fish whose time is up sets off by itself.
    if (this._isStop && this._elapsed < this._duration) return void (this.lag += dt);
    this.lag = Math.max(0, this.lag - CATCH_UP_RATE * dt);
    const { swum } = this;
    if (swum >= this._duration) {
      // The fish may have rested before the end of its path, and awards are placed where it left.
      if (this.unseenUntil > 0) this.step(1);
      return this.removeFish();
    }
    if (swum < this.unseenUntil) return;
    this.step(swum / this._duration);
    this.unseenUntil = swum + this.secondsToSight();
  }

  step(fraction: number): void {
    const { pathType } = this._path;
    if (pathType === Path.BEISAIER) this.bezier(fraction);
    else if (pathType === Path.LINE) this.line(fraction);
    else this.followLegs();
  }

  bezier(fraction: number): void {
    const { node, _movePoint: row, movePointCount: count } = this;
    const offset = fraction * count;
    const index = Math.min(Math.floor(offset), count - 1);
    const at = 3 * index;
    if (index === count - 1) return node.setPosition(row[at], row[at + 1]);
    const share = offset - index;
    node.setPosition(lerp(row[at], row[at + 3], share), lerp(row[at + 1], row[at + 4], share));
    // Between 170° and -175° the way round would be a whole spin.
    const from = row[at + 2];
    const to = row[at + 5];
    node.angle = Math.abs(from - to) > 180 ? -from : -lerp(from, to, share);
  }

  line(fraction: number): void {
    const start = this._linePoint[0];
    this.node.setPosition(start.x + this._dtV.x * fraction, start.y + this._dtV.y * fraction);
  }

  sepcaiMove(): void {
    const points = this._path.speMovePoints;
    this.dropLegs();
    points.slice(1).forEach(({ point: to }, i) => {
      const { point: from, angle, time: wait = 0 } = points[i];
      this._duration += wait;
      this.addLeg(from, to, distance(from, to) / this.fishSpeed || 0, angle);
    });
    if (this.legs.length > 0) this.followLegs();
  }

  /** It bounces off the borders, and leaves in the direction of its next bounce. */
  smallBossMove(): void {
    const { smallBossPoint, bossPathLiveTime, screen } = this._path;
    const leavesAt = bossPathLiveTime - SMALL_BOSS_EXIT.secondsEarly;
    const heading = [this._path.getAngel()];
    const { fishSpeed } = this;
    const angle = -this.node.angle;
    let border = smallBossPoint;
    this.dropLegs();
    while (this._duration < leavesAt) {
      const from = border;
      border = MathUtil.getBulletTargetPoint(from, heading[0], heading, screen.width, screen.height);
      this.addLeg(from, border, distance(from, border) / fishSpeed, angle);
    }
    const last = this.legs.at(-1);
    if (last) this._duration = last.endsAt = leavesAt;
    const from = last ? placeOn(last, leavesAt) : border;
    const exit = MathUtil.getCirclePoint(border, SMALL_BOSS_EXIT.distance, heading[0]);
    this.addLeg(from, exit, distance(from, exit) / (fishSpeed + SMALL_BOSS_EXIT.extraSpeed), angle);
    this.followLegs();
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

  /** At least so long, even if it heads straight for the stage. */
  private secondsToSight(): number {
    const { x, y, width, height } = this.node;
    const away = Math.max(-x, x - DESIGN.width, -y, y - DESIGN.height);
    return Math.max(0, away - Math.max(width, height) - SIGHT_MARGIN) / this.fishSpeed;
  }

  private takeCopy(): void {
    this.unseenUntil = 0;
    this._linePoint = this._path.getLinePointsForIsFix(this._isFixy);
    this._movePoint = this._path.getRowForIsFix(this._isFixy);
    this._dtV = this._path.getDtV(this._isFixy);
  }

  /** Whether the follower moves the fish from frame to frame. A boss that leaves its path alone has disabled it. */
  private get keepsTime(): boolean {
    return this.hasTimedPath && this.enabled;
  }

  private get movePointCount(): number {
    return this._movePoint.length / 3;
  }

  /** For how long the fish has swum on this screen. */
  private get swum(): number {
    return this._elapsed - this.lag;
  }

  private dropLegs(): void {
    this.legs = [];
    this.legIndex = this._duration = 0;
  }

  private addLeg(from: Point, to: Point, moveSeconds: number, angle: number): void {
    const beginsAt = this._duration;
    this._duration += moveSeconds;
    this.legs.push({ beginsAt, moveSeconds, endsAt: this._duration, from, to, angle });
  }

  private followLegs(): void {
    const { legs, node, swum: now } = this;
    while (now >= legs[this.legIndex].endsAt && this.legIndex < legs.length - 1) this.legIndex++;
    const leg = legs[this.legIndex];
    node.position = placeOn(leg, now);
    node.angle = -leg.angle;
  }
}
