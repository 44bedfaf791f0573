import { DAY_MS, HOUR_MS, MINUTE_MS, startOfDay } from '@game/common/days';

/** The time for which a room is open. */
export interface Span {
  beginsAt: number;
  endsAt: number;
}

export const isRunning = (span: Span | undefined, now: number): boolean =>
  span !== undefined && span.beginsAt <= now && now < span.endsAt;

export const minutesUntil = (time: number, now: number): number => Math.max(0, Math.ceil((time - now) / MINUTE_MS));

/** Spans that recur from midnight in China. The function returns the one that runs, or else the next. */
const recurring = (everyMs: number, offsetMs: number, lastsMs: number) => (now: number) => {
  const first = startOfDay(0) + offsetMs;
  const beginsAt = first + (Math.floor((now - first - lastsMs) / everyMs) + 1) * everyMs;
  return { beginsAt, endsAt: beginsAt + lastsMs } satisfies Span;
};

/** The fishery rests for the last ten minutes of every four hours. */
export const fisheryHours = recurring(4 * HOUR_MS, 0, 4 * HOUR_MS - 10 * MINUTE_MS);
export const worldBossHours = recurring(DAY_MS, 20 * HOUR_MS, 30 * MINUTE_MS);

/** When China's clocks next strike that hour. */
export const nextStrikeOf = (hour: number, now: number): number => recurring(DAY_MS, hour * HOUR_MS, 0)(now).beginsAt;
