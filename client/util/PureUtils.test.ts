/*
 * Checks the numerals, durations, rich text and node helpers of `PureUtils`, mostly as a table of
 * calls and exact results.
 */
import { Node } from '@game/engine';
import { expect, test } from 'vitest';
import { PureUtils as P } from './PureUtils';

// `convertNumberToCh` gives the empty text for 0 and for 100. 90,061 seconds are 86,400 + 3600 +
// 60 + 1, so each unit shows a one. With false as its second argument the duration leaves out the
// seconds.
test.each<[() => unknown, unknown]>([
  [() => [0, 10, 11, 20, 99, 100].map(P.convertNumberToCh), ['', '十', '十一', '二十', '九十九', '']],
  [() => [101, 110, 20_300].map(P.convertNumberToChPlus), ['一百一', '一百一十', '二万三百']],
  [() => P.transferTimeInSecToDayHourMinSecend(90_061).display, '1天01小时01分钟01秒'],
  [() => P.transferTimeInSecToDayHourMinSecend(3661, false).display, '01小时01分钟'],
  [() => P.conveTimeToZh(-5).second_str, '00'],
  [() => P.convertStrToRichText('1.5倍3', 'w', 'n'), '<color=n>1.5</color><color=w>倍</color><color=n>3</color>'],
  [() => P.splitNumAndStr('12金币3.5'), { nums: ['12', '3.5'], text: ['', '金币', ''] }],
  [() => P.converRichTextToStr('<color=#fff>金\n币</c>'), '金币'],
  [
    () => P.sliceByNumber('第1 2关').map(run => [run.type, run.value]),
    [
      [1, '第'],
      [0, '1 2'],
      [1, '关'],
    ],
  ],
  [() => P.fairlyRandom([]), undefined],
])('%s is %j', (call, expected) => expect(call()).toEqual(expected));

test('ensureChildren makes the rows that are missing and hides those left over', () => {
  const list = new Node();
  P.ensureChildren(list, 3, () => new Node());
  P.ensureChildren(
    list,
    2,
    () => new Node(),
    (row, index) => (row.name = `row${index}`),
  );
  // The third row from the first call is still a child but inactive, so it yields false in place
  // of its name.
  expect(list.children.map(row => row.active && row.name)).toEqual(['row0', 'row1', false]);
});
