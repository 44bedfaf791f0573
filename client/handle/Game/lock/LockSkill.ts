import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import type {
  GameServerFishLockingFishOtherResp as OtherLock,
  GameServerFishLockingFishResp as LockReply,
} from '@game/common/proto';
import { clock, distance, events, log, type Point } from '@game/engine';
import { mayAutoFire } from '../btn/AutoFireSwitch';
import { isActivityFish } from '../catch/targets';
import type { Fish } from '../fish/Fish';
import { layers } from '../layers';
import type { FireOrder } from '../cannon/seatEvents';
import { chairOf, followSkills, ownChair } from '../skill/skillPushes';

const NO_FISH = -1;
/** How long the search waits for a reply, and after a refusal. */
const PATIENCE_MS = { reply: 1000, refusal: 500 };

/** The line from a cannon to its locked fish. The heading is in radians, and never points behind the seat. */
export interface Sightline {
  from: Point;
  to: Point;
  heading: number;
  length: number;
}

/** A fish with the id that it had when it was locked: fish are pooled. */
class Target {
  readonly id: number;

  constructor(readonly fish: Fish) {
    this.id = fish.fishId;
  }

  get isActive(): boolean {
    return this.fish.isStill(this.id) && isActivityFish(this.fish);
  }

  /** Shots hit a marked fish only at its lock point. */
  mark(isLocked: boolean): void {
    if (this.fish.isStill(this.id)) this.fish.isLocked = isLocked;
  }
}

function stopAutoFire(): void {
  events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: false });
  events.emit(ConstantVals.STOPFIRE, { isAutoFire: false, isLocking: true });
}

/**
 * Makes a seat's cannon follow one fish. For the own seat it picks the fish and fires by itself; for the other it
 * shows what the server tells. The lock-on skill and the laser are its two looks.
 */
export abstract class LockSkill extends WebsocketComponent {
  protected abstract readonly skillIds: readonly number[];
  protected abstract readonly otherLockCommand: number;
  /** With one, only the locks of this kind are taken. */
  protected readonly lockType?: number;

  protected _isMyLocking = false;
  protected _isOtherLocking = false;
  private myTarget: Target | null = null;
  private _otherLockFish: Target | null = null;
  /** The last locked fish, which the search tries first, also in the next use. */
  private _locakMyLastFish: Target | null = null;
  private isResting = false;
  private _isSkillOver = true;
  /** No fish was found yet, so there is no fire to stop. */
  private _isNotShoot = true;
  private searchesAgainAt = 0;

  /** False while there is nothing to draw with; the cannon isn't turned then. */
  protected abstract draw(isOwn: boolean, line: Sightline): boolean;
  protected abstract hide(isOwn: boolean): void;
  protected onBegin(_isOwn: boolean): void {}
  protected onLocked(_chairId: number, _fishId: number): void {}
  protected onEndPush(_isOwn: boolean): void {}

  override onLoad(): void {
    followSkills(this, this.skillIds, {
      begin: isOwn => this.reciveBeginSkill(isOwn),
      end: isOwn => this.reciveEndSkill(isOwn),
      stop: () => this.notifyStopSkill(),
    });
    this.listen(CmdCode.GAMESERVER_FISHLOCKFISH, buildProto.GameServerFishLockingFishResp, this.reciveFishLockingFish);
    this.listen(this.otherLockCommand, buildProto.GameServerFishLockingFishOtherResp, this.reciveOtherFishLockingFish);
    events.on(ConstantVals.GAME_CUSTOM_TOUCH_END, this.notifyTouchBegin, this);
    events.on(ConstantVals.SKILL_CLEAR_OTHER_LOCKING, this.notifyClearOtherLocking, this);
    events.on(ConstantVals.SKILL_CLEAR_LOCKING_ALL, this.notifyClearLockingAll, this);
    events.on(ConstantVals.NOTIFY_BANKRUPTCY, this.rest, this);
    events.on(ConstantVals.CONTINUOUSFIRE, this.notifyContinuousFire, this);
  }

