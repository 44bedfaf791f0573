/**
 * Tells whether a box is unfinished, claimable or already claimed.
 */
export const BoxState = { UNFINISHED: 1, CLAIMABLE: 2, CLAIMED: 3 } as const;
