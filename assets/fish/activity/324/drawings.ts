/** A bat brings good luck: the word for it sounds like that for blessing. Five of them live behind a red gate in the snow. */

import { adjust, alpha, emoji, layers, type Picture, plate, type Size } from '@game/assets/art';
import { chest } from '@game/assets/art/props/chest';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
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
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { cloud, person, robe } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
  skinOf,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Used for the ears and the head as well as for the figure's skin, so that they join without a
 * seam.
 */
const FUR = '#b8443c';
const MEMBRANE = '#f0603c';
/**
 * The sky of the gate from top to bottom; the number after a colour is the place of its stop.
 */
const DUSK = ['#123a6a', '#2a7a9c 0.55', '#8ad0d0'];

// The lucky bat

const batWing = (): Ink =>
  piece(
    'M18 10C40-46 84-84 142-92C132-72 134-58 142-44C124-46 114-36 114-18C98-26 84-18 80 0C66-8 54 0 50 18C38 14 26 18 18 30Z',
    MEMBRANE,
    folds('M142-92Q84-60 22 12M142-44Q90-34 22 14M114-18Q70-12 22 18M80 0Q50 2 22 22', '#7a1818', 3),
  );

/**
 * One ear only, on the side of positive x; bat() passes it through bothSides for the pair.
 */
const ear = (): Ink =>
  at(
    [34, -34, 1, 24],
    piece('M-18 6C-26-34-8-62 6-72C20-56 28-24 18 8Z', FUR),
    shape('M-9 2C-13-26-2-44 6-52C14-40 17-18 10 4Z', '#ff9a8a'),
  );

/**
 * Painted in order: the brim, the cap over its upper edge, then the ball on top. Up is negative y
 * here, so the ball at -70 is the highest part.
 */
const luckyHat = (): Ink =>
  gilded('M-34-36Q0-52 34-36L30-26Q0-40-30-26Z') +
  piece('M-28-40C-30-74 30-74 28-40Q0-50-28-40Z', RED, written('福', 0, -54, 20, '#ffe680')) +
  ball(0, -70, 6, GILT);

/** Upside down, as it is hung on doors: then the blessing has arrived. */
const scroll = (): Ink =>
  rod('M0 36V-66', '#a8642c', 5) +
  piece('M-24-74H24V-14L0 2L-24-14Z', RED, line('M-19-68H19V-18L0-5L-19-18Z', GILT, 3)) +
  at([0, -44, 1, 180], written('福', 0, 0, 32, '#ffe680'));

/**
 * The head is listed from back to front. The ears come first so that the skull covers their roots,
 * and the hat comes last so that it lies over the brow. The wings belong to the back, behind the
 * body.
 */
export const bat = (): Figure =>
  person({
    outfit: robe('#e8303c', GILT, '#2a8a7c', spots('#ffd65a', [-26, 66, 5], [28, 70, 5], [0, 80, 5])),
    skin: FUR,
    girth: 1.14,
    head: [
      bothSides(ear()),
      piece('M0-44C40-44 60-22 58 6C56 32 30 44 0 44C-30 44-56 32-58 6C-60-22-40-44 0-44Z', FUR),
      shape('M0 4C22-4 44 6 42 22C36 38 18 41 0 41C-18 41-36 38-42 22C-44 6-22-4 0 4Z', '#ffd8b8'),
      at([0, -4], eyes({ eyes: 'bright', iris: '#c87a1c', brows: '#5a1818' }, 24)),
      cheeks(40, 18),
      piece('M-9 8H9Q8 18 0 18Q-8 18-9 8Z', '#5a2028'),
      at([0, 26], mouth('fangs')),
      luckyHat(),
    ],
    holds: scroll(),
    back: [at([0, 10], bothSides(batWing()))],
    standsOn: cloud('#fff0d8'),
  });

/** The five bats about a blessing, as on old plates. */
const smallBat = (colour: string): Ink =>
  chip(
    'M0-8C4-14 8-14 9-8C18-20 32-20 40-10C32-10 28-4 29 2C22-3 16 0 14 7C8 3 4 6 0 14C-4 6-8 3-14 7C-16 0-22-3-29 2C-28-4-32-10-40-10C-32-20-18-20-9-8C-8-14-4-14 0-8Z',
    colour,
  );

