/*
 * Defines the card that resets a wish already made; it sells for 1000.
 */
import { prop, soldFor } from '../data/props';

export const props = { RESET_CARD: prop(121601, '重置卡', 2, '在许愿树下重置一个已经许过的愿望', soldFor(1000)) };
