/** A harbour at dusk, where a crocodile in a straw hat takes down the wanted posters one by one. */

import type { Picture, Size } from '@game/assets/art';
import { eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  type Figure,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { person, tunic } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
  teeth,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

/**
 * The crocodile's skin, shared by head, tail and the folds of the jaw so that they match.
 */
const HIDE = '#5cb848';
/**
 * Colours the hat and also the hoops of the barrel.
 */
const STRAW = '#f2c45a';
const LEATHER = '#8a4a26';
const PARCHMENT = '#ffe9b8';

/** A notice that a shark is wanted. */
const poster = (): Ink =>
  piece(
    'M-34-44Q-16-50 0-45T34-46L36 40Q18 47 0 43T-35 44Z',
    PARCHMENT,
    line('M-20-30H20M-22 24H22M-16 33H16', LEATHER, 4),
    shape('M-24 4C-14-14 8-16 20-4L30-14Q28 0 31 12L20 6C6 16-14 16-24 4ZM-4-12L4-24L10-10Z', '#4a6a9a', '#24385a'),
    spots('#ffffff', [-13, 1, 2.6]),
  ) + ball(0, -44, 5, RED);

/**
 * The nine straws fan out from the crown to x = -80 to 80 in steps of 20. The sine lowers the
 * middle ones, from y = -22 at the ends to -14 at the centre, so that their tips follow the curved
 * brim. The red band is added after the piece and so lies on top of it.
 */
const straw = (): Ink =>
  piece(
    'M-92-26Q-40-66-10-92Q0-100 10-92Q40-66 92-26Q0-2-92-26Z',
    STRAW,
    times(9, i => line(`M0-94L${-80 + i * 20} ${-22 + 8 * Math.sin((Math.PI * i) / 8)}`, '#a8701c66', 2.4)),
    line('M-62-44Q0-24 62-44M-36-66Q0-54 36-66', '#a8701c77', 3),
  ) + line('M-50-34Q0-18 50-34', RED, 8);

/**
 * Drawn around x = 0, with `bothSides` repeating the right half's nostril and teeth on the left.
 * The mouth's line comes before the teeth, which therefore cover it.
 */
const snout = (): Ink =>
  piece(
    'M-36 10C-40-6 40-6 36 10C46 34 26 50 0 50C-26 50-46 34-36 10Z',
    '#7ad05e',
    folds('M-18 14q4 6 0 12M18 14q-4 6 0 12', HIDE),
  ) +
  bothSides(ball(11, 8, 6, '#8ae06a'), spots('#1c4a24', [12, 8, 2.6])) +
  line('M-34 30Q0 44 34 30', '#1c4a24', 3) +
  bothSides(teeth(16, 34, 2, 8, 9, -1));

/**
 * The head's list is in drawing order: the jaw goes over the face, the hat over the brow, and the
 * red scarf comes last to cover the chin, whose lowest point is y = 50. The studs at (-16, 8),
 * (-3, 21), (10, 34) and (23, 47) follow the strap's slant, so moving the strap means moving them.
 */
export const hunter = (): Figure =>
  person({
    outfit: tunic(
      '#3a5a8a',
      '#5a3a2a',
      LEATHER,
      line('M-28-4L34 60', LEATHER, 9),
      times(4, i => spots(GILT, [-16 + i * 13, 8 + i * 13, 3.6])),
    ),
    skin: HIDE,
    girth: 1.2,
    head: [
      piece('M-48-6C-50-50 50-50 48-6C50 24 28 40 0 40C-28 40-50 24-48-6Z', HIDE),
      at([0, -8], eyes({ eyes: 'keen', iris: '#ffb400', brows: '#245a2a' }, 23)),
      snout(),
      line('M34-24L46 4', '#f6ffe8', 3),
      straw(),
      at([0, 50], piece('M-44-8Q0 12 44-8L38 12Q0 28-38 12Z', RED), piece('M30 6L66 22L50 30L56 46L26 18Z', RED)),
    ],
    holds: at([0, -46], poster()),
    carries:
      rod('M0 60V-84', WOOD, 7) +
      piece('M0-124L15-92L5-94V-80H-5V-94L-15-92Z', STEEL) +
      line('M-6-74H6M-6-66H6', RED, 4),
    back: [
      piece(
        'M-10 60C-60 70-110 90-134 60C-120 66-110 50-96 44C-70 44-40 40-14 34Z',
        HIDE,
        times(5, i => chip(`M${-112 + i * 20} 50l8-14l8 12Z`, '#3a8a3a')),
      ),
    ],
  });

/**
 * The same poster that the hunter holds, slightly shrunk and tilted to fit the square.
 */
export const wanted = (): Picture => drawing([96, 96], at([0, 0, 0.94, -7], poster()), glints([30, -32, 9]));

/** A plank cut to a point, alike from above and below, since every second one is turned round. */
export const sign = (wood: string, [width, height]: Size): Picture => {
  // Half the size less 3, which keeps the outline inside the picture: a sign of 160 by 60 gets 77
  // and 27.
  const [x, y] = [width / 2 - 3, height / 2 - 3];
  // For that size the edge runs from (-77, -27) to 61, out to the tip at (77, 0), back to 61 and
  // along the bottom to -77, then in to a notch at -69. The nails sit at -61 and 61.
  return drawing(
    [width, height],
    piece(
      `M${-x} ${-y}H${x - 16}L${x} 0L${x - 16} ${y}H${-x}L${8 - x} 0Z`,
      wood,
      folds(`M${14 - x} ${-y / 2}H${x - 30}M${24 - x} ${y / 2}H${x - 22}`, wood),
    ),
    spots('#4a2a14', [16 - x, 0, 3.4], [x - 16, 0, 3.4]),
  );
};

/** Stretched to any length. */
export const rope = (): Picture =>
  drawing(
    [12, 24],
    shape('M-5-12H5V12H-5Z', { across: ['#8a5a2a', '#e8bc78', '#a8743a'] }),
    line('M-1-12V12', '#7a502088', 1.6),
  );

/**
 * `tail` is spliced into the bottom edge, which is drawn from right to left right after an `H`. It
 * must therefore start with a bare x and end at y = 26: `8L0 35L-8 26` goes to x = 8, down to the
 * point (0, 35) and back up to (-8, 26).
 */
const bubble = (tail: string): Ink =>
  piece(`M-28-24Q-30-32-20-32H20Q30-32 28-24V18Q28 26 20 26H${tail}H-20Q-28 26-28 18Z`, SNOW);

/** Points down at the box whose special prop it shows. */
export const balloon = (): Picture => drawing([66, 74], bubble('8L0 35L-8 26'));

/**
 * A claimable chest is red, with a glow behind it and four coins at x = -15, -5, 5 and 15;
 * otherwise `isClaimable &&` gives false instead of a glow and the lid is a plain one. The gilt
 * band is drawn last, over the seam and the lower part of the coins.
 */
export const chest = (isClaimable: boolean): Picture =>
  drawing(
    [70, 64],
    isClaimable && shape(oval(0, 0, 34, 31), { radial: ['#fff6b0', '#ffd23a00'] }),
    piece('M-28-4H28V24Q0 30-28 24Z', isClaimable ? RED : LEATHER),
    isClaimable
      ? piece('M-30-14Q0-40 30-14L26-6H-26Z', RED) + times(4, i => ball(-15 + i * 10, -5, 6, GILT))
      : piece('M-28-4Q-28-26 0-26T28-4Z', LEATHER),
    gilded('M-30-4H30V3H-30Z') + gilded('M-7-6H7V10Q0 15-7 10Z') + spots('#5a2c10', [0, 3, 2.6]),
  );

/**
 * The hoops are passed as marks within the piece, 30 apart and as wide as the barrel's straight
 * top half.
 */
const barrel = (): Picture =>
  drawing([60, 70], piece('M-22-30H22Q34 0 22 32H-22Q-34 0-22-30Z', LEATHER, line('M-30-14H30M-30 16H30', STRAW, 5)));

/** Planks and ropes, with the latest bills. */
export const jetty = (): Picture =>
  front(
    {
      panels: ['#a8683a', '#8f5630', '#9c5e34'],
      marks: ['', at([0, 2, 0.36, -5], poster()), ''],
      hanging: [rod('M-25 2Q0 24 25 2', '#e8bc78', 5) + piece('M-29-8H-17V10H-29Z', '#6a3c20')],
      posts: [rod('M0 6V-16', '#6a3c20', 13) + piece(oval(0, -18, 8, 4), '#a86a3a')],
      rim: '#c88a50',
    },
    [barrel(), 24, 44],
    [chest(true), 74, 54],
  );

/**
 * Reaches down to y = 330, past the sea's lower edge at 320, so that the foot of the post isn't
 * seen.
 */
const post = (x: number): Ink => rod(`M${x} 330V150`, '#6a3c20', 26) + piece(oval(x, 146, 16, 7), '#a86a3a');

/** The quay in the last light, with ships at anchor. Drawn for the width of a backdrop. */
export function quay([width, height]: Size): Picture {
  // The origin is the foot of the mast, near the waterline, so `y` places the ship on the sea,
  // which begins at 80. The hull is drawn last and covers the foot.
  const ship = (x: number, y: number, scale: number) =>
    at(
      [x, y, scale],
      rod('M0 0V-110', '#5a3020', 6),
      piece('M6-104Q60-74 6-24Z', '#ffd9a0'),
      piece('M-6-92Q-46-66-6-28Z', '#ffc27a'),
      piece('M-60-4H66Q54 30 30 32H-34Q-54 28-60-4Z', '#7a3c28'),
    );
  // Painted from back to front. The sun reaches from -24 to 156, and the sea drawn over it from 80
  // down makes it look half set. The glitter and the white dots are scattered by multiplying and
  // taking a remainder, not at random, so the picture comes out the same each time: the second
  // streak starts at -680 + 307 = -373, at height 98 + 53 = 151. The planks and posts come after
  // the ships and stand before them.
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', [
      '#4a2a7a',
      '#c84a7a 0.3',
      '#ff8a4a 0.52',
      '#ffd27a 0.62',
      '#2a6a9a 0.63',
      '#123a6a',
    ]),
    shape(oval(330, 66, 90), ['#fff6c0', '#ffb04a']),
    shape('M-700 80H700V320H-700Z', ['#e0885a', '#3a6a9a 0.3', '#153a6a']),
    times(26, i => line(`M${-680 + ((i * 307) % 1340)} ${98 + ((i * 53) % 150)}h${30 + (i % 4) * 16}`, '#ffe0a055', 4)),
    ship(-590, 96, 0.8) + ship(560, 90, 1) + ship(120, 84, 0.5),
    piece(
      'M-720 232H720V330H-720Z',
      '#8a5230',
      times(18, i => line(`M${-690 + i * 80} 232L${-730 + i * 86} 330`, '#4a281488', 4)),
    ),
    times(5, i => post(-640 + i * 320)),
    times(24, i => spots('#ffffff88', [((i * 433) % 1360) - 680, -300 + ((i * 71) % 190), 1.6 + (i % 3)])),
  );
}
