/** A circus under the sea, and the bear who juggles with everything that a hunter needs. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  bolt,
  type Figure,
  folds,
  GILT,
  inks,
  piece,
  RED,
  rod,
  SNOW,
  spiky,
} from '@game/assets/fish/fish/drawings/figures/strokes';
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
 * Names and colours are matched by position, so both lists must keep the same order.
 */
const [COAT, SKIN, VEST, BALL] = ['#d08a44', '#ffe8c4', '#3a8af0', '#ff6a8a'];

/**
 * Four discs on one centre with radii 24, 17, 10 and 4. Later ink covers earlier ink, so they must
 * go from largest to smallest or the rings would vanish.
 */
const target = (): Ink =>
  inks(piece(oval(0, 0, 24), RED), spots(SNOW, [0, 0, 17]), spots(RED, [0, 0, 10]), spots(SNOW, [0, 0, 4]));

/**
 * A single arm is drawn from the centre up to y -18, and around repeats it six times. The tips
 * stay inside the blue disc of radius 25.
 */
const snowflake = (): Ink =>
  inks(piece(oval(0, 0, 25), '#4ac4ff'), around(6, line('M0 0V-18M-6-15L0-9L6-15', SNOW, 3.6)));

const quick = (): Ink => inks(piece(oval(0, 0, 25), '#7a4ae0'), bolt(0, 0, 0.46));

/**
 * Negative y is up, so the head lies above the origin and the body below it. Parts wrapped in
 * bothSides are drawn for the right side only. The arms are written out one by one, since each has
 * a different thing above its hand: the target's lower edge is near y -26 and the top of the left
 * hand at -20, which leaves a small gap, so it seems to hover.
 */
export const juggler = (): Figure => ({
  back: ball(46, 66, 13, COAT),
  body: inks(
    piece(
      oval(0, 112, 50, 36),
      BALL,
      ...[-1, 1].map(side => line(`M${side * 16} 76Q${side * 30} 112 ${side * 16} 150`, SNOW, 9)),
    ),
    bothSides(piece(oval(24, 78, 20, 10), SKIN)),
    piece('M-30 2H30C48 30 46 60 34 76H-34C-46 60-48 30-30 2Z', COAT, shape(oval(0, 44, 20, 28), SKIN)),
    bothSides(piece('M12 0H32C48 28 46 56 36 72H22Q26 34 12 0Z', VEST, line('M12 0Q26 34 22 72', GILT, 4))),
    rod('M-36 24Q-84 40-94-4', COAT, 16),
    ball(-95, -8, 12, SKIN),
    at([-104, -50, 1, -12], target()),
  ),
  head: inks(
    bothSides(piece(oval(48, -88, 23), COAT, shape(oval(48, -86, 13), SKIN))),
    piece('M0-108C44-108 70-78 72-40C72-6 40 14 0 14C-40 14-72-6-72-40C-70-78-44-108 0-108Z', COAT),
    piece(oval(0, -14, 34, 25), SKIN),
    at(
      [0, -44, 1.14],
      eyes({ iris: '#7a4420', brows: '#8a5424' }, 27),
      cheeks(44, 22),
      at([0, 30, 0.9], mouth('grin')),
    ),
    piece('M-13-33Q0-39 13-33Q11-21 0-19Q-11-21-13-33Z', '#4a2a1c'),
    at(
      [8, -100, 0.8, 10],
      piece('M-26 6L0-52L26 6Q0 16-26 6Z', VEST, spots(GILT, [-6, -8, 5], [8, -2, 5], [2, -28, 4])),
      at([0, -52], piece(spiky(9, 13, 7), '#ffe04a')),
    ),
  ),
  arm: inks(
    rod('M36 24Q84 40 94-4', COAT, 16),
    ball(95, -8, 12, SKIN),
    at([108, -52, 1, 12], snowflake()),
    at([66, -122, 0.9], quick()),
  ),
});

/**
 * Backdrop and floor follow the given size, but the awning is 13 strips of 56 starting 6 left of
 * the edge. It reaches 722 from the left edge, so a wider page would need more strips.
 */
export function circus([width, height]: Size): Picture {
  // Half the width and height: the origin is the centre of the picture, and the edges are at plus
  // and minus these values.
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#ff9a2c', '#e0601c']),
    times(7, i => shape(`M205 ${-y}L${i * 104 - x} ${y}h52Z`, '#ffd06a66')),
    spots({ radial: ['#fffbe0', '#fff0a088 0.5', '#fff0a000'] }, [205, 10, 220]),
    times(13, i => at([i * 56 - x - 6, -y], piece('M0-8H56V20Q28 50 0 20Z', i % 2 ? SNOW : RED))),
    shape(`M${-x} 168Q0 140 ${x} 168V${y}H${-x}Z`, ['#a83a6a', '#6a1c4c'], '#ffd06a', 5),
    ...[-300, -60, 330].map((cx, i) => at([cx, 196 + (i % 2) * 8, 0.8], piece(spiky(5, 20, 9), GILT))),
    times(34, i => {
      // The remainders scatter the confetti without chance, so each drawing comes out the same.
      // Heights stay between 40 and 419 below the top edge: piece 4 gives 388 % 380 = 8, hence 48
      // below it.
      const [cx, cy] = [((i * 163) % width) - x, ((i * 97) % 380) - y + 40];
      // Turning by 47 degrees a piece and cycling through four colours hides the regular pattern;
      // piece 5 is turned by 235 and takes colour 1.
      return at([cx, cy, 1, i * 47], shape('M-6-3H6V3H-6Z', ['#ffe04a', '#4ad0ff', '#ff6a9a', '#7ae06a'][i % 4]));
    }),
    folds(`M${-x} 206H${x}`, '#6a1c4c', 3),
    glints([60, -120, 10], [330, -150, 12]),
  );
}
