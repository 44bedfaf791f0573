/**
 * Holds the picture path prefix that activity 451's entrance passes on.
 */
export const look = 'fish/activity/451';
