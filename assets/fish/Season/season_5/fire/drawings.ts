/** A river between burning camps. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import { ball, flame, GILT, piece, rod, WOOD } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * A row of 28 pointed stakes whose tips lie 12 above y and whose feet lie 60 below it. They are 36
 * wide and 50 apart, which leaves gaps of 14, and run from -690 to 696, across the whole backdrop.
 */
const palisade = (y: number, colour: string): Ink =>
  times(28, i =>
    piece(
      `M${-690 + i * 50} ${y + 60}V${y + 8}L${-672 + i * 50} ${y - 12}L${-654 + i * 50} ${y + 8}V${y + 60}Z`,
      colour,
    ),
  );

/**
 * The sparks are scattered by remainders, so they keep their places whenever the picture is drawn:
 * spark 1 lands at -376, -179 with radius 2.4. Every third one is paler and smaller than the
 * others. The flames follow their palisade in the list so that they burn in front of it.
 */
export const burningRiver = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#3a1030', '#c83a2c 0.3', '#7a2440 0.5', '#1c0c2c']),
    times(50, i =>
      spots(i % 3 ? '#ffb04acc' : '#fff0a0', [((i * 317) % 1386) - 693, ((i * 131) % 600) - 310, 1.4 + (i % 3)]),
    ),
    palisade(-250, '#5a2a2a'),
    times(11, i => flame(-640 + i * 128, -238, 1.5 + (i % 3) * 0.4, (i % 2) * 8 - 4)),
    palisade(262, '#3a1a24'),
    times(12, i => flame(-660 + i * 120, 296, 1.2 + (i % 2) * 0.4)),
  );

/** A lane's water. */
export const water = (): Picture =>
  drawing(
    [620, 116],
    shape(
      'M-300-52H300Q308-52 308-44V44Q308 52 300 52H-300Q-308 52-308 44V-44Q-308-52-300-52Z',
      ['#2a6a9a', '#123a6a'],
      '#ffb04a',
      3,
    ),
    times(3, row =>
      line(
        times(12, i => `M${-292 + i * 50 + (row % 2) * 20} ${-22 + row * 26}q10-7 20 0`),
        '#ffffff44',
        3,
      ),
    ),
  );

/** A camp on the way, with what it holds. */
export const camp = (): Picture =>
  drawing(
    [96, 96],
    shape(oval(0, 36, 40, 8), '#06183866'),
    piece('M-42 36Q-14 14 0-24Q14 14 42 36Z', '#8a9ac8', shape('M0-4L14 36H-14Z', '#2a3a6a')),
    rod('M0-22V-44', WOOD, 4),
    piece('M2-44L28-36L2-28Z', '#3a7ae0'),
  );

/** What a fire ship leaves of a camp. It stands on its lower edge. */
export const flames = (): Picture =>
  drawing([100, 96], flame(-24, 32, 1.05, -8), flame(26, 32, 1, 10), flame(0, 28, 1.6, 2, '#ff6a1c'));

/**
 * The inner placement leans the torch by 18, and the outer one shrinks and shifts the leaning
 * whole to suit the 96 square.
 */
export const torch = (): Picture =>
  drawing(
    [96, 96],
    at(
      [0, -3, 0.93],
      at(
        [0, 8, 1, 18],
        rod('M0 38V-4', WOOD, 11),
        piece('M-13-2H13L9 14H-9Z', GILT),
        flame(0, -16, 1.1),
        ball(0, 38, 6, GILT),
      ),
    ),
  );
