/**
 * The folder that the event's art keys and its views share.
 */
export const look = 'fish/activity/343';
