/** The five islands: each as the ground of its board, and in small for the atlas. */

import { adjust, alpha, BACKDROP_SIZE, canvas, emoji, type Picture, rect } from '@game/assets/art';
import { at, drawing, line, oval, shape, solid, times } from '@game/assets/fish/fish/drawings/pen';
import { besideRoad, type Board, BOARDS, roadOf, signAt, type Tile, TILE_SIZE } from '@game/common/data/diceBoards';
import { slab } from './drawings';

interface Island {
  sea: readonly string[];
  /** From the water inwards. */
  shore: [cliff: string, beach: string, land: string];
  road: [top: string[], side: string, edge: string];
  landmark: [glyph: string, size: number, x: number, y: number];
  growth: string[];
  afloat: string;
}

const ISLANDS: Island[] = [
  {
    sea: ['#56d3ea', '#1b8cc9'],
    shore: ['#c8964a', '#ffe9a8', '#9ade6a'],
    road: [['#ffffff', '#ffe9c0'], '#d8a45a', '#8a5a1c'],
    landmark: ['umbrella-on-ground', 170, -40, 20],
    growth: ['palm-tree', 'hibiscus', 'palm-tree', 'spiral-shell', 'hut', 'coconut'],
    afloat: 'sailboat',
  },
  {
    sea: ['#3cc8b0', '#12707c'],
    shore: ['#6a4a24', '#b8e07a', '#4cb050'],
    road: [['#ffe0a8', '#e0a45c'], '#9a6228', '#54300e'],
    landmark: ['mushroom', 104, 20, -52],
    growth: ['evergreen-tree', 'deciduous-tree', 'mushroom', 'tulip', 'evergreen-tree', 'herb'],
    afloat: 'lotus',
  },
  {
    sea: ['#5a6ad8', '#2a9cc8', '#173a7c'],
    shore: ['#5aa8dc', '#c8ecff', '#f6fcff'],
    road: [['#d8f6ff', '#7ccdf4'], '#3c8cd0', '#1c4a8c'],
    landmark: ['snow-capped-mountain', 180, -90, 0],
    growth: ['evergreen-tree', 'snowman', 'ice', 'christmas-tree', 'snowflake'],
    afloat: 'ice',
  },
  {
    sea: ['#ffb03c', '#f0541c', '#a81c1c'],
    shore: ['#2c1a20', '#5a3c40', '#86584c'],
    road: [['#f0dcd0', '#b8988c'], '#6a4a48', '#2c1a20'],
    landmark: ['volcano', 190, -20, 50],
    growth: ['rock', 'fire', 'cactus', 'gem-stone', 'rock', 'bone'],
    afloat: 'rock',
  },
  {
    sea: ['#ffb8d8', '#a070e0', '#4c34a8'],
    shore: ['#b8741c', '#ffe28a', '#f8c0d4'],
    road: [['#fff8c8', '#ffcf3c'], '#d8860c', '#7a4204'],
    landmark: ['castle', 210, -10, -36],
    growth: ['cherry-blossom', 'money-bag', 'fountain', 'crown', 'deciduous-tree', 'coin'],
    afloat: 'cloud',
  },
];

/** On the screen, with y up. */
const placeOf = ({ rows, _mapOffSet }: Board, { row, column }: Tile): [number, number] => [
  (column + 0.5) * TILE_SIZE.width - _mapOffSet.x,
  (rows.length - row - 0.5) * TILE_SIZE.height - _mapOffSet.y,
];

/** The places that the road encloses, by the number of times that a line to the left crosses it. */
function innerTiles(board: Board): Tile[] {
  const isRoad = (row: number, column: number) => signAt(board, { row, column }) !== '.';
  const tiles = board.rows.flatMap((signs, row) => [...signs].map((_, column) => ({ row, column })));
  const crossings = ({ row, column }: Tile) =>
    tiles.filter(it => it.row === row && it.column < column && isRoad(row, it.column) && isRoad(row - 1, it.column));
  return tiles.filter(tile => !isRoad(tile.row, tile.column) && crossings(tile).length % 2 === 1);
}

