/**
 * Holds the path prefix for this event's pictures.
 */
export const look = 'fish/activity/423';
