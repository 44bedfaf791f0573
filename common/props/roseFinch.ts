/*
 * Defines a chain of bombs: pearls make a god bomb, which goes into a thunder bomb whose odds the
 * feather improves.
 */
import { prop } from '../data/props';

export const props = {
  SOUL_PEARL: prop(100677, '龙魂珠', 2, '在天命玄鸟捕获大鱼获得，用于合成神火弹'),
  FIRE_FEATHER: prop(100680, '火羽', 3, '捕获朱雀获得，可提高合成朱雀神雷的成功率'),
  GOD_BOMB: prop(100681, '神火弹', 3, '由龙魂珠合成，用于合成朱雀神雷'),
};
