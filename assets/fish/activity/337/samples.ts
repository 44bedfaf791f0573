/*
 * Registers one sample, which opens the event's view under scenario '337'.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act337: { scenario: '337', view: ViewConstantVals.ACTIVITY_337 } };
