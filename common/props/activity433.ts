/*
 * Defines a meal voucher to draw with and the points that are exchanged for wings.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  VOUCHER: prop(143301, '配餐券', 2, '八爪外卖铺活动中用于点餐抽奖', soldFor(500)),
  POINT: prop(143302, '美食积分', 2, '八爪外卖铺活动中用于兑换翅膀', soldFor(10)),
};
