/** What the event's shared claim is for. */
export const Claim = { LOGINS: 1, TASKS: 2, REBATES: 3 } as const;

/** In the place of a day, for the box that all of them earn. */
export const ALL_DAYS = 0;
