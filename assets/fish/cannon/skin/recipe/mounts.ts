/** The bases on which barrels turn. As with the pen, y points down; the cannon's pivot is at the origin. */

import { mix } from '@game/assets/art';
import {
  around,
  ball,
  blossom,
  chip,
  flame,
  fluffy,
  folds,
  GILT,
  gilded,
  inks,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  STEEL,
  WOOD,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  gem,
  GOLD,
  type Ink,
  line,
  moved,
  oval,
  scallop,
  shape,
  spots,
} from '@game/assets/fish/fish/drawings/pen';
import type { Skin } from './skins';
import { metalOf } from './tubes';

const ICE = '#b8f4ff';
/**
 * Shared by the drum's surround and its plinth, so that both stay one colour.
 */
const DRUM = '#d8242a';

/** Copies on both sides, from the upright outwards. */
const fan = (angles: readonly number[], ink: (index: number) => Ink): Ink =>
  bothSides(...angles.map((angle, index) => moved(`rotate(${angle})`, ink(index))).toReversed());

/**
 * Starts 30 from the middle, so turned copies form a ring with an open centre. `width` places
 * control points, not the edge: 17 gives an outline of about 12.75 to each side.
 */
const petal = (colour: string, length: number, width: number) =>
  piece(
    `M0 -30C${-width} ${-42} ${-width} ${-length + 14} 0 ${-length}C${width} ${-length + 14} ${width} -42 0 -30Z`,
    colour,
    folds(`M0-34V${-length + 8}`, colour),
  );

/** What surrounds the round plate in the middle; a rank makes it grow. */
const SURROUNDS = {
  helm: (colour, { trim }) =>
    around(14, rod('M0-40V-60', WOOD, 8) + ball(0, -64, 6, trim.top)) +
    line(oval(0, 0, 52), '#5a2e10', 9) +
    line(oval(0, 0, 52), colour, 5),
  // The disc of radius 56 covers the feet of the teeth, leaving only the outer 8 of their 64 in
  // sight.
  cog: (colour, { light }) =>
    around(10, piece('M-12-40L-9-64H9L12-40Z', colour)) +
    piece(oval(0, 0, 56), mix(colour, '#101838', 0.3), around(10, shape('M-3-49H3V-54H-3Z', light))),
  clouds: colour =>
    fan([28, 56, 84], i =>
      at([0, -60 + i * 2], piece(fluffy(8, 23 - i * 2, 19), colour, folds('M-8 4q-2-12 8-10t2 10', colour, 2.4))),
    ) + bothSides(at([52, 30], piece(fluffy(8, 22, 15), colour))),
  // The list runs from the outside in and `fan` reverses it, so the upright petal is drawn first
  // and the lowest last. The lowest, with index 0, has a length of 74 against 80 for the others.
  lotus: colour =>
    fan([82, 62, 42, 22, 0], i => petal(i % 2 ? colour : paler(colour, 0.3), 80 - (i === 0 ? 6 : 0), 17)),
  shell: colour =>
    bothSides(
      at([60, -26, 0.8, 54], scallop([paler(colour, 0.75), colour], mix(colour, '#0a0a30', 0.65), colour)),
      at([42, -52, 0.62, 24], scallop([paler(colour, 0.6), colour], mix(colour, '#0a0a30', 0.65), colour)),
      at([64, 14, 0.62, 96], scallop([paler(colour, 0.6), colour], mix(colour, '#0a0a30', 0.65), colour)),
    ),
  // Two sizes alternate: an odd index gives shoulders at 72 and a tip at 84 in ICE, an even one 62
  // and 76 in the given colour.
  ice: colour =>
    fan([88, 70, 52, 34, 16], i =>
      piece(
        `M-11-30L-9-${62 + (i % 2) * 10}L0-${76 + (i % 2) * 8}L9-${62 + (i % 2) * 10}L11-30Z`,
        i % 2 ? ICE : colour,
        folds('M0-32V-78', colour),
      ),
    ),
  drum: (colour, { trim }) =>
    bothSides(at([58, -18, 1, 62], piece('M-16 10V-30L0-20L16-30V10Z', trim.top))) +
    bothSides(at([52, -44, 1, 34], piece('M-13 10V-30L0-20L13-30V10Z', colour))) +
    piece(oval(0, 0, 62), DRUM, around(18, spots(GILT, [0, -56, 3.6]))),
  crag: colour =>
    bothSides(
      piece(
        'M20-40L38-70L52-54L66-62L72-36L86-24L78 2L84 20L60 40H20Z',
        mix(colour, '#6a6290', 0.7),
        folds('M38-70L44-40L30-20M66-62L62-36L76-14M78 2L60 12', colour),
      ),
      at([66, -46, 0.7, 20], around(3, piece('M0 0C-8-12-6-26 0-32C6-26 8-12 0 0Z', '#4ac060'), 90)),
    ),
  hoard: colour =>
    bothSides(
      ...[
        [60, 18],
        [72, -2],
        [52, -14],
        [66, -24],
        [48, -38],
        [60, -48],
      ].map(([x, y]) => gilded(oval(x, y, 15, 12), line(oval(x, y, 9, 7), '#e08a0a', 2))),
      gem(78, -26, 7, colour),
      gem(44, -58, 8, colour),
    ),
  stars: (colour, { light }) =>
    piece(spiky(12, 70, 52), colour, around(12, line('M0 0V-66', paler(colour, 0.4), 2))) +
    around(7, at([0, -70], chip(spiky(5, 12, 5), light)), 170),
  // Each plume is one shorter than its outer neighbour: 86 at an angle of 92, down to 82 at 20.
  plumes: colour =>
    fan([92, 74, 56, 38, 20], i =>
      piece(
        `M0-34C-16-50-13-${80 - i} 0-${86 - i}C13-${80 - i} 16-50 0-34Z`,
        i % 2 ? paler(colour, 0.5) : colour,
        folds('M0-38V-76', colour),
      ),
    ),
  // The fourth number picks the blossom's colour: 0 the given one, 1 white, 2 yellow. The leaf
  // comes before its blossom and shows beyond it: for [74, 10, 14, 2] it runs from (60, 10) to
  // (95, -4).
  garden: colour =>
    bothSides(
      ...[
        [74, 10, 14, 2],
        [66, -16, 17, 0],
        [48, -36, 15, 1],
        [62, -44, 12, 2],
        [36, -58, 14, 0],
      ].map(
        ([x, y, r, tint]) =>
          chip(`M${x - r} ${y}Q${x} ${y - r * 2.4} ${x + r * 1.5} ${y - r}Z`, '#4ac060') +
          blossom(x, y, r, [colour, SNOW, '#ffd84a'][tint]),
      ),
    ),
  // Ignores the colour it is given, so the extra layer that a rank adds differs from the first
  // only in size.
  fire: () => fan([96, 74, 52, 30], i => flame(0, -52, 1.15 - i * 0.07, 0, i % 2 ? '#ff8a1c' : '#ff4a1c')),
  armour: (colour, { trim }) =>
    bothSides(
      piece('M30-34L62-60L88-34L84 4L62 30H30Z', colour, line('M40-30L64-46L78-30L74-2L58 18', trim.top, 5)),
      piece('M70-30L94-62L92-16Z', STEEL),
      ball(64, -14, 7, RED),
    ),
} satisfies Record<string, (colour: string, skin: Skin) => Ink>;

