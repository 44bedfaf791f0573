/*
 * Checks the duel with seeded dice: enough training turns a loss into a win, and the damage told
 * in the steps agrees with the result. The helper gives the hero a newcomer's skills and the
 * guardian none, so the skill steps that the last check looks for can only come from the hero.
 */
import { Season1007PropertyEnum as Property } from '@game/common/data/skyClimb';
import { describe, expect, it } from 'vitest';
import { Dice } from '../../../core/Dice';
import { duel } from './duel';
import { attributesAt, attributesOf, newcomer } from './Hero';

/** Lets a hero with every attribute raised so often fight a guardian of that strength. */
function fight(raised: number, guardian: number, seed = 'a') {
  const hero = newcomer();
  for (const training of Object.keys(hero.raised)) hero.raised[Number(training)] = raised;
  const own = { attributes: attributesOf(hero), skills: hero.skills };
  const other = { attributes: attributesAt(guardian), skills: {} };
  return { ...duel(Dice.seeded(seed), own, other), own, other };
}

describe('a fight of the climb', () => {
  it('is lost by a newcomer and won once he has trained', () => {
    expect(fight(0, 10).win).toBe(false);
    expect(fight(20, 10).win).toBe(true);
  });

  it.each(['a', 'b', 'c', 'd', 'e', 'f'])('ends when the damage told has used up one side (%s)', seed => {
    const { rounds, win, own, other } = fight(10, 11, seed);
    const steps = rounds.flatMap(({ roundInfo }) => roundInfo ?? []);
    const taken = (side: number) =>
      steps.filter(step => step.targetPos === side).reduce((sum, { damage }) => sum + (damage ?? 0), 0);
    // Damage isn't capped at the health left, so the sum may pass the full health. With the next
    // check this also shows that a fall ended the fight, not the round limit.
    expect(taken(2) >= other.attributes[Property.HP]).toBe(win);
    expect(taken(1) >= own.attributes[Property.HP]).toBe(!win);
    // All three skills are used, and what they raise ends again.
    expect(steps.map(({ skillId }) => skillId)).toEqual(expect.arrayContaining([0, 1, 2, 3, -2]));
  });
});
