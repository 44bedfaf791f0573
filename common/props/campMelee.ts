/*
 * Defines the manual that trains the generals of a player's own camp.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  MANUAL: prop(1100601, '兵书', 2, '三国乱斗中用于培养本阵营的武将', soldFor(50)),
};
