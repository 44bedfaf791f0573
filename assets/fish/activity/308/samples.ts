/*
 * Registers the award window under scenario 308, and the rule window with its text passed as data.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act308: { scenario: '308', view: ViewConstantVals.LEVELUPWINAWARD },
  act308Rule: { view: ViewConstantVals.LEVELUPWINAWARDRULE, data: () => '每个等级的奖励数量有限，先到先得。' },
};
