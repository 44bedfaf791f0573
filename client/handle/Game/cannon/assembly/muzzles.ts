import { DESIGN, type Point } from '@game/engine';

/** By cannon kind, for the own seat. A kind without an entry fires from the seat's anchor, at the usual distance. */
export interface Muzzles {
  /** How far from the fire point a bullet starts. */
  _firePosMap: Partial<Record<number, number>>;
  /** The fire point. */
  _fireCannonPosMap: Partial<Record<number, Point>>;
}

const LONG_BARRELS = [3, 5, 6, 7, 10, 11, 12, 13, 14, 15, 16, 17, 18, 23, 29, 36];
const forLongBarrels = (value: number) => Object.fromEntries(LONG_BARRELS.map(kind => [kind, value]));

const inTheMiddle = (heights: Record<number, number>) =>
  Object.fromEntries(Object.entries(heights).map(([kind, y]) => [kind, { x: DESIGN.width / 2, y }]));

export const EXTENDED_MUZZLES: Muzzles = {
  _firePosMap: { ...forLongBarrels(140), 1: 80, 2: 140, 4: 140, 8: 180, 9: 160 },
  _fireCannonPosMap: inTheMiddle({ ...forLongBarrels(-24), 1: -20, 2: -20, 4: -20, 8: -42, 9: -35, 37: -24, 38: -24 }),
};

export const STANDALONE_MUZZLES: Muzzles = {
  _firePosMap: { 2: 80, 3: 100, 4: 100, 5: 100, 6: 80, 7: 100, 8: 140, 9: 140 },
  _fireCannonPosMap: inTheMiddle({ 1: -40, 3: 0, 5: 14.39, 8: -40, 9: -55, 10: -27, 11: -45, 12: -25, 13: -17 }),
};
