/** A lotus river on the night of the lanterns: its hostess, a jellyfish that glows like one, and what she serves. */

import { adjust, lettering, type Picture, type Size } from '@game/assets/art';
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
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import {
  around,
  ball,
  chip,
  darker,
  GILT,
  gilded,
  JADE,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { heap } from '../kit/place';

/**
 * Shared by the pads under floating lotuses, the brighter pond leaves and the leaf on which
 * fillings are served.
 */
const LEAF = '#2c9a6a';
const PETAL = '#ff8ab8';
/**
 * Tail and top fin of the fish lantern.
 */
const FLAME = '#ff8a3c';

/**
 * The foot lies near the origin and the tip at y -54, with y growing downwards. Turning a petal
 * about the origin therefore fans it out from its foot, which is how lotus places its petals at 34
 * and 62 degrees to either side.
 */
const petal = (colour: string): Ink => chip('M0 6C-20-8-18-38 0-54C18-38 20-8 0 6Z', colour);

/** A lotus with a light in it, seen from the side. */
const lotus = (colour: string): Ink =>
  shape(oval(0, -14, 44, 36), '#fff2a055') +
  at([0, 0, 1, -62], petal(colour)) +
  at([0, 0, 1, 62], petal(colour)) +
  at([0, 0, 1.05, -34], petal(colour)) +
  at([0, 0, 1.05, 34], petal(colour)) +
  shape('M0-48Q15-28 8-10H-8Q-15-28 0-48Z', ['#fffbe0', '#ffd84a', '#ff9a2c']) +
  at([-9, 2, 0.8, -16], petal(paler(colour, 0.3))) +
  at([9, 2, 0.8, 16], petal(paler(colour, 0.3)));

/**
 * Painted from back to front. The glow reaches 58 to each side and the pad only 42, so a rim of
 * light shows around it; drawn later, the glow would tint the pad as well.
 */
const floating = (x: number, y: number, scale: number, colour = PETAL): Ink =>
  at(
    [x, y, scale],
    shape(oval(0, 6, 58, 12), '#ffd88a55'),
    solid(oval(0, 4, 42, 9), [paler(LEAF), LEAF], darker(LEAF, 0.5)),
    lotus(colour),
  );

/**
 * A lotus stands mostly above its origin, so it is moved down by 26. Its glow then ends at 22 + 26
 * = 48, exactly the lower edge of a picture 96 high, and a larger shift would cut it off.
 */
export const token = (): Picture => drawing([130, 96], at([0, 26], lotus(PETAL)));

/**
 * The given point is the knot; the threads hang below it, the middle one 4 longer than the others.
 */
const tassel = (x: number, y: number, colour = RED): Ink =>
  at([x, y], ball(0, 0, 5, GILT), line('M-5 6V32M0 6V36M5 6V32', colour, 3.4));

/** She holds a riddle, and a lotus to light it. */
export function hostess(): Picture {
  // Only back, belly and edge are set here; the flank used below for the body and arms comes from
  // skinOf.
  const skin = skinOf('#ff9a5c', { back: '#f0603c', belly: '#ffe2a0', edge: '#7a2014' });
  // Two joined curves, the second mirroring the bend of the first, which makes an S. The end lies
  // sway / 2 to the side and 120 below the start: the ribbon at -58 with sway -22 ends at x -69, y
  // 164. A negative sway leans left.
  const ribbon = (x: number, colour: string, sway: number) =>
    rod(`M${x} 44q${sway} 34 0 62t${sway / 2} 58`, colour, 13);
  // Later inks cover earlier ones, so ribbons and tassels come before the body and seem to hang
  // from under it. Each arm comes before what it holds, which hides the end of the arm. The
  // riddle's paper and its character repeat the same position and tilt, [-108, 96, 1, -8], and
  // have to be moved together.
  return drawing(
    [336, 390],
    spots('#ffe08a33', [0, -40, 146], [0, -40, 122]),
    ribbon(-58, '#ffb0c8', -22) + ribbon(58, '#ffb0c8', 22) + ribbon(-22, '#ffd88a', -14) + ribbon(22, '#ffd88a', 14),
    ribbon(0, '#ff8a6a', 10),
    tassel(-40, 96) + tassel(40, 96),
    solid(
      'M-112 8C-128-84-66-136 0-136C66-136 128-84 112 8Q96 42 76 20Q58 50 38 24Q20 52 0 26Q-20 52-38 24Q-58 50-76 20Q-96 42-112 8Z',
      [skin.belly, `${skin.flank} 0.5`, skin.back],
      skin.edge,
      line('M0-136V30M0-136Q-62-90-58 34M0-136Q62-90 58 34', '#fff0b066', 5),
      spots('#ffffff55', [-66, -74, 16], [-84, -44, 8]),
    ),
    gilded('M-42-128Q0-152 42-128L34-112Q0-130-34-112Z'),
    rod('M0-138V-156', GILT, 6) + at([0, -158, 0.5], lotus(PETAL)),
    eye(-36, -34, 17, '#fff', -0.1) + eye(36, -34, 17),
    bothSides(shape(oval(62, -8, 14, 8), '#ff5a6a77'), line('M24-60Q36-68 48-60', skin.edge, 4)),
    shape('M-15-12Q0-6 15-12Q12 12 0 12Q-12 12-15-12Z', ['#a01c2c', '#ff7a7a'], skin.edge, 2.6),
    rod('M92 20Q132 24 120-14', skin.flank, 15),
    at([120, -22, 0.74, 8], lotus(PETAL)),
    rod('M-92 20Q-126 44-112 62', skin.flank, 15),
    at([-108, 96, 1, -8], piece('M-26-46H26V46H-26Z', '#fff0c8', line('M-18-38H18V38H-18Z', RED, 3))),
    at([-108, 96, 1, -8], written('谜', 0, 0, 36, RED)),
  );
}

/**
 * A leaf every 22 units, turned left and right by turns. A length of 250 gives 11 leaves, the last
 * at y -92, just above the end of the stem at -80. The stem starts at a fixed y of -330, whatever
 * the picture's size.
 */
const willow = (x: number, length: number): Ink =>
  line(`M${x}-330q${length / 9} ${length / 2} 0 ${length}`, '#0c4a44', 4) +
  times(Math.floor(length / 22), i =>
    at([x + 5, -312 + i * 22, 1, i % 2 ? 38 : -38], shape('M0 0Q8 12 0 26Q-8 12 0 0Z', '#1a7a60')),
  );

/**
 * The floor is at y 0, so the given point is where the posts stand, at x -66, -22, 22 and 66. The
 * building is painted upwards from there, so the upper roof overlaps the lower one. At scale 1.15
 * and y 30, the ball on top reaches about y -178.
 */
const pavilion = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    times(4, i => rod(`M${-66 + i * 44} 0V-82`, '#8a3424', 9)),
    shape('M-62-6V-78H62V-6Z', ['#ffe9a066', '#ffb84a88']),
    piece('M-112-74Q-70-92-44-124H44Q70-92 112-74Q50-64 0-64T-112-74Z', '#1c5a66'),
    piece('M-66-122Q-36-140-14-166H14Q36-140 66-122Q30-114 0-114T-66-122Z', '#1c5a66'),
    ball(0, -172, 9, GILT),
  );

