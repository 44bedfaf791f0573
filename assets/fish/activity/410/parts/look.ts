/**
 * Common root of the picture paths that this activity's views build.
 */
export const look = 'fish/activity/410';
