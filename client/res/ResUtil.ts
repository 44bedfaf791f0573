import { type Asset, type Node, type Prefab, scenes } from '@game/engine';
import { ResKeeper } from './ResKeeper';

/** Holds, until the next scene, the assets of nodes that have no keeper above them. */
const defaultKeeper = new ResKeeper();
scenes.on('beforeLaunch', () => defaultKeeper.releaseAssets());

/** Ties assets to nodes, for code that has no keeper of its own. */
export const ResUtil = {
  /** The node's keeper; else a new one if `create` is set; else the nearest one above it. */
  getResKeeper(node: Node | null, create = false): ResKeeper {
    return (create ? node?.getOrAddComponent(ResKeeper) : node?.getComponentInParents(ResKeeper)) ?? defaultKeeper;
  },

  assignWith<T extends Asset>(asset: T, node: Node | null, create = false): T {
    ResUtil.getResKeeper(node, create).cacheAsset(asset);
    return asset;
  },

  /** An instance that holds its own prefab. */
  instantiate(prefab: Prefab): Node {
    const node = prefab.instantiate();
    ResUtil.assignWith(prefab, node, true);
    return node;
  },
};
