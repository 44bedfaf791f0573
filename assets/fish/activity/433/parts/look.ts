/**
 * Folder that prefixes the picture paths of activity 433.
 */
export const look = 'fish/activity/433';
