/*
 * Pairs each sample name with scenario 426 and the view constant it shows.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act426: { scenario: '426', view: ViewConstantVals.ACTIVITY_426 },
  act426Exchange: { scenario: '426', view: ViewConstantVals.ACTIVITY_426_EXCHANGE },
};
