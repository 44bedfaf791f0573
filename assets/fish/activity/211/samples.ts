/*
 * Describes two samples for scenario 211, the planting view and its ranking, the latter with data
 * for a player at rank -1.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const myRankInfo = { rank: -1, userId: 0, nickname: '小鱼', score: 0 };

export const samples: Samples = {
  planting: { scenario: '211', view: ViewConstantVals.QINLAOZHIFUVIEW },
  plantingRank: {
    scenario: '211',
    view: ViewConstantVals.QINLAOZHIFURANKVIEW,
    data: () => ({ vType: 'rank', myRankInfo }),
  },
};
