/** Where each bazaar is held, and the stall on which the hub's first page heaps the goods. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  blossom,
  chip,
  darker,
  fluffy,
  folds,
  inks,
  piece,
  RED,
  rod,
  SNOW,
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

/**
 * Drawings have their origin in the centre, so the edges lie at half of these. `strewn` takes
 * remainders by the full sizes and subtracts the halves, which keeps its points on the backdrop
 * and in the same places on each drawing.
 */
const [WIDTH, HEIGHT] = BACKDROP_SIZE;
/**
 * Shared by the melon, the sunflower, the plantain and the peach, so a new green changes them all.
 */
const LEAF = '#46b04a';

/**
 * Fills the whole backdrop, so it has to be painted first. The colours run from top to bottom.
 */
const sky = (...colours: string[]): Ink => shape(`M${-WIDTH / 2}${-HEIGHT / 2}h${WIDTH}v${HEIGHT}h${-WIDTH}Z`, colours);

/**
 * One wavy edge: a crest, a dip, then another crest, because `T` mirrors the previous control
 * point. A crest rises by half of `rise`, so hill(0, 90, 60) peaks 45 above y = 0. `shift` moves
 * the wave sideways while the ends stay fixed at -700 and 900.
 */
const hill = (y: number, rise: number, shift: number, ...colours: string[]): Ink =>
  shape(
    `M-700 ${y}Q${shift - 420} ${y - rise} ${shift - 140} ${y}T${shift + 320} ${y}T900 ${y}V330H-700Z`,
    colours,
    '#ffffff44',
    3,
  );

/** Evenly strewn, each with its number. */
const strewn = (count: number, draw: (x: number, y: number, i: number) => Ink): Ink =>
  times(count, i => draw(((i * 211) % WIDTH) - WIDTH / 2, ((i * 137) % HEIGHT) - HEIGHT / 2, i));

/**
 * The awning has seven strips, each 42 wide at the top and 48 at the hem, so it flares from 294 to
 * 336 and still fits the canvas of 344. Strip -3 runs from -147 to -105 above and from -168 to
 * -120 below. Odd strips take the cloth colour; -3 % 2 is -1, which also counts as true, so both
 * outer strips are coloured. `onRoof` is painted last and lies over the awning.
 */
const stall = (cloth: string, wood: string, onRoof: Ink): Picture =>
  drawing(
    [344, 470],
    shape('M-140-160H140V110H-140Z', [darker(wood, 0.6), darker(wood, 0.35)]),
    bothSides(rod('M142-170V214', wood, 15)),
    piece('M-148 116H148V222H-148Z', wood, folds('M-148 150H148M-148 186H148', wood, 4)),
    piece('M-164 92H164V120H-164Z', wood),
    ...[-3, -2, -1, 0, 1, 2, 3].map(i =>
      piece(
        `M${i * 42 - 21}-212H${i * 42 + 21}L${i * 48 + 24}-150Q${i * 48}-118 ${i * 48 - 24}-150Z`,
        i % 2 ? cloth : '#fff8ea',
      ),
    ),
    onRoof,
  );

/**
 * Centred on the fruit, with the stalk and leaf above it, so a tilt rolls the whole melon about
 * its middle.
 */
const melon = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    piece(
      oval(0, 0, 48, 40),
      '#62c04a',
      line('M0-40Q-9 0 0 40M-21-38Q-36 0-21 38M21-38Q36 0 21 38M-41-24Q-50 0-41 24M41-24Q50 0 41 24', '#1c7a34', 7),
    ),
    rod('M0-39Q2-52 14-54', LEAF, 4),
    chip('M10-50Q26-70 44-56Q34-38 10-50Z', LEAF),
  );

/**
 * Rind, white and red are nested from the outside in, and the seeds come after them so that they
 * stay visible.
 */
const melonSlice = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    piece(
      'M-60-22H60Q52 42 0 42Q-52 42-60-22Z',
      '#2fa84a',
      shape('M-60-30H60L50-22Q42 32 0 32Q-42 32-50-22Z', '#f4ffd8'),
      shape('M-60-30H60L42-22Q34 24 0 24Q-34 24-42-22Z', ['#ff7a80', '#f0384a']),
    ),
    spots('#4a1420', [-22, -8, 3], [0, -10, 3], [22, -8, 3], [-10, 8, 3], [12, 8, 3]),
  );

