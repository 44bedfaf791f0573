import { BlockInput, Button, contains, type Node, type Point } from '@game/engine';

const middleOf = ({ worldBox: { x, y, width, height } }: Node): Point => ({ x: x + width / 2, y: y + height / 2 });

/**
 * Whether something that has no button itself lies over most of the view's buttons, as a mask does while a show runs. What
 * closes the view usually stays free.
 */
export function isMasked(view: Node): boolean {
  const beneath: Point[] = [];
  const covers = (node: Node) =>
    node.getComponent(BlockInput)?.enabled === true &&
    beneath.filter(point => contains(node.worldBox, point)).length > beneath.length / 2 &&
    !node.getComponentInChildren(Button);

  function hasMask(node: Node): boolean {
    if (!node.active) return false;
    if (covers(node)) return true;
    if (node.getComponent(Button)?.interactable) beneath.push(middleOf(node));
    return node.drawOrder.some(hasMask);
  }
  return hasMask(view);
}
