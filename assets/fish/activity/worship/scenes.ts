/** The worlds of the worship stages. */

import { BACKDROP_SIZE, type Paint, type Picture } from '@game/assets/art';
import { darker, flame, gilded, paler } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  limb,
  line,
  moved,
  oval,
  type Place,
  scallop,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { DROP, flake, glossy, HEART, sword } from './drawings';

/**
 * The ground each scene paints first: 1386 by 640 units around the origin. As in SVG path data, y
 * grows downward, so things that stand on their foot rise into negative y. Shapes along the bottom
 * run on to 322, which puts their lower outline just past the edge.
 */
const SKY = 'M-693-320H693V320H-693Z';

/** Scattered over the screen, the same at every bake. */
const strewn = (count: number, size: number, ink: Ink): Ink =>
  times(count, i =>
    at([((i * 373) % 1380) - 690, ((i * 167) % 600) - 310, size * (1 + (i % 3) * 0.5), ((i * 47) % 60) - 30], ink),
  );

/**
 * Inks are painted in the order given, so a scene lists its parts from back to front. Moving an
 * argument changes what covers what.
 */
const scene = (...inks: Ink[]): Picture => drawing(BACKDROP_SIZE, ...inks);
/**
 * Draws one ready-made ink at several places, so the copies differ only in placement. A place is
 * x, y, then an optional scale and turn. Ink is text, which is why pieces can be joined with
 * `join` or `+`.
 */
const each = (places: readonly Place[], ink: Ink): Ink => places.map(place => at(place, ink)).join('');

/** A floor of clouds from one side to the other, whose upper edge is at `y`. */
function cloudFloor(y: number, light: string, shade: string): Ink {
  // Fifteen ovals 104 apart and 156 wide overlap into an unbroken bank, with centres from -728 to
  // 728, past both screen edges. `(i * 53) % 3` runs 0, 2, 1 and repeats, so for y = 120 the tops
  // lie at 120, 148 and 134 in turn.
  const puffs = times(15, i => oval(i * 104 - 728, y + 62 + ((i * 53) % 3) * 14, 78, 62));
  // The outlines go first and the joined fill after them, which hides every stroke inside the bank
  // and leaves only the outer contour. The fill also adds a block from `y + 70` down to 322,
  // closing the gaps under the puffs. The highlights repeat the same offset formula, so each stays
  // on its own puff; change both formulas together.
  return (
    line(puffs, darker(shade, 0.3), 4) +
    shape(`${puffs}M-693 ${y + 70}V322H693V${y + 70}Z`, [light, shade]) +
    times(15, i => line(`M${i * 104 - 770} ${y + 44 + ((i * 53) % 3) * 14}q22-30 56-28`, '#ffffffaa', 5))
  );
}

/**
 * The outline is derived from `shade`, so a caller picks two colours only. Besides drifting in
 * skies it serves as the steps of `starryStairs`, where step 0 lies at (-600, 190) with scale 0.95
 * and step 5 at (580, 40) with scale 0.8, so the stairs rise and shrink to the right.
 */
const cloud = (light: string, shade: string): Ink =>
  solid(
    'M-92 24Q-118 0-86-14Q-84-46-48-40Q-30-70 6-54Q40-66 52-34Q92-36 90-8Q116 8 88 24Q0 40-92 24Z',
    [light, shade],
    darker(shade, 0.25),
  );

