/**
 * On a slow line an answer takes up to four seconds. Whatever waits for one may take it for lost only after this. What the
 * server gives a player a time for it awaits for so much longer, since a press in the last moment is then still on its way.
 */
export const SLOWEST_ANSWER_SECONDS = 5;
export const SLOWEST_ANSWER_MS = SLOWEST_ANSWER_SECONDS * 1000;
