/*
 * Shows the advert pop-up with three sample posters.
 */
import type { Samples } from '@game/assets/Sample';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

function stockAdverts(): void {
  const session = GameUtil.globalDataInfo;
  // Taken before the push, so the index points at the first new poster: with two adverts present
  // it becomes 2.
  session.ADINDEX = session.getADURL().length;
  session.pushADURL(['carnival', 'symbols', 'signIn'].map(name => ({ img: `fish/common3/res/poster-${name}` })));
}

export const samples: Samples = { adverts: { view: ViewConstantVals.POPUP, data: stockAdverts } };
