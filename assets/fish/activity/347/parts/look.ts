/**
 * Gives the art and the prefab one asset path to share.
 */
export const look = 'fish/activity/347';
