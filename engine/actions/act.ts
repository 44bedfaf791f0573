import { type Color, mixRgb, toRgb } from '../core/color';
import { clamp, lerp, type Point } from '../core/geometry';
import type { Node } from '../core/Node';
import type { Action } from './Action';
import type { Easing } from './ease';
import { call, tween } from './flow';

export * from './flow';

/** A change of one value of a node towards a goal that is worked out from the value at the start. */
function change<T>(read: (node: Node) => T, write: (node: Node, from: T, to: T, t: number) => void) {
  return <Goal>(target: (goal: Goal, from: T) => T) =>
    (seconds: number, goal: Goal, easing?: Easing): Action =>
      tween(
        seconds,
        node => {
          const from = read(node);
          const to = target(goal, from);
          return t => write(node, from, to, t);
        },
        easing,
      );
}

const same = <T>(goal: T): T => goal;
const plus = (a: Point, b: Point): Point => ({ x: a.x + b.x, y: a.y + b.y });
const onBothAxes = (value: number | Point): Point => (typeof value === 'number' ? { x: value, y: value } : value);

const move = change(
  node => node.position,
  (node, from, to, t) => node.setPosition(lerp(from.x, to.x, t), lerp(from.y, to.y, t)),
);
export const moveTo = move<Point>(({ x, y }) => ({ x, y }));
export const moveBy = move<Point>(plus);

const rotate = change(
  node => node.angle,
  (node, from, to, t) => (node.angle = lerp(from, to, t)),
);
/** Turns to that `angle` (counter-clockwise), with every full turn on the way. */
export const rotateTo = rotate<number>(same);
/** Clockwise for positive degrees. */
export const rotateBy = rotate<number>((degrees, from) => from - degrees);

const scale = change(
  node => ({ x: node.scaleX, y: node.scaleY }),
  (node, from, to, t) => node.setScale(lerp(from.x, to.x, t), lerp(from.y, to.y, t)),
);
export const scaleTo = scale(onBothAxes);
export const scaleBy = scale<number | Point>((factor, from) => {
  const { x, y } = onBothAxes(factor);
  return { x: from.x * x, y: from.y * y };
});

const skew = change(
  node => node.skew,
  (node, from, to, t) => (node.skew = { x: lerp(from.x, to.x, t), y: lerp(from.y, to.y, t) }),
);
export const skewTo = skew<Point>(same);

const fade = change(
  node => node.opacity,
  (node, from, to, t) => (node.opacity = lerp(from, to, t)),
);
export const fadeTo = fade<number>(same);
export const fadeIn = (seconds: number, easing?: Easing): Action => fadeTo(seconds, 255, easing);
export const fadeOut = (seconds: number, easing?: Easing): Action => fadeTo(seconds, 0, easing);

const tint = change(
  node => node.color,
  (node, from, to, t) => (node.color = mixRgb(from, to, clamp(t, 0, 1))),
);
export const tintTo = tint<Color>(toRgb);

export function jumpTo(seconds: number, to: Point, height: number, jumps = 1, easing?: Easing): Action {
  return tween(
    seconds,
    node => {
      const from = node.position;
      return t => {
        const hop = (t * jumps) % 1;
        node.setPosition(lerp(from.x, to.x, t), lerp(from.y, to.y, t) + 4 * height * hop * (1 - hop));
      };
    },
    easing,
  );
}

const cubic = (a: number, b: number, c: number, d: number, t: number) =>
  (1 - t) ** 3 * a + 3 * (1 - t) ** 2 * t * b + 3 * (1 - t) * t * t * c + t ** 3 * d;

/** Two control points and the end, in the parent's space. */
export function bezierTo(seconds: number, [b, c, d]: readonly [Point, Point, Point], easing?: Easing): Action {
  return tween(
    seconds,
    node => {
      const a = node.position;
      return t => node.setPosition(cubic(a.x, b.x, c.x, d.x, t), cubic(a.y, b.y, c.y, d.y, t));
    },
    easing,
  );
}

export function blink(seconds: number, times: number): Action {
  return tween(seconds, node => {
    const { opacity } = node;
    return t => (node.opacity = t < 1 && (t * times) % 1 < 0.5 ? 0 : opacity);
  });
}

/** Showing and hiding go by opacity, because an inactive node would stop its actions. */
export const show = (): Action => call(node => (node.opacity = 255));
export const hide = (): Action => call(node => (node.opacity = 0));
export const place = (point: Point): Action => call(node => (node.position = point));
export const destroySelf = (): Action => call(node => node.destroy());
