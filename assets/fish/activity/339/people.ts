/** The villagers who get ready for the new year. */

import { bun, face, headband, locks, SKINS } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  blossom,
  chip,
  type Figure,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { bareChest, cloud, gown, halo, person, robe, tunic } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  eye,
  gem,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { basket, broom, jar, lantern, paperCut } from './things';

/**
 * Goes into an outfit as an extra layer. It hangs from y 30, and its curved hem is lowest in the
 * middle, at 81. The last two digits of the edge colour make that edge faint.
 */
const apron = (colour: string): Ink => shape('M-22 30H22L30 76Q0 86-30 76Z', colour, '#5a3a3055', 2);
/**
 * Draws one gold character low on the front of an outfit. Ink is text that can be joined and
 * reused, so the boy, the kitchen god and the first elder share this one constant.
 */
const coins: Ink = written('福', -2, 60, 26, '#ffe27a');

/**
 * Hair, buns and locks of the old people take this same colour, so that separate pieces read as
 * one head of hair.
 */
const GREY_HAIR = '#d8d4e4';

/**
 * Later pieces cover earlier ones: the ears come first so that the cap hides their lower edge, and
 * the red brim comes last to close the cap over the brow. Parts off the middle are given for one
 * side and mirrored by bothSides.
 */
const tigerHat = (): Ink =>
  bothSides(piece(oval(40, -48, 15), '#ffb52e', spots('#ff8aa0', [40, -47, 8]))) +
  piece(
    'M-53-12C-58-74 58-74 53-12Q0-32-53-12Z',
    '#ffb52e',
    folds('M-34-52l12 14M34-52l-12 14M0-62v16', '#8a4504', 5),
  ) +
  bothSides(eye(17, -40, 7)) +
  chip('M-7-30H7L0-22Z', RED) +
  piece('M-55-12Q0-32 55-12L53-2Q0-22-53-2Z', RED);

/** The boy who leads through the days, and who takes the player's seat at the dinner. */
export const boy = (): Figure =>
  person({
    outfit: tunic('#ee3440', '#3a6ad0', GILT, coins),
    head: [face({ fringe: 'bangs', jaw: 'plump', mouth: 'laugh', iris: '#6a3a1a' }), tigerHat()],
    holds: rod('M0 16L26-62', WOOD, 5) + at([28, -18, 0.74], lantern()),
    carries: times(5, i => at([0, i * 14, 1, i % 2 ? 50 : -50], chip('M-5 0H5V20H-5Z', RED))),
  });

/**
 * The head is a stack painted in list order: the face, then the two side wings of the hat, then
 * the cap over their inner ends, and the gem on top. Moving the face to the end would put it over
 * the hat.
 */
export const kitchenGod = (): Figure =>
  person({
    outfit: robe('#c8303c', GILT, '#3a3a9a', coins),
    girth: 1.12,
    head: [
      face({ beard: 'long', eyes: 'smiling', mouth: 'laugh', skin: SKINS.warm }),
      bothSides(piece('M44-44H88Q94-36 88-28H44Z', '#3a3050')),
      piece('M-48-20L-42-66Q0-88 42-66L48-20Q0-40-48-20Z', '#3a3050', line('M-48-24Q0-44 48-24', GILT, 7)),
      gem(0, -48, 8, RED),
    ],
    holds: gilded('M-6 20L-10-70Q0-82 10-70L6 20Z'),
    back: [halo('#ffd870')],
    standsOn: cloud('#fff0d8'),
  });

/**
 * The buns stand before the face in the list, so the face overlaps them and they seem to sit
 * behind it. The broom has its grip on the origin, so the turn of 12 swings it about the hand.
 */
const sweeper = (): Figure =>
  person({
    outfit: gown('#5ab8e8', '#fff4e0', '#ff7aa0', apron('#ffffffcc')),
    head: [
      bothSides(bun(44, -30, 18)),
      face({ fringe: 'bangs', eyes: 'lashes', iris: '#3a7ac0', mouth: 'laugh' }),
      headband('#ff7aa0'),
      blossom(36, -40, 9, '#fff'),
    ],
    holds: at([0, 0, 1, 12], broom()),
  });

/**
 * The skin is given twice, to person for the body and to face for the head, and both must name the
 * same tone. The mallet's head is painted after its handle and hides the handle's top.
 */
