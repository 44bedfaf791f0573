/*
 * Lists the views of event 419 that can be shown as samples, with the scenario or data they are
 * opened with.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity419Config } from '@game/client/handle/layerScript/Activity/419/Act419Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The rule view names no scenario and gets its text through `data` instead.
 */
export const samples: Samples = {
  act419: { scenario: '419', view: ViewConstantVals.ACTIVITY_419 },
  act419Pass: { scenario: '419', view: Activity419Config.ViewConfig.CREDITREWARD },
  act419Advert: { scenario: '419', view: ViewConstantVals.ACTIVITY_419AD },
  act419Rule: { view: ViewConstantVals.ACTIVITY_419RUEL, data: () => ({ str: '1. 每次射箭消耗1支穿云箭。' }) },
};
