/** A night market on the sea floor, and the hermit crab who lives in a shopping bag. */

import type { Picture, Size } from '@game/assets/art';
import { claw } from '@game/assets/fish/fish/drawings/creatures';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  shape,
  skinOf,
  solid,
  spots,
  times,
  trunk,
} from '@game/assets/fish/fish/drawings/pen';
import { written } from '@game/assets/fish/fish/drawings/figures/strokes';

const RED = ['#ff7a6a', '#ff2f52 0.5', '#c20f3e'];
const RED_EDGE = '#5c0820';
/**
 * One skin shared by legs, claws, eye stalks and body, so the crab is recoloured here alone.
 */
const CRAB = skinOf('#ff9a3c', { back: '#f2701c', belly: '#ffe6b8', edge: '#6a2408' });

/**
 * Written twice: a dark copy moved down by size / 24 and then the yellow one over it, which reads
 * as a raised edge. At size 96 the shift is 4.
 */
const eleven = (size: number): Ink =>
  written('11', 0, size / 24, size, GOLD.edge) + written('11', 0, 0, size, '#ffe680');

/**
 * The sides flare from 84 at the top to 96 near the rounded base.
 */
const BAG = 'M-84-74H84L96 70Q96 84 82 84H-82Q-96 84-96 70Z';

/**
 * The handle comes first, so the body covers its feet, which end at -72, just below the bag's top
 * edge at -74.
 */
const bag = (): Ink =>
  limb('M-38-72C-40-130 40-130 38-72', '#ffd23c', GOLD.edge, 7) +
  solid(
    BAG,
    RED,
    RED_EDGE,
    shape('M-90-74H90V-54H-90Z', '#a80c34'),
    shape('M56-80L100-80V90H70Z', '#7a062855'),
    spots('#ffffff22', [-58, -30, 16], [-40, 58, 11], [52, -34, 9]),
  );

/**
 * The handle rises to about -116 and the base lies at 84, so moving the bag down by 20 keeps it
 * within the 220 high picture.
 */
export const shoppingBag = (): Picture => drawing([210, 220], at([0, 20], bag(), at([0, 8], eleven(96))));

/**
 * Painted from back to front: bag, limbs, body, face. The legs start inside the body's outline so
 * that the trunk hides their ends, and parts in bothSides are written for the right side alone.
 */
export const shopkeeper = (): Picture =>
  drawing(
    [310, 330],
    at([0, -26], bag(), at([0, -18], eleven(88))),
    bothSides(
      limb('M40 92L84 100L100 138M30 98L58 116L62 146', CRAB.flank, CRAB.edge, 11),
      limb('M58 70L102 62L112 30', CRAB.flank, CRAB.edge, 14),
      at([112, 8, 2, -82], claw(CRAB)),
      limb('M22 50L30 24', CRAB.flank, CRAB.edge, 8),
    ),
    trunk(
      'M-70 70C-70 36 70 36 70 70C74 116 40 132 0 132C-40 132-74 116-70 70Z',
      CRAB,
      spots('#ff5a4c66', [-46, 92, 12], [46, 92, 12]),
    ),
    bothSides(eye(32, 20, 17, '#fff', -0.1)),
    shape('M-20 92Q0 100 20 92Q14 118 0 118Q-14 118-20 92Z', '#7a1020', CRAB.edge),
    shape('M-10 109Q0 103 10 109Q6 116 0 116Q-6 116-10 109Z', '#ff8a8a'),
    glints([-104, -80, 12], [112, -96, 10], [-60, -114, 7]),
  );

/**
 * The glow lies behind, and the two caps cover the places where cord and tassel meet the body. At
 * scale 0.8 the cord reaches 48 above the centre, so a lantern at -168 tops out at -216, near the
 * garland.
 */
const lantern = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    spots('#ffb04a33', [0, 0, 60]),
    line('M0-60V-26M0 28V50', '#ffd23c', 3),
    solid(
      oval(0, 0, 32, 27),
      ['#ff9a6a', '#ff3a4c'],
      RED_EDGE,
      line('M-13-30Q-20 0-13 30M13-30Q20 0 13 30', '#ffd23c', 3),
    ),
    shape('M-12-30H12V-24H-12ZM-12 24H12V30H-12Z', '#ffd23c', GOLD.edge, 1.4),
  );

/** A stall with a striped awning, and goods behind its counter. */
function stall(x: number, colour: string, goods: string): Ink {
  // Six stripes of 40 run from -120 to 120, just past the wall's 112, and each ends in a half
  // circle of radius 20. Even ones take the stall's colour.
  const stripe = (i: number) =>
    shape(`M${-120 + i * 40} 0H${-80 + i * 40}V44a20 20 0 0 1-40 0Z`, i % 2 ? '#fff3e0' : colour, '#3a0a3c', 2);
  // Order matters: goods go in front of the wall, the counter in front of the goods, and the
  // awning over everything.
  return at(
    [x, 20],
    shape('M-112 30H112V230H-112Z', ['#5a1c5a', '#2c0c3c'], '#1c0628', 3),
    spots('#ffcf6a44', [0, 96, 90]),
    times(
      5,
      i =>
        spots(goods, [-80 + i * 40, 118 - (i % 2) * 8, 17]) + spots('#ffffff66', [-86 + i * 40, 110 - (i % 2) * 8, 5]),
    ),
    shape('M-124 134H124V232H-124Z', ['#c2603c', '#7a2c2c'], '#3a0a1c', 3),
    line('M-124 150H124', '#ffb07a88', 4),
    times(6, stripe),
  );
}

/**
 * Laid out for 1386 by 640 around the origin, so a larger size would leave bare margins. The
 * scatter comes from remainders instead of random numbers, so each run draws the same picture:
 * star 10 has x = 2110 % 1386 - 693 = 31 and y = 3700 % 360 - 320 = -220. The floor is painted
 * after the stalls and hides their lower ends.
 */
export const market = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#1c0a4a', '#6a1c7a 0.5', '#c4386a 0.82', '#7a1c4c']),
    times(60, i => spots('#ffffff55', [((i * 211) % 1386) - 693, ((i * i * 37) % 360) - 320, 0.8 + (i % 3)])),
    times(14, i => {
      // Ranges from 130 to 279; house 3 gets 130 + 213 % 150 = 193.
      const height = 130 + ((i * 71) % 150);
      const x = i * 104 - 700;
      // Windows stand in two columns, 26 and 64 from the left wall, and three rows 40 apart; j % 2
      // picks both column and colour.
      return (
        shape(`M${x} 200V${60 - height}q46-40 92 0V200Z`, ['#43186a', '#5c1c64'], '#2a0c48', 2) +
        times(6, j =>
          spots(j % 2 ? '#ffd98a' : '#ff9ad0', [x + 26 + (j % 2) * 38, 84 - height + Math.floor(j / 2) * 40, 6]),
        )
      );
    }),
    stall(-560, '#ff3a5c', '#ffc23c'),
    stall(-290, '#3ab0ff', '#ff7ab0'),
    stall(290, '#ff9a2c', '#6ae0c0'),
    stall(560, '#a05cff', '#ffd23c'),
    shape('M-693 214Q0 190 693 214V320H-693Z', ['#8a3064', '#3c1044']),
    times(24, i => line(`M${((i * 263) % 1386) - 693} ${232 + ((i * 47) % 80)}h${40 + (i % 4) * 20}`, '#ffb0d033', 3)),
    line('M-693-250Q-460-180-230-246Q0-180 230-246Q460-180 693-250', '#ffd23c', 3),
    times(9, i => lantern(-640 + i * 160, i % 2 ? -168 : -182, 0.8)),
  );
