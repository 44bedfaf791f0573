import { hdToAngle } from '@game/client/util/math/geometry';
import { bezierat2 } from '@game/client/util/math/curves';
import type { Point } from '@game/engine';

const DASH_SPACING = 15;
const SECONDS_PER_DASH = 0.4;
const BOW = 1;

/** The middle of the way, moved by the offset to its upper side. */
export function getControlPoint(start: Point, end: Point, offset: number): Point {
  const [to, from] = start.x < end.x ? [start, end] : [end, start];
  const [x, y] = [to.x - from.x, to.y - from.y];
  const length = Math.hypot(x, y) || 1;
  return { x: (start.x + end.x) / 2 + (offset * y) / length, y: (start.y + end.y) / 2 - (offset * x) / length };
}

/** So many points along the curve, the last of them at its end. */
export const getPoints = (start: Point, control: Point, end: Point, count: number): Point[] =>
  Array.from({ length: count }, (_, index) => {
    const t = (index + 1) / count;
    return { x: bezierat2(start.x, control.x, end.x, t), y: bezierat2(start.y, control.y, end.y, t) };
  });

/** The dashes from one place to the next, their common angle, and how long the vehicle takes. */
export function legBetween(start: Point, end: Point) {
  const count = Math.floor(Math.hypot(end.x - start.x, end.y - start.y) / DASH_SPACING);
  return {
    points: getPoints(start, getControlPoint(start, end, BOW), end, count),
    angle: hdToAngle(Math.atan2(start.x - end.x, end.y - start.y)),
    seconds: SECONDS_PER_DASH * count,
  };
}
