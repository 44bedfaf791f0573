/*
 * Pairs the view constant of activity 451 with scenario '451' as one sample.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act451: { scenario: '451', view: ViewConstantVals.ACTIVITY_451 },
};
