/** The sea god's hall in the deep, and the old turtle who carries out his gifts. */

import type { Picture, Size } from '@game/assets/art';
import { cheeks, eyes, mouth } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  around,
  ball,
  chip,
  type Figure,
  folds,
  gilded,
  GILT,
  inks,
  piece,
  rod,
  SNOW,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { person, robe } from '@game/assets/fish/fish/drawings/figures/wardrobe';
import {
  at,
  bothSides,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  moved,
  oval,
  scallop,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * HIDE colours the head and is also passed on as the skin, so head and hands stay alike.
 */
const [HIDE, HORN, SILK, CORAL] = ['#8fd46a', '#c8843c', '#5a48d0', '#ff7a8a'];

/** An open shell with the pearl of the deep. */
const pearlShell = (): Ink =>
  inks(
    at([0, -22, 1.05], scallop(['#ffd0e8', '#f08ac8'], '#8a2a6a', '#ffffff88')),
    shape(oval(0, 6, 21), { radial: ['#ffffff', '#f4ecff', '#b8c8f4'] }, '#6a70b8'),
    moved('translate(0 34) scale(1.05 -0.62)', scallop(['#ffd0e8', '#f08ac8'], '#8a2a6a', '#ffffff88')),
    glints([-8, -2, 9], [38, -34, 8]),
  );

/**
 * The shaft ends at y -70, inside the fork that starts at -62, and the gem at -68 covers the
 * joint. The fork is one closed outline with its middle point highest, at -132.
 */
const trident = (): Ink =>
  inks(
    rod('M0 84V-70', GILT, 7),
    gilded(
      'M-4-62C-34-60-38-92-30-116L-20-98C-18-80-12-76-5-78V-118L0-132L5-118V-78C12-76 18-80 20-98L30-116C38-92 34-60 4-62Z',
    ),
    gem(0, -68, 8, '#2fd0ff'),
  );

/**
 * The order matters here: the beard comes before the mouth, which would otherwise be hidden, and
 * the moustache after it, to hang over its upper edge. The flaps of the hat go under the crown,
 * which covers their inner ends. The gilt band runs along the crown's lower edge, one unit higher,
 * and hides it.
 */
const head = (): Ink =>
  inks(
    piece('M0-62C56-62 70-30 66 2C62 40 34 50 0 50C-34 50-62 40-66 2C-70-30-56-62 0-62Z', HIDE),
    bothSides(spots('#5aa848', [50, -22, 5], [58, -8, 4], [44, -36, 3.4])),
    piece(
      'M-30 28C-44 60-26 104 0 120C26 104 44 60 30 28Q0 42-30 28Z',
      SNOW,
      folds('M-12 40Q-14 76-4 104M12 40Q14 76 4 104', SNOW),
    ),
    at([0, 22], mouth('laugh')),
    bothSides(spots('#4a7a34', [6, 7, 2.4]), piece('M2 17C20 8 40 20 58 44C36 40 16 36 2 24Z', SNOW)),
    at([0, -8, 1.1], eyes({ eyes: 'smiling', brows: SNOW }, 26), cheeks(42, 16)),
    bothSides(piece('M14-34C30-48 62-40 82-10C60-24 36-26 16-24Z', SNOW)),
    bothSides(piece('M44-62C74-74 112-74 122-60C112-48 74-50 46-50Z', SILK, line('M60-61H112', GILT, 3))),
    piece('M-54-42C-54-74-34-70-34-96C-20-112 20-112 34-96C34-70 54-74 54-42Q0-60-54-42Z', SILK),
    rod('M-54-43Q0-61 54-43', GILT, 9),
    gem(0, -72, 10, '#2fd0ff'),
  );

/**
 * The layers are not written out here; person puts them together from the parts it is given. The
 * turtle's shell is handed over as the back, and its pale line retraces the sides and top of the
 * outline to form a rim. In the robe's wave each t mirrors the bend before it, so four steps of 23
 * run from -46 to 46, rising and falling in turn.
 */
export const chancellor = (): Figure =>
  person({
    outfit: robe(SILK, GILT, '#ff9a3c', line('M-46 72q12-12 23 0t23 0t23 0t23 0', '#8fd8ff', 4)),
    head: [at([0, -4, 0.94], head())],
    skin: HIDE,
    girth: 1.16,
    holds: trident(),
    carries: at([-10, -20, 0.92], pearlShell()),
    back: [
      piece(
        'M0-46C84-46 108 14 98 66C90 98-90 98-98 66C-108 14-84-46 0-46Z',
        HORN,
        folds('M-70-10L-40 20L-60 70M70-10L40 20L60 70M-40 20H40', HORN, 5),
        line('M-98 66C-108 14-84-46 0-46C84-46 108 14 98 66', '#ffd98a', 12),
      ),
    ],
    standsOn: piece(oval(0, 112, 92, 20), '#2fa8d8', line('M-70 114q12-8 23 0t23 0t23 0t23 0t23 0', '#ffffff88', 3)),
  });

/**
 * The pearl shell that the turtle carries, here at full size.
 */
export const shellToken = (): Picture => drawing([130, 130], pearlShell());

/**
 * Scaling works from y 0 and not from the foot, so a smaller column also rises: at 0.9 its base
 * ends at 162 instead of 180.
 */
const column = (x: number, scale: number): Ink =>
  at(
    [x, 0, scale],
    shape('M-30-300H30V170H-30Z', { across: ['#0c5a8c', '#4ac4e0 0.35', '#0a4478'] }, '#062c54', 3),
    line('M-14-300V170M2-300V170M16-300V170', '#06305a66', 4),
    gilded('M-44 160H44V180H-44Z') + gilded('M-44-186H44V-166H-44Z'),
    gem(0, -176, 8, '#ff7ac0'),
  );

/**
 * One forked branch is repeated five times about the origin, and the ball covers the spot where
 * they meet.
 */
const coralBush = (x: number, y: number, scale: number, colour: string): Ink =>
  at([x, y, scale], around(5, rod('M0 0Q-8-34 0-64M0-30Q16-40 18-56', colour, 11), 110), ball(0, 0, 10, colour));

/**
 * The remainders heap 13 coins between x -75 and 74 and y -19 and 14; coin 1 lands at -38, -9. The
 * gems come afterwards, or the coins would bury them.
 */
const treasure = (x: number, y: number): Ink =>
  at(
    [x, y],
    times(13, i => gilded(oval(((i * 37) % 150) - 75, 14 - ((i * 23) % 34), 15, 10))),
    gem(-30, -18, 12, '#ff4a7a'),
    gem(26, -22, 14, '#2fd0ff'),
    gem(62, 0, 10, '#5ae07a'),
  );

/** Light falls through its dome on the place at the left. */
export function hall([width, height]: Size): Picture {
  // Half the size, measured from the centre; the floor and water reach out to these edges.
  const [x, y] = [width / 2, height / 2];
  // The three shafts of light start just below the top of the dome and fan out by -20, 0 and 20
  // degrees; join makes one string of them. The floor is painted after the columns and covers
  // their feet, and coral and treasure follow so that they stand on it. These have fixed places,
  // so they do not move with the size.
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#1fb8d8', '#0c6cae 0.5', '#0a2c6a']),
    shape(oval(-276, -40, 190, 230), ['#7ff4f0', '#2fb8dc 0.6', '#0c6cae']),
    [-40, 0, 40]
      .map(tilt => at([-276, -260, 1, tilt / 2], shape('M-26 0H26L70 480H-70Z', ['#ffffff66', '#ffffff00'])))
      .join(''),
    column(-446, 0.9),
    column(-100, 0.9),
    column(458, 0.9),
    shape(`M${-x} 150Q-200 128 ${x} 156V${y}H${-x}Z`, ['#f0d898', '#b88a5a'], '#fff0c0', 3),
    coralBush(-430, 190, 1, CORAL),
    coralBush(-130, 196, 0.8, '#c86af0'),
    treasure(-390, 214),
    treasure(-180, 222),
    times(16, i => line(oval(((i * 173) % width) - x, ((i * 97) % 360) - y, 4 + (i % 4) * 2.4), '#ffffff99', 2)),
    chip(oval(300, 240, 30, 8), '#e8c88a'),
  );
}
