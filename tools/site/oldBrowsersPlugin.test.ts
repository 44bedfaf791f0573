import { expect, test } from 'vitest';
import { findNewer } from './oldBrowsersPlugin';

const A_STAND_IN = 'Array.prototype.toSorted ??= function () { return this.slice().sort(); };';

test.each([
  [
    'what the oldest browsers know',
    'class Fish { #kind = [3, 1].at(-1); swim = () => structuredClone(this.#kind) }',
    [],
  ],
  ['a method that came later', 'scores.toSorted()', ['"toSorted"']],
  ['one with a stand-in in another script', 'scores.toSorted()', [], A_STAND_IN],
  ['a later function of an old interface', 'AbortSignal.timeout(9)', ['"timeout"']],
  ['a block that was left as it is', 'class Fish { static { swim() } }', ['a static block']],
  ['an expression that looks behind', 'text.split(/(?<=。)/)', ['a look-behind']],
  ['later syntax', 'text.match(/[\\p{L}--[a-z]]/v)', ['"Invalid regular expression flag']],
])('the check of a build meets %s', (_, code, problems, standIns = '') => {
  const found = findNewer({ 'feature.js': code, 'index.js': standIns });
  expect(found.map(problem => problem.slice(0, problems[0]?.length))).toEqual(problems);
});
