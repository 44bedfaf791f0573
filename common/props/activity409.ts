/*
 * Defines the mallet that strikes a fruit tree and three fruits to exchange, priced from 200 to
 * 450.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  MALLET: prop(140901, '金果槌', 2, '金秋丰收活动中用于敲打果树', soldFor(900)),
  APPLE: prop(140902, '金秋苹果', 1, '金秋丰收活动中可兑换奖励', soldFor(200)),
  PEAR: prop(140903, '蜜糖雪梨', 2, '金秋丰收活动中可兑换奖励', soldFor(300)),
  CHESTNUT: prop(140904, '油亮板栗', 2, '金秋丰收活动中可兑换奖励', soldFor(450)),
};
