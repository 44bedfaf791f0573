/** Whether the player can bow to somebody on a board. */
export const Worship = { NO: 0, DONE: 1, YES: 2 } as const;
