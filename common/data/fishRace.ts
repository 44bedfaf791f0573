/** What both sides know of the fish race. A plan is a fish's speed in each segment of the race. */

export const RACE_LENGTH = 16_000;
/** Skills close when the first fish has come this far. */
export const SPRINT_LENGTH = 13_000;
export const SEGMENTS = 40;
export const SEGMENT_SECONDS = 0.5;
/** What a bet on the winner brings back, stake included. */
export const RACE_ODDS = 3.8;

export const RaceStage = { BET: 1, COUNTDOWN: 2, RUN: 3, AWARD: 4, STOPPED: 5 } as const;
export const BetKind = { SCORE: 0, DIAMOND: 1 } as const;
export const RaceSkill = { NONE: 0, HAMMER: 1, FREEZE: 2 } as const;
/** How a bet or a skill is answered. */
export const RaceResult = { TOO_POOR: -3, CLOSED: -2, INVALID: -1, DONE: 0, MISSED: 1, SLOWED: 2 } as const;

/** The speed that a hit takes, by skill. */
export const SLOWING = [0, 200, 400];

/** Counts from 1; the last segment lasts until the race stops. */
export const segmentAt = (seconds: number): number => Math.min(SEGMENTS, Math.floor(seconds / SEGMENT_SECONDS) + 1);

/** The plan after a hit in that segment: the fish falls back for three segments, and later makes up for it. */
export function slowed(plan: readonly number[], segment: number, amount: number): number[] {
  return plan.map((speed, entry) => {
    if (entry > segment && entry <= segment + 3) return speed - amount;
    return entry >= segment + 5 && entry < SEGMENTS ? speed + (4 * amount) / (SEGMENTS - 4 - segment) : speed;
  });
}
