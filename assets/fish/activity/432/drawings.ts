/** A journey at sunrise: ink-washed peaks, balloons, a wall along the ridge, and a panda with a rucksack. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Palettes shared by the figures below. Their edge colours also serve as outlines for plain
 * solids, so changing one recolours more than the fur or cloth it is named for.
 */
const SNOW = skinOf('#f6f2ea', { back: '#d2cabd', belly: '#ffffff', edge: '#2c2836' });
const COAL = skinOf('#3c3a4e', { back: '#232230', belly: '#65637e', edge: '#12111c' });
const VEST = skinOf('#ff9a3c', { back: '#e06a14', belly: '#ffe0a8', edge: '#6a2a08' });
const DENIM = skinOf('#4aa4e8', { back: '#226cb4', belly: '#b4e2ff', edge: '#10386a' });
const LEATHER = skinOf('#c87a3c', { back: '#8c4c1c', belly: '#f0bc84', edge: '#4a2208' });
/**
 * RED and STEEL are plain gradient lists running from light to dark, for use as fills; unlike the
 * skins they carry no edge, so an outline has to be given beside them.
 */
const RED = ['#ff7a5c', '#d03222'];
const STEEL = ['#f4f8ff', '#a4b4cc'];

/** The same scatter at every bake, from -0.5 to 0.5. */
const scatter = (index: number, step: number) => ((index * step) % 1) - 0.5;

/** Its chin lies on the origin. */
const head = (): Ink =>
  bothSides(shell(oval(54, -110, 22), COAL)) +
  shell('M0-124C58-124 82-90 80-54C78-14 42 2 0 2C-42 2-78-14-80-54C-82-90-58-124 0-124Z', SNOW) +
  bothSides(at([33, -60, 1, -24], shape(oval(0, 0, 18, 24), COAL.flank))) +
  eye(-30, -62, 11, '#fff', -0.1) +
  eye(30, -62, 11, '#fff', -0.1) +
  spots('#ff9d9daa', [-54, -30, 11], [54, -30, 11]) +
  shape('M-15-24Q0-2 15-24Z', '#e8506a', SNOW.edge) +
  shape('M-10-40Q0-46 10-40Q8-30 0-29Q-8-30-10-40Z', COAL.back);

/**
 * The origin is the middle of the brim. Both wearers seat it 116 above the chin: the panda's head
 * is at 4 and its hat at -112, while the rider uses -116 inside the head's own space.
 */
const hat = (): Ink =>
  solid(oval(0, 0, 88, 17), ['#ffe9a8', '#e0a84a'], LEATHER.edge) +
  solid('M-50-2Q-46-52 0-52Q46-52 50-2Q0 12-50-2Z', ['#fff0bc', '#e8b458'], LEATHER.edge) +
  line('M-50-7Q0 8 50-7', '#d03222', 9);

/**
 * Drawn around the wearer's back, with the bedroll above the bag. One side pocket is written out
 * and bothSides supplies the other. Callers place it before the body, so that the body covers its
 * middle.
 */
const rucksack = (): Ink =>
  shell('M-92-20Q-100-60-60-62H60Q100-60 92-20V92Q90 112 66 112H-66Q-90 112-92 92Z', DENIM) +
  bothSides(shell('M88 20H108Q118 30 112 78H90Z', DENIM)) +
  solid('M-84-88H84Q100-76 84-64H-84Q-100-76-84-88Z', RED, '#6a1410', line('M-50-88V-64M50-88V-64', '#ffe680', 7));

/**
 * Centred on the origin, so that it can be hung at the end of the neck strap with a single offset.
 */
const camera = (): Ink =>
  solid('M-26-16H-12L-8-24H8L12-16H26V16H-26Z', ['#5a5a74', '#2c2a3c'], COAL.edge) +
  solid(oval(0, 1, 13), STEEL, COAL.edge) +
  spots('#3fa0ea', [0, 1, 8]) +
  spots('#fff', [-3, -3, 2.6], [19, -9, 2.4]);

/**
 * The creases at x -16 and 16 run between the corners of the zigzag outline, so the two must move
 * together. The red route ends at 36, -20, under the red spot that marks the goal.
 */
