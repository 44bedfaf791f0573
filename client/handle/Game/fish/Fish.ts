import { FISHNAMETYPE, RED_FISH } from '@game/common/fish/kinds';
import { NEVER_POOLED, NEVER_RELEASED } from '@game/common/fish/prefabs';
import { CustomFishAction } from '@game/client/action/CustomFishAction';
import { PauseFishRunType } from '@game/client/util/constants/enums';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { act, audio, events, type Node, type Point, Skeleton, WORLD_CENTRE } from '@game/engine';
import { AssetRelease } from './factory/AssetRelease';
import { _fishDieTalkList } from './dieVoices';
import { playDeath, playDeathLook } from './fishDeath';
import { addBossScore, addCircleMarkers, addLockSight, addMissileSight, _missileCircleTag } from './looks/fishMarks';
import { fishPools } from './factory/fishPools';
import { FishRecord } from './FishRecord';
import { HitTint } from './looks/HitTint';
import { SKELETON_HOOKS } from './skeletonHooks';
import type { FishBoss } from '../fishKinds/bosses/FishBoss';

const FLINCH = act.sequence(act.scaleTo(0.03, 1.06), act.scaleTo(0.05, 1));
const ROCK = act.sequence(act.rotateTo(0.05, 4), act.rotateTo(0.08, -2), act.rotateTo(0.06, 0));

/** Every fish of the room: it can be stopped, locked on to, hit and caught. The scripts of species extend it. */
export class Fish extends FishRecord {
  /** The fish's removal has begun. */
  protected _isDestroy = false;
  /** The reasons that hold the fish still; it moves again when the last is gone. */
  private readonly _pauseRunList = new Set<PauseFishRunType>();
  /** Seconds from the last hit until the flush fades. */
  protected _hitTime = 0.2;
  private readonly tint = new HitTint();
  private afterDeath: (() => void) | null = null;

  override reuse(): void {
    super.reuse();
    this._isDestroy = false;
    this._pauseRunList.clear();
    this.tint.clear();
    // A black hole leaves its fish shrunken, and the monkey king may have hidden one that left meanwhile.
    this.node.scale = 1;
    if (this.flesh) this.flesh.scale = 1;
    this.node.active = true;
  }

  override onLoad(): void {
    this.dispayBox();
    events.on(ConstantVals.LOCKING_FISH_CREATE_LOCKING_CIRCLE, this.reciveLockingFishShowPoint, this);
    events.on(ConstantVals.OPERATION_ALL_FISH_RUNING, this.reciveOperationAllFishRuning, this);
    events.on(ConstantVals.LOCKING_FISH_CREATE_MISSILE_CIRCLE, this.reciveMissileCreateCircle, this);
    events.on(ConstantVals.LOCKING_FISH_DELETE_MISSILE_CIRCLE, this.reciveMissileDeleteCircle, this);
    events.on(ConstantVals.SKILL_LOCKFISH_STOP_NOTIFY, this.notifyLockFishStop, this);
    this.retainFish(this.fishType);
  }

  override onEnable(): void {
    this.checkFishIsRightToLeft();
  }

  override start(): void {
    this.node.name = String(this.fishId);
    this.checkSkeletonFishType();
  }

  override onDestroy(): void {
    if (this.isBigBoss()) {
      audio.stopAll();
      MusicManger.playBgById(null, true);
    }
    this.releaseFish(this.fishType);
  }

  /** Ask this after a wait: a pooled fish may have become another one meanwhile. */
  isStill(fishId: number): boolean {
    return this.isValid && this.fishId === fishId && !this._isDestroy;
  }

  isBigBoss(): boolean {
    return this.fishType === FISHNAMETYPE.PIRATESSHIP;
  }

  retainFish(kind: number): void {
    if (NEVER_POOLED.has(kind)) AssetRelease.instance.addRetainFish(kind);
  }

  releaseFish(kind: number): void {
    if (NEVER_POOLED.has(kind) && !NEVER_RELEASED.has(kind)) AssetRelease.instance.delRetainFish(kind);
  }

  checkSkeletonFishType(): void {
    SKELETON_HOOKS[this.fishType]?.(this.node);
  }

  dispayBox(): void {
    if (ConstantVals.DISPLAYFISHBOX) addCircleMarkers(this);
  }

  // Place and posture

  get follower(): CustomFishAction | null {
    return this.getComponent(CustomFishAction);
  }

  getPostion(): Point {
    return this.node.isValid ? this.node.position : { x: 0, y: 0 };
  }

  /** Mirrors a fish that enters from the right, so that its back is up. */
  checkFishIsRightToLeft(mirrorX = false): void {
    const path = this.follower?.path;
    if (!path || this._isFilpY || !this.mayMirror()) return;
    if (path.isRight() && !(path.points[0]?.x > WORLD_CENTRE.x)) return;
    this.node.setScale(mirrorX ? -this.node.scaleX : this.node.scaleX, -this.node.scaleY);
    this._isFilpY = true;
  }

  /** For a fish that has turned on its way: its circles follow. Answers whether it is mirrored now. */
  turnOver(isMirrored: boolean): boolean {
    if (isMirrored !== this._isFilpY && this.mayMirror()) this._isFilpY = isMirrored;
    return this._isFilpY;
  }

  oldResetPosCenter(point?: Point): void {
    this.resetPosCenter(point);
    this.node.scaleY = 1;
  }

  resetPosCenter(point = WORLD_CENTRE): void {
    const { node } = this;
    node.position = point;
    node.scaleY = Math.abs(node.scaleY);
    node.angle = 0;
  }

