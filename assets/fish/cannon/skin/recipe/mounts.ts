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
  type Ink,
  line,
  moved,
  oval,
  scallop,
  shape,
  spots,
} from '@game/assets/fish/fish/drawings/pen';
import type { Skin } from './skins';

const ICE = '#b8f4ff';
const DRUM = '#d8242a';

/** Copies on both sides, from the upright outwards. */
const fan = (angles: readonly number[], ink: (index: number) => Ink): Ink =>
  bothSides(...angles.map((angle, index) => moved(`rotate(${angle})`, ink(index))).toReversed());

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
  cog: (colour, { light }) =>
    around(10, piece('M-12-40L-9-64H9L12-40Z', colour)) +
    piece(oval(0, 0, 56), mix(colour, '#101838', 0.3), around(10, shape('M-3-49H3V-54H-3Z', light))),
  clouds: colour =>
    fan([28, 56, 84], i =>
      at([0, -60 + i * 2], piece(fluffy(8, 23 - i * 2, 19), colour, folds('M-8 4q-2-12 8-10t2 10', colour, 2.4))),
    ) + bothSides(at([52, 30], piece(fluffy(8, 22, 15), colour))),
  lotus: colour =>
    fan([82, 62, 42, 22, 0], i => petal(i % 2 ? colour : paler(colour, 0.3), 80 - (i === 0 ? 6 : 0), 17)),
  shell: colour =>
    bothSides(
      at([60, -26, 0.8, 54], scallop([paler(colour, 0.75), colour], mix(colour, '#0a0a30', 0.65), colour)),
      at([42, -52, 0.62, 24], scallop([paler(colour, 0.6), colour], mix(colour, '#0a0a30', 0.65), colour)),
      at([64, 14, 0.62, 96], scallop([paler(colour, 0.6), colour], mix(colour, '#0a0a30', 0.65), colour)),
    ),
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
  plumes: colour =>
    fan([92, 74, 56, 38, 20], i =>
      piece(
        `M0-34C-16-50-13-${80 - i} 0-${86 - i}C13-${80 - i} 16-50 0-34Z`,
        i % 2 ? paler(colour, 0.5) : colour,
        folds('M0-38V-76', colour),
      ),
    ),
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
  fire: () => fan([96, 74, 52, 30], i => flame(0, -52, 1.15 - i * 0.07, 0, i % 2 ? '#ff8a1c' : '#ff4a1c')),
  armour: (colour, { trim }) =>
    bothSides(
      piece('M30-34L62-60L88-34L84 4L62 30H30Z', colour, line('M40-30L64-46L78-30L74-2L58 18', trim.top, 5)),
      piece('M70-30L94-62L92-16Z', STEEL),
      ball(64, -14, 7, RED),
    ),
} satisfies Record<string, (colour: string, skin: Skin) => Ink>;

export type MountName = keyof typeof SURROUNDS;

export function surround(skin: Skin, rank: number): Ink {
  const draw: (colour: string, skin: Skin) => Ink = SURROUNDS[skin.mount];
  const colour = skin.leafColor;
  return inks(
    rank > 1 && around(11, chip('M-8-58L0-88L8-58Z', GILT), 200),
    rank > 0 && moved('scale(1.07)', draw(skin.light, skin)),
    moved(`scale(${rank > 0 ? 0.94 : 1})`, draw(colour, skin)),
  );
}
