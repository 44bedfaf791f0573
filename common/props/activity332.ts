/*
 * Defines four items for a voyage, one to sail and three to seek treasure; these three rise in
 * price from 250 to 1000.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  OAR: prop(133201, '远航船桨', 2, '航海时代活动中用于驾船远航', soldFor(30)),
  SHOVEL: prop(133202, '寻宝铲', 1, '航海时代活动中用于挖掘沙滩上的宝藏', soldFor(250)),
  BELL: prop(133203, '潜水钟', 2, '航海时代活动中用于打捞沉船里的宝藏', soldFor(500)),
  MAP: prop(133204, '藏宝图', 3, '航海时代活动中用于寻找海盗王的宝藏', soldFor(1000)),
};
