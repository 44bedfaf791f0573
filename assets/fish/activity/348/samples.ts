/*
 * Offers two samples of the same view of activity 348, one plain and one with data.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The common base, spread into the second sample, which adds the unLockPopViewAdList flag.
 */
const offer = { scenario: '348', view: ViewConstantVals.ACTIVITY_348 };

export const samples: Samples = {
  act348: offer,
  act348Toad: { ...offer, data: () => ({ unLockPopViewAdList: true }) },
};
