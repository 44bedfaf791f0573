/*
 * Ties the sample act350 to its scenario and view constant.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act350: { scenario: '350', view: ViewConstantVals.ACTIVITY_350 } };
