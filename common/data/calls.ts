const MINUTE_MS = 60_000;

/** Sent instead of the seconds left, this withdraws a call. */
export const TOO_LATE = -1;

/** How long a call to a play is worth answering. */
export const CallLasts = {
  duel: MINUTE_MS,
  privateRoom: MINUTE_MS,
  luckyBag: 9 * MINUTE_MS,
  clubBoss: 10 * MINUTE_MS,
  worldBoss: 20 * MINUTE_MS,
} as const;

/** How long a player may think about an invitation to a private room, or a knock at his. Then it is declined. */
export const DOOR_ANSWER_SECONDS = 15;
