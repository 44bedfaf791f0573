/** What grows and stands on the five islands. Each thing stands on the origin, and y points down. */

import {
  ball,
  blossom,
  chip,
  flame,
  fluffy,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  gem,
  type Ink,
  line,
  oval,
  type Place,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * A soft shadow on the ground, at 20% opacity. It sits a fifth of its radius to the right and is
 * 0.3 as high as wide: shade(24) is centred at x 4.8 with radii 24 and 7.2. Things add it first,
 * so that they are painted over it.
 */
const shade = (rx: number): Ink => shape(oval(rx * 0.2, 1, rx, rx * 0.3), '#10284033');
/**
 * Strokes the same course twice, 24 wide and then 19, which leaves a dark edge of 2.5 along each
 * side.
 */
const planks = (course: string): Ink => line(course, '#7a4416', 24) + line(course, '#dca05c', 19);

/**
 * The trunk's tip lies at x = lean, so a negative lean bends the palm to the left, and crown and
 * nuts follow it. The seven leaves turn from -126 to 126 degrees in steps of 42, which leaves a
 * gap at the bottom for the trunk.
 */
const palm = (lean = 8): Ink =>
  shade(24) +
  rod(`M0 0Q${lean * 1.4}-22 ${lean}-40`, WOOD, 7) +
  times(7, i =>
    at([lean, -40, 1, -126 + i * 42], piece('M0 0Q10-13 0-29Q-10-13 0 0Z', i % 2 ? '#2fae62' : '#58d070')),
  ) +
  ball(lean - 4, -36, 4.4, '#8a4a1c') +
  ball(lean + 4, -36, 4.4, '#a8642c');

/**
 * The roof colour also goes to the folds, so their tint follows whatever roof is passed. The roof
 * is drawn last because it overlaps the top of the wall, from -20 down to -26.
 */
const hut = (roof = '#f0bc4c'): Ink =>
  shade(32) +
  piece('M-22 0V-26H22V0Z', '#d8965a', line('M-8 0V-26M8 0V-26', '#8a4a1c66', 2)) +
  piece('M-8 0V-16Q0-24 8-16V0Z', '#6a3410') +
  piece('M-34-20Q-10-46 0-58Q10-46 34-20Q0-30-34-20Z', roof, folds('M0-56V-24M-6-48L-18-22M6-48L18-22', roof, 3));

/**
 * Two of the three blossoms take the petal colour; the middle one stays cream, so the bush looks
 * mixed with a single argument.
 */
const flowers = (petal: string, leaf = '#3cb468'): Ink =>
  shade(24) +
  at([0, -11], piece(fluffy(9, 23, 13), leaf)) +
  blossom(-10, -13, 9, petal) +
  blossom(9, -18, 8, '#fff6e0') +
  blossom(13, -4, 8, petal);

/**
 * The crown comes after the trunk and hides its forked top; the fruit comes last, so that it lies
 * on the leaves.
 */
const tree = (leaf: string, fruit: string): Ink =>
  shade(28) +
  rod('M0 0V-24M0-18L9-28', WOOD, 8) +
  at([0, -44], piece(fluffy(9, 27, 23), leaf), shape(oval(-8, -9, 11, 6), '#ffffff44')) +
  ball(-12, -38, 4.5, fruit) +
  ball(9, -50, 4.5, fruit) +
  ball(12, -34, 4.5, fruit);

/**
 * Three tiers from the bottom up, each 16 higher and 0.2 smaller than the one before: they stand
 * at -8, -24 and -40 with scales 1, 0.8 and 0.6. Each overlaps the tip of the tier below, so the
 * order matters. The snow sits inside the same placement and shrinks along with its tier.
 */
const fir = (leaf: string, hasSnow = false): Ink =>
  shade(24) +
  rod('M0 0V-12', WOOD, 8) +
  times(3, i =>
    at(
      [0, -8 - i * 16, 1 - i * 0.2],
      piece('M-27 0Q-8-14 0-34Q8-14 27 0Q0 8-27 0Z', leaf),
      hasSnow ? shape('M-14-11Q-4-20 0-33Q4-20 14-11Q7-7 3-13Q-3-6-7-12Q-10-8-14-11Z', '#ffffff') : '',
    ),
  );

/**
 * The stem is drawn before the cap, which covers its upper end. Each spot is given as x, y and
 * radius.
 */
const mushroom = (cap: string): Ink =>
  shade(24) +
  piece('M-9 0Q-5-14-8-24H8Q5-14 9 0Q0 4-9 0Z', '#fff0d8') +
  piece(
    'M-27-19Q-24-48 0-49Q24-48 27-19Q0-10-27-19Z',
    cap,
    spots('#fff6ea', [-12, -33, 5], [5, -40, 6], [16, -25, 4], [-2, -22, 3]),
  );

/**
 * The little mushroom is the full drawing at 0.4, so it brings its own shadow, scaled down to a
 * radius of 9.6.
 */
const stump = (): Ink =>
  shade(24) +
  piece('M-18-18L-24 0Q0 8 24 0L18-18Z', WOOD, folds('M-8-14L-10 2M8-14L10 2', WOOD)) +
  piece(oval(0, -18, 18, 7), '#f0c890', line(oval(0, -18, 9, 3), '#a8642c', 1.6)) +
  at([19, -3, 0.4], mushroom('#ffb03c'));

/**
 * Body and head overlap between -31 and -25. The scarf runs through that band and hides the seam,
 * so it has to follow both ovals.
 */
const snowman = (): Ink =>
  shade(24) +
  piece(oval(0, -14, 20, 17), SNOW) +
  piece(oval(0, -38, 14, 13), SNOW) +
  spots('#2a2450', [-5, -41, 2], [5, -41, 2], [0, -18, 2], [0, -10, 2]) +
  chip('M0-37L12-34L0-33Z', '#ff8a2a') +
  line('M-12-28Q0-22 12-28', RED, 5) +
  piece('M-13-48H13V-52H8V-64H-8V-52H-13Z', '#5a4ad0');

/**
 * The door is drawn after the courses of blocks, because their lines run straight across the
 * doorway.
 */
const igloo = (): Ink =>
  shade(36) +
  piece(
    'M-34 0Q-34-42 0-42Q34-42 34 0Q0 8-34 0Z',
    '#d8f2ff',
    line('M-32-14H32M-26-27H26M-12-27V-41M10-27V-41M-20-14V-27M0-14V-27M20-14V-27M-26 2V-14M26 2V-14', '#7ab8e8', 2),
  ) +
  piece('M-14 4V-10Q0-26 14-10V4Q0 7-14 4Z', '#4a8cd0');

/**
 * The two side shards lean outwards by 20 and 18 degrees, and the tall middle one is painted over
 * their feet. The colour is the only thing that varies, so ice and lava islands can share the
 * drawing.
 */
const crystals = (colour: string): Ink =>
  shade(26) +
  at([-12, 0, 1, -20], chip('M-7 0V-24L0-34L7-24V0Z', colour)) +
  at([12, 0, 1, 18], chip('M-7 0V-22L0-32L7-22V0Z', colour)) +
  chip('M-9 3V-36L0-50L9-36V3Z', colour) +
  line('M-3-4V-34', '#ffffffaa', 3);

/**
 * Serves the fourth island twice, as something that grows there and as what floats around it, so a
 * change here shows in both places.
 */
const cinder = (): Ink =>
  shade(28) +
  piece(
    'M-26 0L-22-20L-6-34L14-28L27-8L24 2Q0 8-26 0Z',
    '#6a4a58',
    line('M-14-2L-8-14L2-16L8-28M2-16L14-6', '#ffa02a', 3),
  );

/**
 * One path holds the trunk and three branches, each begun with its own move. The flame at x 20
 * sits on the tip of the right branch, which ends at 18, -46; move one and the other must follow.
 */
const deadTree = (): Ink =>
  shade(20) + rod('M0 0Q-4-24 2-50M0-22L-17-40M0-30L18-46M-9-31L-10-46', '#5a3440', 6) + flame(20, -46, 0.4);

/**
 * Built upwards from the pot. The trunk ends at -24, where the lower ball of leaves, centred at
 * -32, takes over and covers its end.
 */
const topiary = (): Ink =>
  shade(22) +
  piece('M-13-14H13L9 2H-9Z', '#f0a040') +
  rod('M0-14V-24', WOOD, 5) +
  at([0, -32], piece(fluffy(9, 18, 15), '#3cb868')) +
  at([0, -53], piece(fluffy(8, 12, 11), '#4cc878')) +
  blossom(-8, -33, 7, '#ff7ab0') +
  blossom(8, -26, 7, '#ffffff');

/**
 * The jets are written for the right half and mirrored. The outer one falls to -14, just above the
 * water of the basin at -12, and the inner one ends at -38, just above the upper bowl.
 */
const fountain = (): Ink =>
  shade(34) +
  piece('M-32-12H32Q30 6 0 7Q-30 6-32-12Z', '#f4e4c8') +
  shape(oval(0, -12, 30, 8), ['#4ac8f8', '#b8f4ff']) +
  piece('M-5-12V-32H5V-12Z', '#f4e4c8') +
  piece('M-16-36H16Q12-26 0-26Q-12-26-16-36Z', GILT) +
  bothSides(line('M0-38Q8-58 18-30V-14M0-38Q5-52 10-38', '#c8f8ff', 3.4));

/**
 * The red cord follows the ruffled neck, so that it ties over it. The second gem lies beside the
 * bag on the ground.
 */
const moneyBag = (): Ink =>
  shade(26) +
  piece('M-10-28C-36-14-30 3 0 4C30 3 36-14 10-28Z', '#f4b43c') +
  piece('M-14-38Q-6-32 0-38Q6-32 14-38L9-26H-9Z', '#ffd870') +
  rod('M-10-27H10', RED, 4) +
  gem(0, -11, 7, '#ff4a6a') +
  gem(22, -1, 5, '#35c8ff');

/**
 * Only the backrest takes the colour; it comes after the cream seat and joins it along the edge
 * from -30, -3 to -14, -14.
 */
const lounger = (colour: string): Ink =>
  shade(32) + piece('M-30-3L-14-14H34L20-3Z', '#fff6e0') + piece('M-30-3L-40-26L-24-34L-14-14Z', colour);

/**
 * The canopy is filled with the colour, then a cream middle panel and two mirrored outer ones turn
 * it into stripes. The knob goes on last, over the point where the panels meet.
 */
const parasol = (colour: string): Ink =>
  shade(40) +
  rod('M0 0V-66', '#fff6e0', 5) +
  piece(
    'M-58-46Q-46-90 0-92Q46-90 58-46Q38-56 19-46Q0-56-19-46Q-38-56-58-46Z',
    colour,
    shape('M-19-42Q-18-78 0-92Q18-78 19-42Q0-56-19-42Z', '#fffbe8'),
    bothSides(shape('M58-42Q48-80 0-92Q62-104 68-42Z', '#fffbe8')),
  ) +
  spots(GILT, [0, -93, 5]);

/** A beach with parasols, and a lagoon with a jetty. */
const beach = (): Ink =>
  shape(oval(0, 14, 204, 80), '#f4cc80') +
  shape(oval(0, 9, 198, 76), '#ffeeb4') +
  shape(oval(72, 14, 114, 54), ['#2ab8dc', '#7cecec'], '#ffffff', 5) +
  line('M30 40q8-6 16 0t16 0M110-12q8-6 16 0t16 0M84 50q8-6 16 0t16 0', '#ffffffcc', 3) +
  planks('M180 6H118') +
  line('M126-4V16M140-4V16M154-4V16M168-4V16', '#7a441688', 2) +
  at(
    [58, 12],
    shape(oval(0, 0, 17, 9), RED),
    shape(oval(0, -2, 8, 3.6), '#38c4e0'),
    line('M-15-2L-9-1M9-1L15-2', '#fff', 6),
  ) +
  at([-86, 2], parasol('#35a8f0')) +
  at([-116, 24, 0.9], lounger('#35b8f0')) +
  at([-140, 50], ball(0, 0, 9, '#ffd23c'), line('M-6-6Q2 0-3 8M3-8Q6 0 7 5', RED, 2.6)) +
  at([-48, 52], parasol(RED)) +
  at([-86, 68, 0.9], lounger('#ff8ab0'));

/** A house in a mushroom, with smaller ones around it. */
const village = (): Ink =>
  at([-30, 4, 0.9], mushroom('#ffb03c')) +
  at(
    [22, 0],
    shade(50),
    piece('M-30 0Q-20-24-26-52H26Q20-24 30 0Q0 8-30 0Z', '#fff0d8'),
    piece('M-10 3V-20Q0-32 10-20V3Z', '#a8642c', spots(GILT, [5, -8, 2.4])),
    spots('#7a4416', [-18, -34, 6], [18, -34, 6]) + spots('#ffe66a', [-18, -34, 4.4], [18, -34, 4.4]),
    piece(
      'M-60-42Q-52-100 0-102Q52-100 60-42Q0-24-60-42Z',
      RED,
      spots('#fff6ea', [-30, -66, 10], [4, -84, 11], [34, -60, 9], [-4, -52, 6], [-46, -48, 5]),
    ),
  );

/**
 * Of the three lily pads the first two carry a blossom, 5 above the pad's centre: the pad at -34,
 * -10 gets one at -34, -15. The third, nearest the viewer, stays bare. Inks are strings, hence the
 * join with nothing between; a bare array would put commas into the drawing.
 */
const pond = (): Ink =>
  shape(oval(0, 4, 108, 38), '#2a8a48') +
  shape(oval(0, 0, 104, 35), ['#2a9ac0', '#7ce4dc'], '#c8f0a0', 4) +
  line('M-60 6q8-6 16 0t16 0M30 14q8-6 16 0t16 0', '#ffffffaa', 3) +
  [
    [-34, -10],
    [52, -8],
    [6, 14],
  ]
    .map(([x, y], i) => shape(oval(x, y, 15, 7), '#4cc060', '#1f7a44') + (i < 2 ? blossom(x, y - 5, 9, '#ff9ac8') : ''))
    .join('');

/** Peaks of ice. */
const peaks = (): Ink =>
  shade(120) +
  piece('M-128 2L-78-74L-30 2Z', '#8cc8f4', shape('M-78-74L-62 4H-30Z', '#5a9ce0aa')) +
  piece('M30 2L84-66L130 2Z', '#8cc8f4', shape('M84-66L94 4H130Z', '#5a9ce0aa')) +
  piece('M-76 6L-20-86L4-112L30-78L82 6Q0 16-76 6Z', '#a4dcff', shape('M4-112L20-60L10 10H90Z', '#5a9ce0aa')) +
  shape('M-33-66L4-112L42-58L28-64L18-48L6-62L-8-46L-18-62Z', '#ffffff', '#5a9ce0') +
  bothSides(shape('M62-40L80-68L100-44L88-48L80-38L72-48Z', '#ffffff'));

/**
 * The darker, slightly larger oval lies 4 lower and shows below the sheet as its thickness.
 */
const ice = (): Ink =>
  shape(oval(0, 4, 112, 40), '#8ac0e8') +
  shape(oval(0, 0, 108, 38), ['#7cc8f4', '#dcf8ff'], '#ffffff', 5) +
  line('M-70 4Q-30-24 10 6T76-6M-40 18Q0 4 44 20', '#ffffff', 3) +
  line('M-52-10l22 0M30-16l26 0', '#ffffffcc', 5);

/** A volcano, whose lava runs into a lake. */
const volcano = (): Ink =>
  shape(oval(10, 18, 178, 50), '#3a2028') +
  shape(oval(10, 14, 170, 45), ['#ff5a1c', '#ffc23c'], '#7a1c14', 4) +
  spots('#fff2a0aa', [-110, 16, 9], [120, 14, 12], [74, 36, 7], [-62, 38, 8]) +
  at([6, -152], spots('#ffffff33', [0, 0, 30], [26, -16, 24], [-24, -10, 22])) +
  piece(
    'M-128 16Q-66-20-42-128Q0-140 42-128Q66-20 128 16Q0 44-128 16Z',
    '#7a4a58',
    shape('M42-128Q66-20 128 16Q60 40 30 20Q50-40 20-130Z', '#3c203466'),
    shape('M-34-130H36Q22-96 34-62Q44-30 30 2Q24 24 12 4Q16-34 2-62Q-6-40-14-22Q-24-8-28-26Q-16-70-34-130Z', [
      '#fff08a',
      '#ff8a1c',
      '#f0401c',
    ]),
  ) +
  piece(oval(0, -129, 43, 12), '#8a4a50', shape(oval(0, -127, 34, 8), ['#fff6a0', '#ff9a1c'])) +
  flame(-10, -130, 0.9, -8, '#ff7a1c') +
  flame(16, -130, 0.7, 14, '#ff7a1c');

/**
 * The width is half the wall's width. With height 72 and width 20 the wall runs from -20 to 20,
 * the eaves stand out 6 further, the roof rises from -68 to -124 and the flagpole ends at -140.
 * The band's path writes its own minus sign before the height, so height must not be negative.
 */
const turret = (x: number, height: number, width: number, roof: string): Ink =>
  at(
    [x, 0],
    piece(
      `M${-width} 4V${-height}H${width}V4Z`,
      '#fff0cc',
      line(`M${-width}-${height * 0.5}H${width}`, '#d8a85a66', 3),
    ),
    piece(`M${-width - 6} ${-height + 4}L0 ${-height - width * 2.6}L${width + 6} ${-height + 4}Z`, roof),
    piece(`M-5 ${-height * 0.62}V${-height * 0.8}Q0 ${-height * 0.9} 5 ${-height * 0.8}V${-height * 0.62}Z`, '#5a3ca8'),
    line(`M0 ${-height - width * 2.6}v-16`, '#8a4504', 3),
    chip(`M1 ${-height - width * 2.6 - 16}l17 6l-17 6Z`, '#ff4a6a'),
  );

/** The golden palace with its avenue. */
const palace = (): Ink =>
  line('M0 10V86', '#e8a83c', 56) +
  line('M0 10V86', '#fff0b8', 46) +
  shape(oval(0, 12, 170, 34), '#e8a83c') +
  shape(oval(0, 8, 164, 31), '#fff0b8') +
  turret(-96, 72, 20, '#a060e8') +
  turret(96, 72, 20, '#a060e8') +
  piece('M-98 6V-48H98V6Q0 16-98 6Z', '#ffe0a0') +
  times(9, i => gilded(`M${-94 + i * 21}-48V-60H${-82 + i * 21}V-48Z`)) +
  turret(-46, 100, 18, '#f0508a') +
  turret(46, 100, 18, '#f0508a') +
  piece('M-34 8V-92H34V8Z', '#fff4d8') +
  gilded(
    'M-44-88Q-40-130 0-146Q40-130 44-88Q0-78-44-88Z',
    folds('M0-144V-84M-8-138Q-26-112-24-86M8-138Q26-112 24-86', GILT, 3),
  ) +
  gem(0, -150, 8, '#ff4a6a') +
  piece('M-18 9V-30Q0-54 18-30V9Z', '#a8642c', line('M0-44V9', '#5a2a08', 2.6)) +
  gem(0, -66, 9, '#35c8ff');

/**
 * Has a pale patch of foam under the hull instead of a shadow. Only the right sail takes the
 * colour; the left one stays cream.
 */
const boat = (sail: string): Ink =>
  shape(oval(0, 6, 40, 9), '#ffffff66') +
  rod('M0-8V-54', WOOD, 4) +
  piece('M4-52Q36-30 32-12H4Z', sail) +
  piece('M-4-44Q-24-26-24-12H-4Z', '#fff6e0') +
  piece('M-34-8H36L24 8H-22Z', WOOD, line('M-32-4H34', GILT, 4));

const lily = (): Ink => shape(oval(0, 0, 30, 13), '#4cc060', '#1a6a44') + blossom(2, -9, 17, '#ff9ad0');

/**
 * The blue shape lies about 6 lower than the pale top and shows as the side of the ice.
 */
const floe = (): Ink =>
  shape('M-36 2L-20-12L10-14L36-2L26 14L-14 16Z', '#5aa4dc') + chip('M-36-4L-20-18L10-20L36-8L26 6L-14 8Z', '#e4f8ff');

/**
 * Half-transparent puffs go first and lower down, so they show as a soft underside beneath the
 * nearly opaque ones.
 */
const cloud = (): Ink =>
  spots('#ffffff88', [-20, 8, 16], [0, 10, 18], [22, 8, 15]) +
  spots('#ffffffee', [-18, 0, 15], [4, -8, 20], [24, 2, 14]);

/** Something large, and how much room it needs to the sides, above its foot and below. */
interface Sight {
  /**
   * A finished drawing, with its foot or centre near its own origin.
   */
  ink: Ink;
  /**
   * Where that origin goes, with an optional scale as the third number.
   */
  at: Place;
  /**
   * Measured after scaling, from the point in at: the beach's widest oval reaches 204, which at
   * 1.26 makes 257, and 262 is reserved. Changing a scale therefore means changing this too. One
   * number covers both sides, so a lopsided sight needs its longer side here.
   */
  reach: [side: number, up: number, down: number];
}

/**
 * SCENERY calls the drawing functions while the module loads, so its entries hold finished strings
 * that are shared by everyone who reads them.
 */
export interface Scenery {
  /** In the order in which they are drawn. The last is the island's landmark. */
  sights: Sight[];
  /**
   * The number of entries differs between islands, five or six, and the same drawing may occur
   * twice, so readers must go by the array's length.
   */
  growth: Ink[];
  /**
   * A single drawing for each island, also around its own origin.
   */
  afloat: Ink;
}

/** By level. */
export const SCENERY: readonly Scenery[] = [
  {
    sights: [{ ink: beach(), at: [-50, 24, 1.26], reach: [262, 112, 106] }],
    growth: [palm(), flowers('#ff6a9a'), palm(-9), hut(), palm(12), flowers('#ffb03c')],
    afloat: boat('#ff6a5a'),
  },
  {
    sights: [
      { ink: pond(), at: [-46, 52, 1.15], reach: [150, 60, 40] },
      { ink: village(), at: [226, 12, 1.1], reach: [90, 130, 20] },
    ],
    growth: [
      tree('#52c456', '#ff5a4a'),
      mushroom('#b06af0'),
      fir('#2a9a5c'),
      stump(),
      mushroom(RED),
      flowers('#ffd23c'),
    ],
    afloat: lily(),
  },
  {
    sights: [
      { ink: ice(), at: [40, 92], reach: [140, 56, 40] },
      { ink: peaks(), at: [-180, -16, 1.12], reach: [166, 150, 20] },
    ],
    growth: [fir('#3a9ab0', true), igloo(), fir('#2f86a8', true), crystals('#7ad8ff'), snowman()],
    afloat: floe(),
  },
  {
    sights: [{ ink: volcano(), at: [-58, 52, 1.14], reach: [220, 200, 56] }],
    growth: [cinder(), deadTree(), crystals('#ff6a4a'), cinder(), crystals('#c87aff')],
    afloat: cinder(),
  },
  {
    sights: [{ ink: palace(), at: [-29, 72, 1.18], reach: [214, 220, 30] }],
    growth: [topiary(), tree('#ff9ac8', '#ffffff'), fountain(), topiary(), moneyBag(), tree('#ffb8dc', '#ffe66a')],
    afloat: cloud(),
  },
];