/** A round temple below a dome with a heart. Its foot is the origin, as with all that follows. */
function temple(): Ink {
  // `marble` is a list of three colours. The pillars run it from side to side to look round, while
  // the flat parts use it directly.
  const [marble, edge] = [['#ffffff', '#ffe4ee', '#f0b4d0'], '#9a3a70'];
  const pillar = (x: number) => shape(`M${x - 9} 0V-98H${x + 9}V0Z`, { across: marble }, edge);
  // The order hides the joints: the dark inside first, then the pillars and the dome, then the
  // beam from -96 to -114. That beam covers the pillar tops at -98 and the lower edge of the dome
  // at -112. The two steps come last and reach 24 below the origin.
  return (
    shape('M-66 0V-100H66V0Z', ['#c8508c', '#ff9cc4']) +
    [-58, -20, 20, 58].map(pillar).join('') +
    solid(
      'M-66-112C-66-164-34-188 0-188C34-188 66-164 66-112Z',
      ['#ff9cc8', '#e0508c'],
      edge,
      line('M-34-110Q-34-160 0-188Q34-160 34-110', '#ffffff77', 4),
    ) +
    solid('M-80-96H80V-114H-80Z', marble, edge) +
    at([0, -204, 0.5], glossy(HEART, '#ffc21a')) +
    solid('M-80-6H80V8H-80ZM-94 8H94V24H-94Z', marble, edge)
  );
}

/**
 * Five ellipses around a centre at y = 420, below the screen, so only their upper arcs show. Each
 * radius is 22 smaller than the last, the same as the stroke width, so the bands touch without
 * gaps. The outermost peaks at 420 - 640 = -220 and the innermost at -132. The count must match
 * the number of colours, since a sixth band would find none.
 */
const rainbow = (): Ink =>
  times(5, i =>
    line(
      oval(0, 420, 760 - i * 22, 640 - i * 22),
      ['#ff8a8a99', '#ffd98a99', '#c4f0a099', '#9fd8ff99', '#c8a8ff99'][i],
      22,
    ),
  );

/**
 * The temples stand between two cloud floors. Their steps end at 176 + 24 × 1.05, about 201, and
 * 206 + 24 × 1.15, about 234, while the front floor begins at 196 and hides their feet. Each
 * balloon paints its string before its heart, so the heart covers the knot.
 */
export const roseClouds = () =>
  scene(
    shape(SKY, ['#d8509c', '#ff9cc4', '#ffe8d4']),
    spots({ radial: ['#fffbe0', '#fff0d888 0.4', '#fff0d800'] }, [0, -40, 330]),
    rainbow(),
    strewn(16, 0.3, shape(HEART, '#ffffff77')),
    each(
      [
        [-330, -230, 0.8],
        [250, -262, 0.7],
        [610, -214, 0.9],
      ],
      cloud('#ffffff', '#ffc4dc'),
    ),
    each(
      [
        [-566, -40, 0.7, -10],
        [-380, -110, 0.5, 8],
        [420, -90, 0.6, -8],
      ],
      line('M0 36Q-12 70 4 110', '#ffffffcc', 3) + glossy(HEART, '#ff4a7c'),
    ),
    cloudFloor(120, '#ffeaf2', '#f8a8cc'),
    at([-548, 176, 1.05], temple()),
    at([520, 206, 1.15], temple()),
    cloudFloor(196, '#ffffff', '#ffc8de'),
  );

/** A street lamp in whose heart a light burns. */
const heartLamp = (): Ink =>
  spots({ radial: ['#ffb8dcaa', '#ff8ac400'] }, [0, -120, 90]) +
  limb('M0 0V-88', '#ffd65a', '#8a4504', 6) +
  at([0, -120, 0.8], glossy(HEART, '#ff6aa8', shape(HEART, '#fff4c8aa')));

/** The way up to love: six steps of cloud below the stars, each with its lamp. */
export const starryStairs = () =>
  scene(
    shape(SKY, ['#1c1050', '#5a2c94 0.5', '#e070b8']),
    shape('M-693 60Q-300-60 40-180T693-330V-250Q300-120 60-40T-693 190Z', ['#ffffff00', '#ffd8f833', '#ffffff00']),
    times(70, i => spots('#ffffffcc', [((i * 373) % 1380) - 690, ((i * 131) % 420) - 316, 1.2 + (i % 3) * 0.8])),
    glints([-610, -250, 14], [-250, -286, 10], [170, -270, 12], [380, -296, 9], [640, -120, 12], [-650, -60, 9]),
    spots({ radial: ['#fff4c8', '#ffd8f055 0.5', '#ffd8f000'] }, [90, -286, 90]),
    at([90, -286, 0.56], glossy(HEART, '#ffe27a')),
    times(6, i => at([i * 236 - 600, 190 - i * 30, 0.95 - i * 0.03], heartLamp(), cloud('#f8dcff', '#b884e0'))),
    cloudFloor(196, '#f4d0ff', '#a468d0'),
  );

