import { MyNodePool, type PoolOptions } from '@game/client/util/MyNodePool/MyNodePool';
import { log, type Node } from '@game/engine';

const POOL_SIZE = 10;

const pools = new Map<string, MyNodePool>();
/** The prefab path that each pooled node came from. */
const _poolPath = new WeakMap<Node, string>();

/** One pool for each prefab of an ordinary kind, until the room's scene changes. */
export const fishPools = {
  find: (path: string): MyNodePool | undefined => pools.get(path),

  create(path: string, options: PoolOptions): MyNodePool {
    log.info('创建鱼池', path);
    const pool = new MyNodePool({ ...options, maxSize: POOL_SIZE, initFunc: node => _poolPath.set(node, path) });
    pools.set(path, pool);
    return pool;
  },

  /** Back to its pool if it has one, else destroyed. */
  recycle(node: Node): void {
    const pool = pools.get(_poolPath.get(node) ?? '');
    if (pool) pool.put(node);
    else node.destroy();
  },

  destroyAll(): void {
    for (const pool of pools.values()) pool.destroy();
    pools.clear();
  },
};
