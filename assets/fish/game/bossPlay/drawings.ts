/*
 * Draws the figures, props and scenery of the fortune cards as vector pictures. The origin is the
 * middle of a picture and y grows downwards. Strokes are joined in order and later ones cover
 * earlier ones, so the order of the arguments is the order of the layers. Nothing is random:
 * coins, clouds, lanterns and blossoms get their places from their index, so each run gives the
 * same picture. In the cauldron, for example, coins 0 to 7 form the back row and 8 to 14 a second
 * one, shifted by 12 and set 14 lower.
 */
import type { Picture } from '@game/assets/art';
import { ingot } from '@game/assets/fish/fish/drawings/figures/champions';
import { bun, face } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  blossom,
  chip,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  spiky,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { cloud, person, streamer, tassel, tunic } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';

/**
 * The same purple as the top of the frame in art.ts, so the cauldron matches the panels around it.
 */
const PLUM = '#8a2ab8';

/**
 * Measures 56 by 76 around the origin. It is bare ink and no finished picture, because it serves
 * twice: alone in `fortuneCard` and in the hands of `luckyChild`. A change here shows in both.
 */
const card = (): Ink =>
  piece(
    'M-22-38H22Q28-38 28-32V32Q28 38 22 38H-22Q-28 38-28 32V-32Q-28-38-22-38Z',
    RED,
    line('M-22-32H22V32H-22Z', GILT, 2),
  ) +
  gilded('M0-25L22 0L0 25L-22 0Z') +
  written('福', 0, 0, 25, '#a01424');

export const fortuneCard = (): Picture => drawing([84, 88], at([0, 0, 1, 10], card()));

/**
 * The red tip ends at y -22; the two characters, 18 in size, are centred at -8 and 12, so they
 * stand below it on the plain part of the stick.
 */
export const wishCharm = (): Picture =>
  drawing(
    [84, 84],
    at(
      [0, 0, 1, 32],
      piece('M-12 40V-28L0-42L12-28V40Z', '#f0c878', shape('M-14-44H14V-22H-14Z', RED)),
      written('上', 0, -8, 18, '#a01424'),
      written('吉', 0, 12, 18, '#a01424'),
    ),
  );

/**
 * The tassel comes first so that its upper end disappears beneath the knot. The loops are centred
 * 20 from the knot's middle, close to the corners of the square at 22, and the square is drawn
 * over their inner ends.
 */
export const fortuneKnot = (): Picture =>
  drawing(
    [84, 84],
    at([0, 14], tassel(0)),
    at(
      [0, -12],
      around(4, rod(oval(0, -20, 6, 7), RED, 4)),
      piece('M0-22L22 0L0 22L-22 0Z', RED, folds('M-11-11L11 11M11-11L-11 11', RED, 3)),
      gem(0, 0, 6, JADE),
    ),
  );

/**
 * The card it holds is the shared `card`, enlarged by 1.05 and moved up to the hands.
 */
export const luckyChild = (): Picture =>
  portrait(
    person({
      outfit: tunic(RED, JADE, GILT, blossom(-20, 18, 9, '#ffd0e0'), blossom(22, 60, 8, '#ffd0e0')),
      girth: 1.1,
      head: [
        bothSides(bun(40, -50, 20), ball(30, -38, 7, RED)),
        face({ jaw: 'plump', fringe: 'bangs', mouth: 'laugh', marks: spots(RED, [0, -10, 3]) }),
      ],
      holds: at([6, -38, 1.05], card()),
      carries: ingot(0, -16, 1.1),
      back: [streamer('#ffd86a')],
      standsOn: cloud('#ffe0f4'),
    }),
  );

/** The pool: a three-legged cauldron, brimming with gold. */
export const cauldron = (): Picture =>
  drawing(
    [280, 230],
    bothSides(gilded('M46 66H80L94 110H62Z'), rod('M96-10V-50H122V-6', GILT, 10)),
    times(15, i =>
      chip(
        oval(
          -84 + (i % 8) * 24 + (i > 7 ? 12 : 0),
          (i > 7 ? -22 : -36) - 34 * Math.sin(((i % 8) * Math.PI) / 7.4),
          19,
          14,
        ),
        GILT,
      ),
    ),
    ingot(0, -78, 1.5) + gem(-48, -34, 12, RED) + gem(50, -36, 11, '#35c8ff'),
    piece('M-104-8H104C134 124-134 124-104-8Z', PLUM, line('M-112 22H112', GILT, 5)),
    gilded('M-122-20H122Q126 2 108 4H-108Q-126 2-122-20Z'),
    gilded(oval(0, 52, 32)) + written('福', 0, 52, 44, '#a01424') + bothSides(blossom(68, 48, 14, '#ffd86a')),
    glints([-76, -80, 13], [70, -92, 15]),
  );

/** A level's token: the higher it is, the more points its medal has. */
export const medal = (sign: string, colour: string, rank: number): Picture =>
  drawing(
    [140, 140],
    gilded(spiky(8 + 4 * rank, 66, 54)),
    piece(oval(0, 0, 48), colour, line(oval(0, 0, 41), '#ffffff66', 2)),
    written(sign, 1, 3, 62, '#00000055'),
    written(sign, 0, 0, 62, '#fffbe0'),
  );

/**
 * The last number of the placement follows from x, so neighbours differ without a further
 * parameter. The remainder keeps the sign of x in JavaScript: x -274 gives -1 and so -2, and the
 * values stay between -12 and 12. The glow comes first, to lie behind the lantern, and its
 * gradient ends fully transparent so that no rim shows against the sky. `lanternSky` passes scales
 * from 0.4 to 1.
 */
const skyLantern = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale, (x % 7) * 2],
    shape(oval(0, 0, 60), { radial: ['#ffb03a77', '#ffb03a00'] }),
    shape('M-24-26Q0-42 24-26L16 28H-16Z', ['#ff7a3c', '#ffe9a0'], '#c8481c', 1.5),
  );

/** Wishes rise as lanterns into the dusk, past a blossoming plum. */
export const lanternSky = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#2a1060', '#7a249a 0.5', '#f0708a']),
    times(26, i => skyLantern(((i * 419) % 1386) - 693, ((i * 173) % 560) - 300, 0.4 + (i % 4) * 0.2)),
    times(8, i => at([-660 + i * 190, 130 + (i % 2) * 26, 1.5], cloud('#f8c0e0'))),
    bothSides(
      rod('M700-180Q600-220 560-300M640-206Q560-190 500-226', '#4a2030', 9),
      times(7, i => blossom(510 + i * 28, -214 - ((i * 37) % 80), 16, '#ff9ac8')),
    ),
  );
