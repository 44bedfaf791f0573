/** The hall's small tiles, as low as they get: three of them fill a column, and fewer are stretched. */
export const TILE_SIZE = [214, 107] as const;

const RIM = 10;
const LINE_WIDTH = 104;

/** The place of something that wide at a tile's right side, where it stays off the rim. */
export const besideRim = (width: number, y: number) => [TILE_SIZE[0] / 2 - RIM - width / 2, y] as const;

/** The box into which a text shrinks there: the hero stands at the left. */
export const tileLine = (y: number, height: number) =>
  ({ size: [LINE_WIDTH, height], at: besideRim(LINE_WIDTH, y) }) as const;
