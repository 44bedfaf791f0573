import { MathUtil } from '@game/client/util/MathUtil';
import type { Point } from '@game/engine';

/** Enough to hide a fish on the widest screen. */
const OUT_OF_SIGHT = 220;

/**
 * Where a fish that heads `degrees` clockwise has left the room. The margin moves only the right and the top border,
 * so the fish swims on from there rather than vanish in plain view.
 */
export function exitPoint(from: Point, degrees: number, margin: number): Point {
  const radians = MathUtil.angleToHd(((degrees % 360) + 360) % 360);
  return MathUtil.getCirclePoint(MathUtil.getTargetPoint(from, radians, margin), OUT_OF_SIGHT, -radians);
}
