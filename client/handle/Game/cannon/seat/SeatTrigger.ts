import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, stage } from '@game/engine';
import type { SeatBase } from '../SeatBase';
import type { FireBan, FireOrder, FireSpeedNotice } from '../seatEvents';

/** The bans of plays, which end by themselves. */
const PLAYS = [ConstantVals.BANFIRENAME.specialPlay, ConstantVals.BANFIRENAME.dragonTreasureLayer];

/** Decides when the seat fires: the finger, auto fire, the pace and the bans. */
export class SeatTrigger {
  /** Some ban is on. */
  _banFire = false;

  private _fireTimeNormal = 200;
  /** A quick bullet and a slow-down may run side by side, and each notice tells of one of them. */
  private pace: FireSpeedNotice = {};
  private _lastFireTime = 0;
  private _isFire = false;
  private _autoFire = false;
  /** A finger came down, and no frame has seen it yet. */
  private isFreshTouch = false;
  /** The last order of each finger that is down. */
  private readonly fingers = new Map<number, FireOrder>();
  /** Each feature bans under its own name, and so lifts no other's ban. */
  private readonly _banFireMap = new Map<string, boolean>();

  constructor(private readonly seat: SeatBase) {}

  /** A play has the seat. */
  get isHeld(): boolean {
    return PLAYS.some(name => this._banFireMap.get(name) === true);
  }

  listen(): void {
    const { seat } = this;
    seat.hearChair(ConstantVals.CALL_SET_CANNON_FIRE_BAN, seat.setCannonFireBan);
    seat.hearChair(ConstantVals.CALL_CHANGE_FIRE_SPEED, this.callChangeFireSpeed, this);
    if (seat.bIsTop) return;
    seat.hear(ConstantVals.CONTINUOUSFIRE, this.continuousFire, this);
    seat.hear(ConstantVals.STOPFIRE, this.stopFireEvent, this);
  }

  initFire(): void {
    this._lastFireTime = clock.elapsed();
  }

  update(): void {
    const { seat } = this;
    this.isFreshTouch = false;
    if (!this._isFire && !this._autoFire) return;
    if (!seat.isLoadOver || !seat.mpCannon || GameUtil.globalDataInfo.bFishArrayIng) return;
    if (!this._banFire && clock.elapsed() - this._lastFireTime >= this._fireTimeNormal) this.attempt();
    seat.setCannonRotation(seat.aim._touchPosition);
  }

  /** Auto fire outlasts a ban, unless a lock skill or the player's own switch stops it. */
  stopFire(stopsAuto: boolean, isLocking = false): void {
    this._isFire = false;
    if (stopsAuto && (!this._banFire || isLocking)) this._autoFire = false;
  }

  /** Fires at the last aim, without a finger. */
  setAutoFire(isOn: boolean): void {
    this._autoFire = isOn;
  }

  setCannonFireBan({ status, name = ConstantVals.BANFIRENAME.normal }: FireBan): void {
    this._banFireMap.set(name, status);
    this._banFire = [...this._banFireMap.values()].includes(true);
  }

  resetCannonFireBanState(): void {
    this._banFireMap.clear();
    this._banFire = false;
  }

  callChangeFireSpeed(notice: FireSpeedNotice): void {
    this.pace = { ...this.pace, ...notice };
    this._fireTimeNormal = this.seat.fireInterval(this.pace);
  }

  /** A refused attempt uses up its interval too. Nothing is paid for a shot that no layer could draw. */
  private attempt(): void {
    const { seat } = this;
    const bullets = seat.shot.m_pBullet;
    // A shot waits for its frame. The next makes up for that, or a few per cent more speed would change nothing.
    const frameMs = 1000 / stage.frameRate;
    this._lastFireTime = Math.max(this._lastFireTime + this._fireTimeNormal, clock.elapsed() - frameMs);
    if (bullets && !bullets.bulletCountMaxStatus() && seat.checkScore()) seat.fire(seat.aim._touchPosition);
  }

  private continuousFire(order: FireOrder = {}): void {
    this.seat.aim.follow(order);
    // The auto-fire switch heeds the same event, and must not show "off" while the cannon fires on after a ban.
    this._autoFire = order.isAutoFire ?? this._autoFire;
    this._isFire = true;
    this.isFreshTouch = Boolean(order.normalFire);
    if (order.finger !== undefined) this.fingers.set(order.finger, order);
  }

  private stopFireEvent({ isAutoFire, isLocking, finger }: FireOrder = {}): void {
    const stopsAuto = isAutoFire !== undefined;
    // A tap may begin and end between two frames.
    if (this.isFreshTouch && !stopsAuto) this.update();
    const other = finger === undefined ? undefined : this.lift(finger);
    if (other) this.seat.aim.follow(other);
    else this.seat.stopFire(stopsAuto, isLocking);
  }

  /** Gives the order of one that is still down. */
  private lift(finger: number): FireOrder | undefined {
    this.fingers.delete(finger);
    return [...this.fingers.values()].at(-1);
  }
}
