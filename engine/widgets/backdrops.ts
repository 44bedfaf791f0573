import { DESIGN } from '../core/geometry';
import type { Node } from '../core/Node';

/** The nodes whose pictures would fill the window without a hole. */
export const backdrops = new Set<Node>();

let covered = new Set<Node>();

/**
 * Leaves out of the drawing whatever lies beneath a backdrop that fills the window in this frame. Only the drawing stops:
 * the nodes go on moving, and show again in the frame in which the backdrop begins to leave.
 */
export function leaveOutCovered(): void {
  const before = covered;
  covered = new Set([...backdrops].filter(fillsWindow).flatMap(nodesBeneath));
  for (const node of before) if (!covered.has(node)) node.covered = false;
  for (const node of covered) node.covered = true;
}

function fillsWindow(backdrop: Node): boolean {
  if (!backdrop.activeInHierarchy) return false;
  for (let node: Node | null = backdrop; node; node = node.parent)
    if (node.opacity < 255 || node.angle !== 0 || node.clipsTouches) return false;
  const { x, y, width, height } = backdrop.worldBox;
  return x <= 0 && y <= 0 && x + width >= DESIGN.width && y + height >= DESIGN.height;
}

function nodesBeneath(node: Node): readonly Node[] {
  const { parent } = node;
  return parent ? [...parent.drawOrder.slice(0, parent.drawOrder.indexOf(node)), ...nodesBeneath(parent)] : [];
}
