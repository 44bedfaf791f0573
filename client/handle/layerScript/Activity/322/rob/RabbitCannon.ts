/*
 * Turns a cannon towards the last touched point and, while a finger is down, hands bullets to its
 * context no faster than one per 200 ms. continuousFire stores the point and runs update at once;
 * the following frames repeat that until stopFireEvent. setContext has to come first, since a shot
 * without a context adds no bullet.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { getCannoHdAngl } from '@game/client/util/math/geometry';
import { bind, clock, distance, lerp, type Point, Skeleton } from '@game/engine';
import { RabbitRobSceneData } from './RabbitSceneData';

interface Magazine {
  addBullet(start: Point, aim: Point): void;
}

/** Milliseconds between two shots. */
const _fireTimeNormal = 200;
const BARREL_LENGTH = 120;

/** Follows the finger, and fires while it is down. */
export class RabbitCannon extends ResourceKeepComponent {
  m_pCannon = bind(Skeleton);

  private context?: Magazine;
  private _isFire = false;
  private _lastFireTime = 0;
  private _touchPosition: Point = { x: 570, y: 320 };

  setContext(context: Magazine): void {
    this.context = context;
  }

  /** A tap that ends before the next frame fires too. */
  continuousFire(aim: Point): void {
    this._touchPosition = aim;
    this._isFire = true;
    this.update();
  }

  stopFireEvent(): void {
    this._isFire = false;
  }

  override update(): void {
    this.node.angle = -90 - getCannoHdAngl(this.node.position, this._touchPosition, true);
    if (this._isFire && this.canFire()) this.fire();
  }

  canFire(): boolean {
    return clock.elapsed() - this._lastFireTime >= _fireTimeNormal && RabbitRobSceneData.data.bulletCount > 0;
  }

  fire(): void {
    const [pivot, aim] = [this.node.position, this._touchPosition];
    // With the aim 480 away from the pivot the share is 0.25, so the bullet starts 120 along the
    // line, at the mouth of the barrel.
    const share = BARREL_LENGTH / distance(pivot, aim);
    this._lastFireTime = clock.elapsed();
    this.context?.addBullet({ x: lerp(pivot.x, aim.x, share), y: lerp(pivot.y, aim.y, share) }, aim);
    this.m_pCannon.setAnimation(0, 'fire');
    this.m_pCannon.addAnimation(0, 'stanby', true);
  }
}
