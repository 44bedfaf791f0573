/**
 * Holds the path prefix that the event's pictures and entrance icon share.
 */
export const look = 'fish/Season/season_5/fire';

/**
 * The position in this list is the ship's size.
 */
export const LANES = ['走舸', '斗舰', '楼船'] as const;
