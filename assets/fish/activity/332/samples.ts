/*
 * Opens the main view of event 332 under its scenario, and the rule view with a sample message
 * passed as its data.
 */
import type { Samples } from '@game/assets/Sample';
import { VoyageTimesViewConstantVals } from '@game/client/handle/layerScript/Activity/332/VoyageTimesConstanVals';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  act332: { scenario: '332', view: ViewConstantVals.ACTIVITY_332 },
  act332Rule: { view: VoyageTimesViewConstantVals.RuleLayer, data: () => ({ msg: '1. 每次启航消耗10支远航船桨。' }) },
};
