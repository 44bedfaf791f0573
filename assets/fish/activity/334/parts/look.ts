/**
 * Path prefix from which this activity's pages and prefabs build picture names.
 */
export const look = 'fish/activity/334';
