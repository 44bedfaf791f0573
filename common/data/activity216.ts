export const WishStatus = { OPEN: 1, RUNNING: 2, USED: 3 } as const;
