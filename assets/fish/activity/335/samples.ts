/*
 * Lists the activity's views for opening on their own under scenario 335, among them the event
 * centre opened with type 335.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity335ViewConstanVals } from '@game/client/handle/layerScript/Activity/335/Activity335ConstanVals';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  centre335: { scenario: '335', view: Views.ACTIVITY, data: () => ({ type: 335 }) },
  act335: { scenario: '335', view: Views.ACTIVITY_335 },
  act335Rank: { scenario: '335', view: Activity335ViewConstanVals.RANK },
  act335Task: { scenario: '335', view: Activity335ViewConstanVals.TASK },
};
