/**
 * The folder from which this event's own pictures are taken.
 */
export const look = 'fish/activity/431';
