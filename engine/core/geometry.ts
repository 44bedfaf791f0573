/**
 * Plain arithmetic on points and boxes, with y growing upwards from a box's bottom-left corner.
 * The functions change none of their arguments, and edges belong to a box, so boxes that merely
 * touch overlap.
 */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** A box by its bottom-left corner. */
export interface Rect extends Point, Size {}

/** The world, in design units; its origin is the bottom-left corner. */
export const DESIGN: Readonly<Size> = { width: 1136, height: 640 };
export const WORLD_CENTRE: Readonly<Point> = { x: DESIGN.width / 2, y: DESIGN.height / 2 };

/**
 * Where `low` exceeds `high`, `high` wins: clamp(5, 8, 3) is 3.
 */
export const clamp = (value: number, low: number, high: number): number => Math.min(high, Math.max(low, value));

/**
 * `t` isn't limited to 0 to 1: lerp(0, 10, 1.5) is 15.
 */
export const lerp = (from: number, to: number, t: number): number => from * (1 - t) + to * t;

export const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

export function contains(box: Rect, { x, y }: Point): boolean {
  return x >= box.x && x <= box.x + box.width && y >= box.y && y <= box.y + box.height;
}

export const overlaps = (a: Rect, b: Rect): boolean =>
  a.x <= b.x + b.width && b.x <= a.x + a.width && a.y <= b.y + b.height && b.y <= a.y + a.height;

/** The upright box around `box` after each corner went through `move`. */
export function mapRect({ x, y, width, height }: Rect, move: (corner: Point) => Point): Rect {
  // Two opposite corners aren't enough once `move` turns the box: a unit square turned by 45° has
  // two of them at the same x, yet is about 1.41 wide.
  const [a, b] = [move({ x, y }), move({ x: x + width, y })];
  const [c, d] = [move({ x, y: y + height }), move({ x: x + width, y: y + height })];
  const left = Math.min(a.x, b.x, c.x, d.x);
  const bottom = Math.min(a.y, b.y, c.y, d.y);
  return {
    x: left,
    y: bottom,
    width: Math.max(a.x, b.x, c.x, d.x) - left,
    height: Math.max(a.y, b.y, c.y, d.y) - bottom,
  };
}
