import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock } from '@game/engine';
import type { SeatBase } from '../SeatBase';
import type { FireBan, FireOrder, FireSpeedNotice, ForChair } from '../seatEvents';

/** Decides when the seat fires: the finger, auto fire, the pace and the bans. */
export class SeatTrigger {
  private _fireTimeNormal = 200;
  private _lastFireTime = 0;
  private _isFire = false;
  private _autoFire = false;
  /** A finger came down, and no frame has seen it yet. */
  private isFreshTouch = false;
  /** Each feature bans under its own name, and so lifts no other's ban. */
  private readonly bans = new Set<string>();

  constructor(private readonly seat: SeatBase) {}

  get isBanned(): boolean {
    return this.bans.size > 0;
  }

  listen(): void {
    const { seat } = this;
    seat.hearChair(ConstantVals.CALL_SET_CANNON_FIRE_BAN, (ban: FireBan) => this.setCannonFireBan(ban));
    seat.hearChair(ConstantVals.CALL_CHANGE_FIRE_SPEED, (notice: FireSpeedNotice & ForChair) =>
      this.callChangeFireSpeed(notice),
    );
    if (seat.bIsTop) return;
    seat.hear(ConstantVals.CONTINUOUSFIRE, (order: FireOrder = {}) => this.continuousFire(order));
    seat.hear(ConstantVals.STOPFIRE, (order: FireOrder = {}) => this.stopFireEvent(order));
  }

  initFire(): void {
    this._lastFireTime = clock.now();
  }

  update(): void {
    const { seat } = this;
    this.isFreshTouch = false;
    if (!this._isFire && !this._autoFire) return;
    if (!seat.isLoadOver || !seat.mpCannon || GameUtil.globalDataInfo.bFishArrayIng) return;
    if (!this.isBanned && clock.now() - this._lastFireTime >= this._fireTimeNormal) this.attempt();
    seat.aim.setCannonRotation(seat.aim.target);
  }

  /** Auto fire outlasts a ban, unless it is a lock skill that stops it. */
  stopFire(stopsAuto: boolean, isLocking = false): void {
    this._isFire = false;
    if (stopsAuto && (!this.isBanned || isLocking)) this._autoFire = false;
  }

  setCannonFireBan({ status, name = ConstantVals.BANFIRENAME.normal }: Omit<FireBan, 'chairId'>): void {
    if (status) this.bans.add(name);
    else this.bans.delete(name);
  }

  resetCannonFireBanState(): void {
    this.bans.clear();
  }

  callChangeFireSpeed(notice: FireSpeedNotice): void {
    this._fireTimeNormal = this.seat.fireInterval(notice);
  }

  /** A refused attempt uses up its interval too. Nothing is paid for a shot that no layer could draw. */
  private attempt(): void {
    const { seat } = this;
    const bullets = seat.shot.bulletLayer;
    this.initFire();
    if (bullets && !bullets.bulletCountMaxStatus() && seat.purse.checkScore()) seat.fire(seat.aim.target);
  }

  private continuousFire(order: FireOrder): void {
    this.seat.aim.follow(order);
    if (order.isAutoFire) this._autoFire = true;
    this._isFire = true;
    this.isFreshTouch = Boolean(order.normalFire);
  }

  private stopFireEvent({ isAutoFire, isLocking }: FireOrder): void {
    const stopsAuto = isAutoFire !== undefined;
    // A tap may begin and end between two frames.
    if (this.isFreshTouch && !stopsAuto) this.update();
    this.stopFire(stopsAuto, isLocking);
  }
}
