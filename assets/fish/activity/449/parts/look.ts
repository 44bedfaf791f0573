/**
 * Path prefix shared by this activity's layout and its art.
 */
export const look = 'fish/activity/449';
