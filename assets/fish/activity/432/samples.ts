/*
 * Lists the views of activity 432 that can be shown as samples, each under a key of its own. Most
 * name a scenario to run in; the rule view gets its text from a function instead.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity432Config } from '@game/client/handle/layerScript/Activity/432/Activity432Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { Rule, TourTask, PASSCARD, SelectGoType } = Activity432Config.SubView;

export const samples: Samples = {
  act432: { scenario: '432', view: ViewConstantVals.ACTIVITY_432 },
  act432Advert: { scenario: '432', view: ViewConstantVals.ACTIVITY_432AD },
  act432GoType: { scenario: '432', view: SelectGoType },
  act432Tasks: { scenario: '432', view: TourTask },
  act432PassCard: { scenario: '432', view: PASSCARD },
  act432Rule: { view: Rule, data: () => '1. 选择自行车或汽车，再选择一个出发地，即可环游34地，终点为北京。' },
};
