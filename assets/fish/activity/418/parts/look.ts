export const look = 'fish/activity/418';
