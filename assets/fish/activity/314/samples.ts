/*
 * Sets up views of the festival for display with made-up data.
 */
import type { Samples } from '@game/assets/Sample';
import { DWViewConstantVals } from '@game/client/handle/layerScript/Activity/314/DuanWuConstanVals';
import { RechargeGiftLayer } from '@game/client/handle/layerScript/Activity/314/RechargeGiftLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId, score } from '@game/common/data/props';

/**
 * The first step comes out as value 6, status 1, a score of 30000 and 6 diamonds.
 */
const steps = [6, 98, 648].map((stepVal, index) => ({
  stepVal,
  status: index + 1,
  rewards: [score(5000 * stepVal), { id: PropId.DIAMOND, count: stepVal }],
}));

export const samples: Samples = {
  act405: { scenario: '405', view: ViewConstantVals.ACTIVITY_405 },
  act405Rule: { view: DWViewConstantVals.RuleLayer, data: () => '1. 每次划船消耗5支龙舟船桨。' },
  act405Steps: {
    loggedIn: true,
    prefab: 'fish/activity/314/prefabs/leiChong',
    // A total of 98 equals the second step exactly and leaves the third, 648, out of reach.
    show: node => node.component(RechargeGiftLayer).setData({ totalRecharge: 98, items: steps }),
  },
};
