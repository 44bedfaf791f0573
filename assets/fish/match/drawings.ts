/** A stadium under floodlights, and the penguin who referees in it. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  spiky,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const COAT = '#34407a';
/**
 * Flags and spectators pick from this list modulo 5, a number written out where it is used, so it
 * has to follow the length.
 */
const PARTY = ['#ff5a6a', '#ffd23c', '#5fe0c8', '#63c6ff', '#ff9fd8'];

/**
 * The referee's flag, with its left edge at x 0 where the pole stands.
 */
const chequers = (): Ink =>
  piece(
    'M0 0Q40-14 80 0V60Q40 46 0 60Z',
    '#ffffff',
    times(20, i => {
      // Walks a grid of 4 columns and 5 rows and paints the squares whose column and row add up to
      // an odd number. For i = 6 that is column 2, row 1, a dark square starting at (40, 3).
      const [column, row] = [i % 4, Math.floor(i / 4)];
      return (column + row) % 2 ? shape(`M${20 * column} ${17 * row - 14}h20v17h-20Z`, '#22264a') : '';
    }),
  );

/**
 * Shapes are stacked from back to front: feet, flag, flippers and body first, then the shirt, the
 * face, the whistle and the cap. The body hides the tops of the feet, so the order matters.
 */
export const referee = (): Picture =>
  drawing(
    [300, 360],
    at(
      [-9, 0],
      bothSides(piece('M10 150Q40 134 66 160Q40 176 10 166Z', '#ff9d1c')),
      at([70, -10, 0.85, 8], rod('M0 30V-150', WOOD, 6), at([2, -148], chequers())),
      piece('M56 14Q60-26 78-26Q96 10 70 62Z', COAT),
      piece('M-60 6Q-112 40-110 86Q-76 80-58 56Z', COAT),
      piece(
        'M0-120C58-120 70-60 68-10C92 60 80 156 0 156C-80 156-92 60-68-10C-70-60-58-120 0-120Z',
        COAT,
        shape('M0-66C20-104 58-84 54-30C74 50 62 146 0 146C-62 146-74 50-54-30C-58-84-20-104 0-66Z', [
          '#ffffff',
          '#dfe6fa',
        ]),
      ),
      piece(
        'M-72 6Q0 28 72 6Q86 60 74 104Q0 124-74 104Q-86 60-72 6Z',
        '#ffffff',
        line('M-54 0V124M-18 0V124M18 0V124M54 0V124', '#22264a', 17),
      ),
      eye(-25, -56, 13, '#fff', 0.1),
      eye(25, -56, 13, '#fff', -0.1),
      cheeks(42, -30),
      piece('M-20-34Q0-48 20-34Q10-12 0-10Q-10-12-20-34Z', '#ff9d1c', line('M-20-32Q0-24 20-32', '#a85a08')),
      line('M-34 14Q-20 56 0 60Q20 56 34 14', RED, 5),
      piece('M-12 58H28V68H12A14 14 0 1 1-12 58Z', STEEL),
      piece('M-56-92C-52-150 52-150 56-92Q0-106-56-92Z', RED),
      piece('M-56-94Q0-110 56-94Q-10-78-84-80Q-80-90-56-94Z', '#c4202e'),
      at([0, -118], chip(spiky(5, 12, 5), GILT)),
    ),
  );

/**
 * The colour applies to the handles, stem, bowl and rim; the star, base and plaque keep theirs.
 * Without an argument the cup is gilt.
 */
export const cup = (colour = GILT): Picture =>
  drawing(
    [170, 170],
    bothSides(rod('M40-52C86-62 80-2 30 6', colour, 8)),
    piece('M-8 20H8Q8 44 26 52H-26Q-8 44-8 20Z', colour),
    piece('M-48-68H48C50-10 30 26 0 26C-30 26-50-10-48-68Z', colour, line('M-34-56Q-34-20-20 0', '#ffffff99', 6)),
    piece('M-54-78H54V-64H-54Z', colour),
    at([0, -26], chip(spiky(5, 22, 10), '#ffffff')),
    piece('M-36 52H36L42 80H-42Z', '#4a2c6a'),
    gilded('M-18 60H18V72H-18Z'),
    glints([58, -66, 11], [-56, 26, 7]),
  );

/**
 * The ribbons come first so that the spiked disc covers their upper ends.
 */
export const rosette = (): Picture =>
  drawing(
    [110, 140],
    bothSides(piece('M4 10L34 4L44 58L26 48L16 66Z', RED)),
    at([0, -16], gilded(spiky(16, 50, 42)), piece(oval(0, 0, 33), RED), chip(spiky(5, 24, 11), GILT)),
  );

/**
 * Hangs 11 flags on a sagging rope between two points at the same height.
 */
const pennants = (from: number, to: number): Ink =>
  line(`M${from}-310Q${(from + to) / 2}-190 ${to}-310`, '#ffffff99') +
  times(11, i => {
    // The half step centres each flag in its share of the rope, keeping the ends free.
    const t = (i + 0.5) / 11;
    // This is the rope's own curve: with its control point 120 below the ends, the sag at t is 240
    // * t * (1 - t). The middle flag, i = 5, has t = 0.5 and hangs upright at y -250; the others
    // tilt to follow the slope.
    return at(
      [from + (to - from) * t, -310 + 240 * t * (1 - t), 1, 20 - 40 * t],
      chip('M-17 0H17L0 40Z', PARTY[i % 5]),
    );
  });

/**
 * The division by 9600 bends the line of heads like the top edge of the stand, keeping them about
 * 26 below it: in row 0, -44 against -70 at the centre. Odd rows shift by 19, about half the
 * spacing of 39, so heads don't line up.
 */
const stand = (row: number): Ink =>
  shape(
    `M-693 ${row * 52 - 120}Q0 ${row * 52 - 20} 693 ${row * 52 - 120}V320H-693Z`,
    ['#43308e', '#1c1450 0.3'],
    '#8a74e0',
  ) +
  `<g opacity="0.4">${times(36, i => {
    const x = -690 + i * 39 + (row % 2) * 19;
    return ball(x, row * 52 - 44 - (x * x) / 9600, 11, PARTY[(i * 3 + row) % 5]);
  })}</g>`;

/**
 * Stands are painted from the top row down, each covering the lower part of the one before. The
 * light beams come after the stands and the floor so that they tint both.
 */
export const stadium = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#120c40', '#4a2aa8']),
    times(5, stand),
    shape(oval(0, 330, 900, 170), ['#5fd0f0', '#1c58b8'], '#ffffffaa', 6),
    bothSides(shape('M560-330H600L300 320H-60Z', ['#ffffff55', '#ffffff00']), pennants(0, 700)),
  );
