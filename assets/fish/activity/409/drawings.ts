/** An orchard in autumn, its old apple tree, and the squirrel who looks after it. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  darker,
  type Figure,
  fluffy,
  folds,
  GILT,
  gilded,
  inks,
  piece,
  RED,
  rod,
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

const [FUR, CREAM, STRAW, DENIM] = ['#d8702a', '#fff0d8', '#f2c34a', '#3f7ac4'];
const LEAF = '#6cb83c';
/**
 * Must hold four colours: the crowns have four places, and leaves pick theirs modulo 4.
 */
const FOLIAGE = ['#e8862a', '#f0a830', '#d85a24', '#e8c23a'];

/**
 * Centred near its origin so that it can be scaled and tilted in place. The stem starts in the dip
 * at y -14, and the leaf is drawn last, over the stem.
 */
const apple = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    piece('M0-14C14-28 40-20 36 8C33 30 14 38 0 31C-14 38-33 30-36 8C-40-20-14-28 0-14Z', RED),
    rod('M0-14Q2-26 8-32', WOOD, 4),
    chip('M6-26Q20-42 34-32Q24-18 6-26Z', LEAF),
  );

/**
 * The stem starts at y 8 and the blade ends at 10, so the blade covers the joint. The stem's
 * colour is derived from the leaf's.
 */
const mapleLeaf = (x: number, y: number, scale: number, tilt: number, colour: string): Ink =>
  at(
    [x, y, scale, tilt],
    line('M0 8V26', darker(colour, 0.5), 3),
    chip('M0-28L7-14L20-20L17-4L30 0L16 9L4 10H-4L-16 9L-30 0L-17-4L-20-20L-7-14Z', colour),
  );

/**
 * Drawn from back to front: the dome, the red band, then the brim, which overlaps the band's lower
 * edge. The coordinates are those of the squirrel's head, so the hat needs no placing there.
 */
const strawHat = (): Ink =>
  piece('M-40-104C-38-150 38-150 40-104Z', STRAW, folds('M-30-118Q0-128 30-118M-24-132Q0-142 24-132', STRAW)) +
  rod('M-40-106Q0-118 40-106', RED, 11) +
  piece('M-92-92Q-50-112 0-110Q50-112 92-92Q50-80 0-86Q-50-80-92-92Z', STRAW, folds('M-76-94Q0-108 76-94', STRAW));

/**
 * The figure comes as separate layers for tail, body, head and arms. Paired parts are given for
 * one side and mirrored about x 0, so shapes that pass through bothSides must be written for the
 * right half.
 */
export function squirrel(): Figure {
  // Within a layer later pieces cover earlier ones. The ears come before the face, which hides
  // their roots, the hat comes after the face, and the paws follow the apple so that they seem to
  // hold it.
  return {
    back: piece(
      'M34 128C96 148 150 104 142 40C136-10 104-44 66-38C36-30 40 8 66 8C92 10 96 46 78 66C62 84 40 88 34 128Z',
      FUR,
      line('M52 116C100 124 132 90 126 42C122 8 100-20 72-20', '#ffd9a0', 13),
    ),
    body: inks(
      bothSides(piece(oval(38, 136, 30, 14), FUR)),
      piece(oval(0, 70, 66, 66), FUR, shape(oval(0, 58, 40, 40), CREAM)),
      piece(
        'M-64 76Q0 92 64 76C66 112 40 138 0 138C-40 138-66 112-64 76Z',
        DENIM,
        folds('M-56 88Q0 102 56 88M0 98V136', DENIM),
      ),
      bothSides(rod('M30 84L34 34', DENIM, 10), ball(31, 84, 6, GILT)),
      mapleLeaf(26, 112, 0.5, 14, '#f08a2a'),
    ),
    head: inks(
      bothSides(piece('M40-96L66-140L80-78Z', FUR, shape('M52-96L64-122L70-84Z', '#ffb08a'))),
      piece(
        'M0-112C52-112 76-84 78-54C104-34 92 10 0 12C-92 10-104-34-78-54C-76-84-52-112 0-112Z',
        FUR,
        bothSides(shape(oval(46, -16, 52, 32), CREAM)),
        shape(oval(0, -20, 36, 34), CREAM),
      ),
      at(
        [0, -46, 1.22],
        eyes({ brows: '#8a3c14', iris: '#7a4a1c' }, 27),
        cheeks(46, 20),
        at([0, 25], mouth('buck')),
        chip('M-8 11H8Q7 20 0 21Q-7 20-8 11Z', '#5a2a1c'),
      ),
      strawHat(),
      mapleLeaf(52, -116, 0.72, 24, '#e8502a'),
    ),
    arm: inks(apple(0, 62, 0.95, -6), bothSides(rod('M58 40Q74 72 38 72', FUR, 22))),
  };
}

