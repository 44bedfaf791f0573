import { DESIGN } from '@game/engine';

/** By cannon kind, for the own seat. A kind without an entry fires from the seat's anchor, at the usual distance. */
export interface Muzzles {
  /** How far from the fire point a bullet starts. */
  distances: Partial<Record<number, number>>;
  /** The fire point's height in the middle of the screen. */
  heights: Partial<Record<number, number>>;
}

export const FIRE_POINT_X = DESIGN.width / 2;

const LONG_BARRELS = [3, 5, 6, 7, 10, 11, 12, 13, 14, 15, 16, 17, 18, 23, 29, 36];
const forLongBarrels = (value: number) => Object.fromEntries(LONG_BARRELS.map(kind => [kind, value]));

export const EXTENDED_MUZZLES: Muzzles = {
  distances: { ...forLongBarrels(140), 1: 80, 2: 140, 4: 140, 8: 180, 9: 160 },
  heights: { ...forLongBarrels(-24), 1: -20, 2: -20, 4: -20, 8: -42, 9: -35, 37: -24, 38: -24 },
};

export const STANDALONE_MUZZLES: Muzzles = {
  distances: { 2: 80, 3: 100, 4: 100, 5: 100, 6: 80, 7: 100, 8: 140, 9: 140 },
  heights: { 1: -40, 3: 0, 5: 14.39, 8: -40, 9: -55, 10: -27, 11: -45, 12: -25, 13: -17 },
};
