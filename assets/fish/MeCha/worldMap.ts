/** The world on the campaign's table: raised land with its mountains, woods and cities, lit from above. */

import type { Picture } from '@game/assets/art';
import { chip, dashed, inks, piece } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, glints, type Ink, line, oval, shape, times, within } from '@game/assets/fish/fish/drawings/pen';
import { COASTS, LAKES } from './coasts';

type Point = readonly [x: number, y: number];
/** A longitude, a latitude and a size. */
type Spot = readonly [longitude: number, latitude: number, size: number];

/**
 * The drawing is centred on 0,0, so SHEET runs from -380 to 380 and from -242 to 242. Change both
 * together.
 */
const SIZE = [760, 484] as const;
const SHEET = 'M-380-242H380V242H-380Z';

/**
 * Turns degrees into map units, with y growing southwards. Longitude 12 on the equator lands at
 * 0,55, and latitude 90 at y = 55 - 243 = -188.
 */
const place = (longitude: number, latitude: number): Point => [2.12 * (longitude - 12), 55 - 2.7 * latitude];

/**
 * Reads pairs of longitude and latitude, separated by any white space.
 */
function pointsOf(coast: string): Point[] {
  // Without the trim, a leading space would yield an extra 0 and shift every pair by one number.
  const numbers = coast.trim().split(/\s+/).map(Number);
  return Array.from({ length: numbers.length / 2 }, (_, i) => place(numbers[2 * i], numbers[2 * i + 1]));
}

/** A closed line that runs smoothly through all points. */
function outlineOf(coast: string): string {
  const points = pointsOf(coast);
  // Wraps around both ends, so that index -1 is the last point and the curve closes. Adding the
  // length once is enough for the indices used below.
  const pointAt = (i: number) => points[(i + points.length) % points.length];
  // The control point lies a sixth of the way between the neighbours' difference, ahead for side 1
  // and behind for -1. With neighbours at x = 0 and 12 that is 2 units either way, and since both
  // handles share one line the curve has no corner at the point.
  const handle = (i: number, side: number) => {
    const [[x, y], before, after] = [pointAt(i), pointAt(i - 1), pointAt(i + 1)];
    return `${(x + (side * (after[0] - before[0])) / 6).toFixed(1)} ${(y + (side * (after[1] - before[1])) / 6).toFixed(1)}`;
  };
  // Each piece leaves point i by its forward handle and reaches the next by that one's backward
  // handle. The last piece returns to the first point.
  const course = points.map(
    (_, i) =>
      `C${handle(i, 1)} ${handle(i + 1, -1)} ${pointAt(i + 1)
        .map(n => n.toFixed(1))
        .join(' ')}`,
  );
  return `M${points[0].map(n => n.toFixed(1)).join(' ')}${course.join('')}Z`;
}

/**
 * All coasts form one path, so a single shape or clip covers every land mass at once.
 */
const LAND = COASTS.map(outlineOf).join('');
const WATERS = LAKES.map(outlineOf).join('');

/**
 * Paints from north to south, so a southern piece overlaps the one behind it: latitude 64 comes
 * before 49.5. The list is copied first because sort works in place.
 */
const strewn = (spots: readonly Spot[], ink: Ink): Ink =>
  [...spots]
    .sort((a, b) => b[1] - a[1])
    .map(([longitude, latitude, size]) => at([...place(longitude, latitude), size], ink))
    .join('');

/** Soft ground of one colour: where it lies, and how far it reaches. */
const ground = (colour: string, ...areas: (readonly [...Spot, height: number])[]): Ink =>
  areas
    .map(([longitude, latitude, rx, ry]) =>
      shape(oval(...place(longitude, latitude), rx, ry), { radial: [colour, `${colour} 0.45`, `${colour}00`] }),
    )
    .join('');

/**
 * The order matters: the whole body, its dark eastern side, the snow, and the outline on top.
 */
const PEAK = inks(
  shape('M-10 6L-1-13L10 6Q0 9-10 6Z', '#8d7a86'),
  shape('M-1-13L10 6Q5 8 1 7.6L3 0Z', '#5d4c68'),
  shape('M-1-13L-5-4L-2-6L0-3L2-6L4.4-4Z', '#ffffff'),
  line('M-10 6L-1-13L10 6', '#3c2f4c', 1.3),
);
const TREE = inks(shape('M-4 4L0-9L4 4Z', ['#5fc46a', '#1f7a4a']), line('M-4 4L0-9L4 4Z', '#125038', 0.9));

/**
 * The windows are one dashed line down the middle. For tower(-4, 7, 18) it runs at x = -0.5 from y
 * = -15 to 3.
 */
const tower = (x: number, width: number, height: number): Ink =>
  inks(
    shape(`M${x} 5V${-height}h${width}V5Z`, { across: ['#f4fbff', '#9ab8dc'] }, '#1c3560', 1.2),
    dashed('1.6 2', line(`M${x + width / 2} ${3 - height}V3`, '#ff9d1c', width / 2.6)),
  );
