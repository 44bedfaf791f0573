import { services } from '@game/client/util/services';
import { clock, type Component, type ComponentType, log, type Node, type Prefab } from '@game/engine';
import { discard, Shelf } from './Shelf';

export interface PoolOptions {
  prefab: Prefab;
  /** How many nodes are made ahead, one in each frame. */
  initSize?: number;
  maxSize?: number;
  /** Each gets `reuse` when a node is handed out again, in this order. */
  components?: ComponentType<Component & { reuse(): unknown }>[];
  /** Destroying a node gives it back to the pool. */
  undead?: boolean;
  /** Runs once on every node that the pool makes. */
  initFunc?(node: Node): unknown;
}

/** By how much each node that finds the pool full raises its limit. */
const GROWTH = 0.4;

/** Recycles the instances of one prefab, up to a limit that grows under pressure. */
export class MyNodePool {
  maxSize: number;
  private readonly pool = new Shelf();
  private destroyed = false;
  private made = 0;

  constructor(private readonly options: PoolOptions) {
    const { initSize = 0, maxSize = Infinity } = options;
    this.maxSize = services.PlatformAPI?.instance.isReleaseCache() ? -Infinity : maxSize;
    void this.makeAhead(initSize);
  }

  size(): number {
    return this.pool.size;
  }

  isEmpty(): boolean {
    return this.pool.size === 0;
  }

  get(): Node {
    if (this.destroyed) return this.stillborn();
    const node = this.pool.take();
    if (!node) return this.createNodeFunc();
    for (const type of this.options.components ?? []) node.getComponent(type)?.reuse();
    return node;
  }

  put(node: Node): void {
    if (this.pool.has(node)) return;
    if (!this.destroyed && this.pool.size <= this.maxSize) return this.pool.give(node);
    this.maxSize += GROWTH;
    discard(node);
  }

  putAllChildrenToPool(parent: Node): void {
    for (const child of parent.children.toReversed()) this.put(child);
  }

  clear(): void {
    if (this.options.undead) log.error('常驻节点池不能调用clear');
    this.pool.clear();
  }

  /** Call it when the owner is destroyed. Nodes that are given back later are destroyed too. */
  destroy(): void {
    this.pool.clear();
    this.destroyed = true;
  }

  /** Makes one node in each frame, since all at once would hold it up. One that is needed sooner is made at once. */
  private async makeAhead(count: number): Promise<void> {
    while (this.made < count && !this.destroyed) {
      this.pool.give(this.createNodeFunc());
      await clock.frames();
    }
  }

  private createNodeFunc(): Node {
    return this.options.undead ? this.createImmortalNode() : this.createNewNode();
  }

  private createNewNode(): Node {
    this.made++;
    const node = this.options.prefab.instantiate();
    this.options.initFunc?.(node);
    return node;
  }

  private createImmortalNode(): Node {
    const node = this.createNewNode();
    node.reclaim = () => {
      log.info('不死节点不会被销毁, 调用destroy会被回收到节点池!');
      this.put(node);
      return true;
    };
    return node;
  }

  /** A late caller gets a node that it can write to and that never shows. */
  private stillborn(): Node {
    log.error('销毁过的节点池不能再使用了!');
    const node = this.createNewNode();
    discard(node);
    return node;
  }
}
