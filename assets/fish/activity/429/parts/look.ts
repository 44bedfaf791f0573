/** The folder of the event's `eventLook`, and of its own pictures. */
export const look = 'fish/activity/429';
