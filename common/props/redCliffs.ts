/*
 * Defines the order that sends out warships; it drops in one season's fishing room.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  SHIP_ORDER: prop(170501, '战船令', 2, '第五赛季渔场掉落，用于草船借箭中派出战船', soldFor(500)),
};
