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
  private static preloadRunning = false;

  static preloadOnHall(): void {
    const { MALL, ACTIVITY, TASK } = ViewConstantVals;
    for (const view of [MALL, ACTIVITY, TASK]) Preload.preloadView(view);
  }

  static preloadOnGame(): void {
    Preload.preloadView(ViewConstantVals.PRIZEPOOL);
  }

  static putToPreloadQueue<T extends Asset>(entry: PreloadEntry<T>): void {
    const loaded = assets.get(entry.path, entry.type);
    if (loaded) return void entry.callback?.(loaded);
    Preload.preloadQueue.push(entry);
    void Preload.preload();
  }

  private static preloadView({ path }: ViewDescriptor): void {
    Preload.putToPreloadQueue({ path, type: Prefab });
  }

  private static async preload(): Promise<void> {
    if (Preload.preloadRunning) return;
    Preload.preloadRunning = true;
    for (let entry; (entry = Preload.preloadQueue.shift());) {
      await assets.idle();
      const { path, type, callback = () => log.info('加载完毕', path) } = entry;
      const asset = await resLoader.load(path, type);
      if (asset) guard(path, () => callback(asset));
    }
    Preload.preloadRunning = false;
  }
}
