/*
 * Ties the sample act349 to its scenario and view constant.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act349: { scenario: '349', view: ViewConstantVals.ACTIVITY_349 } };
