import { ConstantVals } from '@game/client/util/ConstantVals';
import { flipY, getCirclePoint } from '@game/client/util/math/geometry';
import { events, type Point } from '@game/engine';
import type { BulletLayer } from '../../bullet/BulletLayer';
import { layers } from '../../layers';
import type { SeatBase } from '../SeatBase';
import type { PushedShot } from '../seatEvents';

export const DEFAULT_FIRE_DISTANCE = 120;

/** Hands a shot, the own or a pushed one, to the bullet layer. */
export class SeatShot {
  /** A bullet starts at that distance from that point. */
  firePoint: Point = { x: 0, y: 0 };
  fireDistance = DEFAULT_FIRE_DISTANCE;
  /** The kind of the cannon that stands, which a new skin becomes only when it is built. */
  cannonType = 1;
  /** A power skill of this seat's player runs: shots hit the locked fish without a bullet. */
  isPowerful = false;

  constructor(private readonly seat: SeatBase) {}

  get bulletLayer(): BulletLayer | null {
    return layers.bullets();
  }

  listen(): void {
    this.seat.hearChair(ConstantVals.CALLFIRE, (shot: PushedShot) => this.callFire(shot));
  }

  fire(point: Point, radian: number | null = null, bulletId?: number): void {
    const { seat, bulletLayer, cannonType } = this;
    const { mpCannon, bIsTop, nCannonStage, nCannonLevel, chairId, isAndroid, lockFishId } = seat;
    if (seat.trigger.isBanned || !mpCannon || !bulletLayer) return;

    const aimedAt = bIsTop ? seat.aim.lockedPoint : point;
    const start = aimedAt ? this.muzzleTowards(aimedAt) : flipY(point);
    const course = [radian, start, aimedAt ?? point, cannonType] as const;
    const owner = [nCannonLevel, chairId, isAndroid, lockFishId, bulletId] as const;
    if (!bIsTop) events.emit(ConstantVals.CANNONFIRE);
    if (this.isPowerful) return void bulletLayer.specialBullet(...course, ...owner);
    bulletLayer.addBullet(...course, nCannonStage, ...owner);
    seat.playFireAnimation(mpCannon);
  }

  private callFire({ x, y, radian, bulletId }: PushedShot): void {
    this.seat.fire({ x, y }, radian, bulletId);
    this.seat.aim.setCannonRotation({ x, y }, radian);
  }

  private muzzleTowards({ x, y }: Point): Point {
    const { firePoint } = this;
    return getCirclePoint(firePoint, this.fireDistance, Math.atan2(y - firePoint.y, x - firePoint.x));
  }
}
