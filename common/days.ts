export const MINUTE_MS = 60_000;
export const HOUR_MS = 60 * MINUTE_MS;
export const DAY_MS = 24 * HOUR_MS;
/** Days turn at midnight in China. */
const ZONE_MS = 8 * HOUR_MS;
/** Day 0, 1 January 1970, was a Thursday. */
const FIRST_WEEKDAY = 3;

/** A stretch of whole days. One without an end has `Infinity` of them. */
export interface Run {
  firstDay: number;
  days: number;
}

export const FOR_EVER: Run = { firstDay: 0, days: Infinity };

/** Days are counted from 1970. */
export const dayAt = (ms: number): number => Math.floor((ms + ZONE_MS) / DAY_MS);

export const startOfDay = (day: number): number => day * DAY_MS - ZONE_MS;

export const hourAt = (ms: number): number => Math.floor((ms - startOfDay(dayAt(ms))) / HOUR_MS);

export const secondsToMidnight = (ms: number): number => Math.ceil((startOfDay(dayAt(ms) + 1) - ms) / 1000);

/** The day of the week, from 0 for Monday to 6. */
const weekdayOf = (day: number): number => (day + FIRST_WEEKDAY) % 7;

export function dateOf(day: number): { year: number; month: number; date: number } {
  const date = new Date(day * DAY_MS);
  return { year: date.getUTCFullYear(), month: date.getUTCMonth() + 1, date: date.getUTCDate() };
}

export const firstDayOfWeek = (day: number): number => day - weekdayOf(day);

export const firstDayOfMonth = (day: number): number => day - dateOf(day).date + 1;

export const isWithin = ({ firstDay, days }: Run, day: number): boolean => day >= firstDay && day < firstDay + days;

/** Such as "2027-02-06 12:30:00". */
export const dateTimeText = (ms: number): string => new Date(ms + ZONE_MS).toISOString().slice(0, 19).replace('T', ' ');

/** The moment that such a text names, also with slashes. Not every browser reads a date with dashes and a blank. */
export const timeOfText = (dateTime: string): number => Date.parse(`${dateTime.replaceAll('-', '/')} GMT+0800`);

/** Such as "6天3小时", and in the last hour "12分钟". */
export function lengthText(ms: number): string {
  const hours = Math.floor(ms / HOUR_MS);
  if (hours === 0) return `${Math.ceil(ms / MINUTE_MS)}分钟`;
  return `${Math.floor(hours / 24)}天${hours % 24}小时`;
}

/** The seconds until the week ends. */
export const secondsToMonday = (ms: number): number =>
  Math.ceil((startOfDay(firstDayOfWeek(dayAt(ms)) + 7) - ms) / 1000);
