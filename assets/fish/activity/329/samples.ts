/*
 * Opens the event's main view with the sample scenario 329.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act329: { scenario: '329', view: ViewConstantVals.ACTIVITY_329 },
};
