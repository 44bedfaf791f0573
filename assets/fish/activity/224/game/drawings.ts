/** The animals, the hammer and the beach. As with the pen, y points down. */

import { cheeks, eyes, type Features, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  blossom,
  chip,
  darker,
  fluffy,
  folds,
  gilded,
  GILT,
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
  crown,
  drawing,
  type Ink,
  line,
  oval,
  PUPIL,
  shape,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

const PINK = '#ff9ab8';

/**
 * Whatever a critter sets beyond its own five fields goes on to the eyes, and the mouth is picked
 * from there too.
 */
interface Critter extends Features {
  /**
   * Muzzle, belly, paws and brows are shaded from this one colour.
   */
  fur: string;
  /** Behind the head, on the fur, and over all. */
  ears: Ink;
  /**
   * Goes into the same piece as the fur, before the muzzle and the face are drawn over it.
   */
  marks?: Ink;
  hat?: Ink;
  /**
   * A colour, not a drawing; without it the nose is as dark as a pupil.
   */
  nose?: string;
}

/**
 * Paints from back to front: ears, body, muzzle, cheeks, eyes, mouth, nose, paws, hat. The default
 * brows come before the spread features, so a critter that sets its own would win. One without a
 * mouth gets buck teeth.
 */
const critter = ({ fur, ears, marks = '', hat, nose = PUPIL, ...features }: Critter): Ink =>
  inks(
    ears,
    piece('M-66 104C-72 30-74-58 0-58C74-58 72 30 66 104Z', fur, marks, shape(oval(0, 92, 40, 44), paler(fur, 0.6))),
    shape(oval(0, 20, 28, 21), paler(fur, 0.7)),
    cheeks(44, 12),
    at([0, -12, 1.15], eyes({ brows: darker(fur, 0.6), ...features }, 22)),
    at([0, 22, 1.1], mouth(features.mouth ?? 'buck')),
    ball(0, 9, 8, nose),
    bothSides(piece(oval(42, 60, 17, 13), paler(fur, 0.2), folds('M36 62v10M47 62v10', fur))),
    hat,
  );

/**
 * The centre stays at 48, -48 whatever the radius, so a larger ear also reaches further behind the
 * head. The inner ear is 0.58 of it: a radius of 31 gives about 18.
 */
const roundEars = (fur: string, r: number, inner = PINK) =>
  bothSides(piece(oval(48, -48, r), fur, spots(inner, [48, -48, r * 0.58])));
/**
 * The right ear is drawn and mirrored; the head, painted later, covers its base.
 */
const pointedEars = (fur: string) =>
  bothSides(piece('M18-52L60-92L64-24Z', fur, shape('M34-50L56-74L58-38Z', '#fff0dc')));
/**
 * They start at x 30, just clear of the muzzle, which reaches 28 to each side.
 */
const whiskers = bothSides(line('M30 18L70 10M30 25L70 29', '#ffffffcc', 2));

/** From the most common to the rarest. */
export const ANIMALS: Ink[] = [
  critter({ fur: '#a8703c', ears: roundEars('#a8703c', 12), nose: '#ff6a8a', marks: whiskers }),
  critter({ fur: '#a8b0c8', ears: roundEars('#a8b0c8', 31), nose: PINK, eyes: 'sly', marks: whiskers }),
  critter({
    fur: '#fff0f4',
    ears: bothSides(at([28, -62, 1, 18], piece(oval(0, 0, 15, 38), '#fff0f4', shape(oval(0, -2, 7, 26), PINK)))),
    nose: PINK,
    eyes: 'lashes',
    iris: RED,
    hat: blossom(44, -44, 16, '#ffd23c'),
  }),
  critter({
    fur: '#e8b878',
    ears: at([0, 0], piece(spiky(15, 92, 66), '#6a4428')),
    mouth: 'smile',
    hat: ball(30, -72, 15, RED) + chip('M30-86q8-14 20-8q-6 12-20 8Z', '#4ac850'),
  }),
  critter({
    fur: '#ff8a3a',
    ears: pointedEars('#ff8a3a'),
    eyes: 'keen',
    iris: '#3aa850',
    mouth: 'smirk',
    marks: bothSides(shape('M0 14Q30 0 76 2V50H0Z', '#fff0dc')),
  }),
  critter({
    fur: '#8a7ae0',
    ears: roundEars('#8a7ae0', 16),
    eyes: 'fierce',
    mouth: 'grin',
    nose: '#ff6a8a',
    hat:
      piece('M-54-38C-54-98 54-98 54-38L68-32Q0-48-68-32Z', RED) +
      gilded(oval(0, -62, 16)) +
      ball(0, -62, 10, '#fffbd0'),
  }),
  critter({
    fur: '#ffcf2e',
    ears: roundEars('#ffcf2e', 14),
    eyes: 'proud',
    iris: '#2a86f0',
    nose: RED,
    hat: crown(0, -50, 1.3),
    marks: whiskers,
  }),
];

/** The end of its handle is at the origin, and its head up to the left. */
export const hammer = drawing(
  [300, 220],
  at(
    [0, 0, 1, -60],
    rod('M0 0V-90', WOOD, 13),
    piece('M-44-130H44V-78H-44Z', RED, at([0, -104], chip(spiky(5, 17, 8), GILT))),
    bothSides(gilded('M36-136H50Q58-104 50-72H36Z')),
  ),
);

/**
 * The dark mouth is 68 wide to each side around y -2, and the inner edge of the rim meets it at
 * those very ends. In the middle the rim begins at y 16 while the mouth reaches 21, so no gap
 * shows between them.
 */
export const pit = drawing(
  [200, 100],
  piece(fluffy(22, 86, 36), '#d8a45c'),
  shape(oval(0, -2, 68, 23), ['#1c0c04', '#5a3414']),
);

/** The near rim of a pit, which hides the animal's lower edge. */
export const rim = drawing(
  [190, 84],
  piece(
    'M-84 2Q-76-6-68-2Q-50 16 0 16Q50 16 68-2Q76-6 84 2Q80 38 0 38Q-80 38-84 2Z',
    '#e8b870',
    spots('#b8803c', [-44, 24, 3], [8, 29, 2.4], [50, 22, 3]),
  ),
);

/** Out of which an animal looks that is seen without its pit. */
export const molehill: Ink = inks(
  piece(
    'M-122 26Q-124 4-98 0Q-92-20-66-16Q-48-34-22-24Q4-38 28-24Q54-32 68-14Q96-18 100 2Q124 6 122 26Q60 40 0 38Q-60 40-122 26Z',
    '#9a6438',
    spots('#6a3c1c', [-74, 10, 6], [-20, -4, 5], [34, 12, 7], [82, 12, 4.5], [4, 24, 4]),
    spots('#c89058', [-48, 4, 4], [60, -2, 4], [10, 6, 3]),
  ),
  ...[-104, -70, 74, 108].map(x =>
    at([x, 34, 0.8], chip('M-16 0Q-18-14-10-24Q-6-14-4-12Q-2-26 4-32Q6-20 8-14Q14-20 18-22Q18-8 14 0Z', '#5cc04a')),
  ),
);

/**
 * The rounded outline serves both as the clip of the scene and as the line of the frame. It
 * reaches x 536 of the picture's 545, which leaves 9 for the outer half of the 14 wide stroke.
 */
const BOARD = 'M-500-296H500Q536-296 536-260V266Q536 302 500 302H-500Q-536 302-536 266V-260Q-536-296-500-296Z';
/**
 * Just the right-hand palm; beach mirrors it. The leaves spring from 424, -266, where the trunk
 * ends, so both must move together. A leaf is 88 long, and one that points straight up would pass
 * the board's top at -296, where the clip cuts it.
 */
const palm = inks(
  rod('M400-150Q392-220 424-266', WOOD, 15),
  at([424, -266], around(6, piece('M0 0Q-26-40 0-88Q26-40 0 0Z', '#3cc060', folds('M0 0V-80', '#3cc060')), 250)),
  ball(414, -256, 10, '#7a4420') + ball(434, -254, 10, '#7a4420'),
);

/**
 * Each band overlaps the one above: the sky ends at -200, the sea starts at -222, and the sand's
 * edge lies at -176. That edge is nine waves of 120, which span the 1080 from -540 to 540. The
 * grains are scattered by remainders, so for i = 3 one lies at -369, -117. The frame is drawn
 * outside the clip, or its outer half would be lost, and the 9 wide line over the 14 wide one
 * leaves 2.5 of dark edge on both sides.
 */
export const beach = drawing(
  [1090, 620],
  within(
    BOARD,
    shape('M-540-300H540V-200H-540Z', ['#5ac8ff', '#d0f4ff']),
    times(4, i => at([-330 + i * 215, -262 + (i % 2) * 18], shape(fluffy(7, 44, 14), SNOW))),
    shape('M-540-222H540V-140H-540Z', ['#1b8cc9', '#56e0ea']),
    shape(`M-540-176${times(9, () => 'q30-14 60 0t60 0')}V310H-540Z`, ['#fff0c0', '#f8d488'], '#ffffff', 8),
    times(60, i => spots('#d8a45c88', [((i * 397) % 1040) - 520, ((i * 151) % 430) - 140, 2 + (i % 2)])),
    at([-296, 262, 1, 20], piece(spiky(5, 24, 11), '#ff7a5a')) +
      at([300, -128, 0.7, -10], piece(spiky(5, 24, 11), PINK)),
    bothSides(palm),
  ),
  line(BOARD, '#5a2a08', 14) + line(BOARD, '#d8904c', 9),
);
