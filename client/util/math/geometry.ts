import { DESIGN, type Point, type Size } from '@game/engine';
import { roundFun } from './amounts';

/** Something counts as in view until it is this far out. */
const VIEW_BOUNDS = { left: -40, right: 1166, bottom: -40, top: 680 };

const tableOf = (of: (radians: number) => number) =>
  Float64Array.from({ length: 721 }, (_, index) => roundFun(of(angleToHd(index - 360)), 3));

/** Indexed by whole degrees plus 360. */
export const SINES = tableOf(Math.sin);
export const COSINES = tableOf(Math.cos);

export function hdToAngle(radians: number): number {
  return (radians * 180) / Math.PI;
}

export function angleToHd(degrees: number): number {
  return ((degrees > 360 ? degrees - 360 : degrees) * Math.PI) / 180;
}

export function getCLength(a: Point, b: Point): number {
  const dx = a.x - b.x;
  const dy = a.y - b.y;
  return Math.sqrt(dx * dx + dy * dy);
}

/** The acute angle between the line through two points and the x axis. */
export function getAngl(a: Point, b: Point): number {
  return Math.atan2(Math.abs(a.y - b.y), Math.abs(a.x - b.x));
}

/** The aim from one point to another, clockwise from the right, in [π, 3π). */
export function getCannoHdAngl(from: Point, to: Point, inDegrees = false): number {
  const radians = 2 * Math.PI - Math.atan2(to.y - from.y, to.x - from.x);
  return inDegrees ? hdToAngle(radians) : radians;
}

export function getCirclePoint(centre: Point, radius: number, angle: number): Point {
  return pointAdditionForPoint(centre, pMul(angle, radius));
}

export function pMul(angle: number, length: number): Point {
  return { x: length * Math.cos(angle), y: length * Math.sin(angle) };
}

export function pointMultiplyForNumber(point: Point, factor: number): Point {
  return { x: point.x * factor, y: point.y * factor };
}

export function pointAdditionForPoint(a: Point, b: Point): Point {
  return { x: a.x + b.x, y: a.y + b.y };
}

export function pointSubtractionForPoint(a: Point, b: Point): Point {
  return { x: a.x - b.x, y: a.y - b.y };
}

/** The point as the seat across the table sees it. */
export function flipY({ x, y }: Point): Point {
  return { x, y: DESIGN.height - y };
}

export function isVaildPostion({ x, y }: Point, size?: Size): boolean {
  const width = size?.width ?? 0;
  const height = size?.height ?? 0;
  const { left, right, bottom, top } = VIEW_BOUNDS;
  return x + width >= left && x - width <= right && y + height >= bottom && y - height <= top;
}

/** The sine and cosine of the nearest whole degree, to three decimals. */
export function simpleSinCos(degrees: number): Readonly<{ sin: number; cos: number }> {
  const index = (Math.round(degrees) % 360) + 360;
  return { sin: SINES[index], cos: COSINES[index] };
}

export function easeOutCirc(t: number): number {
  return Math.sqrt(1 - (t - 1) ** 2);
}
