/** The stadium on the reef: its stand, its pool and who cheers there. */

import { adjust, mix, type Picture } from '@game/assets/art';
import { coral } from '@game/assets/art/kit/reef';
import { chip, inks, piece, spiky } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  eye,
  fin,
  glints,
  type Ink,
  line,
  oval,
  scallop,
  shape,
  skinOf,
  spots,
  times,
  trunk,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { tones } from '@game/assets/theme/tokens';
import { LANE_WIDTH, LANES, RACERS } from './parts/racers';

/** What grows on a spectator's head. */
const CRESTS: readonly Ink[] = [
  chip('M-10-12Q-6-27 8-25Q12-18 10-12Z', '#ff8f1f'),
  chip('M-11-11L-9-23L-3-16L0-27L4-16L10-23L11-11Z', '#ffe04a'),
  line('M-5-14Q-10-24-14-25M5-14Q10-24 14-25', '#3a2a5c', 2.4) +
    chip(oval(-14, -26, 3.6), '#ff5a8a') +
    chip(oval(14, -26, 3.6), '#ff5a8a'),
  chip('M-16-9Q-14-24 0-24T16-9Q0-15-16-9Z', '#ff4a5a') + chip('M10-12Q24-14 26-7Q18-6 12-8Z', '#ff4a5a'),
];
const COATS = ['#ffd23c', '#ff7a6b', '#7ae05a', '#7a9cff', '#f078d0', '#40d0c0', '#ff9d3c', '#b48cff'];

/** Seen from the front, with both fins in the air. Every second one waves the colours of a racer. */
export function fan(index: number): Picture {
  const skin = skinOf(COATS[index]);
  const colours = tones[RACERS[((index / 2) % RACERS.length) | 0].tone];
  const flag = line('M21-4L27-30', '#6b3d14', 2.6) + chip('M27-31Q34-35 40-30L37-16Q31-20 24-17Z', colours.bottom);
  return drawing(
    [84, 72],
    index % 2 === 0 && flag,
    fin('M-11 2L-27-15Q-31-4-14 10ZM11 2L27-15Q31-4 14 10Z', skin),
    CRESTS[index % CRESTS.length],
    trunk(oval(0, 2, 17, 18), skin),
    eye(-6.5, -3, 5.2) + eye(6.5, -3, 5.2),
    shape('M-6 6Q0 4 6 6Q5 14 0 14T-6 6Z', '#8a1238', '#4a0a24', 1.2) + spots('#ff7a8a', [0, 11.4, 2.4]),
    spots('#ff5a7a55', [-12, 4, 3], [12, 4, 3]),
  );
}

const STRIP = 130;
const [POOL_TOP, POOL_BOTTOM] = [320 - LANES[0] - LANE_WIDTH / 2, 320 - LANES[3] + LANE_WIDTH / 2];
/** What is drawn three times over joins up with the neighbouring strips. */
const seamless = (...inks: string[]) => times(3, i => at([(i - 1) * STRIP, 0], ...inks));
const band = (top: number, height: number, fill: string | string[]) => shape(`M-70 ${top}h140v${height}h-140Z`, fill);
/** Someone in the upper rows, in the shade of the roof. */
const onlooker = (x: number, y: number, colour: string) => {
  const shaded = mix(colour, '#123a80', 0.55);
  return (
    shape(`M${x - 14} ${y + 22}V${y}a14 14 0 0 1 28 0V${y + 22}Z`, [mix(shaded, '#fff', 0.12), shaded]) +
    spots('#0a2250', [x - 5, y, 2.2], [x + 5, y, 2.2])
  );
};

const WATER = ['#7df0ee', '#4fd2ee', '#2fb2ea', '#1f92dc', '#1672c4'];
const SAND = '#ffe9b0';

