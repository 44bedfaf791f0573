/*
 * Checks that `Declarations.of` merges the tables of several files, and throws when two of them
 * use the same key.
 */
import { expect, it } from 'vitest';
import { Declarations } from './Declarations';

it('gathers the tables of many files, and names both files of a clash', () => {
  const tables = { 'mail/views.ts': { MAIL: 1 }, 'bag/views.ts': { BAG: 2 } };
  expect(Declarations.of('view', tables).find('BAG')).toBe(2);
  expect(() => Declarations.of('view', { ...tables, 'post/views.ts': { MAIL: 3 } })).toThrow(
    'The view "MAIL" is declared by both "mail/views.ts" and "post/views.ts"',
  );
});
