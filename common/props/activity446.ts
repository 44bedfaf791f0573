/*
 * Defines a stick for cheering partners and drawing prizes, and a ticket for stacking cakes.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  CHEER: prop(144601, '狂欢彩棒', 2, '周年狂欢节活动中用于为伙伴助力，以及参与庆典抽奖', soldFor(1000)),
  CAKE: prop(144602, '蛋糕券', 2, '周年狂欢节活动中用于叠蛋糕', soldFor(1000)),
};
