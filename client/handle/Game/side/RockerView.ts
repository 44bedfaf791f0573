/*
 * Turns touches on a knob into fire events with an aim point. A press on the knob starts the fire,
 * slides by the same finger shift the aim sideways, and a release stops it and lets the knob
 * spring back. One finger holds the knob at a time, and no new press counts until the knob is
 * home.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { noteSeaTouch } from '@game/client/util/views/strayTaps';
import { act, bind, clamp, DESIGN, events, Node, type Point, type TouchEvent } from '@game/engine';

/**
 * Compared with the whole room name when the view loads; in these rooms the joystick starts hidden
 * even if the player has it on.
 */
const ROOMS_WITHOUT = ['青', '天'];
/** Kept free at each end of the bar. */
const _boundaryValue = 10;
/** How far the aim moves for each unit of the finger. */
const _scalPosV = 7.8;
const STRAIGHT_AHEAD: Point = { x: DESIGN.width / 2, y: 200 };
const SPRING_SECONDS = 0.2;

/** The joystick: holding its knob fires, and sliding it sweeps the aim. Touches beside the knob reach the sea. */
export class RockerView extends ResourceKeepComponent {
  p_pointNode = bind(Node);
  p_barNode = bind(Node);

  private _isPress = false;
  /** The finger that has pressed the knob last. */
  private finger = 0;
  private _maxMoveLx = 0;
  private _maxMoveRx = 0;
  private _firePos = STRAIGHT_AHEAD;
  private _initPointPos: Point = { x: 0, y: 0 };
  /**
   * False while the knob springs back, which bars a new press and a second spring.
   */
  private _unLock = true;
  private _bankRuptcy = false;

  override onLoad(): void {
    events.on(ConstantVals.CORONA, isOn => (this.node.active = isOn), this);
    events.on(ConstantVals.NOTIFY_BANKRUPTCY, isBankrupt => (this._bankRuptcy = isBankrupt), this);
    this.node.active = LocalDataManager.Corona && !ROOMS_WITHOUT.includes(GameUtil._gameRoomName ?? '');
  }

  override start(): void {
    const { x, y } = this.p_pointNode;
    // A bar 300 wide gives a reach of 150 - 10 = 140, so a knob that rests at x = 0 travels from
    // -140 to 140.
    const reach = this.p_barNode.width / 2 - _boundaryValue;
    this._initPointPos = { x, y };
    this._maxMoveLx = x - reach;
    this._maxMoveRx = x + reach;
    this.node.swallowsTouches = false;
    this.node.on('touchStart', this.press, this);
    this.node.on('touchMove', this.slide, this);
    this.node.on('touchEnd', this.lift, this);
    this.node.on('touchCancel', this.release, this);
  }

  private press({ id, point }: TouchEvent): void {
    const { x, y } = this.node.fromWorld(point);
    const { width, height } = this.p_pointNode;
    // While the knob springs back, the player may reach for where it is going.
    const isOnKnob = [this.p_pointNode, this._initPointPos].some(
      knob => Math.abs(x - knob.x) <= width / 2 && Math.abs(y - knob.y) <= height / 2,
    );
    // Decided anew at each touch: one on the knob is kept from the sea, even if it can't start the
    // fire, and one beside it goes through.
    this.node.swallowsTouches = isOnKnob;
    if (!isOnKnob || !this._unLock || this._isPress) return;
    this._isPress = true;
    this.finger = id;
    this.fire();
  }

  private isHeldBy({ id }: TouchEvent): boolean {
    return this._isPress && id === this.finger;
  }

  private slide(touch: TouchEvent): void {
    const { point, delta } = touch;
    // Other fingers, a bankrupt player and touches below the lowest firing height move neither
    // knob nor aim.
    if (!this.isHeldBy(touch) || this._bankRuptcy || point.y < ConstantVals.CANNONTOUCHPOSYMIM) return;
    this.p_pointNode.x = clamp(this.node.fromWorld(point).x, this._maxMoveLx, this._maxMoveRx);
    // The aim follows the finger's step and not the knob: 10 units to the right move it by 78,
    // even when the knob is already stopped at the end of its bar. The height stays as it is.
    this._firePos = { x: this._firePos.x + delta.x * _scalPosV, y: this._firePos.y };
    this.fire();
  }

  private fire(): void {
    noteSeaTouch();
    events.emit(ConstantVals.CONTINUOUSFIRE, { ...this._firePos, finger: this.finger, normalFire: true });
  }

  private lift(touch: TouchEvent): void {
    // Asked before the release, which clears the press and would make the answer false.
    const wasHeld = this.isHeldBy(touch);
    this.release(touch);
    // The aim is still the last one here, because springBack resets it only after its animation.
    if (wasHeld) events.emit(ConstantVals.GAME_CUSTOM_TOUCH_END, { ...this._firePos });
  }

  private release(touch: TouchEvent): void {
    noteSeaTouch();
    // Sent for every finger that lifts, also one that never held the knob, with that finger's own
    // id. The check below then keeps the knob with the finger that holds it.
    events.emit(ConstantVals.STOPFIRE, { ...this._firePos, finger: touch.id });
    if (this._isPress && !this.isHeldBy(touch)) return;
    this._isPress = false;
    this.node.swallowsTouches = false;
    if (this._unLock) void this.springBack();
  }

  private async springBack(): Promise<void> {
    this._unLock = false;
    await this.p_pointNode.perform(act.moveTo(SPRING_SECONDS, this._initPointPos));
    this._unLock = true;
    // Only now does the aim return to the middle, so the next press starts from there and not from
    // where the last sweep ended.
    this._firePos = STRAIGHT_AHEAD;
  }
}
