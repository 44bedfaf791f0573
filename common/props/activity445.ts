/*
 * Defines a hammer for golden eggs and snow coins to exchange for cannon parts.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  HAMMER: prop(144501, '好运锤', 2, '冰雪天梯活动中用于砸开金蛋', soldFor(500)),
  SNOWFLAKE: prop(144502, '雪花币', 2, '冰雪天梯活动中用于兑换炮台部件', soldFor(25)),
};
