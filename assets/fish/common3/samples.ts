import type { Samples } from '@game/assets/Sample';
import { GameUtil } from '@game/client/util/GameUtil';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

function stockAdverts(): void {
  const session = GameUtil.globalDataInfo;
  session.ADINDEX = session.getADURL().length;
  session.pushADURL([1, 2, 3].map(number => ({ img: `fish/bg/bg${number}` })));
}

export const samples: Samples = { adverts: { view: ViewConstantVals.POPUP, data: stockAdverts } };
