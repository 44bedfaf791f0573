/** A meadow in the morning, and a snail who is at home wherever it goes. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  blossom,
  type Figure,
  folds,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, glints, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * Named because each is used more than once or sets a main surface: neck, head and body must match
 * in BODY, or the joints between them would show.
 */
const [BODY, WALL, GRASS] = ['#ffd08a', '#fff4dc', '#8ad04a'];

/**
 * A round window whose white bars span its full diameter. They are a quarter of the radius thick,
 * so 3.5 for a radius of 14.
 */
const pane = (x: number, y: number, r: number): Ink =>
  piece(oval(x, y, r), '#7ad4ff', line(`M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`, SNOW, r / 4));

/** A round cottage with a shingled roof, 160 wide. */
const cottage = (): Ink =>
  inks(
    piece('M34-84H54V-40H34Z', '#c8643c'),
    piece('M-70-10C-84 60-50 78 0 78C50 78 84 60 70-10Z', WALL),
    piece(
      'M0-100C40-90 80-40 92-4Q0 22-92-4C-80-40-40-90 0-100Z',
      RED,
      folds('M-70-20q12 12 24 2t24 2t24 0t24 0t24-4M-50-50q12 12 24 2t24 0t24 0t24-4', RED, 4),
    ),
    piece('M-20 78V38Q-20 18 0 18Q20 18 20 38V78Z', WOOD, line('M0 20V78', '#5a3014', 2)) + ball(12, 52, 4, GILT),
    pane(-46, 34, 14),
    pane(46, 34, 14),
  );

/**
 * Within each part the order hides the joints: the cottage is set down on the finished body, the
 * head covers the lower ends of the eye stalks, and the blue scarf closes the gap between head and
 * neck.
 */
export const snail = (): Figure => ({
  back: piece(oval(0, 138, 132, 9), '#4a9a2c'),
  body: inks(
    piece(
      'M-146 134C-140 104-110 98-84 100H26C48 96 40 40 48 0H114C120 50 122 136 70 138H-136Q-147 139-146 134Z',
      BODY,
      line('M-130 132H76', '#ffecc8', 8),
      folds('M-60 112q6 6 0 12M-20 112q6 6 0 12M20 112q6 6 0 12', BODY, 3),
    ),
    at([-44, 42], cottage()),
  ),
  head: inks(
    rod('M58-34Q48-70 42-92M102-34Q112-70 122-92', BODY, 9),
    ball(41, -96, 10, '#ff8a6a') + ball(123, -96, 10, '#ff8a6a'),
    piece(oval(80, -10, 58, 50), BODY),
    at([82, -14, 1.06], eyes({ iris: '#3a8a3c', brows: '#a8642c' }, 23), cheeks(38, 18), at([0, 22], mouth('laugh'))),
    piece('M26 28Q80 50 132 28L128 42Q80 64 32 42Z', '#4ab0f0'),
  ),
  arm: '',
});

/**
 * The cottage reaches from -100 to 78, so it is moved down by 10 to sit between -90 and 88;
 * unmoved, its roof would touch the top edge of the 200 square.
 */
export const home = (): Picture => drawing([200, 200], at([0, 10], cottage()), glints([-40, -40, 10]));

/**
 * The stem starts at the flower's centre and is drawn first, so the petals cover its upper end.
 */
const daisy = (x: number, y: number, r: number): Ink =>
  rod(`M${x} ${y}v${r * 1.6}`, '#5aa83a', 3) + blossom(x, y, r, SNOW);

/**
 * Painted from back to front: sky, sun, clouds, far hill, cottages, near meadow, daisies. The near
 * meadow must follow the cottages, since it is the foreground. The daisies are scattered by
 * remainders, so they fall the same way each time: for a width of 1000, i = 3 gives x 591 - 500 =
 * 91, y 140 + 53 = 193 and radius 7.
 */
export function meadow([width, height]: Size): Picture {
  // Half sizes, since the origin is the centre. The paths put the second number straight after the
  // first and rely on its minus sign as the separator, so both sizes must be positive.
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#8adcff', '#e0f8ff 0.6', '#fffbe0']),
    spots({ radial: ['#fffbe0', '#fff0a0 0.4', '#fff0a000'] }, [-430, -160, 130]),
    ...[-260, 40, 340].map((cx, i) =>
      spots('#ffffffdd', [cx, -130 - i * 12, 26], [cx + 32, -142 - i * 12, 34], [cx + 68, -130 - i * 12, 24]),
    ),
    shape(`M${-x} 60Q-300-30-40 50T${x} 20V${y}H${-x}Z`, ['#c4f08a', '#8ad05a']),
    at([-190, 34, 0.34], cottage()),
    at([20, 30, 0.4], cottage()),
    at([390, 10, 0.4], cottage()),
    shape(`M${-x} 120Q-240 70 60 120T${x} 110V${y}H${-x}Z`, [GRASS, '#4aa83a'], '#d8ff9a', 3),
    times(16, i => daisy(((i * 197) % width) - x, 140 + ((i * 41) % 70), 7 + (i % 3) * 2)),
  );
}
