/** The five boards of the dice game, and the road that client and server both trace on them. */

export interface Tile {
  row: number;
  column: number;
}

export const _orientation = { up: 0, down: 1, left: 2, right: 3 } as const;

/** A tile of the road, and the orientation in which a walk enters it. */
export interface RoadTile extends Tile {
  orientation: number;
}

export const _tiledType = { normal: 1, award: 2, lock: 3 } as const;
/** What a plain square may bring, and what any landing may. */
export const _etaskType = { no: 0, getProp: 1, lost: 2, task: 3 } as const;
export const _getFromeCell = { ..._etaskType, award: 4, unlock: 5 } as const;
export const _lockStatus = { lock: 0, unlockAward: 1, unLockNoAward: 2, hasAward: 3 } as const;
/** The award type of a board's own box, and those of the overview's boxes. */
export const _levelAwardType = 1;
export const _awardType = { levelAwardTypeId: 2, clearanceAwardId: 3 } as const;

export interface Board {
  name: string;
  /** "#" is road, "A" road with an award beside it, and "L" road with a lock. */
  rows: readonly string[];
  _getRoadstartPos: Tile;
  /** The road index of the server's cell 1. */
  _roadStartPos: number;
  /** From the map's bottom-left corner to the middle of the screen, and how much further to the awards' origin. */
  _mapOffSet: { x: number; y: number };
  _awardMapOffSet: { x: number; y: number };
}

export const TILE_SIZE = { width: 72, height: 56 };

export const BOARDS: readonly Board[] = [
  {
    name: '椰风海滩',
    rows: [
      '..............',
      '.###A##L##A##.',
      '.#..........#.',
      '.A..........#.',
      '.#..........A.',
      '.L..........#.',
      '.###........L.',
      '...#........#.',
      '...##A####A##.',
      '..............',
    ],
    _getRoadstartPos: { row: 1, column: 1 },
    _roadStartPos: 26,
    _mapOffSet: { x: 562, y: 311 },
    _awardMapOffSet: { x: 43, y: 58 },
  },
  {
    name: '蘑菇森林',
    rows: [
      '.............',
      '..#A##..#A##.',
      '..#..#..#..L.',
      '.##..#L##..#.',
      '.A.........A.',
      '.#.........#.',
      '.##L#A##A###.',
      '.............',
    ],
    _getRoadstartPos: { row: 1, column: 2 },
    _roadStartPos: 22,
    _mapOffSet: { x: 485, y: 223 },
    _awardMapOffSet: { x: 35, y: 53 },
  },
  {
    name: '极光冰原',
    rows: [
      '............',
      '##A##L##....',
      '#......#....',
      '#......##A#.',
      'L.........#.',
      '###.......A.',
      '..#.......L.',
      '..##A##A###.',
      '............',
    ],
    _getRoadstartPos: { row: 1, column: 0 },
    _roadStartPos: 26,
    _mapOffSet: { x: 459, y: 258 },
    _awardMapOffSet: { x: 40, y: 53 },
  },
  {
    name: '熔岩火山',
    rows: [
      '.............',
      '.##A##L##A##.',
      '.#.........#.',
      '.A.........A.',
      '.#.........#.',
      '.L.........#.',
      '.##..#L##..#.',
      '..#..#..#..#.',
      '..#A##..#A##.',
      '.............',
    ],
    _getRoadstartPos: { row: 1, column: 1 },
    _roadStartPos: 29,
    _mapOffSet: { x: 526, y: 318 },
    _awardMapOffSet: { x: 40, y: 53 },
  },
  {
    name: '黄金王城',
    rows: [
      '.............',
      '.#A##...##A#.',
      '.#..#L###..#.',
      '.L.........A.',
      '.##.......##.',
      '..A.......L..',
      '.##.......##.',
      '.#.........#.',
      '.###A#L##A##.',
      '.............',
      '.............',
    ],
    _getRoadstartPos: { row: 1, column: 1 },
    _roadStartPos: 29,
    _mapOffSet: { x: 497, y: 350 },
    _awardMapOffSet: { x: 40, y: 53 },
  },
];

/** The level index of the overview's entry for the award of the whole game. Its map id is one more. */
export const _gameDoneMapId = BOARDS.length;

const { up, down, left, right } = _orientation;

/** By orientation: the step, the turns to try, and which way is outside for a clockwise walk. */
const WAYS = [
  { rows: -1, columns: 0, turns: [left, right], outside: left },
  { rows: 1, columns: 0, turns: [left, right], outside: right },
  { rows: 0, columns: -1, turns: [up, down], outside: down },
  { rows: 0, columns: 1, turns: [up, down], outside: up },
];

function stepFrom({ row, column }: Tile, orientation: number): RoadTile {
  return { row: row + WAYS[orientation].rows, column: column + WAYS[orientation].columns, orientation };
}

/** Follows a loop to the right, straight on wherever it can. The list begins after the start and ends with it. */
export function traceRoad(start: Tile, isRoad: (tile: Tile) => boolean, mostTiles: number): RoadTile[] {
  const road: RoadTile[] = [];
  let tile: RoadTile = { ...start, orientation: right };
  while (road.length < mostTiles) {
    const ways = [tile.orientation, ...WAYS[tile.orientation].turns];
    const next = ways.map(way => stepFrom(tile, way)).find(isRoad);
    if (!next || (road.length > 1 && next.row === road[0].row && next.column === road[0].column)) break;
    road.push((tile = next));
  }
  return road;
}

export const signAt = ({ rows }: Board, { row, column }: Tile): string => rows[row]?.[column] ?? '.';

export const roadOf = (board: Board): RoadTile[] =>
  traceRoad(board._getRoadstartPos, tile => signAt(board, tile) !== '.', board.rows.join('').length);

/** Where the award of a road tile lies. */
export const besideRoad = (tile: RoadTile): Tile => stepFrom(tile, WAYS[tile.orientation].outside);
