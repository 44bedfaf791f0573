/** The land of each chapter: a bright horizon with its goal, and the road that leads there from the player's feet. */

import { alpha, mix, type Picture } from '@game/assets/art';
import { chip } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, type Ink, line, oval, shape, times, within } from '@game/assets/fish/fish/drawings/pen';
import { gate, hut, leafy, pagoda, peaks, pennant, roof, shadow, tent, wall } from '../../scenery';

/** As large as a page of the king road. */
const [WIDTH, HEIGHT] = [956, 536];
/**
 * Half the page, 478 by 268. The origin is the middle of the picture, so these are also the
 * coordinates of its right and lower edges.
 */
const [X, Y] = [WIDTH / 2, HEIGHT / 2];
const CORNER = 20;
/**
 * The page's outline with rounded corners, run clockwise from the upper left. It serves twice: as
 * the shape of the sky and as the edge that cuts off all the rest.
 */
const PAGE = `M${-X + CORNER} ${-Y}H${X - CORNER}Q${X} ${-Y} ${X} ${-Y + CORNER}V${Y - CORNER}Q${X} ${Y} ${X - CORNER} ${Y}H${-X + CORNER}Q${-X} ${Y} ${-X} ${Y - CORNER}V${-Y + CORNER}Q${-X} ${-Y} ${-X + CORNER} ${-Y}Z`;
/** Where the land meets the sky: between the enemy's row and the own one. */
const HORIZON = 6;
/** The road runs up to the middle of the rows. */
const GOAL = -166;

interface Scene {
  /**
   * Colours from top to bottom, where a number after a colour is its place in the page's height.
   * The last stop at 0.52 falls just below the horizon, which is at (268 + 6) / 536 = 0.51, so the
   * whole blend stays in view.
   */
  sky: string[];
  sun: string;
  /** The mountains and their lit tops. */
  far: readonly [slope: string, foot: string, top: string];
  ground: readonly [near: string, deep: string];
  /**
   * The base colour only; the lighter top, darker foot and outline are mixed from it in road().
   */
  road: string;
  /** Stands at the end of the road, with its foot at the origin. */
  goal: Ink;
  /** What grows or camps along the way. */
  beside: (x: number, y: number, scale: number, i: number) => Ink;
}

/**
 * The parts are joined as one string, and later ones lie on top: the gate tower follows the long
 * wall and covers its middle.
 */
const city = (stone: string, tiles: string, colour: string): Ink =>
  shadow(150, 8) +
  wall(150, 24, stone) +
  [-128, -72, 72, 128].map(x => at([x, 0], wall(17, 34, stone), at([0, -33], roof(26, 15, tiles)))).join('') +
  wall(38, 36, stone) +
  gate(12, 16) +
  at([0, -35], roof(50, 17, tiles)) +
  chip('M-24-50V-60H24V-50Z', stone) +
  at([0, -59], roof(34, 15, tiles)) +
  pennant(-104, -24, colour) +
  pennant(96, -24, colour);

/**
 * In the order of CHAPTERS, one entry for each. A chapter added there needs a scene here, or the
 * lookup gives undefined and taking it apart throws.
 */
const SCENES: readonly Scene[] = [
  {
    sky: ['#4ab4f4', '#a8e4ff 0.35', '#f2fff0 0.52'],
    sun: '#fffbd0',
    far: ['#6fc0d8', '#b8ecd0', '#e8fff4'],
    ground: ['#a6e070', '#3f9c4c'],
    road: '#f2d79c',
    goal: [-120, -66, 62, 118].map((x, i) => hut(x, 2 - (i % 2) * 5, 1.5)).join('') + hut(0, -2, 1.9),
    // Every third place, from i = 0, gets a hut: 0, 3, 6, 9 and 12 of the fifteen. The trees
    // between are pink for odd i and green for even.
    beside: (x, y, scale, i) => (i % 3 ? leafy(x, y, scale, i % 2 ? '#ff9ac0' : '#4cb850') : hut(x, y, scale)),
  },
  {
    sky: ['#3f9cf0', '#9cd4ff 0.35', '#fff4d0 0.52'],
    sun: '#fff6c0',
    far: ['#88b0dc', '#e8dcb8', '#fffbe8'],
    ground: ['#f4d27c', '#c88a3c'],
    road: '#fff0cc',
    goal: city('#f0dcc0', '#3f7ad8', '#e8463c'),
    beside: (x, y, scale, i) => leafy(x, y, scale, i % 2 ? '#8cc04a' : '#5aa848'),
  },
  {
    sky: ['#7a6ae8', '#d0a8f8 0.35', '#ffe4ec 0.52'],
    sun: '#fff0f8',
    far: ['#a88ae0', '#f0c0e0', '#fff0fa'],
    ground: ['#a4dc9c', '#3c8c84'],
    road: '#ffe8dc',
    goal: pagoda(-96, 0, 1.1, 2, '#8a5ae0') + pagoda(96, 0, 1.1, 2, '#8a5ae0') + pagoda(0, 0, 1.5, 3, '#e0589c'),
    // Places 0, 4, 8 and 12 get a pagoda, drawn at 0.8 of the place's scale: 0.72 where the place
    // says 0.9.
    beside: (x, y, scale, i) =>
      i % 4 ? leafy(x, y, scale, i % 2 ? '#ff8ab8' : '#ffb8d4') : pagoda(x, y, scale * 0.8, 2, '#8a5ae0'),
  },
  {
    sky: ['#3a64c8', '#f0a0a8 0.32', '#ffe0a0 0.52'],
    sun: '#fff0b0',
    far: ['#7a74c4', '#f8b890', '#ffe4c0'],
    ground: ['#d8d070', '#5c9448'],
    road: '#ffe2a8',
    goal:
      [-126, -70, 70, 126].map((x, i) => tent(x, 2 - (i % 2) * 4, 1.5, '#fff6e4', '#3a7ae0')).join('') +
      tent(0, 0, 2.3, '#ffe9b0', '#e2443c'),
    // Tents and trees take turns, with tents at the odd places.
    beside: (x, y, scale, i) => (i % 2 ? tent(x, y, scale, '#fff6e4', '#3a7ae0') : leafy(x, y, scale, '#6ab04a')),
  },
  {
    sky: ['#141c5c', '#3c52b8 0.35', '#98a8f0 0.52'],
    sun: '#f4f6ff',
    far: ['#3c4c9c', '#7c8cdc', '#c8d4ff'],
    ground: ['#6c8cd0', '#283c84'],
    road: '#c8d0f4',
    goal: city('#dcd8f4', '#7a52d0', '#ffc23c') + times(9, i => shape(oval(-128 + i * 32, -12, 3.4), '#ffe27a')),
    beside: (x, y, scale, i) => leafy(x, y, scale, i % 2 ? '#4a8cb0' : '#5c74c8'),
  },
  {
    sky: ['#c8344c', '#ff8c4c 0.32', '#ffe08c 0.52'],
    sun: '#fff4b0',
    far: ['#b8486c', '#ffa860', '#ffe0a0'],
    ground: ['#ffc45c', '#b8502c'],
    road: '#fff0b8',
    goal: city('#ffe9c0', '#e8a01c', '#3a7ae0'),
    beside: (x, y, scale, i) =>
      i % 3 ? leafy(x, y, scale, i % 2 ? '#f0682c' : '#ffa028') : pagoda(x, y, scale * 0.8, 2, '#d8382c'),
  },
];

