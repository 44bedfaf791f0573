/*
 * Collects the wings whose bond matches no cannon skill's kind and expects none; a wing without a
 * bond passes.
 */
import { expect, it } from 'vitest';
import { CANNON_SKILLS } from './cannonSkills';
import { WINGS } from './wings';

it('pairs each wing with a cannon whose skill gains by it', () => {
  const kinds = CANNON_SKILLS.map(({ kind }) => kind);
  expect(WINGS.filter(({ bond }) => bond && !kinds.includes(bond))).toEqual([]);
});