/**
 * The tallest tower comes last to stand in front, and its mast at x = -0.5 continues its middle
 * line.
 */
const CITY = inks(
  shape(oval(0, 2, 26, 18), { radial: ['#fff2a8cc', '#ffc84a66 0.5', '#ffb02a00'] }),
  shape(oval(0, 5, 15, 4.6), '#46557a', '#1c3560', 1.2),
  tower(-11, 6, 7) + tower(5, 6, 10) + tower(-4, 7, 18),
  line('M-0.5-18V-23', '#1c3560', 1.3),
  shape(oval(-0.5, -23.5, 1.8), '#ff4a5a'),
);

/**
 * The first two numbers of an area are degrees, the last two are radii in map units: 96 across is
 * about 45 degrees of longitude. Areas may spill over the coast, as relief clips them to the land.
 */
const GROUNDS = inks(
  ground(
    '#ffd98a',
    [8, 24, 96, 30],
    [24, 25, 60, 24],
    [46, 24, 36, 26],
    [62, 41, 50, 22],
    [100, 43, 50, 17],
    [-108, 33, 26, 22],
    [-69, -42, 16, 34],
    [18, -24, 24, 20],
  ),
  ground('#ffb46a', [128, -25, 58, 32], [14, 21, 44, 16]),
  ground('#2fa45a', [-60, -4, 50, 34], [20, 0, 36, 24], [104, 24, 40, 24], [-84, 38, 30, 24]),
  ground('#ffffff', [-42, 74, 64, 50], [-90, 80, 60, 30], [110, 76, 120, 16], [-110, 72, 70, 14]),
);

/**
 * The rows may stand in any order, because strewn sorts them by latitude.
 */
const RANGES: readonly Spot[] = [
  [-150, 64, 0.9],
  [-134, 62, 0.8],
  [-124, 55, 0.95],
  [-118, 49.5, 1.05],
  [-112, 44, 1.1],
  [-108, 38.5, 1.05],
  [-106, 31, 0.8],
  [-101, 23, 0.8],
  [-75, 4, 0.8],
  [-77.5, -5, 0.9],
  [-73, -13, 1],
  [-68, -20, 1.05],
  [-69, -28, 1],
  [-70.5, -36, 0.9],
  [-72, -45, 0.75],
  [9, 46, 0.8],
  [14, 63, 0.7],
  [20, 67.5, 0.7],
  [60, 58, 0.8],
  [60, 65, 0.8],
  [44, 42, 0.7],
  [72, 37, 1],
  [79, 33, 1.15],
  [86, 30, 1.2],
  [94, 30, 1.1],
  [88, 48, 0.9],
  [98, 51, 0.8],
  [130, 63, 0.85],
  [140, 65, 0.8],
  [102, 27, 0.8],
  [-5, 32, 0.75],
  [39, 9, 0.9],
  [36, 1, 0.8],
  [29, -29.5, 0.8],
  [147, -33, 0.7],
  [141, -4.6, 0.65],
  [138, 36.6, 0.6],
];
const WOODS: readonly Spot[] = [
  [-110, 59, 1],
  [-104, 56, 1],
  [-99, 60, 0.9],
  [-88, 51, 1],
  [-80, 48.5, 0.9],
  [-72, 52, 1],
  [-68, 54, 0.9],
  [-84, 36, 0.9],
  [-88, 33.5, 0.8],
  [-64, -3, 1],
  [-60, -6, 1],
  [-57, -1, 1],
  [-66, -8, 0.9],
  [-54, -5, 0.9],
  [-62, 3, 0.8],
  [-51, -10, 0.8],
  [18, 2, 1],
  [23, 0, 1],
  [20, -3, 1],
  [26, -4, 0.9],
  [14, 5, 0.8],
  [28, 60, 0.8],
  [40, 60, 0.9],
  [46, 62, 0.9],
  [50, 58, 0.8],
  [72, 62, 1],
  [78, 60, 1],
  [84, 63, 1],
  [92, 59, 1],
  [98, 64, 0.9],
  [106, 59, 1],
  [112, 62, 1],
  [118, 56, 0.9],
  [124, 60, 0.9],
  [150, 65, 0.8],
  [103, 20, 0.8],
  [113.5, 0.5, 0.9],
  [101, -0.5, 0.7],
  [144, -17.5, 0.7],
  [150, -27, 0.8],
];
const CITIES: readonly Spot[] = [
  [-120, 36, 0.8],
  [-77, 41, 0.95],
  [-99, 18.6, 0.75],
  [-45, -21.5, 0.9],
  [-60, -34, 0.8],
  [-1, 51.6, 0.8],
  [37, 54, 0.85],
  [31, 27.5, 0.8],
  [5, 8.5, 0.75],
  [21, -32.5, 0.75],
  [77, 25, 0.85],
  [115, 37, 1],
  [118, 27, 0.8],
  [139, 34, 0.8],
  [102, 13, 0.7],
  [149, -35, 0.85],
  [118, -31, 0.7],
];

