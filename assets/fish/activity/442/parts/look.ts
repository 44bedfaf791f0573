/**
 * The folder that prefixes the picture names of this activity.
 */
export const look = 'fish/activity/442';
