/** The reels' symbols and what an army lives on. */

import type { Picture } from '@game/assets/art';
import {
  gem,
  drawing,
  GILDING,
  limb,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { written } from '@game/assets/fish/fish/drawings/figures/strokes';

/**
 * Brown outline shared by the flagpole, the omens, the sack and the notice. The seal and the
 * flag's cloth take a darker shade of their own colour instead.
 */
const INK = '#4e2a12';
/**
 * One frame for all the symbols and props here, so that they can stand in cells of equal size. The
 * paths count from the middle with y growing downwards, which leaves 46 units each way. The const
 * assertion keeps the pair a tuple of two numbers instead of an array of any length.
 */
const SIZE = [92, 92] as const;

/** The seal of the realm, with a dragon's knob. */
export const jadeSeal = (): Picture =>
  drawing(
    SIZE,
    solid(
      'M-18-8Q-26-34-4-36Q22-38 18-8Z',
      ['#d8ffe8', '#4ad09a', '#1f9a6a'],
      '#0a4a34',
      line('M-8-14Q-12-28 2-28', '#fff', 4),
    ),
    solid('M-34-10H34L38 24H-38Z', ['#c8ffe0', '#3ac08a', '#168a5c'], '#0a4a34', line('M-30-4H28', '#ffffffaa', 4)),
    solid('M-38 22H38V36H-38Z', ['#ff8a7a', '#c8202c'], '#5a0c12'),
  );

/**
 * The pole comes first so that the cloth, which begins at x -24, covers its right edge. The knob
 * at y -40 with a radius of 6 reaches -46, the very top of the frame, so the pole can't grow
 * taller without a larger SIZE. The yellow trim repeats the notched edge of the cloth two units
 * further right, and must be moved along with it when that edge changes.
 */
export const banner = (): Picture =>
  drawing(
    SIZE,
    limb('M-26 40V-38', '#a86a34', INK, 6),
    spots('#ffc21a', [-26, -40, 6]),
    solid(
      'M-24-34Q4-44 36-30L26-10L38 14Q4 6-24 14Z',
      ['#ff8a7a', '#e23a3c', '#a81828'],
      '#5a0c12',
      line('M38-28L28-10L40 12', '#ffd65a', 6),
    ),
    written('帅', 0, -11, 34, '#fff6d8'),
  );

/** As swift as the wind, still as the wood, steady as the hill, fierce as fire. */
export const omen = (sign: string, colours: string[]): Picture =>
  drawing(
    SIZE,
    shape(oval(0, 0, 40), GILDING, INK, 2.5),
    solid(oval(0, 0, 33), colours, INK),
    written(sign, 0, 0, 46, '#ffffff'),
  );

/** A sack of grain. */
export const provisions = (): Picture =>
  drawing(
    SIZE,
    solid(
      'M-20-18C-48 0-46 38-22 40H22C46 38 48 0 20-18Z',
      ['#fff0c8', '#e8c07a', '#b8843c'],
      INK,
      line('M-26 6Q-34 22-24 32M26 6Q34 22 24 32', '#a8703099', 3),
    ),
    solid('M-24-20Q-30-40-14-34Q0-42 14-34Q30-40 24-20Q0-12-24-20Z', ['#fff6dc', '#e0b468'], INK),
    limb('M-22-18Q0-10 22-18', '#d8402a', '#5a0c12', 7),
    written('粮', 0, 14, 34, '#8a3a12'),
  );

/** The notice that calls for talents. */
export const summons = (): Picture =>
  drawing(
    SIZE,
    solid(
      'M-30-30H30V30H-30Z',
      ['#fffbe8', '#ffe2a0'],
      INK,
      times(4, i => line(`M${-22 + i * 15}-22V22`, '#e8c18366', 2)),
    ),
    limb('M-38-32H38', '#c8202c', '#5a0c12', 10),
    limb('M-38 32H38', '#c8202c', '#5a0c12', 10),
    spots('#ffc21a', [-40, -32, 5], [40, -32, 5], [-40, 32, 5], [40, 32, 5]),
    written('贤', 0, 0, 44, '#b8281c'),
    gem(24, 20, 5, '#ff5a4a'),
  );
