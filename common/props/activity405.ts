/*
 * Defines an oar for the dragon boat and three dumplings to peel, whose price doubles with each
 * step in quality: 250, 500, 1000.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  OAR: prop(140501, '龙舟船桨', 2, '端午纸鸢节活动中用于划动龙舟', soldFor(50)),
  DATE_DUMPLING: prop(140502, '蜜枣粽', 1, '端午纸鸢节活动中可剥开，获得惊喜奖励', soldFor(250)),
  MEAT_DUMPLING: prop(140503, '鲜肉粽', 2, '端午纸鸢节活动中可剥开，获得丰厚奖励', soldFor(500)),
  YOLK_DUMPLING: prop(140504, '蛋黄粽', 3, '端午纸鸢节活动中可剥开，获得珍稀奖励', soldFor(1000)),
};
