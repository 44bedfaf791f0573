/**
 * Holds the asset folder and cell size that pictures and layouts share.
 */
export const TREASURE = 'fish/DragonTreasure';
export const CELL = [134, 116] as const;
