export const look = 'fish/activity/340';