const mapSheet = (): Ink =>
  solid(
    'M-44-30L-16-38L16-30L44-38V26L16 34L-16 26L-44 34Z',
    ['#fffbe8', '#f0d8a0'],
    LEATHER.edge,
    shape('M-50 40L-16 0L10 18L50-14V40Z', '#a4dc8c'),
    line('M-34 18Q-14-18 8 4T36-20', '#e2402c', 3.5),
    line('M-16-38V26M16-30V34', '#c8a060', 2),
  ) + spots('#e2402c', [36, -21, 5]);

/**
 * Parts are painted from back to front: rucksack, feet, body, vest and straps, camera, arms, map,
 * then head, scarf and hat. The head comes late to cover the neck and shoulders. The arms are
 * written separately because they differ: the right one is raised and the left one holds the map.
 */
export const panda = (): Picture =>
  drawing(
    [290, 370],
    at([0, 34], rucksack()),
    bothSides(shell(oval(38, 164, 30, 18), COAL)),
    shell('M-54 0H54Q84 60 74 150Q0 178-74 150Q-84 60-54 0Z', SNOW),
    shell('M-56 0H56Q78 50 74 104Q0 122-74 104Q-78 50-56 0Z', VEST, line('M0 0V120', VEST.edge, 2.4)),
    bothSides(solid('M26 62H58V92H28Z', ['#ffb868', '#e87a20'], VEST.edge), line('M40-4Q52 50 46 108', DENIM.back, 9)),
    line('M-34 2Q-14 44 0 50Q14 44 34 2', COAL.edge, 4),
    at([0, 62], camera()),
    shell('M58 10Q104 2 118-42Q134-54 138-30Q128 40 74 58Z', COAL),
    shell('M-58 10Q-104 20-112 60Q-106 84-86 76Q-76 52-60 50Z', COAL),
    at([-98, 66, 0.95], moved('rotate(-10)', mapSheet())),
    at([0, 4], head()),
    solid('M-52 2Q0 24 52 2Q44 26 0 27Q-44 26-52 2Z', RED, '#6a1410'),
    at([0, -112], hat()),
    glints([126, -70, 9], [-126, 0, 7]),
  );

/** The traveller as seen from the side, for the saddle and the seat. */
const rider = (): Ink =>
  at([-22, -6, 0.42], rucksack()) +
  shell('M-20-8Q0-24 18-6L20 40H-22Z', VEST) +
  at([0, -14, 0.52], head(), at([0, -116], hat()));

/**
 * Centred on its canvas so that it turns in place. The rim is stroked twice, 9 wide in dark and
 * then 4 wide in grey, which leaves a dark border of 2.5 on both sides. Eight spokes at steps of
 * 45 degrees close the circle.
 */
export const wheel = (): Picture =>
  drawing(
    [76, 76],
    line(oval(0, 0, 31), COAL.edge, 9),
    line(oval(0, 0, 31), '#6a6880', 4),
    times(8, i => moved(`rotate(${i * 45})`, line('M0 0V-27', '#c8d4e4', 2))),
    gilded(oval(0, 0, 7)),
  );

/**
 * The wheels are left out so that they can turn on their own. The frame ends at -62, 76 and 62,
 * 76, where the wheels are centred; y grows downwards here but upwards in the layouts, which
 * therefore say -76. Arm and leg are drawn after the rider, to lie over the body and the frame.
 */
export const bicycle = (): Picture =>
  drawing(
    [230, 296],
    limb('M-62 76L-24 20H42L62 76M-24 20L2 76L42 20M2 76H-62M42 20L34-4H56M-24 20L-30 2', '#ff6a4c', '#7a1a10', 6),
    solid('M-48-4H-14Q-18 8-34 8Z', ['#5a5a74', '#2c2a3c'], COAL.edge),
    solid('M48-6H84V22H52Z', ['#f0c890', '#b87a3c'], LEATHER.edge, line('M48 4H86M48 13H86', LEATHER.back, 2)),
    at([-22, -40], rider()),
    limb('M-12-8Q18-20 44-6', COAL.flank, COAL.edge, 13),
    limb('M-18 2Q22 18 4 54L14 74', COAL.flank, COAL.edge, 14),
  );

/**
 * A dark tyre with a steel hub of radius 16. The five marks are 72 degrees apart and stop at 13,
 * inside the hub.
 */
