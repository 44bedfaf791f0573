/**
 * What a message and the press that answers it take on a slow line. Whatever the server gives a player a time for it
 * awaits for so much longer, since a press in the last moment is then still on its way.
 */
export const ROUND_TRIP_MS = 1000;
