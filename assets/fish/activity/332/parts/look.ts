/**
 * Gives art and prefabs one path prefix, so their picture names agree.
 */
export const look = 'fish/activity/332';
