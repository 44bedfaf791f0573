import { Animation, type Node, type Point, type Prefab } from '@game/engine';

/** Adds an instance, plays its clip and destroys it. It never ends if the parent goes first. */
export async function playOnce(prefab: Prefab, parent: Node, at: Point, setUp?: (node: Node) => void): Promise<void> {
  const node = parent.addChild(prefab.instantiate());
  node.position = at;
  setUp?.(node);
  await node.component(Animation).perform();
  node.destroy();
}
