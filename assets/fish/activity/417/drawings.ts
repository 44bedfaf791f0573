/** A young dragon who has caught a gift in his hoard. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  spiky,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  scales,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by the parts of the dragon, so that the sails and paws match the body.
 */
const [HIDE, BELLY, HORN, SAIL] = ['#8a5af0', '#ffe9b8', '#fff2d8', '#ff8ac0'];

/**
 * Drawn around its own origin, so that both the dragon's arms and the separate token can place it.
 * Pieces are joined from the bottom up: box, ribbon, lid, its ribbon, bow and knot.
 */
const giftBox = (): Ink =>
  piece('M-46-22H46V44H-46Z', RED, folds('M-46-6H46', RED)) +
  gilded('M-10-22H10V44H-10Z') +
  piece('M-54-40H54V-18H-54Z', '#ff5a64') +
  gilded('M-11-40H11V-18H-11Z') +
  bothSides(gilded('M0-40C10-72 52-72 42-50Q34-40 0-40Z')) +
  ball(0, -43, 9, GILT);

/**
 * Only the right sail is drawn; the caller mirrors it with bothSides.
 */
const sail = (): Ink =>
  piece(
    'M40 20C70-40 116-70 142-66C132-46 146-30 138-8C122-12 112 8 112 26C92 18 78 38 66 52Z',
    SAIL,
    line('M48 22C80-20 110-50 138-62M52 28Q92-10 136-10M56 36Q84 16 112 24', '#b03a78', 3),
  );

/**
 * Returns the dragon in four layers around a common origin, so their coordinates must be changed
 * together. In `arm` the gift comes before the paws, which makes them seem to hold it.
 */
export function whelp(): Figure {
  return {
    back: inks(
      bothSides(sail()),
      rod('M40 118C90 150 144 130 132 88', HIDE, 24),
      at([132, 78, 0.9, 14], chip('M0 14L-24-6L-8-10L0-40L8-10L24-6Z', GILT)),
    ),
    body: inks(
      bothSides(piece(oval(42, 134, 32, 16), HIDE, spots(HORN, [26, 142, 5], [40, 145, 5], [54, 142, 5]))),
      piece(
        oval(0, 70, 70, 70),
        HIDE,
        shape(oval(0, 82, 46, 58), BELLY),
        folds('M-40 62Q0 74 40 62M-45 84Q0 98 45 84M-40 108Q0 120 40 108', '#d8a050', 3),
      ),
    ),
    head: inks(
      bothSides(
        rod('M36-104C48-128 70-134 82-150', HORN, 15),
        piece('M70-62C96-84 118-76 126-88C126-58 108-36 76-36Z', SAIL, folds('M80-50L116-74', '#b03a78', 3)),
      ),
      times(3, i => at([(i - 1) * 22, -118 + Math.abs(i - 1) * 6, 0.9, (i - 1) * 18], chip('M-12 8L0-24L12 8Z', GILT))),
      piece(
        'M0-116C56-116 84-88 84-52C104-26 82 14 0 14C-82 14-104-26-84-52C-84-88-56-116 0-116Z',
        HIDE,
        shape(oval(0, -8, 60, 30), BELLY),
        at([0, -92], scales(-40, 40, 26, 11, '#5a2ac088')),
      ),
      at([0, -48, 1.26], eyes({ brows: '#5a2ac0', iris: '#1ca06a' }, 28), cheeks(48, 18), at([0, 30], mouth('grin'))),
      bothSides(spots('#7a4a1c', [9, -22, 3.4])),
    ),
    arm: inks(
      at([0, 70], giftBox()),
      bothSides(rod('M62 42Q80 76 50 84', HIDE, 23), spots(HORN, [40, 78, 4.5], [42, 88, 4.5])),
    ),
  };
}

/**
 * The height is 0.72 of the width, as if seen from the side and above: a radius of 22 gives about
 * 16 upright.
 */
