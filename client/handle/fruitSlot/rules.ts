/*
 * Holds the rules that turn the server's awards, pay table and symbol map into what the machine
 * shows. The functions are pure: they keep no state and leave their arguments alone. Awards are
 * first sorted by award type, and the fruit is looked at only after that.
 */
import { FruitAwardType, FruitKind, PAY_LINES } from '@game/common/data/fruitSlot';
import { fixedDigits } from '@game/common/digits';
import type { FruitAward, FruitRule } from '@game/common/proto';

export const JACKPOT_DIGITS = 9;

export interface BigWin {
  type: '777' | 'manbar' | 'free' | 'baojiang';
  count: number;
}

export const pictureOfKind = (kind: number): string => `/fish/ShuiGuoJi/res/fruits/gui-lfj-icon-${kind}`;

export const jackpotText = (shown: number): string => fixedDigits(shown, JACKPOT_DIGITS);

/** Rounded, since a hundred times 0.07 is not quite 7. */
const percent = (share: number) => `${Math.round(share * 10_000) / 100}%`;

/**
 * An empty array stands for a plain fruit, because flatMap then drops it from the list.
 */
function asBigWin({ awardType, fruitType, itemCount, freeCount, jackpot }: FruitAward): BigWin | [] {
  if (awardType === FruitAwardType.FREE) return { type: 'free', count: freeCount };
  if (awardType === FruitAwardType.JACKPOT) return { type: 'baojiang', count: jackpot };
  if (fruitType === FruitKind.SEVEN) return { type: '777', count: itemCount };
  return fruitType === FruitKind.BAR ? { type: 'manbar', count: itemCount } : [];
}

/** The last award that is more than a fruit's names the big win, and all of its kind count. */
export function bigWinOf(awards: FruitAward[]): BigWin | null {
  // The order of the awards is kept, and the last one left decides the type. With none left the
  // type is undefined and the result null.
  const wins = awards.flatMap(asBigWin);
  const type = wins.at(-1)?.type;
  return type ? { type, count: wins.reduce((sum, win) => sum + (win.type === type ? win.count : 0), 0) } : null;
}

/**
 * Free spins add nothing to the total, since they are not beans.
 */
function wonBy({ awardType, itemCount, jackpot }: FruitAward): number {
  if (awardType === FruitAwardType.JACKPOT) return jackpot;
  return awardType === FruitAwardType.SCORE ? itemCount : 0;
}

export const totalOf = (awards: readonly FruitAward[]): number => awards.reduce((sum, award) => sum + wonBy(award), 0);

/**
 * A score reads as a multiple of the bet, rounded down: 250 at a bet of 100 gives 2倍. The bet must
 * not be zero.
 */
export function awardText({ awardType, itemCount, freeCount, jackPotPr }: FruitAward, bottom: number): string {
  if (awardType === FruitAwardType.FREE) return `免费${freeCount}次`;
  return awardType === FruitAwardType.JACKPOT ? `奖池${percent(jackPotPr)}` : `${Math.floor(itemCount / bottom)}倍`;
}

export function ruleText(rule: FruitRule): string {
  const { fruitType, count, minItemCount } = rule;
  if (fruitType === FruitKind.FREE) return `${count} 免费${rule.minFreeCount}次~${rule.maxFreeCount}次`;
  if (fruitType === FruitKind.JACKPOT) return `${count} 奖池${percent(rule.minjackpot)}`;
  if (fruitType === FruitKind.SEVEN) return `${count} ${minItemCount}倍~${rule.maxItemCount}倍`;
  return `${count} ${minItemCount}倍`;
}

/** Whether the last reel may bring a fourth symbol of a kind, or the third that is more than a fruit. */
export const hangsOnLastReel = (map: number[]): boolean =>
  PAY_LINES.some(cells => {
    // Cells count from 1 and the map from 0. The first cell is skipped.
    const [, second, third, fourth] = cells.map(cell => map[cell - 1]);
    // The third and fourth must match in either case, so a pair that ended earlier in the line
    // gives no hope.
    return third === fourth && (second === third || third >= FruitKind.BAR);
  });
