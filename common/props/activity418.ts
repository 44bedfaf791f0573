/*
 * Defines the token spent to move forward on an island treasure hunt.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  TOKEN: prop(141801, '寻宝令', 2, '环岛寻宝活动中用于前进', soldFor(300)),
};
