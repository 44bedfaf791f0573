/*
 * Registers the bounty screen as a sample, run under scenario '315'.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  bountyHunter: { scenario: '315', view: ViewConstantVals.ACTIVITY_315 },
};
