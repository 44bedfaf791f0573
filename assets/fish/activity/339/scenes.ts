/** A village on the days before the new year: its street at dusk, and where each day's chore is done. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  around,
  ball,
  blossom,
  chip,
  fluffy,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';
import { chicken, duck, FOODS, jar, lantern, paperCut } from './things';

/**
 * Frames, beams and outlines of the buildings share this brown.
 */
const TIMBER = '#5a2c18';
/**
 * Two colours make a blend, here from white to a pale blue.
 */
const SNOW_FILL = ['#ffffff', '#cfe2f8'];

/**
 * Fills the whole field, x -693 to 693 and y -320 to 320, so it must come first in a scene or it
 * hides what was drawn before. A number after a colour sets its place in the blend.
 */
const sky = (...colours: string[]): Ink => shape('M-693-320H693V320H-693Z', colours);
/**
 * Covers everything from y down to the lower edge, so whatever stands on the ground has to be
 * drawn after it.
 */
const ground = (y: number, colours: string[], edge = 'none'): Ink =>
  shape(`M-693 ${y}H693V320H-693Z`, colours, edge, 4);

/**
 * Remainders scatter the flakes without chance, so a scene looks the same each time. Flake 7 gets
 * x 1603 % 1386 - 693 = -476, y 959 % 560 - 320 = 79 and radius 2 + 3 = 5.
 */
const flakes = (count: number): Ink =>
  times(count, i => spots('#ffffffcc', [((i * 229) % 1386) - 693, ((i * 137) % 560) - 320, 2 + (i % 4)]));

/**
 * One ray with a white tip is repeated 14 times around the centre. Rays start at 0.3 of r, which
 * leaves the middle open, and their width grows with r: 84 gives 3.5.
 */
const firework = (x: number, y: number, r: number, colour: string): Ink =>
  at([x, y], around(14, line(`M0 ${-r * 0.3}V${-r}`, colour, r / 24) + spots('#fff', [0, -r, r / 20])));

/**
 * The count is rounded up so that the row reaches the right edge: a step of 170 gives 9 lanterns,
 * the last at x 710, partly outside. Odd ones hang 12 lower. The step divides the width and must
 * be above zero.
 */
const lanternsAlong = (y: number, step = 170, scale = 0.7): Ink =>
  line(`M-693 ${y - 50}Q0 ${y - 10} 693 ${y - 50}`, '#3a1a28', 3) +
  times(Math.ceil(1386 / step), i => at([-650 + i * step, y - 4 + (i % 2) * 12, scale], lantern()));

/**
 * The strip grows with its text, 34 for each letter. Four letters make it end at 4 * 34 + 6 = 142,
 * with the letters at y 6, 40, 74 and 108. x is the middle of the strip, while y lies near its
 * top.
 */
const couplet = (x: number, y: number, text: string): Ink =>
  at(
    [x, y],
    shape(`M-20-16H20V${text.length * 34 + 6}H-20Z`, [RED, '#b8182c'], GILT, 3),
    [...text].map((letter, i) => written(letter, 0, 6 + i * 34, 27, '#ffe27a')).join(''),
  );

/**
 * Centred on x and y. Its bars follow the size: a window of 200 by 170 has uprights at -50, 0 and
 * 50 and crossbars at about -29 and 29. The bars are joined into one path and stroked together.
 */
const lattice = (x: number, y: number, width: number, height: number, glow: string[]): Ink =>
  at(
    [x, y],
    shape(`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}Z`, glow, TIMBER, 9),
    line(
      times(3, i => `M${(i - 1) * width * 0.25} ${-height / 2}v${height}`) +
        times(2, i => `M${-width / 2} ${(i * 2 - 1) * height * 0.17}h${width}`),
      TIMBER,
      5,
    ),
  );

/** Stands on the origin, with snow on its roof. */
const house = (width: number, height: number, wall = '#b8703c'): Ink =>
  shape(`M${-width * 0.42} 0V${-height}H${width * 0.42}V0Z`, [wall, '#6a3420'], TIMBER, 4) +
  bothSides(lattice(width * 0.24, -height * 0.5, width * 0.2, height * 0.42, ['#fff0a0', '#ffb04a'])) +
  shape(`M${-width * 0.08} 0V${-height * 0.7}H${width * 0.08}V0Z`, ['#c8303c', '#7a1420'], TIMBER, 4) +
  piece(
    `M${-width * 0.58} ${-height * 0.9}Q0 ${-height * 2.1} ${width * 0.58} ${-height * 0.9}Q0 ${-height * 1.12} ${-width * 0.58} ${-height * 0.9}Z`,
    SNOW,
    folds(`M${-width * 0.3} ${-height * 1.1}Q0 ${-height * 1.5} ${width * 0.3} ${-height * 1.1}`, '#8ab0e8', 4),
  );

