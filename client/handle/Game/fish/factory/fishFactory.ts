import { BLUE_FISH, BOSS_FISH, classOfKind, FishClass, GREEN_FISH, ONE_ALL_FISH } from '@game/common/fish/kinds';
import { bodyNameOf, NEVER_POOLED, prefabPathOf, SHADOW_OPACITY, shadowNameOf } from '@game/common/fish/prefabs';
import { CustomFishAction } from '@game/client/action/CustomFishAction';
import type { ResourceKeepComponent as Loader } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { Animation, componentClassNamed, log, Node } from '@game/engine';
import { AssetRelease } from './AssetRelease';
import { FishInfoConfig } from '../collision/FishInfoConfig';
import { Fish } from '../Fish';
import { fishPools } from './fishPools';
import { isViewMirrored } from '../ownView';
import { FishPath } from '../path/FishPath';
import type { Path } from '../path/Path';

export interface FishPrefabRef {
  path: string;
  type: FishClass;
}

/** What the server says of a fish, in the order in which the factory and the layer take it. */
export type FishFacts = [speed: number, score: number, kind: number, uid: number, childKinds?: readonly number[]];

/** Where a fish waits until its path places it. */
const PARKED = { x: -1000, y: -1000 };

const MISNAMED = '不属于普通鱼或者命名有问题, 可以添加到DoNotCacheFishMap不进行缓存或者将其';

/** Every other species has its script in its prefab. */
const SPECIES_SCRIPTS: Readonly<Record<number, string>> = {
  28: 'AllScreenBomFish',
  71: 'ShipBoss',
  89: 'Fish89',
  94: 'Fish94',
  95: 'Fish95',
  97: 'Fish97',
  9001: 'Fish9001',
  9002: 'Fish9002',
};

const ADD_ONS: Partial<Record<FishClass, (kind: number, fishId: number) => [script: string, fields?: object]>> = {
  [FishClass.BLUEFISH]: kind => ['BlueAndGreenFish', { childFishType: BLUE_FISH.get(kind) }],
  [FishClass.GREEFISH]: kind => ['BlueAndGreenFish', { childFishType: GREEN_FISH.get(kind) }],
  [FishClass.ONEALLFISH]: kind => ['OneAllFish', { childFishType: ONE_ALL_FISH.get(kind) }],
  [FishClass.REDFISH]: () => ['RedFish'],
  [FishClass.BOSSFISH]: (kind, childFishId) => ['FishBoss', { childFishId, childFishType: BOSS_FISH.get(kind) }],
};

export function getFishPerPath(kind: number): FishPrefabRef {
  return { path: prefabPathOf(kind, GameUtil.gameType === ConstantVals.GAME_TYPE_BOSSPLAY), type: classOfKind(kind) };
}

/** Rejects when the prefab can't be loaded, and when the loader has gone: nobody would destroy that pool. */
export async function getFishPool(loader: Loader, path: string): Promise<MyNodePool> {
  const known = fishPools.find(path);
  if (known) return known;
  const prefab = await loader.pathToPrefab(path);
  if (!loader.isValid) throw null;
  return fishPools.find(path) ?? fishPools.create(path, { prefab, components: [Fish, CustomFishAction] });
}

/** The bare node of a kind: from its pool for an ordinary kind, else new. */
export async function getOneFish(loader: Loader, { path, type }: FishPrefabRef, kind: number): Promise<Node | null> {
  if (type !== FishClass.NORMALFISH || NEVER_POOLED.has(kind)) return loader.loadPreToNode(path);
  const node = (await getFishPool(loader, path)).get();
  const body = node.child(bodyNameOf(kind));
  const shadow = node.child(shadowNameOf(kind));
  if (!body || !shadow) {
    log.error(MISNAMED + (body ? '阴影名称规范为fishXX_0s' : '鱼节点名称规范为fishXX_0'));
    node.destroy();
    return null;
  }
  straighten(body, 255);
  straighten(shadow, SHADOW_OPACITY);
  node.getComponent(Animation)?.play();
  node.angle = 0;
  return node;
}

/** A node of the kind with its focus and head nodes and its scripts. Rejects with null when there is none. */
export async function getFish(
  loader: Loader,
  kind: number,
  _childKinds?: readonly number[],
  fishId = -1,
): Promise<Node> {
  AssetRelease.instance.pushFishLoading(kind);
  try {
    const prefab = getFishPerPath(kind);
    const node = await getOneFish(loader, prefab, kind);
    if (!node) throw null;
    node.setPosition(0, 0);
    addMounts(node, kind);
    addScript(node, SPECIES_SCRIPTS[kind]);
    const addOn = ADD_ONS[prefab.type]?.(kind, fishId);
    if (addOn) addScript(node, ...addOn);
    return node;
  } finally {
    AssetRelease.instance.putFishLoading(kind);
  }
}

/** A fish that is ready to swim on the path, or null. */
export async function getOneFishToMoveForPath(
  loader: Loader,
  fishId: number,
  path: Path | null,
  ...[fishSpeed, fishScore, fishType, fishUid, childKinds]: FishFacts
): Promise<Node | null> {
  try {
    const node = await getFish(loader, fishType, childKinds, fishId);
    node.position = PARKED;
    Object.assign(node.getOrAddComponent(Fish), { fishId, fishType, fishScore, fishUid });
    Object.assign(node.getOrAddComponent(CustomFishAction), {
      fishSpeed,
      isFixy: isViewMirrored(),
      enabled: true,
      path,
    });
    return node;
  } catch (error) {
    // Null is a kind that this build has no prefab for, which a newer server may well push.
    log[error ? 'error' : 'warn']('getOneFishToMove error', error ?? fishType);
    return null;
  }
}

/** The same for a path of the table; null for an id that it lacks. */
export async function getOneFishToMove(
  loader: Loader,
  fishId: number,
  pathId: number,
  ...facts: FishFacts
): Promise<Node | null> {
  const path = FishPath.getPath(pathId);
  return path && getOneFishToMoveForPath(loader, fishId, path, ...facts);
}

function straighten(part: Node, opacity: number): void {
  part.scale = 1;
  part.angle = 0;
  part.opacity = opacity;
}

/** The nodes that sights and talk bubbles hang on. A used fish loses the sights of its last life. */
function addMounts(node: Node, kind: number): void {
  const mount = (name: string) => node.child(name) ?? node.addChild(new Node(name));
  const [x, y] = FishInfoConfig.focusCircleOf(`fish${kind}`);
  const focus = mount(ConstantVals.FISHFOCUSENODE);
  focus.destroyAllChildren();
  focus.setPosition(x, y);
  mount(ConstantVals.FISHHEADNODE);
}

/** A kind whose script isn't registered swims and dies like any other fish. */
function addScript(node: Node, name?: string, fields?: object): void {
  const script = name && componentClassNamed(name);
  if (script) node.addComponent(script, fields);
}
