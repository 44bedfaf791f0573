/**
 * Gives the path prefix shared by the event's art and its views.
 */
export const look = 'fish/activity/338';