/**
 * The origin is the flower's head, and the stem hangs 190 below it before scaling. Fourteen
 * petals, about 25.7 degrees apart, begin 19 from the centre, where the brown disc of radius 27
 * covers their inner ends.
 */
const sunflower = (x: number, y: number, scale: number, tilt: number): Ink =>
  at(
    [x, y, scale, tilt],
    rod('M0 0Q8 90 0 190', LEAF, 9),
    bothSides(piece('M2 96Q34 56 66 74Q46 112 2 96Z', LEAF)),
    times(14, i => `<g transform="rotate(${(i * 360) / 14})">${chip(oval(0, -38, 10, 19), '#ffc832')}</g>`),
    piece(oval(0, 0, 27), '#8a4a1c'),
  );

/** A patch of melons under the summer sun. */
export const melonField = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    sky('#38b4f0', '#a4ecff', '#f4ffe0'),
    shape(oval(330, -210, 240), { radial: ['#fffbd8', '#fff09a99', '#fff09a00'] }),
    spots('#fff6b8', [330, -210, 54]),
    ...[-560, -60, 590].map((x, i) => at([x, -226 + i * 16], shape(fluffy(8, 76, 26), '#ffffffdd'))),
    hill(0, 90, 60, '#9ade6a', '#62c04a'),
    hill(70, 60, -120, '#7ccc4a', '#3f9c3a'),
    hill(140, 40, 90, '#5cb444', '#2a7a34'),
    ...[-662, -586, -506, 428, 522, 640].map((x, i) =>
      sunflower(x, -70 + (i % 3) * 34, 0.9 + (i % 2) * 0.2, (i % 3) * 5 - 5),
    ),
    ...[-640, -520, -430, 420, 500, 610].map((x, i) => melon(x, 250 - (i % 2) * 40, 1.1 + (i % 3) * 0.15, i * 9 - 20)),
    melonSlice(-566, 290, 1.1, -10),
    melonSlice(552, 292, 1.2, 12),
    melon(20, 222, 0.8, -12),
    melon(330, 196, 0.9, 16),
  );

/**
 * The order runs from the outer fruits to the middle one, which thus lies on top. Fruit -3 sits at
 * [-33, -9], turned by 39. The list is joined with an empty string, since an array turned to text
 * would put commas into the drawing.
 */
const bananas = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0-62V-34', '#7a9a2a', 9),
    [-3, 3, -2, 2, -1, 1, 0]
      .map(i =>
        at([i * 11, Math.abs(i) * -3, 1, i * -13], piece('M-9-38H9Q16 4 2 42Q-4 46-8 40Q-15 4-9-38Z', '#ffd426')),
      )
      .join(''),
  );

/**
 * Rooted at the origin, with a trunk 210 high. The leaves spring from -204, the widest tilts first
 * and the upright one last, over the others. As the tilts come in pairs, left leaves get one green
 * and right leaves the other. The bananas hang in front of everything.
 */
const plantain = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    piece(
      'M-17 0Q-10-120-11-210H11Q10-120 17 0Z',
      '#a8b04a',
      folds('M-15-50Q0-42 15-50M-12-110Q0-102 12-110', LEAF, 4),
    ),
    [-104, 104, -70, 70, -36, 36, 0]
      .map((tilt, i) =>
        at(
          [0, -204, 1, tilt],
          piece(
            'M0 0Q-44-60-20-136Q-8-162 0-168Q8-162 20-136Q44-60 0 0Z',
            i % 2 ? '#3fae4a' : '#2a9444',
            folds('M0 0V-160', LEAF, 4),
          ),
        ),
      )
      .join(''),
    bananas(26, -146, 0.72),
  );

/**
 * Hangs from the upper edge and starts 10 above it, so its end never shows. Five leaves are spaced
 * by a fifth of the length and change sides: for a length of 100 they sit at 12, 32, 52, 72 and
 * 92. They are moved sideways by length / 24 to stay near the curved stem.
 */
