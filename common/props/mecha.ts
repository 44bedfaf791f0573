/*
 * Defines a mech's fuel, a core that destroys a monster at once, and parts for upgrades.
 */
import { prop } from '../data/props';

export const props = {
  FUEL: prop(100970, '机甲燃料', 2, '在机甲霸主渔场捕鱼获得，每份可让机甲行进一次'),
  CORE: prop(100971, '歼灭核心', 3, '可让机甲一击歼灭怪兽'),
  PART: prop(100972, '机甲零件', 2, '用于在机甲工厂激活和升级机甲'),
};
