/** On a slow line an answer takes up to four seconds. Whatever waits for one may take it for lost only after this. */
export const SLOWEST_ANSWER_SECONDS = 5;
export const SLOWEST_ANSWER_MS = SLOWEST_ANSWER_SECONDS * 1000;
