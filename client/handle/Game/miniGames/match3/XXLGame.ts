import { findLines, type Grid, keyOf, type Move, type RemovalSet, removalSetOf } from '@game/common/match3';
import { log } from '@game/engine';
import { XXLMapUtil } from './XXLMapUtil';

const EMPTY = -1;

/** Reads "row,column,row,column…". */
function readRemoval(text: string): RemovalSet {
  const numbers = text.split(',').map(Number);
  const pairs = Array.from({ length: numbers.length / 2 }, (_, i) => ({ x: numbers[2 * i], y: numbers[2 * i + 1] }));
  return removalSetOf(pairs);
}

/** A board's measures, and the grid on which it replays the stored game. */
export class XXLGame {
  GRID_HEIGHT = 5;
  GRID_WIDTH = 12;
  CELL_WIDTH = 75;
  CELL_HEIGHT = 70;
  /** The gap between cells, and the one between rows by which a board reckons its height. */
  JG = 5;
  JGY = 5;

  mapDate: Grid = [];
  /** By round. */
  removeData: RemovalSet[] = [];

  getMapDate(): Grid {
    return this.mapDate;
  }

  /** Starts the stored game. */
  productMap(): Grid {
    this.mapDate = XXLMapUtil.getMap().map(row => [...row]);
    this.moveUpdate(XXLMapUtil.getRemoveMap().split(';'));
    log.info(JSON.stringify(this.mapDate));
    return this.mapDate;
  }

  moveUpdate(rounds: readonly string[]): void {
    const end = rounds.indexOf('');
    this.removeData = rounds.slice(0, end < 0 ? undefined : end).map(readRemoval);
  }

  /** What the server says that this round removes. */
  yan1(round: number): RemovalSet | undefined {
    return this.removeData[round];
  }

  /** What the grid's own lines remove. */
  yan(): RemovalSet {
    return findLines(this.mapDate);
  }

  /** Applies a round to the grid, and gives its moves. */
  down(removed: RemovalSet | undefined, round: number): Move[] | undefined {
    for (const { x, y } of removed?.values() ?? []) this.mapDate[x][y] = EMPTY;
    const moves = XXLMapUtil.getxl(round);
    for (const { s, t } of moves ?? []) this.mapDate[s.x][s.y] = t;
    log.info(`Round ${round}:`, moves?.map(({ n, s }) => `${keyOf(n)}>${keyOf(s)}`).join(' '));
    return moves;
  }
}
