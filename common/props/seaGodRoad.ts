/*
 * Defines the items of a sea road: credit for its handbook, a compass to explore, a sail that ends
 * the exploring at once, and a heart to wish with.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  CREDIT: prop(132111, '海神积分', 2, '海神之路活动中用于提升海神手册等级、开启海神礼包', soldFor(1)),
  COMPASS: prop(132112, '指南针', 1, '海神之路活动中用于前往海域探宝', soldFor(750)),
  HEART: prop(132113, '海洋之心', 2, '海神之路活动中用于向海神许愿', soldFor(500)),
  SAIL: prop(132114, '疾风帆', 2, '海神之路活动中用于立即完成探宝', soldFor(250)),
};
