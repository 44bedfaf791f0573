import type { Node } from '@game/engine';

/** Gives each item a child of the holder: one that is there already, or a new one. Children beyond the items are hidden. */
export function fillChildren<Item>(
  holder: Node,
  items: readonly Item[],
  make: () => Node,
  fill: (child: Node, item: Item) => void,
): void {
  while (holder.children.length < items.length) holder.addChild(make());
  holder.children.forEach((child, index) => {
    child.active = index < items.length;
    if (child.active) fill(child, items[index]);
  });
}
