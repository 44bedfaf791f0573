/** A great tree on a starry shore, hung with wishes, and the star that grants them. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  shape,
  shell,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const BARK_EDGE = '#2a1230';
const RIBBON = ['#ff6a5c', '#d0202e'];

/**
 * Centred on the origin and the same on both sides of the vertical axis, which lets the face be
 * mirrored onto it. It stays within about 104 to either side, so the 216 wide picture has just
 * enough room for the edge.
 */
const STAR =
  'M0-100Q10-100 36-46Q98-40 102-30Q104-20 58 22Q72 82 64 90Q54 96 0 64Q-54 96-64 90Q-72 82-58 22Q-104-20-102-30Q-98-40-36-46Q-10-100 0-100Z';

/**
 * The face without a canvas, so that the token and the fairy can share it. One eye and cheek are
 * mirrored; the mouth lies on the axis and is drawn once.
 */
const starling = (): Ink =>
  shell(STAR, GOLD) +
  bothSides(eye(24, -4, 13, '#fff', -0.1), spots('#ff7a7c99', [42, 18, 9])) +
  shape('M-11 16Q0 40 11 16Z', '#e8506a', GOLD.edge);

export const star = (): Picture => drawing([216, 210], starling());

/**
 * The star and its wand are moved down by 40, while the hat is placed in the picture's own
 * coordinates. That puts the star's top point at -60, where the hat painted afterwards hides it.
 * Shifting the star alone would let the point show or leave the hat floating.
 */
export const starFairy = (): Picture =>
  drawing(
    [280, 300],
    at(
      [0, 40],
      limb('M-96-30L-116-110', '#ffd0f0', '#6a2a8a', 5),
      at([-118, -118, 0.2], shell(STAR, GOLD)),
      starling(),
    ),
    solid(
      'M-40-16Q-24-96 30-122Q78-128 92-76Q62-100 40-84Q34-50 42-16Q0-30-40-16Z',
      ['#a58cff', '#5a3fd0'],
      '#2a1a70',
      spots('#ffe680', [-6, -56, 5], [20, -92, 4], [22, -44, 3]),
    ),
    limb('M-42-14Q0-30 44-14', '#fff', '#2a1a70', 11),
    gem(92, -70, 12, '#ff9fd8'),
    glints([-84, -112, 9], [118, 84, 10], [-110, 96, 7]),
  );

/** A pouch on a red cord, with a slip for its label. A used one has lost its colours. */
export const wishPouch = (isFresh: boolean): Picture =>
  drawing(
    [150, 210],
    at(
      [0, 2, 0.97],
      limb('M0-104V-72', '#ff5a4c', '#7a1018', 3),
      limb('M0 66V100M-7 74L-10 98M7 74L10 98', isFresh ? '#ff5a4c' : '#8f86b8', '#3a1030', 3),
      solid(
        'M-16-58L-30-78Q0-68 30-78L16-58Q60-40 58 0Q56 42 0 42Q-56 42-58 0Q-60-40-16-58Z',
        isFresh ? ['#ff9a7c', '#e8323c'] : ['#aaa4d0', '#6a6298'],
        isFresh ? '#7a1018' : '#2e2858',
      ),
      limb('M-18-57Q0-51 18-57', isFresh ? '#ffd23c' : '#d4d0ea', GOLD.edge, 5),
      shape(
        oval(0, -6, 37),
        isFresh ? ['#fffbe0', '#ffd98a'] : ['#d4d0ea', '#9a94c0'],
        isFresh ? '#ffd23c' : '#eae6fa',
        3,
      ),
      solid(
        'M-58 34H58Q68 34 68 44V62Q68 72 58 72H-58Q-68 72-68 62V44Q-68 34-58 34Z',
        isFresh ? ['#fffdf0', '#ffe3a0'] : ['#6a5cb0', '#3e347e'],
        isFresh ? GOLD.edge : '#1e1848',
      ),
    ),
  );

/**
 * Each entry is a centre and a radius. The tree paints them in this order, so the later, lower
 * clumps lie over the earlier ones.
 */
const CROWN: [x: number, y: number, r: number][] = [
  [-300, -40, 74],
  [300, -40, 74],
  [-226, -104, 86],
  [226, -104, 86],
  [-110, -146, 90],
  [110, -146, 90],
  [0, -160, 86],
  [-190, -20, 80],
  [190, -20, 80],
  [-70, -50, 96],
  [70, -50, 96],
];