export function boardGround(level: number): Picture {
  const board = BOARDS[level];
  const { sea, shore, landmark, growth, afloat } = ISLANDS[level];
  const [cliff, beach, land] = shore;
  const [glyph, size, markX, markY] = landmark;
  const road = roadOf(board);
  const point = (tile: Tile) => placeOf(board, tile).map((value, axis) => (axis ? -value : value));
  const loop = `M${road.map(point).join('L')}Z`;
  const piers = road
    .filter(tile => signAt(board, tile) === 'A')
    .map(tile => `M${point(tile)}L${point(besideRoad(tile))}`)
    .join('');
  const ground = (colour: string, width: number) =>
    shape(loop, colour, colour, width) + line(piers, colour, width - 26);
  const ripple = (i: number) =>
    line(`M${((i * 397) % 1340) - 690} ${((i * 173) % 620) - 310}q12-10 24 0t24 0t24 0`, '#ffffff44', 3);

  const plants = innerTiles(board)
    .map(tile => ({ seed: tile.row * 7 + tile.column * 5, place: placeOf(board, tile) }))
    .filter(({ seed, place: [x, y] }) => seed % 3 !== 1 && Math.hypot(x - markX, y - markY) > size * 0.66)
    .filter((_, index) => index % 4 !== 3)
    .map(({ seed, place: [x, y] }, index) =>
      emoji(growth[index % growth.length], 40 + (seed % 4) * 6, { at: [x + (seed % 5) * 5 - 10, y + 2], shadow: 2 }),
    );
  return canvas(
    BACKDROP_SIZE,
    rect(BACKDROP_SIZE, sea),
    drawing(
      BACKDROP_SIZE,
      times(46, ripple),
      `<g opacity="0.35">${at([0, 12], ground('#ffffff', 150))}</g>`,
      at([0, 16], ground(cliff, 118)),
      ground(beach, 118),
      shape(loop, land, land, 84),
      line(piers, '#fff3c0', 16),
      line(loop, alpha(cliff, 0.5), 22),
    ),
    ...plants,
    emoji(glyph, size, { at: [markX, markY], shadow: 5 }),
    ...[
      [-630, 150],
      [630, 210],
      [-620, -160],
      [520, 130],
    ].map(([x, y]) => emoji(afloat, 64, { at: [x, y], shadow: 2 })),
  );
}

export const roadTile = (level: number): Picture => slab(...ISLANDS[level].road);

export function smallIsland(level: number): Picture {
  const { shore, landmark, growth } = ISLANDS[level];
  const [cliff, beach, land] = shore;
  const coast = 'M-84 30Q-90-2-44-6Q0-22 46-6Q92 0 84 30Q70 58 0 56Q-70 60-84 30Z';
  return canvas(
    [190, 160],
    drawing(
      [190, 160],
      shape(oval(0, 40, 94, 36), '#ffffff66'),
      at([0, 10], solid(coast, cliff, cliff)),
      solid(coast, beach, cliff),
      shape(oval(0, 22, 66, 24), land),
    ),
    emoji(growth[0], 54, { at: [-54, 6], shadow: 2 }),
    emoji(landmark[0], 92, { at: [4, 24], shadow: 3 }),
    emoji(growth[1], 36, { at: [56, -14], shadow: 2 }),
  );
}

/** All five side by side on the open sea. */
export const archipelago = (): Picture =>
  canvas(
    BACKDROP_SIZE,
    rect(BACKDROP_SIZE, ['#8fe4f4', '#2aa0d8 0.5', '#5a3cb0']),
    ...[
      [-470, 170],
      [30, 210],
      [480, 190],
      [-480, -200],
      [90, -210],
    ].map(([x, y], level) => adjust(smallIsland(level), { at: [x, y], scale: 1.3, opacity: 0.75 })),
  );
