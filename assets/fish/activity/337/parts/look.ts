/**
 * Gives the path prefix under which the event's view looks up its pictures.
 */
export const look = 'fish/activity/337';
