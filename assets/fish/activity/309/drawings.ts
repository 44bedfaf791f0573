/** Mid-autumn on a maple hill: a full moon over the sea, lanterns in the air, and a red panda with its mooncakes. */

import type { Picture } from '@game/assets/art';
import { muzzle, paw } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  around,
  ball,
  chip,
  darker,
  dashed,
  type Figure,
  fluffy,
  folds,
  gilded,
  GILT,
  inks,
  paler,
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
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';

/**
 * Unpacked by position, so a colour added or moved in the array must be matched in the list of
 * names.
 */
const [COAT, SOCK, CREAM, MAPLE, NIGHT] = ['#e0602a', '#4a2430', '#fff2d8', '#ff6a2a', '#2a2468'];

/**
 * Drawn around the origin, from -45 to 45 across and from -48 at the tip to 44 at the foot of the
 * stalk. Callers size, turn and place it through `at`: a scale of 0.24 gives a leaf about 22 wide.
 */
const LEAF =
  'M0-48L9-30L22-38L18-17L37-22L31-8L45 3L26 10L30 22L5 17L4 44H-4L-5 17L-30 22L-26 10L-45 3L-31-8L-37-22L-18-17L-22-38L-9-30Z';

/**
 * The veins are folded from the same `colour` as the fill, so a tinted leaf keeps veins that suit
 * it. The vein path uses the coordinates of `LEAF`; reshaping one means redrawing the other.
 */
export const leaf = (colour = MAPLE): Ink =>
  piece(LEAF, colour, folds('M0 20V-34M0 8L-30-8M0 8L30-8M0 14L-22 16M0 14L22 16', colour, 2.4));

/**
 * At 0.95 the leaf takes about 86 by 87 of the 100 square, and the shift of 3 down leaves it
 * reaching from about -43 to 45.
 */
export const mapleLeaf = (): Picture => drawing([100, 100], at([0, 3, 0.95], leaf(), glints([28, -30, 8])));

/**
 * The ring and the sign follow `r`, while the ring's line stays 2.4 thick. With the 27 used for
 * the panda, the ring has a radius of about 18.4 and the sign a size of about 23.2.
 */
const mooncake = (r: number): Ink =>
  gilded(fluffy(10, r), shape(oval(0, 0, r * 0.68), 'none', '#b86408', 2.4), written('圆', 0, 0, r * 0.86, '#9a4a08'));

/** It hangs from the origin. */
const lantern = (colour: string): Ink =>
  inks(
    line('M0 0V12M0 66V92', GILT, 3),
    chip('M-14 10H14V18H-14Z', GILT),
    piece(oval(0, 40, 30, 24), colour, folds('M-14 18Q-24 40-14 62M0 16V64M14 18Q24 40 14 62', colour)),
    chip('M-14 62H14V70H-14Z', GILT),
    line('M-5 72V88M5 72V88', GILT, 2.4),
  );

/**
 * Stroked twice at width 36, first in the coat colour and then dashed, so both strokes must share
 * this path for the stripes to sit on the tail. The butt caps keep the stripes apart: round ones
 * would add 18 to either end of a dash and close the gaps of 19.
 */
const TAIL = 'M34 100C92 128 136 86 122 34Q114 0 88-8';

