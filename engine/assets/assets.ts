import { log } from '../core/log';
import type { Asset, AssetKind, AssetSource, Progress } from './Asset';

/** A leading "/" or "./" and a file ending make no difference. */
export function normalizePath(path: string): string {
  return path.replace(/^\.?\/+/, '').replace(/\.(png|jpe?g|webp|json|tsx|mp3|ttf|fnt)$/, '');
}

const isWebAddress = (path: string) => /^(https?|blob|data):/.test(path);
const keyOf = (path: string, kind: AssetKind) => `${kind.name}:${isWebAddress(path) ? path : normalizePath(path)}`;
const ignore = () => {};

/** Loads by resource path or web address. A load never rejects and never settles inside the call that began it. */
class Assets {
  private readonly sources: AssetSource[] = [];
  private readonly cache = new Map<string, Asset>();
  private readonly loading = new Map<string, Promise<Asset | null>>();
  private readonly inFlight = new Set<Promise<unknown>>();
  private deferred?: { addSources: () => Promise<void>; underWay?: Promise<void> };

  /** A later source goes before an earlier one. */
  addSource<T extends Asset>(source: AssetSource<T>): void {
    this.sources.unshift(source);
  }

  /** Names sources that are downloaded later: at the first load of a path that no other source knows. */
  defer(addSources: () => Promise<void>): void {
    this.deferred = { addSources };
  }

  /** Until the deferred sources have come, any path may exist. */
  exists(path: string, kind?: AssetKind): boolean {
    return this.deferred !== undefined || this.knows(normalizePath(path), kind);
  }

  /** The paths of a kind, at any depth below a folder. */
  list(kind: AssetKind, folder = ''): string[] {
    const prefix = normalizePath(folder).replace(/([^/])$/, '$1/');
    const paths = this.sourcesOf(kind).flatMap(source => [...source.paths()]);
    return [...new Set(paths)].filter(path => path.startsWith(prefix));
  }

  /** The asset, if it is loaded already. */
  get<T extends Asset>(path: string, kind: AssetKind<T>): T | null {
    return (this.cache.get(keyOf(path, kind)) as T | undefined) ?? null;
  }

  /** Null for a path that doesn't exist and for a load that fails. */
  async load<T extends Asset>(path: string, kind: AssetKind<T>, progress: Progress = ignore): Promise<T | null> {
    const key = keyOf(path, kind);
    if (!this.cache.has(key) && !this.loading.has(key)) {
      const load = this.fetch(key, path, kind, progress).finally(() => this.loading.delete(key));
      this.loading.set(key, this.track(load));
    }
    return (await (this.cache.get(key) ?? this.loading.get(key))) as T | null;
  }

  loadAll<T extends Asset>(paths: readonly string[], kind: AssetKind<T>, progress?: Progress): Promise<(T | null)[]> {
    const loads = paths.map(path => this.load(path, kind));
    return withProgress(loads, progress);
  }

  async loadFolder<T extends Asset>(folder: string, kind: AssetKind<T>, progress?: Progress): Promise<T[]> {
    if (this.deferred) await this.addDeferred().catch(error => log.error(`"${folder}" can't be listed:`, error));
    return (await this.loadAll(this.list(kind, folder), kind, progress)).filter(asset => asset !== null);
  }

  /** What stands in for a missing asset: for a picture, a tile that shows its path. */
  standIn<T extends Asset>(path: string, kind: AssetKind<T>): T | null {
    const source = this.sourcesOf(kind).find(source => source.standIn);
    return source?.standIn?.(normalizePath(path)) ?? null;
  }

  /** Forgets the asset; the next load makes it anew. Its dependencies are not touched. */
  release(asset: Asset): void {
    for (const [key, cached] of this.cache) {
      if (cached !== asset) continue;
      this.cache.delete(key);
      asset.dispose();
    }
  }

  get cached(): Asset[] {
    return [...this.cache.values()];
  }

  get pendingCount(): number {
    return this.inFlight.size;
  }

  /** Counts other work, such as an `import()`, as a load in flight: a stepped clock waits for it. */
  track<T>(work: Promise<T>): Promise<T> {
    const forget = () => this.inFlight.delete(work);
    this.inFlight.add(work);
    work.then(forget, forget);
    return work;
  }

  async idle(): Promise<void> {
    while (this.inFlight.size > 0) await Promise.allSettled(this.inFlight);
  }

  private knows(path: string, kind?: AssetKind): boolean {
    return this.sources.some(source => (!kind || source.kind === kind) && source.has(path));
  }

  /** After a failure the next call tries again. */
  private async addDeferred(): Promise<void> {
    const { deferred } = this;
    if (!deferred) return;
    await (deferred.underWay ??= deferred.addSources().finally(() => (deferred.underWay = undefined)));
    this.deferred = undefined;
  }

  private sourcesOf<T extends Asset>(kind: AssetKind<T>): AssetSource<T>[] {
    return this.sources.filter((source): source is AssetSource<T> => source.kind === kind);
  }

  private async fetch(key: string, address: string, kind: AssetKind, progress: Progress): Promise<Asset | null> {
    const remote = isWebAddress(address);
    const path = remote ? address : normalizePath(address);
    try {
      if (this.deferred && !remote && !this.knows(path, kind)) await this.addDeferred();
      const source = this.sourcesOf(kind).find(source => (remote ? source.loadUrl : source.has(path)));
      const asset = await (remote ? source?.loadUrl?.(path) : source?.load(path, progress));
      if (!asset) return null;
      asset.path = path;
      this.cache.set(key, asset);
      return asset;
    } catch (error) {
      log[remote ? 'warn' : 'error'](`${kind.name} "${path}" can't be loaded:`, error);
      return null;
    }
  }
}

export function withProgress<T>(loads: readonly Promise<T>[], progress: Progress = ignore): Promise<T[]> {
  let done = 0;
  return Promise.all(loads.map(load => load.finally(() => progress(++done, loads.length))));
}

export const assets = new Assets();