const liana = (x: number, length: number): Ink =>
  at(
    [x, -HEIGHT / 2],
    rod(`M0-10Q${length / 9} ${length / 2} 0 ${length}`, '#4a8a2a', 6),
    times(5, i =>
      at(
        [length / 24, ((i + 0.6) * length) / 5],
        chip(`M0 0q${i % 2 ? -26 : 26}-16 ${i % 2 ? -32 : 32} 8q-16 12 ${i % 2 ? 32 : -32}-8Z`, '#5ac04a'),
      ),
    ),
  );

/** A clearing in the monkeys' jungle. */
export const jungle = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    sky('#0c5a4c', '#2c9c62', '#d8ee7a'),
    ...[-420, -40, 300].map(x => shape(`M${x}-330H${x + 110}L${x + 330} 330H${x + 60}Z`, ['#f4ffb055', '#f4ffb000'])),
    ...[-610, -470, -330, 250, 400, 560].map((x, i) =>
      at([x, -10 + (i % 2) * 24], shape(fluffy(11, 170, 130), i % 2 ? '#1c7a5099' : '#14684a99')),
    ),
    hill(130, 40, 0, '#8aca3c', '#3a8a34'),
    hill(200, 30, 160, '#62ac34', '#1f6a34'),
    ...[-648, -506, 452, 612].map((x, i) => plantain(x, 256 - (i % 2) * 22, 1.3 + (i % 2) * 0.16)),
    ...[-676, -580, -390, -40, 130, 372, 500, 660].map((x, i) => liana(x, 90 + ((i * 67) % 110))),
    bananas(-560, 270, 0.9),
    bananas(40, 230, 0.8),
    bananas(544, 276, 1),
  );

/**
 * The foot is fixed at y = 130, so a height of 290 puts the top at -160. The outer corners of the
 * snow lie exactly on the slopes, because 0.36 of the width goes with 0.64 of the height; the two
 * fractions have to keep adding up to 1.
 */
const peak = (x: number, height: number, width: number): Ink =>
  at(
    [x, 130],
    shape(`M${-width} 0L0${-height}L${width} 0Z`, ['#a8d4ff', '#4a74d0']),
    shape(`M0${-height}L${width} 0H${width * 0.1}L${width * 0.16}${-height * 0.5}Z`, '#2c50a855'),
    shape(
      `M0${-height}L${width * 0.36}${-height * 0.64}L${width * 0.16}${-height * 0.7}L0${-height * 0.56}L${-width * 0.14}${-height * 0.7}L${-width * 0.36}${-height * 0.64}Z`,
      '#ffffff',
    ),
  );

/**
 * Tiers go from the bottom up, each over the one below and 12 narrower per side: half widths of
 * 62, 50 and 38, with feet at -24, -68 and -112. The snow shrinks by 5 a tier. The origin is the
 * foot of the trunk.
 */
const fir = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    rod('M0 0V-30', WOOD, 14),
    times(3, i =>
      at(
        [0, -24 - i * 44],
        piece(`M0-84L${62 - i * 12} 0Q0 14 ${i * 12 - 62} 0Z`, '#2a7a86'),
        chip(`M0-86L${30 - i * 5}-44Q14-50 8-40Q0-52-10-40Q-16-50 ${i * 5 - 30}-44Z`, SNOW),
      ),
    ),
  );

/** Crystals that glow out of the dark. */
export const crystals = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    spots({ radial: ['#9cf4ff88', '#9cf4ff00'] }, [0, -60, 150]),
    ...[-44, 40, -16, 18].map((tilt, i) =>
      at(
        [tilt * 0.7, 0, 1, tilt],
        piece(
          `M-20 0V${-66 - i * 16}L0 ${-100 - i * 16}L20 ${-66 - i * 16}V0Z`,
          i % 2 ? '#7ad8ff' : '#a89cff',
          shape(`M-12 0V${-64 - i * 16}L0 ${-88 - i * 16}V0Z`, '#ffffff66'),
        ),
      ),
    ),
  );

/**
 * Joined to the path of a full rectangle to cut a hole in the rock. It runs anticlockwise while
 * the rectangle runs clockwise, and with SVG's default nonzero fill that is what leaves the mouth
 * open; reversed, the rock would cover the storm.
 */
