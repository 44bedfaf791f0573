/**
 * Root of the event's picture and sound paths; it has no trailing slash, so users add one.
 */
export const look = 'fish/activity/341';
