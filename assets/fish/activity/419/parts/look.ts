/**
 * The folder that this event's pictures are looked up in, as in `${look}/bow`.
 */
export const look = 'fish/activity/419';
