import { BlockInput, Button, contains, type Node, type Point } from '@game/engine';

const middleOf = ({ worldBox: { x, y, width, height } }: Node): Point => ({ x: x + width / 2, y: y + height / 2 });

/** Whether the node is the ground on which a panel within the view lies, whose own buttons the player can press. */
const isGround = ({ parent }: Node, covered: readonly Node[]): boolean =>
  Boolean(parent?.getComponentInChildren(Button)) && !covered.some(button => button.isInside(parent!));

/**
 * Whether something that has no button itself lies over most of the view's buttons, as a mask does while a show runs. What
 * closes the view usually stays free.
 */
export function isMasked(view: Node): boolean {
  const beneath: Node[] = [];

  function covers(node: Node): boolean {
    if (!node.getComponent(BlockInput)?.enabled) return false;
    const covered = beneath.filter(button => contains(node.worldBox, middleOf(button)));
    return covered.length > beneath.length / 2 && !node.getComponentInChildren(Button) && !isGround(node, covered);
  }

  function hasMask(node: Node): boolean {
    if (!node.active) return false;
    if (covers(node)) return true;
    if (node.getComponent(Button)?.interactable) beneath.push(node);
    return node.drawOrder.some(hasMask);
  }
  return hasMask(view);
}
