/** A pond where it rains emeralds, and the frog who has come with an umbrella. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import { type Figure, folds, inks, piece, rod } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  glints,
  type Ink,
  line,
  oval,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The coat colour also paints both sleeves, which are drawn in separate parts.
 */
const [SKIN, BELLY, PAD, COAT] = ['#7ad04a', '#f4ffd0', '#2fa86a', '#ffd23c'];

/**
 * Centred on its girdle: the widest points lie at x -27 and 27, the tip at y 26. The pale facet is
 * drawn first and the dark cut lines go over it.
 */
const emerald = (x: number, y: number, scale: number, tilt = 0): Ink =>
  at(
    [x, y, scale, tilt],
    piece('M-15-18H15L27-3L0 26L-27-3Z', '#1fd07a', shape('M-9-3H9L0 20Z', '#b8ffd8aa')),
    line('M-26-3H26M-14-17L-9-3L0 24L9-3L14-17', '#0a6a44', 1.8),
  );

/** A lotus leaf on its stem, which is held at the origin. */
const umbrella = (): Ink =>
  inks(
    rod('M0 30Q6-40 0-92', '#4a9a4a', 8),
    piece(
      'M0-134C60-134 108-106 118-78Q100-70 84-80Q64-66 42-80Q20-66 0-80Q-20-66-42-80Q-64-66-84-80Q-100-70-118-78C-108-106-60-134 0-134Z',
      PAD,
      folds('M0-134Q-4-108 0-82M0-134Q-36-112-42-82M0-134Q36-112 42-82M0-134Q-72-114-84-82M0-134Q72-114 84-82', PAD, 4),
    ),
  );

/**
 * The parts are kept apart so that a poster can treat them separately, yet they share one origin.
 * The left arm belongs to the body, while the right one is its own part because it holds the
 * umbrella.
 */
const standing = (): Figure => ({
  back: '',
  body: inks(
    piece('M-104 136C-104 112 104 112 104 136C104 156-104 156-104 136Z', PAD),
    bothSides(piece('M40 80C84 66 104 104 80 128L98 138H34Z', SKIN, folds('M64 136l6-8M80 136l4-6', SKIN))),
    piece('M-40 10H40C62 50 66 96 52 122Q0 136-52 122C-66 96-62 50-40 10Z', COAT, line('M0 20V128', '#c8860c', 4)),
    spots('#e0503c', [12, 56, 6], [12, 82, 6], [12, 106, 6]),
    bothSides(piece('M0 18Q30 10 46 24L26 44Z', COAT)),
    rod('M-44 40Q-76 60-62 88', COAT, 20),
    piece(oval(-60, 94, 14, 12), SKIN),
  ),
  head: inks(
    bothSides(piece(oval(42, -70, 29), SKIN)),
    piece(
      'M0-76C56-76 92-48 90-16C88 16 44 30 0 30C-44 30-88 16-90-16C-92-48-56-76 0-76Z',
      SKIN,
      shape('M-88-6Q0 26 88-6Q70 40 0 40Q-70 40-88-6Z', BELLY),
    ),
    at([0, -70, 1.6], eyes({ iris: '#d8702a', brows: '#2f7a2c' }, 26)),
    at([0, -18], cheeks(64, 10)),
    spots('#3a7a24', [-8, -30, 2.6], [8, -30, 2.6]),
    at([0, -6, 1.5], mouth('laugh')),
  ),
  arm: inks(rod('M42 40Q76 60 78 34', COAT, 20), piece(oval(78, 28, 14, 12), SKIN)),
});

/** Small enough to stand dry. */
export const frog = (): Figure => {
  const { body, head, arm } = standing();
  // Shrinking to 0.84 and moving down by 26 brings the hand from 78, 28 to about 65.5, 49.5,
  // beside the umbrella's grip at 62, 36. A change to either placement must keep the two together.
  const [back, place] = [at([62, 36, 1.08, -16], umbrella()), [0, 26, 0.84] as const];
  // Body, head and arm take the same placement, or they would come apart.
  return { back, body: at(place, body), head: at(place, head), arm: at(place, arm) };
};

/**
 * The origin is the middle of the page, so the background follows the given size, while the glow
 * and the glints have fixed places.
 */
export function pond([width, height]: Size): Picture {
  const [x, y] = [width / 2, height / 2];
  // Rain and ripples are scattered by remainders, not by chance, so the picture is the same at
  // each build. For i = 4 a drop starts at 404 % 380 = 24 below the top edge.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#0c6a6e', '#14a08c 0.5', '#7ae0b0']),
    spots({ radial: ['#d8ffe8', '#8affd066 0.5', '#8affd000'] }, [205, -20, 250]),
    times(46, i => line(`M${((i * 197) % width) - x} ${((i * 101) % 380) - y}l-7 26`, '#d8fff066', 2.6)),
    shape(`M${-x} 96Q-200 70 0 92T${x} 84V${y}H${-x}Z`, ['#2fb8a0', '#0c6a70'], '#c8ffe8', 3),
    times(9, i => line(oval(((i * 211) % width) - x, 130 + ((i * 37) % 100), 30, 7), '#d8fff088', 2.4)),
    times(15, i => {
      // The same trick for the gems, kept between 10 and 429 below the top. For i = 5 that gives
      // 445 % 420 + 10 = 35.
      const [gx, gy] = [((i * 263) % width) - x, ((i * 89) % 420) - y + 10];
      // Scales step through 0.5, 0.66, 0.82 and 0.98, and tilts through -30, 10 and -10.
      return emerald(gx, gy, 0.5 + (i % 4) * 0.16, ((i * 40) % 60) - 30);
    }),
    glints([40, -190, 10], [330, -60, 12], [-330, 120, 9]),
  );
}
