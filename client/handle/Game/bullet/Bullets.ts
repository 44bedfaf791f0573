import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { MathUtil } from '@game/client/util/MathUtil';
import { act, bind, bindOptional, DESIGN, Node, type Point, Sprite } from '@game/engine';
import { NO_LOCK } from '../catch/hitTests';
import { addCircleMarker } from '../fish/collision/circleMarker';
import { BulletCollisionType } from '../fish/collision/CollisionData';
import { layers } from '../layers';
import { bulletPicture } from './looks';

const TURN = 2 * Math.PI;
const SPINNING_KIND = 11;
const SPIN = act.forever(act.rotateBy(0.25, -360));
/** By how much a bullet grows with each shot more that it costs and counts for. */
const GROWTH = 0.3;

/** One bullet. It flies in straight legs, from border to border or after a locked fish, until its layer takes it. */
export class Bullets extends ResourceKeepComponent {
  bullet = bind(Sprite);
  /** Glows in a bullet that is stronger than usual. */
  core = bindOptional(Node);

  /** The heading of the next free leg, clockwise from the right. */
  radian = 0.3;
  speed = 1000;
  /** Where the next leg starts. */
  lastStart: Point = { x: 100, y: 100 };
  cannonType = 0;
  cannonLevel = 0;
  bulletId = 0;
  chairId = -1;
  /** Fixed at the shot, because a player who reconnects may get the other chair while the bullet flies. */
  isMine = false;
  /** The bullet is a robot's, and this client reports its hits. */
  isAndroid = false;
  lockFishId = NO_LOCK;
  bulletRadius = 0;
  /** As how many shots it costs and counts. */
  power = 1;
  bulletCollisionType: BulletCollisionType = BulletCollisionType.Default;
  /** The bullet's hit is handed to the wing, not sent to the server. */
  assistBullet = false;

  protected _screen_left = 0;
  protected _screen_width = DESIGN.width;
  protected _screen_height = DESIGN.height;
  private _cannonStage = 1;

  get cannonStage(): number {
    return this._cannonStage;
  }

  set cannonStage(stage: number) {
    if (stage === this._cannonStage) return;
    this._cannonStage = stage;
    this.setSpriteFrame();
  }

  override onLoad(): void {
    if (ConstantVals.DISPLAYFISHBOX) addCircleMarker(this, { r: this.bulletRadius });
    this.setSpriteFrame();
  }

  init(): void {
    this.node.position = this.lastStart;
    this.node.stopAllActions();
    this.node.scale = 1 + GROWTH * (this.power - 1);
    if (this.core) this.core.active = this.power > 1;
    this.run();
    if (this.cannonType === SPINNING_KIND) this.node.run(SPIN);
  }

  /** Starts the next leg. */
  run(): void {
    const from = this.lastStart;
    const end = this.chasePoint() ?? this.getTargetPoint(from, this.radian);
    this.lastStart = end;
    this.node.angle = -(MathUtil.getCannoHdAngl(from, end, true) + ConstantVals.BULLETANGLOFFSET);
    const flight = act.moveTo(MathUtil.getCLength(from, end) / this.speed, end);
    this.node.run(
      act.sequence(
        flight,
        act.call(() => this.run()),
      ),
    );
  }

  /** Where a flight meets the border. `radian` becomes the heading after the bounce. */
  getTargetPoint(from: Point, heading: number): Point {
    const reflected = [heading];
    const withinTurn = ((heading % TURN) + TURN) % TURN;
    const { _screen_left: left, _screen_width: right, _screen_height: top } = this;
    const end = MathUtil.getBulletTargetPoint(
      { x: from.x - left, y: from.y },
      withinTurn,
      reflected,
      right - left,
      top,
      0,
    );
    [this.radian] = reflected;
    return { x: end.x + left, y: end.y };
  }

  getPostion(): Point {
    return this.node.position;
  }

  setSpriteFrame(): void {
    const picture = bulletPicture(this);
    if (picture) void this.loadSpriteFrame(picture, this.bullet);
  }

  /** Nothing once the locked fish is gone. Before a fish that offers no point the bullet waits. */
  private chasePoint(): Point | null {
    const fish = this.lockFishId === NO_LOCK ? null : layers.fish()?.getFishForFishId(this.lockFishId);
    if (!fish || fish.isDie || !fish.inScreen) return null;
    return fish.getLockFishPosition() ?? this.lastStart;
  }
}
