/** The pirate's card opens so long after it was drawn. */
export const PIRATE_WAIT_MINUTES = 10;

/** The server's status of a card. */
export const QTLRewardState = { NONE: 1, CHARGE: 2, CANGET: 3, GONE: 4 } as const;
