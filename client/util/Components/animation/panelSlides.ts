import { act, type Action, ease, type Node, type Point } from '@game/engine';

type Ends = readonly [open: Point, closed: Point];
type Afterwards = readonly [opened?: Action | null, closed?: Action | null];

const moving = new WeakSet<Node>();
const open = new WeakSet<Node>();

/** A node that is still on its way ignores the next move. */
function slide(node: Node, seconds: number, to: Point, afterwards?: Action | null, arrive?: () => void): void {
  if (moving.has(node)) return;
  moving.add(node);
  const unlock = act.call(() => {
    moving.delete(node);
    arrive?.();
  });
  node.run(act.sequence(act.moveTo(seconds, to, ease.rateOut(seconds)), afterwards ?? act.sequence(), unlock));
}

function toggle(node: Node, seconds: number, ends: Ends, afterwards: Afterwards, hides: boolean): void {
  const opens = !open.has(node);
  const end = opens ? 0 : 1;
  slide(node, seconds, ends[end], afterwards[end], () => {
    if (opens) open.add(node);
    else open.delete(node);
    if (hides) node.active = opens;
  });
}

/** Slides a closed panel open and an open one closed. */
export function runMovePosition(node: Node, seconds: number, ends: Ends, afterwards: Afterwards = []): void {
  if (node.active) toggle(node, seconds, ends, afterwards, false);
}

/** Slides a panel open or closed that is hidden while it is closed. */
export function runMovePositionHide(node: Node, seconds: number, ends: Ends, afterwards: Afterwards = []): void {
  node.active = true;
  toggle(node, seconds, ends, afterwards, true);
}

export function runMovePositionCustom(node: Node, seconds: number, to: Point, afterwards?: Action | null): void {
  slide(node, seconds, to, afterwards);
}

export function getMovePanelIsOpen(node: Node): boolean {
  return open.has(node);
}
