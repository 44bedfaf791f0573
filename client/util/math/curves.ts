/*
 * Measures the length of paths given by their points. A Bézier curve is evaluated at evenly spaced
 * parameters from 0 to 1, and the straight distances between neighbouring samples are added up, so
 * its length is an approximation.
 */
import type { Point } from '@game/engine';
import { getCLength } from './geometry';

/** Straight pieces by which a curve is measured. */
export const count = 10_000;
export const t1 = 1 / count;

export function bezierat2(a: number, b: number, c: number, t: number): number {
  const u = 1 - t;
  return u * u * a + 2 * b * t * u + c * t * t;
}

export function bezierat3(a: number, b: number, c: number, d: number, t: number): number {
  const u = 1 - t;
  return u * u * u * a + 3 * b * t * u * u + 3 * c * t * t * u + d * t * t * t;
}

function curveLength(xAt: (t: number) => number, yAt: (t: number) => number): number {
  let length = 0;
  let last = { x: xAt(0), y: yAt(0) };
  for (let sample = 1; sample <= count; sample++) {
    // Multiplying the step keeps rounding errors from piling up, as they would if it were added
    // again and again.
    const next = { x: xAt(sample * t1), y: yAt(sample * t1) };
    length += getCLength(last, next);
    last = next;
  }
  return length;
}

export function get2BezierLength(a: Point, b: Point, c: Point): number {
  return curveLength(
    t => bezierat2(a.x, b.x, c.x, t),
    t => bezierat2(a.y, b.y, c.y, t),
  );
}

export function get3BezierLength(a: Point, b: Point, c: Point, d: Point): number {
  return curveLength(
    t => bezierat3(a.x, b.x, c.x, d.x, t),
    t => bezierat3(a.y, b.y, c.y, d.y, t),
  );
}

export function getPointsLength(points: readonly Point[]): number {
  // Dropping the first point shifts the index, so `points[index]` is the one before `point`:
  // (0,0), (3,4), (3,10) give 5 + 6 = 11. Fewer than two points give 0.
  return points.slice(1).reduce((length, point, index) => length + getCLength(points[index], point), 0);
}

/** Two points are a line, three or four a Bézier curve. */
export function getFishPathLength(points: readonly Point[]): number {
  const [a, b, c, d] = points;
  if (points.length === 2) return getCLength(a, b);
  if (points.length === 3) return get2BezierLength(a, b, c);
  // Any other number of points counts as length 0.
  return points.length === 4 ? get3BezierLength(a, b, c, d) : 0;
}
