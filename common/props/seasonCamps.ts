import { prop, soldFor } from '../data/props';

export const props = {
  /** Waters the plum tree once. */
  FLASK: prop(101061, '清泉竹筒', 2, '赛季望梅止渴中可给梅树浇水一次，在赛季渔场捕鱼可获得', soldFor(800)),
};
