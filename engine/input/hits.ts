/*
 * Finds the nodes that a touch at a world point is offered to, topmost first. `nodesAt` has the
 * tree walked from front to back for nodes that listen for touches, then keeps those that the
 * point hits. A small control that the point just misses is held back until a swallowing node
 * beneath it decides whether it still counts.
 */
import { contains, distance, type Point } from '../core/geometry';
import type { Node } from '../core/Node';

const TOUCH_EVENTS = (['touchStart', 'touchMove', 'touchEnd', 'touchCancel'] as const).flatMap(
  phase => [phase, `${phase}Capture`] as const,
);

/**
 * A node that listens for nothing but "wheel" or "hover" is passed over, though as an ancestor of
 * a found node it still hears the wheel.
 */
const listens = (node: Node) => TOUCH_EVENTS.some(name => node.hasListener(name));

export const isControl = (node: Node): boolean => node.leastTouchSize > 0;

/** Whether the point lies on the node itself. Opacity makes no difference. */
function isOn(node: Node, point: Point): boolean {
  return node.hitTest ? node.hitTest(point) : contains(node.localBox, node.fromWorld(point));
}

/** Whether the point lies in the extra area that makes a small control easier to hit. */
function isNear(node: Node, point: Point): boolean {
  if (!isControl(node) || node.hitTest) return false;
  const { width, height } = node.worldBox;
  if (width * height === 0) return false;
  const middle = middleOf(node);
  // A control 20 wide whose `leastTouchSize` is 60 reaches 30 from its middle, not 10; one 80 wide
  // keeps its own 40.
  const reaches = (offset: number, side: number) => Math.abs(offset) <= Math.max(side, node.leastTouchSize) / 2;
  return reaches(point.x - middle.x, width) && reaches(point.y - middle.y, height);
}

export const isWithinReach = (node: Node, point: Point): boolean => isOn(node, point) || isNear(node, point);

export function middleOf(node: Node): Point {
  const { x, y, width, height } = node.localBox;
  return node.toWorld({ x: x + width / 2, y: y + height / 2 });
}

/** The nodes that a touch at `point` is offered to, topmost first. */
export function nodesAt(root: Node, point: Point): Node[] {
  const offered: Node[] = [];
  let nearest: Node | null = null;
  const gap = (node: Node) => distance(middleOf(node), point);
  for (const node of listenersFromTheTop(root, point, [])) {
    if (isOn(node, point)) {
      // The held control lies in front of this node. If this node is another control that doesn't
      // contain it, the finger is on a neighbour's picture and the near miss is dropped. On a
      // plain swallower, or on a card around the control, the near miss goes first.
      if (nearest && node.swallowsTouches) {
        const isNeighbour = isControl(node) && !nearest.isInside(node);
        if (!isNeighbour) offered.push(nearest);
        nearest = null;
      }
      offered.push(node);
    } else if (isNear(node, point) && (!nearest || gap(node) < gap(nearest))) nearest = node;
  }
  return nearest ? [...offered, nearest] : offered;
}

function listenersFromTheTop(node: Node, point: Point, into: Node[]): Node[] {
  if (!node.active || (node.clipsTouches && !contains(node.localBox, node.fromWorld(point)))) return into;
  const { drawOrder } = node;
  // Children are drawn over their parent, so they come before it, the last drawn first.
  for (let i = drawOrder.length - 1; i >= 0; i--) listenersFromTheTop(drawOrder[i], point, into);
  if (listens(node) && node.isValid) into.push(node);
  return into;
}
