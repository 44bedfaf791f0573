/**
 * The asset folder that paths to this event's pictures start with.
 */
export const look = 'fish/activity/432';
