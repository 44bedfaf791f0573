import { type Asset, assets, log } from '@game/engine';

/**
 * Counts who holds an asset, and unloads what nobody holds. An asset holds its dependencies for as long as it is held
 * itself, so the counts always come back to where they were.
 */
export class ResManager {
  static readonly Instance = new ResManager();

  /** Off: whatever was loaded once stays loaded. The version check and the login decide. */
  isOpenRelease = false;

  private readonly unused = new Set<Asset>();

  cacheAsset(asset: Asset): void {
    this.unused.delete(asset);
    if (asset.addRef().refCount > 1) return;
    for (const dependency of asset.dependencies) this.cacheAsset(dependency);
  }

  releaseAsset(asset: Asset): void {
    if (asset.refCount === 0 || asset.decRef().refCount > 0) return;
    for (const dependency of asset.dependencies) this.releaseAsset(dependency);
    if (!this.isOpenRelease) return;
    if (this.unused.size === 0) void this.unloadWhenIdle();
    this.unused.add(asset);
  }

  /** For hosts that are short of memory: unloads all that nobody holds and `kept` doesn't need. */
  async unloadAllBut(kept: Asset): Promise<void> {
    await assets.idle();
    this.unloadExcept(assets.cached, [kept, ...assets.cached.filter(asset => asset.refCount > 0)]);
  }

  /** Waits for all loads: one of them may be about to hand out an unused asset, or a prefab that needs it. */
  private async unloadWhenIdle(): Promise<void> {
    await assets.idle();
    const inUse = assets.cached.filter(asset => !this.unused.has(asset));
    this.unloadExcept(this.unused, inUse);
    this.unused.clear();
  }

  private unloadExcept(candidates: Iterable<Asset>, kept: readonly Asset[]): void {
    const needed = withDependencies(kept);
    for (const asset of candidates) {
      if (needed.has(asset)) continue;
      log.info('loader.release', asset.path);
      assets.release(asset);
    }
  }
}

function withDependencies(roots: readonly Asset[]): Set<Asset> {
  const all = new Set(roots);
  for (const asset of all) for (const dependency of asset.dependencies) all.add(dependency);
  return all;
}
