import { FruitAwardType, FruitKind, netOf, PAY_LINES, PAYING_COUNTS, REELS, ROWS } from '@game/common/data/fruitSlot';
import { buildProto, type FruitAward, type FruitRule } from '@game/common/proto';
import { range } from '@game/common/range';
import type { Dice } from '../../../core/Dice';

/** The bets per line. */
export const BOTTOMS = [100, 200, 500, 1000, 2000, 5000, 10_000];

const times = (...multiples: number[]) => multiples.map(times => ({ minItemCount: times, maxItemCount: times }));

/** By kind: its weight, and what five, four and three in a row pay. Without the jackpot, 91% flow back. */
const SYMBOLS = [
  { weight: 19, pays: times(80, 20, 5) },
  { weight: 16, pays: times(120, 30, 8) },
  { weight: 12, pays: times(250, 60, 15) },
  { weight: 9, pays: times(500, 120, 30) },
  { weight: 7, pays: times(800, 240, 60) },
  { weight: 6, pays: times(1000, 360, 90) },
  { weight: 5, pays: times(1500, 500, 150) },
  { weight: 4, pays: times(2000, 700, 200) },
  { weight: 4, pays: times(2500, 800, 250) },
  { weight: 3, pays: times(3000, 1000, 350) },
  { weight: 4, pays: times(4000, 1500, 400) },
  { weight: 5, pays: [40, 20, 8].map(least => ({ minFreeCount: least, maxFreeCount: 2 * least })) },
  { weight: 3, pays: [0.1, 0.03, 0.01].map(minjackpot => ({ minjackpot })) },
  { weight: 3, pays: [5000, 2000, 500].map(least => ({ minItemCount: least, maxItemCount: 1.8 * least })) },
].map((symbol, index) => ({ ...symbol, kind: index + 1 }));

export const RULES: FruitRule[] = SYMBOLS.flatMap(({ kind, pays }) =>
  pays.map((pay, index) => buildProto.FruitRule.create({ fruitType: kind, count: PAYING_COUNTS[index], ...pay })),
);

export const drawMap = (dice: Dice): number[] => range(1, REELS * ROWS).map(() => dice.weighted(SYMBOLS).kind);

/** Finds the row of equal symbols that pays on a line, wherever it begins. */
function runOn(kinds: number[]) {
  // Three or more of five in a row always include the middle reel.
  const middle = Math.floor(REELS / 2);
  let [first, last] = [middle, middle];
  while (kinds[first - 1] === kinds[middle]) first--;
  while (kinds[last + 1] === kinds[middle]) last++;
  const rule = RULES.find(({ fruitType, count }) => fruitType === kinds[middle] && count === last - first + 1);
  return rule && { rule, reels: range(first, last) };
}

/** What a row wins. A higher bet wins a larger share of the jackpot, which leaves the pool at once. */
function awardFor(rule: FruitRule, bottom: number, pool: { jackpot: number }, dice: Dice): Partial<FruitAward> {
  if (rule.fruitType === FruitKind.FREE) {
    return { awardType: FruitAwardType.FREE, freeCount: dice.integer(rule.minFreeCount, rule.maxFreeCount) };
  }
  if (rule.fruitType !== FruitKind.JACKPOT) {
    return { awardType: FruitAwardType.SCORE, itemCount: bottom * dice.integer(rule.minItemCount, rule.maxItemCount) };
  }
  const jackPotPr = rule.minjackpot * (BOTTOMS.indexOf(bottom) + 1);
  const jackpot = Math.floor(pool.jackpot * jackPotPr);
  pool.jackpot -= jackpot;
  return { awardType: FruitAwardType.JACKPOT, jackPotPr, jackpot };
}

/** Works out what a map wins. Each line that pays has one award. */
export function judge(map: number[], bottom: number, pool: { jackpot: number }, dice: Dice) {
  const wins = PAY_LINES.flatMap((cells, index) => {
    const run = runOn(cells.map(cell => map[cell - 1]));
    return run ? { index, ...run } : [];
  });
  const awards = wins.map(({ rule }) =>
    buildProto.FruitAward.create({
      fruitType: rule.fruitType,
      count: rule.count,
      ...awardFor(rule, bottom, pool, dice),
    }),
  );
  return {
    shown: {
      map,
      oneLines: wins.map(({ index, reels }) => ({ index, awardItemIndexs: reels })),
      fruitAwardItemds: awards,
    },
    paid: netOf(awards.reduce((sum, { itemCount, jackpot }) => sum + itemCount + jackpot, 0)),
    freeSpins: awards.reduce((sum, { freeCount }) => sum + freeCount, 0),
  };
}
