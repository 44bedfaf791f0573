/** How a boss has died of a blow. */
export const Fall = { NONE: 0, BLED: 1, EXECUTED: 2 } as const;