const PUFFS = 'M-34 8C-46 8-44-8-30-7C-28-20-8-22-3-11C6-20 24-14 22-3C36-6 40 8 28 8Z';
/**
 * The shadow is drawn first and shifted inside the scaled frame, so at size 0.8 its offset of
 * 12,26 shrinks to 9.6,20.8.
 */
const cloud = (x: number, y: number, size: number): Ink =>
  at(
    [x, y, size],
    at([12, 26], shape(PUFFS, '#04204a38')),
    shape(PUFFS, ['#ffffff', '#d8ecff']),
    line('M-24 4Q-14 0-8 4M4 3Q12-1 18 3', '#a8cdf0', 2),
  );

const SHIP = inks(
  line('M-30 8Q-22 4-14 8M-36 13Q-24 8-12 13', '#ffffff99', 2),
  piece('M-14 0H16L11 10H-10Z', '#ff5a4a'),
  chip('M-7 0V-8H5V0Z', '#ffffff'),
  chip('M-3-8V-15H2V-8Z', '#ffc21a'),
);
/**
 * A dash and its gap make 7.85, which fits the ring's length of about 157 twenty times, so no seam
 * shows. The small diagonal points come first, the large ones cover their roots, and the red one
 * covers north.
 */
const COMPASS = inks(
  line(oval(0, 0, 30), '#bff4ff66', 2),
  dashed('2 5.85', line(oval(0, 0, 25), '#bff4ff88', 4)),
  ...[45, 0].map(turn =>
    times(4, i =>
      at(
        [0, 0, turn ? 0.62 : 1, turn + 90 * i],
        shape('M0-34L6-6L0 0Z', '#6ab8e8') + shape('M0-34L-6-6L0 0Z', '#eafaff'),
      ),
    ),
  ),
  shape('M0-34L6-6L0 0Z', '#d8283a') + shape('M0-34L-6-6L0 0Z', '#ff7a7a'),
);

/**
 * The grid follows place: 67.5 is 25 degrees of latitude and 84.8 is 40 of longitude. The three
 * translucent coast lines overlap, so the water brightens towards the shore, and relief later
 * covers their inner halves.
 */
const sea = (): Ink =>
  inks(
    shape(SHEET, ['#3fb4e4', '#1c84c8 0.4', '#0d5aa4 0.75', '#0a3f80']),
    shape(oval(-150, -160, 420, 260), { radial: ['#9af0ff66', '#9af0ff00'] }),
    line(
      times(7, i => `M-380 ${-188 + i * 67.5}H380`) + times(9, i => `M${-343 + i * 84.8}-242V242`),
      '#bff4ff1f',
      1.5,
    ),
    ...[34, 22, 11].map(width => line(LAND, '#7af0ee2e', width)),
  );

/** From the top to the bottom of the map: ice, tundra, woods, steppe, jungle and the same again. */
const CLIMATE = [
  '#ffffff 0.14',
  '#d8f0e4 0.2',
  '#8fd088 0.28',
  '#74cc5c 0.42',
  '#a8d860 0.52',
  '#58bc54 0.62',
  '#9ed45c 0.74',
  '#6cc860 0.86',
];

/**
 * Stacked copies of the land, each one unit higher than the last, build the cliff, with the lower
 * four darker. Inside the clip only the inner half of a coast line shows, so a width of 4 leaves
 * 2. CLIMATE spans the whole sheet rather than each land: its stop at 0.62 falls at y = 58, close
 * to the equator's 55.
 */
const relief = (): Ink =>
  inks(
    at([6, 15], shape(LAND, '#04204a59')),
    times(8, i => at([0, 8 - i], shape(LAND, i < 4 ? '#6e4630' : '#b07c4e', i < 4 ? '#6e4630' : '#b07c4e', 1.6))),
    within(
      LAND,
      shape(SHEET, CLIMATE),
      GROUNDS,
      at([-1, -3], line(LAND, '#1f5a3a33', 9)),
      line(LAND, '#ffeeb4', 4),
      at([1, 2.4], line(LAND, '#ffffff66', 2.4)),
    ),
    line(LAND, '#4a2e28', 1.1),
    shape(WATERS, ['#2f9ad4', '#6adcf0'], '#2c6a8c', 1.2),
  );

/**
 * Order is depth here: cities cover mountains, mountains cover woods, and the clouds float over
 * all of them.
 */
export const worldMap = (): Picture =>
  drawing(
    SIZE,
    sea(),
    relief(),
    strewn(WOODS, TREE),
    strewn(RANGES, PEAK),
    strewn(CITIES, CITY),
    at([-322, 150], COMPASS),
    at([-104, 22, 0.8], SHIP),
    at([176, 76, 0.7], SHIP),
    cloud(-322, -4, 0.8),
    cloud(-20, 196, 0.9),
    cloud(330, 60, 0.7),
    glints([-70, 130, 6], [150, 150, 5], [-350, 60, 5]),
  );