const coin = (x: number, y: number, r: number): Ink =>
  at([x, y], gilded(oval(0, 0, r, r * 0.72)), line(oval(0, 0, r * 0.62, r * 0.42), '#a85a08', 2));

/**
 * A filled mound with nine coins to each row on top of it; the mound closes the gaps between the
 * coins.
 */
const heap = (x: number, y: number, width: number, rows: number): Ink =>
  shape(`M${x - width} ${y + 60}Q${x - width * 0.4} ${y - rows * 34} ${x} ${y - rows * 36}T${x + width} ${y + 60}Z`, [
    '#ffd84a',
    '#e8900c',
  ]) +
  times(rows * 9, i => {
    // Row 0 is the lowest, and each next one lies 34 higher.
    const row = Math.floor(i / 9);
    // Rows get narrower towards the top. For a width of 460 and 3 rows the reach falls from 423 to
    // 188. The added 0.6 slows the narrowing, so the top row still has some width.
    const reach = width * (1 - row / (rows + 0.6)) * 0.92;
    // `(i % 9) / 4 - 1` runs from -1 to 1 in steps of 0.25. It spreads the coins across the reach
    // and lifts the middle one by 16 and the end ones by 0, so that the row is arched.
    return coin(x + ((i % 9) / 4 - 1) * reach, y + 40 - row * 34 - (1 - Math.abs((i % 9) / 4 - 1)) * 16, 22);
  });

/** The hoard, in a cave whose crystals glow. */
export function hoard(size: Size): Picture {
  // The origin is the centre of the picture, so the edges lie at half the width and height.
  const [width, height] = size;
  // The second shape is a half-clear white over the left side, which gives the crystal a lit face
  // in any colour.
  const crystal = (x: number, y: number, scale: number, tilt: number, colour: string) =>
    at(
      [x, y, scale, tilt],
      chip('M0-90L22-46L16 30H-16L-22-46Z', colour),
      shape('M0-90L6 30H-16L-22-46Z', '#ffffff44'),
    );
  // Painted from back to front: cave, glow, hanging rocks, crystals, heaps, gems and glints. The
  // middle heap comes last so that it covers the feet of the other two. Rock lengths and glint
  // places come from multiples and remainders, not random numbers, so they look scattered yet are
  // the same each time.
  return drawing(
    size,
    shape(`M${-width / 2}${-height / 2}H${width / 2}V${height / 2}H${-width / 2}Z`, ['#2a1260', '#5a2a9c', '#a04ac0']),
    shape(oval(60, -20, 420, 300), { radial: ['#ffb0e888', '#ff8ad000'] }),
    times(9, i => shape(`M${i * 170 - 740}${-height / 2}h130l-60 ${90 + ((i * 67) % 90)}Z`, ['#1c0c48', '#3a1c78'])),
    ...[-600, -520, -430, 420, 520, 610].map((x, i) =>
      crystal(x, 130 + (i % 2) * 30, 1.5 - (i % 3) * 0.2, (i - 2.5) * 7, ['#5af0e0', '#ff9ae0', '#8ab4ff'][i % 3]),
    ),
    heap(-420, 250, 330, 4),
    heap(430, 260, 320, 4),
    heap(0, 300, 460, 3),
    gem(-300, 196, 20, '#2fd09a'),
    gem(330, 190, 22, '#4aa8ff'),
    gem(120, 262, 18, RED),
    times(16, i => glints([((i * 263) % width) - width / 2, ((i * 149) % height) - height / 2, 6 + (i % 3) * 3])),
  );
}

/**
 * Moved down by 12 to make room for the bow; the foot of the box then stands at 56, within the
 * half height of 65.
 */
export const gift = (): Picture => drawing([120, 130], at([0, 12], giftBox()));

/** The ground of the discount. */
export const burst = (): Picture =>
  drawing([150, 150], moved('rotate(9)', piece(spiky(14, 70, 58), RED), line(oval(0, 0, 49), '#ffe680', 3)));
