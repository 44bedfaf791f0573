/*
 * Checks `lengthText` on both sides of one hour, below which minutes are rounded up: half a minute
 * reads as 1.
 */
import { expect, it } from 'vitest';
import { DAY_MS, HOUR_MS, lengthText, MINUTE_MS } from './days';

it.each([
  [6 * DAY_MS + 3 * HOUR_MS, '6天3小时'],
  [HOUR_MS, '0天1小时'],
  [HOUR_MS - 1, '60分钟'],
  [MINUTE_MS / 2, '1分钟'],
])('writes %i milliseconds as %s, and never as nothing', (ms, text) => expect(lengthText(ms)).toBe(text));
