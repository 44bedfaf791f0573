/** What the arena's button does. Beyond the day's attempts it is barred. */
export const StartCode = { START: 0, BARRED: 1, RESUME: 3100 } as const;

/** How many match cards unlock it. */
export const UNLOCK_CARDS = 2;
