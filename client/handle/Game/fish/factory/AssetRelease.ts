type Counts = Map<number, number>;

function countUp(counts: Counts, kind: number): void {
  counts.set(kind, (counts.get(kind) ?? 0) + 1);
}

function countDown(counts: Counts, kind: number): number | undefined {
  const count = counts.get(kind);
  if (count) counts.set(kind, count - 1);
  return counts.get(kind);
}

/** Counts, by fish kind, who holds its model and how many builds of it are under way. */
export class AssetRelease {
  static readonly instance = new AssetRelease();

  private readonly retained: Counts = new Map();
  private readonly loading: Counts = new Map();

  clearFishList(): void {
    this.retained.clear();
    this.loading.clear();
  }

  pushFishLoading(kind: number): void {
    countUp(this.loading, kind);
  }

  putFishLoading(kind: number): void {
    countDown(this.loading, kind);
  }

  /** True when no build of the kind is under way. */
  getFishLoading(kind: number): boolean {
    return !this.loading.get(kind);
  }

  addRetainFish(kind: number): void {
    countUp(this.retained, kind);
  }

  /** The holders that remain; nothing for a kind that was never retained. */
  delRetainFish(kind: number): number | undefined {
    return countDown(this.retained, kind);
  }

  /** Frees nothing: a prefab stays with the component that loaded it, and goes with it. */
  releaseFishAsset(_kind: number, _path: string): void {}
}
