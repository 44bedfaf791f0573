/** Things of feasts that have come to life. */

import { at, bothSides, gem, glints, line, moved, oval, shape, spots, times } from '../pen';
import { cheeks, eyes, type Features, mouth } from './faces';
import {
  around,
  ball,
  blossom,
  chip,
  type Figure,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from './strokes';
import { surf } from './wardrobe';

/**
 * The face shared by all these treats, drawn around the origin and sized by whoever places it. A
 * mouth left out becomes a laugh, so even an empty set of features gives a complete face, as on
 * the largest rice ball; the other features are left to eyes.
 */
const expression = (features: Features) =>
  eyes(features) + cheeks(32, 15) + at([0, 20], mouth(features.mouth ?? 'laugh'));

/** Three bowls of it, and nobody crosses the ridge. */
export const wineJar = (): Figure => ({
  back:
    rod('M-70 100L-92-120', WOOD, 4) +
    piece(
      'M-92-114H-140L-132-10L-110-28L-84-14Z',
      '#2a6ad0',
      written('三', -114, -90, 30, '#fff'),
      written('碗', -111, -56, 30, '#fff'),
    ),
  body: inks(
    surf('#ffc85a'),
    rod('M-66 20Q-96 40-72 60', '#a8502a', 12),
    piece(
      'M-36-62H36V-46C110-20 84 80 46 108H-46C-84 80-110-20-36-46Z',
      '#a8502a',
      shape('M-90-50H90V-24Q70-6 56-24Q36-10 20-28Q0-14-20-28Q-40-8-56-24Q-72-8-90-22Z', '#5a2818'),
      shape(oval(-52, 4, 7, 22), '#ffffff44'),
    ),
    chip('M0 42L32 72L0 102L-32 72Z', RED),
    written('酒', 0, 72, 30, '#fff0c0'),
  ),
  head:
    piece(
      'M-38-62C-60-112 60-112 38-62L56-42L30-48L18-36L0-48L-20-36L-32-48L-56-42Z',
      RED,
      folds('M-16-64L-22-92M16-64L22-92', RED),
    ) +
    rod('M-38-62Q0-54 38-62', '#f0d890', 5) +
    at([2, 4, 1.15], expression({ eyes: 'sly', brows: '#3a1808' }), bothSides(spots('#ff3a4a77', [34, 14, 11]))),
  arm:
    rod('M70 30Q96 36 104 12', '#a8502a', 12) +
    piece('M76-14H138Q134 14 107 14Q80 14 76-14Z', SNOW, line('M78-2H136', '#2a6ad0', 3)) +
    chip(oval(107, -14, 31, 7), '#ffc85a') +
    ball(116, -34, 5, '#ffe09a') +
    ball(100, -48, 3.4, '#ffe09a'),
});

/**
 * The face scales with the ball, with a radius of 52 as its natural size: at 60 it is drawn about
 * 1.15 times as large, at 42 about 0.81 times. It also sits a little right of the middle and 0.12
 * of the radius above it.
 */
const dumpling = (x: number, y: number, r: number, colour: string, features: Features) =>
  piece(oval(x, y, r, r * 0.92), colour) + at([x + 2, y - r * 0.12, r / 52], expression(features));

/**
 * The three balls are spread over the back, body and head layers, so they bob against each other.
 * The green one comes before the bowl in the body, letting the rim overlap its underside, and the
 * foot of the bowl also comes first so that its upper edge is hidden.
 */
export const riceBalls = (): Figure => ({
  back:
    line('M-60-60q-18-20 0-36t0-34M64-66q-16-18 0-32t0-28', '#ffffff99', 7) +
    dumpling(-62, -6, 42, '#ffc0d8', { eyes: 'smiling', mouth: 'smile' }),
  body:
    dumpling(64, -2, 40, '#c0f0b0', { eyes: 'lashes', mouth: 'lips' }) +
    piece('M-46 104H46L52 124H-52Z', '#2a6ad0') +
    piece(
      'M-116 24Q0 52 116 24C112 134-112 134-116 24Z',
      SNOW,
      line('M-116 34Q0 62 116 34', '#2a6ad0', 11),
      blossom(0, 82, 17, '#4a8af0'),
      bothSides(line('M24 84q16-20 30-6t30-14', '#4a8af0', 4)),
    ),
  head: dumpling(0, -22, 60, '#fffaf4', {}) + blossom(-24, -70, 13, GILT) + blossom(-4, -78, 8, '#ff8a2a'),
  arm:
    rod('M100 26L118-40', WOOD, 4) +
    line('M118-40H132V-30', GILT, 2) +
    piece(oval(130, -14, 15, 16), RED, folds(oval(130, -14, 7, 16), RED)) +
    rod('M125-30h10M125 2h10M130 2V16', GILT, 3),
});

/**
 * The outline arches from left to right, drops 12 at the side and returns in six drips, long and
 * short by turns. Each drip is a third of the half width, so six of them cover the full width
 * exactly: for 94 that is six times 31.3, or 188. A different number of drips needs a different
 * divisor, or the left side will slant.
 */
const icing = (half: number, y: number, colour: string) =>
  piece(
    `M${-half} ${y}Q0 ${y - 22} ${half} ${y}V${y + 12}${times(6, i => `q${-half / 6} ${i % 2 ? 14 : 26} ${-half / 3} 0`)}Z`,
    colour,
  );
/**
 * The point given is near the bottom: the berry reaches 20 above it and 8 below, so it can be set
 * straight onto the edge of the icing.
 */
const strawberry = (x: number, y: number) =>
  at(
    [x, y],
    piece('M0-20C16-10 16 8 0 8C-16 8-16-10 0-20Z', RED),
    spots('#ffe9a8', [-4, -2, 1.2], [4, -4, 1.2], [0, -11, 1.2]),
  );
/**
 * The string starts in the middle of the balloon, which is then painted over it. Every string ends
 * at -70 60 whatever the balloon's place, so that several of them gather into one bunch; on the
 * cake that point is hidden behind the lower tier.
 */
const balloon = (x: number, y: number, colour: string) =>
  line(`M${x} ${y}Q${x} 20-70 60`, '#fff', 1.6) + piece(oval(x, y, 23, 28), colour);

/**
 * The lower tier is the body and the upper one the head, so the face, the candles and the top
 * icing nod as one piece. The nine beads follow the curved foot of the lower tier by a sine: y is
 * 108 at both ends and 119 in the middle.
 */
export const birthdayCake = (): Figure => ({
  back: balloon(-116, -40, '#4ab8ff') + balloon(-94, -88, '#ffe84a'),
  body: inks(
    gilded(oval(0, 114, 116, 20)),
    piece('M-92 44H92V104Q0 128-92 104Z', '#a8603a', line('M-92 86Q0 108 92 86', '#ffe9c8', 8)),
    icing(94, 44, '#fff6e8'),
    times(9, i => ball(-88 + i * 22, 108 + 11 * Math.sin((i * Math.PI) / 8), 8, '#ffc0d8')),
    strawberry(-78, 38),
    strawberry(78, 38),
  ),
  head: inks(
    piece('M-62-50H62V36Q0 54-62 36Z', '#ffe0a0'),
    icing(64, -50, '#ff8ab8'),
    at([2, 4], expression({ eyes: 'lashes', iris: '#d0407a', brows: '#a8603a' })),
    times(3, i =>
      at(
        [-30 + i * 30, i === 1 ? -8 : 0],
        rod('M0-56V-88', ['#4ab8ff', '#ffe84a', '#5ae07a'][i], 8),
        flame(0, -104, 0.52),
      ),
    ),
    strawberry(-50, -54),
    strawberry(50, -54),
  ),
  arm:
    rod('M66 14Q92 16 102-6', '#ffe0a0', 10) +
    at(
      [108, -14, 1, 20],
      piece('M0 12L-15-30H15Z', '#9a5af0', line('M-14-18L12-8', GILT, 4)),
      line('M-6-36q-10-12 0-22M6-36q12-10 4-24', '#ffe84a', 3),
      spots('#ff6a9a', [-14, -50, 3], [18, -44, 3], [0, -68, 3.4]),
    ),
});

/**
 * Already placed on the right of the float, at x 62; bothSides supplies the other one. The blossom
 * is smaller than the wheel, 18 against 24, so a dark rim is left around it.
 */
const wheel = at([62, 112], piece(oval(0, 0, 24), '#5a3a5a'), blossom(0, 0, 18, GILT));

/** A parade float whose leading figure is a great smiling flower. */
export const flowerFloat = (): Figure => ({
  back:
    balloon(-118, -50, RED) +
    balloon(-92, -98, GILT) +
    rod('M-100 70C-130 50-120 30-142 20M-100 84C-126 84-126 62-142 58', '#ff6a5a', 5),
  body: inks(
    bothSides(piece('M6 40Q50-14 92 14Q60 50 6 40Z', '#3cc060', folds('M14 38Q50 18 84 16', '#3cc060'))),
    times(7, i =>
      blossom(-90 + i * 30, 50 - (i % 2) * 8, 21, ['#ff6a9a', '#ffe84a', SNOW, '#b88af5'][Math.min(i, 6 - i)]),
    ),
    piece(
      'M-112 60H104Q126 60 134 40C140 90 120 110 96 110H-104Z',
      RED,
      line('M-112 64H104Q126 64 134 46', GILT, 8),
      line(`M-110 68${times(8, () => 'q14 24 28 0')}`, GILT, 3.4),
    ),
    bothSides(wheel),
    gem(0, 96, 9, GILT),
  ),
  head: at(
    [0, -50],
    around(12, piece('M0-30C-26-50-14-84 0-90C14-84 26-50 0-30Z', '#ff4a4a')),
    moved('rotate(15)', around(12, piece('M0-30C-18-44-10-66 0-72C10-66 18-44 0-30Z', '#ffa53a'))),
    piece(fluffy(16, 46), '#ffe680'),
    at([1, -4, 0.9], expression({ brows: '#a85a08' })),
  ),
  arm: rod('M84 44L108-50', GILT, 4) + at([110, -62], gilded(spiky(5, 25, 11))) + glints([128, -86, 9]),
});
