/**
 * The folder that this event's pictures are looked up in.
 */
export const look = 'fish/activity/420';
