/**
 * Path prefix shared by the picture table and the pages.
 */
export const look = 'fish/activity/440';