/**
 * Each bump is a relative curve of 1386 / bumps, so any count from one up ends exactly at the
 * right edge. Crests rise 22 above y, half of the 44 given to the control point. The shape closes
 * at 330, which keeps its lower outline out of view.
 */
const drift = (y: number, bumps: number): Ink =>
  shape(
    `M-693 ${y}` + times(bumps, () => `q${693 / bumps} -44 ${1386 / bumps} 0`) + 'V330H-693Z',
    SNOW_FILL,
    '#9ab8e0',
    3,
  );

/** A wall of planks above a floor, with beams. */
const room = (wall: string[], floor: string[]): Ink =>
  sky(...wall) +
  line(
    times(11, i => `M${-630 + i * 126}-320V130`),
    '#3a140c22',
    5,
  ) +
  ground(130, floor, TIMBER) +
  line(
    times(9, i => `M${-560 + i * 140} 130L${-760 + i * 190} 320`),
    '#3a140c33',
    4,
  ) +
  shape('M-693-320H693V-290H-693Z', ['#8a4a28', TIMBER]);

/**
 * The foot of the trunk is at y 130, not on the origin, so the tree stands 130 below the place it
 * is given. Blossoms step 16 to the right, with heights scattered by a remainder between -112 and
 * -39; every third one is paler.
 */
const plumTree = (): Ink =>
  rod(
    'M0 130C-10 60 20 20-20-40C-40-80-20-120 20-150M-8 10C40-10 70-50 110-60M-22-46C-70-70-90-110-130-110',
    WOOD,
    13,
  ) + times(16, i => blossom(-128 + i * 16, -112 + ((i * 41) % 74), 11, i % 3 ? '#ff8aa8' : '#ffd0dc'));

/**
 * The outer wisps are one line mirrored, while the middle one lies on the axis and is drawn once.
 * They rise from the given point.
 */
const steam = (x: number, y: number): Ink =>
  at([x, y], bothSides(line('M16 0Q2-22 16-40T16-80', '#ffffff99', 9)), line('M0-10Q-12-30 0-50T0-92', '#ffffff99', 9));

/**
 * Only the left pan has a lid, drawn over it and reaching y -38, so its steam starts higher, at
 * -44, than the -20 of the open pan. The stove's foot is at y 130.
 */
const stove = (): Ink =>
  piece(
    'M-190 130V-10H170V130Z',
    '#c87a4a',
    folds('M-190 34H170M-190 82H170M-100-10V34M0-10V34M90-10V34M-50 34V82M50 34V82', TIMBER, 3),
  ) +
  shape('M-60 130V74Q-10 30 40 74V130Z', ['#ffe27a', '#ff6a1c', '#8a1c0c'], TIMBER, 5) +
  piece(oval(-90, -14, 66, 16), '#4a4860') +
  piece(oval(84, -14, 60, 15), '#4a4860') +
  piece('M-142-16Q-90-60-38-16Z', '#d8a050', folds('M-130-26Q-90-44-50-26', WOOD, 3)) +
  steam(-90, -44) +
  steam(84, -20);

/**
 * Painted from back to front: sky, moon and fireworks, the far drift, the houses, the near drift,
 * then the flakes over all. The outer houses stand at 170, between the far drift and the crests of
 * the near one at 188.
 */
const village = (): Ink =>
  sky('#7a2f9a', '#f0607a 0.42', '#ffc27a 0.66', '#ffe6b0') +
  spots('#fff6d0', [-180, -226, 40]) +
  firework(440, -200, 84, '#ffd84a') +
  firework(-480, -170, 70, '#7ae8ff') +
  firework(150, -250, 52, '#ff9ad0') +
  drift(90, 4) +
  at([-480, 170], house(320, 120)) +
  at([490, 170], house(330, 126)) +
  at([0, 130], house(300, 104)) +
  drift(210, 6) +
  flakes(70);

/**
 * The stove fills x -440 to -80, so the four red strings start to its right, at -50, and go on 34
 * apart. Chips on a string swing 6 to either side in turn.
 */
const kitchen = (): Ink =>
  room(['#f0b878', '#d88a4c'], ['#a8603a', '#6a3420']) +
  lattice(-560, -90, 150, 180, ['#8ad0ff', '#e8f8ff']) +
  at([-250, 20], stove()) +
  times(4, i =>
    at(
      [-50 + i * 34, -200 + (i % 2) * 10],
      line('M0-90V-20', WOOD, 3),
      times(4, k => chip(oval(k % 2 ? 6 : -6, -14 + k * 13, 6, 12), RED)),
    ),
  );

/**
 * The two couplets hang 102 to either side of the house's middle at x -90, and must move with it.
 * They end at y 92, above the snow crests at 108, so the drift drawn later leaves their text
 * clear.
 */
