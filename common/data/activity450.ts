export const Option = { COINS: 1, TASK: 2, STAGE: 3, UNLOCK: 4 } as const;

export const StageStatus = { CLAIMABLE: 1, CLAIMED: 2, UNFINISHED: 3 } as const;
