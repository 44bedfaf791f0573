import type { SpawnOptions } from '@game/client/res/spawn';
import { type Node, Skeleton } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import { Performer } from './Performer';

interface DeathPrefab extends SpawnOptions {
  path: string;
  isAudible: boolean;
  onStart(show: Node, skeleton: Skeleton): void;
}

/** Plays a death that has a prefab of its own, which goes when the fish does. `finish` comes even if the prefab doesn't. */
export async function playDeathPrefab(fish: Fish, death: DeathPrefab, finish: () => void): Promise<void> {
  const show = await fish.spawn(death.path, death);
  if (!fish.isValid) return show?.destroy();
  if (show) fish.whenDestroyed(() => show.destroy());
  const skeleton = show?.getComponentInChildren(Skeleton);
  if (!show || !skeleton) return finish();
  show.getComponentInChildren(Performer)?.jolt(death.isAudible);
  death.onStart(show, skeleton);
  await skeleton.perform(`fish${fish.fishType}die`);
  finish();
}
