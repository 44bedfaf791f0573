/*
 * Defines an arrow and a ring for two games, and a cheaper token to exchange for rewards.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  ARROW: prop(141901, '穿云箭', 2, '福兔嘉年华中用于射箭', soldFor(500)),
  RING: prop(141902, '圆梦环', 1, '福兔嘉年华中用于套圈', soldFor(500)),
  RABBIT: prop(141903, '福兔令', 1, '福兔嘉年华中可兑换奖励', soldFor(150)),
};
