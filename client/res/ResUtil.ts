import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Asset, type AssetKind, type Node, type Prefab, type Progress, scenes } from '@game/engine';
import { ResKeeper } from './ResKeeper';

/** Holds, until the next scene, the scene's own prefab and the assets of nodes that have no keeper above them. */
const defaultKeeper = new ResKeeper();
scenes.on('beforeLaunch', function onSceneChange({ name }) {
  defaultKeeper.releaseAssets();
  // A scene that nobody ever held would never be let go. The loading scene stays, since every change needs it at once.
  const prefab = scenes.prefabOf(name);
  if (prefab && !name.startsWith(ConstantVals.LOADINGSCENENAME)) defaultKeeper.cacheAsset(prefab);
});

/** Ties assets to nodes, for code that has no keeper of its own. */
export const ResUtil = {
  /** The node's keeper; else a new one if `create` is set; else the nearest one above it. */
  getResKeeper(node: Node | null, create = false): ResKeeper {
    return (create ? node?.getOrAddComponent(ResKeeper) : node?.getComponentInParents(ResKeeper)) ?? defaultKeeper;
  },

  load<T extends Asset>(node: Node | null, url: string, type: AssetKind<T>, onProgess?: Progress): Promise<T | null> {
    return ResUtil.getResKeeper(node).load(url, type, onProgess);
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

  /** The place of the occurrence after `count` others, else of the last one; -1 if there is none. */
  findCharPos(text: string, character: string, count: number): number {
    const places = text.split('').flatMap((each, place) => (each === character ? [place] : []));
    return places[count] ?? places.at(-1) ?? -1;
  },

  getCallStack(skippedLines: number): string {
    const { stack = '' } = new Error();
    return stack.slice(Math.max(0, ResUtil.findCharPos(stack, '\n', skippedLines)));
  },
};
