/*
 * Gives the sample that opens this event's view in its own scenario.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act423: { scenario: '423', view: ViewConstantVals.ACTIVITY_423 } };
