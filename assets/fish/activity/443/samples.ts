/*
 * Lists sample views of activity 443: its page in the activity centre and its rules.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  centre443: { scenario: '443', view: ViewConstantVals.ACTIVITY, data: () => ({ type: 443 }) },
  act443Rule: { view: ViewConstantVals.ACTIVITY_443_RULE, data: () => '1. 完成任务可领取对应奖励。' },
};