/**
 * Centred on the origin, so callers place and tilt it with at(). The default pale gold suits red
 * grounds; golden ones pass a dark red instead.
 */
const blessing = (size: number, colour = '#ffe680'): Ink => written('福', 0, 0, size, colour);

/**
 * Five bats stand on a circle of radius 26. At scale 0.36 a bat is about 29 wide and neighbours
 * are about 31 apart, so a larger scale makes the wings touch.
 */
export const token = (): Picture =>
  drawing(
    [96, 96],
    gilded(oval(0, 0, 45)),
    piece(oval(0, 0, 37), RED, around(5, at([0, -26], at([0, 0, 0.36], smallBat(GILT))))),
    blessing(36),
    glints([26, -28, 8]),
  );

/**
 * The card and its character are tilted by the same 10 degrees; changing one alone would set the
 * writing askew.
 */
export const blessingCard = (): Picture =>
  drawing(
    [96, 96],
    at([0, 0, 1, 10], piece('M-26-40H26V30L0 42L-26 30Z', RED, line('M-20-34H20V26L0 35L-20 26Z', GILT, 3))),
    at([0, -4, 1, 10], blessing(36)),
    glints([28, -32, 9]),
  );

/**
 * The two characters stand 31 apart at a size of 30, so they nearly fill the sheet without
 * touching.
 */
export const newBoard = (): Picture =>
  drawing(
    [96, 96],
    at([0, 0, 1, -8], piece('M-24-42H24V42H-24Z', '#ffe08a', line('M-18-36H18V36H-18Z', '#d8342c', 2.6))),
    at([0, 0, 1, -8], written('换', 0, -14, 30, '#d8342c'), written('福', 0, 17, 30, '#d8342c')),
    glints([26, -34, 8]),
  );

// The cards of the board

const SIZE: Size = [88, 98];
/**
 * The first outline has a flat foot, the second runs down to a point. Their index becomes the
 * picture's number in each set of cards.
 */
const OUTLINES = [
  'M-34-46H34Q41-46 41-39V39Q41 46 34 46H-34Q-41 46-41 39V-39Q-41-46-34-46Z',
  'M-34-46H34Q41-46 41-39V26Q41 31 37 33L4 46Q0 48-4 46L-37 33Q-41 31-41 26V-39Q-41-46-34-46Z',
];

/**
 * The lattice is a square turned onto its corner. Its half diagonal is 20 * 1.414 * 0.86, about
 * 24, so from y -4 the lower corner reaches 20, which is where the tassel starts.
 */
const knot = (): Ink =>
  at([0, -4, 0.86, 45], line('M-20-20H20V20H-20ZM-20-7H20M-20 7H20M-7-20V20M7-20V20', '#d8342c', 4.4)) +
  line('M0 20V30M-4 30V38M4 30V38', '#d8342c', 3.4);

/**
 * The rim is the card's own outline at 0.88, which puts it about 5 inside the edge whatever the
 * shape. Marks are painted last, over the rim.
 */
const card = (outline: string, colour: string, rim: string, ...marks: Ink[]): Picture =>
  drawing(SIZE, piece(outline, colour), at([0, 0, 0.88], line(outline, rim, 3)), ...marks);

/**
 * All three sets map the same outlines, so a card keeps its shape at a given index when its
 * picture changes from closed to opened or blessed.
 */
export const cards = {
  closed: OUTLINES.map(outline => card(outline, '#ffc83c', '#fff0a8', knot())),
  opened: OUTLINES.map(outline => card(outline, '#fff2d0', '#f0b03c')),
  blessed: OUTLINES.map(outline => card(outline, '#e8303c', '#ffd65a')),
};

/** Golden, on its point: the sign on an open card, and the one that flies. */
export const sign = (): Picture =>
  drawing([72, 72], at([0, 0, 1, 45], gilded('M-22-22H22V22H-22Z')), blessing(30, '#c8202c'));

/** What the cards hold. */
export const gifts = (): Picture => chest(skinOf('#e8303c'), 2);

/**
 * The place in this list is the number of the medal, in the waiting set and in the found one
 * alike.
 */
const STAGE_SIGNS = ['寿', '富', '康', '德', '福'];

/**
 * The face of radius 19 on a disc of radius 24 leaves a ring 5 wide.
 */