export const tyre = (): Picture =>
  drawing(
    [64, 64],
    solid(oval(0, 0, 28), ['#5a5a74', '#2c2a3c'], COAL.edge),
    solid(oval(0, 0, 16), STEEL, COAL.edge),
    times(5, i => moved(`rotate(${i * 72})`, line('M0-4V-13', '#5a6a84', 4))),
  );

/**
 * The rider is painted before the bodywork, which hides the lower half as if seated inside, and
 * the arm comes last to reach over the door. Tyres are left out to turn separately; centred 80
 * below the middle, at the sill, they reach down to 108 of the canvas's 122. The last two digits
 * of the windscreen's colours make it partly see-through.
 */
export const convertible = (): Picture =>
  drawing(
    [270, 244],
    at([-10, -14], rider()),
    solid('M38-8L64 28H48L26-8Z', ['#e4f8ffcc', '#a4dcf8cc'], DENIM.edge),
    solid('M-120 16H-60V-8H-120Z', LEATHER.belly, LEATHER.edge, line('M-104-8V16M-76-8V16', LEATHER.back, 5)),
    solid(
      'M-126 22Q-100 14 48 22Q108 24 122 50Q128 72 118 80H-122Q-132 50-126 22Z',
      ['#7fe0d0', '#22a498', '#0f7474'],
      '#08403e',
      line('M-130 48H124', '#fff6dc', 8),
      line('M-46 22V80M40 22V80', '#08403e66', 2.5),
    ),
    gilded(oval(110, 46, 8, 9)),
    limb('M4 4Q26 2 36 14', COAL.flank, COAL.edge, 12),
  );

/** The ticket for a draw. */
export const ticket = (): Picture =>
  drawing(
    [98, 74],
    moved(
      'rotate(-10)',
      solid(
        'M-42-26H42V-8Q32 0 42 8V26H-42V8Q-32 0-42-8Z',
        ['#fff3c8', '#ffc05a'],
        VEST.edge,
        shape('M-40 26L-14-8L0 8L12-4L30 26Z', DENIM.flank),
        shape('M-22 2L-14-8L-5 2Q-14 6-22 2Z', '#fff'),
        spots('#ff6a4c', [16, -12, 6.5]),
      ),
    ),
  );

/**
 * Returns ink and not a finished picture, because the board places it inside its own drawing. The
 * red needle points up and the blue one down.
 */
export const compass = (): Ink =>
  solid(oval(0, 0, 30), ['#fffbe8', '#f0d8a0'], LEATHER.edge) +
  shape('M0-24L7 0H-7Z', '#e2402c', '#6a1410', 1.4) +
  shape('M0 24L7 0H-7Z', '#4a7ac0', DENIM.edge, 1.4) +
  spots('#ffc21a', [0, 0, 4]);

/** Its basket hangs where the day's award lies. */
export const balloon = (colours: string[], edge: string): Picture =>
  drawing(
    [104, 150],
    line('M-26 26L-20 66M26 26L20 66', LEATHER.edge, 2.4),
    solid(
      'M0-72C34-72 50-46 50-22C50 6 24 28 18 38H-18C-24 28-50 6-50-22C-50-46-34-72 0-72Z',
      colours,
      edge,
      shape('M0-74C16-60 16 20 6 40H-6C-16 20-16-60 0-74Z', '#ffffff77'),
      bothSides(shape('M34-66C60-30 40 16 20 40H60V-66Z', '#ffffff44')),
    ),
    solid('M-22 62H22L17 74H-17Z', ['#f0c890', '#b87a3c'], LEATHER.edge),
  );

/**
 * The disc is 20 across on a canvas of 26, which leaves room for its outline.
 */
export const stop = (): Picture =>
  drawing([26, 26], solid(oval(0, 0, 10), ['#fffdf4', '#ffd28a'], VEST.edge), spots('#e2402c', [0, 0, 4.5]));

/**
 * The mark is 6 by 12 on a canvas of 8 by 14. Its outline of 1.6 reaches 0.8 outwards, within the
 * margin of 1.
 */
export const dash = (): Picture => drawing([8, 14], shape('M-3-6H3V6H-3Z', '#fff', '#d8481c', 1.6));

/**
 * Fades to the same colour at a lower opacity. The first seven characters are kept and 44 is
 * added, so #ffffffcc ends in #ffffff44. The colour must therefore be in the #rrggbb form, with or
 * without opacity; a short #fff would give a broken value.
 */
