/*
 * Lists sample openings of the page and its rule view, the latter with a ready text.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act449: { scenario: '449', view: ViewConstantVals.ACTIVITY_449 },
  act449Rule: { view: ViewConstantVals.ACTIVITY_449RUEL, data: () => '1. 购买赏金令后开始狩猎。' },
};
