/** The geometry of fish paths. Client and server must agree on it, since both work out where a fish is. */

export const ROOM_WIDTH = 1136;
export const ROOM_HEIGHT = 640;

/** The distance between two samples of a curve. */
export const CURVE_STEP = 40;
const CURVE_RESOLUTION = 0.001;

export interface Point {
  readonly x: number;
  readonly y: number;
}

export interface CurveSample extends Point {
  /** The heading on arrival, in degrees clockwise from the x axis. */
  readonly angle: number;
}

export const distance = (a: Point, b: Point): number => Math.hypot(b.x - a.x, b.y - a.y);

/** The same point as the opposite chair sees it. */
export const mirrored = ({ x, y }: Point): Point => ({ x, y: ROOM_HEIGHT - y });

export const between = (a: Point, b: Point, fraction: number): Point => ({
  x: a.x + (b.x - a.x) * fraction,
  y: a.y + (b.y - a.y) * fraction,
});

export const isInRoom = ({ x, y }: Point): boolean => x >= 0 && x <= ROOM_WIDTH && y >= 0 && y <= ROOM_HEIGHT;

export const factorial = (n: number): number => (n > 1 ? n * factorial(n - 1) : 1);

export const combination = (n: number, k: number): number => factorial(n) / (factorial(k) * factorial(n - k));

/** The direction from one point to another in degrees clockwise: straight left is -180, no distance is 0. */
export function heading(from: Point, to: Point): number {
  const length = distance(from, to);
  if (length === 0) return 0;
  const degrees = (Math.acos((to.x - from.x) / length) * 180) / Math.PI;
  return to.y >= from.y ? 0 - degrees : degrees;
}

/** By the number of control points. */
const weightTables = new Map<number, Float64Array>();

/** What each control point weighs at each step along a curve: the powers would cost more than all the rest. */
function weightsFor(count: number): Float64Array {
  const known = weightTables.get(count);
  if (known) return known;
  const degree = count - 1;
  const binomials = Array.from({ length: count }, (_, i) => combination(degree, i));
  const weights: number[] = [];
  for (let t = 0; t < 1; t += CURVE_RESOLUTION)
    weights.push(...binomials.map((binomial, i) => binomial * t ** i * (1 - t) ** (degree - i)));
  const table = Float64Array.from(weights);
  weightTables.set(count, table);
  return table;
}

/** Samples one Bézier curve at least `minStep` apart, so that a fish can follow it at an even speed. */
export function sampleBezier(controls: readonly Point[], minStep = CURVE_STEP): CurveSample[] {
  const weights = weightsFor(controls.length);
  let last: CurveSample = { x: controls[0].x, y: controls[0].y, angle: 0 };
  const samples = [last];
  for (let step = 0; step < weights.length; step += controls.length) {
    let [x, y] = [0, 0];
    for (let i = 0; i < controls.length; i++) {
      x += weights[step + i] * controls[i].x;
      y += weights[step + i] * controls[i].y;
    }
    if ((x - last.x) ** 2 + (y - last.y) ** 2 < minStep ** 2) continue;
    last = { x, y, angle: heading(last, { x, y }) };
    samples.push(last);
  }
  return samples;
}

/** A way through the room: a fish takes `length / speed` seconds for it. */
export interface Track {
  readonly length: number;
  at(fraction: number): Point;
}

/** A straight line for two control points, a Bézier curve for more. */
export function trackThrough(controls: readonly Point[]): Track {
  if (controls.length === 2) {
    const [from, to] = controls;
    return { length: distance(from, to), at: fraction => between(from, to, fraction) };
  }
  const samples = sampleBezier(controls);
  const last = samples.length - 1;
  return {
    length: CURVE_STEP * samples.length,
    at(fraction) {
      const offset = fraction * samples.length;
      const index = Math.floor(offset);
      return index < last ? between(samples[index], samples[index + 1], offset - index) : samples[last];
    },
  };
}
