import type { Size } from '../core/geometry';
import { Node } from '../core/Node';
import type { Pair } from '../prefab/elements';

/** One measure for both axes, or x and y. */
export type Spacing = number | Pair;

export const pairOf = (spacing: Spacing): Pair => (typeof spacing === 'number' ? [spacing, spacing] : spacing);

/** The room that a node takes in its parent. Its angle makes no difference. */
export const roomOf = ({ width, height, scaleX, scaleY }: Node): Size => ({
  width: width * Math.abs(scaleX),
  height: height * Math.abs(scaleY),
});

/** From the left edge of that room to the node's position. */
export const reachLeft = (node: Node): number =>
  roomOf(node).width * (node.scaleX < 0 ? 1 - node.anchorX : node.anchorX);

/** From the top edge of that room down to the node's position. */
export const reachUp = (node: Node): number =>
  roomOf(node).height * (node.scaleY < 0 ? node.anchorY : 1 - node.anchorY);

/** The top-left corner of a node's box in its own space. */
export const cornerOf = ({ width, height, anchorX, anchorY }: Node) => ({
  left: -width * anchorX,
  top: height * (1 - anchorY),
});

/** Lays `child` over its parent's box, less a margin. */
export function cover(child: Node, parent: Node, margin: Spacing = 0): void {
  const [x, y] = pairOf(margin);
  const { left, top } = cornerOf(parent);
  child.setSize(parent.width - 2 * x, parent.height - 2 * y);
  child.setPosition(left + x + reachLeft(child), top - y - reachUp(child));
}

/** A new child that covers its parent. */
export function addCover(parent: Node, name: string, margin: Spacing = 0): Node {
  const child = new Node(name);
  cover(child, parent, margin);
  return parent.addChild(child);
}
