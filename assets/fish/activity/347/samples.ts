/*
 * Registers the main view of activity 347 as one sample.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act347: { scenario: '347', view: ViewConstantVals.ACTIVITY_347 } };
