/*
 * Defines a horn to cheer a warship and a badge whose receipt itself raises the festival's
 * experience.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  HORN: prop(144101, '助威螺号', 2, '龙舟争霸活动中用于为战船助威', soldFor(500)),
  BADGE: prop(144102, '盛会徽章', 2, '龙舟争霸活动中每获得1枚即可提升盛会经验', soldFor(10)),
};
