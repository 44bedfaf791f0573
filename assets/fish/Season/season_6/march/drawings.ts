/** The four roads to the old capital, on a general's table. */

import { alpha, BACKDROP_SIZE, mix, type Picture } from '@game/assets/art';
import {
  ball,
  chip,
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
import { steed } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  type Ink,
  line,
  oval,
  shape,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { MAP_SIZE, ROADS } from '../parts/look';

const [WIDTH, HEIGHT] = MAP_SIZE;

export const table = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#7a3a24', '#4a2018']),
    times(9, i => line(`M-693 ${-300 + i * 76}H693`, '#2c100c88', 3)),
    times(30, i => line(`M${((i * 271) % 1300) - 650} ${-280 + (i % 9) * 76}q60 8 130 0`, '#a85a3644', 3)),
    shape(oval(0, 0, 700, 340), { radial: ['#ffb86a44', '#ffb86a00'] }),
  );

const hills = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], chip('M-40 12Q-24-30-8-4Q8-40 40 12Z', '#b8c878'));

const copse = (x: number, y: number): Ink =>
  times(3, i => at([x + i * 14, y + (i % 2) * 7], chip('M-9 8L0-16L9 8Z', '#7ab05a')));

export const map = (colours: readonly string[]): Picture =>
  drawing(
    [WIDTH + 16, HEIGHT + 16],
    piece(
      `M${-WIDTH / 2} ${-HEIGHT / 2}H${WIDTH / 2}V${HEIGHT / 2}H${-WIDTH / 2}Z`,
      '#f2ddb0',
      ...colours.map((colour, area) => {
        const [[x, y]] = ROADS[area];
        return shape(oval(Math.sign(x) * 210, Math.sign(-y) * 110, 230, 130), alpha(colour, 0.16));
      }),
      line(`M${-WIDTH / 2} -6Q-200 20-60-14T140 8T${WIDTH / 2}-10`, '#8fcfe8', 15),
      hills(-286, -104, 0.9) + hills(284, 104, 0.9) + hills(206, -104, 0.8) + hills(-206, 104, 0.8),
      copse(-140, -112) + copse(114, 104) + copse(-140, 100) + copse(110, -112),
    ),
    ...ROADS.map((road, area) => {
      const course = `M${road.map(([x, y]) => `${x} ${-y}`).join('L')}`;
      return line(course, mix(colours[area], '#2a1008', 0.4), 12) + line(course, mix(colours[area], '#fff', 0.55), 7);
    }),
  );

const castle = (wall: string, roof: string): Ink =>
  bothSides(piece('M10 18V-8H26V18Z', wall)) +
  piece('M-14 18V-14H14V18Z', wall, shape('M-6 18V4Q0-4 6 4V18Z', '#4a2a1a')) +
  piece('M-24-12Q-14-16-10-28H10Q14-16 24-12Z', roof);

export const city = (isTaken: boolean): Picture =>
  drawing([64, 60], at([0, 6], isTaken ? castle('#fff0d0', '#f0a020') : castle('#d0c8c0', '#8a8a96')));

export const capital = (): Picture =>
  drawing(
    [150, 130],
    shape(oval(0, 46, 66, 12), '#4a201844'),
    bothSides(piece('M34 46V-4H62V46Z', '#f2d8a8', line('M34-4H62', RED, 5)), piece('M30-4L38-20H58L68-4Z', '#e8a01c')),
    piece('M-38 46V-16H38V46Z', '#ffe9c0', shape('M-13 46V18Q0 4 13 18V46Z', '#5a2018'), folds('M-38 0H38', WOOD, 4)),
    piece('M-54-12Q-36-18-28-38H28Q36-18 54-12Z', '#c8382a', line('M-32-30H32', GILT, 4)),
    gilded('M-20-36L-13-54H13L20-36Z') + gem(0, -56, 7, RED),
  );

/** Without a rider, at full speed. */
export const horse = (): Picture => drawing([300, 150], at([-5, -51, 0.84], steed('#c8743a', '#4a2418', RED)));

/** The same, for the backpack. */
export const horseToken = (): Picture =>
  drawing(
    [96, 96],
    gilded(oval(0, 0, 44)),
    within(
      oval(0, 0, 38),
      shape(oval(0, 0, 38), ['#bfe8c8', '#4aa86a']),
      at([-86, -10, 0.74], steed('#c8743a', '#4a2418', RED)),
    ),
  );

export const seal = (): Picture =>
  drawing(
    [96, 96],
    gilded('M-34 2H34V38H-34Z', line('M-34 14H34', '#a85a08', 3)),
    piece('M-16 2Q-24-20-6-26Q-10-38 4-38Q16-36 10-24Q26-18 16 2Z', '#2fae7c'),
    ball(2, -32, 5, SNOW),
  );

/** A sack of grain, marked as the army's. */
export const sack = (): Picture =>
  drawing(
    [96, 96],
    piece(
      'M-30 38Q-42 0-14-18H14Q42 0 30 38Q0 46-30 38Z',
      '#e0b870',
      folds('M-14-12Q-24 10-18 36M14-12Q24 10 18 36', WOOD),
    ),
    piece('M-16-18Q-26-38-8-34Q0-42 8-34Q26-38 16-18Z', '#e0b870') + rod('M-15-18H15', RED, 6),
    written('粮', 0, 14, 30, '#7a3a14'),
  );

const BUFF_SIGNS: Partial<Record<number, readonly [colour: string, sign: string]>> = {
  [-1]: ['#6a6a8a', '阻'],
  [-2]: ['#8a4a6a', '困'],
  1: ['#f0a020', '富'],
  11: ['#d8562c', '疾'],
  12: ['#f0c020', '丰'],
  13: ['#c8302c', '勇'],
};

export function buff(type: number): Picture {
  const [colour, sign] = BUFF_SIGNS[type] ?? ['#3a8ad8', '?'];
  return drawing([60, 60], gilded(oval(0, 0, 27)), piece(oval(0, 0, 22), colour), written(sign, 0, 0, 27, '#fff6d8'));
}
