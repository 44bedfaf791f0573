/**
 * Holds the path prefix that the event's pictures, views and sound events share.
 */
export const look = 'fish/Season/season_5/boats';