const cloud = (x: number, y: number, scale: number, colour = '#ffffffcc'): Ink =>
  at(
    [x, y, scale],
    shape('M-50 10Q-66-10-40-16Q-34-38-10-28Q10-46 28-24Q56-26 54-4Q66 10 46 12Z', [colour, `${colour.slice(0, 7)}44`]),
  );

/** A row of peaks that fade into mist. */
const peaks = (x: number, y: number, span: number, rise: number, colours: string[], count: number): Ink =>
  times(count, i => {
    // Varies the height without randomness, so every bake is the same. The factor runs through
    // 0.75, 1, 1.25, 0.875 and 1.125, then repeats; with a rise of 230 the first three peaks are
    // 172.5, 230 and 287.5 high.
    const height = rise * (0.75 + 0.25 * ((i * 7) % 5) * 0.5);
    // Each peak is 1.7 spans wide but starts one span after the last, so neighbours overlap and
    // leave no gap. The row ends at x + (count + 0.7) * span: 8 peaks with a span of 190 cover
    // 1653.
    return shape(
      `M${x + i * span} ${y}Q${x + (i + 0.3) * span} ${y - height * 0.4} ${x + (i + 0.55) * span} ${y - height}Q${x + (i + 0.9) * span} ${y - height * 0.5} ${x + (i + 1.7) * span} ${y}Z`,
      colours,
    );
  });

/**
 * The origin lies in the tower's body, with the foot 30 below it before scaling. The wall sets its
 * towers by hand, so a change to its curve means moving them too.
 */
const tower = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    solid('M-20 30V-16H20V30Z', ['#f0d4a4', '#b88a54'], LEATHER.edge, shape('M-7 30V8Q0-2 7 8V30Z', LEATHER.edge)),
    solid('M-25-16V-28H-15V-22H-5V-28H5V-22H15V-28H25V-16Z', ['#fbe4b8', '#c89a60'], LEATHER.edge),
  );

/** The wall that climbs along the ridge. */
const wall = (): Ink =>
  limb('M-360 90Q-250 10-170 40T0-14T170 30T360-40', '#e0bc84', LEATHER.edge, 15) +
  line('M-360 86Q-250 6-170 36T0-18T170 26T360-44', '#fff0cc', 3) +
  tower(-250, 20, 1) +
  tower(-82, -2, 0.9) +
  tower(86, -4, 0.85) +
  tower(262, -14, 0.8);

/**
 * Reuses the balloon's drawn content inside a larger scene, leaving its canvas size behind.
 */
const afloat = (x: number, y: number, scale: number, colours: string[], edge: string): Ink =>
  at([x, y, scale], balloon(colours, edge).svg);

/**
 * Paints the backdrop from far to near: sky and sun, two rows of peaks, the wall twice, the meadow
 * with its path, then clouds, balloons and grass. Sky and meadow stretch with the given size,
 * while landmarks keep fixed distances from the middle.
 */
export function sunrise([width, height]: Size): Picture {
  // Half sizes, because the origin is the middle of the canvas: the edges lie at -x, x, -y and y.
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#5ab8f0', '#bfe6f6 0.4', '#ffe6b0 0.66', '#ffb878']),
    spots({ radial: ['#fffbe0', '#ffdc7a 0.5', '#ffdc7a00'] }, [-40, -60, 190]),
    peaks(-x - 60, 90, 190, 230, ['#8cb8d8', '#ffe8cc'], 8),
    peaks(-x - 120, 150, 260, 200, ['#5c9cb0', '#d8e8c0'], 6),
    at([430, -20], wall()),
    at([-470, 40], wall()),
    shape(`M${-x} 120Q-420 40-180 120T260 110T${x} 60V${y}H${-x}Z`, ['#b4dc7c', '#4c9c54']),
    line(`M-120 ${y}Q-160 240 60 210T40 130`, '#fff0cc', 30),
    line(`M-120 ${y}Q-160 240 60 210T40 130`, '#e8b468', 3),
    cloud(-560, -250, 1.5),
    cloud(-240, -286, 1),
    cloud(330, -270, 1.3),
    cloud(600, -220, 1.1),
    afloat(-630, -120, 1, ['#ff8a6a', '#d8382c'], '#6a1410'),
    afloat(600, -110, 0.8, ['#ffe07a', '#f09a1c'], GOLD.edge),
    afloat(-500, -250, 0.5, ['#8ae0f4', '#2c84d0'], DENIM.edge),
    times(26, i => {
      // Tufts spread over the full width, between 200 and 309 below the middle. For i = 1 the
      // scatter is 0.118, so a width of 1000 gives x 118, and y is 253.
      const [px, py] = [scatter(i, 0.618) * width, 200 + ((i * 53) % 110)];
      return line(`M${px - 8} ${py - 8}L${px} ${py}L${px + 6} ${py - 12}`, '#d8f4a0', 3);
    }),
  );
}

