/*
 * Maps sample names to views: two choose a scenario, and the rule sample supplies its text through
 * a data function.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act339: { scenario: '339', view: ViewConstantVals.ACTIVITY_339 },
  act339Begins: { scenario: 'newYearBegins', view: ViewConstantVals.ACTIVITY_339 },
  act339Rule: { view: ViewConstantVals.ACTIVITY_339RULE, data: () => ({ str: '1. 从小年到除夕，每天点亮一盏灯笼。' }) },
};
