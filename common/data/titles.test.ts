/*
 * Joins both title lists and expects no entry that already occurs earlier in the joined list.
 */
import { expect, it } from 'vitest';
import { LEVEL_TITLES, WORN_TITLES } from './titles';

it('gives no title twice', () => {
  const all: string[] = [...LEVEL_TITLES, ...WORN_TITLES];
  expect(all.filter((title, index) => all.indexOf(title) !== index)).toEqual([]);
});
