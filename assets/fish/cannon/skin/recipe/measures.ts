// Heights above the pivot of a barrel that points up. Its pictures and its prefab must agree on them.

export const BARREL_CENTRE = 54;
export const CREST_Y = 63;
export const MUZZLE_Y = 116;
