/** The bodies that hold a figurehead. As with the pen, y points down; the cannon's pivot is at the origin. */

import {
  around,
  ball,
  edgeOf,
  fluffy,
  folds,
  gilded,
  inks,
  paler,
  piece,
  rod,
  SNOW,
  STEEL,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, gem, type Ink, line, scales, scallop, shape, times } from '@game/assets/fish/fish/drawings/pen';
import type { Skin } from './skins';
import { metalOf } from './tubes';

/**
 * A rod that sags in the middle. The control point lies 12 below the ends, so the curve itself
 * drops by 6: by default from -12 at the sides to -6.
 */
const belt = (skin: Skin, y = -12, half = 36) => rod(`M${-half} ${y}Q0 ${y + 12} ${half} ${y}`, metalOf(skin.trim), 7);
/**
 * Shared by armour, mane, scaly and roof, so a new outline changes all four. The marks become part
 * of the piece and lie under whatever is added later.
 */
const trunk = (skin: Skin, ...marks: Ink[]) =>
  piece('M-20 16Q-34 6-34-14L-36-54H36L34-14Q34 6 20 16Q0 22-20 16Z', skin.hull, ...marks);
/**
 * Rooted 8 below the origin, so turned petals overlap there instead of meeting in a point. The
 * fold ends 8 short of the tip.
 */
const petal = (colour: string, length: number) =>
  piece(
    `M0 8C-26-8-24-${length - 18} 0-${length}C24-${length - 18} 26-8 0 8Z`,
    colour,
    folds(`M0 0V-${length - 8}`, colour),
  );

/**
 * `satisfies` checks each hull against the signature but keeps the exact keys, from which HullName
 * is made.
 */
export const HULLS = {
  keg: skin =>
    piece(
      'M-20 16Q-36 8-37-14L-40-52Q0-66 40-52L37-14Q36 8 20 16Q0 22-20 16Z',
      skin.hull,
      folds('M-24 10L-28-50M24 10L28-50', skin.hull, 3),
    ) + belt(skin),
  urn: skin =>
    piece(
      'M-18 18C-66 6-62-50-30-58H30C62-50 66 6 18 18Q0 22-18 18Z',
      skin.hull,
      folds('M-30-54Q-56-24-26 12M30-54Q56-24 26 12', skin.hull, 3),
    ) +
    belt(skin, -14, 46) +
    bothSides(ball(48, -38, 6, metalOf(skin.trim))),
  armour: skin =>
    trunk(skin, line('M-18-50L-24 10M18-50L24 10', metalOf(skin.trim), 5)) +
    bothSides(
      piece('M24-62L54-70L68-44L60-22L36-26Z', skin.hull, line('M30-58L52-64L62-44L56-28', metalOf(skin.trim), 5)),
      gem(50, -44, 6, skin.light),
    ) +
    belt(skin),
  mane: skin =>
    trunk(skin) +
    at([0, -36], piece(fluffy(17, 58, 42), skin.leafColor, around(17, folds('M-5-36q9-6 9 4', skin.leafColor)))) +
    belt(skin),
  // The spikes go behind the trunk. Spike 0 has its tip at x = 62 and spike 3 at 62 - 12 = 50, so
  // they shorten downwards. The added 'aa' makes the scales see-through, which needs a six-digit
  // hex colour from `paler`.
  scaly: skin =>
    bothSides(
      ...times(4, i =>
        piece(`M28 ${-58 + i * 16}L${62 - i * 4} ${-66 + i * 17}L32 ${-40 + i * 16}Z`, metalOf(skin.trim)),
      ),
    ) +
    trunk(
      skin,
      at([0, -20, 1, 90], scales(-50, 50, 90, 13, `${paler(skin.hull, 0.5)}aa`)),
      shape('M-14-60H14V24H-14Z', paler(skin.hull, 0.6)),
    ) +
    belt(skin),
  // The widest petals come first, so each one nearer the upright lies over its outer neighbour.
  // Only the pair at 52 has an odd index and so the paler shade.
  cup: skin =>
    at(
      [0, -4],
      ...[76, 52, 26].map((tilt, i) =>
        bothSides(at([0, 0, 1, tilt], petal(i % 2 ? paler(skin.hull, 0.4) : skin.hull, 68))),
      ),
      petal(skin.hull, 60),
    ) + belt(skin, -2, 24),
  // Wood and portholes have fixed colours; only the rail follows the skin.
  prow: skin =>
    piece(
      'M0 26Q-26 14-44-24L-52-60Q0-44 52-60L44-24Q26 14 0 26Z',
      '#a8602c',
      folds('M-46-34Q0-16 46-34M-36-10Q0 10 36-10M0-50V24', '#a8602c', 2.6),
    ) +
    rod('M-54-62Q0-44 54-62', skin.hull, 9) +
    bothSides(gilded('M26-34h14v11h-14Z'), ball(33, -28, 3.4, '#3a3050')),
  roof: skin =>
    trunk(skin, line('M-20-50V14M20-50V14', metalOf(skin.trim), 5)) +
    piece(
      'M-74-50Q-46-48-34-72H34Q46-48 74-50Q58-30 0-30Q-58-30-74-50Z',
      metalOf(skin.trim),
      folds('M-22-70L-34-36M-8-70L-12-32M8-70L12-32M22-70L34-36', metalOf(skin.trim), 3),
    ) +
    bothSides(ball(75, -51, 5, skin.light)) +
    belt(skin),
  crystal: skin =>
    bothSides(
      piece('M20 6L40-8L70-60L44-46L34-70L18-40Z', paler(skin.hull, 0.4), folds('M20 6L44-46M22 0L34-70', skin.hull)),
    ) +
    piece(
      'M0 22L-32 0L-38-36L-20-62H20L38-36L32 0Z',
      skin.hull,
      shape('M-20-62L-8-30L0 22L-32 0L-38-36Z', '#ffffff55'),
      folds('M-20-62L-8-30L0 22M20-62L8-30L0 22M-8-30H8', skin.hull),
    ),
  shell: skin =>
    at([0, -22, 1.36], scallop([paler(skin.leafColor, 0.8), skin.leafColor], edgeOf(skin.leafColor), skin.hull)) +
    belt(skin, 4, 22),
  // The bands are drawn to 44 on each side although the body reaches 36 at most, so they rely on
  // `piece` to end them at its outline.
  rocket: skin =>
    bothSides(piece('M26-30L60-8L62 20L30 8Z', metalOf(skin.trim))) +
    piece(
      'M-20 18Q-42-10-36-58H36Q42-10 20 18Z',
      skin.hull,
      line('M-44-40H44', SNOW, 7),
      line('M-44-8H44', metalOf(skin.trim), 8),
    ) +
    bothSides(ball(30, -24, 4, STEEL)),
} satisfies Record<string, (skin: Skin) => Ink>;

export type HullName = keyof typeof HULLS;
export const hullOf = (skin: Skin): Ink => inks(HULLS[skin.body](skin));
