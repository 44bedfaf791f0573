/** Sent instead of a card's position: all cards, or any. */
export const Choice = { ALL: -1, ANY: 0 } as const;
