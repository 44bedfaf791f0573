/*
 * Works out the keys under which bullets are pooled and bullets and nets are looked up in
 * `CannonData`. A custom-built cannon is first resolved to the cannon that lends the part; then
 * seat, stage and level shape the key as far as they matter for that kind.
 */
import { Act445DiyEnum } from '@game/common/data/cannonParts';
import { GameUtil } from '@game/client/util/GameUtil';
import { CannonData } from '../cannon/CannonData';

/** The basic cannon is the only kind whose bullets differ by seat, and whose nets differ by level. */
const BASIC_CANNON = 1;
const NO_PART = -1;

interface BulletLook {
  cannonType: number;
  cannonStage: number;
  cannonLevel: number;
  chairId: number;
}

/** A custom-built cannon borrows each part from another cannon. */
export function lenderOf(part: Act445DiyEnum, cannonType: number, chairId: number): number {
  if (!CannonData.instance.getCannonIsCustomBuild(cannonType)) return cannonType;
  const lender = GameUtil.getCustomBuildCannonID(part, GameUtil.getCustomBuildCannonPartID(cannonType, part, chairId));
  // A part that isn't set falls back to the cannon's own number.
  return lender === NO_PART ? cannonType : lender;
}

export function bulletKindOf(cannonType: number, chairId: number): number {
  return lenderOf(Act445DiyEnum.PD, cannonType, chairId);
}

export function bulletPoolKey(kind: number, chairId: number, level: number): string {
  // At level 2 the basic cannon gives "0_2" for the player and "1_2" for the other seat.
  return `${kind === BASIC_CANNON && GameUtil.isMyChair(chairId) ? 0 : kind}_${level}`;
}

/**
 * Expects a kind that has been through `bulletKindOf`, as it looks up no lender itself.
 */
export function bulletPicture({ cannonType, cannonStage, cannonLevel, chairId }: BulletLook): string | undefined {
  const data = CannonData.instance;
  const key = data.isCannonHaveStage(cannonType)
    ? `${data.getStageCannonNewID(cannonType, cannonStage).bulletId}_${cannonLevel}`
    : bulletPoolKey(cannonType, chairId, cannonLevel);
  return data.bullet[key];
}

/** The key in `CannonData`'s table of nets. */
export function netKey(cannonType: number, stage: number, level: number, chairId: number): string {
  const data = CannonData.instance;
  const kind = lenderOf(Act445DiyEnum.NET, cannonType, chairId);
  if (kind === BASIC_CANNON) return `${kind}_${level}`;
  // The level plays no part here, unlike in the basic cannon's key.
  return data.isCannonHaveStage(kind) ? data.getStageCannonNewID(kind, stage).netId : String(kind);
}
