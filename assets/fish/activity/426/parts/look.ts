/**
 * Path prefix that superAward and welcome put before their picture names.
 */
export const look = 'fish/activity/426';