/**
 * Hangs 46 down from its origin, which is the point where it is tied.
 */
const ribbon = (x: number, y: number): Ink =>
  at([x, y], shape('M-3 0Q-10 22-2 46L4 40L9 46Q0 22 4 0Z', RIBBON, '#7a1018', 1.2));

/**
 * The crown is painted in two passes: first all the dark circles with thick edges, then all the
 * pink ones. The second pass covers the edges inside the crown and leaves one outline round the
 * whole; a single pass would ring every clump. Blossoms are scattered by remainders, so they fall
 * in the same places on each drawing. For i = 1, x is 149 - 310 = -161 and y is 83 - 130 + 161 /
 * 8, about -27; the last term lowers blossoms towards the sides, as the crown droops there.
 */
const tree = (): Ink =>
  solid(
    'M-130 262Q-50 236-48 150Q-46 70-170 10L-150-20Q-70 10-26 54L-18-30H22L30 54Q80 6 150-20L170 10Q48 70 52 150Q56 236 136 262Q60 276 0 264Q-60 276-130 262Z',
    { across: ['#5a3060', '#a86a70', '#4a2450'] },
    BARK_EDGE,
    line('M-22 90Q-14 170-40 240M20 110Q14 190 44 246M0 190V240', `${BARK_EDGE}55`, 3),
  ) +
  CROWN.map(place => shape(oval(...place), '#7a2a8a', '#3a1460', 8)).join('') +
  CROWN.map(
    ([x, y, r]) =>
      shape(oval(x, y, r), ['#ffb8e4', '#e468c4 0.55', '#9a3cb0']) +
      line(`M${x - r * 0.6} ${y - r * 0.45}q${r * 0.3} ${-r * 0.4} ${r * 0.7} ${-r * 0.36}`, '#ffffff77', 5),
  ).join('') +
  times(46, i =>
    spots(i % 3 ? '#ffe0f4cc' : '#fff3a0', [
      ((i * 149) % 620) - 310,
      ((i * 83) % 150) - 130 + Math.abs(((i * 149) % 620) - 310) / 8,
      3 + (i % 3),
    ]),
  ) +
  times(9, i => ribbon(i * 84 - 336, 18 + ((i * 29) % 24)));

/**
 * The size sets only the canvas. The scene itself is written for 1386 by 640 about the middle,
 * hence the 693 and 320, so a larger canvas would show bare margins. Remainders scatter the stars
 * without randomness: for i = 10, x is 2110 % 1386 - 693 = 31 and y is 3700 % 420 - 320 = 20. The
 * island comes after the water and the tree after the island, and the fireflies come last, each a
 * faint disc with a bright core at the same point.
 */
export const night = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V170H-693Z', ['#120c48', '#3a2a9a 0.55', '#b86ac8']),
    times(110, i => spots('#ffffffcc', [((i * 211) % 1386) - 693, ((i * i * 37) % 420) - 320, 0.8 + (i % 3) * 0.6])),
    glints([-600, -200, 12], [-420, -110, 8], [470, -60, 10], [620, -150, 13], [-500, 30, 7]),
    spots('#fff6c822', [-500, -170, 82]) +
      shape('M-490-222A54 54 0 1 0-448-150A46 46 0 0 1-490-222Z', ['#fffbe0', '#ffd98a']),
    line('M560-250L440-180', '#ffffff66', 3) + glints([440, -180, 12]),
    shape('M-693 130H693V320H-693Z', ['#7a5ad0', '#1c1a6a']),
    times(26, i =>
      line(`M${((i * 263) % 1386) - 693} ${142 + ((i * 47) % 150)}h${30 + (i % 4) * 16}`, '#e8d0ff55', 2.5),
    ),
    solid('M-520 330Q-380 216 0 212Q380 216 520 330Z', ['#4fc0b0', '#1c5a80'], '#12305a'),
    tree(),
    times(
      16,
      i =>
        spots('#fff3a033', [((i * 173) % 900) - 450, 110 + ((i * 67) % 190), 10]) +
        spots('#fff8c8', [((i * 173) % 900) - 450, 110 + ((i * 67) % 190), 3]),
    ),
  );
