/** A forge in a volcano under the sea, and its furnace, which has a mind of its own. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  fierceEye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  skinOf,
  solid,
  spots,
  teeth,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const BRONZE = skinOf('#3fa08c', { back: '#1c6a66', belly: '#a8e8c8', edge: '#06282e' });
/**
 * Shared outline of the columns, the mountains and the sea floor, which keeps the scenery in one
 * tone.
 */
const ROCK_EDGE = '#0a0c24';

/**
 * Drawn around the origin with y pointing down: the tip is at -92 and the base at 40. Scaling
 * works from the origin, so the base moves too. In the furnace, 40 * 1.18 - 76 puts it near -29,
 * where the rim painted later hides it.
 */
const flame = (scale: number): Ink =>
  moved(
    `scale(${scale})`,
    solid(
      'M0-92C14-60 46-54 42-16C62-26 54-50 56-60C84-20 74 40 0 40C-74 40-84-20-56-60C-54-50-62-26-42-16C-46-54-14-60 0-92Z',
      ['#ff6a2c', '#ff9a1c 0.5', '#ffd23c'],
      '#8a1c08',
    ),
    shape('M0-40C10-14 30-14 28 12C26 34-26 34-28 12C-30-14-10-14 0-40Z', ['#fff3a0', '#ffffff']),
  );

/**
 * The shift of 32 centres the flame: at scale 1.15 it runs from about -74 to 78, inside the
 * canvas's half height of 90.
 */
export const ember = (): Picture => drawing([180, 180], at([0, 32], flame(1.15)), glints([-52, -34, 9], [58, 2, 8]));

/** A bronze tripod. Its lid is off, and the fire stands in it like a mane. */
export const furnace = (): Picture =>
  drawing(
    [310, 350],
    at(
      [0, 9, 0.96],
      at([0, -76], flame(1.18)),
      bothSides(
        limb('M52 88L74 158', BRONZE.flank, BRONZE.edge, 24),
        solid(oval(78, 160, 20, 12), [BRONZE.belly, BRONZE.back], BRONZE.edge),
        limb('M88-30C128-60 148-20 116 4', GOLD.flank, GOLD.edge, 13),
      ),
      solid(
        'M-104-42C-118 76-60 118 0 118C60 118 118 76 104-42Z',
        [BRONZE.belly, `${BRONZE.flank} 0.3`, BRONZE.back],
        BRONZE.edge,
        line('M-112 70Q0 112 112 70', GOLD.flank, 8),
        times(7, i => spots(GOLD.flank, [-84 + i * 28, -24, 5])),
      ),
      solid('M-120-58Q0-40 120-58V-38Q0-18-120-38Z', ['#fff0a0', '#ffc21a', '#d8840c'], GOLD.edge),
      bothSides(fierceEye(-38, 14, 21, BRONZE.edge, '#fff3a0')),
      shape('M-52 50Q0 66 52 50Q42 98 0 98Q-42 98-52 50Z', ['#ff5a1c', '#ffd23c'], BRONZE.edge, 3),
      teeth(-40, 55, 5, 16, 13, 0.3),
      gem(0, -46, 12, '#ff3d5e'),
      glints([-92, -2, 10], [84, -76, 9], [-64, -120, 8]),
    ),
  );

/**
 * The foot stays at y 230 and `height` grows upwards from it. The small flame's base lies at
 * -height - 44 + 16 = -height - 28, just above the top of the 26 thick capital, so it stands on
 * the column at any height.
 */
const column = (x: number, height: number): Ink =>
  at(
    [x, 230],
    solid(`M-38 0L-30 ${-height}H30L38 0Z`, { across: ['#33407a', '#5c74b8', '#1c2452'] }, ROCK_EDGE),
    line(`M-12 0V${-height}M12 0V${-height}`, '#0a0c2455', 4),
    solid(`M-50 ${-height}H50V${-height - 26}H-50Z`, ['#ffd98a', '#a8701c'], GOLD.edge),
    spots('#ff8a2c55', [0, -height - 52, 46]),
    at([0, -height - 44], flame(0.4)),
  );

/**
 * `width` is half the foot, so 330 gives a mountain 660 wide at y 240, with a flat top 0.6 * 330 =
 * 198 across. The lava starts at the summit and its two curves drop 0.5 and 0.46 of the height,
 * ending just above the foot.
 */
const mountain = (x: number, width: number, height: number): Ink =>
  shape(
    `M${x - width} 240L${x - width * 0.3} ${240 - height}H${x + width * 0.3}L${x + width} 240Z`,
    ['#3a2c6a', '#1c1a48'],
    ROCK_EDGE,
    3,
  ) +
  line(
    `M${x - 10} ${240 - height}q-22 ${height * 0.3} 6 ${height * 0.5}q24 ${height * 0.2}-8 ${height * 0.46}`,
    '#ff7a2c',
    9,
  ) +
  spots('#ff7a2c33', [x, 240 - height, width * 0.5]);

/**
 * Painted from back to front; the sea floor must follow the mountains, as it covers their feet at
 * y 240. The paths are fixed to 693 by 320 around the centre, and `size` sets only the canvas. The
 * lava streams are drawn twice on the same path, 8 wide and then 3 wide, for a bright core, so
 * change both formulas together. Sparks are scattered by remainders, so each build gives the same
 * picture: i = 10 lands at (-340, 170) with radius 2.5.
 */
export const forge = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#06103c', '#123a7a 0.45', '#5c3a7a 0.75', '#b8502c']),
    times(9, i => shape(`M${i * 170 - 720}-320h60l-120 560h-110Z`, '#8ad0ff0c')),
    mountain(-420, 250, 330),
    mountain(430, 270, 360),
    mountain(0, 330, 250),
    column(-600, 330),
    column(-330, 250),
    column(330, 250),
    column(600, 330),
    shape('M-693 222Q-340 196 0 222T693 222V320H-693Z', ['#2c2050', '#120c30'], ROCK_EDGE),
    times(6, i => line(`M${i * 236 - 660} ${262 + (i % 2) * 26}q40-14 84 0t90 0`, '#ff8a2c', 8)),
    times(6, i => line(`M${i * 236 - 660} ${262 + (i % 2) * 26}q40-14 84 0t90 0`, '#ffe08a', 3)),
    times(40, i =>
      spots(i % 2 ? '#ffb04acc' : '#ff7a2ccc', [((i * 173) % 1380) - 690, ((i * 97) % 520) - 280, 1.5 + (i % 3)]),
    ),
  );
