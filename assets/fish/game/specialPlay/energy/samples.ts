import type { Samples } from '@game/assets/Sample';
import { Activity401RuleUrl } from '@game/client/handle/layerScript/Activity/bazaar/ruleViews';

export const samples: Samples = {
  energyRule: { view: Activity401RuleUrl, data: () => '1. 活动期间，在经典渔场开炮即可积攒能量。' },
};
