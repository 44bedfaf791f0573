/** What invited players bring. As bits: which of it has reached its most. */
export const Yield = { POINTS: 1, BEANS: 2 } as const;

export const InviteeStatus = { ONLINE: 1, OFFLINE: 2, LEFT: 3 } as const;

/** Above it, no invitation can be accepted any more. */
export const HIGHEST_LEVEL_TO_BIND = 10;
