/** Along the body of the dragon that is painted, from its tail, in the world's space. */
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