/**
 * Drawn upright and then tilted by 38 as a whole. The head spans y -66 to -18 and hides the top 12
 * units of the handle; the small apple sits at its middle, -42. The glint lies outside the tilt,
 * so its place is in the picture's own coordinates. The tree view's sprite offset relies on where
 * the handle ends here.
 */
export const mallet = (): Picture =>
  drawing(
    [150, 150],
    at(
      [-5, 9],
      at(
        [0, 0, 1, 38],
        rod('M0 66V-30', WOOD, 13),
        piece(
          'M-46-66H46V-18H-46Z',
          STRAW,
          line('M-32-64V-20M32-64V-20', '#b8641c', 8),
          folds('M-20-50H20M-18-36H14', STRAW),
        ),
        apple(0, -42, 0.4),
      ),
      glints([40, -44, 9]),
    ),
  );

/**
 * Four overlapping puffs: left, right, top, then a lower one in front. With size 138 the first is
 * centred at about -86, 22. A fifth colour would have no offset and give NaN coordinates, while
 * fewer colours leave puffs out.
 */
const crownOf = (x: number, y: number, size: number, colours: readonly string[]): Ink =>
  at(
    [x, y],
    ...colours.map((colour, i) =>
      at(
        [[-0.62, 0.62, 0, 0][i] * size, [0.16, 0.16, -0.36, 0.3][i] * size],
        piece(fluffy(9, size * 0.68, size * 0.56), colour),
      ),
    ),
  );

/**
 * Stands on y 0 and rises to minus the height, narrowing to 0.42 of its half-width. A height of
 * 210 and width of 62 begin the path as M-62 0Q-31-63. No space parts those last two numbers, just
 * the minus sign, so the height must be positive.
 */
const trunkOf = (height: number, width: number): Ink =>
  piece(
    `M${-width} 0Q${-width * 0.5}${-height * 0.3} ${-width * 0.42}${-height}H${width * 0.42}Q${width * 0.5}${-height * 0.3} ${width} 0Q0 ${-width * 0.3} ${-width} 0Z`,
    WOOD,
    folds(
      `M${-width * 0.2} -10Q${-width * 0.1} ${-height * 0.4} ${-width * 0.16} ${-height}M${width * 0.3} -14V${-height * 0.7}`,
      WOOD,
      4,
    ),
  );

/**
 * The ground shadow is drawn first. The trunk's foot at y 106 puts its top at -104, inside a
 * picture that reaches 120 each way from the centre.
 */
export const trunk = (): Picture =>
  drawing([260, 240], shape(oval(0, 104, 110, 12), '#5a2a0c55'), at([0, 106], trunkOf(210, 62)));

/**
 * Apples tilt -12 and 10 by turns. Leaves are scattered by multiples and remainders, so the
 * picture is the same each time: leaf 4 has 332 % 280 - 140 = -88 across and 228 % 180 - 90 = -42
 * down.
 */
export const crown = (): Picture =>
  drawing(
    [380, 300],
    crownOf(0, 8, 138, FOLIAGE),
    ...[
      [-112, 34],
      [-46, -52],
      [26, 44],
      [92, -10],
      [-20, 92],
      [124, 62],
      [48, -96],
    ].map(([x, y], i) => apple(x, y, 0.66, i % 2 ? 10 : -12)),
    times(9, i => mapleLeaf(((i * 83) % 280) - 140, ((i * 57) % 180) - 90, 0.5, i * 40, FOLIAGE[(i + 2) % 4])),
  );

export const fruit = (): Picture => drawing([64, 64], apple(0, -2, 0.72));
/**
 * The stem is rooted at y -33, just inside the top of the fruit at -34, so no gap shows between
 * them.
 */
export const pear = (): Picture =>
  drawing(
    [90, 90],
    piece('M0-34C14-34 13-14 18-4C34 10 30 38 0 38C-30 38-34 10-18-4C-13-14-14-34 0-34Z', '#e8d84a'),
    rod('M0-33Q0-40 6-43', WOOD, 4),
    chip('M4-36Q16-46 26-36Q16-26 4-36Z', LEAF),
    spots('#b08a2a88', [-10, 14, 2], [8, 20, 2], [12, 6, 1.6], [-4, 26, 1.6]),
  );

