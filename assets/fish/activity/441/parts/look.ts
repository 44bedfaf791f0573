/**
 * Prefix for the event's picture names, shared by art and panels.
 */
export const look = 'fish/activity/441';
