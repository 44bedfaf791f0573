import { ConstantVals } from '@game/client/util/ConstantVals';
import { flipY, getCirclePoint } from '@game/client/util/math/geometry';
import { events, type Point } from '@game/engine';
import type { BulletLayer } from '../../bullet/BulletLayer';
import { layers } from '../../layers';
import type { SeatBase } from '../SeatBase';
import type { PushedShot } from '../seatEvents';

/** Hands a shot, the own or a pushed one, to the bullet layer. */
export class SeatShot {
  readonly _defaultPos: number = 120;
  /** A bullet starts at that distance from that point. */
  _firePos = this._defaultPos;
  _cannonFirePoint: Point = { x: 0, y: 0 };
  /** Where the last bullet started. */
  _firePosition: Point = { x: 0, y: 0 };
  /** The kind of the cannon that stands, which a new skin becomes only when it is built. */
  _fireCannonType = 1;

  constructor(private readonly seat: SeatBase) {}

  get m_pBullet(): BulletLayer | null {
    return layers.bullets();
  }

  listen(): void {
    this.seat.hearChair(ConstantVals.CALLFIRE, this.callFire, this);
  }

  fire(point: Point, radian: number | null = null, bulletId?: number): void {
    const { seat, m_pBullet: bullets } = this;
    const { mpCannon, bIsTop, nCannonStage, nCannonLevel, chairId, isAndroid, lockFishId } = seat;
    if (seat.trigger._banFire || !mpCannon || !bullets) return;

    const aimedAt = bIsTop ? seat.aim.lockedPoint : point;
    this._firePosition = aimedAt ? this.muzzleTowards(aimedAt) : flipY(point);
    const course = [radian, this._firePosition, aimedAt ?? point, this._fireCannonType] as const;
    const owner = [nCannonLevel, chairId, isAndroid, lockFishId, bulletId] as const;
    if (!bIsTop) events.emit(ConstantVals.CANNONFIRE);
    if (seat.getMyPowerfulStatus(chairId)) return void bullets.specialBullet(...course, ...owner);
    bullets.addBullet(...course, nCannonStage, ...owner);
    seat.playFireAnimation(mpCannon);
  }

  private callFire({ x, y, radian, bulletId }: PushedShot): void {
    this.seat.fire({ x, y }, radian, bulletId);
    this.seat.setCannonRotation({ x, y }, radian);
  }

  private muzzleTowards({ x, y }: Point): Point {
    const from = this._cannonFirePoint;
    return getCirclePoint(from, this._firePos, Math.atan2(y - from.y, x - from.x));
  }
}
