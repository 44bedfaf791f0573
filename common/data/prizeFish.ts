/** What a room hears of the fish that carry a prize. */
export const PrizeFishNews = { GONE: 0, PRIZE_GREW: 5, CAUGHT: 6 } as const;
