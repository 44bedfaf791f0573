/**
 * Prefix of this activity's picture paths; users add the slash.
 */
export const look = 'fish/activity/445';
