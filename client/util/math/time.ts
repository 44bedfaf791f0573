import { clock, Component } from '@game/engine';
import { addZeor } from './amounts';

const MINUTE = 60;
const HOUR = 3600;
const DAY = 86_400;
const CLOCK_PATTERN = 'h:%m:%s';

/** Whole seconds, for what lasts a while. They don't tell the time of day. */
export const nowInSeconds = (): number => Math.floor(clock.elapsed() / 1000);

/** Whole days, hours, minutes and seconds of a duration. */
export function splitDuration(seconds: number) {
  return {
    d: Math.floor(seconds / DAY),
    h: Math.floor((seconds % DAY) / HOUR),
    m: Math.floor((seconds % HOUR) / MINUTE),
    s: Math.floor(seconds % MINUTE),
  };
}

/** "02:05", for seconds or for the minutes of a day. The first figure may pass 59. */
export const clockText = (count: number): string =>
  `${addZeor(Math.floor(count / 60))}:${addZeor(Math.floor(count % 60))}`;

/** Such as "03天07小时". */
export function daysAndHours(seconds: number): string {
  const { d, h } = splitDuration(seconds);
  return `${addZeor(d)}天${addZeor(h)}小时`;
}

/** A pattern is pieces between "%", each a field's letter and at most one character to follow it, in field order. */
function fillPattern(pattern: string, fields: Record<string, number>): string {
  const pieces = pattern.split('%');
  let text = '';
  for (const [letter, value] of Object.entries(fields)) {
    if (!pieces[0]?.startsWith(letter)) continue;
    text += addZeor(value) + pieces[0].charAt(1);
    pieces.shift();
  }
  return text;
}

function localTime(timestamp: number) {
  const date = new Date(timestamp);
  return {
    Y: date.getFullYear(),
    M: date.getMonth() + 1,
    D: date.getDate(),
    h: date.getHours(),
    m: date.getMinutes(),
    s: date.getSeconds(),
  };
}

/** Now, in milliseconds. */
export function getUnix(): number {
  return clock.now();
}

/** Local time by a pattern such as "Y-%M-%D %h:%m". */
export function unixTimeConver(timestamp: number, pattern = CLOCK_PATTERN): string {
  return fillPattern(pattern, localTime(timestamp));
}

/** A duration by a pattern such as "d天%h时". A field that the pattern lacks is dropped, not carried: see `waitText`. */
export function converSecondTime(seconds: number, pattern = CLOCK_PATTERN): string {
  return fillPattern(pattern, splitDuration(seconds));
}

/** How long something lasts yet, such as "01:02:05", or "1天01:02:05". The pattern is for what is left of the days. */
export function waitText(seconds: number, pattern = CLOCK_PATTERN): string {
  const duration = splitDuration(seconds);
  return `${duration.d > 0 ? `${duration.d}天` : ''}${fillPattern(pattern, duration)}`;
}

export function converCutDownToMAndS(seconds: number, minuteUnit = '分', secondUnit = '秒'): string {
  return `${Math.floor(seconds / MINUTE)}${minuteUnit}${seconds % MINUTE}${secondUnit}`;
}

export function converCutDownToDHMS(
  seconds: number,
  dayUnit = '天',
  hourUnit = '时',
  minuteUnit = '分',
  secondUnit = '秒',
): string {
  const { d, h, m, s } = splitDuration(seconds);
  return `${d > 0 ? d + dayUnit : ''}${h}${hourUnit}${m}${minuteUnit}${s}${secondUnit}`;
}

export function converCutDownToDH(seconds: number, dayUnit = '天', hourUnit = '时'): string {
  const { d, h } = splitDuration(seconds);
  return `${d}${dayUnit}${h}${hourUnit}`;
}

export function converMinTime(minutes: number): string {
  const { d, h, m } = splitDuration(minutes * MINUTE);
  return `${d}天${h}时${m}分`;
}

export function formatDateTime(timestamp: number): string {
  const { Y, M, D, h } = localTime(timestamp);
  return `${Y}年${M}月${D}日${h}时`;
}

/** Waits in the stage's time, at least one frame, so it keeps step with what moves there at any frame rate. */
export async function delayTime(milliseconds: number): Promise<void> {
  const waiter = new Component();
  await waiter.wait(milliseconds / 1000);
  waiter.destroy();
}
