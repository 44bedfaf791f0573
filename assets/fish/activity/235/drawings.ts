/** A magpie is said to bring good luck. This one sits before a moon gate, among plum blossoms, with a bag full of it. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  blossom,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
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
 * SHEEN is the darker blue that sets off wing edges and the middle tail feather from PLUMAGE.
 */
const [PLUMAGE, SHEEN, DOWN, BARK] = ['#58acf4', '#2a6fd6', '#fffaf2', '#7a4030'];

/** Its neck is tied above the origin. */
const luckyBag = (): Ink =>
  inks(
    piece('M-16-34C-40-62-26-66-14-58Q0-70 14-58C26-66 40-62 16-34Z', RED, folds('M-8-40L-14-56M8-40L14-56', RED)),
    piece(
      'M-16-34H16C60-14 66 52 34 58Q0 66-34 58C-66 52-60-14-16-34Z',
      RED,
      spots('#ffffff22', [-26, 4, 18]),
      line('M-60 44Q0 62 60 44', GILT, 7),
    ),
    gilded(oval(0, 13, 27)),
    written('福', 0, 13, 36, '#c01828'),
    rod('M-20-35Q0-28 20-35', GILT, 7),
    line('M4-32Q18-22 14-4M-2-32Q-16-24-16-8', GILT, 4),
  );

/**
 * Drawn for the right side only. The magpie mirrors a copy for the left.
 */
const wing = (): Ink =>
  piece(
    'M44 6C84 14 96 60 74 96C60 116 36 112 24 100C44 86 50 44 44 6Z',
    PLUMAGE,
    shape('M84 44C94 76 76 112 44 112Q74 84 70 34Z', SHEEN),
    folds('M78 58Q70 84 50 102M86 72Q76 96 60 106', PLUMAGE, 3),
  );

/**
 * The wings are placed separately instead of with bothSides, because they belong to different
 * layers: the mirrored one goes with the body, and the other comes after the bag and overlaps its
 * edge. The tail is one feather turned by -8, 5 and 18 degrees. The legs come before the body, so
 * their tops at y 118 are tucked under its lower edge, which is at about 123 there. The gem at y
 * -97 sits on the middle of the cap's band, near -96.
 */
export const magpie = (): Figure => ({
  back: inks(
    ...[0, 1, 2].map(i =>
      at(
        [20, 70, 1, i * 13 - 8],
        piece(
          'M0-16C50-20 104-8 132 14C104 30 44 26 0 18Z',
          i === 1 ? SHEEN : PLUMAGE,
          folds('M10 2Q70 0 124 14', SHEEN),
        ),
      ),
    ),
  ),
  body: inks(
    bothSides(rod('M24 118V134M12 138L24 132L38 138', '#f5a524', 6)),
    piece(oval(0, 58, 66, 70), PLUMAGE, shape(oval(0, 78, 52, 56), DOWN)),
    `<g transform="scale(-1 1)">${wing()}</g>`,
  ),
  head: inks(
    piece('M0-116C58-116 84-82 82-44C80-2 44 14 0 14C-44 14-80-2-82-44C-84-82-58-116 0-116Z', PLUMAGE),
    bothSides(shape(oval(32, -38, 34, 36), DOWN)),
    at([0, -42, 1.3], eyes({ brows: '#1c3c7a', iris: '#7a3c14' }, 25), cheeks(43, 20)),
    piece('M-15-27Q0-36 15-27Q10-8 0 2Q-10-8-15-27Z', '#4a4468', line('M-12-18Q0-11 12-18', '#20203c', 2.4)),
    piece('M-56-88C-56-140 56-140 56-88Q0-106-56-88Z', RED, folds('M0-126V-98M-26-120L-30-94M26-120L30-94', RED)),
    rod('M-58-86Q0-106 58-86', GILT, 9),
    gem(0, -97, 9, '#2fd09a'),
    ball(0, -128, 8, GILT),
  ),
  arm: inks(at([0, 78, 0.92], luckyBag()), wing()),
});

/**
 * The same bag as the magpie's, but unscaled. Moved down by 4, its lowest point is at about y 66,
 * inside the edge at 70.
 */
export const bag = (): Picture => drawing([140, 140], at([0, 4], luckyBag()), glints([-30, -8, 8]));

/**
 * The branch grows to the left from its origin, so at places its thick end. Fifteen blossoms
 * follow it from x -30 to -282, just short of the tip at -290, with heights jumping between -12
 * and 31. Sizes cycle through 15, 20 and 25, and blossoms 0, 4, 8 and 12 are the pale ones.
 */
const bough = (): Ink =>
  inks(
    rod('M0 0Q-90 20-150 4T-290 34M-90 12Q-120 60-176 74M-170 6Q-200-34-246-36', BARK, 11),
    times(15, i => blossom(-30 - i * 18, 8 + ((i * 29) % 44) - 20, 15 + (i % 3) * 5, i % 4 ? '#ff7a9c' : '#fff0f2')),
    blossom(-182, 74, 20, '#ff7a9c') + blossom(-250, -38, 18, '#ffb0c4'),
  );

/**
 * The position given is the middle of the paper body, with the string rising above it. The gilded
 * caps come last, to cover the place where the string ends at y -34 and the body begins at -33.
 */
const lantern = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    line('M0-70V-34', '#8a2a1c', 3),
    piece(oval(0, 0, 40, 33), RED, line('M-16-32Q-26 0-16 32M16-32Q26 0 16 32M0-34V34', '#ffb06a', 3)),
    gilded('M-18-38H18V-29H-18Z') + gilded('M-18 29H18V38H-18Z'),
    line('M-8 40V66M0 40V72M8 40V66', '#ffc21a', 3),
  );

/** The light of the moon gate falls on the place at its left, where the magpie sits. */
export function moonGate([width, height]: Size): Picture {
  // Halves of the size, since shapes are measured from the centre of the picture.
  const [x, y] = [width / 2, height / 2];
  // Each layer hides part of the one before. The brick disc of radius 214 shows only as a ring of
  // 14 around the opening of 200. The moon's far edge is about 145 from the gate's centre, so it
  // stays within the opening without being cut. The ground comes after the clouds and the gate and
  // covers their feet. The petals fall at fixed remainders, the same in each drawing: petal 1 lies
  // 211 from the left and 137 from the top.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#ff8a5c', '#ffb46a 0.6', '#ff9a5a']),
    times(12, i => line(`M${-x} ${i * 44 - y}H${x}`, '#e0603a44', 2)),
    shape(oval(-270, -10, 214), '#b8402a'),
    shape(oval(-270, -10, 200), ['#fff6cc', '#ffe08a', '#ffb884'], '#ffd76a', 6),
    spots('#ffffffcc', [-236, -60, 84]),
    shape('M-460 96Q-400 40-340 84T-220 66T-80 110L-100 180H-440Z', ['#f59a7a88', '#ffd0a0']),
    shape(`M${-x} 168Q-240 140 ${x} 176V${y}H${-x}Z`, ['#d8583a', '#a02c24'], '#ffcf7a', 3),
    at([-60, -214], bough()),
    at([474, -200, 1.1], bough()),
    lantern(-436, -140, 0.9),
    lantern(-116, 10, 0.66),
    times(22, i => spots('#ffd0dc', [((i * 211) % width) - x, ((i * 137) % height) - y, 4 + (i % 3)])),
  );
}
