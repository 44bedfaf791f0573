/*
 * Offers the view of event 420 as a sample, opened with its own scenario.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act420: { scenario: '420', view: ViewConstantVals.ACTIVITY_420 } };
