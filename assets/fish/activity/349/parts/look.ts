/**
 * Holds the asset folder from which the prefab builds its picture paths.
 */
export const look = 'fish/activity/349';
