/** Something loaded. The engine counts references; when to release is the game's decision. */
export abstract class Asset {
  /** The resource path or web address; the loader writes it. */
  path = '';
  refCount = 0;
  /** What was loaded for this asset's sake. */
  dependencies: readonly Asset[] = [];

  addRef(): this {
    this.refCount++;
    return this;
  }

  decRef(): this {
    this.refCount = Math.max(0, this.refCount - 1);
    return this;
  }

  /** Gives back what the garbage collector can't. */
  dispose(): void {}
}

export type AssetKind<T extends Asset = Asset> = abstract new (...args: never) => T;

export type Progress = (done: number, total: number) => void;

/** Knows the assets of one kind. Paths reach it normalised. */
export interface AssetSource<T extends Asset = Asset> {
  kind: AssetKind<T>;
  has(path: string): boolean;
  paths(): Iterable<string>;
  load(path: string, progress: Progress): Promise<T>;
  loadUrl?(url: string): Promise<T>;
  /** What a prefab gets in the place of a path that doesn't exist. */
  standIn?(path: string): T;
}
