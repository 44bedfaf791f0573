/**
 * Gives art and prefab one folder, so drawn and requested paths agree.
 */
export const look = 'fish/activity/350';
