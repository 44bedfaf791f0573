/*
 * Registers the ranking window with made-up data.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals_317 } from '@game/client/handle/layerScript/Activity/317/Activity317_Constant';

const awards = [
  { id: -1, count: 50_000 },
  { id: 100266, count: 1 },
];

export const samples: Samples = {
  act317Rank: {
    view: ViewConstantVals_317.RankLayer,
    // Scores fall as 9000.5 / rank, giving 9000.5, then 4500.25, so that the rows have to cope
    // with fractions.
    data: () => ({
      score: 88.889,
      myRank: 21,
      myReward: [],
      rankingList: [1, 2, 3, 4, 5, 6, 7].map(rank => ({ rank, nickname: `渔友${rank}`, score: 9000.5 / rank, awards })),
    }),
  },
};
