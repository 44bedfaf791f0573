/** One seed, unless `SEEDS=2,3,4` asks for others. */
export const SEEDS = (process.env.SEEDS ?? '1').split(',').map(Number);

/** One case in so many, and the same ones every day. A run that asks for seeds or names gets them all. */
export function oneIn<Case>(count: number, cases: readonly Case[]): Case[] {
  if (process.env.SEEDS || process.env.ONLY) return [...cases];
  return cases.filter((_, index) => index % count === 1);
}
