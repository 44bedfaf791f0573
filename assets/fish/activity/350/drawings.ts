/** The palace on the clouds, under a great crescent moon. */

import type { Picture, Size } from '@game/assets/art';
import { ball, chip, fluffy, folds, gilded, GILT, piece, rod } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Two arcs share their ends and bulge the same way, the inner one with the smaller radius. The
 * ends are about 72.5 apart, so a radius under 36.3 would no longer span them and SVG would
 * enlarge the arc.
 */
const CRESCENT = 'M10-44A46 46 0 1 0 44 20A38 38 0 1 1 10-44Z';

/**
 * At 0.95 the outer radius of 46 becomes about 44, inside the half-width of 48.
 */
export const crescent = (): Picture =>
  drawing([96, 96], at([0, -1, 0.95], gilded(CRESCENT, folds('M-30-10Q-34 20-6 36', GILT, 3))), glints([22, -14, 9]));

/** A casket whose lid bears the moon. */
export const casket = (colour: string): Picture =>
  drawing(
    [140, 130],
    piece('M-52 4H52L44 52H-44Z', colour, folds('M-48 24H48', colour)),
    piece('M-58 6C-58-48 58-48 58 6Z', colour),
    gilded('M-60 0H60V12H-60Z'),
    at([0, -18, 0.34], gilded(CRESCENT)),
    gem(0, 8, 9, colour),
    bothSides(ball(50, 54, 7, GILT)),
    glints([-40, -30, 9], [44, 26, 7]),
  );

export function palace([width, height]: Size): Picture {
  // The origin is the middle of the picture, so these halves are its right and lower edges.
  const [x, y] = [width / 2, height / 2];
  const cloud = (cx: number, cy: number, scale: number, colour: string): Ink =>
    at([cx, cy, scale], piece(fluffy(9, 130, 42), colour));
  // The windows start at -42, -10 and 22 and are 20 wide, which centres them on the wall.
  const tower = (cx: number, cy: number, scale: number): Ink =>
    at(
      [cx, cy, scale],
      piece('M-60 0H60V130H-60Z', '#5a6ae0'),
      times(3, i => chip(`M${-42 + i * 32} 24h20v52h-20Z`, '#ffe9a0')),
      piece('M-104 10Q-70-14-56-50H56Q70-14 104 10Q50 0 0 0Q-50 0-104 10Z', '#2f8ab8'),
      rod('M0-50V-80', GILT, 6),
      ball(0, -84, 9, GILT),
    );
  // Later shapes cover earlier ones, so the clouds come last, in front of the towers. Remainders
  // scatter the stars the same way on each run and keep them in the top 380 units: star 2 lies 422
  // % 380 = 42 below the upper edge.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#0c1048', '#2f3aa0 0.55', '#9a8af0']),
    times(80, i => spots('#ffffffbb', [((i * 397) % width) - x, ((i * 211) % 380) - y, 1 + (i % 3) * 0.7])),
    spots({ radial: ['#fff6c8aa', '#fff6c800'] }, [-330, -60, 330]),
    at([-330, -60, 4.4], shape(CRESCENT, ['#fffbe0', '#ffe08a']), line(CRESCENT, '#ffd05a', 1)),
    tower(330, 60, 1.2),
    tower(520, 110, 1),
    tower(170, 120, 0.9),
    at(
      [0, 0],
      times(10, i => cloud(i * 160 - 720, 270 + (i % 2) * 30, 1.3, i % 2 ? '#d8d8ff' : '#f4f0ff')),
    ),
  );
}