/** Along both sides of the road, larger and further out as it comes near. */
const PLACES = [
  [-452, 24, 0.9],
  [-402, 18, 0.8],
  [-352, 22, 0.9],
  [26, 20, 0.9],
  [74, 24, 0.9],
  [138, 34, 1.1],
  [146, 112, 1.4],
  [-448, 160, 1.6],
  [-392, 174, 1.3],
  [206, 192, 1.8],
  [262, 180, 1.4],
  [346, 198, 1.9],
  [420, 186, 1.6],
  [452, 234, 2.1],
  [300, 246, 2],
] as const;

function road(colour: string): Ink {
  // Half the road's width at the lower edge. At the horizon the half is 15, so the road narrows
  // from 352 to 30.
  const [nearX, top] = [176, HORIZON];
  // The foot lies 12 below the page, so the outline along it is cut off and the road seems to run
  // on. The control points stand further out on the right, 100 and 40 against 60 and 30, which
  // gives the road its bend.
  const course =
    `M${GOAL - 15} ${top}C${GOAL - 30} 90 ${GOAL - 60} 140 ${GOAL - nearX} ${Y + 12}H${GOAL + nearX}` +
    `C${GOAL + 100} 140 ${GOAL + 40} 90 ${GOAL + 15} ${top}Z`;
  return (
    shape(course, [mix(colour, '#fff', 0.35), colour, mix(colour, '#7a3c20', 0.2)], mix(colour, '#5a2c18', 0.55), 5) +
    within(
      course,
      times(9, i => {
        // The square spreads the lines as they come near: y is 22, 25.6, 36.4 and at last 252.4,
        // so the gaps grow from 3.6 to 54. Each line spans the widest part of the road, and the
        // clip trims it to the course.
        const y = 22 + i * i * 3.6;
        return line(`M${GOAL - nearX} ${y}H${GOAL + nearX}`, alpha('#7a4a28', 0.16), 1.5 + i * 0.5);
      }),
    )
  );
}

/**
 * Chapters count from 1, the array from 0.
 */
export function scene(chapter: number): Picture {
  // The colour is renamed because a local called road would hide the function used below.
  const { sky, sun, far, ground, road: paving, goal, beside } = SCENES[chapter - 1];
  const [slope, foot, top] = far;
  const [near, deep] = ground;
  // The order is the depth: land covers the lower half of the sun's glow, the goal covers the
  // road's far end, and what stands beside the road comes last, each place over the ones listed
  // before it.
  return drawing(
    [WIDTH, HEIGHT],
    within(
      PAGE,
      shape(PAGE, sky),
      shape(oval(GOAL, HORIZON - 40, 420, 250), { radial: [sun, alpha(sun, 0.6) + ' 0.25', alpha(sun, 0)] }),
      peaks(HORIZON, 0, [slope, foot], top, 1.1),
      peaks(HORIZON, 88, [mix(slope, foot, 0.3), foot], top, 0.6),
      shape(`M${-X} ${HORIZON - 2}Q-300 ${HORIZON - 16} ${GOAL} ${HORIZON}T${X} ${HORIZON - 4}V${Y}H${-X}Z`, [
        near,
        deep,
      ]),
      shape(`M${-X} 92Q-380 66-300 118T-340 ${Y}H${-X}Z`, [mix(near, '#fff', 0.12), deep]),
      shape(`M${X} 110Q220 60 60 130T20 ${Y}H${X}Z`, [mix(near, '#fff', 0.12), deep]),
      road(paving),
      at([GOAL, HORIZON], goal),
      ...PLACES.map(([x, y, scale], i) => beside(x, y, scale, i)),
    ),
  );
}
