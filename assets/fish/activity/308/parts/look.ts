/**
 * Names the folder that this event's pictures and layouts share.
 */
export const look = 'fish/activity/308';
