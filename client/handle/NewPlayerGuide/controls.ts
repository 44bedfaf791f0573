import { clamp, DESIGN, type Node, type Point, type Rect, scenes, type Size } from '@game/engine';

/** Finds what a step points at; nothing while it isn't on the screen. */
export type Control = () => Node | null | undefined;

/** A hole is a little larger than its control. */
const MARGIN = 6;
const TIP_GAP = 34;
/** What a tip keeps clear of the screen's edges, with the hint that hangs beneath it. */
const TIP_INSET = { x: 16, y: 44 };

export const shownIn = (root?: Node | null): Node[] =>
  [...(root?.subtree() ?? [])].filter(node => node.isValid && node.activeInHierarchy);

/** By names, each at any depth below the one before. */
export const control =
  (...names: string[]): Control =>
  () =>
    names.reduce<Node | null | undefined>(
      (root, name) => shownIn(root).find(node => node.name === name),
      scenes.current,
    );

export const firstOf =
  (...controls: Control[]): Control =>
  () =>
    controls.map(find => find()).find(Boolean);

export const skillButton = (skillId: number | string): Control => control(`skill${skillId}`);
export const TASK_PANEL = control('gameTaskNode');

/** In world units. A node without a size counts as large as what it shows. */
export function holeOver(node: Node): Rect {
  const parts = node.width > 0 ? [] : shownIn(node).filter(part => part.width > 0);
  const boxes = (parts.length > 0 ? parts : [node]).map(part => part.worldBox);
  const x = Math.min(...boxes.map(box => box.x)) - MARGIN;
  const y = Math.min(...boxes.map(box => box.y)) - MARGIN;
  const right = Math.max(...boxes.map(box => box.x + box.width)) + MARGIN;
  const top = Math.max(...boxes.map(box => box.y + box.height)) + MARGIN;
  return { x, y, width: right - x, height: top - y };
}

export const middleOf = ({ x, y, width, height }: Rect): Point => ({ x: x + width / 2, y: y + height / 2 });

/** The middle of a tip that stands beside the hole, on the side with more room. */
export function beside(hole: Rect, tip: Size): Point {
  const { x, y } = middleOf(hole);
  const reach = (hole.width + tip.width) / 2 + TIP_GAP;
  const [insetX, insetY] = [tip.width / 2 + TIP_INSET.x, tip.height / 2 + TIP_INSET.y];
  return {
    x: clamp(x < DESIGN.width / 2 ? x + reach : x - reach, insetX, DESIGN.width - insetX),
    y: clamp(y, insetY, DESIGN.height - insetY),
  };
}
