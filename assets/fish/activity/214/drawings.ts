/** A clearing in the jungle, and the parrot who goes round with a microphone to hear what everybody thinks. */

import type { Picture, Size } from '@game/assets/art';
import { eyes } from '@game/assets/fish/fish/drawings/figures/faces';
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
  WOOD,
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
 * Shared by the bird, its things and the scene; a colour used in one place only is written where
 * it is drawn.
 */
const [SUN, SKY, BEAK, FELT, LEAF] = ['#ffc93c', '#2f86e8', '#4a4a62', '#8a5ae0', '#3fae4a'];
/**
 * Centred on the origin and about 14 wide, so it can be placed and scaled freely: 0.8 on the
 * notes, full size on the hat card and 2.4 in the speech bubble.
 */
const TICK = 'M-7 0L-2 6L8-7';

/** It is held at the origin. */
const microphone = (): Ink =>
  inks(
    rod('M0 6V-34', '#5a5a78', 10),
    piece('M-15-50H15V-26H-15Z', FELT),
    written('问', 0, -38, 20, SNOW),
    piece(oval(0, -66, 18, 19), STEEL, folds('M-18-72Q0-62 18-72M-18-60Q0-50 18-60M-8-84V-48M8-84V-48', STEEL, 2.4)),
  );

/**
 * The three entries sit 18 apart, each a ruled line with a tick to its left. The clip is painted
 * last because it has to overlap the top edge of the board.
 */
const notes = (): Ink =>
  inks(
    piece('M-28-36H28V40H-28Z', WOOD),
    shape('M-22-28H22V34H-22Z', '#fffdf4'),
    ...[-16, 2, 20].map(y => line(`M0 ${y}H17`, '#b8a888', 4) + at([-11, y, 0.8], line(TICK, '#2ba644', 5))),
    gilded('M-12-42H12V-30H-12Z'),
  );

/**
 * Hangs down from the origin, so turning it swings the tip while the root stays in place.
 */
const feather = (colour: string): Ink =>
  piece('M-11 0Q-15 34-6 50Q0 56 6 50Q15 34 11 0Z', colour, line('M0 4V44', '#ffffff55'));

/**
 * Within each part, later strokes cover earlier ones. The tail feathers stand at -14, 0 and 14
 * with turns of 12, 0 and -12, which fans their tips outwards. The notes are painted after the
 * wing but before its last yellow feather, so the wing seems to hold them. In the arm, the
 * microphone's origin is the grip at (98, 8), and the wing and the small blue ball go over it.
 * Moving the grip means changing both the microphone and the ball.
 */
export const reporter = (): Figure => ({
  back: inks(...[SKY, SUN, RED].map((colour, i) => at([i * 14 - 14, 94, 1, 12 - i * 12], feather(colour)))),
  body: inks(
    rod('M-128 132Q-20 118 128 130', WOOD, 18),
    at([-102, 124, 0.84, -20], piece('M0 0Q-4-30-34-36Q-36-8 0 0Z', LEAF)),
    at([102, 122, 0.84, 30], piece('M0 0Q0-28 30-38Q36-8 0 0Z', LEAF)),
    piece(
      'M0-16C54-16 68 40 60 82C52 116 24 126 0 126C-24 126-52 116-60 82C-68 40-54-16 0-16Z',
      RED,
      shape(oval(0, 74, 38, 46), '#ff8a6a'),
      folds('M-18 52q9 9 18 0t18 0M-22 74q11 9 22 0t22 0M-16 96q8 8 16 0t16 0', RED, 3),
    ),
    bothSides(rod('M16 122l-6 12M22 122v14M28 122l7 11', SUN, 6)),
    piece(
      'M-46 6C-88 18-104 62-82 96C-66 98-54 88-48 72C-62 56-44 30-46 6Z',
      RED,
      shape('M-88 42C-92 62-90 82-82 96C-66 98-54 88-48 72Q-70 70-76 40Z', SUN),
      shape('M-88 66Q-88 84-82 96C-66 98-54 88-48 72Q-66 84-78 66Z', SKY),
    ),
    at([-82, 82, 0.92, -8], notes()),
    piece('M-60 66Q-48 60-46 74Q-50 90-62 92Q-74 92-72 84Q-60 80-60 66Z', SUN),
  ),
  head: inks(
    piece('M0-106C52-106 80-74 78-38C76-2 44 14 0 14C-44 14-76-2-78-38C-80-74-52-106 0-106Z', RED),
    bothSides(shape(oval(35, -38, 32, 34), SNOW), line('M48-18q9-1 14-7M44-10q10-1 16-6', '#ff8a7a', 2.6)),
    at([0, -44, 1.3], eyes({ iris: '#d8902c', brows: '#8a1426' }, 26)),
    piece('M-12 0Q0-6 12 0Q10 18 0 20Q-10 18-12 0Z', BEAK),
    piece('M-23-26Q0-46 23-26Q26-2 4 14Q0 17-4 14Q-26-2-23-26Z', BEAK, line('M-13-24Q0-33 13-24', '#ffffff88', 4)),
    piece('M-48-92C-52-142-16-136 0-128C16-136 52-142 48-92Q0-110-48-92Z', FELT),
    piece('M-86-84Q0-118 86-84Q92-74 80-72Q0-100-80-72Q-92-74-86-84Z', FELT),
    line('M-47-100Q0-117 47-100', GILT, 8),
    at([34, -112, 1, 14], shape('M-14-12H14V12H-14Z', '#fffdf4', '#c8a060', 2), line(TICK, '#2ba644', 4.5)),
  ),
  arm: inks(
    at([98, 8, 0.9, 10], microphone()),
    piece(
      'M40 10C70 18 84 12 92-8C108-2 112 18 104 34C92 58 62 62 46 48Z',
      RED,
      shape('M92-8C108-2 112 18 104 34C96 50 82 56 68 56Q98 36 92-8Z', SUN),
    ),
    ball(98, 8, 5, SKY),
  ),
});

