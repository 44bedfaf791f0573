import { ResKeeper } from '@game/client/res/ResKeeper';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { clock, events, log, Prefab } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { appearLate } from '../tips/LoadDataLayer';
import { ResLoadLayer } from '../tips/ResLoadLayer';
import type { ViewDescriptor } from './viewsIn';

const MAXRETRY = 10;
/** An attempt that fails after this many seconds is the last. */
const MAXLOADTIME = 15;
const SHOW_LAYER_AFTER_MS = 1000;

/**
 * Loads a view's prefab with retries. A view that the player has asked for keeps him at once from what will lie
 * beneath, since he would pay again if he pressed again. If the load is slow, he is shown a load layer on which he can
 * give up. A view that comes by itself loads unseen.
 */
export class ViewLoad {
  private layer: ResLoadLayer | null = null;
  /** The prefab is there, or nobody waits for it any more. */
  private isOver = false;
  private stopWaiting = () => {};
  private readonly keeper = new ResKeeper();

  constructor(
    private readonly descriptor: ViewDescriptor,
    private readonly manner: { isAwaited: boolean; isWanted(): boolean },
  ) {}

  /** Null when the load has failed, or the player has cancelled it or closed the view. */
  async run(): Promise<Prefab | null> {
    const given = new Promise<null>(resolve => (this.stopWaiting = () => resolve(null)));
    events.once(this.descriptor.name, () => this.finish(), this.keeper);
    const timer = this.manner.isAwaited ? clock.setTimeout(() => this.showLayer(), 0) : null;
    const prefab = await Promise.race([this.loadWithRetries(), given]);
    timer?.cancel();
    if (this.isOver) return null;
    if (!prefab) return this.fail();
    this.finish();
    return prefab;
  }

  /** From now on the shown view alone holds its prefab. One that didn't appear, or arrives later, is unloaded. */
  end(): void {
    this.keeper.destroy();
  }

  private finish(): void {
    this.isOver = true;
    this.stopWaiting();
    if (this.layer?.isValid) this.layer.node.destroy();
  }

  private async loadWithRetries(): Promise<Prefab | null> {
    const report = (done: number, total: number) => this.layer?.setTips(`资源加载进度...(${done}/${total})`);
    for (let retries = 0; retries <= MAXRETRY && !this.isOver; retries++) {
      const began = clock.elapsed();
      const prefab = await this.keeper.load(this.descriptor.path, Prefab, report);
      if (prefab || clock.elapsed() - began >= MAXLOADTIME * 1000) return prefab;
    }
    return null;
  }

  private async fail(): Promise<null> {
    log.warn('资源找不到', this.descriptor.name, this.descriptor.path);
    // A load layer that is up waits for another view.
    if (!this.manner.isAwaited) return null;
    if (!this.layer) await this.showLayer();
    events.emit(ConstantVals.RESOURCE_LOADING_SHOW_REFRESH);
    return null;
  }

  private async showLayer(): Promise<void> {
    const node = await ResourceLoadUtil.openResLoadLayer();
    if (this.isOver || !this.manner.isWanted()) return node?.destroy();
    if (!node) return;
    appearLate(node, SHOW_LAYER_AFTER_MS / 1000);
    node.active = true;
    this.layer = node.component(ResLoadLayer);
    this.layer.whenDestroyed(() => this.finish());
  }
}
