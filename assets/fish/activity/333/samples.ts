/*
 * Opens the activity view on event 333 by passing its type.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  centre333: { scenario: '333', view: ViewConstantVals.ACTIVITY, data: () => ({ type: 333 }) },
};