/** A bubble with what somebody has said. */
const said = (x: number, y: number, scale: number, ink: Ink): Ink =>
  at(
    [x, y, scale],
    shape(
      'M-34-26H34Q46-26 46-14V14Q46 26 34 26H-6L-22 42L-20 26H-34Q-46 26-46 14V-14Q-46-26-34-26Z',
      '#fffffff0',
      '#2a7a4c',
      3,
    ),
    ink,
  );

/**
 * Grows upwards from its base at the origin to -180, so a turn tilts it about the base. Turns near
 * 180 make it hang down, which is how the top corner is filled.
 */
const frond = (colour: string): Ink =>
  piece(
    'M0 0C-40-50-36-130 0-180C36-130 40-50 0 0Z',
    colour,
    folds('M0-4V-168M0-50l-24-22M0-50l24-22M0-90l-24-24M0-90l24-24', colour, 4),
  );

/**
 * Paints from back to front: sky, sunlight, ground, leaves, then the bubbles and sparkles. The
 * sky, the ground and the corner leaves follow the given size, but the sun, the bubbles and the
 * sparkles have fixed places, so a much smaller size would push them towards or over the edge.
 */
export function clearing([width, height]: Size): Picture {
  // Half the width and height, because the origin is the middle of the picture and y grows
  // downwards; the top left corner is (-x, -y).
  const [x, y] = [width / 2, height / 2];
  // Each sunbeam is 34 wide at the top and 90 at the foot. The first starts at 120 and slants down
  // to between -130 and -40; the fourth starts at 300 and ends between 200 and 290. The corner
  // fronds shrink from 0.9 to 0.7 as they lean further in, and bothSides repeats them on the other
  // side.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#12705a', '#3aa866 0.5', '#b4e07a']),
    spots({ radial: ['#fffbd0', '#f4ff9a88 0.5', '#f4ff9a00'] }, [205, -10, 260]),
    times(4, i => shape(`M${120 + i * 60}${-y}h34L${i * 110 - 40} ${y}h-90Z`, '#ffffe022')),
    shape(`M${-x} 168Q-120 140 60 172T${x} 160V${y}H${-x}Z`, ['#3f9a4a', '#14603c']),
    bothSides(
      ...[-8, 26, 62].map((tilt, i) =>
        at([x + 16, y + 14, 0.9 - i * 0.1, -tilt], frond(i % 2 ? '#4fc05a' : '#1f8a54')),
      ),
    ),
    at([x + 10, -y - 10, 0.8, 210], frond('#1f8a54')) + at([x - 60, -y - 20, 0.7, 184], frond('#4fc05a')),
    said(70, -176, 0.86, at([0, 0, 2.4], line(TICK, '#2ba644', 5))),
    said(318, -112, 0.74, shape('M0 18C-34-4-14-28 0-10C14-28 34-4 0 18Z', '#f0506c')),
    glints([120, -90, 9], [316, 20, 11], [-330, 110, 9]),
  );
}
