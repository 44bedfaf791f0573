import { type Component, type ComponentType, log, type Node, type Prefab } from '@game/engine';
import { Shelf } from './Shelf';

/** A pool without a limit, to which its nodes return when they are destroyed. */
export class NodePool {
  private readonly pool = new Shelf();

  /** @param component Each gets `reload` when its node comes back. */
  constructor(
    private readonly prefab: Prefab,
    private readonly component: ComponentType<Component & { reload?(): unknown }>[] = [],
  ) {}

  getNode(): Node {
    return this.pool.take() ?? this.getNewNode();
  }

  getNewNode(): Node {
    const node = this.prefab.instantiate();
    node.reclaim = () => {
      this.recycle(node);
      return true;
    };
    return node;
  }

  recycle(node: Node): void {
    for (const type of this.component) node.getComponent(type)?.reload?.();
    this.pool.give(node);
    log.info('cached node!');
  }

  recycleChildrenToPool(parent: Node): void {
    for (const child of parent.children.toReversed()) this.recycle(child);
  }
}
