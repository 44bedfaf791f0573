import { assets, type Node, Prefab } from '@game/engine';
import type { ResourceKeepComponent } from './ResourceKeepComponent';
import { placeInstance, type SpawnOptions } from './spawn';

/** What each holder was last asked to show. The piece is there once it has loaded. */
const wishes = new WeakMap<Node, { path: string; piece?: Node }>();

/**
 * Shows an instance as the holder's only child. If several are asked for one holder, the last one wins. While it loads
 * the place stays empty, since the old piece would stand beside the new one's name. Gives null unless it has made an
 * instance: also when the holder has that piece already, or will have it soon.
 */
export async function showIn(
  keeper: ResourceKeepComponent,
  holder: Node,
  path: string,
  options: Omit<SpawnOptions, 'parent' | 'sameName'> = {},
): Promise<Node | null> {
  const last = wishes.get(holder);
  if (last?.path === path && (!last.piece || last.piece.parent === holder)) return null;
  const wish: { path: string; piece?: Node } = { path };
  wishes.set(holder, wish);
  if (!assets.get(path, Prefab)) holder.destroyAllChildren();
  const prefab = await keeper.pathToPrefab(path).catch(() => null);
  if (wishes.get(holder) !== wish) return null;
  if (!prefab || !keeper.isValid || !holder.isValid) {
    wishes.delete(holder);
    return null;
  }
  holder.destroyAllChildren();
  return (wish.piece = placeInstance(prefab, holder, options)!);
}
