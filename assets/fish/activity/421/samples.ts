/*
 * Names the event's views for sampling: hub and ranking start from a scenario, while the rules
 * need only a text, made afresh by each call.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity421ConstanVals } from '@game/client/handle/layerScript/Activity/421/Activity421ConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act421: { scenario: '421', view: ViewConstantVals.ACTIVITY_421 },
  act421Rank: { scenario: '421', view: Activity421ConstanVals.RANK },
  act421Rule: { view: ViewConstantVals.ACTIVITY_421RUEL, data: () => ({ str: '1. 六道地宫共六层。' }) },
};
