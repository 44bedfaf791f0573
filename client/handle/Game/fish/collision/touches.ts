import { COSINES, SINES } from '@game/client/util/math/geometry';
import type { Point } from '@game/engine';
import type { Circle } from './Circle';

/** Where a fish's circles are. A class of its own, so that its numbers are written in place and not boxed. */
export class FishPose {
  x = NaN;
  y = NaN;
  angle = NaN;
  fishBoxCircle: readonly Circle[] = [];
}

/** Whether a bullet touches one of the circles, mirrored and turned with their fish. A node's scale doesn't count. */
export function touches(
  circles: readonly Circle[],
  pose: FishPose,
  isMirrored: boolean,
  bullet: Point,
  bulletRadius: number,
): boolean {
  const index = ((Math.round(pose.angle) | 0) % 360) + 360;
  const sin = SINES[index];
  const cos = COSINES[index];
  for (let i = 0; i < circles.length; i++) {
    const circle = circles[i];
    const y = isMirrored ? -circle.y : circle.y;
    const dx = circle.x * cos - y * sin + pose.x - bullet.x;
    const dy = circle.x * sin + y * cos + pose.y - bullet.y;
    if (dx * dx + dy * dy <= circle.plusBulletRadiusThenSquare[bulletRadius]) return true;
  }
  return false;
}
