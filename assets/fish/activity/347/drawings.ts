/** A street of lanterns, a dog who brings fortune, and its bags, which hold more the later they open. */

import type { Picture, Size } from '@game/assets/art';
import { muzzle } from '@game/assets/fish/fish/drawings/figures/beasts';
import {
  ball,
  chip,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  RED,
  rod,
  spiky,
  written,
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
 * Read with the same index as SIGNS, so both must keep the same length and order.
 */
const SILKS = ['#4fb86a', '#2fae9c', '#3a8cf0', '#8a5af0', '#f0507a', '#e8283a'];
/**
 * Indexed like an array, which works because each of these characters is a single UTF-16 unit. A
 * character outside that range would be split in half.
 */
const SIGNS = '喜福财运玉天';

/**
 * Coins are painted first, so that the collar covers their lower edges and they seem to stick out
 * of the mouth. They are centred 18 apart, every second one 9 higher: three coins stand at x -18,
 * 0 and 18 with y -54, -63 and -54. The knot, seal and sign follow, each over the one before. Bag
 * index 5 asks for six coins, which spread from -45 to 45.
 */
const pouch = (silk: string, sign: string, coins: number): Ink =>
  times(coins, i => ball((i - (coins - 1) / 2) * 18, -54 - (i % 2) * 9, 13, GILT)) +
  piece('M-34-44Q-14-34 0-46Q14-34 34-44L24-24H-24Z', silk) +
  piece('M-24-24C-74 4-66 62 0 62C66 62 74 4 24-24Z', silk, folds('M-30-12Q-50 22-34 56M30-12Q50 22 34 56', silk, 3)) +
  rod('M-26-25H26', GILT, 8) +
  bothSides(rod('M4-24Q30-6 34 6', GILT, 4), ball(35, 10, 5, GILT)) +
  gilded(oval(0, 20, 27)) +
  written(sign, 0, 20, 34, '#8a1420');

/** The later ones brim with coins. */
export const bag = (index: number): Picture =>
  drawing(
    [144, 150],
    at([0, 8], pouch(SILKS[index], SIGNS[index], index + 1)),
    index > 3 && glints([-48, -44, 11], [52, -30, 9]),
  );

const [COAT, CREAM] = ['#f0a03c', '#fff2d8'];
/**
 * Two short folds, 5 to either side of the centre, divide the toes. The dog's paws are drawn after
 * the arms, so they cover the arms' ends; the lower one also covers the top of the pouch it holds.
 */
const paw = (x: number, y: number) =>
  piece(oval(x, y, 16, 14), CREAM, folds(`M${x - 5} ${y + 12}v-8M${x + 5} ${y + 12}v-8`, CREAM));

/** It holds up a string of bags, each of which hangs from the last. */
export const dog = (): Figure => ({
  back: inks(rod('M40 108C104 122 132 76 102 52Q84 42 82 62', COAT, 28), rod('M104 56Q90 44 84 60', CREAM, 18)),
  body: inks(
    bothSides(piece(oval(34, 132, 27, 13), CREAM, folds('M28 142v-8M40 142v-8', CREAM))),
    piece('M-44 0H44C72 44 74 102 50 124Q0 140-50 124C-74 102-72 44-44 0Z', COAT, shape(oval(0, 84, 34, 50), CREAM)),
    bothSides(piece('M12 4H42C68 40 72 74 62 102Q44 112 28 104Q30 50 12 4Z', RED, line('M14 8Q32 52 30 102', GILT, 5))),
    spots(GILT, [-48, 62, 6], [50, 62, 6]),
    rod('M-48 28Q-82 40-84 66', COAT, 24),
    at([-88, 92, 0.52, 6], pouch(SILKS[2], '福', 3)),
    paw(-86, 66),
    rod('M-38 10Q0 30 38 10', GILT, 10),
    gilded(oval(0, 30, 15)) + written('旺', 0, 30, 18, '#a01828'),
  ),
  head: inks(
    bothSides(piece('M26-78L50-126Q80-108 78-58Z', COAT, shape('M46-84L54-108Q68-94 68-72Z', '#ffc8b0'))),
    piece(
      'M0-98C48-98 76-72 80-40Q100-14 70 2C50 22 22 26 0 26C-22 26-50 22-70 2Q-100-14-80-40C-76-72-48-98 0-98Z',
      COAT,
      bothSides(shape('M82-34Q62-42 46-20Q34-8 30 26H90Z', CREAM)),
      shape('M-36 30Q-40-16 0-22Q40-16 36 30Z', CREAM),
    ),
    bothSides(shape(oval(25, -72, 9, 6), CREAM)),
    at([0, -26, 1.2], muzzle({ iris: '#8a4a1c', brows: '#9c5c1c', mouth: 'laugh' }, '#2f2438', 28)),
    at([0, -100], gilded('M-34-12Q-22-2-16-6Q0-26 16-6Q22-2 34-12Q32 14 0 14Q-32 14-34-12Z')),
  ),
  arm: inks(
    line('M100-22V96', GILT, 3.4),
    ...[0, 1, 2].map(i => at([100, 14 + i * 40, 0.42], pouch(SILKS[[4, 0, 3][i]], SIGNS[[4, 0, 3][i]], 1))),
    rod('M46 34Q92 26 98-14', COAT, 24),
    paw(99, -22),
  ),
});

/**
 * A badge with 14 points, 80 across at its tips, which leaves 2 on each side of the canvas. The
 * last two digits of the disc's colour are its opacity, so it only brightens the middle a little.
 */
export const rebate = (colour: string): Picture =>
  drawing([84, 84], piece(spiky(14, 40, 34), colour), shape(oval(0, 0, 28), '#ffffff22'));

/**
 * Builds an evening street around the centre of the picture. Houses and lamps stand at fixed
 * places, whereas the sky, the stars and the ground follow the size.
 */
export function street([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // Seven houses, 240 apart, run from -720 to 720, with every second one 30 lower and in another
  // colour. The walls are 180 wide and leave gaps, but the roofs are 260 wide and overlap by 20,
  // so the row looks continuous.
  const house = (i: number) =>
    at(
      [i * 240 - 720, 40 + (i % 2) * 30],
      piece('M-90-40H90V300H-90Z', i % 2 ? '#8a3a8c' : '#6a3a9c'),
      times(3, k => chip(`M${-62 + k * 44}-10h34v46h-34Z`, '#ffd86a')),
      piece('M-130-36Q-96-60-76-100H76Q96-60 130-36Q60-46 0-46Q-60-46-130-36Z', '#3a2a6a'),
    );
  // The sine lets the string of lamps sway between y -220 and -140; lamp 1 hangs at x -530 and
  // about y -141. The pale halo comes first, to lie behind the lantern.
  const lamp = (i: number) =>
    at(
      [i * 150 - 680, -180 + 40 * Math.sin(i * 1.3), 0.9],
      spots('#ffb04a55', [0, 0, 46]),
      piece(oval(0, 0, 25, 20), '#f0404a'),
      rod('M0 20V40', GILT, 4),
    );
  // The ground is last because the walls run down past its edge and need their feet hidden. The
  // stars keep to the top 260 units, and their radius cycles through 1, 1.7 and 2.4.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#2a1458', '#8a2a7c 0.5', '#f08a4a']),
    times(60, i => spots('#ffffffaa', [((i * 397) % width) - x, ((i * 211) % 260) - y, 1 + (i % 3) * 0.7])),
    times(7, house),
    times(10, lamp),
    shape(`M${-x} 230Q0 190 ${x} 230V${y}H${-x}Z`, ['#c85a5a', '#6a1c4a']),
  );
}
