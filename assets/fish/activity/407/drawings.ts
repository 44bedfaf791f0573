/** A small station by the sea, and the walrus who punches every ticket. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  written,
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
 * Names are matched to colours by position, so the two lists must keep the same order.
 */
const [HIDE, SNOUT, CLOTH, CARD] = ['#b07a64', '#ecc8b0', '#2c4ca8', '#fff0b8'];

/** A ticket with a hole that has just been punched. */
const ticket = (): Ink =>
  inks(
    piece(
      'M-54-28H54V-9A9 9 0 0 0 54 9V28H-54V9A9 9 0 0 0-54-9Z',
      CARD,
      line('M26-28V28', '#c8843c', 3),
      line('M-42-16H14M-42 18H-6', '#d8a050', 4),
    ),
    written('通行', -13, 1, 25, '#a83a1c'),
    shape(oval(39, 0, 6), '#8a4a1c'),
  );

/**
 * Returns the figure in four parts, back, body, head and arm, and within each part later shapes
 * cover earlier ones. bothSides takes coordinates for the right half and adds the mirror image, so
 * three button heights give six buttons. The tusks come before the snout, which hides their roots,
 * and the cap follows the eyes. The arm draws sleeve, ticket and then hand, so that the hand
 * closes over the ticket.
 */
export const conductor = (): Figure => ({
  back: bothSides(piece('M16 122C50 110 88 124 92 142C60 150 30 148 10 138Z', HIDE)),
  body: inks(
    piece('M-40 0H40C84 34 88 104 62 136Q0 150-62 136C-88 104-84 34-40 0Z', CLOTH),
    line('M0 20V140', '#16285e', 4),
    ...[52, 82, 112].map(y => bothSides(ball(16, y, 6, GILT))),
    bothSides(shape('M4 4L34 6L12 44Z', '#4a70d0', '#16285e', 2)),
    rod('M-62 34Q-96 60-84 92', CLOTH, 23),
    gilded(oval(-84, 92, 14, 6)),
    piece(oval(-84, 106, 16, 14), HIDE),
    at([-84, 122], line('M0-10V6', '#8a5a1c', 3), ball(0, 12, 10, GILT)),
  ),
  head: inks(
    piece('M0-104C62-104 88-66 86-28C92 8 50 26 0 26C-50 26-92 8-86-28C-88-66-62-104 0-104Z', HIDE),
    bothSides(
      piece('M14 8H32L28 62Q22 72 16 60Z', SNOW),
      piece(
        'M0-24C36-40 70-22 68 4C64 30 20 32 0 12Z',
        SNOUT,
        spots('#8a5a4a', [30, -8, 2.4], [44, 0, 2.4], [28, 6, 2.4]),
      ),
      line('M54-6L92-16M56 6L94 6M50 14L86 26', '#ffffff', 2.6),
    ),
    piece('M-15-30Q0-38 15-30Q12-14 0-12Q-12-14-15-30Z', '#4a2a2c'),
    at([0, -50, 1.1], eyes({ brows: '#6a3c2c', iris: '#4a3020' }, 33), cheeks(58, 16)),
    piece('M-72-86C-88-136 88-136 72-86Q0-112-72-86Z', CLOTH, folds('M-40-122Q0-134 40-122', CLOTH)),
    piece('M-72-88Q0-114 72-88L70-74Q0-98-70-74Z', RED),
    piece('M-62-76Q0-98 62-76Q40-56 0-62Q-40-56-62-76Z', '#24284a'),
    gilded(oval(0, -110, 15, 12)),
    written('票', 0, -110, 17, '#8a2a10'),
  ),
  arm: inks(
    rod('M56 36Q84 74 94 52', CLOTH, 23),
    at([100, 18, 0.92, -14], ticket()),
    piece(oval(96, 42, 15, 13), HIDE),
  ),
});

/**
 * The ticket, 108 wide before scaling, reaches about 65 to each side once enlarged and tilted,
 * inside the half-width of 70.
 */
export const pass = (): Picture => drawing([140, 110], at([0, 4, 1.1, -14], ticket()), glints([-40, -26, 9]));

/**
 * A carriage is 300 wide around x. Its wheels reach y = 120 + 46 + 25 = 191, so the platform,
 * which starts at 178 and is drawn later, hides their lowest 13 units.
 */
const carriage = (x: number): Ink =>
  at(
    [x, 120],
    piece('M-150 40V-84Q-150-112-122-112H122Q150-112 150-84V40Z', '#e8503c', line('M-150 4H150', GILT, 8)),
    ...[-100, -34, 32, 98].map(cx => shape(`M${cx - 25}-82h50v56h-50Z`, ['#c4f4ff', '#6ac0f0'], '#7a1c14', 3)),
    ...[-92, 92].map(cx => inks(piece(oval(cx, 46, 25), '#3a3a5a'), ball(cx, 46, 9, STEEL))),
  );

/**
 * Steps of 316 between carriages leave couplings of 16.
 */
export function station([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // Painted from back to front: sky, sea, ripples, clouds, train, platform, awning. Ripple heights
  // stay between 34 and 93, since the remainder is below 60; ripple 3 gets 34 + 87 % 60 = 61. The
  // awning's 14 strips of 76 run from the left edge and cover 1064 units, so a wider scene would
  // need more of them.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#7ac8ff', '#d4f2ff 0.5', '#ffe8c4']),
    shape(`M${-x} 20H${x}V${y}H${-x}Z`, ['#3aa8e0', '#1c6cb8']),
    times(14, i => line(`M${((i * 173) % width) - x} ${34 + ((i * 29) % 60)}h50`, '#ffffff77', 3)),
    spots('#ffffffcc', [-430, -130, 26], [-400, -140, 34], [-366, -128, 24], [200, -150, 30], [236, -140, 24]),
    carriage(-390),
    carriage(-74),
    carriage(242),
    shape(`M${-x} 178H${x}V${y}H${-x}Z`, ['#e8d0a8', '#a8845c'], '#fff4d8', 4),
    line(`M${-x} 196H${x}`, '#ffd23c', 8),
    times(14, i => at([i * 76 - x, -y], piece('M0-6H76V30L38 52L0 30Z', i % 2 ? SNOW : '#3a6ad0'))),
  );
}
