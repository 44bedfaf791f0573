import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, log, type Point } from '@game/engine';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { layers } from '../layers';
import { pushCatch, pushWholeScreenCatch } from './catchRequests';
import { isActivityFish, isTouched } from './targets';

export interface MissileUse {
  skillId: number;
  chairId: number;
  /** The kinds that a whole-screen missile strikes. */
  allFish?: number[];
  /** The target of an aimed one. */
  fishArray?: Fish[];
}

export interface MissileTouch extends Point {
  chairId: number;
  isMissileTouch?: boolean;
}

/** No whole-screen missile takes it. */
const _crystalFishType = FISHNAMETYPE.CRYSTALFISH;

/** Launches a missile. Its view runs `call` when it strikes, and only then does the server hear of the fish. */
export function reciveMissileFireFishSend(layer: FishLayerScript, use: MissileUse): void {
  spendProp(use.skillId);
  if (use.allFish) launchAtAll(layer, use, use.allFish);
  else if (use.fishArray?.length) launchAt(layer, use, use.fishArray[0]);
}

/** While a missile waits for its target, a touch on a marked fish launches it and any other calls it off. */
export function reciveCheckTouchHitFish(layer: FishLayerScript, touch: MissileTouch): void {
  const { chairId, isMissileTouch } = touch;
  const fish = isMissileTouch && layer.fishArray.find(it => it.missileSkillId !== 0 && isTouched(it, touch, chairId));
  if (!fish) return void events.emit(ConstantVals.MISSILE_UNLOCK_SCREEN_SELECT);
  reciveMissileFireFishSend(layer, { skillId: fish.missileSkillId, fishArray: [fish], chairId });
  events.emit(ConstantVals.LOCKING_FISH_DELETE_MISSILE_CIRCLE);
  fish.missileSkillId = 0;
}

/** Shows the player what his missile won. The bullet id of a missile is its negated skill id. */
export function shwoMissileAwardAnimation(bulletId: number, chairId: number, score: number): void {
  const skillId = Math.abs(bulletId);
  const isMissile = GameUtil.checkIsNormalMissile(skillId) || GameUtil.getIsUnclearMissile(skillId);
  if (isMissile && GameUtil.isMyChair(chairId)) missileAwardAnimation(score, skillId);
}

export function missileAwardAnimation(score: number, skillId: number): void {
  if (score >= 1) events.emit(ConstantVals.CONTINUEMISSILE_NOTIFY_SHOW_NORMALAWARD, { score, skillId });
}

function spendProp(skillId: number): void {
  const propId = GameUtil.getSkillPropId(skillId) ?? 0;
  const held = BackpackManager.getUserItemInfo(propId);
  if (!held?.nCnt) return log.info('A missile without its prop:', skillId);
  BackpackManager.setUserItemInfo(propId, held.nCnt - 1);
  events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
  events.emit(ConstantVals.SKILL_REFRESH_COUNT);
}

function launchAtAll(layer: FishLayerScript, { skillId, chairId }: MissileUse, kinds: number[]): void {
  const fishId = layer.fishArray
    .filter(fish => kinds.includes(fish.fishType) && fish.fishType !== _crystalFishType && isActivityFish(fish))
    .map(fish => fish.fishId);
  const call = () => {
    pushWholeScreenCatch(layer, -skillId, fishId, chairId);
    layers.effects()?.showSceneShake(ConstantVals.SKILL_NUCLEARMISSILE);
  };
  events.emit(ConstantVals.SKILL_MISSILE_READY_PLAYANIM, { skillId, call, chairId: GameUtil.userInfo.chairId });
}

function launchAt(layer: FishLayerScript, { skillId, chairId }: MissileUse, fish: Fish): void {
  const { fishId } = fish;
  sendMissileFireFish(layer, fish);
  // By id: while the missile flies, its target may go back to its pool and return as another fish.
  const call = () => pushCatch(layer, -skillId, [layer.getFishForFishId(fishId)], chairId);
  events.emit(ConstantVals.SKILL_MISSILE_FIRE_PLAYANIM, { fish, call, chairId: GameUtil.userInfo.chairId });
}

/** Lets the other seat see the missile. */
function sendMissileFireFish(layer: FishLayerScript, { fishId, fishType }: Fish): void {
  const target = { id: String(fishId), fishType, uid: GameUtil.userInfo.chairId };
  layer.sendGameMsg(CmdCode.SKILL_USE_BOMB_LOCK_FISH, buildProto.UseBombLockFish, target);
}
