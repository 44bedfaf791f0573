/*
 * Drops pieces on a belt and checks which are placed, how many burst and what is left.
 */
import { expect, it } from 'vitest';
import { dropOnBelt } from './dungeon';

/**
 * Ten pieces, no three alike, so two of the belt's twelve slots stay free.
 */
const PAIRS = [1, 1, 2, 2, 3, 3, 4, 4, 5, 5];

it.each([
  ['two of a kind stay', [1, 2], [1], { placed: [1], burst: 0, left: [1, 2, 1] }],
  ['three burst and the belt closes up', [1, 2, 1], [3, 1], { placed: [3, 1], burst: 3, left: [2, 3] }],
  ['more than three all burst', [1, 1], [1, 1, 1], { placed: [1, 1, 1], burst: 5, left: [] }],
  ['what finds no slot counts for a kind that lies there', [...PAIRS, 6], [7, 5], { placed: [7], burst: 3 }],
  ['and for no other', [...PAIRS, 6, 7], [8, 8, 8], { placed: [], burst: 0, left: [] }],
  ['a full belt without a match is cleared', PAIRS, [6, 7], { placed: [6, 7], burst: 0, left: [] }],
])('%s', (_, belt, drop, turn) => {
  // A row may omit `left`, as the fourth does; it then goes unchecked.
  expect(dropOnBelt(belt, drop)).toMatchObject(turn);
});
