/** The golden toad, who sits on his coins in a moonlit pond. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import { chip, folds, gilded, GILT, inks, JADE, piece, rod } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The three skin colours, matched by position: the hide, the pale belly and lower jaw, and the
 * warts.
 */
const [HIDE, BELLY, WART] = ['#ffb81c', '#fff4c8', '#e07a0c'];

/**
 * Ring and square hole scale with the radius, but the ring's line stays 2.4 thick. At r = 42 the
 * hole is about 21.8 wide. The small coins elsewhere scale the finished drawing instead, which
 * thins the line as well.
 */
const coinInk = (r: number): Ink =>
  gilded(oval(0, 0, r), line(oval(0, 0, r * 0.78), '#a85a08', 2.4)) +
  chip(`M${-r * 0.26} ${-r * 0.26}h${r * 0.52}v${r * 0.52}h${-r * 0.52}Z`, '#a8600c');

/**
 * A coin 84 across leaves 6 free on each side of the canvas.
 */
export const coin = (): Picture => drawing([96, 96], coinInk(42), glints([-20, -24, 9]));

/**
 * Each point is computed from x and y, so a foot is placed by its arguments and needs no
 * mirroring. It is 68 wide, with folds 12 to either side that part the toes.
 */
const foot = (x: number, y: number): Ink =>
  piece(
    `M${x - 34} ${y}Q${x - 20} ${y - 28} ${x} ${y - 22}Q${x + 28} ${y - 26} ${x + 34} ${y}Q${x} ${y + 12} ${x - 34} ${y}Z`,
    HIDE,
    folds(`M${x - 12} ${y + 4}v-12M${x + 12} ${y + 4}v-12`, HIDE, 3),
  );

/**
 * The order makes the pose: hind legs, body, feet over the body, then the eye bumps, whose lower
 * parts the head covers. The eyes go on after the head. The small coin follows the mouth line and
 * hides its middle, so the toad seems to hold it between his lips. The cord comes next, and its
 * gem covers the lowest point.
 */
export const toad = (): Picture =>
  drawing(
    [290, 300],
    bothSides(
      piece(
        'M50 40C120 10 140 90 108 122C84 130 60 120 50 100Z',
        HIDE,
        spots(WART, [98, 60, 7], [110, 84, 5], [88, 88, 5]),
      ),
    ),
    piece(
      'M0-20C80-20 104 50 92 96C80 136-80 136-92 96C-104 50-80-20 0-20Z',
      HIDE,
      shape(oval(0, 84, 62, 56), BELLY),
      folds('M-52 70Q0 84 52 70M-56 94Q0 110 56 94', '#d8a050', 3),
    ),
    foot(-78, 128),
    foot(78, 128),
    bothSides(piece(oval(50, -84, 33), HIDE)),
    piece(
      'M0-94C70-94 112-60 108-24C104 18 50 28 0 28C-50 28-104 18-108-24C-112-60-70-94 0-94Z',
      HIDE,
      shape('M-106-14Q0 24 106-14Q90 30 0 30Q-90 30-106-14Z', BELLY),
      spots(WART, [-18, -76, 5], [4, -82, 6], [24, -74, 4], [-84, -46, 5], [86, -48, 5]),
    ),
    at([0, -84, 1.7], eyes({ brows: '#a85a08', iris: '#c8280c' }, 30)),
    at([0, -22], cheeks(72, 4)),
    line('M-84-22Q0 22 84-22', '#7a3a04', 5),
    at([0, 2, 0.62], coinInk(42)),
    rod('M-78 40Q0 84 78 40', '#e8303c', 9),
    gem(0, 64, 15, JADE),
    glints([-60, -54, 10], [84, 20, 8]),
  );

/**
 * The outline starts at the centre, goes round the leaf and closes from (82, -15) back to the
 * centre. The wedge left open between there and (50, -20) is the leaf's notch.
 */
const pad = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    piece(
      'M0 2L50-20C-24-32-104-20-104 2C-104 34 104 34 104 2Q104-9 82-15Z',
      '#2fa86a',
      line('M0 2L-76-8M0 2L-46 20M0 2L50 20', '#17491f66', 3),
    ),
  );

/**
 * One petal turned about its base five times. The outermost pair comes first and the upright petal
 * last, so the middle one lies in front.
 */
const lotus = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    inks(
      ...[-64, 64, -36, 36, 0].map(tilt =>
        at([0, 0, 1, tilt], piece('M0 4C-24-14-16-50 0-64C16-50 24-14 0 4Z', '#ff9ac8')),
      ),
    ),
  );

/**
 * Paints sky, moon, stars, water, ripples, leaves, flowers and floating coins in that order. The
 * moon's glow reaches down to y 80, and the water, whose edge lies between 45 and 60, covers its
 * lower rim. The ripples stay between y 90 and 299, hence on the water: ripple 1 starts 331 from
 * the left edge at y 143 and is 84 long. The coins are halved in size, and each is turned 20
 * degrees further than the last.
 */
export function pond([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#062a4a', '#0c5a72 0.5', '#0a8a7a']),
    spots({ radial: ['#fffbe0', '#fff0b0 0.45', '#fff0b000'] }, [0, -150, 230]),
    times(50, i => spots('#ffffffaa', [((i * 397) % width) - x, ((i * 211) % 260) - y, 1 + (i % 3) * 0.7])),
    shape(`M${-x} 60Q0 30 ${x} 60V${y}H${-x}Z`, ['#0e7a86', '#063a52']),
    times(14, i => line(`M${((i * 331) % width) - x} ${90 + ((i * 53) % 210)}h${60 + (i % 4) * 24}`, '#8ff4e844', 4)),
    pad(-470, 150, 1.2),
    pad(450, 130, 1.1),
    pad(-250, 260, 1.3),
    pad(300, 270, 1.4),
    lotus(-480, 136, 1.2),
    lotus(470, 112, 1),
    lotus(330, 250, 1.3),
    times(9, i => at([i * 150 - 600, 250 + (i % 3) * 24, 0.5, i * 20], coinInk(42))),
  );
}

/** The stone that the toad sits on. */
export const seat = (): Picture =>
  drawing(
    [380, 90],
    pad(0, 0, 1.7),
    times(7, i => at([i * 34 - 102, 4 + (i % 2) * 10, 0.42], coinInk(42))),
    gem(120, 12, 9, GILT),
  );
