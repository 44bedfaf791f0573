/*
 * Turns a seat's barrel and remembers the finger's position and the locked fish. Ordinary turns
 * come in through `follow` and `setCannonRotation`, pushed ones through the events of the seat's
 * chair, and both end in `turnTo`, which takes the wing along. While a lock skill is on,
 * `_isLockingSkill` shuts out the finger, pushed angles and unforced turns, leaving the aim to
 * forced ones.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getCannoHdAngl, hdToAngle } from '@game/client/util/math/geometry';
import type { Point } from '@game/engine';
import type { SeatBase } from '../SeatBase';
import type { FishLock } from '../seatEvents';

const NO_FISH = -1;
/** What a pushed shot carries when it has no heading. */
const NO_HEADINGS = [0, -1];

/** Where the barrel points: at the finger, along a pushed shot, or where a lock skill says. */
export class SeatAim {
  _touchPosition: Point = { x: 570, y: 320 };
  _lockFishId = NO_FISH;

  private _lockFish: FishLock['fish'] = null;
  private _isLockingSkill = false;

  constructor(private readonly seat: SeatBase) {}

  /** Where the locked fish is, while there is one. */
  get lockedPoint(): Point | null {
    // The fish may leave the sea before the lock is lifted, so its id alone doesn't prove that it
    // has a position.
    return this._lockFishId > 0 && this._lockFish?.isValid ? this._lockFish.node.position : null;
  }

  listen(): void {
    const { seat } = this;
    seat.hearChair(ConstantVals.CALL_SET_LOCK_FISH, this.setLoackFishId, this);
    seat.hearChair(ConstantVals.CALL_CANNON_ROTATION, this.callRotation, this);
    seat.hearChair(ConstantVals.CALL_CANNON_ROTATION_ANGL, this.callRotationAngl, this);
    seat.hearChair(ConstantVals.CALL_CHANGE_LOCKING_SKILL_STATUS, this.callChangeLockingSkillStatus, this);
  }

  follow({ x = this._touchPosition.x, y = this._touchPosition.y }: Partial<Point>): void {
    if (!this._isLockingSkill) this._touchPosition = { x, y };
  }

  /** A heading, clockwise in radians, goes before the point. */
  setCannonRotation(point: Point, radian = 0, isForced = false): void {
    if (this._isLockingSkill && !isForced) return;
    // A left-out radian becomes 0 and so counts as no heading, and the angle is then worked out
    // from the seat's anchor to the point.
    this.turnTo(-hdToAngle(NO_HEADINGS.includes(radian) ? getCannoHdAngl(this.seat.anchorPosition, point) : radian));
  }

  private turnTo(angle: number): void {
    const { mpCannon, wing } = this.seat;
    if (!mpCannon) return;
    mpCannon.angle = angle;
    wing.synchronizationWingRotation();
  }

  private callRotation({ point }: { point: Point }): void {
    this._touchPosition = { x: point.x, y: point.y };
    // Forced, as this is how the barrel can still be turned during a lock skill.
    this.seat.setCannonRotation(point, undefined, true);
  }

  private callRotationAngl({ angl }: { angl: number }): void {
    // Already an angle for the barrel, so it is neither converted nor negated.
    if (!this._isLockingSkill) this.turnTo(angl);
  }

  private callChangeLockingSkillStatus({ status }: { status: boolean }): void {
    this._isLockingSkill = status;
  }

  private setLoackFishId({ lockFishId, fish }: FishLock): void {
    this._lockFishId = lockFishId;
    this._lockFish = lockFishId === NO_FISH ? null : fish;
  }
}
