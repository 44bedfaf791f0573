/*
 * Supplies made-up data for showing three of the machine's views without a played round.
 */
import type { Samples } from '@game/assets/Sample';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { FRUIT_KINDS, PAYING_COUNTS } from '@game/common/data/fruitSlot';
import { buildProto } from '@game/common/proto';

/**
 * One award of each type, each filling its own field: coins, free spins or a share of the jackpot.
 */
const resultInfo = [
  { awardType: 1, fruitType: 4, count: 4, itemCount: 12_000 },
  { awardType: 2, fruitType: 12, count: 3, freeCount: 10 },
  { awardType: 3, fruitType: 13, count: 3, jackpot: 250_000, jackPotPr: 0.05 },
].map(award => buildProto.FruitAward.create(award));

/**
 * Shared by every rule; kind and count are added after the spread.
 */
const MOST = { minItemCount: 500, maxItemCount: 900, minFreeCount: 5, maxFreeCount: 15, minjackpot: 0.05 };

/** A rule for each count of each kind, as the server orders them. */
const payTable = () =>
  Array.from({ length: FRUIT_KINDS }, (_, kind) => kind + 1).flatMap(fruitType =>
    PAYING_COUNTS.map(count => buildProto.FruitRule.create({ ...MOST, fruitType, count })),
  );

/**
 * `payTable` runs through the counts within each kind, the same order in which the rule view lists
 * its labels.
 */
export const samples: Samples = {
  slotBigWin: { view: Views.SGJBJRESULT, data: () => ({ type: '777', count: 777_700 }) },
  slotRule: { view: Views.SGJRULE, data: payTable },
  slotResult: { view: Views.SGJRESULT, data: () => ({ resultInfo, baseBet: 100 }) },
};
