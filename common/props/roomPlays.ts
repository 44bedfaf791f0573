import { prop } from '../data/props';
import { PROP_IDS } from '../ids';

export const props = {
  CAVE_TOKEN: prop(100629, '化妖令', 2, '击败妖窟首领获得，用于开启妖窟福袋'),
  DEMON_SWORD: prop(100630, '诛邪剑', 2, '在千炮房捕鱼掉落，用于攻击妖窟首领和镇妖塔中的妖王'),
  /** The tower's stamina, and what the bow is forged with. */
  FINE_FIRE: prop(100631, '精火', 2, '可作为挑战镇妖塔的体力，也可用于锻造神弓'),
  FINE_FIRE_PACK: prop(PROP_IDS.PROPDATA_JINGHUOLIBAO, '精火礼包', 3, '内含100精火和20化妖令'),
};