/** Clear water over a dune, on which the lane's rope casts its shadow. */
function lane(index: number): Ink {
  const top = POOL_TOP + index * LANE_WIDTH;
  const [water, below] = [WATER[index], WATER[index + 1]];
  const dune = (height: number, fill: string[]) =>
    shape(`M-65 ${LANE_WIDTH}V${-height}c22-9 42-9 65 0s43 9 65 0V${LANE_WIDTH}Z`, fill);
  return inks(
    band(top, LANE_WIDTH, [water, mix(water, below, 0.7)]),
    seamless(
      line(
        times(2, i => `M${((i * 57 + index * 29) % STRIP) - 65} ${top + 26 + i * 30}q16-7 32 0t32 0`),
        '#ffffff4d',
        2.6,
      ),
    ),
    within(
      `M-70 ${top}h140v${LANE_WIDTH}h-140Z`,
      at(
        [0, top + LANE_WIDTH],
        seamless(dune(25, [mix(below, '#d8fff0', 0.34), mix(below, '#d8fff0', 0.2)])),
        at([48, 0], seamless(dune(14, [mix(SAND, below, 0.06 + index * 0.05), mix(SAND, below, 0.2 + index * 0.05)]))),
        seamless(line('M-50-5q14-5 28 0M6-3q12-4 24 0M42-8q8-3 16 0', '#b8843c66', 2.4)),
      ),
    ),
    band(top, 9, ['#04306a55', '#04306a00']),
  );
}

const AWNING = [
  ['#ff8a6a', '#e83a4a'],
  ['#ffffff', '#c8dcf4'],
];

/** A slice of the stadium: the stand under its awning, four lanes and the sand. It is a little wider than its step, to leave no seam. */
export const strip = (): Picture =>
  drawing(
    [STRIP + 2, 800],
    band(-400, 800, ['#0a2f6e', '#0d5597']),
    seamless(onlooker(-65, -336, '#ff9d3c'), onlooker(-22, -332, '#40d0c0'), onlooker(22, -336, '#b48cff')),
    seamless(
      times(4, i => shape(`M${i * 32.5 - 65}-400h32.5v40a16.25 14 0 0 1-32.5 0Z`, AWNING[i % 2], '#0a2250', 1.6)),
    ),
    seamless(onlooker(-43, -300, '#7a8cff'), onlooker(0, -304, '#e878c8'), onlooker(43, -300, '#50c8b4')),
    band(-282, 6, '#1c4c94'),
    seamless(onlooker(-65, -270, '#ffd23c'), onlooker(-22, -274, '#ff7a6b'), onlooker(22, -270, '#8fe04a')),
    band(-250, 30, ['#2a68b4', '#123c7c']),
    times(LANES.length, lane),
    band(POOL_TOP - 26, 26, ['#ffffff', '#c4dcf0']),
    seamless(times(4, i => shape(`M${i * 32.5 - 65} ${POOL_TOP - 24}h30l-15 21Z`, tones[RACERS[i].tone].bottom))),
    band(POOL_TOP, 14, ['#04204a66', '#04204a00']),
    band(POOL_BOTTOM, 90, ['#ffe6a8', '#d8a860']),
    band(POOL_BOTTOM - 3, 7, '#ffffff'),
  );

/** Under so much water, all leans towards its colour. */
const sunk = (picture: Picture): Picture => adjust(picture, { haze: '#7adcf4' });

/** What lies on the floor of the lanes. */
const GROWTHS: readonly Picture[] = [
  coral('staghorn', 58, '#ff7a9a'),
  coral('seaFan', 56, '#b07aff'),
  coral('brainCoral', 50, '#ffb04a'),
  coral('anemone', 54, '#4ae0a0'),
  drawing(
    [48, 48],
    piece(
      spiky(5, 22, 11),
      '#ff8a4a',
      spots('#ffd8a0', [0, 0, 2.6], [0, -10, 2], [9, -3, 2], [-9, -3, 2], [6, 8, 2], [-6, 8, 2]),
    ),
  ),
  drawing([50, 44], at([0, 4, 0.5], scallop(['#fff0f4', '#ffa8c4'], '#a83a68', '#ffffff77')), glints([14, -12, 5])),
];
export const growth = (index: number): Picture => sunk(GROWTHS[index]);