const CAVE_MOUTH = 'M512 330Q620 150 556-60Q530-250 330-278Q60-300-240-272Q-500-262-552-80Q-620 130-500 330Z';

/** The snow monster's cave, and the blizzard that rages before it. */
export const blizzardCave = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    sky('#5f78ac', '#9cb6dc', '#e4eefa'),
    peak(-300, 250, 260),
    peak(330, 290, 290),
    hill(120, 40, 40, '#f4f9ff', '#a8c0e4'),
    ...[-470, -380, 400, 480].map((x, i) => at([x, 190, 1, 10], fir(0, 0, 1 + (i % 2) * 0.2))),
    shape('M-700-330H700V330H-700Z', '#dce8f866'),
    strewn(70, (x, y, i) => line(`M${x} ${y}q-50 4-${90 + (i % 4) * 30} 44`, '#ffffffaa', 2 + (i % 3) * 1.5)),
    strewn(60, (x, y, i) => spots('#ffffff', [x, y, 3 + (i % 4) * 1.6])),
    hill(236, 24, -90, '#ffffff', '#bcd2f0'),
    shape(`M-700-330H700V330H-700Z${CAVE_MOUTH}`, ['#2c3670', '#4a5aa0 0.5', '#232a5c'], '#93a8e4', 6),
    ...[-640, -596, 604, 652].map((x, i) => line(`M${x} ${-250 + i * 50}q24 60 0 120t10 120`, '#161c4877', 9)),
    times(26, i => {
      // Twenty-six icicles, 42 apart, from -525 to 525, which makes the row symmetrical.
      const x = i * 42 - 525;
      // Follows the roof of the mouth: level at -276 up to 380 from the middle, then half a unit
      // lower for each unit outwards. At x = 525 this gives -203.5.
      const top = -276 + Math.max(0, Math.abs(x) - 380) * 0.5;
      // The root starts 8 above the edge so that no gap shows under the rock. The tip hangs 26 to
      // 69 below the edge; icicle 3 has 87 % 44 = 43 and so reaches 69.
      return piece(`M${x - 13} ${top - 8}H${x + 13}L${x} ${top + 26 + ((i * 29) % 44)}Z`, '#c4ecff');
    }),
    crystals(-596, 318, 1.2) + crystals(-470, 326, 0.7),
    crystals(590, 318, 1.3) + crystals(462, 326, 0.66),
  );

/**
 * The trees, petals and stall pick from this by a remainder of 4 or an index up to 3, so a shorter
 * list would give an undefined colour.
 */
const PINKS = ['#ff9cc0', '#ffb8d0', '#ff84ae', '#ffc8dc'];

/**
 * The leaf comes before the fruit, which covers its base, and the crease comes last.
 */
const peach = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    chip('M0-30Q28-58 58-38Q34-14 0-30Z', LEAF),
    piece(
      'M4-40C18-30 42-24 40 6C38 30 16 38 0 36C-16 38-38 30-40 6C-42-24-10-26 4-40Z',
      '#ff9aa0',
      shape(oval(-8, 18, 34, 24), '#ffe0a888'),
    ),
    folds('M4-38Q-8-16 0 8', RED, 3),
  );

/**
 * Stands on the origin. The fourth crown fills the middle between the other three, and `shift`
 * starts the pinks at another place so that neighbouring trees differ. Nine blossoms are spread by
 * remainders within the crowns, number 3 at [-43, -261]; the two peaches follow and lie on top.
 */
const peachTree = (x: number, y: number, scale: number, shift: number): Ink =>
  at(
    [x, y, scale],
    piece('M-26 0Q-8-60-18-150H14Q10-60 28 0Q0-10-26 0Z', '#8a5a44', folds('M-6-8Q0-70-6-146', WOOD, 4)),
    ...[
      [-70, -170],
      [70, -176],
      [0, -232],
      [0, -160],
    ].map(([dx, dy], i) => at([dx, dy], piece(fluffy(9, 84, 66), PINKS[(i + shift) % 4]))),
    times(9, i => blossom(((i * 83) % 200) - 92, -262 + ((i * 37) % 110), 15, '#fff0f6')),
    peach(-56, -140, 0.6, 10),
    peach(62, -150, 0.6, -12),
  );

