import { prop, soldFor } from '../data/props';

export const props = {
  SHELL: prop(142601, '归航贝', 2, '渔友归来活动中用于兑换归航宝箱', soldFor(500)),
};
