const MINUTE_MS = 60_000;

/** How long after its beginning a play that calls everybody is worth coming for. */
export const CallLasts = {
  luckyBag: 9 * MINUTE_MS,
  clubBoss: 10 * MINUTE_MS,
  worldBoss: 20 * MINUTE_MS,
} as const;
