/** Right wings, rooted at the origin. As with the pen, y points down. */

import { adjust, canvas, layers, type Picture } from '@game/assets/art';
import { leaf, type LeafName, radial } from '@game/assets/fish/cannon/skin/recipe/leaves';
import { ball, blossom, bolt, chip, folds, GILT, piece, rod } from '@game/assets/fish/fish/drawings/figures/strokes';
import { drawing, gem, type Ink, line, oval, shape, spots } from '@game/assets/fish/fish/drawings/pen';

const SKETCH = [240, 240] as const;
const sketch = (...inks: Ink[]) => drawing(SKETCH, ...inks);

/** Two rows of leaves that fan out from the root. */
function fanOf(name: LeafName, outer: string, inner: string, innerName = name): Picture {
  const row = (shapeName: LeafName, color: string, length: number) =>
    [116, 99, 82, 65, 48].map((degrees, index) => {
      const own = length * (0.68 + 0.08 * index);
      return radial(leaf(shapeName, own, color), own / 2, degrees);
    });
  return layers(...row(name, outer, 94), ...row(innerName, inner, 56));
}

/** The bone along a wing's upper edge, with a jewel at its bend. */
const arm = (color: string, jewel: string) =>
  sketch(rod('M2 0Q14-34 44-48Q58-54 68-66', color, 5), gem(22, -30, 6, jewel));

const fin = sketch(
  piece(
    'M0 0Q18-52 84-72Q72-50 96-38Q74-26 92-4Q68-4 74 24Q52 12 46 38Q24 16 0 0Z',
    '#35c8f0',
    shape(oval(0, 0, 46), '#c8fff466'),
    folds('M0 0L84-72M0 0L96-38M0 0L92-4M0 0L74 24M0 0L46 38', '#35c8f0', 2.6),
  ),
  rod('M0 0Q18-52 84-72', '#b8fff0', 4),
  ball(84, -72, 5, '#ffffff') + ball(96, -38, 4, '#ffffff') + ball(92, -4, 3.5, '#ffffff'),
);

const butterfly = sketch(
  piece(
    'M0 0C30-10 78-4 72 24C66 46 44 34 42 52C24 40 6 22 0 0Z',
    '#d98af5',
    spots('#fff3c0', [52, 16, 7], [36, 26, 4]),
  ),
  piece(
    'M0 0C6-44 54-84 88-70C104-58 90-40 86-26C78-2 34 0 0 0Z',
    '#ff7ab8',
    shape('M6-4C14-34 50-64 72-56C80-40 56-12 6-4Z', ['#fff0f8', '#ffc2e0']),
    spots('#fff', [86, -60, 4], [84, -44, 3.4], [78, -28, 3], [64, -15, 2.6]),
  ),
  blossom(52, -38, 13, '#ff5a9a'),
);

const bat = sketch(
  piece(
    'M0 0L40-62Q76-62 98-26Q76-36 80 2Q58-14 52 26Q30 0 0 0Z',
    '#6a35c8',
    shape(oval(52, 10, 44, 24), '#8cff6a55'),
    line('M40-62L80 2M40-62L52 26', '#2a1450', 3),
  ),
  rod('M0 0L40-62Q76-62 98-26', '#3a2466', 5),
  chip('M35-62L42-80L47-62Z', '#e8ffe0'),
  gem(40, -60, 5, '#7aff5a'),
);

const STRIPE = '#3a2030';
const tiger = sketch(
  piece(
    'M0 0Q14-54 92-74Q88-52 72-44Q90-44 98-38Q88-20 68-18Q82-12 88-2Q70 10 52 4Q60 16 60 28Q24 26 0 0Z',
    '#ff9a24',
    shape('M0 0Q30-14 46-4Q40 18 0 0Z', '#fff3d8'),
    shape(
      'M22-42Q40-28 34-10Q48-30 30-50ZM42-58Q60-38 52-12Q70-40 52-64ZM66-68Q74-58 70-46Q82-60 74-72ZM72-36Q80-30 76-22Q88-32 80-40Z',
      STRIPE,
    ),
  ),
  rod('M0 0Q14-54 92-74', GILT, 5),
  gem(20, -34, 6, '#7ad02a'),
);

/** A wing of one piece looks larger than a fan of leaves. */
const smaller = (picture: Picture) => adjust(picture, { scale: 0.88 });

const WINGS: Record<number, [drawing: Picture, light: string]> = {
  1: [smaller(fin), '#8ff0ff'],
  5: [smaller(bat), '#a06aff'],
  6: [smaller(butterfly), '#ffc2e0'],
  7: [smaller(tiger), '#ffd23c'],
  8: [layers(fanOf('petal', '#3fd0a8', '#ffc2e0'), sketch(blossom(18, -12, 14, '#fff0f8'))), '#b8ffe0'],
  9: [
    layers(fanOf('blade', '#3a55d8', '#ffdf2e', 'bolt'), arm('#d4e2f4', '#ffe53a'), sketch(bolt(80, -40, 0.55, 50))),
    '#fff04a',
  ],
  22: [layers(fanOf('blade', '#2f9a6a', '#ffe08a', 'feather'), arm(GILT, '#ee3440')), '#b8ffd0'],
  29: [layers(fanOf('flame', '#8a3ae0', '#ffc93c', 'blade'), arm('#ffe680', '#35c8ff')), '#e0b0ff'],
  25: [
    layers(fanOf('petal', '#ff9fc4', '#7fdcc0'), arm('#3fb59a', '#ffd65a'), sketch(blossom(20, -14, 17, '#ffe4ee'))),
    '#ffc2e0',
  ],
  32: [layers(fanOf('feather', '#ffffff', '#ffd966'), arm(GILT, '#35c8ff')), '#ffd966'],
  33: [layers(fanOf('flame', '#ff5a1e', '#ffd23c'), arm('#d8201c', '#ffe680')), '#ffd23c'],
  34: [layers(fanOf('shard', '#6cc8ff', '#ff6a2e', 'flame'), arm('#eafcff', '#ff3d5e')), '#e0b8ff'],
};

/** Its root lies 40 left of the picture's centre and 20 below it. */
export function wing(kind: number): Picture {
  const [picture, glow] = WINGS[kind];
  return canvas([140, 170], adjust(picture, { glow, at: [-40, -20] }));
}