const miller = (): Figure =>
  person({
    outfit: tunic('#6a8ac8', '#5a5a7a', '#f0e0c0', apron(SNOW)),
    girth: 1.15,
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, jaw: 'square', beard: 'whiskers', eyes: 'smiling', mouth: 'grin' }),
      headband(SNOW),
    ],
    holds: rod('M0 24V-56', WOOD, 6) + piece('M-18-58H18Q16-34 0-34Q-16-34-18-58Z', '#e8b46a'),
  });

/**
 * The blade spans x -6 to 40, so it sticks out to one side of the handle at x 0. The white line at
 * x 36 follows its far edge as a shine.
 */
const butcher = (): Figure =>
  person({
    outfit: bareChest(SKINS.tanned, '#c8404a', SNOW, apron('#f6e8d8')),
    girth: 1.3,
    skin: SKINS.tanned,
    head: [
      face({ skin: SKINS.tanned, jaw: 'plump', fringe: 'combed', beard: 'bristly', mouth: 'grin' }),
      headband(RED),
    ],
    holds: rod('M0 18V-14', WOOD, 8) + piece('M-6-16H40V-66H-6Z', STEEL, line('M36-18V-64', '#fff', 5)),
  });

/**
 * The crown of the hat comes after the brim. In the middle, the top curve of the brim and the
 * lower curve of the crown both pass y -39, so the two pieces meet without a gap; move them
 * together.
 */
const farmer = (): Figure =>
  person({
    outfit: tunic('#4aa86a', '#7a5a3a', '#ffd24a'),
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, fringe: 'wild', mouth: 'laugh', iris: '#3a8a3a' }),
      piece('M-74-18Q0-60 74-18Q0-2-74-18Z', '#e8c060', folds('M-50-22Q0-44 50-22', WOOD)),
      piece('M-28-34Q0-84 28-34Q0-44-28-34Z', '#e8c060'),
    ],
    holds: at([6, -20, 1, 16], basket()),
  });

/**
 * The bun is painted before the face, and the blossom after it, so one lies behind the head and
 * the other on the hair. The paper cut is drawn at half size to fit the hand.
 */
const paperCutter = (): Figure =>
  person({
    outfit: robe('#a85ac8', '#ffd0e8', '#ff7aa0', blossom(-24, 62, 10, '#ffd0e8'), blossom(28, 74, 8, '#ffd0e8')),
    head: [
      bun(0, -58, 22, GREY_HAIR),
      face({ hair: GREY_HAIR, fringe: 'parted', eyes: 'smiling', mouth: 'smile' }),
      blossom(30, -50, 11, RED),
    ],
    holds: at([18, -44, 0.5], paperCut()),
  });

/** By page, from the second on; the boy himself is at the first. */
export const HELPERS = [sweeper, miller, butcher, farmer, paperCutter];

/** His right hand serves the jar. */
export const waiter = (): Figure =>
  person({
    outfit: tunic('#2fa89a', '#4a5a8a', '#ffd24a', apron('#f6f0e0')),
    skin: SKINS.warm,
    head: [
      face({ skin: SKINS.warm, eyes: 'bright', mouth: 'laugh' }),
      piece('M-50-14C-50-60 50-60 50-14Q0-34-50-14Z', '#2a7a88', line('M-50-17Q0-37 50-17', GILT, 6)),
      ball(0, -52, 7, RED),
    ],
    holds: rod('M-34-2H38', WOOD, 8) + at([2, -42, 0.62], jar()),
    carries: piece('M-16-6H14L20 44H-18Z', SNOW, folds('M-8 0V40M6 0V40', '#8a9ac8')),
  });

/**
 * Builds both figures anew at each call and returns them in a fixed order, the bearded one first.
 * His bun is painted over the face, while hers goes behind her locks and face.
 */
export const elders = (): Figure[] => [
  person({
    outfit: robe('#8a5a3a', GILT, RED, coins),
    head: [face({ hair: GREY_HAIR, beard: 'full', eyes: 'smiling', mouth: 'laugh' }), bun(0, -54, 14, GREY_HAIR)],
  }),
  person({
    outfit: robe('#c8407a', '#ffd0e8', GILT, blossom(0, 60, 12, '#ffd0e8')),
    head: [
      bun(0, -58, 22, GREY_HAIR),
      locks('M-46-4C-56-60 56-60 46-4L38-22Q0-40-38-22Z', GREY_HAIR),
      face({ hair: GREY_HAIR, fringe: 'parted', eyes: 'smiling', mouth: 'laugh' }),
    ],
  }),
];
