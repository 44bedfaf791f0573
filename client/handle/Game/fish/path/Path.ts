import { CURVE_STEP, distance, heading, mirrored } from '@game/common/fish/curve';
import type { PathPoint } from '@game/common/fish/paths';
import { MathUtil } from '@game/client/util/MathUtil';
import type { Point, Size } from '@game/engine';
import { BuildBezier, type MovePoint, type SpeMovePoint } from './BuildBezier';

const ORIGIN: Point = { x: 0, y: 0 };

/**
 * The way that a fish takes; it never changes once it is built. Points are as chair 1 sees them, and what is named
 * "Fixy" is the mirrored copy for chair 0. Angles run clockwise.
 */
export class Path {
  static readonly BEISAIER = 1;
  static readonly LINE = 2;
  static readonly SPEMO = 3;
  static readonly SMALLBOSS = 4;
  static readonly BIGBOSS = 5;
  static readonly BOSSWAR = 6;
  static readonly GUIDETYPE = 7;
  static readonly WORLDBOSS = 8;

  /** 0 for a path on which nothing moves. */
  readonly pathType: number = 0;
  readonly points: readonly Point[];
  readonly points_Fixy: readonly Point[];
  readonly length: number = 0;
  readonly speMovePoints: readonly SpeMovePoint[] = [];
  readonly smallBossPoint = ORIGIN;
  readonly bigBossPoint = ORIGIN;
  readonly bossPathLiveTime: number = 0;
  readonly bigBossMoveTime: number = 0;
  readonly guideFishPos: readonly Point[] = [];
  readonly guideFishMoveTime: number = 0;
  /** Where a small boss bounces; 0 × 0 for the usual area. */
  readonly screen: Size = { width: 0, height: 0 };

  /** Degrees for a line, radians for a small boss. */
  private _angle = 0;
  private _angleY = 0;
  /** The angle from the first control point to the last. */
  private readonly _angleSpe: number = 0;
  /** The rows of the plain and of the mirrored copy, made when first asked for: a player only ever needs one. */
  private readonly rows: Float64Array[] = [];

  /** A line for two control points, a Bézier curve for more. */
  constructor(controls: readonly PathPoint[] = []) {
    const points = (this.points = controls.map(({ X, Y }) => ({ x: X, y: Y })));
    this.points_Fixy = points.map(mirrored);
    if (points.length < 2) return;
    this._angleSpe = MathUtil.getCannoHdAngl(points[0], points[points.length - 1], true);
    this.pathType = points.length > 2 ? Path.BEISAIER : Path.LINE;
    if (this.pathType !== Path.LINE) return;
    this.length = distance(points[0], points[1]);
    this._angle = heading(points[0], points[1]);
    this._angleY = heading(this.points_Fixy[0], this.points_Fixy[1]);
  }

  static through(...points: Point[]): Path {
    return new Path(points.map(({ x, y }) => ({ X: x, Y: y })));
  }

  static createSpecilPathOne(speMovePoints: readonly SpeMovePoint[]): Path {
    return Path.of({ pathType: Path.SPEMO, speMovePoints });
  }

  static createBossPath(smallBossPoint: Point, radians: number, bossPathLiveTime: number, screen?: Size): Path {
    const path = Path.of({ pathType: Path.SMALLBOSS, smallBossPoint, bossPathLiveTime, ...(screen && { screen }) });
    path._angle = radians;
    return path;
  }

  static createBigBossPath(bigBossPoint: Point, bossPathLiveTime: number, bigBossMoveTime: number): Path {
    return Path.of({ pathType: Path.BIGBOSS, bigBossPoint, bossPathLiveTime, bigBossMoveTime });
  }

  static createBossWarPath(bigBossPoint: Point, bossPathLiveTime: number): Path {
    return Path.of({ pathType: Path.BOSSWAR, bigBossPoint, bossPathLiveTime });
  }

  static createWorldBossWarPath(bigBossPoint: Point, bossPathLiveTime: number): Path {
    return Path.of({ pathType: Path.WORLDBOSS, bigBossPoint, bossPathLiveTime });
  }

  static createGuideFishPath(guideFishPos: readonly Point[], guideFishMoveTime: number): Path {
    return Path.of({ pathType: Path.GUIDETYPE, guideFishPos, guideFishMoveTime });
  }

  private static of(fields: Partial<Path>): Path {
    return Object.assign(new Path(), fields);
  }

  /** Empty for all but a Bézier curve. */
  get movePoints(): readonly MovePoint[] {
    return this.sample(this.points);
  }

  get movePoints_Fixy(): readonly MovePoint[] {
    return this.sample(this.points_Fixy);
  }

  getLinePointsForIsFix(isFixy = false): readonly Point[] {
    return isFixy ? this.points_Fixy : this.points;
  }

  getMovePointsForIsFix(isFixy = false): readonly MovePoint[] {
    return isFixy ? this.movePoints_Fixy : this.movePoints;
  }

  /**
   * The x, y and angle of one move point after the other, for those who swim the curve: each reads two points in every
   * frame, and would wait for every object on the way.
   */
  getRowForIsFix(isFixy = false): Float64Array {
    return (this.rows[Number(isFixy)] ??= Float64Array.from(
      this.getMovePointsForIsFix(isFixy).flatMap(({ point, angle }) => [point.x, point.y, angle]),
    ));
  }

  /** The vector from a line's start to its end. */
  getDtV(isFixy = false): Point {
    if (this.pathType !== Path.LINE) return ORIGIN;
    const [from, to] = this.getLinePointsForIsFix(isFixy);
    return MathUtil.pointSubtractionForPoint(to, from);
  }

  getAngel(isFixy = false): number {
    return isFixy ? this._angleY : this._angle;
  }

  isRight(): boolean {
    const angle = this._angleSpe % 360;
    return angle < 90 || angle >= 270;
  }

  private sample(controls: readonly Point[]): MovePoint[] {
    return this.pathType === Path.BEISAIER ? BuildBezier.BuildBezier(controls, controls.length, CURVE_STEP) : [];
  }
}