/**
 * Only the height varies; the foot stays 68 wide, so taller towers look slimmer unless the caller
 * scales them. The shoulders sit at 72% of the height: for 390 they are at about -281 and the tip
 * at -390. A translucent facet darkens the right side. `icePalace` paints the side towers first,
 * so the tallest stands before them.
 */
const iceTower = (height: number): Ink =>
  solid(
    `M-34 0L-30 ${-height * 0.72}L0 ${-height}L30 ${-height * 0.72}L34 0Z`,
    { across: ['#f4fdff', '#a4e2ff 0.45', '#4a9ce0'] },
    '#1a4a94',
    shape(`M0 ${-height}L-8 ${-height * 0.68}L-4 0H34L30 ${-height * 0.72}Z`, '#2a6cc044'),
  );

/** Towers of ice, the tallest in the middle. */
const icePalace = (): Ink =>
  at([-96, 0, 0.8], iceTower(230)) +
  at([96, 0, 0.8], iceTower(250)) +
  at([-50, 0, 0.95], iceTower(310)) +
  at([52, 0, 0.95], iceTower(290)) +
  iceTower(390) +
  solid('M-26 2V-50Q0-92 26-50V2Z', ['#12307a', '#3a7ad8'], '#0c2058') +
  at([0, -170, 0.8], flake());

/**
 * The glow comes first and so shines from behind the crater. The lava path opens with the same
 * curve as the rim, from (-64, -250) to (62, -250); reshaping one without the other would part the
 * lava from the edge. The foot is 540 wide before scaling.
 */
const volcano = (): Ink =>
  spots({ radial: ['#ffd23ccc', '#ff6a1c55 0.5', '#ff6a1c00'] }, [0, -250, 190]) +
  solid(
    'M-270 0Q-130-70-64-250Q-30-232 0-246Q34-230 62-250Q130-70 270 0Z',
    ['#7a2c34', '#3c1428'],
    '#22081c',
    shape(
      'M-64-250Q-30-232 0-246Q34-230 62-250L70-226Q40-210 34-150Q22-110 40-70Q20-40 36 0H-6Q-20-50 0-90Q-14-130-12-190Q-40-206-72-226Z',
      ['#fff0a0', '#ffb02e 0.3', '#ff5a1c'],
    ),
  );

/** Two lands that a river of mist divides. */
export const iceAndFire = () =>
  scene(
    shape(SKY, { across: ['#0e2a7c', '#2f6ad0 0.3', '#8a5ac0 0.5', '#f0603c 0.7', '#6a1020'] }),
    shape('M-700-250Q-500-340-380-230T0-300Q-220-110-380-150T-700-130Z', ['#7fffe000', '#7fffe066', '#7fa8ff00']),
    strewn(9, 0.12, spots('#ffffff', [0, 0, 20])),
    each(
      [
        [-240, 214, 0.8],
        [-650, 214, 0.9],
      ],
      iceTower(260),
    ),
    at([-452, 210, 1.1], icePalace()),
    at([462, 214, 1.2], volcano()),
    shape('M-693 206Q-560 170-430 196T-190 190T-20 240L-60 322H-693Z', ['#f4fdff', '#9fd8f8', '#4a94dc'], '#2a62b0'),
    shape('M693 196Q560 178 440 206T200 196T40 240L20 322H693Z', ['#6a2834', '#34101f'], '#22081c'),
    shape('M693 262Q560 236 450 264T230 262T90 300L80 322H693Z', ['#fff0a0', '#ff9a2c', '#f04a1c'], '#ffd23c', 3),
    shape('M-80 322Q-20 250 10 200T30 130Q60 210 40 240T100 322Z', ['#ffffff00', '#ffe8ffaa', '#ffffff']),
    flame(236, 252, 1.5) + flame(640, 240, 1.9) + flame(340, 260, 1.1) + flame(560, 262, 1.2),
    each(
      [
        [-640, 270, 0.8],
        [-300, 290, 0.7],
        [-200, 262, 0.5],
      ],
      iceTower(120),
    ),
    times(12, i => at([((i * 173) % 620) - 680, ((i * 97) % 400) - 290, 0.26 + (i % 3) * 0.12, i * 20], flake())),
    times(18, i => spots('#ffd86acc', [((i * 233) % 607) + 80, ((i * 181) % 431) - 290, 2 + (i % 3) * 1.4])),
  );

