import type { Node } from '@game/engine';

/** Shows the child of that name and hides the others; without a name, it hides them all. */
export function showOnly(parent: Node, name?: string): void {
  for (const child of parent.children) child.active = child.name === name;
}
