/*
 * Supplies three demo entries, each pairing a view with the message it opens on. Messages are
 * built by functions, so each call makes a new one, and the two carp views draw on the same
 * builder.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';

const deal = () =>
  buildProto.UserCatchedEarthGodBlessFishResp.create({
    cannonMulti: 100,
    currentTurn: 1,
    cards: [10, 0, 50, 15, 100, 20, 0, 30],
    drawBeforeTip: '有缘人，头一张包你中！',
  });

const wager = () =>
  buildProto.UserCatchedLuckyCarpResp.create({ tips: '最高翻8倍', countdown: 15, currentWinScore: 16_000, maxTurn: 3 });

export const samples: Samples = {
  earthGodCards: { view: ViewConstantVals.LANDGODFISHVIEW, data: deal, loggedIn: true },
  carpOffer: { view: ViewConstantVals.LUCKCARPSTARTTIPSVIEW, data: wager },
  carpTable: { view: ViewConstantVals.LUCKCARPVIEW, data: wager },
};
