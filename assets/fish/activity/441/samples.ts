/*
 * Lists sample openings of the event's views, each with the view to show and, where needed, a
 * scenario and the data to open it with.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity441SubViewConfig } from '@game/client/handle/layerScript/Activity/441/Activity441Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { ACT441_GIFT, ACT441_ZW, ACT441_ZWCOST, ACT441_ZWGIFT, ACT441_ZWLOGIN } = Activity441SubViewConfig;

/**
 * Data is given as a function, so each call builds a new object.
 */
export const samples: Samples = {
  act441: { scenario: '441', view: ViewConstantVals.ACTIVITY_441 },
  act441Rule: { view: ViewConstantVals.ACTIVITY_441RUEL, data: () => '1. 完成任务可获得寻宝次数。' },
  act441PartyPacks: { scenario: '441', view: ACT441_GIFT, data: () => ({ lb1State: 0, lb2State: 0 }) },
  act441Seat: {
    view: ACT441_ZWCOST,
    // The raise has no plus sign, because the panel draws one before it: this reads as +20%.
    data: () => ({ title: '是否花费30点券抢占座位?', scoreUp: '20%', scoreCount: '3万' }),
  },
  act441Team: { view: ACT441_ZWLOGIN, data: () => ({ title: '红玛瑙号' }) },
  act441CheerPacks: { scenario: '441', view: ACT441_ZWGIFT },
  act441Cheer: { scenario: '441', view: ACT441_ZW, data: () => ({ team: 1, maxCount: 50 }) },
};