const yard = (): Ink =>
  sky('#8ac8f8', '#d8f0ff 0.6', '#f4fbff') +
  at([-90, 110], house(620, 190, '#c8906a')) +
  couplet(-192, -50, '春满人间') +
  couplet(12, -50, '福临门第') +
  drift(130, 5) +
  at([-560, 100], plumTree()) +
  at([560, 100], plumTree()) +
  flakes(46);

/**
 * The expression 600 - i * 1200 puts a jar at each side, at 600 and -600. The shelf is drawn
 * before the three dishes, so their plates overlap its edge. The snow-coloured oval goes over the
 * tub's rim to fill it.
 */
const mill = (): Ink =>
  room(['#d8c090', '#b08a58'], ['#9a8468', '#5a4a3a']) +
  lattice(-540, -100, 170, 170, ['#ffe8a0', '#fff8dc']) +
  piece('M-246 44H-14V66H-246Z', '#a8683a') +
  rod('M-226 66V210M-34 66V210', WOOD, 14) +
  times(2, i => at([600 - i * 1200, 90, 1.4], jar())) +
  piece('M-170-138H30V-126H-170Z', WOOD) +
  times(3, i => at([-136 + i * 66, -164, 0.7], FOODS.doufu)) +
  at(
    [20, 200],
    piece('M-70-20H70L56 50H-56Z', '#b8783a', line('M-66 0H66M-60 34H60', GILT, 5)),
    piece(oval(0, -20, 70, 18), SNOW),
  );

/**
 * Six stripes always share the width, so a wider awning has wider stripes: 520 gives about 87
 * each, from -260 to 260. The posts are drawn last, 8 inside the ends, and reach y 160 in the
 * scene.
 */
const awning = (x: number, width: number, colour: string): Ink =>
  at(
    [x, -170],
    times(6, i =>
      shape(
        `M${(i - 3) * (width / 6)} -60h${width / 6}v70q${-width / 12} 34 ${-width / 6} 0Z`,
        i % 2 ? ['#fff', '#f0e0d0'] : [colour, colour],
        TIMBER,
        3,
      ),
    ),
    bothSides(rod(`M${width / 2 - 8}-30V330`, WOOD, 11)),
  );

/**
 * The rail runs from x -490 to -10, and the five joints hang from -440 to -56, within its ends.
 * The counters come later than the goods and awnings, so they stand in front.
 */
const market = (): Ink =>
  sky('#ffc890', '#ffe8c0 0.6', '#fff6e4') +
  times(4, i => at([-560 + i * 370, 90], house(300, 120))) +
  ground(100, ['#d8b08a', '#9a6a4a'], TIMBER) +
  awning(-250, 520, RED) +
  line('M-490-96H-10', TIMBER, 7) +
  times(5, i => at([-440 + i * 96, -46], at([0, 0, 0.9], FOODS.rou))) +
  piece('M-500 110H0V190H-500Z', '#b8703c', folds('M-380 110V190M-250 110V190M-120 110V190', TIMBER, 4)) +
  awning(440, 380, '#3a8ad0') +
  piece('M260 110H620V190H260Z', '#b8703c') +
  lanternsAlong(-264);

/**
 * The fence comes before the birds, so they appear in front of it. Its 16 pickets are 92 apart,
 * from -680 to 700, which carries the fence past the right edge.
 */
const farm = (): Ink =>
  sky('#7ac8f0', '#e0f6ff 0.6', '#fff8e0') +
  shape('M-693 60Q-400-40-100 50T693 20V320H-693Z', ['#e8f4ff', '#a8d8a0'], '#7ab088', 3) +
  at([-520, 120], house(260, 110)) +
  piece(
    'M-60 130Q-50-30 40-40Q130-30 140 130Z',
    '#f0c040',
    folds('M-30 60Q40 40 110 60M-40 100Q40 84 124 100M40-36V120', WOOD, 4),
  ) +
  ground(130, ['#c8d890', '#8aa85a'], '#5a7a3a') +
  times(16, i => at([-680 + i * 92, 130], piece('M-10-66L0-80L10-66V30H-10Z', '#d8a868'))) +
  rod('M-693 86H693M-693 120H693', '#d8a868', 8) +
  at([-500, 74, 0.8], duck()) +
  at([-112, 66, 0.9], chicken()) +
  at([-14, 84, 0.7], chicken());

/**
 * The window's uprights fall at x -375, -250 and -125. The paper cuts, about 50 in radius, sit in
 * the first, third and fourth columns, leaving the second bare. Their x list must hold as many
 * numbers as times counts.
 */
