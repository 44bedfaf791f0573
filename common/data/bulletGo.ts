/** How a draw is answered. */
export const Outcome = { drawn: 1, noTickets: 0, noDraws: -1 } as const;