const medal = (text: string, rim: string, ground: string, ink: string): Picture =>
  drawing([52, 52], piece(oval(0, 0, 24), rim), piece(oval(0, 0, 19), ground), written(text, 0, 0, 24, ink));

export const waitingMedals = STAGE_SIGNS.map(text => medal(text, '#b8907a', '#7a4a48', '#e8cdb8'));
export const foundMedals = STAGE_SIGNS.map(text => medal(text, GILT, RED, '#fff0a8'));

/** Across the upper left corner of a button. */
export const ribbon = (): Picture => drawing([70, 70], piece('M-34 34L34-34H-2L-34-2Z', RED));

// The levels of the great prize

const copper = (): Ink =>
  times(3, i => {
    // The circle takes two half arcs because a single arc cannot end where it starts. The small
    // square is a second contour of the same path.
    const coin = 'M-20 0a20 20 0 1 0 40 0a20 20 0 1 0-40 0M-6-6V6H6V-6Z';
    // Gives a pyramid: coins 0 and 2 lie at [-20, 20] and [20, 20], where they just touch, and
    // coin 1 at [0, -10] above them.
    return at([-20 + i * 20, 14 - Math.abs(i - 1) * -6 - (i === 1 ? 24 : 0)], piece(coin, '#e08a4a'));
  });

/**
 * The colour is left to the caller: the second level uses it silvery, goldPile() in gold. The
 * highlight is half transparent and so takes on either.
 */
const ingot = (colour: string): Ink =>
  piece('M-44-10C-30-2-18-4-16-10C-10-30 10-30 16-10C18-4 30-2 44-10C42 14 30 26 0 26S-42 14-44-10Z', colour) +
  shape(oval(0, -12, 15, 6), '#ffffff88');

/**
 * The upper ingot is painted last, so it rests in front of the two that lean apart below it.
 */
const goldPile = (): Ink =>
  at([-20, 14, 0.7, -6], ingot(GILT)) + at([22, 14, 0.7, 6], ingot(GILT)) + at([0, -12, 0.8], ingot(GILT));

/**
 * Coins and gems are painted before the bowl, whose body and rim then hide their lower parts, so
 * that they seem to lie in it.
 */
const bowl = (): Ink =>
  spots('#ffc21a', [-26, -14, 11], [-8, -22, 12], [12, -24, 12], [28, -12, 11]) +
  gem(-18, -26, 8, '#35c8ff') +
  gem(4, -34, 9, '#ff3d8e') +
  gem(22, -26, 8, '#5fe06a') +
  piece('M-44-10H44C44 22 26 32 14 34H-14C-26 32-44 22-44-10Z', '#2aa88a', line('M-42 0H42', GILT, 6)) +
  gilded('M-48-14H48V-6H-48ZM-18 32H18V40H-18Z');

/**
 * The rays run from 46 down to 26 from the middle. The golden disc of radius 31 covers their feet,
 * so 15 of each shows; the pink disc of 25 leaves a golden rim of 6.
 */
const luckyStar = (): Ink =>
  around(8, chip('M0-46L7-26H-7Z', '#ffe680')) +
  gilded(oval(0, 0, 31)) +
  piece(oval(0, 0, 25), '#ff5aa8') +
  at([0, 0, 0.58], smallBat('#fff0a8'));

/**
 * What sets one level apart; the painters below take a level and read from it just the fields they
 * need.
 */
interface Level {
  name: string;
  colour: string;
  /**
   * Strokes rather than a finished picture, centred on the origin, so that the icon, the card and
   * the box can each draw them at their own scale.
   */
  emblem: Ink;
  /**
   * Passed to chest() by levelBox; the levels use 1 to 3.
   */
  riches: number;
  /** Where the plate hangs on which the view writes the amount. */
  plateY: number;
}

/**
 * The order gives the levels their numbers in the picture names. The emblems are drawn while the
 * module loads, so the functions they call must stand above this list.
 */
export const LEVELS: readonly Level[] = [
  { name: '小奖', colour: '#5ac86a', emblem: copper(), riches: 1, plateY: -186 },
  { name: '中奖', colour: '#3a9cf0', emblem: ingot('#dfe8f8'), riches: 1, plateY: -198 },
  { name: '大奖', colour: '#9a5af0', emblem: goldPile(), riches: 2, plateY: -203 },
  { name: '巨奖', colour: '#f0542c', emblem: bowl(), riches: 3, plateY: -202 },
  { name: '幸运奖', colour: '#ff7ac0', emblem: luckyStar(), riches: 3, plateY: -186 },
];

