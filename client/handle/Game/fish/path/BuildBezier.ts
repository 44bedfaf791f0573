import { combination, factorial, sampleBezier } from '@game/common/fish/curve';
import type { Point } from '@game/engine';

export interface MovePoint {
  readonly point: Point;
  /** Degrees, clockwise. */
  readonly angle: number;
}

/** A point of a special path, at which the fish waits `time` seconds. */
export interface SpeMovePoint extends MovePoint {
  readonly time?: number;
}

/** Turns control points into move points, by the rule that the server follows too. */
export class BuildBezier {
  static readonly Combination = combination;
  static readonly factorial = factorial;

  static BuildBezier(controls: readonly Point[], count: number, minStep: number): MovePoint[] {
    return sampleBezier(controls.slice(0, count), minStep).map(({ x, y, angle }) => ({ point: { x, y }, angle }));
  }

  static calcDistance(x1: number, y1: number, x2: number, y2: number): number {
    return Math.hypot(x2 - x1, y2 - y1);
  }
}
