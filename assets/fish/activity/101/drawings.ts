/** A market street whose clock is about to strike, and the kangaroo who is always on the hop. */

import type { Picture, Size } from '@game/assets/art';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  around,
  ball,
  bolt,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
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
 * The fur, belly, scarf and dark outline colours shared by the drawings below.
 */
const [COAT, BELLY, SCARF, NIGHT] = ['#c87a44', '#ffe2b8', '#2fb4e8', '#2a2460'];

/**
 * Nearly everything scales with `r`, so one dial serves both the alarm clock and the tower. At a
 * radius of 40 the twelve marks run from 28 down to 23.2 units from the centre. The centre spot
 * comes last to cover the joint of the hands.
 */
const dial = (r: number): Ink =>
  inks(
    piece(oval(0, 0, r), RED),
    shape(oval(0, 0, r * 0.78), ['#ffffff', '#ffeec8'], '#8a1020', 2),
    around(12, line(`M0${-r * 0.7}V${-r * 0.58}`, '#5a2030', r / 12)),
    line(`M0 0V${-r * 0.5}M0 0L${r * 0.34} ${r * 0.1}`, NIGHT, r / 8),
    spots(RED, [0, 0, r / 9]),
  );

/**
 * The dial is painted last. Its radius of 42 hides the inner ends of the knob's stem and of the
 * legs, so they seem to grow from behind it.
 */
const alarmClock = (): Ink =>
  inks(
    rod('M0-40V-56', GILT, 5) + ball(0, -58, 6, GILT),
    bothSides(at([27, -38, 1, 36], gilded('M-18 6C-18-18 18-18 18 6Z')), rod('M22 32L32 46', GILT, 7)),
    dial(42),
  );

/**
 * Within each part the order is the paint order. The gift and the bolt come before the pouch,
 * whose rim then covers their lower ends, so they look tucked in. In the arm, the clock comes
 * after the sleeve and before the paw, which makes the paw seem to hold it.
 */
export const hopper = (): Figure => ({
  back: piece('M20 90C70 96 110 130 146 126C140 142 70 150 10 130Z', COAT),
  body: inks(
    bothSides(piece('M24 84C60 70 76 100 60 124L78 138Q50 150 18 138Z', COAT, folds('M44 136l8-8M56 138l6-6', COAT))),
    piece('M-32 0H32C62 40 66 104 40 132H-40C-66 104-62 40-32 0Z', COAT, shape(oval(0, 70, 38, 66), BELLY)),
    at([-24, 68, 0.8, -16], piece('M-16-30H16V20H-16Z', '#5ad07a'), line('M0-30V20M-16-10H16', GILT, 6)),
    at([24, 66, 0.8, 14], bolt(0, -6, 0.86)),
    piece(
      'M-46 74Q0 92 46 74C50 110 30 130 0 130C-30 130-50 110-46 74Z',
      BELLY,
      line('M-46 78Q0 96 46 78', '#d89a5a', 6),
    ),
    rod('M-38 26Q-72 36-74 8', COAT, 17) + ball(-74, 2, 12, '#8a4a28'),
  ),
  head: inks(
    bothSides(
      at(
        [34, -86, 1, 20],
        piece('M-16 6C-30-30-16-62 0-66C16-62 30-30 16 6Z', COAT, shape(oval(0, -28, 9, 25), '#ffb098')),
      ),
    ),
    piece(
      'M0-102C46-102 66-76 64-46C80-20 50 18 0 18C-50 18-80-20-64-46C-66-76-46-102 0-102Z',
      COAT,
      shape(oval(0, -8, 46, 30), BELLY),
    ),
    at([0, -44, 1.18], muzzle({ iris: '#6a3c1c', brows: '#7a4020', mouth: 'grin' }, '#4a2420', 24)),
    rod('M-42 18Q0 34 42 18', SCARF, 15),
    piece('M30 20L70 30L62 46L76 58L34 44Z', SCARF),
  ),
  arm: inks(rod('M38 26Q74 34 86 2', COAT, 17), at([92, -36, 0.9, 12], alarmClock()), ball(86, 4, 12, '#8a4a28')),
});

/**
 * The shift of 8 balances the clock on its canvas: at scale 1.1 it reaches from about -62 at the
 * knob to 62 at the feet, inside the 70 available each way.
 */
export const clock = (): Picture => drawing([130, 140], at([0, 8, 1.1], alarmClock()), glints([-20, -14, 8]));

/**
 * Every house stands on y 170 and grows upwards by `height`. The windows form two columns and two
 * rows, 54 and 62 apart, hung from the roof line. The striped awning comes last because it can
 * overlap the lower row: at a height of 170 those windows span -84 to -48, and the awning starts
 * at -74.
 */
const house = (x: number, height: number, colour: string): Ink =>
  at(
    [x, 170],
    shape(`M-62 0V${-height}H62V0Z`, [colour, '#4a2a7a'], NIGHT, 3),
    shape(`M-74${-height}L0${-height - 54}L74${-height}Z`, ['#ff7a4a', '#b8342a'], NIGHT, 3),
    times(4, i =>
      shape(
        `M${(i % 2) * 54 - 42} ${Math.floor(i / 2) * 62 - height + 24}h30v36h-30Z`,
        ['#fff6b0', '#ffc24a'],
        NIGHT,
        3,
      ),
    ),
    times(4, i => at([i * 36 - 72, -74], piece('M0 0H36V26C36 38 0 38 0 26Z', i % 2 ? SNOW : RED))),
  );

export function street([width, height]: Size): Picture {
  // The origin is the centre of the picture, so the edges lie at plus and minus these halves.
  const [x, y] = [width / 2, height / 2];
  // Painted from back to front: sky, rays, houses, clock tower, ground, lights. The ground starts
  // at 168, two units above the feet of the houses, and so hides their bottom edges. The bulbs dip
  // by up to 33 units, repeat that dip every 480, and take their three colours in turn.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#3a2a8a', '#e0568a 0.55', '#ffb04a']),
    at([-300, 10], around(18, shape('M0 0L-34-620H34Z', '#ffe08a22'))),
    house(-420, 190, '#8a5ad0'),
    house(-150, 220, '#5a7ad8'),
    house(-10, 170, '#c05ab0'),
    house(140, 230, '#7a5ad0'),
    house(300, 180, '#5a8ad8'),
    house(440, 240, '#b85ab8'),
    shape('M-334 170V-150L-284-206L-234-150V170Z', ['#ffd08a', '#c8703a'], NIGHT, 3),
    at([-284, -112], dial(40)),
    shape(`M${-x} 168H${x}V${y}H${-x}Z`, ['#7a4a9a', '#3a2468'], '#ffd08a', 3),
    line(
      times(9, i => `M${i * 120 - x} ${y}L${i * 70 - 280} 168`),
      '#ffffff22',
      3,
    ),
    line(`M${-x}-196Q-240-130 0-196T${x}-196`, '#ffffff88', 2),
    times(22, i =>
      ball(
        i * 46 - x + 10,
        -196 + 33 * Math.abs(Math.sin((i * 46 * Math.PI) / 480)),
        7,
        ['#ffe04a', '#ff6a6a', '#5ae0c8'][i % 3],
      ),
    ),
  );
}