/**
 * Shared by the level cards and the hidden one, so that the outline stays the same when one
 * replaces the other. It is 148 wide and leaves 2 free on each side of the 152 picture.
 */
const LARGE_CARD = 'M-62-74H62Q74-74 74-62V62Q74 74 62 74H-62Q-74 74-74 62V-62Q-74-74-62-74Z';

/**
 * With paint-order set to stroke, the dark outline is painted before the white fill, so its width
 * of 5 does not eat into the thin strokes of the name. The group hands these attributes down to
 * the writing inside.
 */
export const levelCard = ({ name, colour, emblem }: Level): Picture =>
  drawing(
    [152, 152],
    piece(LARGE_CARD, colour, shape(oval(0, -14, 58, 50), '#ffffff55')),
    at([0, 0, 0.92], line(LARGE_CARD, '#fff4c0', 3)),
    at([0, -12, 1.12], emblem),
    `<g paint-order="stroke" stroke="#4a1030" stroke-width="5">${written(name, 0, 53, 27, '#ffffff')}</g>`,
  );

/**
 * Eight bats of width 40 stand about 41 apart on a circle of radius 54. Their lower tips reach in
 * to 47, just clear of the golden diamond, whose corners lie at 22 * 1.5 * 1.414, about 46.7.
 */
export const hiddenCard = (): Picture =>
  drawing(
    [152, 152],
    piece(LARGE_CARD, '#c81e34', around(8, at([0, -54], at([0, 0, 0.5], smallBat('#e8504c'))))),
    at([0, 0, 0.92], line(LARGE_CARD, '#ffd65a', 4)),
    at([0, 0, 1.5, 45], gilded('M-22-22H22V22H-22Z')),
    blessing(46, '#c8202c'),
  );

/**
 * At half scale the widest emblem, the bowl of 96, becomes 48 and fits the disc of 56.
 */
export const levelIcon = ({ colour, emblem }: Level): Picture =>
  drawing([60, 60], piece(oval(0, 0, 28), colour), at([0, 0, 0.5], emblem));

/**
 * The coin sits near the left end, from -196 to -136, and the rest of the plate stays free.
 */
const amountPlate = (rim: string): Picture =>
  layers(
    plate(
      [430, 84],
      { top: '#4a1040', bottom: '#260822', rim, edge: '#16040f', ink: '#ffffff' },
      { corner: 36, rim: 4 },
    ),
    adjust(emoji('coin', 60), { at: [-166, 1] }),
  );

/**
 * The plate comes first, then the chest, then the emblem. The emblem gets a square of 110, which
 * has room for the bowl's 96, before it is enlarged by 1.25. The level's colour goes to both the
 * plate's rim and the chest.
 */
export const levelBox = ({ colour, emblem, riches, plateY }: Level): Picture =>
  layers(
    adjust(amountPlate(colour), { at: [0, plateY] }),
    adjust(chest(skinOf(colour), riches), { scale: 1.9, at: [0, -40] }),
    adjust(drawing([110, 110], emblem), { scale: 1.25, at: [0, 84], shadow: 4 }),
  );

/** The launcher of a level's rockets. */
export const launcher = ({ colour }: Level): Picture =>
  drawing(
    [64, 64],
    at(
      [0, 3, 0.95],
      piece('M-22-22H22V28H-22Z', colour, line('M-22-8H22M-22 14H22', '#fff0a8', 5)),
      rod('M0-22Q4-30 12-30', '#fff0c8', 3),
      spots('#ffd21a', [13, -30, 4]),
    ),
  );

/** Half of the curtain; it is stretched to twice this size. */
export const curtain = (): Picture =>
  drawing(
    [360, 340],
    shape('M-180-170H180V170H-180Z', '#b0182c'),
    times(9, i =>
      shape(`M${-180 + i * 40}-170h40V170h-40Z`, { across: ['#70081c', '#d82c3c 0.35', '#f04a4c 0.5', '#8a0c20'] }),
    ),
    line('M-180 150H180', GILT, 12),
    times(18, i => line(`M${-170 + i * 20} 156V170`, GILT, 6)),
  );

