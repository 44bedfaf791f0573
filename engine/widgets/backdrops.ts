import type { SpriteFrame } from '../assets/SpriteFrame';
import { clamp, DESIGN, type Rect, type Size } from '../core/geometry';
import type { Node } from '../core/Node';

/** A sprite as large as the stage or larger: a backdrop, or a sheet of plain colour such as dims what lies beneath a view. */
export interface Cover {
  readonly node: Node;
  readonly spriteFrame: SpriteFrame | null;
  readonly enabled: boolean;
  refit(): void;
}

export const covers = new Set<Cover>();

/** A backdrop that had to grow more than this would look coarse. The bars carry on what it leaves. */
const MOST_GROWTH = 1.45;
/** The smallest box around the stage's middle that holds the whole window. */
let window: Size = DESIGN;

/** `view` is the window in world units. */
export function fillWindow(view: Rect): void {
  const reach = (start: number, length: number, stage: number) =>
    2 * Math.max(stage / 2 - start, start + length - stage / 2);
  window = { width: reach(view.x, view.width, DESIGN.width), height: reach(view.y, view.height, DESIGN.height) };
  for (const cover of covers) cover.refit();
}

/** How much a backdrop of this size grows about its middle, on a tablet for one. What lies on it stays as it is. */
export const growthOf = ({ width, height }: Size): number =>
  clamp(Math.max(window.width / width, window.height / height), 1, MOST_GROWTH);

let covered = new Set<Node>();
let lastLook = NaN;

/**
 * `coversInOrder`, or null if none has changed since the last call. In most frames none has, and to find out again what
 * they hide would take a slow phone a fiftieth of the frame.
 */
export function changedCovers(): Cover[] | null {
  let look = covers.size;
  for (const { node } of covers) look = (31 * look + node.look) | 0;
  if (look === lastLook) return null;
  lastLook = look;
  return coversInOrder();
}

/**
 * Leaves out of the drawing whatever lies beneath the lowest of these covers, if that is a backdrop that fills the
 * stage. Only the drawing stops: the nodes go on moving, and show again in the frame in which the backdrop begins to
 * leave.
 */
export function leaveOutCovered([lowest]: readonly Cover[]): void {
  const before = covered;
  covered = new Set(lowest && hidesAllBeneath(lowest) ? nodesBeneath(lowest.node) : []);
  for (const node of before) if (!covered.has(node)) node.covered = false;
  for (const node of covered) node.covered = true;
}

/** The covers that can be seen in this frame, from back to front. */
export function coversInOrder(): Cover[] {
  const shown = [...covers].filter(({ node, enabled }) => enabled && isShownWhole(node));
  shown.sort((a, b) => comparePlaces(placeInDrawing(a.node), placeInDrawing(b.node)));
  return shown.slice(Math.max(0, shown.findLastIndex(hidesAllBeneath)));
}

export function hidesAllBeneath({ node, spriteFrame }: Cover): boolean {
  if (!spriteFrame?.isBackdrop || !isShownWhole(node)) return false;
  if (opacityOf(node) < 1) return false;
  const { x, y, width, height } = node.worldBox;
  return x <= 0 && y <= 0 && x + width >= DESIGN.width && y + height >= DESIGN.height;
}

/** From 0 to 1, with all that the node lies in. */
export const opacityOf = ({ opacity, parent }: Node): number => (opacity / 255) * (parent ? opacityOf(parent) : 1);

/** Whether the node is neither hidden, nor turned, nor cut by a mask. */
function isShownWhole(node: Node): boolean {
  if (!node.activeInHierarchy) return false;
  for (let above: Node | null = node; above; above = above.parent)
    if (above.angle !== 0 || above.clipsTouches) return false;
  return true;
}

function nodesBeneath(node: Node): readonly Node[] {
  const { parent } = node;
  return parent ? [...parent.drawOrder.slice(0, parent.drawOrder.indexOf(node)), ...nodesBeneath(parent)] : [];
}

/** The node's place among its siblings, behind those of all that it lies in. */
function placeInDrawing(node: Node): number[] {
  const { parent } = node;
  return parent ? [...placeInDrawing(parent), parent.drawOrder.indexOf(node)] : [];
}

function comparePlaces(a: number[], b: number[]): number {
  const fork = a.findIndex((place, depth) => place !== b[depth]);
  return fork < 0 ? -1 : a[fork] - (b[fork] ?? -1);
}