/**
 * Blends from a light left side to a dark right one, which makes a flat tower body look round. The
 * number after a colour is its position along the blend, so the middle tone sits at 0.55.
 */
const STONE: Paint = { across: ['#fff4dc', '#e0cca8 0.55', '#b4946c'] };
/**
 * Shared by towers, walls and the castle door, so that the separate pieces read as one building.
 */
const STONE_EDGE = '#5e4426';

/**
 * Hangs down from the origin, which is the middle of its top edge: the corners reach 66 and the
 * notch between them 54. Both the blend and the outline come from the one colour.
 */
const banner = (colour: string): Ink =>
  solid('M-15 0H15V66L0 54L-15 66Z', [paler(colour, 0.2), colour], darker(colour, 0.6)) +
  at([0, 24, 0.2], shape(HEART, '#ffe27a'));

/**
 * All parts are measured from `height`, so they move with the top of the body. For 210 the body
 * ends at -210, the eaves lie at -204, the roof tip at -306 and the pole top at -340. The pole
 * starts at -300, and the roof painted later covers its foot. The stone marks come in floor(210 /
 * 34) = 6 rows from -20 to -190, shifted by 40 on every other row; rounding down keeps them at
 * least 14 below the top.
 */
const keepTower = (height: number, colour: string): Ink =>
  limb(`M0 ${-height - 90}V${-height - 130}`, '#fff', STONE_EDGE, 3) +
  shape(`M2 ${-height - 130}q22-8 44 6q-20 4-44 18Z`, '#ffc21a', '#8a4504') +
  solid(
    `M-42 0V${-height}H42V0Z`,
    STONE,
    STONE_EDGE,
    line(
      times(Math.floor(height / 34), i => `M${(i % 2) * 40 - 36} ${-20 - i * 34}h26`),
      '#8a6a4477',
      3,
    ),
  ) +
  solid(
    `M-58 ${-height + 6}Q-24 ${-height - 34} 0 ${-height - 96}Q24 ${-height - 34} 58 ${-height + 6}Q0 ${-height + 18}-58 ${-height + 6}Z`,
    [paler(colour, 0.3), colour],
    darker(colour, 0.6),
  ) +
  shape(`M-11 ${-height + 66}V${-height + 44}a11 11 0 0 1 22 0v22Z`, ['#ffe27a', '#ff9a2c'], STONE_EDGE);

/**
 * Each battlement repeat is 44 wide, a flat 22 and a raised 22, drawn with relative steps from the
 * left end. A width of 420 fits floor(420 / 44) = 9 of them, 396 units, and the closing `H` spans
 * the other 24, so any remainder ends as flat wall at the right. The stone marks cycle through
 * three heights: -16, -40 and -64.
 */
const wall = (width: number): Ink =>
  solid(
    `M${-width / 2} 0V-92${times(Math.floor(width / 44), () => 'h22v-16h22v16')}H${width / 2}V0Z`,
    ['#f4e2bc', '#c4a67c'],
    STONE_EDGE,
    line(
      times(Math.floor(width / 30), i => `M${i * 30 - width / 2 + 6} ${-16 - (i % 3) * 24}h20`),
      '#8a6a4466',
      3,
    ),
  );

/**
 * The crown is painted after the trunk and hangs a little below the trunk's top at -34, so no gap
 * shows between them. The foot is the origin.
 */
const oak = (): Ink =>
  limb('M0 0V-34', '#8a5a34', '#4e2a12', 9) +
  solid(
    'M-40-30Q-58-58-32-74Q-26-108 4-100Q38-102 40-70Q58-50 38-30Q0-16-40-30Z',
    ['#a4e07a', '#4aa858', '#2a7a4c'],
    '#17502c',
  );

