/*
 * Lists the views of event 428 that can be shown as samples. The hub's view comes from the shared
 * view constants, the others from the event's own configuration. The rule sample names no
 * scenario, as its text is supplied directly by its data function.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity428Config } from '@game/client/handle/layerScript/Activity/428/Act428Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { RULE, TASK, EXCHANGE, BATTLEPASS, RANK, SIGN, LOTTERY, GIFT } = Activity428Config.ViewConfig;

export const samples: Samples = {
  act428: { scenario: '428', view: ViewConstantVals.ACTIVITY_428 },
  act428Rule: { view: RULE, data: () => ({ str: '1. 每次锻造消耗1个寒铁矿。' }) },
  act428Task: { scenario: '428', view: TASK },
  act428Exchange: { scenario: '428', view: EXCHANGE },
  act428Pass: { scenario: '428', view: BATTLEPASS },
  act428Rank: { scenario: '428', view: RANK },
  act428Sign: { scenario: '428', view: SIGN },
  act428Forge: { scenario: '428', view: LOTTERY },
  act428Gift: { scenario: '428', view: GIFT },
};
