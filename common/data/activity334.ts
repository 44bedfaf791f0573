/** How a challenge to a contest is answered. */
export const Answer = { ACCEPT: 1, REFUSE: 2 } as const;

/** How a player takes part in a contest. */
export const Role = { CHALLENGER: 1, CHALLENGED: 2 } as const;
