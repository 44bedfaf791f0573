import { PropmultManager } from '@game/client/util/PropmultManager';
type Amounts = Record<'score' | 'lottery' | 'xp', number | string> & { desc: string };

/** A match's own words for its award, or else the last of its amounts that isn't nothing. */
export function awardText({ desc, score, lottery, xp }: Amounts, shorten: (amount: number) => string): string {
  const amounts = Object.entries({
    幸运豆: PropmultManager.convertNumberByMultRate(Number(score)),
    奖券: lottery,
    经验: xp,
  });
  const [unit, amount] = amounts.findLast(([, count]) => Number(count) > 0) ?? [];
  return desc || (unit ? shorten(Number(amount)) + unit : '');
}
