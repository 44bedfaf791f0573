/** The folder of the refining's `eventLook`, and of its own pictures. */
export const look = 'fish/activity/305';
