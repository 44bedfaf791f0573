import { propNameOf } from '@game/common/data/catalogue';
import type { Award } from '@game/common/data/props';

export type Chance = Award & { readonly weight: number };

/** Reads a table whose rows are a weight and its prize. */
export const chances = (...rows: [weight: number, prize: Award][]): Chance[] =>
  rows.map(([weight, prize]) => ({ ...prize, weight }));

/** The text from which clients list a draw's probabilities: a titled section for each table. */
export function probDescOf(sections: readonly (readonly [title: string, prizes: readonly Chance[]])[]): string {
  const fields = sections.flatMap(([title, prizes], section) => {
    const whole = prizes.reduce((sum, { weight }) => sum + weight, 0);
    const cells = prizes.map(({ id, count, weight }, cell) => [
      `content${section + 1}_${cell + 1}`,
      `${propNameOf(id)}x${count} <color=#d9342b>${+((100 * weight) / whole).toFixed(2)}%</c>`,
    ]);
    return [[`title${section + 1}`, title], ...cells];
  });
  return JSON.stringify(Object.fromEntries(fields));
}
