/*
 * Defines an arrow for pitching into a pot and a cup that starts a round of another game.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  ARROW: prop(144001, '投壶箭', 2, '曲水流觞活动中用于投壶', soldFor(500)),
  CUP: prop(144002, '羽觞', 2, '曲水流觞活动中用于开始一局流觞', soldFor(500)),
};
