/*
 * Defines the coupon that gives one more portion when beans are bought.
 */
import { prop } from '../data/props';

export const props = {
  DOUBLE_CARD: prop(100910, '多倍券', 2, '购买幸运豆时使用，多得一份'),
};