  /** Each frame of a use of either seat. */
  private followAll(): void {
    if (this.isSeeking) this.updateMyLocking();
    if (this._isOtherLocking) this.updateOtherLocking();
    if (!this._isMyLocking && !this._isOtherLocking) this.unschedule(this.followAll);
  }

  private get _myLockFish(): Target | null {
    return this.myTarget;
  }

  /** A fish is marked for just as long as it is the target. */
  private set _myLockFish(target: Target | null) {
    this.myTarget?.mark(false);
    target?.mark(true);
    this.myTarget = target;
  }

  private get isSeeking(): boolean {
    return this._isMyLocking && !this.isResting;
  }

  /** Lets go of the fish while the seat rests. The own skill runs on, and looks for a fish again afterwards. */
  private rest(isResting: boolean): void {
    this.isResting = isResting;
    if (!isResting || !this._isMyLocking) return;
    this._myLockFish = null;
    this.freeSeat(true);
  }

  /** Asks the server for the lock. The old one holds until the reply. */
  protected lockFish(fishid: number): void {
    const fish = layers.fish()?.getFishForFishId(fishid);
    if (fish && isActivityFish(fish)) this.sendLockingFish(fishid);
  }

  private sendLockingFish(fishid: number): void {
    this.searchesAgainAt = clock.elapsed() + PATIENCE_MS.reply;
    const request = { fishid, islock: true, lockType: this.lockType };
    this.sendGameMsg(CmdCode.GAMESERVER_FISHLOCKFISH, buildProto.GameServerFishLockingFishReq, request);
  }

  /** Ends the skill for one seat. */
  protected unLockFish(isOwn: boolean): void {
    this.freeSeat(isOwn);
    if (isOwn) {
      this._isMyLocking = false;
      this._myLockFish = null;
      this.settleAutoFire();
    } else {
      this._isOtherLocking = false;
      this._otherLockFish = null;
    }
  }

  private reciveBeginSkill(isOwn: boolean): void {
    if (isOwn) {
      this._isMyLocking = true;
      this._isSkillOver = false;
      const buttons = layers.buttons();
      if (buttons) buttons.isLockingCancle = buttons.autoFire.isOn;
    } else this._isOtherLocking = true;
    this.schedule(this.followAll);
    this.onBegin(isOwn);
  }

  private reciveEndSkill(isOwn: boolean): void {
    this.unLockFish(isOwn);
    this.onEndPush(isOwn);
  }

  private notifyStopSkill(): void {
    this.unLockFish(true);
  }

  private notifyClearOtherLocking(): void {
    this.unLockFish(false);
  }

  private updateMyLocking(): void {
    const target = this._myLockFish;
    if (target?.isActive && target.fish.inScreen) return this.follow(true, target);
    this._myLockFish = null;
    this.switchToHighestFish();
    if (target) layers.buttons()?.autoFire.rest();
  }

  private switchToHighestFish(): void {
    const last = this._locakMyLastFish;
    const best = layers.fish()?.getSwitchToHighestFish(last?.isActive ? last.fish : null);
    if (best?.inScreen) {
      this._isNotShoot = false;
      if (clock.elapsed() >= this.searchesAgainAt) this.lockFish(best.fishId);
      return;
    }
    this.hide(true);
    if (!this._isNotShoot) layers.buttons()?.autoFire.rest();
  }

  private updateOtherLocking(): void {
    const target = this._otherLockFish;
    if (!target) return;
    if (target.isActive) return this.follow(false, target);
    this._otherLockFish = null;
    this.unLockFishDie(false);
  }

  private follow(isOwn: boolean, { fish }: Target): void {
    const chairId = chairOf(isOwn);
    const from = layers.cannons()?.getCannonPostionForChairId(chairId);
    if (!from) return;
    const to = fish.getLockFishPosition() ?? fish.getPostion();
    const heading = Math.abs(Math.atan2(to.y - from.y, to.x - from.x)) * (isOwn ? 1 : -1);
    if (!this.draw(isOwn, { from, to, heading, length: distance(from, to) })) return;
    events.emit(ConstantVals.CALL_CANNON_ROTATION, { point: to, chairId });
  }

