import { type Asset, type AssetKind, assets, Component, type Progress } from '@game/engine';
import { ResManager } from './ResManager';

/** Holds one reference to each asset that was loaded through it, and lets them all go when it is destroyed. */
export class ResKeeper extends Component {
  // Made on first use: most of the thousands of components never load anything.
  private resCache?: Set<Asset>;

  /** Null for a path that doesn't exist and for a load that fails. */
  async load<T extends Asset>(path: string, kind: AssetKind<T>, onProgess?: Progress): Promise<T | null> {
    // A loaded asset is held at once. If the last scene has just let it go, it would be unloaded during the `await`.
    const loaded = assets.get(path, kind);
    if (loaded) this.cacheAsset(loaded);
    const asset = await assets.load(path, kind, onProgess);
    if (asset) this.cacheAsset(asset);
    return asset;
  }

  async loadDir<T extends Asset>(folder: string, kind: AssetKind<T>, onProgess?: Progress): Promise<T[]> {
    const loaded = await assets.loadFolder(folder, kind, onProgess);
    for (const asset of loaded) this.cacheAsset(asset);
    return loaded;
  }

  /** An asset that arrives after the keeper's end is let go at once. */
  cacheAsset(asset: Asset): void {
    if (this.resCache?.has(asset)) return;
    const isFirst = !this.resCache;
    (this.resCache ??= new Set()).add(asset);
    ResManager.Instance.cacheAsset(asset);
    if (isFirst) this.whenDestroyed(() => this.releaseAssets());
  }

  releaseAssets(): void {
    for (const asset of this.resCache ?? []) ResManager.Instance.releaseAsset(asset);
    this.resCache = undefined;
  }
}
