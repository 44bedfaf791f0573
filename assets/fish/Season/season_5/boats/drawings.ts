/** The river before dawn: one bank hidden by fog, the other lined with the watchfires of a camp. */

import { alpha, BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  ball,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/** Whatever stands on the banks ends at its edge. */
const river = (top: string, bottom: string): Ink =>
  shape('M-693 58Q0 44 693 58V320H-693Z', [top, bottom]) +
  times(5, row =>
    line(
      times(16, i => `M${-680 + i * 92 + (row % 2) * 46} ${96 + row * 48}q16-9 32 0`),
      '#ffffff33',
      3,
    ),
  );

const cliff = (x: number, scale: number, colour: string): Ink =>
  at(
    [x, 60, scale],
    piece(
      'M-160 40L-130-120L-84-168L-40-110L0-190L46-130L92-150L150 40Z',
      colour,
      folds('M-84-160L-60 30M0-180L20 30M92-140L86 30', colour, 4),
    ),
  );

const fog = (y: number, opacity: number): Ink =>
  times(7, i => shape(oval(-600 + i * 200, y + (i % 2) * 18, 190, 34), alpha('#e8f2ff', opacity)));

const tent = (x: number, scale: number): Ink =>
  at(
    [x, 62, scale],
    piece('M-56 0Q-16-22 0-70Q16-22 56 0Z', '#8a9ac8', shape('M0-44L16 0H-16Z', '#2a3a6a')),
    rod('M0-66V-98', WOOD, 4),
    piece('M2-98L38-87L2-76Z', '#3a7ae0'),
  );

/** Shu and Wu set out in the fog. */
export const foggyRiver = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#2a3a6a', '#7a9ac0 0.45', '#2a6a8a 0.6', '#0c2a4a']),
    shape(oval(-380, -210, 120), { radial: ['#fff6d8', '#fff6d800'] }) + spots('#fff8e0', [-380, -210, 40]),
    cliff(-560, 1.1, '#4a5a8a') + cliff(520, 1.3, '#5a6a9a') + cliff(300, 0.7, '#7a8ab0'),
    river('#3a7a9a', '#0c2a4a'),
    fog(40, 0.4) + fog(86, 0.28),
  );

/** Wei's camp on its own bank. */
export const guardedRiver = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#1c1a4a', '#8a4a6a 0.4', '#3a4a7a 0.55', '#0c1a3a']),
    times(40, i => spots('#ffffffaa', [((i * 331) % 1386) - 693, -((i * 73) % 260) - 50, 1 + (i % 3) * 0.7])),
    cliff(-600, 1, '#3a3a6a') + cliff(590, 1.1, '#3a3a6a'),
    shape('M-693 30Q0-6 693 30V84H-693Z', ['#5a4a5a', '#2a2a4a']),
    times(9, i => tent(-560 + i * 140, 0.8 + (i % 3) * 0.16)),
    times(8, i => flame(-490 + i * 140, 62, 0.8)),
    river('#3a4a7a', '#0c1a3a'),
  );

/** The order that sends a ship out. */
export const order = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, 0, 1, 10],
      piece('M-22-36H22L28-26V32L0 42L-28 32V-26Z', '#2a6a9a', line('M-18-30H18L22-22V28L0 36L-22 28V-22Z', GILT, 4)),
      written('令', 0, 2, 34, '#ffe680'),
      gem(0, -36, 7, RED),
    ),
  );

export const podium = (): Picture =>
  drawing(
    [270, 150],
    bothSides(at([88, 30], piece('M-44 40V-6H44V40Z', '#3a8ac8', line('M-44-4H44', GILT, 6)))),
    piece('M-46 70V-30H46V70Z', '#d8902a', line('M-46-28H46', GILT, 7)),
    at([0, 16], gilded('M-14-16H14L10 12H-10Z')) + ball(0, 36, 5, JADE),
  );
