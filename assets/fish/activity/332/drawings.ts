/** The ocean at sundown, an admiral's galleon, and the pelican who commands it. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  darker,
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
import { front } from '../kit/place';

/**
 * Shared by the admiral's hat, body and both wings, so they change colour together.
 */
const COAT = '#8a2440';
/**
 * Also colours the oar blades, the bulwark's panels and the lids of its gunports, not just the
 * ship.
 */
const HULL = '#a8562c';
/**
 * The galleon's sails get this through rigging's parameter, but the jib in hull and the stripes on
 * the oars read it directly.
 */
const SAIL = '#fff4dc';

/** A compass rose, the admiralty's sign. */
const rose = (r: number, colour: string): Ink =>
  around(4, chip(`M0 ${-r}L${r * 0.22} 0H${-r * 0.22}Z`, colour)) + ball(0, 0, r * 0.24, colour);

// The admiral

const head = (): Ink =>
  inks(
    piece(oval(8, 0, 52, 50), SNOW),
    // His pouch, with a fish that looks out of it.
    piece('M-26 8C-60 10-104 16-138 24C-122 62-64 82-22 50Z', '#ffb04a', folds('M-108 38Q-70 56-34 44', '#ffb04a', 3)),
    piece(
      'M-22-6C-66-4-112 6-146 18C-150 30-138 30-130 28C-90 22-54 22-22 22Z',
      '#ff8a2a',
      folds('M-130 20Q-74 10-30 10', '#ff8a2a'),
    ),
    at([6, -4], eyes({ eyes: 'bright', iris: '#2a8a9a', brows: '#8a7a9a' }, 22), cheeks(34, 20)),
    piece('M-58-28C-40-66 56-70 76-28C60-14-36-14-58-28Z', COAT, line('M-56-29C-36-16 58-16 74-29', GILT, 6)),
    piece('M-44-34C-24-88 44-88 62-34C40-26-22-26-44-34Z', COAT),
    at([8, -54], rose(17, GILT)),
    piece('M36-58C44-92 78-104 96-88C86-86 86-76 76-72C70-60 52-50 36-58Z', SNOW, folds('M44-62Q62-82 86-84', SNOW)),
  );

/**
 * Drawn for the right shoulder alone, at x 30 to 66; admiral passes it through bothSides to get
 * the pair.
 */
const epaulette = (): Ink =>
  gilded('M30 4C40-8 62-4 66 10C54 18 38 16 30 4Z', line('M36 12V22M46 15V25M56 13V23', '#a85a08', 3));

/**
 * Later ink covers earlier ink, so the order runs from back to front: tail and legs, body,
 * buttons, collar, wheel, wings, head. The wheel has to come before the left wing, or the wing
 * would seem to be behind it.
 */
export const admiral = (): Picture =>
  drawing(
    [310, 380],
    piece('M40 112C84 104 108 120 118 146C86 154 50 144 30 130Z', SNOW, folds('M56 118L104 140M50 126L88 146', SNOW)),
    bothSides(rod('M20 124V156M4 164L20 154L36 164', '#ff8a2a', 8)),
    piece(
      'M-46 6C-84 44-76 126 0 132C76 126 84 44 46 6Z',
      COAT,
      shape('M-18 0H18L26 136H-26Z', '#fff'),
      line('M-18 8L-28 130M18 8L28 130', GILT, 6),
    ),
    spots(GILT, [-8, 44, 4.4], [8, 44, 4.4], [-9, 68, 4.4], [9, 68, 4.4], [-10, 92, 4.4], [10, 92, 4.4]),
    piece('M-32-2C-12 14 12 14 32-2L26 22C8 34-8 34-26 22Z', SNOW),
    at([0, 10], bothSides(epaulette())),
    // One wing rests on the wheel.
    at(
      [-92, 92, 0.86],
      around(8, rod('M0 0V-52', WOOD, 7) + ball(0, -54, 5, GILT)),
      line(oval(0, 0, 35), '#5a2c10', 14),
      line(oval(0, 0, 35), WOOD, 9),
      ball(0, 0, 11, GILT),
    ),
    piece('M-40 18C-66 30-86 54-88 74C-70 82-44 66-28 46Z', COAT, line('M-92 68Q-80 82-68 78', GILT, 7)),
    piece('M42 20C72 30 86 64 72 96C58 88 44 66 30 50Z', COAT, line('M82 88Q70 100 58 88', GILT, 7)),
    at([2, -58], head()),
    glints([-128, -40, 9], [124, 30, 8]),
  );

