/** A pastry shop in pink and mint, and the hedgehog who bakes one cake a day for everybody. */

import type { Picture, Size } from '@game/assets/art';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  ball,
  chip,
  darker,
  type Figure,
  fluffy,
  folds,
  inks,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Colours shared by the hedgehog, the cakes and the shop, so that they match.
 */
const [SPINES, FUR, PINK, MINT, SPONGE, CREAM] = ['#9a6248', '#ffe4c4', '#ff8ab4', '#7fe0c4', '#ffcf7a', '#fff6ee'];

/**
 * Drawn around its own centre, so it can be placed and scaled anywhere. The leaves follow the
 * berry because they overlap its top.
 */
const strawberry = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    piece(
      'M0 18C-14 12-20-4-14-12C-8-18 8-18 14-12C20-4 14 12 0 18Z',
      RED,
      spots('#ffe08a', [-6, -4, 1.6], [6, -4, 1.6], [0, 5, 1.6]),
    ),
    chip('M0-10L-13-14L-5-18L0-25L5-18L13-14Z', '#4ab848'),
  );

/** A cake with two layers, on a plate at the origin. */
const cake = (): Ink =>
  inks(
    piece(oval(0, 0, 62, 11), SNOW),
    piece('M-48-4V-50H48V-4Q0 8-48-4Z', SPONGE, line('M-50-26Q0-16 50-26', CREAM, 9)),
    piece(
      'M-52-50C-52-72 52-72 52-50C52-36 42-34 40-44C36-26 26-28 22-42C18-30 6-30 2-42C-4-26-16-28-20-42C-26-30-38-32-40-44C-44-34-52-38-52-50Z',
      PINK,
    ),
    ...[-30, 0, 30].map(x => at([x, -64], piece(fluffy(7, 13, 9), CREAM))),
    strawberry(-30, -78, 0.8) + strawberry(30, -78, 0.8) + strawberry(0, -82, 1),
  );

/**
 * The spines and the strawberries stuck on them belong to the back, behind everything else. In the
 * head, the ears come before the face, and the fringe of spines after it, with the hat on top. The
 * arms are painted after the cake: at scale 0.8 its plate reaches about 50 units to each side, and
 * the paws end at 48, so they seem to grip the rim.
 */
export const baker = (): Figure => ({
  back: inks(
    at([0, 4], piece(spiky(26, 136, 106), SPINES, line(spiky(26, 112, 86), paler(SPINES, 0.3), 4))),
    strawberry(-100, -40, 1),
    strawberry(108, 10, 0.9),
    strawberry(-112, 44, 0.8),
  ),
  body: inks(
    bothSides(piece(oval(34, 132, 26, 13), darker(FUR, 0.14))),
    piece(oval(0, 66, 70, 68), FUR),
    piece(
      'M-44 22H44L60 104Q0 140-60 104Z',
      PINK,
      line('M-58 100Q0 134 58 100', SNOW, 8),
      folds('M-20 30L-26 112M20 30L26 112', PINK),
    ),
    rod('M-58 30Q0 44 58 30', SNOW, 7),
  ),
  head: inks(
    bothSides(piece(oval(66, -72, 17), SPINES, spots('#ffb8a8', [66, -70, 9]))),
    piece('M0-92C56-92 84-64 82-28C80 8 40 20 0 20C-40 20-80 8-82-28C-84-64-56-92 0-92Z', FUR),
    piece('M-80-44C-78-104 78-104 80-44L62-62L46-50L28-66L0-52L-28-66L-46-50L-62-62Z', SPINES),
    at([0, -30, 1.22], muzzle({ iris: '#8a4a2c', brows: '#6a3a28', mouth: 'laugh' }, '#5a2a2c', 27)),
    at(
      [0, -80, 0.86, 6],
      piece(
        'M-44 2C-82-14-70-58-40-54C-34-84 34-84 40-54C70-58 82-14 44 2Q0 12-44 2Z',
        SNOW,
        folds('M-20-6L-24-36M0-4V-40M20-6L24-36', SNOW),
      ),
      rod('M-44 4Q0 14 44 4', PINK, 10),
    ),
  ),
  arm: inks(at([0, 108, 0.8], cake()), bothSides(rod('M62 50Q80 88 48 106', FUR, 21))),
});

/**
 * This is the whole cake that the baker carries. Its plate is the origin and it rises about 107
 * units, so moving it down by 52 makes it fit from about -55 to 63 on a canvas reaching 70 each
 * way.
 */
export const slice = (): Picture => drawing([140, 140], at([0, 52], cake()), glints([-44, -40, 8]));

/**
 * `y` is the top of the board, where the cakes stand. The board is painted last so that it covers
 * their bottom edges.
 */
const shelf = (y: number, seed: number): Ink =>
  inks(
    ...[-420, -344, -206, -130].map((x, i) => {
      // The seed shifts the order of colours so that the shelves differ: 0 starts with pink and
      // mint, 2 starts with yellow and lilac.
      const icing = [PINK, MINT, '#ffd06a', '#c8a0ff'][(i + seed) % 4];
      return at(
        [x, y],
        piece('M-22 0L-28-26H28L22 0Z', SPONGE, folds('M-10-2L-13-24M10-2L13-24', SPONGE)),
        at([0, -32], piece(fluffy(8, 30, 14), icing)),
        ball(0, -50, 7, RED),
      );
    }),
    piece(`M-474 ${y}H-76V${y + 14}H-474Z`, WOOD),
  );

export function shop([width, height]: Size): Picture {
  // Half sizes, because the origin is the centre of the picture.
  const [x, y] = [width / 2, height / 2];
  // Painted from back to front: wall, stripes, glow, shelves, awning, floor. The repeat counts are
  // fixed, so the width is limited: 13 awning strips of 80 cover 1040 units and a wider scene
  // would leave a gap at the right. The strips start 6 units above the top edge, which keeps their
  // upper outline out of sight. The floor spots alternate between two rows, at 184 and 216.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#c4f4e4', '#e8fff4 0.6', '#ffe4ec']),
    times(17, i => shape(`M${i * 60 - x}${-y}h30V${y}h-30Z`, '#ffffff66')),
    spots({ radial: ['#ffffff', '#ffffff00'] }, [-276, -20, 200]),
    shelf(-78, 0),
    shelf(36, 2),
    times(13, i => at([i * 80 - x, -y], piece('M0-6H80V40C80 62 0 62 0 40Z', i % 2 ? SNOW : PINK))),
    shape(`M${-x} 150H${x}V${y}H${-x}Z`, ['#ffb8d0', '#f07aa4'], '#ffffff', 4),
    times(16, i => spots('#ffffff55', [i * 62 - x + 20, 184 + (i % 2) * 32, 10])),
  );
}
