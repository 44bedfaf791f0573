/** Reads the screen as a player does, for tests in a browser and without one. */
import { DESIGN, Label, type Node, stage, RichText, TextWidget, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';

/** The topmost shown node with that name, that end of its path, or that text. */
export function findShown(target: string): Node | undefined {
  const nodes = shownNodes(stage.root);
  const topmost = (fits: (node: Node) => boolean) => nodes.findLast(node => fits(node) && isOnScreen(node));
  return topmost(node => `/${node.path}`.endsWith(`/${target}`)) ?? topmost(node => textOf(node) === target);
}

/** Whether a touch on the node's middle would go to it, or to the control that it lies on. */
export function isInReach(node: Node): boolean {
  const taker = touch.topmostAt(middleOf(node));
  return taker !== null && (taker === node || (taker.leastTouchSize > 0 && node.isInside(taker)));
}

export function shownTexts(root = stage.root): string[] {
  return shownNodes(root).map(textOf).filter(Boolean);
}

/** The shown nodes: name, components, middle from the top left, size, text. */
export function outline(node = stage.root, indent = ''): string {
  const { x, y } = middleOf(node);
  const types = node.components.map(component => component.constructor.name).join(', ');
  const box = `${Math.round(x)},${Math.round(DESIGN.height - y)} ${Math.round(node.width)}×${Math.round(node.height)}`;
  const below = node.drawOrder.filter(isShown).map(child => outline(child, `${indent}  `));
  return [`${indent}${node.name} <${types}> ${box} ${textOf(node)}`.trimEnd(), ...below].join('\n');
}

const isShown = (node: Node) => node.active && node.isValid;

/** The nodes that are shown, from back to front. */
export function shownNodes(node: Node, into: Node[] = []): Node[] {
  into.push(node);
  for (const child of node.drawOrder) if (isShown(child)) shownNodes(child, into);
  return into;
}

export function isOnScreen(node: Node): boolean {
  const { x, y } = middleOf(node);
  return x >= 0 && x <= DESIGN.width && y >= 0 && y <= DESIGN.height;
}

export function textOf(node: Node): string {
  const text = node.getComponent(Label)?.reading ?? node.getComponent(TextWidget)?.string ?? '';
  return node.getComponent(RichText) ? text.replace(/<[^>]*>/g, '') : text;
}
