/*
 * Defines four sea finds that share one description, kept in `ABOUT`, and get no sale price.
 */
import { prop } from '../data/props';

const ABOUT = '海底寻宝期间捕鱼掉落，可在福利兑换中换取奖励';

export const props = {
  PEARL: prop(121701, '夜明珠', 3, ABOUT),
  CONCH: prop(121702, '彩海螺', 2, ABOUT),
  CORAL: prop(121703, '彩珊瑚', 2, ABOUT),
  STARFISH: prop(121704, '小海星', 1, ABOUT),
};
