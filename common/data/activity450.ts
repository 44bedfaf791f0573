export const Option = { COINS: 1, TASK: 2, STAGE: 3, UNLOCK: 4 } as const;

/** How many days are free. A player who goes on after them pays for it. */
export const FREE_DAYS = 7;

export const StageStatus = { CLAIMABLE: 1, CLAIMED: 2, UNFINISHED: 3 } as const;
