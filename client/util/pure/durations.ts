/*
 * Splits a count of seconds into days, hours, minutes and seconds, and gives them as Chinese text
 * or padded strings.
 */
import { splitDuration } from '../math/time';

export function toFixed2(n: number): string {
  return n < 10 ? `0${n}` : String(n);
}

export function transferTimeInSecToDayHourMinSecend(seconds: number, withSeconds = true) {
  const { d: day, h: hour, m: minute } = splitDuration(seconds);
  // Not floored, unlike the other fields: 65.5 leaves 5.5.
  const second = seconds % 60;
  const display = `${day ? `${day}天` : ''}${toFixed2(hour)}小时${toFixed2(minute)}分钟${withSeconds ? `${toFixed2(second)}秒` : ''}`;
  return { day, hour, minute, second, display };
}

export function conveTimeToZh(seconds: number) {
  // A negative count would come out as -1 days, so it becomes zero.
  const { day, hour, minute, second } = transferTimeInSecToDayHourMinSecend(Math.max(0, seconds));
  return { day_str: toFixed2(day), hour_str: toFixed2(hour), min_str: toFixed2(minute), second_str: toFixed2(second) };
}
