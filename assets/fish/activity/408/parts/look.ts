/**
 * Path prefix from which the views here build sprite frame names.
 */
export const look = 'fish/activity/408';