/** In a festive vest, with a lantern in one paw and a mooncake in the other. */
export const redPanda = (): Figure => ({
  back: rod(TAIL, COAT, 36) + `<g stroke-linecap="butt">${dashed('15 19', line(TAIL, '#9a3418', 36))}</g>`,
  body: inks(
    bothSides(piece(oval(32, 126, 28, 15), SOCK)),
    piece('M-38 0H38C70 48 66 124 0 126C-66 124-70 48-38 0Z', COAT, shape(oval(0, 92, 36, 44), SOCK)),
    bothSides(
      piece(
        'M6 6H40C58 34 64 66 60 92Q36 104 16 96Z',
        RED,
        line('M14 94Q38 102 60 90', GILT, 7),
        folds('M36 30V90', RED),
      ),
    ),
    times(3, i => ball(0, 30 + i * 22, 4.5, GILT)),
    rod('M-42 26Q-66 52-34 66', COAT, 22),
    at([-14, 70], mooncake(27)),
    paw(-34, 72, 12, SOCK),
  ),
  head: inks(
    piece('M-40 6Q0 30 40 6L46 20Q0 48-46 20Z', GILT),
    at(
      [0, -42],
      bothSides(piece('M22-36Q34-78 70-66Q76-36 56-12Z', COAT, shape('M36-38Q44-62 62-56Q64-38 54-24Z', CREAM))),
      piece(
        oval(0, 0, 68, 55),
        COAT,
        bothSides(
          shape('M20 6Q44-2 70 8Q66 42 30 54Q22 34 20 6Z', CREAM),
          shape(oval(26, -28, 13, 8), CREAM),
          shape('M22 18Q34 26 32 50L24 54Q18 34 22 18Z', '#9a3418'),
        ),
        shape(oval(0, 28, 26, 21), CREAM),
      ),
      at([0, 3], muzzle({ iris: '#6a3018', brows: SOCK, mouth: 'laugh' }, '#2a1420', 26)),
      at([-46, -46, 0.62, -24], leaf('#ffb02a')),
    ),
  ),
  arm: inks(
    rod('M66 34L116-50', WOOD, 6),
    at([116, -48], lantern(RED)),
    rod('M40 26Q62 42 74 18', COAT, 22),
    paw(76, 14, 12, SOCK),
  ),
});

/** Its trunk stands on the origin. */
const maple = (scale: number, colour: string): Ink =>
  at(
    [0, 0, scale],
    rod('M0 0Q-8-60 4-110M0-60L-34-104M0-52L40-96', '#6a3a3a', 13),
    at([-52, -118], piece(fluffy(9, 52, 38), darker(colour, 0.16))),
    at([54, -112], piece(fluffy(9, 54, 40), darker(colour, 0.1))),
    at([2, -154], piece(fluffy(11, 70, 50), colour)),
    times(9, i => at([-80 + i * 20, -130 - ((i * 37) % 50), 0.24, i * 50], leaf(paler(colour, 0.35)))),
  );

/**
 * The origin is the top of the floor, which reaches 12 below it. The roof comes after the posts
 * and its lower edge at -50 hides their tops at -52; the floor comes last and covers their feet.
 */
const pavilion = (): Ink =>
  inks(
    rod('M-50 0V-52M-18 0V-52M18 0V-52M50 0V-52', RED, 8),
    shape('M-44-40H44V-6H-44Z', '#ffd97a55'),
    piece(
      'M0-118Q26-84 88-66Q74-46 58-50H-58Q-74-46-88-66Q-26-84 0-118Z',
      '#3a7a8a',
      line('M-80-58Q0-46 80-58', GILT, 4),
    ),
    ball(0, -122, 8, GILT),
    shape('M-66 0H66V12H-66Z', CREAM, '#a08a80', 2),
  );

/**
 * Places come from the index and not from chance, so the sky is the same on each drawing. The
 * fractional parts spread the stars without visible rows: star 1 lands at about (164, -71) with
 * size 1.7. Heights stay between -320 and 10, above the sea that begins at 96.
 */
const stars = (count: number): Ink =>
  times(count, i =>
    spots('#ffffffaa', [((i * 0.618) % 1) * 1386 - 693, ((i * 0.7549) % 1) * 330 - 320, 1 + (i % 3) * 0.7]),
  );

/**
 * Uses the same index trick as `stars`, but over the height from -300 to 300. Leaf 1 lies at about
 * (164, 153), scaled 0.26 and turned by 67; indices divisible by 3 take the golden colour.
 */
const drifting = (count: number): Ink =>
  times(count, i =>
    at(
      [((i * 0.618) % 1) * 1386 - 693, ((i * 0.7549) % 1) * 600 - 300, 0.2 + (i % 4) * 0.06, i * 67],
      leaf(i % 3 ? MAPLE : '#ffb02a'),
    ),
  );

/**
 * Painted from back to front: sky, stars, moon, sea, far hills, pavilion, near hill, maples,
 * lanterns, leaves. Each call covers what came before it, so the order is the depth of the scene.
 */
