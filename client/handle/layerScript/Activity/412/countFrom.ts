import { tell } from '@game/client/util/shorthands';

const MISSING = '请先设置制作数量';

/** Reads the count that a player has typed. What is none gets a tip and gives null. */
export function countFrom(text: string): number | null {
  const count = Math.trunc(Number(text));
  if (text.trim() && !Number.isFinite(count)) tell('请设置正确的制作数量');
  else if (!text.trim() || count < 1) tell(MISSING);
  else return count;
  return null;
}
