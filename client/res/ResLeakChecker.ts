import { type Asset, log } from '@game/engine';
import { ResManager } from './ResManager';
import { ResUtil } from './ResUtil';

const COUNTING_METHODS = ['addRef', 'decRef'] as const;
/** The lines of a call stack that the checker adds itself: the heading, `getCallStack` and the wrapper. */
const OWN_STACK_LINES = 2;

/** For hunting a leak: counts, by call stack, who takes and who drops the references of an asset. */
export class ResLeakChecker {
  resFilter: ((asset: Asset) => boolean) | null = null;

  private _checking = false;
  private readonly traceAssets = new Set<Asset>();
  private readonly callCounts = new Map<Asset, Map<string, number>>();

  startCheck(): void {
    this._checking = true;
  }

  stopCheck(): void {
    this._checking = false;
  }

  checkFilter(asset: Asset): boolean {
    return this._checking && (this.resFilter?.(asset) ?? true);
  }

  /** The checker holds the asset while it traces it. */
  traceAsset(asset: Asset): void {
    if (!this.checkFilter(asset) || this.traceAssets.has(asset)) return;
    ResManager.Instance.cacheAsset(asset);
    this.extendAsset(asset);
    this.traceAssets.add(asset);
  }

  untraceAsset(asset: Asset): void {
    if (!this.traceAssets.delete(asset)) return;
    this.resetAsset(asset);
    ResManager.Instance.releaseAsset(asset);
  }

  extendAsset(asset: Asset): void {
    if (this.callCounts.has(asset)) return;
    const counts = new Map<string, number>();
    this.callCounts.set(asset, counts);
    for (const name of COUNTING_METHODS) {
      const real = asset[name];
      asset[name] = () => {
        const stack = ResUtil.getCallStack(OWN_STACK_LINES);
        counts.set(stack, (counts.get(stack) ?? 0) + 1);
        return real.call(asset);
      };
    }
  }

  resetAsset(asset: Asset): void {
    for (const name of COUNTING_METHODS) Reflect.deleteProperty(asset, name);
    this.callCounts.delete(asset);
  }

  getTraceAssets(): ReadonlySet<Asset> {
    return this.traceAssets;
  }

  reset(): void {
    for (const asset of this.traceAssets) this.untraceAsset(asset);
  }

  dump(): void {
    for (const counts of this.callCounts.values())
      for (const [stack, count] of counts) log.info(`${count} : ${stack} `);
  }
}
