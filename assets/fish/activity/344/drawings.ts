/** A pitch on the beach at sundown, where a fox shoots burning balls at treasure. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball as bead,
  chip,
  darker,
  type Figure,
  flame,
  folds,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { person, tunic } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
 * Used for the fox's skin, ears, face and tail, so they keep one colour.
 */
const FUR = '#ff8a2c';
/**
 * Also colours the stripe of the headband and the left parasol of the backdrop.
 */
const JERSEY = '#e8304a';
/**
 * Colours only the turf under the fox; the pitch in the backdrop has its own gradient.
 */
const GRASS = '#5ac84a';

/**
 * Every length, the seams' width included, is a share of `r`, so the ball keeps its look at any
 * size. At `r` = 30 the five seams run from 12 to 21.6 off the centre and are 2.1 wide. The
 * patches at the rim start level with the edge, their outer corners about 1.04 `r` from the
 * centre, so no white is left outside them.
 */
const football = (r: number): Ink =>
  piece(
    oval(0, 0, r),
    SNOW,
    shape(spiky(5, r * 0.42, r * 0.34), '#2a2448'),
    around(5, line(`M0 ${-r * 0.4}V${-r * 0.72}`, '#2a2448', r * 0.07)),
    around(
      5,
      shape(
        `M${-r * 0.3} ${-r}H${r * 0.3}L${r * 0.2} ${-r * 0.74}L0 ${-r * 0.64}L${-r * 0.2} ${-r * 0.74}Z`,
        '#2a2448',
      ),
    ),
  );

/** Its flames trail to the lower left. */
const burning = (r: number): Ink =>
  at([0, 0, r / 22, -130], flame(-13, -16, 1.05, -14), flame(13, -16, 1.05, 14), flame(0, -22, 1.35, 0, '#ff6a1c')) +
  football(r);

/**
 * The path starts at the tail's root, which the offset places behind the hip. The white tip
 * repeats the curve from (-104, -34) to (-74, -92) of the orange outline, so a change to that
 * stretch has to be made in both.
 */
const tail = (): Ink =>
  at(
    [-26, 70],
    piece('M0 0C-40 18-92 8-104-34C-110-62-92-84-74-92C-78-66-62-54-48-40C-30-22-10-18 0 0Z', FUR),
    piece('M-104-34C-110-62-92-84-74-92C-77-74-70-64-60-54C-78-58-92-52-104-34Z', SNOW),
  );

/**
 * The order of the head's parts matters: the ears come first so that the face covers their bases,
 * the pale muzzle lies on the face, and the headband goes on last, over the brow.
 */
export const striker = (): Figure =>
  person({
    outfit: tunic(
      JERSEY,
      '#ffffff',
      '#ffffff',
      line('M-30-4L-40 62M30-4L40 62', '#ffffff', 6),
      written('10', 0, 22, 28, '#ffffff'),
    ),
    skin: FUR,
    girth: 1.1,
    head: [
      bothSides(
        piece('M14-42C24-84 52-98 62-96C68-70 62-40 52-22Z', FUR),
        chip('M28-46C36-70 48-80 54-80C58-62 54-46 47-34Z', '#5a2c3a'),
      ),
      piece(
        'M0-52C34-52 56-30 62-4C72 14 66 26 52 30C36 44 18 50 0 50S-36 44-52 30C-66 26-72 14-62-4C-56-30-34-52 0-52Z',
        FUR,
      ),
      shape(
        'M0 14C18-6 44 2 64 14C64 24 58 28 51 29C36 43 18 48 0 48S-36 43-51 29C-58 28-64 24-64 14C-44 2-18-6 0 14Z',
        '#fff6ea',
      ),
      at([0, -4], eyes({ eyes: 'keen', iris: '#2fb85a', brows: '#8a3a0c' }, 25)),
      cheeks(42, 18),
      piece('M-9 10H9Q8 21 0 22Q-8 21-9 10Z', '#3a2438'),
      at([0, 32], mouth('grin')),
      piece('M-56-18Q0-46 56-18L53-32Q0-58-53-32Z', '#ffffff', line('M-54-25Q0-52 54-25', JERSEY, 5)),
    ],
    back: [tail()],
    standsOn: piece(oval(0, 108, 92, 16), GRASS, line('M-86 108H86', '#ffffffaa', 4)) + at([96, 84], burning(30)),
  });

