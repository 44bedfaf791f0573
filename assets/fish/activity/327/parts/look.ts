/** The folder of the double-eleven shop's `eventLook`, and of its own pictures. */
export const look = 'fish/activity/327';