/** The river, with the moon in it and a bridge over it. */
export function river(size: Size): Picture {
  // The origin is the middle of the picture, so these halves are its edges. Sky and far bank
  // stretch with the size, while moon, bridge, pavilions and lotuses keep fixed places and would
  // not follow a very different one.
  const [x, y] = [size[0] / 2, size[1] / 2];
  // Stars and ripples are scattered by remainders, not by chance, so the picture is the same each
  // time. The bridge's posts follow its arch through a cosine: the middle one (i = 4) stands at y
  // -62, the outer ones at about -18. On both sides the third willow strand is the longest; on the
  // left it measures 250, and the seventh only 74.
  return drawing(
    size,
    shape(`M${-x} ${-y}H${x}V${y}H${-x}Z`, ['#04303c', '#0a5a5e 0.3', '#2a9a84 0.5', '#0c5c66 0.56', '#052c3c']),
    times(34, i => spots('#fff8d0', [((i * 389) % size[0]) - x, ((i * 89) % 260) - y, 1.4 + (i % 3) * 0.7])),
    spots('#fff0b02a', [250, -190, 130], [250, -190, 100]),
    shape(oval(250, -190, 76), ['#fffdf0', '#ffe9a8']),
    shape(`M${-x} 20Q-480-70-300-6T60-20T420-30T${x} 10V60H${-x}Z`, ['#0a4c50', '#063840']),
    pavilion(-500, 30, 1.05) + pavilion(520, 30, 1.15),
    shape(oval(250, 180, 70, 14), '#ffeeb044') + line('M190 206h120M206 156h90M214 232h70', '#ffeeb055', 5),
    piece(
      'M-330 44Q0-150 330 44H258Q230-14 150-14Q92-14 74 44H-74Q-92-14-150-14Q-230-14-258 44Z',
      '#d8a878',
      line('M-300 34Q0-128 300 34', '#fff0d088', 5),
    ),
    times(9, i =>
      rod(`M${-240 + i * 60} ${-12 - 50 * Math.cos((i - 4) * 0.36)}v-24`, i % 2 ? '#c87848' : '#a85434', 9),
    ),
    times(16, i => line(`M${-660 + i * 86} ${76 + ((i * 61) % 230)}h${40 + (i % 3) * 20}`, '#8ae0c844', 4)),
    floating(-470, 130, 0.8) + floating(-250, 84, 0.5, '#ffb45c') + floating(110, 96, 0.5) + floating(430, 110, 0.7),
    floating(-600, 250, 1.2, '#ffb45c') + floating(-150, 262, 1) + floating(320, 268, 1.1, '#ffb45c'),
    floating(610, 240, 1.2),
    times(7, i => willow(-680 + i * 26, 250 - Math.abs(i - 2) * 44) + willow(690 - i * 26, 230 - Math.abs(i - 2) * 40)),
  );
}

