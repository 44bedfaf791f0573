/**
 * Holds the path prefix that this event's prefabs put before their picture names.
 */
export const look = 'fish/activity/422';
