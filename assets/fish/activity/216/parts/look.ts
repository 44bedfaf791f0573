/**
 * Path prefix under which promiseTree finds its backdrop, title and pouches.
 */
export const look = 'fish/activity/216';
