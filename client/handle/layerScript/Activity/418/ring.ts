import type { Point } from '@game/engine';

/** The cells of the ring, clockwise from the right part of its top edge, around the board's middle. */
export const Act418RoadPosArray: readonly Point[] = [
  { x: 221, y: 219 },
  { x: 310, y: 219 },
  ...[170, 85, 0, -85, -170].map(y => ({ x: 377, y })),
  ...[310, 223, 135, 48, -40, -129, -217, -304].map(x => ({ x, y: -217 })),
  ...[-170, -85, 0, 85, 170].map(y => ({ x: -372, y })),
  { x: -305, y: 219 },
  { x: -215, y: 219 },
];
