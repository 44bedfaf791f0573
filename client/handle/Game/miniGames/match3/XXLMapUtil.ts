import { type GameMap, type Grid, type Move, objectFormOf, playOut } from '@game/common/match3';

/** The rows from the bottom, and the kinds that drop in. They make eleven rounds. */
const SAMPLE_ROWS = ['312131040110', '232144012233', '224222043041', '322142234404', '302041331343'];
const SAMPLE_REFILL = '24410224202141401022012441112414044014022244312';

export function sampleGame(): GameMap {
  const grid = SAMPLE_ROWS.map(row => Array.from(row, Number));
  let dropped = 0;
  return objectFormOf(
    grid,
    playOut(grid, () => Number(SAMPLE_REFILL[dropped++])),
  );
}

/** Reads "fromRow,fromColumn,toRow,toColumn|isNew,kind". */
function moveOf(record: string): Move {
  const [places, flags] = record.split('|');
  const [fromRow, fromColumn, x, y] = places.split(',').map(Number);
  const [isNew, kind] = flags.split(',');
  return { n: { x: fromRow, y: fromColumn }, s: { x, y }, a: isNew === '1', t: Number(kind) };
}

const movesOf = (text: string): Move[] => text.split(';').filter(Boolean).map(moveOf);

/** Keeps the one game that is being replayed. */
export class XXLMapUtil {
  private static game?: GameMap;

  /** Before any game has come, the sample. Playing that out takes a slow phone several frames. */
  static get tempMap(): GameMap {
    return (this.game ??= sampleGame());
  }

  static setMap(game: GameMap<Move[] | string>, isTextForm: boolean): GameMap {
    return (this.game = isTextForm ? { ...game, xl: (game.xl as string[]).map(movesOf) } : (game as GameMap));
  }

  static getMap(): Grid {
    return this.tempMap.y;
  }

  static getRemoveMap(): string {
    return this.tempMap.x;
  }

  static getxl(round: number): Move[] | undefined {
    return this.tempMap.xl[round];
  }
}