/**
 * Runs from the sky through far hills, castles and oaks to the near meadow, which is painted over
 * the feet of the buildings. The left castle is drawn in two groups with the same origin, the
 * second laying the door and banners over the wall and towers. The flowers are scattered by
 * remainders, so they never move between runs: number 7 lies at x = 1477 % 1360 - 680 = -563 and y
 * = 252 + 259 % 60 = 271, in colour 7 % 3 = 1.
 */
export const castle = () =>
  scene(
    shape(SKY, ['#2f86e0', '#9fdcff 0.55', '#fff4d8']),
    spots({ radial: ['#fffff0', '#fff4b888 0.35', '#fff4b800'] }, [120, -210, 180]),
    each(
      [
        [-260, -240, 0.9],
        [330, -262, 0.8],
        [20, -150, 0.5],
        [640, -290, 0.7],
      ],
      cloud('#ffffff', '#c8e4fa'),
    ),
    shape('M-693 110L-520-40L-430 30L-260-90L-90 60L60-20L200 70L380-70L520 40L693-50V200H-693Z', [
      '#a8c8f0',
      '#dcecf8',
    ]),
    shape('M-693 140Q-400 60-100 130T693 110V320H-693Z', ['#b4e48a', '#7ac870'], '#3a8a4c'),
    at(
      [-470, 196],
      at([0, 0, 1.1], wall(420)),
      at([0, -40, 1.3], keepTower(210, '#2f6ad0')),
      at([-120, 0, 1.15], keepTower(180, '#d83c4c')),
      at([120, 0, 1.15], keepTower(160, '#d83c4c')),
    ),
    at(
      [-470, 196],
      solid(
        'M-32 4V-52Q0-90 32-52V4Z',
        ['#8a5a34', '#5a3418'],
        STONE_EDGE,
        line('M-16-80V4M0-90V4M16-80V4M-32-30H32', '#3c200a88', 3),
      ),
      at([-62, -94], banner('#2f6ad0')),
      at([62, -94], banner('#2f6ad0')),
    ),
    at(
      [540, 190],
      wall(340),
      at([-70, 0, 1.1], keepTower(170, '#2f6ad0')),
      at([80, 0, 1.2], keepTower(220, '#d83c4c')),
      at([4, -92], banner('#d83c4c')),
    ),
    each(
      [
        [-230, 196, 0.9],
        [-176, 208, 0.7],
        [270, 190, 0.7],
        [318, 204, 0.9],
        [-690, 214, 1.1],
      ],
      oak(),
    ),
    shape('M-693 200Q-420 170-60 214T693 190V322H-693Z', ['#c4f08a', '#5cbc5c', '#3a9a4c'], '#2a7a3c'),
    shape('M-494 192Q-440 240-300 260T-160 322H-20Q-80 260-220 236T-436 192Z', ['#fff0c4', '#e8c88a'], '#b8925a'),
    times(24, i =>
      spots(['#ffffff', '#ffe27a', '#ff9ab4'][i % 3], [((i * 211) % 1360) - 680, 252 + ((i * 37) % 60), 4]),
    ),
  );

/**
 * Drawn for the right side, with its uneven edge towards the middle. `spring` puts it at x = 440,
 * so the straight edge at 270 lands at 710, beyond the sky's 693, and its outline there stays out
 * of view. The top at -330 passes the screen edge likewise.
 */
const rockFace = (): Ink =>
  solid(
    'M-20-330H270V200H-40Q-74 120-40 30Q-72-60-24-130Q-60-220-20-330Z',
    { across: ['#7fd8b0', '#2f9a84 0.4', '#145c60'] },
    '#0c3c44',
    line(
      'M30-300Q-10-220 20-150M60-120Q10-50 40 20M10 80Q-20 120 10 170M120-280Q90-180 120-90M100 60Q70 110 100 180',
      '#0c3c4444',
      7,
    ),
    line('M-30-200q30 14 60 4M-40 40q36 12 70 0M-44 160q30 10 60 0', '#c8ffdc88', 6),
  );

