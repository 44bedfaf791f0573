/**
 * One folder path from which this activity's picture names are built.
 */
export const look = 'fish/activity/324';
