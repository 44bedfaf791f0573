/** The folder of the forge's `eventLook`, and of its own pictures. */
export const look = 'fish/activity/428';
