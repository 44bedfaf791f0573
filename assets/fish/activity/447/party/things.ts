/** What the party's plays are played with: a drum, lanterns, lamps, cards and rockets. */

import type { Picture } from '@game/assets/art';
import {
  around,
  ball,
  blossom,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  paler,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The point is the top of the cord, and the length covers cord and fringe together, split 0.4 to
 * 0.6. For the middle tassel of a palace lantern, 58 down and 28 long, the cord ends at 69.2 and
 * the fringe at 86, inside a canvas that ends at 89. The fringe's width does not follow the
 * length.
 */
const tassel = (x: number, y: number, length: number): Ink =>
  rod(`M${x} ${y}V${y + length * 0.4}`, GILT, 4) +
  chip(`M${x - 6} ${y + length * 0.4}h12l3 ${length * 0.6}h-18Z`, RED) +
  folds(`M${x - 2} ${y + length * 0.5}v${length * 0.4}M${x + 3} ${y + length * 0.5}v${length * 0.4}`, RED);

/** The great drum on its stand, with a fish-shaped boss that grins at every beat. */
export const drum = (): Picture =>
  drawing(
    [330, 320],
    bothSides(rod('M60 60L112 148M112 60L70 148', WOOD, 18), gilded(oval(112, 146, 15, 10))),
    piece(
      'M-120-92C-150-40-150 40-120 92H120C150 40 150-40 120-92Z',
      RED,
      line('M-134-46H134M-134 46H134', '#ffd23acc', 7),
      times(9, i => ball(-112 + i * 28, -68, 6, GILT) + ball(-112 + i * 28, 68, 6, GILT)),
    ),
    gilded(oval(0, -8, 112, 104)),
    piece(oval(0, -8, 98, 90), '#ffeccb', shape(oval(0, -8, 76, 70), 'none', '#ee344088', 5)),
    at([0, -8], around(8, at([0, -62, 0.42], flame(0, 0, 1)))),
    spots('#ee3440', [-34, -20, 9], [34, -20, 9]),
    bothSides(eye(30, -26, 15, '#fff', -0.1)),
    shape('M-40 10Q0 24 40 10Q34 54 0 54Q-34 54-40 10Z', '#8a1030', '#5a0a20'),
    shape('M-22 42Q0 30 22 42Q14 54 0 54Q-14 54-22 42Z', '#ff7a8a'),
    bothSides(shape(oval(60, 4, 14, 9), '#ff8a7a88')),
    bothSides(at([126, -112, 1, 18], rod('M0 0L34 66', WOOD, 9), ball(0, 0, 16, RED))),
  );

/**
 * These names are the keys of the colours below and also end the picture names in the party's
 * table, so a new state needs an entry in both.
 */
export type LanternState = 'normal' | 'light' | 'already';
/**
 * One colour serves both the body and its folds, so a state needs no second shade here.
 */
const LANTERN_COLOURS = { normal: '#8a6a9a', light: '#ff4a3a', already: '#e8a06a' };

/** A palace lantern: dark, glowing with an award, or burnt down. */
export function lantern(state: LanternState): Picture {
  const colour = LANTERN_COLOURS[state];
  // A lit lantern gets two glows: a halo painted before the body, which shows around it, and a
  // second one on the body but under the folds, so the ribs stay visible against the light.
  const isLit = state === 'light';
  return drawing(
    [136, 178],
    isLit && shape(oval(0, 0, 66, 70), { radial: ['#fff2a0', '#ffb43a88 0.6', '#ff7a1c00'] }),
    rod('M0-84V-56', GILT, 4),
    piece(
      'M-40-46Q-66 0-40 46H40Q66 0 40-46Z',
      colour,
      isLit ? shape(oval(0, 4, 40, 38), { radial: ['#fff8c0', '#ffd23a99 0.6', '#ffd23a00'] }) : '',
      folds('M-20-46Q-32 0-20 46M20-46Q32 0 20 46M0-46V46', colour, 4),
    ),
    gilded('M-28-60H28L34-44H-34Z') + gilded('M-34 44H34L28 58H-28Z'),
    tassel(-14, 58, 22) + tassel(0, 58, 28) + tassel(14, 58, 22),
  );
}

/** A light that flies to a dragon. */
export const wish = (): Picture =>
  drawing(
    [70, 70],
    shape(oval(0, 0, 34), { radial: ['#fffbe0', '#ffd84a99 0.5', '#ff9a1c00'] }),
    at([0, 0, 0.34], chip(spiky(5, 50, 24), GILT)),
    glints([8, -10, 9]),
  );

/** A lotus lamp on the water: a bud until it is lit. */
export function lamp(isLit: boolean): Picture {
  // The inner petals take a paler tint of this same colour, so both rings change together when the
  // lamp is lit.
  const colour = isLit ? '#ff6a9a' : '#ff9abb';
  // The foot of the petal lies on the origin and its tip at -44, so turning it about the origin
  // fans the copies out from a shared foot.
  const petal = chip('M0 0C-20-10-18-34 0-44C18-34 20-10 0 0Z', colour);
  // The order gives the flower its depth: halo, outer petals, flame, inner petals, then the green
  // cup over the feet. The flame so stands within the petals, not before them. Lighting also
  // widens the fans, from 74 to 150 outside and from 60 to 110 inside.
  return drawing(
    [78, 78],
    at(
      [0, 0, 0.86],
      isLit && shape(oval(0, -2, 38), { radial: ['#fff6b0', '#ffc23a99 0.55', '#ff9a1c00'] }),
      at([0, 24], around(7, petal, isLit ? 150 : 74)),
      isLit && flame(0, 2, 0.7, 0, '#ffa01c'),
      at([0, 26], around(4, chip('M0 0C-15-8-13-24 0-31C13-24 15-8 0 0Z', paler(colour, 0.25)), isLit ? 110 : 60)),
      piece('M-34 24Q0 42 34 24Q26 38 0 38Q-26 38-34 24Z', JADE),
    ),
  );
}

/**
 * Both sides of a card use this outline, 86 by 92, so a card that is turned over keeps its shape.
 * It leaves a margin of 5 on a canvas of 96 by 102.
 */
const cardShape = 'M-33-46H33Q43-46 43-36V36Q43 46 33 46H-33Q-43 46-43 36V-36Q-43-46-33-46Z';

/**
 * Two blossoms on the right are mirrored to make the four corners. The medallion and its character
 * stay outside the mirroring, which would otherwise write the character a second time, reversed.
 */
export const cardBack = (): Picture =>
  drawing(
    [96, 102],
    piece(cardShape, RED, line('M-32-35H32V35H-32Z', '#ffd23a', 3)),
    bothSides(at([24, -27], blossom(0, 0, 9, '#ff9ab8')), at([24, 27], blossom(0, 0, 9, '#ff9ab8'))),
    gilded(oval(0, 0, 22)),
    written('福', 0, 0, 27, '#c01c2c'),
  );

/**
 * The index picks the corners: odd ones go right, and the first two go to the top, so 0 to 3 give
 * top left, top right, bottom left and bottom right. The middle stays empty.
 */
export const cardFace = (): Picture =>
  drawing(
    [96, 102],
    piece(cardShape, '#fff4d8', line('M-35-38H35V38H-35Z', '#e8b65a', 2.4)),
    times(4, i => at([i % 2 ? 30 : -30, i < 2 ? -33 : 33, 0.16], chip(spiky(4, 50, 20), GILT))),
  );

/** The lights that a found dragon stands in. */
export const halo = (): Picture =>
  drawing(
    [190, 190],
    shape(oval(0, 0, 94), { radial: ['#fff8c0', '#ffd84acc 0.5', '#ffb41c00'] }),
    around(12, shape('M-5-58L0-94L5-58Z', '#fff2a0aa')),
  );

/**
 * Indexed by lane like the hull colours inside the rocket, so the two lists must keep the same
 * length and order.
 */
const ROCKET_TRIMS = [GILT, SNOW, '#ffe680'];

/** By lane, nose to the right; a small diver looks out of the window. */
export function rocket(lane: number): Picture {
  // Lanes 0, 1 and 2 are blue, violet and red, the same order as the trail colours in the party's
  // table. Another lane would find no colour for the hull or for the window rim, which is darkened
  // from it.
  const colour = ['#2f86f0', '#a04af0', '#f0403a'][lane];
  const trim = ROCKET_TRIMS[lane];
  // Fins go first so that the hull covers their roots. The window is built from the outside in,
  // with a gilt ring of 19, glass of 14 and a face of 10, so each layer leaves a rim of the one
  // before.
  return drawing(
    [150, 92],
    piece('M-40-12L-70-40L-28-28ZM-40 12L-70 40L-28 28Z', trim),
    piece(
      'M-52-22C-20-32 20-32 46-16Q62-6 68 0Q62 6 46 16C20 32-20 32-52 22Z',
      colour,
      shape('M40-30H80V30H40Q50 0 40-30Z', trim),
      line('M-34-30V30M-26-30V30', '#ffffffaa', 4),
    ),
    piece('M-52-16H-64V16H-52Z', '#7a86a8'),
    gilded(oval(10, 0, 19)),
    shape(oval(10, 0, 14), ['#d8f6ff', '#6ac8f0'], darker(colour, 0.6), 1.6),
    ball(10, 3, 10, '#ffb43a') + eye(7, 0, 3.4) + eye(15, 0, 3.4),
    line('M7 7Q11 10 15 7', '#8a2a0c', 1.6),
  );
}

/** What wraps a flying rocket, in its lane's colour. */
export const trail = (colour: string): Picture =>
  drawing(
    [280, 130],
    shape('M70-34C10-64-70-56-138 0C-70 56 10 64 70 34Q96 0 70-34Z', {
      across: [`${colour}00`, `${colour}aa 0.5`, '#ffffffcc'],
    }),
    shape('M66-18C10-30-50-24-96 0C-50 24 10 30 66 18Z', { across: ['#ffd84a00', '#fff2a0'] }),
    glints([-40, -34, 12], [-74, 24, 9], [-8, 38, 10]),
  );

/** A small round lantern of the rocket's lanes; its light lies over it. */
export const lampion = (): Picture =>
  drawing(
    [104, 128],
    rod('M0-62V-46', GILT, 3),
    piece(oval(0, 0, 46, 44), '#7a3a6a', folds('M-18-42Q-30 0-18 42M18-42Q30 0 18 42', '#7a3a6a', 4)),
    gilded('M-18-50H18V-41H-18ZM-18 41H18V49H-18Z'),
    tassel(0, 49, 14),
  );

/**
 * The body and its ribs repeat the measures of the unlit lantern, 46 by 44, so they coincide when
 * laid centre on centre. The canvas is larger to hold a halo of radius 66. Reshape one and the
 * other must follow.
 */
export const lampionLight = (): Picture =>
  drawing(
    [134, 134],
    shape(oval(0, 0, 66), { radial: ['#ffe88a', '#ff9a3aaa 0.62', '#ff5a1c00'] }),
    shape(oval(0, 0, 46, 44), { radial: ['#fff4b0', '#ffb42a 0.7', '#ff5a3a'] }, '#ffe680', 2.4),
    folds('M-18-42Q-30 0-18 42M18-42Q30 0 18 42', '#ff8a1c', 4),
  );

/**
 * The hand is drawn upright, with its fingertip near y -49, and then tilted by 28 degrees. The tip
 * is therefore away from the centre of the picture, which matters when it has to point at
 * something.
 */
export const finger = (): Picture =>
  drawing(
    [90, 100],
    at(
      [-6, -5, 0.94],
      at(
        [0, 0, 1, -28],
        piece(
          'M-10-44Q0-54 10-44V0H26Q36 2 34 16L28 42H-16L-32 12Q-34 0-24 0L-10 10Z',
          '#ffd8b0',
          folds('M12 2V16M22 4V16', '#ffd8b0'),
        ),
        piece('M-18 40H30V52H-18Z', RED),
      ),
    ),
  );
