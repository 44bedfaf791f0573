/*
 * Samples of the bead game and its settlement, both with the same score.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  beadPlay: {
    view: ViewConstantVals.SEASON_1_LZSPLAY,
    // Five rates, as many as the page has balls; they add up to 750, a hundredth of the score.
    data: () => ({ rate: [300, 50, 300, 20, 80], score: 75_000 }),
    scenario: 'season1',
    scene: 'Game',
    room: 701,
  },
  beadSettlement: { view: ViewConstantVals.SEASON_1_LZSSETTLEMENT, data: () => 75_000 },
};
