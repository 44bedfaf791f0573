/** The folder of the boss fights' `eventLook`, and of their own pictures. */
export const look = 'fish/activity/317';
