import { autoFireNeedsCard } from '@game/client/util/autoFireNeedsCard';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { events, type Toggle } from '@game/engine';

export function mayAutoFire(): boolean {
  return !autoFireNeedsCard() || (services.GameAutoFireProp?.isAllowAutoFire() ?? false);
}

/** The state behind an auto-fire toggle. Two children of the toggle show it; its own tick plays no part. */
export class AutoFireSwitch {
  /** Auto fire is off. */
  _autoFireOver = true;
  /** The player himself wants automatic fire. The lock-on skill clears it, and reads it when its lock ends. */
  _isLockingCancle = false;
  /** Automatic fire is off only until `resume`, unless another feature starts or stops it meanwhile. */
  private isResting = false;

  constructor(private readonly owner: { autoFishToggle: Toggle }) {}

  /** On, or about to be so again. */
  get isOn(): boolean {
    return !this._autoFireOver || this.isResting;
  }

  /** Ends all fire for whatever needs the cannon for a moment, and then calls `resume`. */
  rest(): void {
    const { isOn } = this;
    events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: false });
    events.emit(ConstantVals.STOPFIRE, { isAutoFire: false });
    this.isResting = isOn;
  }

  resume(): void {
    if (this.isResting) events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: true });
  }

  operationAuthFishToggle(isOn: boolean): void {
    this.isResting = false;
    const { node } = this.owner.autoFishToggle;
    this._autoFireOver = !isOn;
    node.get('Backgrounda').active = isOn;
    node.get('checkmarka').active = !isOn;
  }

  /** Flips the switch and tells the seat. False when the player may not, and is offered the month card instead. */
  checkAutoFishToggle(): boolean {
    const isAllowed = mayAutoFire();
    const isAutoFire = isAllowed && this._autoFireOver;
    this.operationAuthFishToggle(isAutoFire);
    if (!isAllowed) void PopLayerManger.popView(ViewConstantVals.MONTHCARD);
    if (isAutoFire) events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire });
    // Also while a wave or a missile bans the fire.
    else events.emit(ConstantVals.STOPFIRE, { isAutoFire, isLocking: true });
    return isAllowed;
  }

  /** A new seat, as after a lost line, goes on where the last one stopped. */
  instructSeat(): void {
    if (!this._autoFireOver) events.emit(ConstantVals.CONTINUOUSFIRE, { isAutoFire: true });
  }

  /** Follows the auto fire that others start or end. Fire under a finger is none of its business. */
  continuousFire({ isAutoFire = false, normalFire = false } = {}): void {
    if (!normalFire) this.operationAuthFishToggle(isAutoFire);
  }
}
