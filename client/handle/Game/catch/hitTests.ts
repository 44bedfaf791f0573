import { GameUtil } from '@game/client/util/GameUtil';
import { FISHNAMETYPE, RED_FISH } from '@game/common/fish/kinds';
import { events, type Point } from '@game/engine';
import type { BulletCollisionType } from '../fish/collision/CollisionData';
import type { Fish } from '../fish/Fish';
import type { FishLayerScript } from '../fish/FishLayerScript';
import { WingCommonConfig } from '../wing/WingConstanVals';
import { pushCatch } from './catchRequests';
import { probeAt } from './targets';
import type { AllScreenBomFish } from '../fishKinds/addOns/AllScreenBomFish';

/** A bullet, or whatever else strikes fish, at the moment of a test. */
export interface Strike {
  bulletId: number;
  bulletRadius: number;
  bulletCollisionType: BulletCollisionType;
  /** Without a chair no fish flashes. */
  chairId?: number;
  assistBullet?: boolean;
}

export interface Shot extends Strike {
  chairId: number;
  isAndroid: boolean;
  lockFishId: number;
}

export const NO_LOCK = -1;

const NEVER_FLASH = new Set<number>([FISHNAMETYPE.PIRATESSHIP, FISHNAMETYPE.POSEIDON, ...RED_FISH.keys()]);

/**
 * True when the bullet is used up. The hits of the player and of a robot are reported; another player reports his own.
 * Runs for every bullet thirty times a second, so a miss allocates nothing.
 */
export function hitTest(layer: FishLayerScript, shot: Shot, at: Point): boolean {
  const touched = touchedBy(layer, shot, probeAt(at));
  if (!touched) return false;
  const caught: Fish[] = [];
  if (strikeAll(layer, touched, shot, caught)) return true;
  if (shot.isAndroid || GameUtil.isMyChair(shot.chairId))
    pushCatch(layer, shot.bulletId, caught, shot.chairId, null, at);
  return true;
}

/** Appends every fish under the point to `list`. True when a wing took one of them. */
export function getFishHitTestList(layer: FishLayerScript, list: Fish[], strike: Strike, at: Point): boolean {
  return strikeAll(layer, fishUnder(layer.fishArray, strike, probeAt(at)) ?? [], strike, list);
}

export function checkFishShowRedColor(layer: FishLayerScript, chairId: number, kind: number): boolean {
  return showsHits(layer, chairId) && !NEVER_FLASH.has(kind);
}

const showsHits = (layer: FishLayerScript, chairId: number) => layer._isOpenHit && GameUtil.isMyChair(chairId);

/** A full-screen bomb counts the hits that it takes. */
export function checkAllScreenBomFishAttack(fish?: Fish | null): void {
  if (!fish?.isValid || fish.isDie || fish.fishType !== FISHNAMETYPE.ALLSCREENBOMFISH) return;
  fish.node.getComponent<AllScreenBomFish>('AllScreenBomFish')?.runHitAnim();
}

/** The hit of an assist bullet goes to the wing, which makes its own catch of it. */
export function checkWingBullet({ assistBullet, bulletId, chairId }: Strike, fish: Fish): boolean {
  if (assistBullet) events.emit(WingCommonConfig.notifyWingAssistBulletPlay, chairId, fish, bulletId);
  return assistBullet === true;
}

/** A locked bullet passes through everything else for as long as its fish lives. */
function touchedBy(layer: FishLayerScript, shot: Shot, at: Point): Fish[] | null {
  const locked = shot.lockFishId === NO_LOCK ? null : layer.getFishForFishId(shot.lockFishId);
  if (!locked || locked.isDie) return fishUnder(layer.fishArray, shot, at);
  return locked.hitTest(at, shot.bulletRadius, shot.bulletCollisionType) ? [locked] : null;
}

function fishUnder(all: readonly Fish[], { bulletRadius, bulletCollisionType }: Strike, at: Point): Fish[] | null {
  let touched: Fish[] | null = null;
  for (let i = 0; i < all.length; i++) {
    if (all[i].hitTest(at, bulletRadius, bulletCollisionType)) (touched ??= []).push(all[i]);
  }
  return touched;
}

/** Lets the fish feel the hit and appends them to `list`, but for one that a wing takes. */
function strikeAll(layer: FishLayerScript, touched: Fish[], strike: Strike, list: Fish[]): boolean {
  let isAssisted = false;
  for (const fish of touched) {
    if (!isAssisted && checkWingBullet(strike, fish)) isAssisted = true;
    else list.push(fish);
    checkAllScreenBomFishAttack(fish);
    if (strike.chairId === undefined) continue;
    if (showsHits(layer, strike.chairId)) fish.flinch();
    if (checkFishShowRedColor(layer, strike.chairId, fish.fishType)) fish.runHitStatus();
  }
  return isAssisted;
}
