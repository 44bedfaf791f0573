/*
 * Sets up the screens of activity 324 with made-up data so that they can be looked at on their
 * own. Most name a view to open, while the prize screen names a prefab and starts its component by
 * hand.
 */
import type { Samples } from '@game/assets/Sample';
import { ActivityWuFuCollectAllView } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuCollectAllView';
import { ActivityWuFuConstanVals as Views } from '@game/client/handle/layerScript/Activity/324/ActivityWuFuConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * One amount per prize level, in level order.
 */
const AMOUNTS = [8000, 18_000, 48_000, 200_000, 88_888];

export const samples: Samples = {
  act324: { scenario: '324', view: ViewConstantVals.ACTIVITY_324 },
  act324Awards: { scenario: '324', view: Views.WuFuAwardShowView },
  act324Winners: { scenario: '324', view: Views.WuFuRecoderView, data: () => AMOUNTS },
  act324Rule: { view: Views.WuFudRule, data: () => '每轮共有20张福牌，其中5张藏有福字。' },
  act324Prize: {
    prefab: Views.WuFuCollectAllView.path,
    // The won score is AMOUNTS[3], 200,000, so it agrees with the amount shown for that level.
    show: node =>
      node.component(ActivityWuFuCollectAllView).init({
        showAward: AMOUNTS,
        award: [{ fuCount: 5, score: AMOUNTS[3], type: 4 }],
        callBack() {},
        onShown() {},
      }),
  },
};