  private notifyTouchBegin(point: Point): void {
    const target = this._myLockFish;
    const current = target?.isActive ? target.fish : null;
    const fish = this.isSeeking && layers.fish()?.lockingTouchHitTest(point, ownChair(), current);
    if (fish && fish !== current) this.lockFish(fish.fishId);
  }

  private isMyKind({ lockType }: { lockType: number }): boolean {
    return lockType === (this.lockType ?? lockType);
  }

  private reciveFishLockingFish(reply: LockReply): void {
    if (!this.isSeeking || !this.isMyKind(reply)) return;
    this.searchesAgainAt = reply.issucc ? 0 : clock.elapsed() + PATIENCE_MS.refusal;
    if (reply.issucc) return this.takeLock(reply.fishid);
    if (this._myLockFish) return;
    this._locakMyLastFish = null;
    this.unLockFishDie(true);
  }

  private takeLock(fishId: number): void {
    const chairId = ownChair();
    this.setLockFishId(chairId, fishId);
    this.onLocked(chairId, fishId);
    if (layers.buttons()?.autoFireOver ?? true) events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: true });
    const fish = layers.fish()?.getFishForFishId(fishId);
    this._myLockFish = fish ? new Target(fish) : null;
    if (!fish) return;
    this._locakMyLastFish = this._myLockFish;
    events.emit(ConstantVals.CALL_CHANGE_LOCKING_SKILL_STATUS, { status: true, chairId });
  }

  private reciveOtherFishLockingFish(push: OtherLock): void {
    if (!this._isOtherLocking || !push.iscanl || !this.isMyKind(push)) return;
    const chairId = chairOf(false);
    const fish = layers.fish()?.getFishForFishId(push.fishid);
    if (!fish) return this.unLockFishDie(false);
    this.hide(false);
    this._otherLockFish = new Target(fish);
    events.emit(ConstantVals.CALL_CHANGE_LOCKING_SKILL_STATUS, { status: true, chairId });
    this.setLockFishId(chairId, push.fishid, fish);
    this.onLocked(chairId, push.fishid);
  }

  /** The lock is lost or refused; the skill runs on. */
  private unLockFishDie(isOwn: boolean): void {
    this.freeSeat(isOwn);
    if (isOwn) events.emit(ConstantVals.LOCKING_FISH_DELETE_MISSILE_CIRCLE);
  }

  private freeSeat(isOwn: boolean): void {
    const chairId = chairOf(isOwn);
    this.hide(isOwn);
    events.emit(ConstantVals.CALL_CHANGE_LOCKING_SKILL_STATUS, { status: false, chairId });
    this.setLockFishId(chairId, NO_FISH);
  }

  private setLockFishId(chairId: number, lockFishId: number, fish?: Fish): void {
    log.info(`${this.lockType ?? ''}setLockFishId:`, lockFishId);
    events.emit(ConstantVals.CALL_SET_LOCK_FISH, { chairId, lockFishId, fish });
  }

  /** Automatic fire outlasts the skill only if the player chose it, and nobody but the skill has stopped it. */
  private settleAutoFire(): void {
    if (this.bStopAutoFish()) return stopAutoFire();
    const buttons = layers.buttons();
    if (this._isSkillOver || !buttons) return;
    if (buttons.isLockingCancle === buttons.autoFire.isOn) buttons.autoFire.resume();
    else stopAutoFire();
    buttons.isLockingCancle = false;
    this._isSkillOver = true;
  }

  private bStopAutoFish(): boolean {
    const isWelcomed = MySdk.ins.getIsQzone() && GameUtil.globalDataInfo.accountFirstLoing;
    return !isWelcomed && !mayAutoFire();
  }

  /**
   * A feature that ends the automatic fire ends the skill, too, unless it locks anew. The player's own switch doesn't.
   */
  private notifyContinuousFire({ isAutoFire }: FireOrder = {}): void {
    if (isAutoFire === false) this._myLockFish = null;
  }

  private notifyClearLockingAll(): void {
    for (const isOwn of [true, false]) this.hide(isOwn);
    this._isNotShoot = true;
  }
}
