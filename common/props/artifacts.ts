/*
 * Defines three stones that give an artifact experience and a sand that raises its stars. None
 * gets a sale price; the points stand only in the texts here.
 */
import { prop, PropType } from '../data/props';

const MATERIAL = { type: PropType.MATERIAL };

export const props = {
  ROUGH_STONE: prop(132101, '下品灵石', 1, '为神器增加10点经验', MATERIAL),
  FINE_STONE: prop(132102, '中品灵石', 2, '为神器增加50点经验', MATERIAL),
  PURE_STONE: prop(132103, '上品灵石', 3, '为神器增加200点经验', MATERIAL),
  STAR_SAND: prop(132104, '星辰砂', 3, '用于神器升星', MATERIAL),
};
