import type { Samples } from '@game/assets/Sample';
import { Activity447Config } from '@game/client/handle/layerScript/Activity/447/Activity447Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

const { PLAYER, RULE } = Activity447Config.SubView;

export const samples: Samples = {
  act447: { scenario: '447', view: ViewConstantVals.ACTIVITY_447 },
  act447AD: { view: ViewConstantVals.ACTIVITY_447AD },
  act447Party: { scenario: 'dragonPartyBegins', view: PLAYER },
  act447Rule: { view: RULE, data: () => '1. 活动期间每日可选一句祝福签到。' },
};
