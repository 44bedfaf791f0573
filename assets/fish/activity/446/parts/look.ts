/**
 * Common prefix of the event's picture paths, without a trailing slash.
 */
export const look = 'fish/activity/446';
