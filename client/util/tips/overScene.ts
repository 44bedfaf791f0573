import { resLoader } from '@game/client/res/ResLoader';
import type { SpawnOptions } from '@game/client/res/spawn';
import { type Component, type ComponentType, Prefab, scenes, WORLD_CENTRE } from '@game/engine';

/** Puts a prefab above the canvas of the scene that runs when the prefab has arrived. */
export async function spawnOverScene<T extends Component>(
  path: string,
  type: ComponentType<T>,
  options: SpawnOptions<T>,
): Promise<T | null> {
  await resLoader.load(path, Prefab);
  return resLoader.spawnScript(path, type, { at: WORLD_CENTRE, ...options, parent: options.parent ?? scenes.current });
}
