export const LevelStatus = { NOT_REACHED: 0, CLAIMABLE: 1, CLAIMED: 2, ALL_TAKEN: 3 } as const;

/** How a claim is answered. */
export const Outcome = { CLAIMED: 0, OVER: 1, ALL_TAKEN: 2 } as const;
