/**
 * On a slow line an answer takes up to four seconds, so it counts as lost only after this time. When the server gives a
 * player a time to answer, it waits so much longer, since a press in the last moment is still on its way.
 */
export const SLOWEST_ANSWER_SECONDS = 5;
export const SLOWEST_ANSWER_MS = SLOWEST_ANSWER_SECONDS * 1000;
