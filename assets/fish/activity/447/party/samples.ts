/*
 * Names a sample for each of the party's five plays, taking the view from the game's own
 * configuration instead of repeating its value.
 */
import type { Samples } from '@game/assets/Sample';
import { Activity447Config } from '@game/client/handle/layerScript/Activity/447/Activity447Data';

const { MGYL, WLQF, JLHF, LZLX, FIRE } = Activity447Config.SubView.PlayerMethod;

export const samples: Samples = {
  act447Drum: { scenario: '447', view: MGYL },
  act447Dance: { scenario: '447', view: WLQF },
  act447Cards: { scenario: '447', view: JLHF },
  act447Lamps: { scenario: '447', view: LZLX },
  act447Rockets: { scenario: '447', view: FIRE },
};
