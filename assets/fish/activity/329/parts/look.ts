/**
 * Names the folder that the event's art and pages share.
 */
export const look = 'fish/activity/329';
