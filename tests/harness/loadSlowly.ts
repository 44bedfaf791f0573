import { assets } from '@game/engine';
import { slowLoads } from '@game/engine/testing';

/** From now on each file takes so long to load, also again if nothing on the screen holds it. 0 is at once. */
export function loadSlowly(ms: number): void {
  slowLoads.ms = ms;
  if (ms > 0) for (const asset of assets.cached) if (asset.refCount === 0) assets.release(asset);
}
