/** The five islands: each as the ground of its board, and in small for the atlas. */

import { adjust, alpha, BACKDROP_SIZE, canvas, mix, type Picture, rect } from '@game/assets/art';
import {
  at,
  drawing,
  type Ink,
  line,
  oval,
  type Place,
  shape,
  solid,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { besideRoad, type Board, BOARDS, roadOf, signAt, type Tile, TILE_SIZE } from '@game/common/data/diceBoards';
import { slab } from './drawings';
import { SCENERY } from './scenery';

/**
 * The colours of one island. ISLANDS, BOARDS and SCENERY are all read with the same level, so
 * their entries must keep the same order.
 */
interface Island {
  sea: readonly string[];
  /** From the water inwards. */
  shore: [cliff: string, beach: string, land: string];
  road: [top: string[], side: string, edge: string];
}

const ISLANDS: Island[] = [
  {
    sea: ['#56d3ea', '#1b8cc9'],
    shore: ['#c8964a', '#ffe9a8', '#9ade6a'],
    road: [['#ffffff', '#ffe9c0'], '#d8a45a', '#8a5a1c'],
  },
  {
    sea: ['#3cc8b0', '#12707c'],
    shore: ['#6a4a24', '#b8e07a', '#4cb050'],
    road: [['#ffe0a8', '#e0a45c'], '#9a6228', '#54300e'],
  },
  {
    sea: ['#5a6ad8', '#2a9cc8', '#173a7c'],
    shore: ['#5aa8dc', '#c8ecff', '#f6fcff'],
    road: [['#d8f6ff', '#7ccdf4'], '#3c8cd0', '#1c4a8c'],
  },
  {
    sea: ['#ffb03c', '#f0541c', '#a81c1c'],
    shore: ['#2c1a20', '#5a3c40', '#86584c'],
    road: [['#f0dcd0', '#b8988c'], '#6a4a48', '#2c1a20'],
  },
  {
    sea: ['#ffb8d8', '#a070e0', '#4c34a8'],
    shore: ['#b8741c', '#ffe28a', '#f8c0d4'],
    road: [['#fff8c8', '#ffcf3c'], '#d8860c', '#7a4204'],
  },
];

/** The middle of a tile, counted from the screen's middle and with y down. */
const pointOf = ({ rows, _mapOffSet }: Board, { row, column }: Tile): [number, number] => [
  (column + 0.5) * TILE_SIZE.width - _mapOffSet.x,
  _mapOffSet.y - (rows.length - row - 0.5) * TILE_SIZE.height,
];

/** The places that the road encloses, by the number of times that a line to the left crosses it. */
function innerTiles(board: Board): Tile[] {
  const isRoad = (row: number, column: number) => signAt(board, { row, column }) !== '.';
  const tiles = board.rows.flatMap((signs, row) => [...signs].map((_, column) => ({ row, column })));
  // Counts the road tiles to the left that also have road above them, which are the places where
  // the road passes upwards through this row; flat stretches do not count. In a ring of three by
  // three, the middle tile has one such tile to its left, and an odd count means inside. Row 0
  // asks about row -1, which has to read as no road.
  const crossings = ({ row, column }: Tile) =>
    tiles.filter(it => it.row === row && it.column < column && isRoad(row, it.column) && isRoad(row - 1, it.column));
  return tiles.filter(tile => !isRoad(tile.row, tile.column) && crossings(tile).length % 2 === 1);
}

/** Patches of shade and light, so that no land lies flat. */
const meadow = (land: string, soil: string): Ink =>
  times(34, i => {
    // Multiplying and taking the remainder scatters the patches without chance, so the picture
    // comes out the same each time. Patch 3 lies at 1191 % 1100 - 550 = -459 and 453 - 250 = 203.
    const [x, y] = [((i * 397) % 1100) - 550, ((i * 151) % 500) - 250];
    const colour = i % 2 ? mix(land, '#ffffff', 0.35) : mix(land, soil, 0.3);
    return shape(oval(x, y, 46 + (i % 5) * 12, 13 + (i % 3) * 5), alpha(colour, 0.55));
  }) +
  times(70, i => {
    const [x, y] = [((i * 239) % 1100) - 550, ((i * 107) % 500) - 250];
    return line(`M${x - 6} ${y - 7}L${x} ${y}L${x + 5} ${y - 9}`, alpha(mix(land, soil, 0.7), 0.5), 2.4);
  });

/** The island's sights, and what grows on the other places that the road encloses, from the back to the front. */
function sceneOf(level: number): Ink {
  const { sights, growth } = SCENERY[level];
  // A sight stands on its foot and keeps a rectangle clear about it. With its foot at 100, 50 and
  // a reach of 60, 90 and 20, it blocks x from 40 to 160 and y from -40 to 70, edges included.
  // Only the middle of a tile is tested, before the plant is shifted.
  const isFree = ([x, y]: Place) =>
    sights.every(
      ({ at: [left, foot], reach: [side, up, down] }) => Math.abs(x - left) > side || y < foot - up || y > foot + down,
    );
  const board = BOARDS[level];
  // The seed stands in for chance. Row 2, column 3 gives 29, and 29 % 4 is 1, so the place is
  // planted; a remainder of 3 leaves it bare. The same seed then shifts that plant by 18 to the
  // right and 28 down. The index counts after the filter, so the growths take turns without gaps.
  const plants = innerTiles(board)
    .map(tile => ({ tile, seed: tile.row * 7 + tile.column * 5, place: pointOf(board, tile) }))
    .filter(({ seed, place }) => seed % 4 !== 3 && isFree(place))
    .map(({ tile: { row, column }, seed, place: [x, y] }, index) => {
      // The road covers whatever reaches up to it.
      const scale = signAt(board, { row: row - 1, column }) === '.' ? 0.9 + (seed % 3) * 0.06 : 0.78;
      return {
        at: [x + (seed % 5) * 9 - 18, y + 18 + (seed % 3) * 5, scale] as Place,
        ink: growth[index % growth.length],
      };
    });
  // What stands lower on the screen is nearer and is drawn later. The sort is stable, so at equal
  // height a plant covers a sight.
  return [...sights, ...plants]
    .toSorted((one, other) => one.at[1] - other.at[1])
    .map(({ at: place, ink }) => at(place, ink))
    .join('');
}

export function boardGround(level: number): Picture {
  const board = BOARDS[level];
  const { sea, shore } = ISLANDS[level];
  const { afloat } = SCENERY[level];
  const [cliff, beach, land] = shore;
  const road = roadOf(board);
  // Each point turns into text as "x,y", so the join yields a path such as M10,20L90,20Z. That
  // needs roadOf to give the tiles in their order round the loop.
  const loop = `M${road.map(tile => pointOf(board, tile)).join('L')}Z`;
  // At each tile marked A a short pier leads from the road to the place beside it.
  const piers = road
    .filter(tile => signAt(board, tile) === 'A')
    .map(tile => `M${pointOf(board, tile)}L${pointOf(board, besideRoad(tile))}`)
    .join('');
  // Fills the loop and strokes its outline, so the ground reaches half the width beyond the middle
  // of the road: 59 for a width of 118. The piers are 26 narrower.
  const ground = (colour: string, width: number) =>
    shape(loop, colour, colour, width) + line(piers, colour, width - 26);
  const ripple = (i: number) =>
    line(`M${((i * 397) % 1340) - 690} ${((i * 173) % 620) - 310}q12-10 24 0t24 0t24 0`, '#ffffff44', 3);
  const floats = [
    [-630, -150, 1],
    [630, -214, 0.8],
    [-616, 150, 0.9],
    [528, -126, 1.1],
  ] as const;

  // The layers build up from the water. Foam is faded as a group, so that loop and piers do not
  // show double where they overlap. The cliff has the width of the beach but lies lower, and so
  // shows only beneath it. Land at 84 leaves 17 of beach at the rim. The meadow is scattered over
  // a wide area and needs the loop to cut it off.
  return canvas(
    BACKDROP_SIZE,
    rect(BACKDROP_SIZE, sea),
    drawing(
      BACKDROP_SIZE,
      times(46, ripple),
      `<g opacity="0.25">${at([0, 14], ground('#ffffff', 178))}</g>`,
      `<g opacity="0.45">${at([0, 14], ground('#ffffff', 146))}</g>`,
      at([0, 18], ground(mix(cliff, '#1a1040', 0.3), 118)),
      at([0, 11], ground(cliff, 118)),
      ground(beach, 118),
      shape(loop, land, land, 84),
      within(loop, meadow(land, cliff)),
      line(piers, '#fff3c0', 16),
      line(loop, alpha(cliff, 0.5), 22),
      sceneOf(level),
      ...floats.map(place => at(place, afloat)),
    ),
  );
}

/**
 * The road colours are spread straight into the parameters of slab, so the tuple has to keep the
 * order top, side, edge.
 */
export const roadTile = (level: number): Picture => slab(...ISLANDS[level].road);

/**
 * Shows the last of the sights, scaled so that its reach to the side becomes 74: a reach of 148 is
 * halved. A level therefore needs at least one sight, and four growths. The pieces are listed by
 * their foot, from y 12 to 40, so nearer ones cover those behind.
 */
export function smallIsland(level: number): Picture {
  const [cliff, beach, land] = ISLANDS[level].shore;
  const { sights, growth } = SCENERY[level];
  const { ink, reach } = sights.at(-1)!;
  const coast = 'M-84 30Q-90-2-44-6Q0-22 46-6Q92 0 84 30Q70 58 0 56Q-70 60-84 30Z';
  return drawing(
    [190, 160],
    shape(oval(0, 40, 94, 36), '#ffffff66'),
    at([0, 10], solid(coast, cliff, cliff)),
    solid(coast, beach, cliff),
    shape(oval(0, 22, 66, 24), land),
    at([-52, 12, 0.72], growth[0]),
    at([54, 12, 0.66], growth[2]),
    at([2, 30, 74 / reach[0]], ink),
    at([-58, 36, 0.6], growth[1]),
    at([58, 40, 0.62], growth[3]),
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
