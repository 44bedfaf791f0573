import { ResKeeper } from '@game/client/res/ResKeeper';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { clock, events, log, Prefab } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { ResLoadLayer } from '../tips/ResLoadLayer';
import type { ViewDescriptor } from './viewsIn';

const MAXRETRY = 10;
/** An attempt that fails after this many seconds is the last. */
const MAXLOADTIME = 15;
const SHOW_LAYER_AFTER_MS = 1000;

/** Loads a view's prefab with retries. A slow load gets a load layer of its own, on which the player can give up. */
export class ViewLoad {
  private layer: ResLoadLayer | null = null;
  private arrived = false;
  private stopWaiting = () => {};
  private readonly keeper = new ResKeeper();

  constructor(
    private readonly descriptor: ViewDescriptor,
    private readonly manner: { isModal: boolean; byPlayer: boolean; isWanted(): boolean },
  ) {}

  /** Null when the load has failed or the player has cancelled it. */
  async run(): Promise<Prefab | null> {
    const timer = this.manner.isModal ? clock.setTimeout(() => this.showLayer(), SHOW_LAYER_AFTER_MS) : null;
    const cancelled = new Promise<null>(resolve => (this.stopWaiting = () => resolve(null)));
    const prefab = await Promise.race([this.loadWithRetries(), cancelled]);
    timer?.cancel();
    if (this.isCancelled) return null;
    if (!prefab) return this.fail();
    this.arrived = true;
    this.layer?.node.destroy();
    return prefab;
  }

  /** From now on the shown view alone holds its prefab. One that didn't appear, or arrives later, is unloaded. */
  end(): void {
    this.keeper.destroy();
  }

  private get isCancelled(): boolean {
    return this.layer?.isValid === false;
  }

  private async loadWithRetries(): Promise<Prefab | null> {
    const report = (done: number, total: number) => this.layer?.setTips(`资源加载进度...(${done}/${total})`);
    for (let retries = 0; retries <= MAXRETRY && !this.isCancelled; retries++) {
      const began = clock.elapsed();
      const prefab = await this.keeper.load(this.descriptor.path, Prefab, report);
      if (prefab || clock.elapsed() - began >= MAXLOADTIME * 1000) return prefab;
    }
    return null;
  }

  private async fail(): Promise<null> {
    log.warn('资源找不到', this.descriptor.name, this.descriptor.path);
    if (this.manner.byPlayer && !this.layer) await this.showLayer();
    events.emit(ConstantVals.RESOURCE_LOADING_SHOW_REFRESH);
    return null;
  }

  private async showLayer(): Promise<void> {
    const node = await ResourceLoadUtil.openResLoadLayer();
    if (this.arrived || !this.manner.isWanted()) return node?.destroy();
    if (!node) return;
    node.active = true;
    this.layer = node.component(ResLoadLayer);
    this.layer.whenDestroyed(this.stopWaiting);
  }
}
