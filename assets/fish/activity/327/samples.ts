/*
 * Sets up two sample views, one from a scenario and one from a rule text given as data.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity327ConstanVals as Views } from '@game/client/handle/layerScript/Activity/327/Activity327ConstanVals';

export const samples: Samples = {
  act327: { scenario: '327', view: Views.FESTIVAL11 },
  act327Rule: { view: Views.FESTIVAL11RULE, data: () => '1. 点击商品即可加入购物车。' },
};
