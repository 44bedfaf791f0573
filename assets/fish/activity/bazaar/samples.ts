/*
 * Lists the main views of the four bazaars as samples, one scenario for each.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The scenario carries the same number as the view, so a new bazaar needs both.
 */
export const samples: Samples = {
  act401: { scenario: '401', view: ViewConstantVals.ACTIVITY_401 },
  act406: { scenario: '406', view: ViewConstantVals.ACTIVITY_406 },
  act411: { scenario: '411', view: ViewConstantVals.ACTIVITY_411 },
  act413: { scenario: '413', view: ViewConstantVals.ACTIVITY_413 },
};
