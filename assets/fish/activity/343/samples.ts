/*
 * Pairs each sample name with a view and, where needed, a scenario or the data it opens with.
 */
import type { Samples } from '@game/assets/Sample';
import {
  CarpJumpDoorSubContentConfig as Views,
  CarpJumpDoorViewEnum as Tab,
} from '@game/client/handle/layerScript/Activity/343/CarpJumpDoorData';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { props } from '@game/common/props/activity343';

export const samples: Samples = {
  act343: { scenario: '343', view: ViewConstantVals.ACTIVITY_343 },
  act343Awards: {
    loggedIn: true,
    view: Views[Tab.AWARD],
    // Eleven awards fill the award view's three tiers of 6, 3 and 2 cells. The counts run from 1
    // to 11, so each cell shows which entry it received.
    data: () => Array.from({ length: 11 }, (_, index) => ({ id: props.CARP.id, count: index + 1 })),
  },
  act343Tasks: { scenario: '343', view: Views[Tab.TASK] },
  act343Rank: { scenario: '343', view: Views[Tab.RANK] },
  act343Rule: { view: Views[Tab.RULE], data: () => '1. 每10个锦鲤可为鲤鱼助力一次。' },
};
