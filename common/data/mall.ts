/** The mark on a recommended offer. */
export const Tag = { HOT: 0, GREAT_VALUE: 1 } as const;
