/**
 * Holds the asset path prefix for 331 in one place.
 */
export const look = 'fish/activity/331';
