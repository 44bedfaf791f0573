/*
 * Defines two items for raising a rabbit, one to feed it and one to shield it.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  CARROT: prop(132201, '天山金笋', 2, '玉兔保卫战中用于培养玉兔，增加经验和血量', soldFor(250)),
  SHIELD: prop(132202, '月宫神罩', 2, '玉兔保卫战中用于保护玉兔，期间不会被掠夺', soldFor(300)),
};
