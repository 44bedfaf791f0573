import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { DESIGN, type Point, type Size } from '@game/engine';
import { angleToHd, hdToAngle, pMul, pointMultiplyForNumber } from './math/geometry';

/** Moves its node in a straight line and bounces it off the sides of a rectangle, top first in its direction of travel. */
export class ReflectUtil extends ResourceKeepComponent {
  private velocity: Point | null = null;
  /** The box within the parent, from its origin. */
  private area: Size = DESIGN;
  private turnsNode = true;
  private onBounce?: () => void;

  override onLoad(): void {
    this.enabled = this.velocity !== null;
  }

  /** The angle counts counter-clockwise from the right, in degrees. */
  startReflect(angle: number, speed: number, area = this.area): void {
    this.area = area;
    this.velocity = pMul(angleToHd(angle), speed);
    this.enabled = true;
  }

  stopReflect(): void {
    this.enabled = false;
  }

  setSpeed(factor: number): void {
    if (this.velocity) this.velocity = pointMultiplyForNumber(this.velocity, factor);
  }

  stopRefreshAngle(): void {
    this.turnsNode = false;
  }

  setAngle(): void {
    if (!this.turnsNode || !this.velocity) return;
    const heading = hdToAngle(Math.atan2(this.velocity.y, this.velocity.x));
    this.node.angle = (heading >= 180 ? -180 : heading) - 90;
  }

  setBoundaryCallBack(onBounce: () => void): void {
    this.onBounce = onBounce;
  }

  override update(dt: number): void {
    if (!this.velocity) return;
    if (this.turnBack(this.velocity)) {
      this.setAngle();
      this.onBounce?.();
    }
    this.node.setPosition(this.node.x + this.velocity.x * dt, this.node.y + this.velocity.y * dt);
  }

  /** Turns the velocity back from one side that the node has crossed; false while it is inside. */
  private turnBack(velocity: Point): boolean {
    const { x, y } = this.node;
    if (x < 0) velocity.x = Math.abs(velocity.x);
    else if (x > this.area.width) velocity.x = -Math.abs(velocity.x);
    else if (y < 0) velocity.y = Math.abs(velocity.y);
    else if (y > this.area.height) velocity.y = -Math.abs(velocity.y);
    else return false;
    return true;
  }
}
