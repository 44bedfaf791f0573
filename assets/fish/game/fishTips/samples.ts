import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  catchBanner: {
    view: ViewConstantVals.GOLDFISHTIP,
    data: () => ({ name: '深海捕鱼人', score: 567_890, fishType: 89 }),
  },
};
