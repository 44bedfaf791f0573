import { DAY_MS } from '@game/server/calendar/days';

/** One seed, unless `SEEDS=2,3,4` asks for others. */
export const SEEDS = (process.env.SEEDS ?? '1').split(',').map(Number);

const today = Math.floor(Date.now() / DAY_MS);

/** Every so many days each case has its turn. Whoever asks for seeds or names gets them all. */
export function ofToday<Case>(cases: readonly Case[], days: number): Case[] {
  if (process.env.SEEDS || process.env.ONLY) return [...cases];
  return cases.filter((_, index) => index % days === today % days);
}