// The ship

/** Three masts of sails, full of wind from the left. */
const rigging = (colour: string): Ink => {
  // The point (x, y) is the middle of the sail. Both side edges bend to the right, which makes it
  // look blown from the left: for 64 by 48 the corners lie at x -32 and 32, while the right edge
  // is pulled towards 49.9 and 44.8 and the left one towards -17.9.
  const sail = (x: number, y: number, width: number, height: number, ...marks: Ink[]) =>
    at(
      [x, y],
      piece(
        `M${-width / 2} ${-height / 2}H${width / 2}C${width * 0.78} ${-height * 0.1} ${width * 0.7} ${height * 0.3} ${width / 2} ${height / 2}H${-width / 2}C${-width * 0.28} ${height * 0.2}${-width * 0.28} ${-height * 0.2}${-width / 2} ${-height / 2}Z`,
        colour,
        ...marks,
      ),
    );
  // Masts go first so that the sails hide them. Sails sit 4 to 6 units right of their mast, and a
  // pennant starts exactly at each mast's top, so moving a mast means moving its sails and pennant
  // too. Pennants and masts ignore the colour parameter.
  return inks(
    rod('M-78 30V-62M2 30V-92M80 30V-58', WOOD, 6),
    sail(-74, -2, 50, 42),
    sail(-74, -42, 38, 30),
    sail(8, 0, 64, 48, at([8, 0], rose(15, RED))),
    sail(8, -46, 50, 36),
    sail(84, 0, 46, 40),
    sail(84, -38, 34, 28),
    chip('M2-92L30-84L2-76Z', RED),
    chip('M-78-62L-56-55L-78-48Z', RED),
    chip('M80-58L102-51L80-44Z', RED),
  );
};

/**
 * The bow is on the right, with the bowsprit and the jib. The six gunports stand 34 apart, at x
 * -84, -50, -16, 18, 52 and 86, between the gilt line at y 32 and the dark one at 54.
 */
const hull = (): Ink =>
  inks(
    rod('M118 30L166 6', WOOD, 6),
    piece('M120 26L162 8L124 44Z', SAIL),
    piece(
      'M-142 2H-104V28H96Q120 26 134 18Q132 54 104 72H-98Q-136 58-142 2Z',
      HULL,
      line('M-146 32H130', GILT, 6),
      line('M-130 54H120', darker(HULL, 0.3), 3),
    ),
    times(6, i => at([-84 + i * 34, 46], piece('M-8-7H8V7H-8Z', '#4a2210'), ball(0, 0, 4, STEEL))),
    gilded('M-146-4H-100V4H-146Z'),
    at([-122, 16], chip('M-9-7H9V7H-9Z', '#ffe98a')),
  );

/**
 * The hull is drawn over the rigging because the masts reach down to y 30, just below the deck at
 * 28. The shift by 16 centres the ship: mast tops end at y -76 and the keel at 88, inside the half
 * height of 100.
 */
export const galleon = (): Picture => drawing([350, 200], at([0, 16], rigging(SAIL), hull()));

// What finds treasure

export const shovel = (): Ink =>
  at(
    [0, 0, 1, 32],
    rod('M0-44V10', WOOD, 8),
    rod('M-13-46H13', WOOD, 8),
    piece('M-17 8H17V26Q14 44 0 50Q-14 44-17 26Z', STEEL, folds('M0 14V40', STEEL)),
  );

/**
 * Returned as ink, not as a picture, since the icon, the treasure site and the bulwark each put it
 * on a canvas of their own.
 */