/**
 * The outline goes from the centre to the rim, the long way round, and back, which leaves the
 * notch of a lotus leaf at the top. The arc's first flag picks the long way; with 0 only the
 * sliver across the notch would remain. The veins start at the centre, where the notch ends.
 */
const lotusLeaf = (colour: string): Ink =>
  solid(
    'M0 0L20-29A44 34 0 1 1-6-34Z',
    [paler(colour, 0.35), colour, darker(colour, 0.3)],
    darker(colour, 0.6),
    line('M0 0L-34-16M0 0L-42 6M0 0L-26 26M0 0L2 34M0 0L28 24M0 0L42 2M0 0L34-18', '#d8ffe055', 2.4),
  );

/** Lotus leaves, with lights that float among them. */
export const lotusPond = (): Picture => {
  // One shape in two greens, each made once and used several times below.
  const [deep, bright] = [lotusLeaf('#1c7a62'), lotusLeaf(LEAF)];
  // The lotus is shrunk to 0.8 and its foot set just below the leaf's centre, so the leaf shows
  // around it.
  const lit = (colour: string): Ink => bright + at([0, 2, 0.8], lotus(colour));
  // Each list gets one lit leaf, in a different colour.
  return heap([deep, deep, lit('#ffb45c')], [bright, lit(PETAL), bright, deep]);
};

/** Where the riddles hang: on two ropes over the water. */
export const night = (size: Size): Picture =>
  drawing(
    size,
    shape(`M-380-242H380V242H-380Z`, ['#04303c', '#0c6464 0.6', '#3aa08a 0.8', '#0a4a58']),
    times(30, i => spots('#fff8d0', [((i * 197) % 760) - 380, ((i * 71) % 330) - 230, 1.4 + (i % 3) * 0.7])),
    times(2, i => line(`M-390 ${-150 + i * 196}Q0 ${-128 + i * 196} 390 ${-150 + i * 196}`, '#a8642c', 4)),
    times(5, i => floating(i * 180 - 360, 230, 0.4, i % 2 ? PETAL : '#ffb45c')),
  );

/**
 * The cord runs from the top of the picture down to y -54, so a lantern should begin about there
 * to look hung. The lantern's own inks come last and cover the glow and the end of the cord.
 * Pictures are 132 by 158, so tassels must end above y 79.
 */
const hung = (...inks: Ink[]): Picture =>
  drawing([132, 158], rod('M0-78V-54', '#a8642c', 4), spots('#ffe08a3a', [0, 0, 60]), ...inks);

/** Four kinds of lanterns. */
const LANTERNS: readonly (() => Picture)[] = [
  () => hung(at([0, 26, 1.24], lotus(PETAL)), tassel(0, 36, '#ffb0c8')),
  () =>
    hung(
      tassel(-30, 38) + tassel(30, 38) + tassel(0, 42),
      piece('M-38-42H38L50 0L38 42H-38L-50 0Z', '#ffb43c', line('M-15-42L-20 0L-15 42M15-42L20 0L15 42', '#a8442c', 4)),
      gilded('M-44-52H44V-40H-44ZM-44 38H44V48H-44Z'),
      at([0, 2, 0.34], lotus(PETAL)),
    ),
  () =>
    hung(
      tassel(0, 36, JADE),
      piece('M-26-4L-58-32Q-50 0-58 30Z', FLAME, line('M-52-20L-32-4M-52 18L-32 0', '#fff0b0aa', 3)),
      piece(oval(8, 0, 46, 36), '#ff6a3c', line('M-18-24Q-6 0-18 24M0-32Q12 0 0 32', '#ffe08aaa', 4)),
      piece('M-6-34Q8-58 26-32Z', FLAME),
      eye(32, -8, 9) + line('M44 12Q38 18 30 14', '#7a2014', 3.4),
    ),
  () =>
    hung(
      tassel(0, 42),
      bothSides(piece('M6-26Q4-66 18-70Q32-64 24-24Z', SNOW, line('M17-58V-34', '#ffb0c0', 6))),
      piece(oval(0, 4, 46, 38), '#fff4dc', line('M-22-26Q-32 4-22 34M22-26Q32 4 22 34', '#ffcf8a', 4)),
      bothSides(spots('#c8283c', [17, -2, 6]), shape(oval(29, 11, 8, 5), '#ff9aa888')),
      line('M-6 10Q0 16 6 10', '#a83c4c', 3.4),
    ),
];

