/*
 * Registers the sample `act305`, which opens this event's view under scenario 305.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act305: { scenario: '305', view: ViewConstantVals.TESTTREASURE } };
