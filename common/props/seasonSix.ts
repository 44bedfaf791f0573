import { prop, soldFor } from '../data/props';

export const props = {
  PROVISIONS: prop(170601, '军粮', 2, '第六赛季渔场掉落，用于问鼎中原中进军', soldFor(400)),
  WAR_HORSE: prop(170602, '战马', 3, '第六赛季渔场、城池任务与礼包可得，用于问鼎中原中急行军', soldFor(2500)),
  SILK_ORDER: prop(170603, '锦囊令', 2, '第六赛季渔场掉落，用于锦囊妙计中寻找锦囊', soldFor(500)),
};
