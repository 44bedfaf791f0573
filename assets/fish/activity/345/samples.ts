/*
 * Lists the sample screens of activity 345, each pairing the same scenario with one view. The main
 * view and the advert come from the general constants, the others from the activity's own. Only
 * the advert brings data, an activityInfo with the id 345.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity345ConstanVals as Views } from '@game/client/handle/layerScript/Activity/345/Activity345ConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act345: { scenario: '345', view: ViewConstantVals.ACTIVITY_345 },
  act345Advert: { scenario: '345', view: ViewConstantVals.ACTIVITY_345AD, data: () => ({ activityInfo: { id: 345 } }) },
  act345Merchant: { scenario: '345', view: Views.MERCHANT },
  act345Monster: { scenario: '345', view: Views.seaMonster },
  act345Supply: { scenario: '345', view: Views.SUPPLY },
  act345Goods: { scenario: '345', view: Views.GIFT },
  act345Exchange: { scenario: '345', view: Views.Exchange },
  act345Rank: { scenario: '345', view: Views.RANK },
};
