const MINUTE_MS = 60_000;

/** In the place of the seconds that are left, it withdraws a call. */
export const TOO_LATE = -1;

/** How long a call to a play is worth answering. */
export const CallLasts = {
  duel: MINUTE_MS,
  privateRoom: MINUTE_MS,
  luckyBag: 9 * MINUTE_MS,
  clubBoss: 10 * MINUTE_MS,
  worldBoss: 20 * MINUTE_MS,
} as const;

/** An invitation to a private room, or a knock at it, is declined when its player has had it before him for so long. */
export const DOOR_ANSWER_SECONDS = 15;
