/** A study by lamplight, with its scrolls and silk bags. */

import { BACKDROP_SIZE, framed, type Picture, type Size } from '@game/assets/art';
import {
  ball,
  blossom,
  chip,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/** They lie where the view's buttons leave the shelves in sight. */
const scrolls = (x: number, y: number): Ink =>
  times(5, i =>
    at(
      [x + i * 32, y],
      ball(0, 0, 14, ['#f0dcb0', '#e8a05a', '#c8e0b0'][i % 3]),
      ball(0, 0, 5, WOOD),
      i % 3 === 0 && line('M0 12V26', RED, 4),
    ),
  );

/**
 * A board with five scrolls on it. Their centres lie 21 above y with a radius of 14, so they reach
 * y - 7, right at the board's top edge of y - 6. The function is handed straight to map, so a
 * second parameter would receive the index.
 */
const shelf = (y: number): Ink => scrolls(542, y - 21) + piece(`M336 ${y - 6}H693V${y + 8}H336Z`, WOOD);

/**
 * A stem from y 150 up to -150 that shifts sideways by lean, with four leaves at heights 60, 8,
 * -44 and -96. Their x grows by a fifth of the lean each time to keep them near the stem. The
 * tilts 24 and -204 mirror each other, so the leaves droop to the right and left in turn.
 */
const bamboo = (x: number, lean: number): Ink =>
  rod(`M${x} 150Q${x + lean / 2} 0 ${x + lean}-150`, '#3a8a6a', 7) +
  times(4, i =>
    at([x + lean * (0.3 + i * 0.2), 60 - i * 52, 1, i % 2 ? 24 : -204], chip('M0 0Q24-16 52-2Q26 10 0 0Z', '#4aa87a')),
  );

/** A round window on the moonlit garden. */
const moonWindow = (x: number, y: number): Ink => {
  // The same circle clips the garden, fills the sky and draws the frame. The bamboo runs past the
  // circle and relies on the clip. The frame's strokes are drawn outside the clip, which would
  // otherwise cut off their outer half.
  const round = oval(0, 0, 150);
  return at(
    [x, y, 0.86],
    shape(oval(0, 0, 230), { radial: ['#a8c8ff66 0.5', '#a8c8ff00'] }),
    within(
      round,
      shape(round, ['#2a4aa8', '#6a9ae8 0.6', '#b8e0ff']),
      shape(oval(-50, -76, 90), { radial: ['#ffffffaa', '#ffffff00'] }) + spots('#fffbe0', [-50, -76, 38]),
      shape('M-160 90Q-80 30 0 84T160 60V160H-160Z', ['#3a7ab0', '#1c4a80']),
      bamboo(-120, 20) + bamboo(96, 34) + bamboo(124, -10),
    ),
    line(round, '#4a2210', 20) + line(round, '#c87a34', 13) + line(oval(0, 0, 154), '#ffd08a', 3),
  );
};

/**
 * Painted from back to front: wall, window, shelves, a veil that dims the shelves, the posts, the
 * lamplight, and the table last, which covers the feet of the posts from y 214 down. The window's
 * centre at x -428 is also where the view puts the strategist, so the two move together.
 */
export const study = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#2c1a58', '#5a3488 0.5', '#7a4688']),
    times(12, i => line(`M${-640 + i * 118}-320V250`, '#ffffff0c', 50)),
    moonWindow(-428, 0),
    shape('M336-160H693V216H336Z', '#24123f88') + [-104, -4, 96].map(shelf).join(''),
    shape('M336-160H693V216H336Z', '#2c1a5866') + piece('M326-172H693V-156H326Z', WOOD),
    piece('M330-158H346V218H330Z', WOOD),
    shape(oval(510, 20, 240), { radial: ['#ffd88a66', '#ffb04a22 0.5', '#ffb04a00'] }),
    shape('M-693 214H693V320H-693Z', ['#a8602e', '#4a2214']),
    line('M-693 215H693', '#ffc88a', 4) + line('M-693 246H693M-693 286H693', '#3a180c66', 3),
  );

/**
 * The frame of the tray, given to framed along with the finished drawing.
 */
const LACQUER = { top: '#e0a040', bottom: '#7a4214', rim: '#ffe08a', edge: '#2a1008', ink: '#ffffff' };

/** What a row of so many bags lies on, each in a light of its own. */
export const tray = (size: Size, bags: number): Picture =>
  framed(
    drawing(
      size,
      shape('M-400-100H400V100H-400Z', ['#1c0e3c 0.2', '#44247a']),
      times(bags, i =>
        at(
          [(i - (bags - 1) / 2) * (size[0] / bags - 4), 0],
          shape('M-16-80H16L56 80H-56Z', ['#ffc86a66', '#ffc86a11']),
          shape(oval(0, 6, 62), { radial: ['#ffe0a0cc', '#ffb86a55 0.5', '#ffb86a00'] }),
          shape(oval(0, 50, 46, 9), ['#ffd88a', '#c87a34']),
        ),
      ),
    ),
    LACQUER,
  );

/**
 * A tied bag in one colour with a sign on it. Body and gathered neck are separate pieces that meet
 * at y -16, and the gold cord at -15 is painted afterwards to cover the seam. The sign is written
 * in the bag's colour on a pale disc, so it stays readable for any tier's colour that is dark
 * enough.
 */
export const bag = (colour: string, sign: string): Picture =>
  drawing(
    [104, 112],
    piece(
      'M-34 46Q-60 4-20-16H20Q60 4 34 46Q0 58-34 46Z',
      colour,
      folds('M-12-12Q-30 10-24 46M12-12Q30 10 24 46', colour, 3),
      line('M-38 42Q0 54 38 42', GILT, 5),
    ),
    piece(
      'M-17-16Q-32-34-42-38Q-30-50-20-44Q-12-56 0-48Q12-56 20-44Q30-50 42-38Q32-34 17-16Z',
      colour,
      folds('M-8-18Q-14-34-20-40M0-18V-44M8-18Q14-34 20-40', colour, 3),
    ),
    rod('M-21-15H21', GILT, 8),
    bothSides(rod('M6-13Q26-4 27 6', GILT, 3), chip('M23 6H31L33 20H21Z', RED)),
    piece(oval(0, 20, 19), '#fff8e0', line(oval(0, 20, 15.5), GILT, 1.6)) + written(sign, 0, 20, 26, colour),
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
