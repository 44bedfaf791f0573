/*
 * Requests wait in a static queue, which a single run empties in order. What has loaded is kept by
 * path, so a later request for it is answered without the queue. The view lists for hall and game
 * take the same way, with no callback of their own.
 */
import { resLoader } from '@game/client/res/ResLoader';
import { ViewConstantVals, type ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { type Asset, type AssetKind, assets, guard, log, Prefab } from '@game/engine';

export interface PreloadEntry<T extends Asset = Asset> {
  path: string;
  type: AssetKind<T>;
  callback?(asset: T): unknown;
}

/** Loads what will be wanted soon, one asset at a time and only while nothing else is loading. */
export class Preload {
  private static readonly preloadQueue: PreloadEntry[] = [];
  private static readonly loadedCacheMap = new Map<string, Asset>();
  private static readonly onHallList = [ViewConstantVals.MALL, ViewConstantVals.ACTIVITY, ViewConstantVals.TASK];
  private static readonly onGameList = [ViewConstantVals.PRIZEPOOL];
  private static preloadRunning = false;

  static preloadOnHall(): void {
    Preload.onHallList.forEach(Preload.preloadView);
  }

  static preloadOnGame(): void {
    Preload.onGameList.forEach(Preload.preloadView);
  }

  static putToPreloadQueue<T extends Asset>(entry: PreloadEntry<T>): void {
    const loaded = Preload.loadedCacheMap.get(entry.path);
    // The callback runs before this method returns. An asset of another kind under the same path
    // doesn't count, and the request is queued.
    if (loaded instanceof entry.type) return void entry.callback?.(loaded);
    Preload.preloadQueue.push(entry);
    void Preload.preload();
  }

  /**
   * Passed to `forEach` unbound, so it must name the class and not use `this`.
   */
  private static preloadView({ path }: ViewDescriptor): void {
    Preload.putToPreloadQueue({ path, type: Prefab });
  }

  private static async preload(): Promise<void> {
    // The run under way also takes entries added meanwhile, as it shifts until the queue is empty.
    if (Preload.preloadRunning) return;
    Preload.preloadRunning = true;
    for (let entry; (entry = Preload.preloadQueue.shift());) await Preload.load(entry);
    Preload.preloadRunning = false;
  }

  /** What this build lacks is passed over in silence. */
  private static async load({ path, type, callback = () => log.info('加载完毕', path) }: PreloadEntry): Promise<void> {
    if (!assets.exists(path, type)) return;
    await Preload.ensureDownloaderFree();
    // A failed load becomes null, so the loop in `preload` goes on to the next entry.
    const asset = await resLoader.loadResWithType(path, type).catch(() => null);
    if (!asset) return;
    Preload.loadedCacheMap.set(path, asset);
    guard(path, () => callback(asset));
  }

  private static ensureDownloaderFree(): Promise<void> {
    return assets.idle();
  }
}
