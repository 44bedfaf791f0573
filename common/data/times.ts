/** How often a play runs at one request. `ALL` is as often as the player can pay for. */
export const Times = { ALL: 0, ONCE: 1 } as const;
