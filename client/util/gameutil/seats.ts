import { CANNON_PARTS } from '@game/common/data/cannonParts';
import { buildProto, CmdCode } from '@game/common/proto';
import { events } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import type { AddScoreAnim } from '../records/sessionShapes';
import { gameState } from './gameState';
import { tellGameServer } from './send';

const DEFAULT_FAST_SPEED = 100;
const HIGHEST_VIP_LEVEL = 10;
const NONE = -1;

export function isMyChair(chairId: number): boolean {
  return chairId === gameState.userInfo.chairId;
}

/** Holds the player's own cannon while a special play runs. */
export function specialPlayerBanFire(status: boolean): void {
  const { chairId } = gameState.userInfo;
  events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN, { status, chairId, name: ConstantVals.BANFIRENAME.specialPlay });
}

export function checkVipLevel(level: number): number {
  return Math.min(level, HIGHEST_VIP_LEVEL);
}

/** The kind that a skin id carries: 7 for "PT07". */
export function subCannonId(skinId: string | number): number {
  return typeof skinId === 'number' ? skinId : Number(skinId.replace(/\D/g, ''));
}

/** Wing ids are built the same way: "CB03". */
export const subWingId = subCannonId;

function skinOf(kind: number) {
  return gameState.cannonSkinList?.items.find(skin => subCannonId(skin.skinId) === kind);
}

/** Milliseconds between shots. */
export function getCannonQuickFireSpeed(kind: number) {
  const speeds = skinOf(kind)?.cannonSpeedInfos;
  return {
    normalSpeed: speeds?.speed ?? ConstantVals.CANNONNORMALFIRESPEED,
    fastSpeed: speeds?.fastSpeed ?? DEFAULT_FAST_SPEED,
  };
}

export function getCannonPaoTaiSkill(kind: number) {
  const { skillDesc = '', skillId = 0, needEnergy = 0 } = skinOf(kind) ?? {};
  return { skillDesc, skillId, needEnergy };
}

/** 1, 2 or 3, from the seat's stored reply. */
export function getCannonStage(chairId: number): number {
  return gameState.globalDataInfo.siteDownRespInfo.get(chairId)?.cannonStage || 1;
}

/** The seat's part of that kind, or -1. A seat has one custom-built cannon, so the cannon's id tells nothing more. */
export function getCustomBuildCannonPartID(_cannonId: number, partKind: number, chairId: number): number {
  const partIds = gameState.globalDataInfo.siteDownRespInfo.get(chairId)?.customSkins.map(subCannonId);
  return partIds?.find(partId => getCustomBuildCannonID(partKind, partId) !== NONE) ?? NONE;
}

/** The cannon that lends the part its look, or -1. */
export function getCustomBuildCannonID(partKind: number, partId: number): number {
  const part = CANNON_PARTS[partId - 1];
  return part?.kind === partKind ? part.cannonID : NONE;
}

export function sendChangeCannonCustomMultiple(cannon: number): void {
  tellGameServer(CmdCode.GAMESERVER_FISHCHANGECANNON, buildProto.GameServerFishChangeCannonReq, { cannon });
}

/** A new id for the score animations of one catch. */
export function getAddScoreAnimId(): number {
  return ++gameState.globalDataInfo._iAddScoreAnimId;
}

export function getAddScoreAnimInfoById(id: number, chairId: number): AddScoreAnim | undefined {
  return gameState.globalDataInfo._addScoreAnimList.find(anim => anim.id === id && anim.chairId === chairId);
}

export function resetAddScoreAnimId(): void {
  gameState.globalDataInfo._iAddScoreAnimId = 0;
  gameState.globalDataInfo._addScoreAnimList = [];
}

export function clearOtherPeopleScoreAnimList(ownChairId: number): void {
  const session = gameState.globalDataInfo;
  session._addScoreAnimList = session._addScoreAnimList.filter(anim => anim.chairId === ownChairId);
}
