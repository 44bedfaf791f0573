/*
 * Defines a league's currency, the writ that hires helpers, a ball for treasure and experience
 * that counts on receipt.
 */
import { prop } from '../data/props';

export const props = {
  JADE: prop(142701, '仙玉', 2, '修仙联赛中用于兑换奖励'),
  WRIT: prop(142702, '招贤令', 3, '修仙联赛中用于雇佣、升级助理'),
  BALL: prop(142703, '灵蹴球', 3, '修仙联赛中用于点球夺宝'),
  SUPPLY_EXP: prop(142704, '补给经验', 1, '获得时即提升修仙联赛的补给等级'),
};
