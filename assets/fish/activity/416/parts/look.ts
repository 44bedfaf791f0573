/**
 * Path prefix for the pictures of this activity.
 */
export const look = 'fish/activity/416';