/**
 * PLINTHS is keyed by this type, so a new surround does not compile until it has a plinth too.
 */
export type MountName = keyof typeof SURROUNDS;

/** Lamps, pearls or studs along a plinth's lower edge. */
const studs = (colour: string, radius = 38, count = 7): Ink => around(count, ball(0, radius, 3.6, colour), 18 * count);
/**
 * Repeats an outline at 0.8 in dark shades of the hull, which leaves the metal around it as a rim:
 * a round plate of 50 keeps a rim of 10.
 */
const well = (outline: string, { hull }: Skin): Ink =>
  at([0, 0, 0.8], shape(outline, [mix(hull, '#050a28', 0.9), mix(hull, '#050a28', 0.55)], '#0a0a30', 2));

/**
 * Named because a plate and its well take the same outline, which keeps the rim in proportion; the
 * next two serve the same end.
 */
const ROUND = oval(0, 0, 50);
const BOLTED = 'M-30-46H30L56-6L42 38L20 56H-20L-42 38L-56-6Z';
const POINTED = 'M-50-34H50L47 16L0 60L-47 16Z';

/** What the barrel stands on. */
const PLINTHS: Record<MountName, (skin: Skin, metal: string) => Ink> = {
  helm: (skin, metal) => piece(ROUND, metal) + well(ROUND, skin) + studs(skin.light),
  cog: (skin, metal) => piece(BOLTED, metal) + well(BOLTED, skin) + studs(skin.light, 37),
  clouds: (skin, metal) =>
    piece(fluffy(9, 52, 50), paler(skin.leafColor, 0.5)) + piece(oval(0, 0, 42), metal) + well(oval(0, 0, 44), skin),
  lotus: (skin, metal) =>
    around(7, piece('M-16 24C-20 44-12 54 0 62C12 54 20 44 16 24Z', paler(skin.leafColor, 0.45)), 168) +
    piece(oval(0, 0, 41), metal) +
    well(oval(0, 0, 43), skin),
  // Eight pearls get a wider arc from `studs`: 18 * 8 = 144, against 126 for the usual seven.
  shell: (skin, metal) => piece(fluffy(11, 54, 52), metal) + well(oval(0, 0, 52), skin) + studs('#fff4fa', 39, 8),
  ice: (skin, metal) =>
    around(7, piece('M-13 26L-9 50L0 66L9 50L13 26Z', ICE), 150) +
    piece(oval(0, 0, 43), metal) +
    well(oval(0, 0, 44), skin),
  drum: (_, metal) =>
    piece(
      'M-50-30Q-62 10-48 44Q0 60 48 44Q62 10 50-30Z',
      DRUM,
      line('M-58 26Q0 46 58 26', metal, 6),
      line('M-50 46Q0 62 50 46', '#fff2d8', 9),
    ) + around(7, ball(0, 44, 3, GILT), 90),
  crag: skin =>
    piece(
      'M-54-20L-48 18L-54 34L-28 52L-8 46L14 58L40 44L50 20L54-20L30-44H-30Z',
      mix(skin.leafColor, '#6a6290', 0.6),
      folds('M-28 52L-22 28M14 58L12 34M40 44L30 20M-48 18L-34 10', '#6a6290', 3),
    ) + bothSides(gem(26, 32, 6, skin.light)),
  hoard: skin =>
    gilded(
      'M-64-8Q-42 6-32-30H32Q42 6 64-8Q58 56 24 56H-24Q-58 56-64-8Z',
      line('M-54 14Q0 38 54 14', GOLD.edge, 3),
      line('M-42 36Q0 54 42 36', GOLD.edge, 3),
    ) + bothSides(gem(34, 32, 6, skin.hull)),
  stars: (skin, metal) => piece(spiky(8, 60, 50), metal) + well(ROUND, skin) + studs(skin.light, 36),
  plumes: (skin, metal) =>
    piece(
      'M-50-30H50Q50 24 14 36L24 56H-24L-14 36Q-50 24-50-30Z',
      metal,
      folds('M-34-20Q-30 20-8 32M34-20Q30 20 8 32', metal, 3),
    ) + bothSides(gem(30, 8, 5, skin.light)),
  // The rim reaches down to 8 and is drawn after the pot, whose top is at 0, to hide the joint.
  garden: skin =>
    piece('M-44 0L-34 54H34L44 0Z', '#c8743c', folds('M-40 22H40M-36 40H36M-18 8V52M0 8V52M18 8V52', '#c8743c', 3)) +
    piece('M-54-14H54L50 8H-50Z', skin.hull),
  fire: (skin, metal) =>
    piece('M-54-18H54Q52 28 28 38L38 60H22L10 42H-10L-22 60H-38L-28 38Q-52 28-54-18Z', metal) +
    studs(skin.light, 28, 5),
  armour: (skin, metal) =>
    piece(POINTED, metal) + well(POINTED, skin) + bothSides(ball(26, 20, 4, skin.light)) + ball(0, 38, 5, skin.light),
};

export const plinth = (skin: Skin): Ink => PLINTHS[skin.mount](skin, metalOf(skin.trim));

/**
 * Rank 0 draws the surround once at full size. From rank 1 it shrinks to 0.94 and a copy in
 * `skin.light` at 1.07 shows behind it: a lotus petal of 80 becomes 75.2 in front and 85.6 behind.
 * From rank 2 gilded points with tips at 88 stand behind both, and higher ranks add nothing more.
 */
export function surround(skin: Skin, rank: number): Ink {
  const draw: (colour: string, skin: Skin) => Ink = SURROUNDS[skin.mount];
  const colour = skin.leafColor;
  // Listed from back to front. A rank that is not reached passes `false`, so `inks` has to accept
  // that beside text.
  return inks(
    rank > 1 && around(11, chip('M-8-58L0-88L8-58Z', GILT), 200),
    rank > 0 && moved('scale(1.07)', draw(skin.light, skin)),
    moved(`scale(${rank > 0 ? 0.94 : 1})`, draw(colour, skin)),
  );
}
