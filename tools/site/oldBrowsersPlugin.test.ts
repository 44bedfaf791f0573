/*
 * Feeds small scripts and style sheets to the two checks that a build goes through. Each row gives
 * the beginnings of the expected problems, and an empty list means that nothing may be reported.
 * The last test ties the guide's wording to the versions that both checks use.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { findNewerStyles } from './newerStyles';
import { findNewer } from './oldBrowsersPlugin';
import { OLDEST } from './oldestBrowsers';

/**
 * The left side of the assignment puts "toSorted" among the scripts' own names. These are taken
 * off after all scripts are read, so it counts although index.js comes second.
 */
const A_STAND_IN = 'Array.prototype.toSorted ??= function () { return this.slice().sort(); };';

// A class with its own `from` doesn't excuse "Iterator.from", since the name with its owner is
// looked up first. Likewise `values()` makes the next call an iterator's, except on `Object`,
// whose `values` gives a list.
test.each([
  [
    'what the oldest browsers know',
    'class Fish { #kind = [3, 1].at(-1); swim = () => structuredClone(this.#kind) }',
    [],
  ],
  ['a method that came later', 'scores.toSorted()', ['"toSorted"']],
  ['one with a stand-in in another script', 'scores.toSorted()', [], A_STAND_IN],
  ['a later function of an old interface', 'AbortSignal.timeout(9)', ['"AbortSignal.timeout"']],
  ['a later function of a known name', 'Iterator.from(crew)', ['"Iterator.from"'], 'class Crew { static from() {} }'],
  ['a later method of an iterator', 'crews.values().map(swim)', ['"Iterator.map"']],
  ['the same method of a list', 'Object.values(crews).map(swim)', []],
  ['a later interface', 'new URLPattern(text)', ['"URLPattern.URLPattern"']],
  ['a block that was left as it is', 'class Fish { static { swim() } }', ['a static block']],
  ['an expression that looks behind', 'text.split(/(?<=。)/)', ['a look-behind']],
  ['later syntax', 'text.match(/[\\p{L}--[a-z]]/v)', ['"Invalid regular expression flag']],
])('the check of a build meets %s', (_, code, problems, standIns = '') => {
  const found = findNewer({ 'feature.js': code, 'index.js': standIns });
  // With no problem expected the length is undefined, so an unexpected one is shown whole.
  expect(found.map(problem => problem.slice(0, problems[0]?.length))).toEqual(problems);
});

test.each([
  ['what the oldest browsers know', 'a:not([hidden]) { inset: 0; transform: rotate(3deg) }', []],
  ['a later selector', 'body:has(input:focus) { left: 0 }', ['body:has']],
  ['a later rule', '@container (width > 1px) { a { left: 0 } }', ['@container']],
  ['a later property', 'a { text-wrap: balance }', ['text-wrap']],
  ['a later unit', 'a { width: 50dvh }', ['width']],
  ['a later function', 'a { color: color-mix(in srgb, red, blue) }', ['color']],
  ['a later value behind an older one', 'a { width: 50vh; width: 50dvh }', []],
  ['one that is asked for first', '@supports (width: 1dvh) { a { width: 50dvh } }', []],
  ['a property that some know by a prefix', 'a { -webkit-user-select: none; user-select: none }', []],
  ['the same without the prefix', 'a { user-select: none }', ['user-select']],
])('the check of the styles meets %s', (_, css, problems) => {
  const found = findNewerStyles(css);
  // Skips the opening quote and cuts each problem to its own expected length. A surplus one stays
  // and fails the comparison.
  expect(found.map((problem, index) => problem.slice(1, 1 + (problems[index] ?? problem).length))).toEqual(problems);
});

test('the guide promises the browsers that the check holds', () => {
  const { safari, chrome, firefox } = OLDEST;
  const promise = `Safari or iOS ${safari}, Chrome, Edge or Android's web view ${chrome}, or Firefox ${firefox};`;
  expect(readFileSync('docs/serving.md', 'utf8')).toContain(promise);
});
