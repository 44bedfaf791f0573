/** The steps of the way, and what one carries and finds on it. */

import type { Picture } from '@game/assets/art';
import {
  around,
  blossom,
  chip,
  gilded,
  GILT,
  piece,
  RED,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { bothSides, drawing, line, moved, oval, shape } from '@game/assets/fish/fish/drawings/pen';

/** Set into the road. Where nothing lies, it only shows the steps to come. */
export const stone = (): Picture =>
  drawing(
    [96, 74],
    shape(oval(0, 8, 36, 16), '#8a5a3466'),
    shape('M-33 0V6Q0 30 33 6V0Z', '#a98a72', '#7a5238', 2),
    shape(oval(0, 0, 33, 15.5), ['#fbf0de', '#d8c2a4'], '#7a5238', 2),
    moved('scale(1 0.48)', around(5, shape(oval(0, -11, 7.5), '#b8987899')), shape(oval(0, 0, 5), '#fbf0de')),
    line('M-23-5Q-16-11-4-12', '#ffffff', 2.6),
  );

export const goldStone = (): Picture =>
  drawing(
    [96, 74],
    shape(oval(0, 15, 46, 17), '#7a4a2a77'),
    piece('M-42 0V10Q0 37 42 10V0Z', '#e08a1c'),
    piece(oval(0, 0, 42, 21), '#ffd23c', line(oval(0, 1, 30, 13), '#fff8cc', 3.5)),
    shape(oval(0, 1, 26, 11), { radial: ['#fffbe0', '#ffe48a00'] }),
  );

export const card = (): Picture =>
  drawing(
    [96, 96],
    piece('M-30-40H30V40H-30Z', RED, line('M-22-32H22V32H-22Z', GILT, 3)),
    written('拜', 0, -10, 30, '#ffe9a0'),
    written('帖', 0, 18, 26, '#ffe9a0'),
  );

/** The gift of the day. */
export const scroll = (): Picture =>
  drawing(
    [110, 110],
    piece('M-34-34H34V34H-34Z', '#fff6e0', blossom(0, 0, 20, '#ff7aa0')),
    gilded('M-44-44H44V-32H-44Z') + gilded('M-44 32H44V44H-44Z'),
    bothSides(chip(oval(48, -38, 6), RED), chip(oval(48, 38, 6), RED)),
  );
