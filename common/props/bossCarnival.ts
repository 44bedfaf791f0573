/*
 * Defines a charm won from big fish and the knot that praying with it can bring.
 */
import { prop } from '../data/props';

export const props = {
  WISH_CHARM: prop(100690, '祈福签', 2, '在BOSS狂欢中捕获大鱼获得，祈福可得福卡'),
  FORTUNE_KNOT: prop(100691, '如意结', 2, '祈福获得，可在财神福卡中兑换好礼'),
};
