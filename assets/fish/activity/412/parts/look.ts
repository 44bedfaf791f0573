/**
 * Path prefix shared by this activity's pictures and sound effects.
 */
export const look = 'fish/activity/412';
