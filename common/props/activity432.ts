/*
 * Defines the ticket for drawing gifts along a journey; it sells for 800.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  TICKET: prop(143201, '旅行券', 2, '神州漫游活动中用于抽取沿途好礼', soldFor(800)),
};
