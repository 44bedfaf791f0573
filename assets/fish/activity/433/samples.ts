/*
 * Lists the sample views of activity 433. The advert is also handed an activity id through its
 * data, and the rule view takes plain text and names no scenario.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity433Config } from '@game/client/handle/layerScript/Activity/433/Activity433Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act433: { scenario: '433', view: ViewConstantVals.ACTIVITY_433 },
  act433Advert: { scenario: '433', view: ViewConstantVals.ACTIVITY_433AD, data: () => ({ activityInfo: { id: 433 } }) },
  act433Rule: { view: Activity433Config.SubView.RULE, data: () => '1. 每日签到、完成任务均可获得配餐券。' },
};
