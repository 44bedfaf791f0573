/*
 * Defines two items for a meeting of lovers, each helping one of the two forward.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  KNOT: prop(142901, '同心结', 2, '鹊桥相会活动中用于帮助牛郎前进', soldFor(800)),
  CHARM: prop(142902, '灵犀锁', 2, '鹊桥相会活动中用于帮助织女前进', soldFor(800)),
};
