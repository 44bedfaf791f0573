/*
 * Lets two armies duel with blows that depend only on the striker's level and luck, and returns
 * both line-ups with the outcome.
 */
import type { Dice } from '../../../core/Dice';
import { duel } from '../../../families/duel';

export interface Fighter {
  id: number;
  lv: number;
}

/**
 * At level 10 health is 2000, and a blow of 410 ranges from 246 to 574 with luck.
 */
const healthAt = (level: number) => 800 + 120 * level;
const strengthAt = (level: number) => 170 + 24 * level;
const LUCK = [0.6, 1.4] as const;

const lineUp = (army: readonly Fighter[]) =>
  army.map((card, index) => ({ ...card, type: index + 1, pos: index + 1, hp: healthAt(card.lv) }));

export function fight(dice: Dice, ...armies: [self: readonly Fighter[], enemy: readonly Fighter[]]) {
  const [self, enemy] = armies.map(lineUp);
  const outcome = duel(dice, [self, enemy], ({ lv }) => ({
    damage: Math.round(strengthAt(lv) * dice.between(...LUCK)),
  }));
  return { self, enemy, ...outcome };
}
