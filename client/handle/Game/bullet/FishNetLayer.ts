/*
 * Turns each `ADDFISHNET` event into a net that plays once and returns to its pool. The first net
 * of a key waits while `loadPool` fetches its prefab; later ones come straight from the pool. The
 * event carries its own coordinates, so the bullet may be reused meanwhile.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { events, log } from '@game/engine';
import { CannonData } from '../cannon/CannonData';
import { netKey } from './looks';
import { NetScript } from './NetScript';

/** What `ADDFISHNET` carries. */
export interface NetEvent {
  type: number;
  level: number;
  cannonStage: number;
  x: number;
  y: number;
  who: number;
  /** As how many shots its bullet counted. */
  power: number;
}

const POOL_SIZE = 10;
/**
 * Growth for each shot beyond the first: power 3 gives a scale of 1.4.
 */
const GROWTH = 0.2;

/** Opens a net wherever a bullet is spent. */
export class FishNetLayer extends ResourceKeepComponent {
  private readonly _netPoolMap = new Map<string, MyNodePool>();

  override start(): void {
    events.on(ConstantVals.ADDFISHNET, this.openNet, this);
  }

  override onDestroy(): void {
    for (const pool of this._netPoolMap.values()) pool.destroy();
  }

  private async openNet({ type, level, cannonStage, x, y, who, power }: NetEvent): Promise<void> {
    const key = netKey(type, cannonStage, level, who);
    const pool = this._netPoolMap.get(key) ?? (await this.loadPool(key));
    if (!pool) return;
    const net = this.node.addChild(pool.get());
    net.name = key;
    net.setPosition(x, y);
    net.scale = 1 + GROWTH * (power - 1);
    net.getOrAddComponent(NetScript).init(() => pool.put(net));
  }

  /** After a failure the next hit tries again. */
  private async loadPool(key: string): Promise<MyNodePool | undefined> {
    const path = CannonData.instance.cannonNet[key];
    if (!path) return void log.warn('加载资源失败!!!', `net "${key}"`);
    const prefab = await this.pathToPrefab(path).catch(() => null);
    // The layer may be destroyed during the load; a pool made after that would miss the clean-up
    // in `onDestroy`.
    if (!prefab || !this.isValid) return undefined;
    // Two hits may wait for the same key. The second to finish finds the first one's pool and uses
    // it.
    if (!this._netPoolMap.has(key)) this._netPoolMap.set(key, new MyNodePool({ prefab, maxSize: POOL_SIZE }));
    return this._netPoolMap.get(key);
  }
}