  // Stopping

  reciveOperationAllFishRuning({ value, type }: { value: boolean; type?: PauseFishRunType }): void {
    this.operationAllFishRuning(value, type);
  }

  operationAllFishRuning(isStop: boolean, reason?: PauseFishRunType): void {
    if (this.isDie) return;
    if (typeof reason === 'number') this._pauseRunList[isStop ? 'add' : 'delete'](reason);
    if (this.getFishCanMove(isStop)) this.setStopped(isStop);
    if (this.follower) this.follower.isHeldAlone = this.isHeld && !this._pauseRunList.has(PauseFishRunType.FROZEN);
  }

  operationFishMove(isStop: boolean, reason?: PauseFishRunType): void {
    this.operationAllFishRuning(isStop, reason);
  }

  get isHeld(): boolean {
    return this._pauseRunList.size > 0;
  }

  /** False for a resume while some reason still holds the fish. */
  getFishCanMove(isStop: boolean): boolean {
    return isStop || this._pauseRunList.size === 0;
  }

  // Sights

  getFishFocuseNode(): Node | null {
    return this.node.child(ConstantVals.FISHFOCUSENODE);
  }

  getLockFishPosition(): Point | null {
    return this.getFishFocuseNode()?.worldPosition ?? null;
  }

  reciveLockingFishShowPoint({ fishId, chairId }: { fishId: number; chairId: number }): void {
    this.createLockingCirle(fishId, chairId);
  }

  notifyLockFishStop(chairId: number): void {
    this.removeLockingCirle(chairId);
  }

  reciveMissileCreateCircle({ skillId, fishType }: { skillId: number; fishType: number }): void {
    if (fishType !== this.fishType) return;
    this.createMissileCircle();
    this.missileSkillId = skillId;
  }

  reciveMissileDeleteCircle(): void {
    this.removeMissileCirle();
  }

  /** Every fish hears of a lock, so the sight leaves the fish that had it. */
  createLockingCirle(fishId: number, chairId: number): void {
    if (fishId === this.fishId && this.inScreen) addLockSight(this, chairId);
    else this.removeLockingCirle(chairId);
  }

  removeLockingCirle(chairId: number): void {
    const sight = this.getFishFocuseNode()?.child(String(chairId));
    if (!sight) return;
    sight.destroy();
    this.isLocked = false;
  }

  createMissileCircle(): void {
    void addMissileSight(this);
  }

  removeMissileCirle(): void {
    this.getFishFocuseNode()?.child(_missileCircleTag)?.destroy();
  }

  // Hits

  /** Shows each hit, also on fish that never flash. */
  flinch(): void {
    this.flesh?.run(this.isBigBoss() ? ROCK : FLINCH);
  }

  runHitStatus(): void {
    this.tint.show(this.node);
    this.unschedule(this.resetHitStatus);
    this.scheduleOnce(this.resetHitStatus, this._hitTime);
  }

  resetHitStatus(): void {
    this.tint.fade();
  }

  notifyFishHit(kind: number): void {
    const skeleton = this.getComponent(Skeleton);
    const name = `fish${kind}hit`;
    if (kind === this.fishType && !this.isDie && skeleton?.hasAnimation(name)) skeleton.setAnimation(0, name);
  }

  // Death

  /** Caught, but its death is still to come. */
  pretreatmentDie(): void {
    if (this._isDestroy) return;
    this.isDie = true;
    this.setStopped(true);
  }

  playDieAnim(): void {
    if (!this._isDestroy) playDeathLook(this);
  }

  die(chairId: number): void {
    this.isDie = true;
    // A show may have hidden it, and what is hidden would never end its death.
    this.node.active = true;
    this.setStopped(true);
    this.tint.clear();
    playDeath(this);
    this.getComponent<FishBoss>('FishBoss')?.showCatch();
    if (this.isPlaySound) this.checkPlayPeopleSound(this.fishType, chairId);
  }

  /** The bomb and the red fish have shown their death before `die`. */
  checkSpecialFishType(kind: number): boolean {
    return kind === FISHNAMETYPE.ALLSCREENBOMFISH || RED_FISH.has(kind);
  }

  checkPlayPeopleSound(kind: number, chairId: number): void {
    if (chairId === GameUtil.userInfo.chairId) _fishDieTalkList[kind]?.();
  }

  showTurntable(chairId: number): void {
    const score = this.fishTurnTableScore;
    if (score > 0) events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, score, this.fishType, chairId);
  }

  showBossDieSkillScore(seconds = 3, offset: Point = { x: 0, y: 0 }): Promise<void> {
    return addBossScore(this, seconds, offset);
  }

  delayFish(seconds: number): void {
    this._isDestroy = true;
    const release = () => this.destroyNode();
    if (seconds > 0) this.node.run(act.sequence(act.delay(seconds), act.call(release)));
    else release();
  }

  removeFish(): void {
    this._isDestroy = this.isDie = true;
    this.destroyNode();
  }

  destroyNode(): void {
    fishPools.recycle(this.node);
    const { afterDeath } = this;
    this.afterDeath = null;
    afterDeath?.();
  }

  /** Calls when its death has been shown to the end, which some fish reach at once. */
  whenGone(call: () => void): void {
    if (this.isValid && this.node.parent) this.afterDeath = call;
    else call();
  }

  private setStopped(isStop: boolean): void {
    const { follower } = this;
    if (follower) follower.isStop = isStop;
  }

  private mayMirror(): boolean {
    return !GameUtil.globalDataInfo.rightOutFish.has(this.fishType);
  }
}