// The grounds

const lantern = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0-110V-44', '#7a3a18', 4),
    shape(oval(0, 0, 84, 74), { radial: ['#ffd27a88', '#ffb04a00'] }),
    piece(oval(0, 0, 48, 40), '#f03838', folds('M-24-36Q-40 0-24 36M0-40V40M24-36Q40 0 24 36', '#a01020', 3)),
    gilded('M-20-46H20V-36H-20ZM-20 36H20V46H-20Z'),
    blessing(40),
    line('M-8 46V80M0 46V88M8 46V80', '#ffc21a', 4),
  );

/**
 * The width is half of the span: the gate's 410 gives a roof 820 wide. Distances across scale with
 * it while the heights stay fixed, and the snow is a second shape that rises 8 above the ridge.
 */
const roof = (x: number, y: number, width: number): Ink =>
  at(
    [x, y],
    piece(
      `M${-width}-4Q${-width * 0.7}-16 ${-width * 0.56}-56H${width * 0.56}Q${width * 0.7}-16 ${width}-4L${width - 10} 18H${10 - width}Z`,
      '#2a5a78',
    ),
    shape(
      `M${-width * 0.8}-22Q${-width * 0.62}-34 ${-width * 0.56}-64H${width * 0.56}Q${width * 0.62}-34 ${width * 0.8}-22Q${width * 0.6}-10 ${width * 0.4}-24T0-20T${-width * 0.4}-24T${-width * 0.8}-22Z`,
      ['#ffffff', '#cfeaf6'],
    ),
  );

/** A gate in the snow at dusk. The board hangs before its doors. */
export function gate([width, height]: Size): Picture {
  // Scatters by remainders instead of random numbers, so the picture is the same each time it is
  // drawn. Flake 1 gets x 397 - 690 = -293, y 241 - 310 = -69 and radius 3; radii run from 2 to 5.
  const flake = (i: number): [number, number, number] => [
    ((i * 397) % 1380) - 690,
    ((i * 241) % 601) - 310,
    2 + (i % 4),
  ];
  // Painted from back to front: sky, light, hills, wall, doors, roof, snow, lanterns, and the
  // flakes over all of it. The sky and the snow reach 700 to each side and 320 down, so a size
  // beyond 1400 by 640 would show bare edges.
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', DUSK),
    shape(oval(-470, -190, 70), { radial: ['#fffbe0', '#ffe9a0 0.6', '#ffe9a000'] }),
    shape('M-700 60Q-560-60-420 20T-140 10T180 20T460-10T700 50V320H-700Z', '#5a9cb8'),
    shape('M-390-220H260V250H-390Z', ['#a81c30', '#7a1024']),
    times(2, i => shape(`M${-375 + i * 316}-200h304V250h-304Z`, ['#d8343c', '#a01a2c'], '#5a0c1c', 5)),
    times(12, i => ball(-350 + (i % 6) * 110, i < 6 ? -170 : 226, 9, GILT)),
    roof(-65, -236, 410),
    shape('M-700 236Q-500 190-320 226T60 222T380 226T700 200V320H-700Z', ['#ffffff', '#b8e0f0']),
    lantern(-640, -130, 0.8),
    lantern(430, -150, 0.8),
    lantern(640, -90, 0.95),
    spots(alpha('#ffffff', 0.75), ...Array.from({ length: 70 }, (_, i) => flake(i))),
  );
}

/** The night sky of the fireworks; it is stretched to twice this size. */
export const night = (): Picture =>
  drawing(
    [693, 320],
    shape('M-350-160H350V160H-350Z', ['#1a0c48', '#4a1a70 0.6', '#a83a6a']),
    spots(
      '#ffffffaa',
      ...Array.from({ length: 60 }, (_, i): [number, number, number] => [
        ((i * 397) % 691) - 345,
        ((i * 149) % 229) - 155,
        0.6 + (i % 3) * 0.5,
      ]),
    ),
    shape(
      'M-350 120L-290 90L-240 118L-170 84L-100 120L-30 96L40 122L110 86L180 118L250 92L350 124V160H-350Z',
      '#2a0c3c',
    ),
    shape('M-350 146Q-200 132 0 146T350 140V160H-350Z', alpha(SNOW, 0.25)),
  );
