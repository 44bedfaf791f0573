/** The folder of the autumn's `eventLook`, and of its own pictures. */
export const look = 'fish/activity/409';
