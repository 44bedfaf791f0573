/**
 * Path prefix from which this activity's views build picture names.
 */
export const look = 'fish/activity/335';
