import type { Node, Point, Prefab } from '@game/engine';

/** Where and how a fresh instance of a prefab joins the tree. */
export interface SpawnOptions<Target = Node> {
  /** The owner's node by default. */
  parent?: Node | null;
  /** Given to the instance, which otherwise keeps the name of the prefab's root. */
  name?: string;
  /** When a child has the name already, it is replaced, or it is kept and nothing is made. By default both live. */
  sameName?: 'replace' | 'keep';
  at?: Point;
  zIndex?: number;
  /** Runs before the instance is added, so before any `onLoad`. */
  setup?(target: Target): unknown;
}

/** Null when a child of the same name is kept instead. */
export function placeInstance(prefab: Prefab, parent: Node, options: SpawnOptions): Node | null {
  const { name = prefab.name, sameName, at, zIndex, setup } = options;
  const namesake = sameName && parent.child(name);
  if (namesake && sameName === 'keep') return null;
  namesake?.destroy();

  const node = prefab.instantiate();
  node.name = name;
  if (at) node.setPosition(at.x, at.y);
  try {
    setup?.(node);
  } catch (error) {
    node.destroy();
    throw error;
  }
  return parent.addChild(node, zIndex);
}