/**
 * The flames trail to the lower left, so the ball is moved up and to the right to balance the two
 * in the frame. With a radius of 23 it reaches x = 43 and y = -40, still inside the ±48 of the
 * picture.
 */
export const token = (): Picture => drawing([96, 96], at([20, -17], burning(23)), glints([38, -37, 8]));

/** The chests that are shot at, by their size. */
const chest = (wood: string, jewel: string, heap: number): Picture =>
  drawing(
    [180, 150],
    shape(oval(0, 58, 82, 12), '#5a2c0c44'),
    times(heap, i => bead(-50 + (i * 100) / (heap - 1), -18 - 10 * Math.sin((Math.PI * i) / (heap - 1)), 13, GILT)),
    gem(0, -34, 12, jewel),
    piece('M-62-58C-58-78 58-78 62-58L66-34H-66Z', wood, folds('M-30-70L-32-36M30-70L32-36', wood, 4)),
    at([0, 2], spots(GILT, [-34, -14, 11], [-10, -18, 12], [16, -16, 12], [38, -13, 10])),
    piece('M-68-12H68L60 56H-60Z', wood, line('M-66-6H66M-40-10L-36 54M40-10L36 54', GILT, 8)),
    at([0, 14], football(20)),
    glints([54, -52, 10], [-52, -20, 8]),
  );

/**
 * The order follows `GIFT_NAMES`, since both are read by the same index. The last number is the
 * count of coins, spread over a fixed 100 units: 7 coins stand about 16.7 apart and 9 stand 12.5
 * apart. It must be at least 2, because the spacing divides by the count less one. The sine lifts
 * the middle of the heap 10 above its ends.
 */
export const chests = [chest(WOOD, '#35c8ff', 7), chest('#4a7ae0', '#5aff9a', 8), chest('#a83ad8', RED, 9)];

/** A step of the multiple's rise. */
export const riseMark = (colour: string): Picture =>
  drawing([40, 40], piece('M0-17L17 2H8V16H-8V2H-17Z', colour), chip('M-6 8H6V12H-6Z', darker(colour, 0.1)));

/**
 * The points reach 122 from the centre of a picture 260 high. That leaves 8 above and below, of
 * which the outline takes 2.5, so there is little room to enlarge the star without a larger
 * canvas.
 */
export const burst = (): Picture =>
  drawing([300, 260], shape(spiky(13, 122, 74), { radial: ['#fffbe0', '#ffd21f 0.5', '#ff6a1c'] }, '#a8240c', 5));

/**
 * The origin is the foot of the pole, so `x` and `y` say where it stands in the sand, and scaling
 * or tilting keeps that foot in place. The canopy rises to about 133 above it, which is 160 at the
 * scale of 1.2 used below.
 */
const parasol = (x: number, y: number, scale: number, colour: string): Ink =>
  at(
    [x, y, scale, 10],
    rod('M0 0V-100', SNOW, 7),
    piece(
      'M-76-82C-64-150 64-150 76-82Q57-94 38-82Q19-94 0-82Q-19-94-38-82Q-57-94-76-82Z',
      colour,
      line('M-38-82Q-30-130 0-132M38-82Q30-130 0-132', '#ffffff', 7),
    ),
  );

/** Drawn for the width of a backdrop. */
export const beachPitch = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', ['#5a3ab8', '#f0588a 0.3', '#ffb45a 0.5']),
    shape(oval(0, -46, 110), { radial: ['#fffbd0', '#ffe06a 0.7', '#ffb43c'] }),
    times(4, i => shape(oval(-560 + i * 380, -220 + (i % 2) * 50, 130, 20), '#ffffff55')),
    shape('M-700-40H700V100H-700Z', ['#ff9a6a', '#5a7ae0 0.4', '#2a5ac8']),
    times(12, i => line(`M${-660 + i * 116} ${-14 + ((i * 37) % 60)}h${40 + (i % 3) * 18}`, '#ffe9b877', 4)),
    shape('M-700 70Q-350 30 0 50T700 60V320H-700Z', ['#ffe2a0', '#f0b060']),
    shape('M-560 320L-360 96H360L560 320Z', ['#7ae05a', '#2fa84a'], '#ffffff', 8),
    line('M-440 190H440', '#ffffff', 7),
    line(oval(0, 190, 120, 40), '#ffffff', 7),
    parasol(-600, 150, 1.2, JERSEY),
    parasol(610, 160, 1.2, '#2ab8d8'),
  );
