import { ConstantVals } from '@game/client/util/ConstantVals';
import type { Circle } from './Circle';

const BULLET_RADII = Object.values(ConstantVals.BulletRadius);

/** The circles by which a fish is hit, with every square root taken in advance. */
export class FishBox {
  /** By bullet radius: the squared distance beyond which no circle is touched. Empty if the circles move. */
  maxDistance: Record<number, number> = {};

  constructor(
    readonly fishName: string,
    public circles: Circle[],
  ) {
    const reach = Math.max(0, ...circles.map(({ x, y, r }) => Math.hypot(x, y) + r));
    for (const radius of BULLET_RADII) {
      this.maxDistance[radius] = (reach + radius) ** 2;
      for (const circle of circles) circle.plusBulletRadiusThenSquare[radius] = (circle.r + radius) ** 2;
    }
  }

  setCirclePosition(index: number, x: number, y: number): void {
    const circle = this.circles[index];
    if (!circle) return;
    circle.x = x;
    circle.y = y;
  }
}
