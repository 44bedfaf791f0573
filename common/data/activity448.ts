/** What the event's shared command claims. */
export const Claim = { SIGN: 1, TASK: 2, PASS: 3 } as const;

/** What the garden's draw is asked for. */
export const Play = { FLOWER: 1, FLOWERS: 2, HEART: 3, SEASONS: 4 } as const;