export function moonlitHill(): Picture {
  // Half the backdrop, since the origin is its centre. The sky, the sea and the outer edges of the
  // hills follow these two; the fields of stars and leaves have fixed widths and would not grow
  // with `BACKDROP_SIZE`.
  const [x, y] = [BACKDROP_SIZE[0] / 2, BACKDROP_SIZE[1] / 2];
  // The twelve light strokes on the sea start between -560 and -370, under the moon at -470;
  // stroke 1 starts at (-489, 126) and is 93 long. Lanterns are put at `-y` because each hangs
  // down from its own origin, so they seem tied to the top edge.
  return drawing(
    BACKDROP_SIZE,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, [NIGHT, '#7a3a8a 0.36', '#ff8a5a 0.62', '#ffd08a 0.76']),
    stars(70),
    shape(oval(-470, -130, 250), { radial: ['#fff6c8cc', '#ffe08a55 0.5', '#ffe08a00'] }),
    shape(oval(-470, -130, 112), ['#fffdf0', '#ffe9a8']),
    spots('#f5d58a88', [-510, -160, 22], [-440, -100, 30], [-430, -180, 12], [-520, -90, 14]),
    shape(`M${-x} 96H${x}V${y}H${-x}Z`, ['#ff9a6a', '#5a3a8a', '#2a2458']),
    times(12, i => line(`M${-560 + ((i * 71) % 190)} ${112 + i * 14}h${40 + ((i * 53) % 90)}`, '#fff2b877', 4)),
    shape(`M${-x} 70Q-560 40-430 96Q-320 70-150 122H${-x}Z`, '#5a3070'),
    shape(`M${x} 40Q520-10 380 80Q260 60 90 122H${x}Z`, '#6a3470'),
    at([560, 46], pavilion()),
    shape(`M${-x} 210Q-480 150-260 236Q60 300 360 220Q560 160 ${x} 190V${y}H${-x}Z`, ['#c8502a', '#6a2440']),
    at([-636, 212], maple(1.15, '#ff7a2a')) + at([-330, 250], maple(0.6, '#ffae2a')),
    at([640, 214], maple(1.2, '#f0502a')) + at([430, 236], maple(0.66, '#ffae2a')),
    [-640, -250, 40, 300, 640]
      .map((left, i) => at([left, -y, 0.7 + (i % 2) * 0.25], lantern(i % 2 ? '#ffa02a' : RED)))
      .join(''),
    drifting(34),
  );
}

/** A round lacquered box with a sign on its front. */
export const giftBox = (colour: string, sign: string): Picture =>
  drawing(
    [150, 130],
    at(
      [0, 5],
      piece('M-62-4H62L56 46Q0 62-56 46Z', colour, line('M-58 34Q0 50 58 34', GILT, 6)),
      piece('M-70-8Q0 12 70-8L64-34Q0-56-64-34Z', paler(colour, 0.16), line('M-68-14Q0 6 68-14', GILT, 6)),
      at([0, -44, 0.5], leaf('#ffb02a')),
      gilded(oval(0, 22, 19)),
      written(sign, 0, 21, 25, '#8a2a10'),
      glints([46, -34, 9], [-52, 12, 7]),
    ),
  );

/** The drum whose sticks call the prizes. */
export const drum = (): Picture =>
  drawing(
    [240, 220],
    bothSides(rod('M62 60L86 100', WOOD, 12)),
    piece('M-84-30C-104 20-90 62-70 70Q0 92 70 70C90 62 104 20 84-30Z', RED, line('M-92 44Q0 76 92 44', GILT, 6)),
    around(1, piece(oval(0, -32, 86, 34), CREAM, line(oval(0, -32, 70, 26), '#e0b080', 3))),
    times(9, i => ball(-80 + i * 20, 2 + Math.sin((i / 8) * Math.PI) * 20, 5, GILT)),
    at([0, -36, 0.62], leaf(RED)),
    bothSides(at([58, -72, 1, 34], rod('M0 26V-26', WOOD, 8), ball(0, 28, 11, RED))),
  );
