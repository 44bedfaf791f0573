/*
 * Checks which marks in a text are found and replaced, and how numbers are read from rich text.
 */
import { expect, test } from 'vitest';
import { PropmultManager as P, REG_CANNON_AFX, REG_CANNON_PFX, REG_SCORE_AFX, REG_SCORE_PFX } from './PropmultManager';

const score = (content: string) => REG_SCORE_AFX + content + REG_SCORE_PFX;
const cannon = (content: string) => REG_CANNON_AFX + content + REG_CANNON_PFX;

// `replaceStrL` passes over abc without using up a value, so B reaches the cannon mark.
// `replaceStrPlus` spends both values before it, and 100 merely loses its signs.
test('only replaceStrPlus takes marks that hold no number', () => {
  const text = `${score('12')}和${score('abc')}用${cannon('100')}倍`;
  expect(P.getStrByReg(text)).toEqual(['12', 'abc']);
  expect(P.replaceStrL(text, ['A', 'B'])).toBe(`A和${score('abc')}用B倍`);
  expect(P.replaceStrPlus(text, ['A', 'B'])).toBe('A和B用100倍');
});

test('a number is found inside the tags of a mark', () => {
  expect(P.getNumberByRichText(`${score('<color=#ff0000>500000</c>')}${cannon('-5')}`)).toEqual(['500000', '-5']);
});
