/*
 * Opens the two ranking views, each under a scenario of its own.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  ranks: { scenario: 'ranks', view: ViewConstantVals.NEW_RANKLIST },
  olderRanks: { scenario: 'olderRanks', view: ViewConstantVals.RANKLIST },
};
