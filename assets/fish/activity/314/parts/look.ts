/**
 * Names the folder that the event's pictures and sounds are looked up under.
 */
export const look = 'fish/activity/314';
