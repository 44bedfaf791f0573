/*
 * Gives sample openings for the event's main view, advert and trade window, all in scenario 336,
 * with data where the view is handed some.
 */
import type { Samples } from '@game/assets/Sample';
import { YouMingShengDiConstanVals } from '@game/client/handle/layerScript/Activity/336/YouMingShengDiConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { YouMingAwardGetType } from '@game/common/data/activity336';
import { score } from '@game/common/data/props';

const cardOffer = {
  aid: 1,
  fromItems: [1, 2, 3].map(itemId => ({ itemId, itemCount: 2, myCount: itemId })),
  toItems: [score(3000)],
};

export const samples: Samples = {
  act336: { scenario: '336', view: ViewConstantVals.ACTIVITY_336 },
  act336Advert: { scenario: '336', view: ViewConstantVals.ACTIVITY_336AD, data: () => ({ activityInfo: { id: 336 } }) },
  act336Trades: {
    scenario: '336',
    view: YouMingShengDiConstanVals.ExchangeLayer,
    data: () => ({ data: [cardOffer], type: YouMingAwardGetType.collectExchange }),
  },
};
