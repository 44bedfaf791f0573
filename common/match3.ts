/** The rules of match-3: the server plays whole games by them, and the client's boards replay those. */

export enum CellEnum {
  BEAR,
  CAT,
  CHICKEN,
  FOX,
  FROG,
  HORSE,
}

/** When a play against a boss pays. */
export const Match3Award = { BOSS_DEAD: 1, PLAY_OVER: 2 } as const;

/** `x` is the ROW, counted from the bottom, and `y` the column. */
export interface Place {
  x: number;
  y: number;
}

/** The kinds, by row and column. */
export type Grid = number[][];

/** The cells that vanish in one round, by their `keyOf`. */
export type RemovalSet = Map<string, Place>;

/** One cell's fall. */
export interface Move {
  /** Where it starts: above the board, for a new cell. */
  n: Place;
  /** Where it lands. */
  s: Place;
  /** Whether it is new. */
  a: boolean;
  /** Its kind. */
  t: number;
}

/** A game as it travels: in the object form, or in the text form with a text for each round's moves. */
export interface GameMap<Moves = Move[]> {
  /** The removals as text, which the object form may leave empty. */
  x: string;
  /** The grid at the start. */
  y: Grid;
  xl: Moves[];
}

export interface Round {
  removed: RemovalSet;
  moves: Move[];
}

const LINE = [0, 1, 2];
const DIRECTIONS = [
  [0, 1],
  [1, 0],
];

export const keyOf = ({ x, y }: Place): string => `${x}_${y}`;

export const removalSetOf = (places: readonly Place[]): RemovalSet => new Map(places.map(it => [keyOf(it), it]));

/** Every cell that lies in a row or a column of three or more of its kind. */
export function findLines(grid: Grid): RemovalSet {
  const linesFrom = (x: number, y: number) =>
    DIRECTIONS.map(([up, right]) => LINE.map(step => ({ x: x + up * step, y: y + right * step }))).filter(line =>
      line.every(place => grid[place.x]?.[place.y] === grid[x][y]),
    );
  return removalSetOf(grid.flatMap((row, x) => row.flatMap((_, y) => linesFrom(x, y).flat())));
}

/** Column by column and from the bottom up, so that a board reads each cell before it writes over its place. */
function fallsAfter(grid: Grid, removed: RemovalSet, nextKind: () => number): Move[] {
  return grid[0].flatMap((_, y) => {
    const keptRows = [...grid.keys()].filter(x => !removed.has(keyOf({ x, y })));
    return grid.flatMap((_, x): Move[] => {
      const from = keptRows[x] ?? grid.length + x - keptRows.length;
      const isNew = from >= grid.length;
      return from === x ? [] : [{ n: { x: from, y }, s: { x, y }, a: isNew, t: isNew ? nextKind() : grid[from][y] }];
    });
  });
}

/** The rounds from that grid until no line is left. */
export function playOut(start: Grid, nextKind: () => number): Round[] {
  const grid = start.map(row => [...row]);
  const rounds: Round[] = [];
  for (let removed = findLines(grid); removed.size > 0; removed = findLines(grid)) {
    const moves = fallsAfter(grid, removed, nextKind);
    for (const { s, t } of moves) grid[s.x][s.y] = t;
    rounds.push({ removed, moves });
  }
  return rounds;
}

export const objectFormOf = (grid: Grid, rounds: readonly Round[]): GameMap => ({
  x: '',
  y: grid,
  xl: rounds.map(({ moves }) => moves),
});

export const textFormOf = (grid: Grid, rounds: readonly Round[]): GameMap<string> => ({
  x: rounds.map(({ removed }) => [...removed.values()].map(({ x, y }) => `${x},${y}`).join()).join(';'),
  y: grid,
  xl: rounds.map(({ moves }) =>
    moves.map(({ n, s, a, t }) => `${n.x},${n.y},${s.x},${s.y}|${Number(a)},${t}`).join(';'),
  ),
});
