import { readdirSync } from 'node:fs';
import { basename, dirname } from 'node:path';
import { expect } from 'vitest';

/**
 * The cases that fall to the running test file. `views.1.test.ts`, `views.2.test.ts` and so on take turns, so that they
 * spread over the cores; one more such file is one more share. With `ONLY=fish/mail,fish/shop` the first file runs
 * alone, and takes the cases whose paths contain one of these.
 */
export function shareOf<Case>(cases: readonly Case[], pathOf: (each: Case) => string): Case[] {
  const folders = process.env.ONLY?.split(',');
  if (folders) return cases.filter(each => folders.some(folder => pathOf(each).includes(folder)));

  const file = expect.getState().testPath!;
  const [subject, , kind] = basename(file).split('.');
  const shares = readdirSync(dirname(file)).filter(
    name => name.startsWith(`${subject}.`) && name.includes(`.${kind}.`),
  );
  return cases.filter((_, index) => shares[index % shares.length] === basename(file));
}