/**
 * The origin is the middle of the upper edge, and the water falls to `height`. It widens by a
 * fifth: a width of 104 spans -52 to 52 above and about -62 to 62 below. Four streaks stop 30
 * short of the bottom, and seven foam spots, painted last, reach past both lower corners and hide
 * the straight edge.
 */
const waterfall = (width: number, height: number): Ink =>
  shape(
    `M${-width / 2} 0Q0-16 ${width / 2} 0L${width * 0.6} ${height}H${-width * 0.6}Z`,
    { across: ['#8fe4ff', '#ffffff 0.3', '#a8ecff 0.55', '#ffffff 0.8', '#7fd4f8'] },
    '#ffffffaa',
    4,
  ) +
  times(4, i => line(`M${(i - 1.5) * width * 0.24} ${20 + i * 14}V${height - 30}`, '#4ab4e066', 4)) +
  times(7, i => spots('#ffffff', [(i - 3) * width * 0.22, height + (i % 2) * 8, 17 + (i % 3) * 5]));

/**
 * Five equal leaves share one foot and are turned by -60, -30, 0, 30 and 60, which spreads them
 * into a fan.
 */
const fern = (): Ink =>
  times(5, i => at([0, 0, 1, i * 30 - 60], solid('M0 0Q-16-44 0-84Q16-44 0 0Z', ['#c4f48a', '#3aa868'], '#14603c')));

/**
 * The notched leaf lies beneath, and five petals fan out from (-6, -4) with turns of -68 to 68 in
 * steps of 34. Each petal overlaps the one before it, so the upright middle petal is partly
 * covered by its right neighbour.
 */
const lily = (): Ink =>
  solid('M0 0L40-12C-10-26-56-16-56 2C-56 24 56 24 56 2Q54-4 46-8Z', ['#a8ec8a', '#3aa86a'], '#14603c') +
  times(5, i => at([-6, -4, 1, i * 34 - 68], solid('M0 0Q-13-20 0-40Q13-20 0 0Z', ['#ff9ac4', '#fff0f6'], '#b03a74')));

/** A pool below falling water, where a shell holds a pearl. */
export const spring = () =>
  scene(
    shape(SKY, ['#0e7a94', '#5fe0cc 0.55', '#e4fff0']),
    times(5, i => shape(`M${i * 90 - 190}-330h44L${i * 190 - 300} 200h-110Z`, ['#ffffff66', '#ffffff00'])),
    shape('M-400 150Q-330 10-230-4T-110-44H50Q90-50 150-14T250 20T380 150Z', ['#8fe0c8', '#c8f8e0']),
    at([-30, -40], waterfall(70, 170)),
    shape('M-693 130H693V322H-693Z', ['#8ff0ec', '#2fb8dc', '#1a84c4']),
    times(26, i => line(`M${((i * 263) % 1300) - 650} ${150 + ((i * 47) % 160)}q14-7 28 0t28 0`, '#ffffff99', 3)),
    bothSides(at([440, 0], rockFace())),
    at([-510, -336], waterfall(104, 510)),
    at([524, -336], waterfall(92, 500)),
    each(
      [
        [-420, 190, 0.9, -10],
        [-640, 40, 0.9, 20],
        [-430, -130, 0.7, -30],
        [420, 190, 0.9, 10],
        [640, -60, 0.9, -20],
        [430, -30, 0.7, 30],
      ],
      fern(),
    ),
    each(
      [
        [-250, 236, 1],
        [-330, 286, 0.8],
        [300, 250, 1],
        [180, 290, 0.8],
      ],
      lily(),
    ),
    at(
      [-630, 240, 1.4],
      scallop(['#ffe4f0', '#ff9ac4'], '#9a3a6c', '#ffffff99'),
      spots(['#ffffff', '#d8c8ff'], [0, 10, 13]),
    ),
    strewn(20, 0.24, shape(DROP, '#ffffff88')),
  );

