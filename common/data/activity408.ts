export const ShipStateEnum = { LEISURE: 1, EXPEDING: 2, OVER: 3 } as const;

/** How the price of a voyage is answered. */
export const Outcome = { DONE: 1, SHORT: -1 } as const;
