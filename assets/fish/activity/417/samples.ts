/*
 * Registers a sample that opens the 417 activity view under scenario 417.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = { act417: { scenario: '417', view: ViewConstantVals.ACTIVITY_417 } };
