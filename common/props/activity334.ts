/*
 * Defines two items of a snow event: cheap snowballs to raise a snowman and a dear key for
 * treasure.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  SNOWBALL: prop(133401, '雪球', 2, '冰雪大作战活动中用于培养雪人', soldFor(90)),
  ELK_KEY: prop(133402, '冰晶钥匙', 3, '冰雪大作战活动中用于麋鹿寻宝', soldFor(1300)),
};
