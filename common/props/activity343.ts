/*
 * Defines the carp that helps another carp along in its event; it sells for 50.
 */
import { prop, soldFor } from '../data/props';

export const props = { CARP: prop(134301, '锦鲤', 2, '鲤鱼跃龙门活动中用于助力鲤鱼', soldFor(50)) };
