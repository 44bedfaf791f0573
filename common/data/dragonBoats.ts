/** How long a seat on a boat is kept at most. It ends with the event. */
export const SEAT_HOURS = 24;
