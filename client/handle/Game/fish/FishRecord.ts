import { ConstantVals } from '@game/client/util/ConstantVals';
import { MyNodePoolComponent } from '@game/client/util/MyNodePool/MyNodePoolComponent';
import { type Node, type Point, WHITE } from '@game/engine';
import type { Circle } from './collision/Circle';
import { FishCollisionType } from './collision/CollisionData';
import type { FishBox } from './collision/FishBox';
import { FishPhybox } from './collision/FishPhybox';
import { FishPose, touches } from './collision/touches';
import type { Depth } from './looks/Depth';

const NO_CIRCLES: readonly Circle[] = [];
const FINGER_RADIUS = ConstantVals.BulletRadius[0];

/** The half of a fish that is data: what the server said of it, its state in the room, and where it can be hit. */
export abstract class FishRecord extends MyNodePoolComponent {
  fishId = -1;
  /** The score that the push gave; after the catch, the score that is shown. */
  fishScore = -1;
  /** The user for whom the fish was put out; 0 for a fish of the room. */
  fishUid = -1;
  fishMult = -1;
  /** Seconds, if the push gave them. */
  liveTime: number | null = null;
  /** The caught score before the display rate. */
  fishTurnTableScore = -1;
  coinFallDelayTime: number | null = null;
  /** The missile whose sight the fish shows. */
  missileSkillId = 0;
  curColor = WHITE;
  /** Only giants have one, and it comes with their body. */
  swimDepth: Depth | null = null;
  /** All of its picture but the shadow. */
  flesh: Node | null = null;

  isDie = false;
  /** When it joined the sea, by `clock.elapsed()`. */
  cameAt = 0;
  isPlaySound = true;
  /** A species turns the death wheel itself, later. */
  delayShowTrunTable = false;
  /** A sweeping effect has counted this fish. */
  isSpecialCollect = false;
  isShowDrillingBitCircle = false;

  /** Locked by the own seat: only the focus circle counts. */
  protected _isLocked = false;
  /** While set, only this circle of a boss counts. */
  weakCircleId: number | null = null;
  /** While there are any, only these circles count. */
  worldBossCrsPos = NO_CIRCLES;

  protected _inScreen = true;
  /** Mirrored vertically, so that its back stays up while it swims to the left. */
  protected _isFilpY = false;
  protected _fishBox: FishBox | null = null;
  private _fishType = -1;
  private _collisionType = FishCollisionType.Default;
  /** What counts of it while it is locked: by itself, its last circle. */
  protected _lockClircle: readonly Circle[] | null = null;
  private readonly pose = new FishPose();

  override reuse(): void {
    this.fishId = this.fishScore = this.fishUid = this.fishMult = this.fishTurnTableScore = this._fishType = -1;
    this.liveTime = this.coinFallDelayTime = this.weakCircleId = this._fishBox = this._lockClircle = null;
    this.isDie = this.delayShowTrunTable = this.isSpecialCollect = this.isShowDrillingBitCircle = false;
    this._isLocked = this._isFilpY = false;
    this.isPlaySound = this._inScreen = true;
    this.missileSkillId = 0;
    this.worldBossCrsPos = NO_CIRCLES;
  }

  get fishType(): number {
    return this._fishType;
  }

  set fishType(kind: number) {
    this._fishType = kind;
    this._fishBox = FishPhybox.getFishBoxForFishType(kind);
  }

  get isLocked(): boolean {
    return this._isLocked;
  }

  set isLocked(isLocked: boolean) {
    this._isLocked = isLocked;
  }

  get fishBox(): FishBox | null {
    return this._fishBox;
  }

  /** Whether the fish may be locked and aimed at. */
  get inScreen(): boolean {
    return this._inScreen;
  }

  setCollision(type: FishCollisionType): void {
    this._collisionType = type;
  }

  canCollision(bulletType: number): boolean {
    return (bulletType & this._collisionType) !== 0;
  }

  getWorldBossCirclesPos(indexes: readonly number[]): Circle[] {
    return indexes.flatMap(index => this._fishBox?.circles[index] ?? []);
  }

  /** The same record each time, since the hit test asks thousands of times in a frame. */
  getFishXyAndAngle(): FishPose {
    const { pose, node } = this;
    pose.x = node.x;
    pose.y = node.y;
    pose.angle = node.angle;
    pose.fishBoxCircle = this._fishBox?.circles ?? NO_CIRCLES;
    return pose;
  }

  /** For a bullet. Allocates nothing. A radius that isn't a value of `BulletRadius` never hits. */
  hitTest(point: Point, bulletRadius: number, bulletType: number): boolean {
    const pose = this.poseNear(point, bulletRadius, bulletType);
    return (
      pose !== null && touches(this.circlesThatCount(pose.fishBoxCircle), pose, this._isFilpY, point, bulletRadius)
    );
  }

  /** For a finger, which means the whole body: a lock or a weak spot narrows bullets only. */
  isUnderFinger(point: Point, bulletType: number): boolean {
    const pose = this.poseNear(point, FINGER_RADIUS, bulletType);
    return pose !== null && touches(pose.fishBoxCircle, pose, this._isFilpY, point, FINGER_RADIUS);
  }

  /** Null if the fish can't be hit, or is too far away. */
  private poseNear(point: Point, radius: number, bulletType: number): FishPose | null {
    const box = this._fishBox;
    if (this.isDie || !box || !this.canCollision(bulletType)) return null;
    const pose = this.getFishXyAndAngle();
    const dx = point.x - pose.x;
    const dy = point.y - pose.y;
    return dx * dx + dy * dy > box.maxDistance[radius] ? null : pose;
  }

  private circlesThatCount(all: readonly Circle[]): readonly Circle[] {
    if (this.worldBossCrsPos.length > 0) return this.worldBossCrsPos;
    const circles = this._isLocked ? (this._lockClircle ??= all.slice(-1)) : all;
    const weak = this.weakCircleId;
    return weak !== null && weak < circles.length ? [circles[weak]] : circles;
  }
}
