/** A jolly brass cannon on the deck, who shoots confetti and gems in place of balls. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  drawing,
  eye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const BRASS = ['#fff0a0', '#ffc437 0.4', '#d9790f'];
const IRON = ['#8fa0d8', '#3d4a8c'];
const IRON_EDGE = '#161d4a';
const WOOD = ['#d98a4a', '#8a4420'];
const WOOD_EDGE = '#421a0a';
/**
 * Confetti and bunting cycle through these by remainder, so the list may grow or shrink but must
 * not be empty.
 */
const COLOURS = ['#ff5a6a', '#35c8ff', '#7ae05a', '#ffd23c', '#b98aff'];

const wheel = (x: number, y: number, r: number): Ink =>
  solid(oval(x, y, r), WOOD, WOOD_EDGE) +
  line(
    times(4, i => {
      const [dx, dy] = [r * Math.cos((i * Math.PI) / 4), r * Math.sin((i * Math.PI) / 4)];
      return `M${x - dx} ${y - dy}L${x + dx} ${y + dy}`;
    }),
    WOOD_EDGE,
    4,
  ) +
  line(oval(x, y, r - 5), '#ffd65a', 5) +
  solid(oval(x, y, r * 0.28), BRASS, GOLD.edge);

/**
 * The index sets both turn and colour: piece 7 is turned by 329 degrees and takes colour 2. The
 * size is a scale on a strip of 14 by 8.
 */
const confetti = (x: number, y: number, size: number, i: number): Ink =>
  at([x, y, size, i * 47], shape('M-7-4H7V4H-7Z', COLOURS[i % COLOURS.length], '#ffffff', 1));

/**
 * Stands upright with its muzzle at the top, around y -98; cannon shifts it down by 14 and tilts
 * it by 8 degrees.
 */
const barrel = (): Ink =>
  solid('M-52-66Q0-82 52-66L64 70Q0 122-64 70Z', BRASS, GOLD.edge) +
  solid('M-60-96Q0-112 60-96L58-62Q0-78-58-62Z', BRASS, GOLD.edge) +
  shape(oval(0, -98, 48, 13), ['#14183a', '#4a3060']) +
  line('M-58 30Q0 62 58 30', GOLD.edge, 4) +
  eye(-22, -26, 16, '#fff', 0.1) +
  eye(22, -26, 16, '#fff', 0.1) +
  spots('#ff7a5a77', [-40, -2, 9], [40, -2, 9]) +
  shape('M-18-2Q0 26 18-2Q0 6-18-2Z', '#a8283a', GOLD.edge) +
  limb('M50 60Q78 74 74 96', '#fff0d8', WOOD_EDGE, 4) +
  glints([74, 100, 12]);

/**
 * Confetti and gems come first, so the barrel covers those behind it. Remainders scatter the 14
 * pieces the same way each time: piece 1 lies at x -9, y -113 with scale 1.3. The wheels end at
 * 130 + 32 = 162, inside the half height of 170.
 */
export const cannon = (): Picture =>
  drawing(
    [280, 340],
    times(14, i => confetti(-70 + ((i * 61) % 190), -150 + ((i * 37) % 74), 1 + (i % 3) * 0.3, i)),
    gem(-34, -124, 13, '#ff3d5e') + gem(18, -142, 15, '#35c8ff') + gem(58, -112, 11, '#7ae05a'),
    at([0, 14, 1, 8], barrel()),
    solid('M-92 92H92L76 138H-76Z', WOOD, WOOD_EDGE, line('M-90 114H90', '#6a2e12', 3)),
    solid('M-50 88H50V100H-50Z', IRON, IRON_EDGE),
    wheel(-66, 130, 32),
    wheel(66, 130, 32),
  );

/**
 * The scale of 0.9 makes room for the spark: its top at -46 lands at 5 - 41.4 = -36.4, inside the
 * half height of 40.
 */
export const cannonball = (): Picture =>
  drawing(
    [80, 80],
    at(
      [-4, 5, 0.9],
      solid(oval(0, 4, 32), IRON, IRON_EDGE),
      limb('M16-24Q22-38 32-34', '#fff0d8', WOOD_EDGE, 4),
      shape('M33-46L36-38L44-36L37-31L38-22L31-28L23-25L27-33L22-40L30-39Z', '#ffd23c', '#e2501a', 1.5),
      line('M-14 8H14M0-6V22', '#ffd65a', 5),
    ),
  );

/**
 * Kept small because the room button throws it as a particle.
 */
export const jewel = (): Picture => drawing([40, 40], gem(0, 0, 15, '#ff3d6a'));

/** The ship's deck at sundown, under bunting. */
export const deck = ([width, height]: Size): Picture =>
  drawing(
    [width, height],
    shape('M-693-320H693V320H-693Z', ['#ff9a4a', '#ff6a6a 0.35', '#8a3fb0 0.75', '#3a2484']),
    shape(oval(120, 40, 120), ['#fff6c0', '#ffc24a']),
    shape('M-693 60Q-350 30 0 60T693 60V320H-693Z', ['#5a4fd0', '#2a2a88']),
    line(
      times(8, i => `M${-560 + i * 150} ${84 + (i % 3) * 26}h${70 + (i % 2) * 40}`),
      '#ffffff44',
      5,
    ),
    shape('M-693 190H693V320H-693Z', WOOD),
    line(
      times(14, i => `M${-693 + i * 106} 190L${-860 + i * 132} 320`),
      '#6a2e12',
      4,
    ),
    times(11, i => limb(`M${-660 + i * 132} 196V120`, '#e8a060', WOOD_EDGE, 13)),
    limb('M-693 118H693', '#f0b070', WOOD_EDGE, 16),
    line('M-693-290Q-350-190 0-290T693-290', '#fff4d8', 4),
    times(22, i => {
      // Flags are 36 wide and stand 63 apart, from -660 to 663.
      const x = -660 + i * 63;
      // The sine is zero at -693, 0 and 693, and its absolute value makes both halves dip
      // downwards, by at most 52. Flag 0 at x -660 gets a y of about -282, and flag 5 at x -345
      // about -238.
      const y = -290 + 52 * Math.abs(Math.sin(((x + 693) / 693) * Math.PI));
      return shape(`M${x - 18} ${y - 2}H${x + 18}L${x} ${y + 42}Z`, COLOURS[i % COLOURS.length], '#ffffff88', 2);
    }),
  );
