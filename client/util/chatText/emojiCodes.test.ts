/*
 * Checks how messages split into text and emoji numbers, with out-of-range codes such as `#99`
 * left as text.
 */
import { expect, test } from 'vitest';
import { splitEmoji } from './emojiCodes';

test.each([
  ['abc#05def', ['abc', 5, 'def']],
  ['#1#12', [1, 12]],
  ['#123', [12, '3']],
  ['abc#99 #0#24', ['abc#99 #0', 24]],
  ['##7#', ['#', 7, '#']],
  ['', []],
])('"%s"', (message, pieces) => expect(splitEmoji(message)).toEqual(pieces));

test('a code of another shape', () => {
  // With one digit at most, `*12` is emoji 1 and a plain 2; 7 is above 5.
  expect(splitEmoji('#1*12*7', { subSymbol: '*', sublenght: 1, _emojiMaxNum: 5 })).toEqual(['#1', 1, '2*7']);
});
