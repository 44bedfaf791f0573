import { GameUtil } from '@game/client/util/GameUtil';
import { ALL_KILL_FISH, coverageOfKind } from '@game/common/fish/kinds';
import { buildProto, CmdCode, type GameServerFishCatchSpecialFishReq } from '@game/common/proto';
import type { Point } from '@game/engine';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { isActivityFish } from './targets';

/** The part of a special request that judging fills in. */
export interface SpecialCatch {
  specialFishId: number;
  fishId: number[];
}

const NOT_SPECIAL = -1;
const WHOLE_SCREEN = 0;

/**
 * Tells the server what a bullet touched; the server decides whether it is caught. The first fish in view settles
 * the kind of request: an ordinary fish is named alone, a special one with all that its effect covers.
 */
export function pushCatch(
  layer: FishLayerScript,
  bulletId: number,
  touched: readonly (Fish | null | undefined)[],
  charid: number,
  bulletType?: number | null,
  bulletAt?: Point | null,
): void {
  const fishes = touched.filter(fish => !!fish);
  if (GameUtil.getIsUnclearMissile(bulletId)) {
    const ids = fishes.map(fish => fish.fishId);
    return pushWholeScreenCatch(layer, bulletId, ids, charid);
  }

  const inView = fishes.filter(fish => fish.isValid && isActivityFish(fish, fish.node));
  const [first] = inView;
  if (!first) return;
  if (coverageOfKind(first.fishType)) {
    const special = { specialFishId: NOT_SPECIAL, fishId: [] };
    for (const fish of inView) catchFishJudge(layer.fishArray, fish, special);
    return sendSpecial(layer, { bulletId, charid, ...special });
  }
  layer.sendGameMsg(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishReq, {
    bulletId,
    charid,
    bulletType: bulletType ?? undefined,
    fishId: [first.fishId],
    fishX: Math.floor(first.node.x),
    fishY: Math.floor(first.node.y),
    ...(bulletAt && { bulletX: Math.floor(bulletAt.x), bulletY: Math.floor(bulletAt.y) }),
  });
}

export function pushWholeScreenCatch(layer: FishLayerScript, bulletId: number, fishId: number[], charid: number): void {
  sendSpecial(layer, { bulletId, charid, specialFishId: WHOLE_SCREEN, fishId });
}

/** Whether the fish is special. If so the request names it, and gains the fish that it would take along. */
export function catchFishJudge(all: readonly Fish[], special: Fish, request: SpecialCatch): boolean {
  const covers = coverageOfKind(special.fishType);
  if (!covers) return false;
  request.specialFishId = special.fishId;
  const ofKinds = all.filter(fish => covers(fish.fishType));
  if (ALL_KILL_FISH.has(special.fishType)) isAllfishJudge(ofKinds, request);
  else isFishJudgeInMap(special, ofKinds, request);
  return true;
}

/** A bomb reaches beyond the screen. */
function isAllfishJudge(ofKinds: readonly Fish[], request: SpecialCatch): void {
  for (const fish of ofKinds) if (!fish.isDie) request.fishId.push(fish.fishId);
}

/** Every other special fish takes what the player sees. */
function isFishJudgeInMap(special: Fish, ofKinds: readonly Fish[], request: SpecialCatch): void {
  if (!special.isValid) return;
  for (const fish of ofKinds) {
    if (fish.isValid && fish.fishId !== special.fishId && isActivityFish(fish)) request.fishId.push(fish.fishId);
  }
}

function sendSpecial(layer: FishLayerScript, request: GameServerFishCatchSpecialFishReq): void {
  layer.sendGameMsg(CmdCode.GAMESERVER_FISHCATCHSPEFISH, buildProto.GameServerFishCatchSpecialFishReq, request);
}
