/*
 * Lists sample views of this activity with the scenario or data each one opens with.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity442Config } from '@game/client/handle/layerScript/Activity/442/Activity442Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { RULE, RANK, TIPS, BATTLEPASSGIFT } = Activity442Config.SubView;

export const samples: Samples = {
  act442: { scenario: '442', view: ViewConstantVals.ACTIVITY_442 },
  act442Rule: { view: RULE, data: () => '1. 完成任务可获得破阵令。' },
  act442Rank: { scenario: '442', view: RANK },
  act442Tips: { view: TIPS, data: () => ({ str: '暂无可领取的奖励', cancel: false }) },
  act442PassGift: {
    scenario: '442',
    view: BATTLEPASSGIFT,
    // Makes three lists that hold one award each, built anew at each call so that one showing
    // can't alter the data of the next.
    data: () => [1, 2, 3].map(() => [{ id: -1, count: 500_000 }]),
  },
};
