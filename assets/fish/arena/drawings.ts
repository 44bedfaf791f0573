/** A sunken amphitheatre by torchlight, and the shark who fights in it. */

import type { Picture, Size } from '@game/assets/art';
import { helmet, plume } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  flame,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  spiky,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  teeth,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by the shark's body, feet and arm, which have to match where they meet.
 */
const HIDE = '#5b9be0';
const STONE = ['#e9b877', '#a8632f'];

/**
 * Drawn around the origin with a rim of radius 44, so callers can scale and move it without
 * correcting for an offset.
 */
const shield = (): Ink =>
  gilded(oval(0, 0, 44)) + piece(oval(0, 0, 35), RED) + chip(spiky(5, 27, 12), GILT) + glints([-24, -24, 8]);

/**
 * Runs from -172 at the middle prong to 170 at the foot of the shaft. The origin is thus almost
 * halfway along, and a turn swings both ends equally.
 */
const trident = (): Ink =>
  rod('M0 170V-110', WOOD, 7) +
  piece(
    'M-5-100Q-30-102-28-136L-22-158L-15-136Q-16-118-5-116V-146L0-172L5-146V-116Q16-118 15-136L22-158L28-136Q30-102 5-100Z',
    STEEL,
  ) +
  gem(0, -102, 7, RED);

/**
 * Parts are painted from back to front: cape, feet, body, kilt, belt, face, helmet. The trident
 * comes before the arm, so the arm covers the shaft at 104 and seems to grip it. The five kilt
 * strips fan out: the first stands at -44 with a turn of 14, the third upright at 0, the last at
 * 44 with -14.
 */
export const gladiator = (): Picture =>
  drawing(
    [290, 380],
    piece('M-52-30Q-110 70-96 156Q0 130 96 156Q110 70 52-30Z', '#c4202e'),
    bothSides(piece('M0 120Q34 128 58 178Q20 180 0 156Z', HIDE)),
    piece(
      'M0-128C64-122 80-40 72 30C66 96 30 140 0 146C-30 140-66 96-72 30C-80-40-64-122 0-128Z',
      HIDE,
      shape('M-66-30Q0-58 66-30C62 60 30 128 0 136C-30 128-62 60-66-30Z', ['#ffffff', '#d6e8fa']),
    ),
    times(5, i => at([-44 + 22 * i, 78, 1, 14 - 7 * i], piece('M-10 0H10V34L0 44L-10 34Z', '#8a4424'))),
    gilded('M-68 22Q0 44 68 22L58 80Q0 96-58 80Z', line('M0 36V84M-46 54Q-22 68 0 54Q22 68 46 54', '#a85a08', 2.5)),
    gem(0, 80, 10, RED),
    shape('M-44-26Q0-14 44-26C38 22-38 22-44-26Z', '#7a1028', '#3a0a18'),
    shape(oval(0, 4, 16, 6), '#ff7a8a'),
    teeth(-39, -23, 6, 13, 13),
    eye(-28, -58, 13, '#fff', 0.1),
    eye(28, -58, 13, '#fff', -0.1),
    bothSides(line('M12-68L44-78', '#16264e', 6)),
    at([0, -62, 1.22], plume(RED), helmet(GILT, STEEL)),
    at([104, 0], trident()),
    piece('M62 6Q104 0 120 36Q92 56 64 44Z', HIDE),
    at([-88, 56], shield()),
  );

/**
 * The rim is 88 across, so a canvas of 96 leaves 4 on all sides for the outline.
 */
export const buckler = (): Picture => drawing([96, 96], shield());

/**
 * One trident leaning by 44 is mirrored to make the cross. The shield is painted last, at a radius
 * of about 70, and hides the point where the shafts meet.
 */
export const crossedArms = (): Picture =>
  drawing([300, 250], bothSides(at([0, 6, 0.82, 44], trident())), at([0, 6, 1.6], shield()));

/** One storey of arches, which bends towards the viewer at both ends. */
const storey = (y: number, height: number, count: number): Ink =>
  times(count, i => {
    // The blocks share a span of 1400, slightly more than the 1386 of the backdrop, so a storey
    // has no visible end.
    const width = 1400 / count;
    // Centre of the block: with 14 blocks of 100, the first lies at -650 and the last at 650.
    const x = -700 + (i + 0.5) * width;
    // The extra 1 makes neighbours overlap by 2, which hides the seams. The second value is half
    // the opening and also the radius of its arch, so a block of 100 has an opening of 60.
    const [half, gap] = [width / 2 + 1, width * 0.3];
    // The skew is the slope of the curve that lifts the block, so the edges of neighbours meet. At
    // x = -650 the lift is about 60 and the skew about 10.5 degrees.
    return moved(
      `translate(${x} ${y - (x * x) / 7000}) skewY(${(Math.atan(-x / 3500) * 180) / Math.PI})`,
      shape(`M${-half} 0H${half}V${height}H${-half}Z`, STONE),
      shape(
        `M${-gap} ${height}V${height * 0.48}a${gap} ${gap} 0 0 1 ${2 * gap} 0V${height}Z`,
        ['#2a0e1e', '#6a2430'],
        '#7a4420',
        4,
      ),
      line(`M${-half} 3H${half}`, '#ffdca0', 8),
      i % 3 === 1 ? flame(0, height * 0.78, 0.7) : '',
    );
  });

/**
 * Hangs from the top edge at -320 and is 190 long, so its points reach -130.
 */
const banner = (x: number): Ink =>
  at(
    [x, -320],
    piece('M-34 0H34V190L0 164L-34 190Z', '#c4202e', line('M-26 0V170M26 0V170', GILT, 3)),
    ball(0, 110, 15, GILT),
  );

/**
 * The coordinates are fixed for a picture of 1386 by 640; size sets the canvas but doesn't stretch
 * the scene. The upper storey ends at -40, just where the lower one begins. The translucent layer
 * darkens what is painted before it, so the banners, which come after, keep their full colour.
 */
export const amphitheatre = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#3a1040', '#b8403a 0.4', '#f0903c']),
    shape(oval(0, 250, 900, 210), { radial: ['#ffe2a0', '#d08a40'] }),
    storey(-150, 110, 18),
    storey(-40, 150, 14),
    line(oval(0, 250, 520, 90), '#b8743466', 6),
    shape('M-693-320H693V320H-693Z', ['#2a0a2055', '#2a0a2033', '#2a0a2088']),
    banner(-630),
    banner(630),
  );