/**
 * Counted from the table, so a lantern added there is drawn lit and dark without a change
 * elsewhere.
 */
export const LANTERN_KINDS = LANTERNS.length;
/**
 * The table holds functions, so a picture is built only when asked for. A kind outside 0 to
 * LANTERN_KINDS - 1 finds no function, and the call throws.
 */
export const lantern = (kind: number): Picture => adjust(LANTERNS[kind](), { glow: '#ffd86a' });
/**
 * Uses the same drawing as lantern, so a change to a lantern's shape reaches both; only the finish
 * differs, duller and without the added glow.
 */
export const darkLantern = (kind: number): Picture => adjust(LANTERNS[kind](), { saturate: 0.8, brightness: 0.68 });

/** What fills each rice ball. */
export const FILLINGS = {
  SESAME: '#4a4458',
  PEANUT: '#d89a4c',
  BEAN: '#a83a3c',
  HAWTHORN: '#f0443c',
  TEA: '#6aae3c',
};

/** Its filling runs out of a bite. */
export const riceBall = (colour: string): Picture =>
  drawing(
    [96, 92],
    shape(oval(0, 33, 37, 8), '#05203033'),
    solid(oval(0, 0, 39, 36), ['#ffffff', '#fffaf0', '#f2e2cc'], '#8a6a50'),
    piece('M-20-4Q-18-20-4-18Q6-24 16-16Q26-8 21 4Q24 14 15 15Q13 30 7 29Q2 28 2 18Q-10 20-14 11Q-22 6-20-4Z', colour),
    shape(oval(-4, -8, 9, 4), '#ffffff77'),
    shape(oval(-19, -23, 8, 5), '#ffffff'),
  );

/**
 * Darkens the filling's colour so that the letters stand out more from their white edge.
 */
export const nameOf = (text: string, colour: string): Picture =>
  lettering(text, 24, { fill: darker(colour, 0.3), edge: '#ffffff' });

/**
 * Painted as leaf, mound, topping and leaf veins, in that order. The mound lies between about y
 * -34 and 1, so toppings are placed around y -24, while the veins fan out mainly below it on the
 * bare leaf.
 */
const served = (colour: string, ...top: Ink[]): Picture =>
  drawing(
    [94, 84],
    solid('M-44-4Q0-22 44-4Q34 34 0 34Q-34 34-44-4Z', [paler(LEAF, 0.3), LEAF], darker(LEAF, 0.55)),
    piece('M-32-6Q-18-34 0-34Q18-34 32-6Q0 8-32-6Z', colour),
    ...top,
    line('M0 30L-26 4M0 30V8M0 30L26 4', '#d8ffe066', 2.4),
  );

/**
 * Nine ovals spread by remainders, the same on each call. Grain 3 lies at x -20 + 51 % 42 = -11
 * and y -12 - 33 % 18 = -27, turned by 141 degrees. The remainders keep x within -20 to 21 and y
 * within -29 to -12, which is on the mound. Angles below 180 are enough, as an oval looks the same
 * after half a turn.
 */
const grains = (colour: string, rx: number, ry: number): Ink =>
  times(9, i =>
    at([-20 + ((i * 17) % 42), -12 - ((i * 11) % 18), 1, (i * 47) % 180], chip(oval(0, 0, rx, ry), colour)),
  );

/**
 * The seeds are darker than the mound of the same filling; in its own colour they would be lost on
 * it.
 */
export const sesame = (): Picture => served(FILLINGS.SESAME, grains('#2c2838', 4.5, 2.6));
/**
 * One pod, tilted by 22 degrees. Its outline draws in to y -6 and 6 near the middle, which gives
 * the waist between two nuts.
 */
