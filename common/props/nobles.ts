/*
 * Defines a medal that raises a noble's rank and a score; both can be exchanged for rewards.
 */
import { prop } from '../data/props';

export const props = {
  HONOUR_MEDAL: prop(100930, '荣耀勋章', 3, '累计获得可提升爵位，也可在贵族中心兑换奖励'),
  NOBLE_SCORE: prop(100931, '贵族积分', 2, '完成贵族任务获得，可在贵族中心兑换奖励'),
};
