/** Where things stand on the two maps. The pictures and the prefabs both read it, so it imports nothing. */

export type Place = readonly [x: number, y: number];

/** The picture that fills a page's frame. */
export const SCENE_SIZE = [920, 476] as const;

/** The ten stops of the voyage, in the order of the road, and the palace where it ends. */
export const STOPS: readonly Place[] = [
  [-362, -166],
  [-208, -184],
  [-40, -166],
  [128, -184],
  [296, -156],
  [376, -44],
  [196, -34],
  [18, -28],
  [-162, -36],
  [-340, -2],
];
export const PALACE: Place = [-122, 122];

/** The four areas where treasure is hunted. */
export const AREAS: readonly Place[] = [
  [-296, 84],
  [256, 106],
  [-170, -112],
  [282, -106],
];
