/*
 * Defines a drumstick to cheer a dragon boat and a sachet to raise the festival's level.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  DRUMSTICK: prop(142201, '助威鼓槌', 2, '端午龙舟活动中用于为龙舟助威', soldFor(500)),
  SACHET: prop(142202, '端午香囊', 2, '端午龙舟活动中用于提升盛会等级', soldFor(500)),
};
