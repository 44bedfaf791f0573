/*
 * Defines the items of a national day event; the grand firework costs five times the plain one,
 * 2500 against 500.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  LANTERN: prop(132301, '祝福花灯', 2, '十一庆华诞活动中用于祝福一个地区', soldFor(100)),
  FIREWORK: prop(132302, '礼花筒', 1, '十一庆华诞活动中燃放，必得一份奖励', soldFor(500)),
  GRAND_FIREWORK: prop(132303, '国庆礼花', 3, '十一庆华诞活动中燃放，必得一份丰厚奖励', soldFor(2500)),
  MEDAL: prop(132304, '庆典勋章', 2, '十一庆华诞活动中用于勋章夺宝', soldFor(1200)),
};
