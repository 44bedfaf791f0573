/** The folder of the expedition's `eventLook`, and of its own pictures. */
export const look = 'fish/activity/345';
