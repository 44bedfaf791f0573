/*
 * Turns touches into the aim of a skill and sends that aim off as an event. The cannon type in the
 * view's data decides which guide is visible and which touch handler is registered; any other type
 * gets neither. One touch is enough for the angle, while the points are gathered until there are
 * three. Both ways end in close(), which also blocks further touches.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { getCannoHdAngl } from '@game/client/util/math/geometry';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, events, Node, type Point, type TouchEvent } from '@game/engine';
import { _allCannonType } from '../cannon/skinPaths';
import { ownChair } from '../skill/skillPushes';
import { SKILL_FOLDER } from './CannonSkillData';

const { LGJJ, LSZG } = _allCannonType;
/**
 * Touches lower than this are ignored when aiming the beam; 40 itself counts.
 */
const _CANNONTOUCHPOSYMIM = 40;
const POINTS = 3;

/** The aiming view: it takes the beam's direction, or the lightning's three points. */
export class ShieldSkillLayerScript extends ResourceKeepComponent {
  miaoZhun = bind(Node);
  selectPos = bind(Node);

  /**
   * Turned off at the first sending, so that a touch arriving while the view closes can't send the
   * skill twice.
   */
  private _needTouch = true;
  /**
   * Kept in world coordinates, in the order of the touches.
   */
  private readonly _touchPos: Point[] = [];

  override onLoad(): void {
    const cannonType = PopDataLayer.of(this, ViewConstantVals.SHIELDSKILLLAYER).data?.cannonType;
    this.miaoZhun.active = cannonType === LGJJ;
    this.selectPos.active = cannonType === LSZG;
    if (cannonType === LGJJ) this.node.on('touchStart', this.takeAngle, this);
    if (cannonType === LSZG) this.node.on('touchEnd', this.takePoint, this);
  }

  private takeAngle({ point: { x, y } }: TouchEvent): void {
    if (!this._needTouch || y < _CANNONTOUCHPOSYMIM) return;
    // The angle is measured from the middle of the bottom edge, 24 units up, and not from the node
    // of the cannon.
    const angle = getCannoHdAngl({ x: ConstantVals.SCREENWIDTH / 2, y: 24 }, { x, y }, true);
    events.emit(ConstantVals.PAOTAI_SEND_USE_SKILL, { cannonType: LGJJ, angle });
    events.emit(ConstantVals.CALL_CANNON_ROTATION, { point: { x, y }, chairId: ownChair() });
    this.close();
  }

  private takePoint({ point: { x, y } }: TouchEvent): void {
    if (!this._needTouch) return;
    // The marker needs the node's own coordinates, while the list below keeps the world point.
    void this.spawn(`${SKILL_FOLDER}leishenzhiguang/miaozhun_loop`, { at: this.node.fromWorld({ x, y }) });
    // push returns the new length: the first and second touch give 1 and 2 and stop here, the
    // third gives 3 and sends.
    if (this._touchPos.push({ x, y }) < POINTS) return;
    events.emit(ConstantVals.PAOTAI_SEND_USE_SKILL, { cannonType: LSZG, pos: this._touchPos });
    this.close();
  }

  private close(): void {
    this._needTouch = false;
    closeViews(ViewConstantVals.SHIELDSKILLLAYER);
  }
}
