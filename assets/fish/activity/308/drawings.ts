/** A hermit crab who has outgrown every shell so far, and now lives in a castle of one. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import { ball, chip, folds, gilded, piece, rod, SNOW } from '@game/assets/fish/fish/drawings/figures/strokes';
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

const CRAB = '#ff7a4a';
/**
 * From the lowest storey to the top one, by index.
 */
const SHELLS = ['#ffb0c8', '#ffd0a8', '#ffe8a8', '#c8f0e0'];

/**
 * Points up, from y -46 to 34 before scaling. At the 0.74 used for the token its tip reaches about
 * -34, inside the white ring of radius 38.
 */
const arrow = (scale: number): Ink =>
  at([0, 0, scale], gilded('M0-46L38-6H17V34H-17V-6H-38Z'), line('M0-34V20', '#ffffffaa', 5));

/**
 * The fold lines are computed from `rx` and `ry`, so storeys of any size keep the same pattern.
 */
const storey = (y: number, rx: number, ry: number, colour: string): Ink =>
  at(
    [0, y],
    piece(
      oval(0, 0, rx, ry),
      colour,
      folds(
        `M${-rx} ${ry * 0.2}Q0 ${ry * 1.1} ${rx} ${ry * 0.2}M${-rx * 0.9} ${-ry * 0.3}Q0 ${ry * 0.5} ${rx * 0.9} ${-ry * 0.3}`,
        colour,
        4,
      ),
    ),
  );

const windowAt = (x: number, y: number): Ink =>
  at([x, y], chip('M-9 14V-4C-9-18 9-18 9-4V14Z', '#ffe06a'), line('M0-12V14', '#8a4a18', 2));

/**
 * Built from the bottom up, so each smaller storey overlaps the one below. The flagpole goes first
 * because the top storey, which reaches -82 - 27 = -109, must hide its lower end at -104. The
 * windows go last to stay visible.
 */
const castle = (): Ink =>
  rod('M0-150V-104', '#a8642c', 4) +
  piece('M2-150L42-138L2-124Z', '#35b8f5') +
  storey(46, 104, 58, SHELLS[0]) +
  storey(-4, 80, 46, SHELLS[1]) +
  storey(-46, 56, 36, SHELLS[2]) +
  storey(-82, 33, 27, SHELLS[3]) +
  windowAt(-30, -4) +
  windowAt(30, -4) +
  windowAt(0, -46);

/**
 * Drawn around its own origin, so `tilt` turns it in place before it is set at `x`, `y`.
 */
const claw = (x: number, y: number, tilt: number): Ink =>
  at(
    [x, y, 1, tilt],
    piece('M-20 10C-34-18-20-44 2-48C-6-34 0-26 8-22C12-34 20-38 28-38C36-16 24 14 2 18Z', CRAB),
    spots('#ffd0b0', [-6, -12, 6]),
  );

/**
 * Three legs, mirrored to six. Each is lower and reaches further out than the last: the feet are
 * at x 80, 90 and 100.
 */
const legs = (): Ink =>
  bothSides(
    ...[0, 1, 2].map(i =>
      rod(`M30 ${96 + i * 6}Q${72 + i * 14} ${84 + i * 12} ${80 + i * 10} ${122 + i * 3}`, CRAB, 11),
    ),
  );

/**
 * The order makes the pose. The arrow is painted before the right claw, whose top overlaps the
 * arrow's lower end, so the crab seems to hold it. The body follows the legs and arms to hide
 * where they start, and the face goes on last.
 */
export const crab = (): Picture =>
  drawing(
    [300, 340],
    at(
      [0, 10],
      castle(),
      legs(),
      bothSides(rod('M52 86Q92 78 96 52', CRAB, 14)),
      claw(-100, 40, -18),
      at([104, 36], at([0, -42], arrow(0.74))),
      claw(104, 44, 14),
      piece('M0 46C46 46 68 66 64 96C58 126 30 134 0 134C-30 134-58 126-64 96C-68 66-46 46 0 46Z', CRAB),
      at([0, 84], eyes({ eyes: 'bright', iris: '#2a9ad0', brows: '#8a2a10' }, 24), cheeks(42, 18)),
      at([0, 110], mouth('laugh')),
      glints([-58, -30, 9], [66, 20, 8]),
    ),
  );

export const token = (): Picture =>
  drawing([96, 96], piece(oval(0, 0, 44), '#2ab8c8'), line(oval(0, 0, 38), SNOW, 3), arrow(0.74));

/** Steps of the sea floor that lead up into the light. */
export const steps = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape(`M${-width / 2}${-height / 2}h${width}v${height}h${-width}Z`, ['#e8fff4', '#8ae8e0 0.45', '#2aa8c8']),
    times(5, i =>
      shape(`M${-60 + i * 60}-170L${-260 + i * 110} 170H${-190 + i * 110}L${-30 + i * 60}-170Z`, '#ffffff2e'),
    ),
    times(5, i => {
      // For a width of 560, each step starts 112 further right and 22 higher: the first at (-280,
      // 118), the last at (168, 30).
      const [x, y] = [-width / 2 + i * (width / 5), 118 - i * 22];
      // Each step runs on to the right and bottom edges, and the next one covers all but its left
      // strip. The extra 4 and 8 push the outer outlines off the canvas.
      return piece(`M${x - 4} ${y}H${width / 2 + 8}V${height / 2 + 8}H${x - 4}Z`, i % 2 ? '#ffe0a8' : '#ffd08a');
    }),
    times(14, i =>
      ball(-width / 2 + 20 + ((i * 83) % (width - 40)), -120 + ((i * 47) % 170), 3 + (i % 3) * 2, '#d8fbff'),
    ),
  );