/**
 * The curve is continued with T, which mirrors the last control point, so a crest is followed by a
 * dip. For y 56, rise 70 and shift 120 it starts at -700, 98, bends towards -340, -14 and passes
 * -60, 56. The sides at 700 and the floor at 330 are fixed and do not follow the backdrop's size.
 */
const hill = (y: number, rise: number, shift: number, colour: string[]): Ink =>
  shape(
    `M-700 ${y + rise * 0.6}Q${-460 + shift} ${y - rise} ${-180 + shift} ${y}T${240 + shift} ${y - rise * 0.2}T700 ${y + rise * 0.2}V330H-700Z`,
    colour,
  );

/**
 * Rotates the foliage colours so that neighbouring trees differ: shift 5 starts from the second
 * colour and still passes four. The crown's lower puff reaches down to about -77 and so covers the
 * trunk's top at -96.
 */
const smallTree = (x: number, y: number, scale: number, shift: number): Ink =>
  at(
    [x, y, scale],
    trunkOf(96, 20),
    crownOf(0, -130, 62, [...FOLIAGE.slice(shift % 4), ...FOLIAGE.slice(0, shift % 4)]),
  );

/**
 * Stands on y 0, so the given point is where it meets the ground. The red tie is drawn last,
 * across the narrow waist.
 */
const sheaf = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    piece(
      'M-34 0Q-12-30-30-84Q0-104 30-84Q12-30 34 0Q0 12-34 0Z',
      STRAW,
      folds('M-18-4L-8-40L-20-84M0 2V-90M18-4L8-40L20-84', STRAW, 3),
    ),
    rod('M-13-38Q0-32 13-38', RED, 8),
  );

/** Rows of stubble that run to the horizon. */
const furrows = (y: number): Ink =>
  line(
    times(15, i => `M${(i - 7) * 40} ${y}L${(i - 7) * 130} 330`),
    '#b8702a44',
    5,
  );

/**
 * Painted from far to near: sky, sun, three hills, furrows, trees, sheaves, apples and drifting
 * leaves. The sky and leaves follow the given size, while the rest has fixed coordinates about the
 * centre, so another size needs those checked.
 */
export function orchard(size: Size): Picture {
  const [width, height] = size;
  // Trees keep to x -400 and beyond on the left and 410 and beyond on the right, leaving the
  // middle open. At 1280 by 720, leaf 7 falls at 1477 % 1280 - 640 = -443 and 959 % 720 - 360 =
  // -121, with scale 0.56.
  return drawing(
    size,
    shape(`M${-width / 2}${-height / 2}H${width / 2}V${height / 2}H${-width / 2}Z`, ['#ffb45a', '#ffdc9a', '#fff2cc']),
    shape(oval(170, -150, 150), { radial: ['#fffbe0', '#fff0a0aa', '#fff0a000'] }),
    spots('#fffbe8', [170, -150, 46]),
    hill(-10, 90, 0, ['#f0a860', '#f8cc84']),
    hill(56, 70, 120, ['#e08a3c', '#f0b45a']),
    hill(120, 36, -60, ['#f2c050', '#d8923a']),
    furrows(130),
    ...[-640, -510, -400, 410, 530, 650].map((x, i) => smallTree(x, 150 + (i % 3) * 22, 1 + (i % 2) * 0.3, i)),
    sheaf(-560, 270, 1.1),
    sheaf(-470, 292, 0.9),
    sheaf(590, 280, 1.2),
    at([480, 292], apple(0, 0, 0.8), apple(50, 8, 0.7, 20), apple(24, -30, 0.7, -14)),
    times(26, i =>
      mapleLeaf(
        ((i * 211) % width) - width / 2,
        ((i * 137) % height) - height / 2,
        0.42 + (i % 3) * 0.14,
        i * 53,
        FOLIAGE[i % 4],
      ),
    ),
  );
}

/** For a hub's card. */
export const board = (): Picture =>
  drawing(
    [216, 176],
    at(
      [-1, 0, 0.97],
      line('M-70-84V-64M70-84V-64', '#7a4016', 7),
      piece(
        'M-100-68H100Q106-68 106-62V74Q106 82 98 82H-98Q-106 82-106 74V-62Q-106-68-100-68Z',
        '#e0a050',
        folds('M-100-30H100M-100 8H100M-100 46H100', WOOD, 3),
      ),
      shape('M-92-58H92V36H-92Z', ['#fff8e0', '#ffe6b0'], '#a8642c', 3),
      ...[-1, 1].map(side => gilded(oval(side * 92, 66, 6))),
      mapleLeaf(-92, -60, 0.6, -24, '#e8502a'),
      mapleLeaf(96, -54, 0.5, 30, '#f0a830'),
    ),
  );
