export const look = 'fish/activity/418';

/** The ring of stones is a little larger than a page. */
export const RING_SCALE = 0.9;
