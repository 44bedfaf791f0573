/** The server's status of a card. */
export const QTLRewardState = { NONE: 1, CHARGE: 2, CANGET: 3, GONE: 4 } as const;
