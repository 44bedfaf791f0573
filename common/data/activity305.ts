export const Option = { ACCEPT: 0, COMMIT: 1, GIVE_UP: 2 } as const;

/** Where a base task stands. */
export const TaskStatus = { UNDER_WAY: 1, OPEN: 2, DONE: 3, EXPIRED: 4, GIVEN_UP: 5 } as const;
