/*
 * Opens the activity centre on type 325, using the scenario of that number.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  centre325: { scenario: '325', view: ViewConstantVals.ACTIVITY, data: () => ({ type: 325 }) },
};
