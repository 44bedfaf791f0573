/*
 * Shows activity 319 inside the general activity view, picked by the type passed in.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  centre319: { scenario: '319', view: ViewConstantVals.ACTIVITY, data: () => ({ type: 319 }) },
};
