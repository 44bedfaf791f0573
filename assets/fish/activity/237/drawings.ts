/** A glasshouse where coins grow on trees, and the koala who saves up. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  type Figure,
  fluffy,
  gilded,
  GILT,
  inks,
  piece,
  rod,
  SNOW,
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

/**
 * PIG and LEAF are shared by several shapes each, so a change recolours all of them together.
 */
const [COAT, CREAM, VEST, PIG, LEAF] = ['#a9b4d2', '#fff8ee', '#2f9a6a', '#ff9ab8', '#5cc85a'];

/**
 * The inner ring and its stroke are fractions of the radius, so small coins keep the same look:
 * radius 16 gives a ring of 11.2 with a stroke of 2. The piggy bank draws its coin first, and the
 * body then covers the lower part, as if it were halfway into the slot.
 */
const coin = (x: number, y: number, r: number): Ink =>
  gilded(oval(x, y, r), line(oval(x, y, r * 0.7), '#b8700c', r / 8));

/** It faces the onlooker, with a coin in its slot. */
const piggyBank = (): Ink =>
  inks(
    coin(0, -46, 17),
    bothSides(piece('M20-30L50-52L52-12Z', PIG, shape('M32-30L46-42L46-22Z', '#e0608a'))),
    bothSides(piece('M16 34H36V54H16Z', PIG)),
    piece(oval(0, 6, 56, 42), PIG),
    shape('M-18-33Q0-38 18-33L17-28Q0-33-17-28Z', '#8a2450'),
    piece(oval(0, 14, 19, 14), '#ffb8cc', spots('#8a2450', [-7, 14, 3.6], [7, 14, 3.6])),
    bothSides(eye(30, -3, 6.5)),
  );

/**
 * The glasses depend on the eyes: their spacing of 30, enlarged by 1.2, gives 36, which is where
 * the rings of radius 25 are centred. The bridge then spans -11 to 11, since 36 - 25 = 11. Moving
 * the eyes means moving all three. In the arm layer the bank comes before the arms, so that they
 * wrap around its front.
 */
export const saver = (): Figure => ({
  back: inks(piece(oval(74, 96, 20, 15), COAT)),
  body: inks(
    bothSides(piece(oval(36, 134, 28, 12), '#ffb8a8')),
    piece(oval(0, 66, 78, 70), COAT, shape(oval(0, 76, 50, 60), CREAM)),
    bothSides(
      piece('M18 0H64C86 40 88 84 66 116L34 122C40 84 34 40 18 0Z', VEST, line('M18 0C34 40 40 84 34 122', GILT, 5)),
    ),
  ),
  head: inks(
    bothSides(at([82, -76], piece(fluffy(9, 37, 35), COAT, shape(fluffy(8, 20, 19), '#ffd4dc')))),
    piece(
      'M0-114C58-114 94-84 92-42C90 0 48 20 0 20C-48 20-90 0-92-42C-94-84-58-114 0-114Z',
      COAT,
      shape(oval(0, 14, 58, 30), CREAM),
    ),
    at([0, -40, 1.2], eyes({ iris: '#5a341c', brows: '#5a648a' }, 30), cheeks(50, 22), at([0, 36], mouth('smile'))),
    piece('M0-50C15-50 18-28 14-14Q0-2-14-14C-18-28-15-50 0-50Z', '#4a4668'),
    bothSides(line(oval(36, -38, 25), '#c8860c', 4.6)),
    line('M-11-40Q0-47 11-40', '#c8860c', 4.6),
    piece('M-62-92Q0-130 62-92L80-78Q0-108-80-78Z', VEST, line('M-78-80Q0-110 78-80', GILT, 4)),
  ),
  arm: inks(at([0, 78, 0.98], piggyBank()), bothSides(rod('M70 40Q86 84 50 94', COAT, 23))),
});

/**
 * The bank's feet at y 54 land at 54 * 1.1 + 10 = 69.4, just short of the edge at 70, so a larger
 * scale would cut them off.
 */
export const bank = (): Picture => drawing([140, 140], at([0, 10, 1.1], piggyBank()), glints([-34, -14, 9]));

/**
 * The position given is the middle of the pot's rim, and the crown grows upwards from there. The
 * coins have to follow the leaves to be seen, and the pot comes last to hide the foot of the
 * trunk. Each leaf cluster is flattened to 0.82 of its width, so a radius of 54 is about 44 high.
 */
const moneyTree = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0 0Q-8-60 0-130M-2-60Q-40-90-60-110M0-80Q36-100 56-130', WOOD, 12),
    ...[
      [-64, -124, 40],
      [60, -146, 42],
      [0, -170, 54],
      [-22, -122, 36],
      [28, -116, 32],
    ].map(([cx, cy, r]) => piece(oval(cx, cy, r, r * 0.82), LEAF)),
    coin(-70, -118, 16),
    coin(-14, -186, 18),
    coin(58, -140, 17),
    coin(8, -126, 15),
    piece('M-42 0H42L32 54H-32Z', '#e0784a', line('M-42 4H42', '#ffc89a', 8)),
  );

/**
 * The nine upright bars are 120 apart and reach 960 from the left edge, so a much wider scene
 * would leave its right part without bars. Trees and the small plant have fixed places.
 */
export function glasshouse([width, height]: Size): Picture {
  // Half the size, because the origin is the centre.
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#a8ecff', '#e4fff0 0.6', '#c0f4b0']),
    shape(`M${-x} 90Q-240 20 0 70T${x} 50V${y}H${-x}Z`, ['#a0e494', '#5cc06a']),
    times(9, i => line(`M${i * 120 - x}${-y}V170`, '#ffffff', 9) + line(`M${i * 120 - x + 4}${-y}V170`, '#8ac8b4', 2)),
    line(`M${-x}-110H${x}M${-x} 40H${x}`, '#ffffff', 7),
    shape(`M${-x}-130L-300${-y}H-200L${-x} 20Z`, '#ffffff55'),
    shape(`M${-x} 166H${x}V${y}H${-x}Z`, ['#c88a4a', '#8a5428'], '#ffe0a0', 3),
    moneyTree(-300, 150, 0.9),
    moneyTree(250, 150, 1.1),
    moneyTree(440, 160, 0.9),
    times(12, i => coin(((i * 197) % width) - x, 216 + ((i * 13) % 24), 12)),
    chip('M-470 200H-430L-436 236H-464Z', SNOW) + ball(-450, 192, 12, LEAF),
  );
}
