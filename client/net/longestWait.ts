/** After this long a player has stopped waiting for what he has asked for. An answer that still comes is news to him. */
export const LONGEST_WAIT_SECONDS = 10;
export const LONGEST_WAIT_MS = LONGEST_WAIT_SECONDS * 1000;