const parlour = (): Ink =>
  room(['#f8d0b0', '#e8a080'], ['#b8604a', '#6a2c28']) +
  lattice(-250, -60, 500, 300, ['#bfe4ff', '#fff4dc']) +
  times(3, i => at([[-446, -182, -66][i], -60 + (i % 2) * 44, 0.6, i * 14], paperCut())) +
  couplet(-560, -190, '花开富贵') +
  couplet(60, -190, '竹报平安') +
  piece(
    'M-520 130H20V200H-520Z',
    '#c8404a',
    times(6, i => blossom(-470 + i * 90, 166, 14, '#ffd0a0')),
  );

/**
 * Jars stand on the shelves: the base at 46 scaled by 0.9 is 41 below the jar's middle, so a jar
 * at -192 ends at about -151, on the plank at -150. Shelves are 130 apart, and jars and planks
 * must shift together.
 */
const inn = (): Ink =>
  room(['#b86a3c', '#8a4424'], ['#7a3c24', '#3a1810']) +
  times(
    2,
    row =>
      piece(`M-620 ${-150 + row * 130}H-20V${-134 + row * 130}H-620Z`, WOOD) +
      times(6, i => at([-570 + i * 100, -192 + row * 130, 0.9], jar())),
  ) +
  piece('M-640 120H40V250H-640Z', '#a85a2c', folds('M-640 160H40M-470 120V250M-300 120V250M-130 120V250', TIMBER, 4)) +
  at(
    [130, -200],
    rod('M-30-90H60', WOOD, 7),
    piece('M-24-84H54V70L15 50L-24 70Z', RED, line('M-16-76H46V52', GILT, 3), written('酒', 15, -14, 58, '#ffe27a')),
  ) +
  lanternsAlong(-250, 230);

/**
 * The fireworks are painted over the window, so nothing clips them. Their centres and radii keep
 * them inside its frame, x -210 to 210 and y -215 to 35; a larger one would burst across the wall.
 */
const hall = (): Ink =>
  room(['#c83a3a', '#8a1c30'], ['#a8482c', '#4a1420']) +
  lattice(0, -90, 420, 250, ['#141a5a', '#5a2a8a']) +
  firework(-110, -120, 54, '#ffd84a') +
  firework(110, -90, 60, '#7ae8ff') +
  firework(0, -160, 40, '#ff9ad0') +
  times(2, i =>
    at([560 - i * 1120, -60], gilded(oval(0, 0, 66)), piece(oval(0, 0, 54), RED), written('福', 0, 0, 72, '#ffe27a')),
  );

/**
 * Gives the backdrops one size, matching the field that sky fills.
 */
const scene = (ink: Ink): Picture => drawing(BACKDROP_SIZE, ink);

/**
 * Draws at each call, while the pictures in PLACES are drawn once, when the module loads.
 */
export const street = (): Picture => scene(village());

/** By the names of their pictures. */
export const PLACES: Readonly<Record<string, Picture>> = {
  bg_zuob: scene(kitchen()),
  bg_sfz: scene(yard()),
  bg_mdf: scene(mill()),
  bg_qmr: scene(market()),
  bg_zzj: scene(farm()),
  bg_thh: scene(parlour()),
  bg_qdj: scene(inn()),
  bg_nyf: scene(hall()),
};

/** The dinner's table, laden from end to end. */
export const table = (): Picture =>
  drawing(
    [1120, 250],
    piece(
      'M-500 0Q-470 120-420 124H420Q470 120 500 0Z',
      '#8a2430',
      folds('M-300 20L-280 120M-100 30V124M100 30V124M300 20L280 120', '#3a0a14', 5),
    ),
    piece(oval(0, -10, 540, 78), '#c8403c', line(oval(0, -12, 500, 62), GILT, 4)),
    ['niangao', 'tangbing', 'doufu', 'matang', 'jiu', 'doufu', 'tangbing', 'niangao']
      .map((food, i) => at([-392 + i * 112, -30 + (i % 2) * 34], FOODS[food]))
      .join(''),
    ball(-470, -16, 12, SNOW) + ball(470, -16, 12, SNOW),
  );

/** The pane of a window, to be cleaned. */
export const pane = (): Picture => drawing([220, 190], lattice(0, 0, 200, 170, ['#8ad4ff', '#f4fcff']));

/**
 * The back curves up to y -76, just beyond the picture's upper edge at -75. Scaling by 0.99 and
 * moving down 3 brings the chair to about -72 and 72, leaving room for its outline.
 */
export const chair = (): Picture =>
  drawing(
    [130, 150],
    at(
      [0, 3, 0.99],
      piece('M-50-66Q0-86 50-66V70H-50Z', '#b8602c', line('M-38-52Q0-66 38-52V56H-38Z', GILT, 3)),
      piece(fluffy(10, 34, 30), RED),
      written('坐', 0, 0, 34, '#ffe27a'),
    ),
  );
