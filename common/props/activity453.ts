/*
 * Defines the pearl that turns the wheel of a dragon palace; it sells for 2500.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  PEARL: prop(145301, '蓝龙珠', 2, '龙宫转盘活动中用于转动转盘', soldFor(2500)),
};
