/*
 * Pairs views with sample input, either a data function or a scenario id, so that each can be
 * opened without a real catch.
 */
import type { Samples } from '@game/assets/Sample';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';

export const samples: Samples = {
  jackpot: { view: ViewConstantVals.GOLDFISHBAOJIANG, data: () => ({ score: 86_000, fishType: 97 }) },
  shipSunk: { view: ViewConstantVals.FISHBOSSDIETIPSVIEW, data: () => ({ nickName: '深海捕鱼人', fishType: 71 }) },
  nezhaTimes: { view: ViewConstantVals.NEZHATIPS, scenario: '335' },
  nianTimes: { view: ViewConstantVals.NIANSHOUTIPS, scenario: '338' },
  cardGame: {
    view: ViewConstantVals.POKERFISHANI,
    // Six entries, one for each card in the view, with gains, losses and a zero among them.
    data: () => ({ cardList: ['1000', '-500', '4000', '0', '2000', '-1000'], userScore: 2000 }),
  },
  catchBanner: {
    view: ViewConstantVals.GOLDFISHTIP,
    // The conversion sits inside the function, so it runs when the data is asked for and not on
    // import.
    data: () => ({ name: '深海捕鱼人', score: PropmultManager.convertNumberByMultRate(567_890), fishType: 89 }),
  },
};
