/** The hall's small tiles, as low as they get: three of them fill a column, and fewer are stretched. */
export const TILE_SIZE = [214, 107] as const;