export const divingBell = (): Ink =>
  inks(
    line('M0-50V-36', '#f0c070', 6),
    gilded('M-12-38H12V-28H-12Z'),
    piece('M0-32C36-30 40 6 42 34H-42C-40 6-36-30 0-32Z', '#d8843c', line('M-40 8H40', GILT, 5)),
    gilded('M-47 32H47V44H-47Z'),
    gilded(oval(0, 0, 17)),
    spots('#7ae0ff', [0, 0, 11.5]),
    line('M-6-2Q-4-7 2-7', '#fff', 2.6),
  );

/**
 * Ink is SVG markup, so the dash pattern can be set on a group around the trail, whose stroke
 * inherits it. The trail ends at (22, -14), in the middle of the red cross. The rolls come last to
 * cover the paper's ends.
 */
export const treasureMap = (): Ink =>
  inks(
    piece('M-42-30Q-20-40 0-32T42-34V28Q20 38 0 30T-42 34Z', '#f6dca0', folds('M-14-36V32M16-32V34', '#c8924a')),
    `<g stroke-dasharray="7 6">${line('M-30 18Q-18-14 0 0T22-14', '#8a4a18', 4)}</g>`,
    line('M16-20L30-6M30-20L16-6', RED, 6),
    piece('M-46-34H-36V38H-46ZM36-38H46V32H36Z', '#d8a860'),
  );

/** On the sand, at the sea's bottom, and on an island of its own. */
const site = (tool: Ink, ...ground: Ink[]): Picture =>
  drawing([130, 124], ...ground, at([0, -9, 0.94], tool), glints([42, -42, 8], [-44, -26, 6]));

/**
 * Five overlapping coins, 9 apart, with every second one raised by 7: hoard(-42) puts them at x
 * -42, -33, -24, -15 and -6, and at y 48, 41, 48, 41, 48.
 */
const hoard = (x: number): Ink => times(5, i => ball(x + i * 9, 48 - (i % 2) * 7, 6.5, GILT));

/**
 * The order is shovel, bell, map. The art table numbers the pictures by it and the treasure page
 * lists its prop names in the same order, so a change here must be made there as well.
 */
export const sites = [
  site(shovel(), piece('M-60 48C-40 26 30 24 60 48C40 62-40 62-60 48Z', '#ffd98a'), hoard(-42)),
  site(divingBell(), piece('M-60 50C-30 36 30 36 60 50C40 62-40 62-60 50Z', '#3a9ac8'), hoard(8)),
  site(treasureMap(), piece('M-60 48C-40 30 30 28 60 48C40 62-40 62-60 48Z', '#7ed86a'), hoard(-18)),
];

/**
 * One oar drawn twice, turned by -30 and 30 degrees about the centre; the second lies over the
 * first where they cross.
 */
export const oars = (): Picture =>
  drawing(
    [96, 96],
    ...[-30, 30].map(tilt =>
      at(
        [0, 0, 1, tilt],
        rod('M0-42V16', darker(WOOD, 0.2), 7),
        piece('M-9 8H9L12 40Q0 50-12 40Z', HULL, line('M-12 18H12M-12 26H12', SAIL, 4)),
      ),
    ),
  );

// The grounds

const gunport = (): Ink =>
  piece('M-15-15H15V15H-15Z', '#4a2210') +
  ball(0, 0, 11, STEEL) +
  spots('#1c1430', [0, 0, 5.5]) +
  piece('M-18-20H18V-11H-18Z', HULL, line('M-10-16H10', GILT, 3));

/**
 * The staves bulge to x 32 at mid-height, not 38, because a quadratic curve goes only halfway
 * towards its control point from 26.
 */
const barrel = (): Picture =>
  drawing([70, 80], piece('M-26-34H26Q38 0 26 36H-26Q-38 0-26-34Z', WOOD, line('M-32-16H32M-32 18H32', STEEL, 6)));

