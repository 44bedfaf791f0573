/*
 * Lists the 331 views to open as samples, with the scenario, scene or data that each one is given.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  centre331: { scenario: '331', view: Views.ACTIVITY, data: () => ({ type: 331 }) },
  act331: { scenario: '331', scene: 'Game', view: Views.KPLJVIEW },
  act331Rule: { view: Views.KPLJVIEW_GZ, data: () => '1. 每开1炮获得10积分。' },
};
