export const Option = { GO_TYPE: 1, START: 2, SIGN: 3, TASK: 4, DRAW: 5 } as const;

/** How the player travels. */
export const GoType = { BIKE: 1, CAR: 2 };
