/** A ship's cabin by lamplight, and the hermit crab who lets it. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const CRAB = '#ff7044';

/**
 * The shaft starts at y -12, inside the ring whose lower edge is at -7, so the two gilded pieces
 * join without a gap. It returns ink and not a picture, which lets the landlord and the token both
 * place and turn it.
 */
const key = (): Ink =>
  gilded('M-5-12H5V26H18V34H5V38H14V46H-5Z') + gilded(oval(0, -26, 19)) + chip(oval(0, -28, 8), '#14857f');

/**
 * The wooden disc is 5 wider than the glass and drawn first, so what stays visible of it is the
 * rim. The cross bars span the glass exactly, from x - r to x + r.
 */
const pane = (x: number, y: number, r: number): Ink =>
  piece(oval(x, y, r + 5), WOOD) +
  shape(oval(x, y, r), { radial: ['#fffbd0', '#ffc23c'] }) +
  line(`M${x - r} ${y}h${2 * r}M${x} ${y - r}v${2 * r}`, WOOD, 3);

/**
 * Order is depth here. The shell comes first, then legs, body and face, and the key goes in just
 * before the claws so that a claw closes over its ring. The three legs on a side end at x 104, 82
 * and 60, all at y 160.
 */
export const landlord = (): Picture =>
  drawing(
    [300, 340],
    piece('M44-132H66V-70H44Z', '#c4583c'),
    spots('#ffffff99', [62, -146, 8], [76, -158, 6]),
    piece(
      'M-84-50H96C126 30 100 104 6 108C-90 104-114 30-84-50Z',
      '#ffe6bc',
      line('M-100-8Q6 22 112-14M-100 44Q6 74 112 38', '#e0a868', 5),
    ),
    piece(
      'M6-156Q50-84 118-46Q6-18-106-46Q-38-84 6-156Z',
      '#22b0a0',
      line('M-50-84Q6-62 62-84M-22-116Q6-102 34-116', '#0c5a54', 3),
    ),
    pane(6, -68, 13),
    pane(66, 6, 17),
    bothSides(times(3, i => rod(`M40 ${112 + 6 * i}Q${96 - 16 * i} ${104 + 12 * i} ${104 - 22 * i} 160`, CRAB, 9))),
    bothSides(rod('M22 70L28 30', CRAB, 9)),
    piece(oval(0, 102, 64, 44), CRAB),
    eye(-28, 24, 18, '#fff', 0.05),
    eye(28, 24, 18, '#fff', -0.1),
    cheeks(40, 100),
    shape('M-20 98Q0 104 20 98C16 126-16 126-20 98Z', '#7a1028', '#5a1020'),
    at([-116, 4, 1, 170], key()),
    bothSides(
      rod('M56 104Q90 108 100 84', CRAB, 11),
      piece('M100 92C70 84 76 44 98 36L104 62L122 42C140 62 128 92 100 92Z', CRAB),
    ),
  );

/**
 * The same key as the landlord holds, so a new outline shows in both pictures.
 */
export const goldenKey = (): Picture => drawing([96, 96], at([0, 0, 1, -35], key()), glints([26, -26, 9]));

/**
 * The water's radius of 72 over a gilded 92 leaves a ring 20 wide, and the ten studs sit at 82, in
 * its middle. The fish and its bubbles come last because they would otherwise be covered by the
 * water.
 */
const porthole = (x: number, y: number): Ink =>
  at(
    [x, y],
    gilded(oval(0, 0, 92)),
    shape(oval(0, 0, 72), ['#7fe4f4', '#1466b0'], '#8a4504', 4),
    around(10, ball(0, -82, 4, '#c07818')),
    chip('M-30 10Q-6-14 20 10Q-6 30-30 10L-44-2V22Z', '#ffb02c'),
    spots('#14183a', [9, 7, 2.5]),
    spots('#ffffff88', [30, -14, 6], [38, -34, 4], [26, -48, 3]),
  );

/**
 * The glow fades to full transparency at its radius of 170, so it shows no edge, and it is drawn
 * first to lie behind cord, flame and cap.
 */
const lantern = (): Ink =>
  shape(oval(0, 0, 170), { radial: ['#ffd87a88', '#ffd87a00'] }) +
  line('M0-200V-30', '#3a2010', 4) +
  shape(oval(0, 0, 24, 30), { radial: ['#fffbe0', '#ffb83c'] }, '#6a3a10', 3) +
  piece('M-20-22L0-42L20-22ZM-16 24H16V34H-16Z', GILT);

/**
 * Eighteen planks of 77 run from -693 to 693, the same span as the floor, in two alternating
 * tones. The lanterns follow the ceiling beam so that their cords cross in front of it: the one at
 * y -170 reaches up to -370, past the beam's top at -326.
 */
export const cabin = (size: Size): Picture =>
  drawing(
    size,
    times(18, i =>
      shape(`M${-693 + 77 * i}-320h77V210h-77Z`, i % 2 ? ['#5a3018', '#96582c'] : ['#663820', '#a06434'], '#3a1c0c', 3),
    ),
    shape('M-693 200H693V320H-693Z', ['#6a3a1c', '#b87840'], '#3a1c0c', 6),
    line('M-693 236H693M-693 278H693', '#3a1c0c66', 3),
    piece(oval(-390, 268, 190, 38), RED, line(oval(-390, 268, 166, 28), GILT, 4)),
    porthole(-400, -90),
    porthole(640, -40),
    piece('M-700-326H700V-290H-700Z', '#5a3018'),
    at([-600, -170], lantern()),
    at([330, -264], lantern()),
  );
