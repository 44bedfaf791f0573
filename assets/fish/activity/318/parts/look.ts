/**
 * Folder under which the lottery's pictures are registered and looked up.
 */
export const look = 'fish/activity/318';
