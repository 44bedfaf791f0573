/*
 * Defines the ore to forge with and the gear that forging yields, sold for half as much.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  ORE: prop(142801, '寒铁矿', 2, '机械冰河活动中用于锻造', soldFor(500)),
  GEAR: prop(142802, '冰晶齿轮', 2, '锻造所得，可在机械冰河活动中兑换炮台、翅膀和道具', soldFor(250)),
};
