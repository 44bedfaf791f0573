/*
 * Defines the shell that returning players exchange for goods in their event.
 */
import { prop, soldFor } from '../data/props';

export const props = {
  SHELL: prop(142601, '归航贝', 2, '渔友归来活动中用于归航兑换', soldFor(500)),
};
