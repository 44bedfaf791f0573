export const WishStatus = { OPEN: 1, RUNNING: 2, USED: 3 } as const;

/** The `code` of a reply that has done what was asked. */
export const DONE = 1;
