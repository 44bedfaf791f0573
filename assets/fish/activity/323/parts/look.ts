/**
 * The path prefix that the pictures and sounds of these views share.
 */
export const look = 'fish/activity/323';
