/*
 * Lists two views to show as samples, one driven by a scenario and one opened with ready data.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';

export const samples: Samples = {
  whackAMole: { view: ViewConstantVals.QQLVIEWLAYER, scenario: 'whackAMole' },
  whackAMoleCount: {
    view: ViewConstantVals.QQLEXCHANGE,
    // Being a function, it builds a new object on each call.
    data: () => ({ itemID: PropId.LOCK, totalCount: 12 }),
    loggedIn: true,
  },
};