/**
 * The page drawings write its halves, 380 and 242, straight into their paths, so a new size here
 * needs those paths changed as well.
 */
const PAGE: Size = [760, 484];

/** The board of the tour: a painted table, on which the places are stops and not countries. */
export const board = (): Picture =>
  drawing(
    PAGE,
    shape('M-380-242H380V242H-380Z', { across: ['#f6dca4', '#f8e8bc 0.4', '#dcecb8 0.75', '#b8e4dc'] }),
    within(
      'M-380-242H380V242H-380Z',
      peaks(-390, -60, 96, 74, ['#e0b478', '#f6dca400'], 3),
      peaks(-340, 70, 110, 90, ['#c8d0d8', '#f6e4b800'], 2),
      peaks(-150, 96, 80, 56, ['#8cc48a', '#dcecb800'], 3),
      at([-30, -196, 0.32], wall()),
      line('M-300 20Q-180-20-150 40T0 10T110 20', '#7cc4e4aa', 7),
      line('M-250 110Q-150 60-90 120T130 90', '#7cc4e4aa', 8),
      times(9, i => line(`M${60 + (i % 3) * 42} ${164 + Math.floor(i / 3) * 22}q10-7 20 0t20 0`, '#5cb4d8aa', 3)),
      at([300, 198, 1.2], compass()),
      cloud(-280, -150, 0.7, '#ffffffaa'),
      cloud(70, 120, 0.5, '#ffffffaa'),
    ),
  );

/** Where the draw's vehicle arrives: a road by the lake, or one through the hills. */
export const road = (isLake: boolean): Picture =>
  drawing(
    PAGE,
    shape('M-380-242H380V242H-380Z', isLake ? ['#a4e4f8', '#f4fbe4'] : ['#ffb07a', '#ffe8b8']),
    spots('#fff6c8', [isLake ? -220 : 210, -120, 46]),
    peaks(-420, 60, 170, 150, isLake ? ['#84c0d4', '#e4f6e8'] : ['#d8846c', '#ffdca4'], 6),
    isLake
      ? shape('M-380 30H380V110H-380Z', ['#6cd0e4', '#c4f4f0'])
      : shape('M-380 60Q-190 0 0 50T380 40V130H-380Z', ['#d8b45c', '#a4843c']),
    isLake
      ? line('M-330 60q14-7 28 0t28 0M-80 74q14-7 28 0t28 0M190 56q14-7 28 0t28 0', '#ffffffcc', 3)
      : at([0, 26, 0.9], wall()),
    shape('M-380 78Q0 60 380 78V242H-380Z', isLake ? ['#a4dc74', '#54a04c'] : ['#c8a04c', '#8c6a2c']),
    shape('M-380 102H380V158H-380Z', ['#6a6880', '#4a4860']),
    times(10, i => shape(`M${-366 + i * 76} 128h44v5h-44Z`, '#ffe680')),
    cloud(-120, -176, 1),
    cloud(160, -200, 0.8),
  );

/**
 * The lid is painted after the box and overlaps it by 8, which hides the seam. Half of the bow is
 * written out and bothSides adds the other.
 */
export const parcel = (): Picture =>
  drawing(
    [96, 92],
    solid('M-40-16H40V40H-40Z', ['#ff9a6a', '#d8442c'], '#6a1410', line('M0-20V44', '#ffe680', 12)),
    solid('M-45-24H45V-8H-45Z', ['#ffb48a', '#e85a3c'], '#6a1410', line('M0-26V-6', '#ffe680', 12)),
    bothSides(gilded('M0-24Q8-48 28-42Q34-28 0-24Z')),
  );
