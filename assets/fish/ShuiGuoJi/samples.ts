import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto } from '@game/common/proto';

const resultInfo = [
  { awardType: 1, fruitType: 4, count: 4, itemCount: 12_000 },
  { awardType: 2, fruitType: 12, count: 3, freeCount: 10 },
  { awardType: 3, fruitType: 13, count: 3, jackpot: 250_000, jackPotPr: 0.05 },
].map(award => buildProto.FruitAward.create(award));

export const samples: Samples = {
  slotBigWin: { view: Views.SGJBJRESULT, data: () => ({ type: '777', count: 777_700 }) },
  slotResult: { view: Views.SGJRESULT, data: () => ({ resultInfo, baseBet: '100' }) },
};
