/** A post office in the tree tops, and the owl who brings the news before anybody else has it. */

import type { Picture, Size } from '@game/assets/art';
import { eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  type Figure,
  fluffy,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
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
 * Names and colours are paired by position, so an insertion has to be made at the same place in
 * both lists.
 */
const [PLUMES, DOWN, CAP, LEATHER, LEAVES] = ['#a86a44', '#ffe8c8', '#2a9a6a', '#c8743c', '#6ac05a'];

/**
 * Centred on the origin, 92 wide and 60 high. The flap covers the upper part of the sheet, and the
 * seal of radius 12 is painted last to hide the flap's tip at y = 8.
 */
const letter = (): Ink =>
  inks(
    piece('M-46-30H46V30H-46Z', SNOW, line('M-44 28L-8-2M44 28L8-2', '#b8c0d8', 3)),
    piece('M-46-30H46L0 8Z', '#fff8e8'),
    piece(oval(0, 4, 12), RED),
  );

/**
 * The right wing. The owl's left one is this same ink flipped by a scale of -1, so a change here
 * alters both.
 */
const wing = (): Ink =>
  piece(
    'M38 6C86 10 98 64 72 112C56 104 46 84 40 60Z',
    PLUMES,
    folds('M60 40q14 6 26 0M54 62q16 8 32 2M58 84q12 6 24 2', PLUMES, 4),
  );

/**
 * Returns separate layers for back, body, head and arm. The left wing belongs to the body, before
 * the strap and bag, so these lie over it; the right wing is in the arm layer, after the letter,
 * and so covers part of it. The three rows of feathers shift by 4 per row, starting at -30, -26
 * and -22.
 */
export const postman = (): Figure => ({
  back: bothSides(piece('M0 100L26 96L32 146L16 138L0 148Z', PLUMES)),
  body: inks(
    bothSides(rod('M24 122V136M12 140L24 134L38 140', '#f5a524', 7)),
    piece(
      'M0-10C60-10 78 50 66 98C58 134-58 134-66 98C-78 50-60-10 0-10Z',
      PLUMES,
      shape(oval(0, 72, 48, 58), DOWN),
      ...[44, 66, 88].map((y, i) => folds(`M${-30 + i * 4} ${y}q10 10 20 0t20 0t20 0`, PLUMES, 4)),
    ),
    `<g transform="scale(-1 1)">${wing()}</g>`,
    rod('M52 4Q0 40-48 92', LEATHER, 8),
    piece('M-88 84H-24V128Q-56 140-88 128Z', LEATHER, line('M-80 92V126M-32 92V126', '#ffd08a', 2)),
    piece('M-92 80H-20V98Q-56 118-92 98Z', '#e0905a') + ball(-56, 106, 6, GILT),
  ),
  head: inks(
    bothSides(piece('M34-92L88-128L84-62Z', PLUMES)),
    piece('M0-108C60-108 92-74 88-36C86 6 44 22 0 22C-44 22-86 6-88-36C-92-74-60-108 0-108Z', PLUMES),
    bothSides(at([39, -36], piece(fluffy(14, 42), DOWN))),
    at([0, -38, 1.85], eyes({ iris: '#f0a01c', brows: '#7a4424' }, 21)),
    piece('M-13-24Q0-32 13-24Q10-4 0 6Q-10-4-13-24Z', '#ffae2c'),
    piece('M-62-92C-70-136 70-136 62-92Q0-112-62-92Z', CAP, folds('M-40-118Q0-130 40-118', CAP)),
    piece('M-64-90Q0-112 64-90Q40-72 0-78Q-40-72-64-90Z', '#14503a'),
    gilded('M-15-116H15V-100L0-92L-15-100Z'),
  ),
  arm: inks(at([84, 92, 0.92, -12], letter()), wing()),
});

/**
 * At scale 1.1 the letter is about 101 wide, which leaves room in the 120 canvas for its tilt.
 */
export const mail = (): Picture => drawing([120, 100], at([0, 4, 1.1, -8], letter()), glints([-34, -22, 8]));

/**
 * Three clumps, set off in proportion to `r`, with the upper middle one painted last. For (-500,
 * -170, 90) their centres are [-572, -152], [-428, -152] and [-500, -197].
 */
const foliage = (x: number, y: number, r: number): Ink =>
  inks(
    ...[
      [-0.8, 0.2],
      [0.8, 0.2],
      [0, -0.3],
    ].map(([dx, dy]) => at([x + dx * r, y + dy * r], piece(fluffy(10, r, r * 0.74), LEAVES))),
  );

/**
 * The origin is near the bottom of the box and the post goes 60 further down. At y = 66 its foot
 * is at 126, within the thickness of the branch.
 */
const postbox = (x: number, y: number): Ink =>
  at(
    [x, y],
    rod('M0 0V60', WOOD, 10),
    piece('M-28 4V-32Q-28-56 0-56Q28-56 28-32V4Z', RED),
    shape('M-16-30H16V-22H-16Z', '#5a0c18'),
  );

/**
 * The sky and the branch follow the given width, but leaves, clouds and letters have fixed places,
 * so a much narrower scene would lose some of them.
 */
export function treePost([width, height]: Size): Picture {
  // Half sizes, as the origin is the centre. The sky's path writes `-x` and `-y` with no space
  // between them, so the minus sign is what separates the numbers.
  const [x, y] = [width / 2, height / 2];
  // Painted from far to near: sky, clouds, flying letters, upper leaves, branch, lower leaves,
  // postbox. The branch runs 10 past both sides so that its outlined ends stay out of sight. The
  // last dots are spread by remainders; number 2 has y = 190 + 62 % 50 = 202.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#ffd46a', '#fff0b8 0.5', '#ffe0c4']),
    spots({ radial: ['#ffffff', '#ffffff00'] }, [-340, -40, 190]),
    ...[-120, 180, 430].map((cx, i) =>
      spots('#ffffffcc', [cx, -120 + i * 20, 24], [cx + 34, -132 + i * 20, 34], [cx + 70, -120 + i * 20, 24]),
    ),
    ...[-60, 130, 300].map((cx, i) => at([cx, -40 + (i % 2) * 60, 0.4, i * 16 - 16], letter())),
    foliage(-500, -170, 90),
    foliage(-180, -220, 60),
    foliage(480, -190, 80),
    piece(
      `M${-x - 10} 120Q-300 100 ${x + 10} 130V176Q-300 150 ${-x - 10} 170Z`,
      WOOD,
      folds(`M${-x} 136Q-300 116 ${x} 146`, WOOD, 4),
    ),
    foliage(-470, 210, 70),
    foliage(-250, 230, 60),
    foliage(40, 230, 80),
    foliage(320, 226, 90),
    postbox(-214, 66),
    line(`M${-x} 118Q-300 98 ${x} 128`, '#ffe0a0', 3),
    times(9, i => at([((i * 137) % width) - x, 190 + ((i * 31) % 50)], spots('#ffffff66', [0, 0, 5]))),
  );
}
