/*
 * Shares are cut, not rounded: 0.999 stays 99%, while 0.57 keeps its 57% despite binary error.
 */
import { expect, test } from 'vitest';
import { percentText } from './amountText';

test.each([
  [0.29, '29%'],
  [0.57, '57%'],
  [0.355, '35%'],
  [0.999, '99%'],
  [1, '100%'],
])('a share of %d reads %s', (share, text) => {
  expect(percentText(share)).toBe(text);
});
