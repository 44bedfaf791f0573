/*
 * Ties the sample act340 to its scenario and its view constant.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act340: { scenario: '340', view: ViewConstantVals.ACTIVITY_340 } };
