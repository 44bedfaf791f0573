/** A study by lamplight, with its scrolls and silk bags. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  ball,
  blossom,
  chip,
  flame,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';

const scrolls = (x: number, y: number): Ink =>
  times(5, i => at([x + i * 30, y], ball(0, 0, 13, i % 2 ? '#f0dcb0' : '#e0c088'), ball(0, 0, 5, WOOD)));

const lamp = (x: number): Ink =>
  at(
    [x, 0],
    shape(oval(0, -150, 170), { radial: ['#ffd06a66', '#ffd06a00'] }),
    rod('M0 320V-90', '#8a5a2a', 9),
    gilded('M-26-96H26L16-76H-16Z'),
    flame(0, -112, 1.1),
  );

export const study = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#3a2a6a', '#6a3a7a 0.5', '#2a1a40']),
    times(11, i => line(`M${-640 + i * 128}-320V200`, '#ffffff10', 46)),
    times(
      3,
      row => piece(`M-693 ${-150 + row * 120}H-420V${-138 + row * 120}H-693Z`, WOOD) + scrolls(-600, -166 + row * 120),
    ),
    times(
      3,
      row => piece(`M420 ${-150 + row * 120}H693V${-138 + row * 120}H420Z`, WOOD) + scrolls(470, -166 + row * 120),
    ),
    lamp(-390) + lamp(396),
    shape('M-693 230Q0 200 693 230V320H-693Z', ['#5a3018', '#2c140c']),
  );

export const bag = (colour: string, sign: string): Picture =>
  drawing(
    [104, 112],
    piece(
      'M-32 46Q-54 4-20-14H20Q54 4 32 46Q0 56-32 46Z',
      colour,
      folds('M-14-8Q-28 16-20 44M14-8Q28 16 20 44', colour, 3),
    ),
    bothSides(chip('M4-16Q22-50 36-40Q32-22 16-14Z', colour)) + piece('M-18-14Q-16-46 0-42Q16-46 18-14Z', colour),
    rod('M-21-14H21', GILT, 7),
    bothSides(rod('M8-12Q24 2 20 18', GILT, 3), ball(20, 20, 5, RED)),
    piece(oval(0, 18, 17), '#fff3d0') + written(sign, 0, 18, 24, colour),
  );

/** The order for one search. */
export const order = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 1, -10],
      piece('M-26-30H26V32H-26Z', '#e8563c', line('M-20-24H20V26H-20Z', GILT, 4)),
      written('计', 0, 2, 34, '#ffe9a0'),
    ),
    bothSides(gilded('M-36-34H-20V38H-36Z')),
    blossom(0, -36, 9, '#ffd0e0'),
  );

/** What the third bag of a row rests in. */
export const ring = (): Picture =>
  drawing([132, 132], line(oval(0, 0, 56), '#fff3a0', 8), line(oval(0, 0, 62), '#ffc21a88', 4));