/** The flagship's bulwark, with her guns run out. */
export const bulwark = (): Picture =>
  front(
    {
      panels: [HULL, darker(HULL, 0.12)],
      marks: [at([0, 10], gunport()), at([0, 10], piece(oval(0, 0, 20), '#7a2440'), rose(17, GILT))],
      hanging: [line('M-25 3H25', GILT, 4)],
      posts: [rod('M0 6V-12', WOOD, 8) + ball(0, -15, 6, GILT)],
      rim: '#7a2440',
    },
    [barrel(), 27, 40],
    [drawing([104, 104], divingBell()), 77, 50],
  );

/**
 * The last colour stands twice, so the gradient stays flat from 0.72 down to its end.
 */
const SUNDOWN = ['#3a2a78', '#b8487a 0.35', '#ff8a52 0.58', '#ffd27a 0.72', '#ffd27a'];

/**
 * Builds a closed band of waves from the crest line y down to 340, below the backdrop's edge. A
 * wave goes up 4 and back down 4, so the line doesn't drift. The count is rounded up to pass the
 * right edge: step 240 gives 7 waves, from x -760 to 920.
 */
const ridge = (y: number, step: number): string =>
  `M-760 ${y}${times(Math.ceil(1520 / step), () => `q${step / 4}-22 ${step / 2}-4t${step / 2} 4`)}V340H-760Z`;

/**
 * A silhouette for the distance: it reuses the galleon's rigging in a dusky colour, with the
 * hull's outline simplified at the bow and without guns or gilding.
 */
const farShip = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], rigging('#7a3a68'), shape('M-142 2H-104V28H96L134 18Q132 54 104 72H-98Q-136 58-142 2Z', '#4a2258'));

/**
 * The point (x, y) is where the wings meet, and the tips are 14 to either side and 5 higher:
 * gull(60, -70) runs from (46, -75) to (74, -75).
 */
const gull = (x: number, y: number): Ink =>
  line(`M${x - 14} ${y - 5}Q${x - 6} ${y - 9} ${x} ${y}Q${x + 6} ${y - 9} ${x + 14} ${y - 5}`, '#fff', 3);

/** Drawn for the width of a backdrop. */
export const ocean = (size: Size): Picture =>
  drawing(
    size,
    shape('M-700-330H700V330H-700Z', SUNDOWN),
    spots('#fff0b8', [330, 64, 96]),
    times(7, i => shape(oval(-640 + i * 220, -180 + ((i * 67) % 120), 120, 11), '#ffb08a66')),
    farShip(-622, 48, 0.42),
    farShip(520, 24, 0.62),
    gull(-590, -140) + gull(-548, -112) + gull(610, -130) + gull(430, -60),
    shape(ridge(96, 240), ['#ff9a6a', '#a8487a 0.2', '#4a2a78']),
    shape(ridge(150, 200), ['#c85a80', '#5a3088 0.4', '#2a1c60']),
    shape(ridge(214, 260), ['#8a4690', '#3a2470 0.5', '#1c1448']),
    line('M300 120h60M312 138h44M286 158h84M320 180h36', '#ffe0a0aa', 5),
  );

/** The horizon that the galleon sails along. */
export const horizon = (size: Size): Picture => {
  // Coordinates start from the centre of the drawing, so half the size gives its edges.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // The sea is painted after the sun and the islands and begins at y 2. It cuts off the sun, which
  // reaches down to 36, and hides the islands' bases at y 4. Sky and sea stretch with the size,
  // while the sun, the glitter below it and the right island keep fixed places.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#6a3a8a', '#ff9a5a 0.36', '#ffdc8a 0.5', '#ffdc8a']),
    spots('#fff4c8', [190, -4, 40]),
    shape(`M${-x} 4Q-330-22-290-10Q-262-44-236-20T-180 4Z`, '#8a4a78'),
    shape('M250 4Q276-18 300-6Q322-30 346-12L372 4Z', '#8a4a78'),
    gull(-120, -62) + gull(-92, -48) + gull(60, -70),
    shape(`M${-x} 2H${x}V${y}H${-x}Z`, ['#e8788a', '#5a4ab0 0.35', '#2a3a98']),
    line('M160 12h62M172 22h40M152 34h80', '#fff0b8aa', 4),
  );
};
