import { prop, soldFor } from '../data/props';

export const props = {
  /** Opens the boxes that hold monster cards. */
  KEY: prop(100740, '幽冥秘钥', 2, '幽冥圣地活动中用于开启怪物宝匣', soldFor(500)),
  FLAME: prop(133601, '幽冥灵火', 2, '幽冥圣地活动中用于探宝', soldFor(500)),
  FEATHER: prop(133602, '幽夜之羽', 3, '幽冥圣地活动中用于兑换幽夜之翼', soldFor(50)),
};
