/*
 * Defines the die of an island game; `canuse` and the sale price travel in one options object.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  DIE: prop(100547, '骰子', 2, '掷骰闯岛活动中用于投掷，捕鱼时有机会掉落', { canuse: 1, ...soldFor(50) }),
};