/** A red bridge over the brook, for all who come to see the blossoms. */
const bridge = (x: number, y: number): Ink =>
  at(
    [x, y],
    inks(
      line('M-170 10Q0-110 170 10', '#7a1c2c', 30),
      line('M-170 6Q0-114 170 6', '#f0605a', 18),
      ...[-140, -84, -28, 28, 84, 140].map(dx => rod(`M${dx} ${-52 + dx * dx * 0.0027}v-46`, '#e84a4a', 8)),
      line('M-150-42Q0-150 150-42', '#e84a4a', 9),
    ),
  );

/** Peach trees in bloom. */
export const peachGrove = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    sky('#ffb0d0', '#ffdce6', '#fffbe0'),
    shape(oval(120, -180, 220), { radial: ['#ffffff', '#fff6d899', '#fff6d800'] }),
    hill(10, 110, -60, '#c8e8d0', '#a8dcb0'),
    hill(80, 60, 130, '#b4e08a', '#7cc464'),
    shape('M-700 150Q-300 120 0 160T700 140V230Q300 250 0 220T-700 240Z', ['#a8ecff', '#4ab4e8'], '#ffffffaa', 4),
    bridge(190, 176),
    hill(236, 26, 0, '#9ad85a', '#4ca040'),
    ...[-640, -500, 460, 620].map((x, i) => peachTree(x, 236 + (i % 2) * 30, 1.24 + (i % 2) * 0.16, i)),
    ...[-560, -430, 30, 350, 540].map((x, i) => peach(x, 276 - (i % 2) * 18, 0.9, i * 14 - 24)),
    strewn(44, (x, y, i) =>
      at([x, y, 0.7 + (i % 3) * 0.25, i * 47], chip('M0-11Q10-4 0 11Q-10-4 0-11Z', PINKS[i % 4])),
    ),
  );

/**
 * Fitted to the awning of `stall`: it spans -150 to 150, just past the top edge of 147 at y =
 * -212. If the awning moves, this has to move too.
 */
const SNOW_ON_ROOF =
  'M-150-206Q-140-236-90-228Q-50-246 0-230Q60-246 96-228Q146-234 150-206Q120-192 96-206Q60-190 20-204Q-30-188-64-204Q-120-190-150-206Z';

/**
 * The four stalls differ in cloth, wood and what lies on the roof, which has to be placed around y
 * = -212, the awning's upper edge.
 */
export const melonStall = (): Picture => stall('#f0485a', '#c08a4a', melon(0, -212, 0.36, 12));
/**
 * The bunch is centred lower, at -190, because its stalk reaches about 35 above that at this
 * scale.
 */
export const bananaStall = (): Picture => stall('#f2b41c', '#9a7a3a', bananas(0, -190, 0.56));
/**
 * The snow covers the strips' upper ends and leaves the coloured hem free.
 */
export const snowStall = (): Picture => stall('#3f86e8', '#7a8ec8', piece(SNOW_ON_ROOF, SNOW));
/**
 * Four blossoms, alternately at -208 and -200, are joined into one ink because `onRoof` is a
 * single value.
 */
export const peachStall = (): Picture =>
  stall(
    '#ff8ab0',
    '#b06a4a',
    [-110, -40, 34, 108].map((x, i) => blossom(x, -208 + (i % 2) * 8, 22, PINKS[i])).join(''),
  );

/** The snow monster's money. */
export const snowballs = (): Picture =>
  drawing(
    [96, 96],
    ...(
      [
        [-19, 20, 24],
        [21, 21, 22],
        [1, -14, 28],
      ] as const
    ).map(([x, y, r]) =>
      piece(
        oval(x, y, r),
        '#e4f2ff',
        line(`M${x - r * 0.3} ${y + r * 0.5}q${r * 0.5} ${r * 0.2} ${r * 0.9}${-r * 0.3}`, '#8ab8e8', 3),
      ),
    ),
    glints([-10, -24, 7], [26, 12, 5]),
  );
