/** How a fish joins the layer. */

import { FISHNAMETYPE } from '@game/common/fish/kinds';
import type { FishMessageInfo } from '@game/common/proto';
import { ConstantVals, PauseFishRunType } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, type Node } from '@game/engine';
import { CannonExtraFishArray } from '../../cannonExtra/CannonExtraData';
import { Fish } from '../Fish';
import { type FishFacts, getOneFishToMove, getOneFishToMoveForPath } from '../factory/fishFactory';
import type { FishLayerScript } from '../FishLayerScript';
import { FishPath } from '../path/FishPath';
import type { Path } from '../path/Path';
import type { CrystalFish } from '../../fishKinds/addOns/CrystalFish';
import type { FishTalkScript } from '@game/client/handle/Game/fishKinds/tips/FishTalkScript';

export type PushedFish = [
  extra: { liveSeconds?: number },
  fishId: number,
  pathId: number,
  ...facts: Required<FishFacts>,
  multiple: number,
  countText?: string,
];
export type FactsAndActive = [...facts: FishFacts, active?: boolean];

export const isBarredFromInstance = (kind: number): boolean =>
  GameUtil.userInfo.CannonExtra && !CannonExtraFishArray.includes(kind);

/** The north-sea room sets the instance's flag too, and still gets all its fish. */
export const isInPrivateInstance = (): boolean =>
  GameUtil.userInfo.CannonExtra && GameUtil.gameType !== ConstantVals.GAME_TYPE_NORTHSEAMONSTER;

export const crystalOf = (node: Node) => node.getComponent<CrystalFish>('CrystalFish');

/** Unless the server's configuration says otherwise, the more valuable fish swims in front. */
export const zIndexOf = (kind: number, multiple = 0): number =>
  GameUtil.globalDataInfo.fishZIndex[kind] || multiple || 1;

export async function addOnTablePath(layer: FishLayerScript, ...pushed: PushedFish): Promise<void> {
  const [{ liveSeconds }, fishId, pathId, speed, score, kind, uid, childKinds, multiple, countText] = pushed;
  const toldAt = clock.elapsed();
  const building = getOneFishToMove(layer, fishId, pathId, speed, score, kind, uid, childKinds);
  const fish = await admit(layer, building, () => isInPrivateInstance() && isBarredFromInstance(kind));
  if (!fish) return;
  fish.fishMult = multiple;
  fish.liveTime = liveSeconds ?? null;
  // A player who sits down late is told of fish that have less time left than their whole path takes.
  const secondsGone = Math.max(0, (fish.follower?.duration ?? 0) - (liveSeconds ?? Infinity));
  setOut(layer, fish, toldAt - secondsGone * 1000, toldAt);
  if (!fish.isStill(fishId)) return;
  const crystal = kind === FISHNAMETYPE.CRYSTALFISH && crystalOf(fish.node);
  if (crystal && countText) crystal.countInfo = countText;
  layer.fishNode.addChild(fish.node, zIndexOf(kind, multiple));
  for (const info of GameUtil.globalDataInfo.newTalkConfig.get(kind) ?? []) {
    if (fish.isStill(fishId)) await addTalk(layer, fish, pathId, info);
  }
}

/**
 * Puts a fish where it should be by now, however long its picture has loaded. Otherwise it would lag behind the same
 * fish on the other player's screen. If the sea has frozen since the server told of the fish, it stands still there
 * too.
 */
export function setOut(layer: FishLayerScript, fish: Fish, beganAt: number, toldAt: number): void {
  const { follower } = fish;
  if (!follower) return;
  const frozenMs = layer.frozenMsSince(toldAt);
  follower.beganAt = beganAt + (frozenMs ?? 0);
  follower.update(0);
  if (frozenMs !== undefined) fish.operationFishMove(true, PauseFishRunType.FROZEN);
}

export async function addOnPath(
  layer: FishLayerScript,
  fishId: number,
  path: Path | null,
  ...[speed, score, kind, uid, childKinds, active = true]: FactsAndActive
): Promise<Fish | null> {
  const building = getOneFishToMoveForPath(layer, fishId, path, speed, score, kind, uid, childKinds);
  const fish = await admit(layer, building, () => isBarredFromInstance(kind));
  if (!fish) return null;
  fish.node.active = active;
  if (!active) fish.node.pauseAllActions();
  layer.fishNode.addChild(fish.node, zIndexOf(kind));
  return fish;
}

/** Lets a fish that was added inactive start on its path, on which it should have set out at that time. */
export function wakeFish({ node, follower }: Fish, beganAt: number): void {
  if (follower) follower.beganAt = beganAt;
  node.active = true;
  node.resumeAllActions();
}

/** Lists the fish once it is built, unless it comes too late, is barred, swims here already or has been caught. */
async function admit(layer: FishLayerScript, building: Promise<Node | null>, isBarred: () => boolean) {
  const { clearings } = layer;
  const fish = (await building)?.getComponent(Fish);
  if (!fish) return null;
  if (!layer.isValid || clearings !== layer.clearings || !layer.mayArrive(fish.fishId) || isBarred()) {
    fish.node.destroy();
    return null;
  }
  fish.cameAt = clock.elapsed();
  layer.fishArray.push(fish);
  return fish;
}

function addTalk(layer: FishLayerScript, fish: Fish, pathId: number, info: FishMessageInfo): Promise<unknown> {
  return layer.spawnScript<FishTalkScript>('/fish/fishTalk/fishTalk', 'FishTalkScript', {
    parent: layer._fishTalkNode,
    setup(bubble) {
      bubble.node.opacity = 0;
      bubble.fishType = fish.fishType;
      bubble.isRight = FishPath.getPath(pathId)?.isRight() ?? true;
      bubble.setMessageInfo(info);
      bubble.fishNode = fish.node;
    },
  });
}
