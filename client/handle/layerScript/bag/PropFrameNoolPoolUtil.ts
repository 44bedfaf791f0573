/*
 * Keeps two pools of prop cells made from the same prefab, one for filled cells and one for empty
 * ones. The pools have to be initialised before a cell is taken, or the taking throws. Lists hand
 * their cells back all at once before they are rebuilt.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { type Node, Prefab } from '@game/engine';
import { PROP_FRAME, PropFrameScript } from './PropFrameScript';

const INITIAL_CELLS = 20;

function take(pool: MyNodePool | null): Node {
  if (!pool) throw new Error('The prop cells have no pool: await PropFrameNoolPoolUtil.init() first');
  return pool.get();
}

/** The prop cells of lists that are rebuilt often. Filled cells and empty ones are kept apart. */
export class PropFrameNoolPoolUtil {
  static itemPrePool: MyNodePool | null = null;
  static nullPool: MyNodePool | null = null;

  /** Answers whether the pools are there. */
  static async init(): Promise<boolean> {
    if (this.itemPrePool && this.nullPool) return true;
    // A failed load becomes a plain false and leaves the pools unset, so a later call can try
    // again.
    const prefab = await ResourceLoadUtil.loadResWithType(PROP_FRAME, Prefab).catch(() => null);
    if (!prefab) return false;
    const makePool = () => new MyNodePool({ prefab, initSize: INITIAL_CELLS, components: [PropFrameScript] });
    // Another call may have made the pools during the load. Those are kept, as cells from them may
    // already be in use.
    this.itemPrePool ??= makePool();
    this.nullPool ??= makePool();
    return true;
  }

  static getItemPre(): Node {
    return take(this.itemPrePool);
  }

  static getNullProp(): Node {
    return take(this.nullPool);
  }

  static recycleChildrenToPool(parent: Node): void {
    // Loops over a copy, since putting a cell away takes it out of the parent's children.
    for (const cell of parent.children.toReversed()) {
      // The cell's present content decides, not the pool it came from: one taken as filled but
      // never given a prop goes to the empty ones.
      const pool = cell.component(PropFrameScript).propID === 0 ? this.nullPool : this.itemPrePool;
      if (pool) pool.put(cell);
      else cell.destroy();
    }
  }

  static destroy(): void {
    this.itemPrePool?.destroy();
    this.nullPool?.destroy();
    this.itemPrePool = this.nullPool = null;
  }
}
