/**
 * Holds the path prefix under which activity 453's pictures are filed and found.
 */
export const look = 'fish/activity/453';