/** A pillar of rock in the mist, with pines on its top. */
const peak = (height: number, light: string, shade: string): Ink =>
  solid(
    `M-74 30Q-50 ${-height * 0.4}-56 ${-height * 0.8}Q-30 ${-height * 1.05} 6 ${-height}Q48 ${-height} 50 ${-height * 0.7}Q46 ${-height * 0.3} 78 30Z`,
    { across: [light, shade] },
    darker(shade, 0.5),
    line(
      `M-20 ${-height * 0.86}Q-30 ${-height * 0.5}-14 ${-height * 0.2}M18 ${-height * 0.8}Q8 ${-height * 0.5} 26 ${-height * 0.1}`,
      darker(shade, 0.3),
      5,
    ),
    shape(
      `M-90 ${-height * 0.78}Q-20 ${-height * 0.7} 0 ${-height * 0.82}T80 ${-height * 0.74}V${-height * 1.2}H-90Z`,
      ['#8fd89a', '#2f7a6c'],
    ),
  );

/**
 * The three tufts reuse one shape at different sizes and are painted after the trunk, covering its
 * tip at (-6, -70). The origin is the foot of the trunk, so the tree can be set straight on a
 * peak's top.
 */
const pine = (): Ink =>
  limb('M0 0Q8-34-6-70', '#8a5a3c', '#3c1c12', 7) +
  each(
    [
      [-14, -70, 1],
      [18, -44, 0.8],
      [-20, -34, 0.6],
    ],
    solid('M-40 6Q-44-12-16-14Q0-28 20-14Q46-12 40 6Q0 14-40 6Z', ['#7fd08a', '#1f6a54'], '#0c3430'),
  );

/**
 * The roof is painted over the tops of both posts, and the gilded plate hangs below it. The origin
 * lies between the feet of the posts.
 */
const gate = (): Ink =>
  limb('M-46 0V-104M46 0V-104', '#e0523c', '#5a1014', 13) +
  solid('M-84-104Q0-84 84-104L96-128Q0-106-96-128Z', ['#4f9aa4', '#1c4c5c'], '#0c2430') +
  gilded('M-18-92H18V-62H-18Z');

/**
 * Pines and gate are placed by hand on the peaks, so changing a peak means moving what stands on
 * it. The left peak tops out at 220 - 270 × 1.5 = -185, where its pine stands at -186; the one at
 * x = 360 ends at 230 - 170 = 60, with the gate at 66. The first cloud floor parts the pale far
 * peaks from the dark near ones. The last covers the peaks' feet and the lower part of the two
 * swords, which are turned almost half round.
 */
export const swordPeak = () =>
  scene(
    shape(SKY, ['#101c4c', '#2a5c84 0.5', '#8fd0b8 0.85', '#f0f0c8']),
    spots({ radial: ['#f8ffe8aa', '#d8fff000'] }, [250, -190, 190]),
    spots(['#fffff4', '#d0f0d8'], [250, -190, 84]),
    strewn(14, 0.16, glints([0, 0, 30])),
    each(
      [
        [-240, 150, 1],
        [40, 160, 0.8],
        [150, 150, 1.1],
        [420, 150, 0.9],
      ],
      peak(250, '#7fb4bc', '#5a94a4'),
    ),
    cloudFloor(70, '#bfe0da', '#84b4b8'),
    at([-560, 220, 1.5], peak(270, '#6a94a4', '#2a4c68')),
    at([570, 220, 1.6], peak(250, '#6a94a4', '#2a4c68')),
    at([-350, 230, 1], peak(210, '#6a94a4', '#2a4c68')),
    at([360, 230, 1], peak(170, '#6a94a4', '#2a4c68')),
    at([-590, -186, 1.1], pine()),
    at([610, -170, 1.1], moved('scale(-1 1)', pine())),
    at([-340, 30, 0.8], pine()),
    at([350, 66, 0.7], gate()),
    at([-466, 176, 4, 186], sword('#b07aff')),
    at([478, 160, 4, 172], sword('#3fffb0')),
    cloudFloor(186, '#f4fffa', '#9fd0cc'),
  );
