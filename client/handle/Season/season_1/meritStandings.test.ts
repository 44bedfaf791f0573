/*
 * Checks how ten points are split between camps, how a share is rounded, and how the leader is
 * paired with the two others.
 */
import { expect, it } from 'vitest';
import { duelsOf, shareOf, splitOf } from './meritStandings';

// 66:34 is 6.6 points, held at 6, and 55:45 is 5.5, rounded up to 6; the rival gets what is left
// of ten.
it.each([
  [0, 0, 5, 5],
  [66, 34, 6, 4],
  [65, 35, 6, 4],
  [70, 30, 7, 3],
  [55, 45, 6, 4],
  [51, 49, 5, 5],
  [90, 0, 10, 0],
])('splits ten points between %i and %i as %i:%i', (leader, rival, ...split) => {
  expect(splitOf(leader, rival)).toEqual(split);
});

it('counts a share to the nearest point', () => {
  // shareOf has no such hold, so 6.6 becomes 7.
  expect([shareOf(66, 34), shareOf(0, 0), shareOf(0, 9)]).toEqual([7, 5, 0]);
});

it('puts the lower camp first among equals', () => {
  const camps = [4, 9, 9].map((gongXun, index) => ({ camp: index + 1, gongXun, price: 1 }));
  expect(duelsOf(camps).map(({ leader, rival }) => [leader, rival])).toEqual([
    [2, 3],
    [2, 1],
  ]);
  expect(duelsOf([]).map(({ leader, rival }) => [leader, rival])).toEqual([
    [1, 2],
    [1, 3],
  ]);
});