export const peanuts = (): Picture =>
  served(
    FILLINGS.PEANUT,
    at(
      [-6, -24, 1, -22],
      piece('M-24 0Q-24-12-12-11Q0-6 12-12Q26-12 26 0Q26 12 12 11Q0 6-12 11Q-24 12-24 0Z', '#e8b46a'),
    ),
  );
/**
 * Uses the same scatter as sesame, with larger and rounder grains.
 */
export const beans = (): Picture => served(FILLINGS.BEAN, grains('#c83c3c', 7.5, 5.5));
/**
 * The centres are about 24 apart and the radii add up to 27, so the right fruit slightly covers
 * the left. The stem starts at y -38, the top of the right fruit.
 */
export const hawthorns = (): Picture =>
  served(
    FILLINGS.HAWTHORN,
    ball(-12, -22, 13, '#f03c34') + ball(12, -24, 14, '#e02c2c') + rod('M12-38Q16-44 22-42', '#5a8a2c', 4),
  );
/**
 * The leaf is drawn upright and turned by 60 degrees together with its vein, which keeps the vein
 * along its middle.
 */
export const tea = (): Picture =>
  served(
    FILLINGS.TEA,
    at([0, -24, 1, 60], chip('M0-24Q16-4 0 20Q-16-4 0-24Z', '#3c9a3c') + line('M0-18V18', '#b8f08a', 2)),
  );

/** A lacquered food box with a bow. */
export const gift = (): Picture =>
  drawing(
    [120, 118],
    times(2, i =>
      piece(
        `M-48 ${4 + i * 24}H48V${26 + i * 24}Q0 ${38 + i * 24}-48 ${26 + i * 24}Z`,
        '#d8382c',
        spots(GILT, [0, 19 + i * 24, 5]),
      ),
    ),
    solid(oval(0, 2, 50, 17), ['#ff8a5c', '#d8382c'], '#5a1010'),
    rod('M-50 6V40M50 6V40', GILT, 5) + rod('M-50 8Q-46-48 0-50Q46-48 50 8', '#a8642c', 7),
    at([0, -2, 0.62], lotus(PETAL)),
    glints([-36, -34, 8], [42, -40, 6]),
  );

/**
 * Drawn upright and turned by 40 degrees as a whole, so shaft, teeth and lotus keep their places.
 * The colour reaches only the lotus; the metal is GILT in each key. The ball comes last to cover
 * the foot of the petals, and the glint stays outside the turned group, so its position is that of
 * the finished picture.
 */
export const key = (colour: string): Picture =>
  drawing(
    [96, 96],
    at([0, 0, 1, 40], rod('M0-8V42M0 38H14M0 26H11', GILT, 8), at([0, -6, 0.74], lotus(colour)), ball(0, -4, 7, GILT)),
    glints([30, -28, 8]),
  );

/** A golden pot that runs over with beans. */
export const pot = (): Picture =>
  drawing(
    [250, 230],
    spots('#ffe08a44', [0, -20, 112]),
    times(11, i => ball(-62 + i * 12.4, -44 - 26 * Math.sin((i / 10) * Math.PI) - (i % 2) * 9, 17, GILT)),
    piece(
      'M-78-30H78Q112 4 96 52Q80 94 36 98H-36Q-80 94-96 52Q-112 4-78-30Z',
      '#e8543c',
      line('M-92 12Q0 44 92 12M-84 66Q0 96 84 66', GILT, 6),
    ),
    gilded('M-86-42H86V-22Q0-8-86-22Z'),
    bothSides(line('M98 4Q126 12 116 40Q110 54 96 50', GILT, 9)),
    chip(oval(0, 42, 33), '#ffe9a8'),
    written('福', 0, 42, 46, RED),
    glints([-70, -70, 13], [78, -64, 10], [-58, 10, 8]),
  );

/** Behind a hit: rays and a bang. */
export const burst = (): Picture =>
  drawing(
    [420, 300],
    around(14, shape('M-16-40L0-146L16-40Z', ['#fff4a0', '#ff9a2c'])),
    shape(oval(0, 0, 78, 62), ['#fff8c0', '#ffb43c'], '#b8401c', 5),
  );

/** The bowl in which rice balls are rolled. */
export const bowl = (): Picture =>
  drawing(
    [260, 120],
    solid(oval(0, -28, 118, 24), ['#fffdf4', '#ffe9c0'], '#7a4a2c'),
    piece(
      'M-118-28Q0 6 118-28Q104 48 46 54H-46Q-104 48-118-28Z',
      '#c8743c',
      line('M-100 2Q0 36 100 2', '#ffe0a088', 6),
    ),
  );
