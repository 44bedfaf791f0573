export const BRUSH_RADIUS = 35;

/** Along the dragon that is painted, from its tail, in the world's space. */
export const CHECK_POINTS: readonly (readonly [x: number, y: number])[] = [
  [348, 426],
  [403, 394],
  [409, 343],
  [354, 286],
  [377, 220],
  [476, 298],
  [543, 333],
  [582, 280],
  [592, 215],
  [686, 280],
  [786, 228],
  [798, 389],
  [833, 406],
  [872, 437],
];

/**
 * The middle of the body. A point is met by touches at its lower left, up to `BRUSH_RADIUS` away, so the body runs amid
 * these. A finger that follows it meets all points, even a little to either side.
 */
export const SPINE = CHECK_POINTS.map(([x, y]) => [x - BRUSH_RADIUS / 2, y - BRUSH_RADIUS / 2] as const);
