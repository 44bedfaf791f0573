import { prop, PropType } from '../data/props';

const TOOL = { type: PropType.TOOL };

export const props = {
  /** These two are spent in a season's rooms, where a claim that brings one leads. */
  HORN: prop(101037, '赛季号角', 2, '在赛季渔场开炮时自动使用，召来一条赛季大鱼', TOOL),
  DRUM: prop(101038, '赛季战鼓', 3, '在赛季渔场开炮时自动使用，召来两条赛季大鱼', TOOL),
  /** "tb" in the messages. */
  COIN: prop(101039, '赛季通宝', 2, '赛季挑战、战令与赛季渔场可得，用于购买赛季礼包'),
  WEEK_KEY: prop(101040, '赛季密令', 2, '用于赛季挑战，提前解锁下一周的每周挑战'),
};
