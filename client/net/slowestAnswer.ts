/** On a slow line an answer takes up to four seconds. Whatever waits for one may take it for lost only after this. */
export const SLOWEST_ANSWER_SECONDS = 5;
export const SLOWEST_ANSWER_MS = SLOWEST_ANSWER_SECONDS * 1000;

/** After this long a player has stopped waiting for what he has asked for. An answer that still comes is news to him. */
export const LONGEST_WAIT_SECONDS = 10;
export const LONGEST_WAIT_MS = LONGEST_WAIT_SECONDS * 1000;
