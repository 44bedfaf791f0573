/**
 * Path prefix from which the 342 views build the names of their pictures and sound effects.
 */
export const look = 'fish/activity/342';
