import type { Award } from '@game/common/data/props';
import { awardName } from './awards';

export type Chance = Award & { readonly weight: number };

/** Reads a table whose rows are a weight and its prize. */
export const chances = (...rows: [weight: number, prize: Award][]): Chance[] =>
  rows.map(([weight, prize]) => ({ ...prize, weight }));

/** A line for each prize, with its share of the whole. */
export function chanceLines(prizes: readonly Chance[]): string[] {
  const whole = prizes.reduce((sum, { weight }) => sum + weight, 0);
  return prizes.map(prize => `${awardName(prize)} <color=#d9342b>${+((100 * prize.weight) / whole).toFixed(2)}%</c>`);
}

/** The text from which clients list a draw's probabilities: a titled section for each table. */
export function probDescOf(sections: readonly (readonly [title: string, prizes: readonly Chance[]])[]): string {
  const fields = sections.flatMap(([title, prizes], section) => {
    const cells = chanceLines(prizes).map((line, cell) => [`content${section + 1}_${cell + 1}`, line]);
    return [[`title${section + 1}`, title], ...cells];
  });
  return JSON.stringify(Object.fromEntries(fields));
}
