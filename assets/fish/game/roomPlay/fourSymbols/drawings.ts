/** What both four-symbols rooms show: elements, the furnace and its elixirs. */

import type { Picture } from '@game/assets/art';
import {
  around,
  ball,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  paler,
  piece,
  rod,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/** By element: its sign and its colour. */
export const ELEMENTS = [
  ['金', '#f5b400'],
  ['木', '#3cc050'],
  ['水', '#2a8cff'],
  ['火', '#f5402a'],
] as const;

/**
 * The sign is written twice, a dark copy two units lower under the white one, so it stays legible
 * on a pale centre.
 */
export const orb = ([sign, colour]: (typeof ELEMENTS)[number]): Picture =>
  drawing(
    [84, 84],
    gilded(oval(0, 0, 39)),
    shape(
      oval(0, 0, 33),
      { radial: [paler(colour, 0.45), `${colour} 0.6`, darker(colour, 0.4)] },
      darker(colour, 0.6),
      1.6,
    ),
    shape(oval(-6, -20, 17, 8), '#ffffff66'),
    written(sign, 1, 3, 44, darker(colour, 0.6)) + written(sign, 0, 1, 44, '#fff'),
  );

/**
 * The colour must be a six-digit hex value, because "00" is appended to make the halo's
 * transparent edge.
 */
export const elixir = (colour: string): Picture =>
  drawing(
    [84, 84],
    shape(oval(0, 0, 41), { radial: [`${colour} 0.6`, `${colour}00`] }),
    piece(oval(0, 0, 29), colour, line('M-30 6q14-16 28-4t-8 10M30-8q-12-14-22-6M4 22q14 2 22-10', '#ffffffbb', 3)),
    glints([16, -20, 10], [-24, 18, 6]),
  );

/**
 * Shared by the pot and its lid, which are separate pictures shown as one furnace.
 */
const BRONZE = '#2aa890';

/**
 * Drawn apart from the pot so that clips can lift it. Its base lies 36 below its centre; placed at
 * height 104, it lands at 68, on the pot's rim at 66.
 */
export const furnaceLid = (): Picture =>
  drawing(
    [170, 100],
    piece(
      'M-70 34C-66-22 66-22 70 34Z',
      BRONZE,
      times(5, i => shape(oval(-40 + i * 20, 16, 5, 8), '#ffd23c')),
    ),
    rod('M-74 36H74', GILT, 10),
    gilded('M-12-6L-7-20H7L12-6Z'),
    gem(0, -29, 13, '#ff3d5e'),
  );

/**
 * Handles, side legs and folds are drawn for the right half and mirrored; the middle leg and the
 * fire opening are centred.
 */
export const furnace = (): Picture =>
  drawing(
    [270, 200],
    bothSides(
      rod('M82-30C128-30 128-84 100-84', GILT, 12),
      ball(100, -84, 10, '#ff3d5e'),
      gilded('M44 44L76 34C88 60 74 76 92 94H60C52 78 54 62 44 44Z'),
    ),
    gilded('M-14 56H14L18 96H-18Z'),
    piece(
      'M-66-66H66C116-30 112 66 0 66C-112 66-116-30-66-66Z',
      BRONZE,
      line('M-100-36Q0-20 100-36', GILT, 8),
      bothSides(folds('M50 0q22-16 26 4t-14 10t2-10M50 34q14 4 24-6', BRONZE, 4)),
    ),
    rod('M-70-66H70', GILT, 12),
    gilded(oval(0, 14, 36)) + shape(oval(0, 14, 28), { radial: ['#ffd23c', '#a01c10'] }) + flame(0, 26, 0.8),
  );

/** A ring of trigrams. */
export const seal = (): Picture => {
  // Each of the three bits of the index picks a bar, the lowest bit being the innermost: set gives
  // a solid bar, clear a bar with a gap of 10. Index 5, binary 101, gives solid, broken, solid.
  const trigram = (index: number): Ink =>
    times(3, bar =>
      line(index & (1 << bar) ? `M-20 ${-118 - bar * 10}H20` : `M-20 ${-118 - bar * 10}h15m10 0h15`, '#fff', 5),
    );
  // Trigrams stand 45 degrees apart, with the dots turned by half a step, 22.5, to fall between
  // them. Everything is white so that a sprite's colour can tint it.
  return drawing(
    [320, 320],
    line(oval(0, 0, 154) + oval(0, 0, 102), '#fff', 3),
    times(8, i => at([0, 0, 1, i * 45], trigram(i))),
    around(8, at([0, 0], at([0, 0, 1, 22.5], chip(oval(0, -128, 5), '#ffffff')))),
  );
};
