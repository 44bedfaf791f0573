/*
 * Defines the football for shots at goal, each of which can raise a gift pack's multiplier.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  BALL: prop(134401, '幸运足球', 2, '幸运暴击活动中射门用，每次可提升一个礼包的倍率', soldFor(500)),
};
