import type { Dice } from '../../../core/Dice';

export interface Power {
  attack: number;
  defense: number;
  health: number;
}

/** Hunter and beasts grow alike, so that equals fall at about the third blow. */
export const powerAt = (level: number): Power => ({
  attack: 100 + 20 * level,
  defense: 30 + 6 * level,
  health: 200 + 40 * level,
});

export const added = (a: Power, b: Power): Power => ({
  attack: a.attack + b.attack,
  defense: a.defense + b.defense,
  health: a.health + b.health,
});

/** The two strike in turns, the hunter first, until one has no life left. */
export function fight(dice: Dice, hunter: Power, beast: Power): { isWon: boolean; blows: number[] } {
  const sides = [{ ...hunter }, { ...beast }];
  const blows: number[] = [];
  while (sides.every(side => side.health > 0)) {
    const [{ attack }, target] = blows.length % 2 ? sides.toReversed() : sides;
    const damage = Math.ceil((attack ** 2 / (attack + target.defense)) * dice.between(0.9, 1.1));
    target.health -= damage;
    blows.push(damage);
  }
  return { isWon: sides[0].health > 0, blows };
}
