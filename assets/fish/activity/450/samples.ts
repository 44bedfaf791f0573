/*
 * Lists sample openings of the welfare page, open and locked through different scenarios, and of
 * its rule text.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act450: { scenario: '450', view: ViewConstantVals.ACTIVITY_450 },
  act450Locked: { scenario: '450locked', view: ViewConstantVals.ACTIVITY_450 },
  act450Rule: { view: ViewConstantVals.ACTIVITY_450_RULE, data: () => '1. 完成每日任务可提升今日加成。' },
};
