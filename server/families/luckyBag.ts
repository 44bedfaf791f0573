import { type Award, PropId } from '@game/common/data/props';
import type { Dice } from '../core/Dice';

const OUTCOMES = [
  { weight: 6, id: PropId.SCORE },
  { weight: 2, id: PropId.DIAMOND },
  { weight: 2, id: undefined },
];

/** Whoever opens a lucky bag wins one of the things in it, or none. */
export function openBag(dice: Dice, contents: readonly Award[]): Award | undefined {
  const outcome = dice.weighted(OUTCOMES);
  return contents.find(({ id }) => id === outcome.id);
}
