/** The general's table, and what an army takes along. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  ball,
  folds,
  gilded,
  piece,
  RED,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { steed } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import { at, drawing, line, oval, shape, times, within } from '@game/assets/fish/fish/drawings/pen';

/**
 * Nine seams run across at every 76, from -300 to 308. The 30 strokes of grain look scattered but
 * come out the same each time: stroke 5 starts at 1355 % 1300 - 650 = -595 and lies in row 5, at
 * 100. The glow is painted last, over the wood.
 */
export const table = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#7a3a24', '#4a2018']),
    times(9, i => line(`M-693 ${-300 + i * 76}H693`, '#2c100c88', 3)),
    times(30, i => line(`M${((i * 271) % 1300) - 650} ${-280 + (i % 9) * 76}q60 8 130 0`, '#a85a3644', 3)),
    shape(oval(0, 0, 700, 340), { radial: ['#ffb86a44', '#ffb86a00'] }),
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

/**
 * Keyed by the type of the buff. Negative keys need the brackets. The record is partial, so that a
 * lookup has to allow for a type without a sign.
 */
const BUFF_SIGNS: Partial<Record<number, readonly [colour: string, sign: string]>> = {
  [-1]: ['#6a6a8a', '阻'],
  [-2]: ['#8a4a6a', '困'],
  1: ['#f0a020', '富'],
  11: ['#d8562c', '疾'],
  12: ['#f0c020', '丰'],
  13: ['#c8302c', '勇'],
};

/**
 * Type 11 gives an orange disc with 疾. A type that is not in the table, such as 2, gets the blue
 * disc with a question mark instead of failing. The coloured disc is 5 smaller in radius than the
 * gilded one below it, which stays visible as a rim.
 */
export function buff(type: number): Picture {
  const [colour, sign] = BUFF_SIGNS[type] ?? ['#3a8ad8', '?'];
  return drawing([60, 60], gilded(oval(0, 0, 27)), piece(oval(0, 0, 22), colour), written(sign, 0, 0, 27, '#fff6d8'));
}
