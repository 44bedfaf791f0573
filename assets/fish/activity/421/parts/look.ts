export const look = 'fish/activity/421';

/** By dungeon: the realm, and the letter of its guard's skeleton. */
export const REALMS = [
  ['天道', 'a'],
  ['人道', 'b'],
  ['修罗道', 'c'],
  ['畜生道', 'd'],
  ['饿鬼道', 'e'],
  ['地狱道', 'f'],
] as const;

export const BEAD_KINDS = 7;
