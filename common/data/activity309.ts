export const BoxResult = { DONE: 0, TOO_FEW_LEAVES: 1, NO_SUCH_BOX: 2 } as const;
export const DrawStatus = { DONE: 0, TOO_FEW: 1 } as const;

/** Stands for all claimable tasks in a request. */
export const ALL_TASKS = -1;
