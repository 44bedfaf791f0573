/*
 * Lists four views of activity 418 that can be opened as samples, with a scenario or with data
 * made on demand.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { ACTIVITY_418, ACTIVITY_418_GIFT, ACTIVITY_418_Lottly, ACTIVITY_418_RULE } = ViewConstantVals;

/**
 * The wheel and the rules run without a scenario, so their data functions supply what they show.
 */
export const samples: Samples = {
  act418: { scenario: '418', view: ACTIVITY_418 },
  act418Gift: { scenario: '418', view: ACTIVITY_418_GIFT },
  act418Wheel: { view: ACTIVITY_418_Lottly, data: () => ({ steps: [1, 2, 3, 4, 5, 6], result: 4, type: 2 }) },
  act418Rule: { view: ACTIVITY_418_RULE, data: () => '1. 完成任务、捕鱼及购买令牌礼包可获得寻宝令。' },
};
