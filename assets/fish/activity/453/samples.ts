/*
 * Lists the main view of activity 453 and four of its side views as samples.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity453Config } from '@game/client/handle/layerScript/Activity/453/Activity453Data';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

/**
 * The side views' identifiers come from the activity's own configuration, the main view's from the
 * shared constants.
 */
const { SIGN, CHALLENGE, GIFT, SCORE } = Activity453Config.SubView;

/**
 * A sample may leave out its scenario, as two of these do.
 */
export const samples: Samples = {
  act453: { scenario: '453', view: ViewConstantVals.ACTIVITY_453 },
  act453Sign: { scenario: '453', view: SIGN },
  act453Challenge: { view: CHALLENGE },
  act453Gift: { scenario: '453', view: GIFT },
  act453Score: { view: SCORE },
};
