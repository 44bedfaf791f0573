/** A street of lanterns, and bags that hold more the later they open. */

import type { Picture, Size } from '@game/assets/art';
import {
  ball,
  chip,
  folds,
  gilded,
  GILT,
  piece,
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
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const SILKS = ['#4fb86a', '#2fae9c', '#3a8cf0', '#8a5af0', '#f0507a', '#e8283a'];
const SIGNS = '喜福财运玉天';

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

export const rebate = (colour: string): Picture =>
  drawing([84, 84], piece(spiky(14, 40, 34), colour), shape(oval(0, 0, 28), '#ffffff22'));

export function street([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  const house = (i: number) =>
    at(
      [i * 240 - 720, 40 + (i % 2) * 30],
      piece('M-90-40H90V300H-90Z', i % 2 ? '#8a3a8c' : '#6a3a9c'),
      times(3, k => chip(`M${-62 + k * 44}-10h34v46h-34Z`, '#ffd86a')),
      piece('M-130-36Q-96-60-76-100H76Q96-60 130-36Q60-46 0-46Q-60-46-130-36Z', '#3a2a6a'),
    );
  const lamp = (i: number) =>
    at(
      [i * 150 - 680, -180 + 40 * Math.sin(i * 1.3), 0.9],
      spots('#ffb04a55', [0, 0, 46]),
      piece(oval(0, 0, 25, 20), '#f0404a'),
      rod('M0 20V40', GILT, 4),
    );
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#2a1458', '#8a2a7c 0.5', '#f08a4a']),
    times(60, i => spots('#ffffffaa', [((i * 397) % width) - x, ((i * 211) % 260) - y, 1 + (i % 3) * 0.7])),
    times(7, house),
    times(10, lamp),
    shape(`M${-x} 230Q0 190 ${x} 230V${y}H${-x}Z`, ['#c85a5a', '#6a1c4a']),
  );
}
