/** In the place of a card's position. */
export const Choice = { ALL: -1, ANY: 0 } as const;
