import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import type { Point, Size } from '@game/engine';
import { BulletCollisionData, type BulletCollisionType } from '../fish/collision/CollisionData';
import type { Fish } from '../fish/Fish';

class Probe {
  x = NaN;
  y = NaN;
}

const probe = new Probe();

/**
 * The point as fish are to be asked about it; valid until the next call. A hit test that meets points of several
 * classes boxes their numbers, two for every bullet and fish.
 */
export function probeAt(point: Point): Point {
  probe.x = point.x;
  probe.y = point.y;
  return probe;
}

export const isInSceneFish = (position: Point, size?: Size): boolean => MathUtil.isVaildPostion(position, size);

/** Alive and in view, which `size` widens. */
export function isActivityFish(fish: Fish, size?: Size): boolean {
  return !fish.isDie && isInSceneFish(fish.getPostion(), size);
}

export function isActivityFishWithBulletCollisionType(fish: Fish, type: BulletCollisionType, size?: Size): boolean {
  return isActivityFish(fish, size) && fish.canCollision(type);
}

/** Whether a seat's finger lies on the fish. */
export function isTouched(fish: Fish, point: Point, chairId: number): boolean {
  return fish.isUnderFinger(probeAt(point), BulletCollisionData.getCurrentType(chairId));
}

/** The current target before all that swim over it. */
export function lockingTouchHitTest(
  fishArray: readonly Fish[],
  point: Point,
  chairId: number,
  current?: Fish | null,
): Fish | null {
  const isMeant = (fish?: Fish | null) => !!fish && isActivityFish(fish) && isTouched(fish, point, chairId);
  return [current, ...fishArray].find(isMeant) ?? null;
}

/** The fish to lock on to: the current one while it lasts, else the best. The list stays sorted by that rank. */
export function getSwitchToHighestFish(fishArray: Fish[], current?: Fish | null): Fish | null {
  const type = BulletCollisionData.getCurrentType(GameUtil.userInfo.chairId);
  const canLock = (fish?: Fish | null): fish is Fish => !!fish && isActivityFishWithBulletCollisionType(fish, type);
  if (canLock(current)) return current;
  const priority = (fish: Fish) => (canLock(fish) ? GameUtil.fishLockSort.get(fish.fishType) || fish.fishType : 0);
  const [best] = fishArray.sort((a, b) => priority(b) - priority(a));
  return canLock(best) ? best : null;
}
