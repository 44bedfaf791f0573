/**
 * Folder prefix for this event's pictures, shared by its pages.
 */
export const look = 'fish/activity/336';
