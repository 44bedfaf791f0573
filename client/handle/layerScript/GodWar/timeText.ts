import { toFixed2, transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';

/** Such as "01:02:05". Whole days are left out. */
export function timeText(seconds: number): string {
  const { hour, minute, second } = transferTimeInSecToDayHourMinSecend(seconds);
  return [hour, minute, second].map(toFixed2).join(':');
}
