/** The folder of the discount gift's `eventLook`. */
export const look = 'fish/activity/417';
