/** The feast in the forest: a laid table, covered dishes and sealed cups. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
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
  SNOW,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, bothSides, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * The stem leans by twice the given amount from foot to top: bamboo(470, 30) stands at 470 and
 * ends at 530. Joints and leaves are moved by a share of the lean that grows with their height, so
 * they stay close to the stem. Each joint starts 9 to the left and is 18 long, which centres it.
 */
const bamboo = (x: number, lean: number): Ink =>
  rod(`M${x} 330Q${x + lean} 0 ${x + lean * 2}-330`, '#5ab84a', 15) +
  times(6, i => line(`M${x + lean * (i / 3) - 9} ${250 - i * 100}h18`, '#2a6a2a', 4)) +
  times(5, i =>
    at([x + lean * (i / 2.6), 150 - i * 100, 1, i % 2 ? 30 : 150], chip('M0 0Q30-14 66 0Q30 12 0 0Z', '#7ad85a')),
  );

/**
 * Painted from back to front. The ground comes after the bamboo so that it hides the feet of the
 * stems, which reach down to 330. The origin is the middle of the picture. The sixteen blossoms
 * run from -660 to 660 in three heights: 250, 268 and 286.
 */
export const forest = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#c8f5a0', '#6ac878 0.45', '#1c6a4a']),
    shape(oval(0, -200, 420, 220), { radial: ['#fffbd0cc', '#fffbd000'] }),
    bothSides(bamboo(470, 30), bamboo(560, -20), bamboo(640, 10), bamboo(390, 46)),
    // On both sides of the prompt above the table, and clear of the title.
    times(2, i =>
      at(
        [-150 + i * 426, -240],
        line('M0-80V-24', '#3a2a10', 3),
        piece(oval(0, 0, 28, 24), '#ff5a3c'),
        line('M0 24V42', GILT, 5),
      ),
    ),
    shape('M-693 190Q0 130 693 190V320H-693Z', ['#8ad060', '#3a8a3a']),
    times(16, i => blossom(-660 + i * 88, 250 + (i % 3) * 18, 9, i % 2 ? '#ffb0c8' : '#fff0a0')),
  );

/**
 * The cloth is painted over the wood and is a little smaller, so a wooden rim stays visible. Its
 * nine blossoms follow the curve of the front hem: the sine adds nothing at the two ends, where y
 * is 58, and 18 in the middle, where it is 76.
 */
export const table = (cloth: string): Picture =>
  drawing(
    [880, 340],
    shape(oval(0, 140, 410, 26), '#0a2a1a44'),
    piece('M-390-120H390L420 110Q0 168-420 110Z', WOOD, folds('M-400-40H400M-408 40H408', WOOD, 4)),
    piece(
      'M-350-112H350L376 84Q0 134-376 84Z',
      cloth,
      line('M-372 78Q0 126 372 78', GILT, 8),
      times(9, i => blossom(-320 + i * 80, 58 + 18 * Math.sin((Math.PI * i) / 8), 11, '#fff0c8')),
    ),
  );

/**
 * The rim is 116 wide, nearly the 120 of the plate in dish, so the closed lid hides the food.
 */
export const lid = (): Picture =>
  drawing(
    [124, 92],
    piece('M-52 30C-52-44 52-44 52 30Z', STEEL, line('M-36 18C-34-14-16-22-4-24', '#fff', 6)),
    gilded('M-58 26H58V36H-58Z') + ball(0, -30, 8, GILT),
  );

/**
 * One food for each dish number, drawn about the origin because dish and roast each move it into
 * place. The list must have at least DISHES entries, and the first one is also the roast of the
 * token.
 */
const FOODS: Ink[] = [
  piece('M-34 0C-30-34 26-38 36-8Q40 8 20 10H-24Q-34 10-34 0Z', '#c8702a') + rod('M30-4L42-12', SNOW, 7),
  piece(oval(-14, -6, 20, 17), '#ff8a3c') +
    piece(oval(16, -4, 18, 15), '#ff8a3c') +
    spots('#fff', [-18, -12, 4], [14, -10, 3]),
  piece('M-40 0Q-10-34 24-10L42-24V12L24 0Q-10 18-40 0Z', '#5ab8e8') + spots('#222', [-24, -5, 3]),
  times(5, i => ball(-28 + i * 14, -4 - (i % 2) * 12, 11, '#fff3dc')),
  piece('M-30 8Q-34-30 0-34Q34-30 30 8Z', '#8ad05a', folds('M-14 6Q-16-18 0-26Q16-18 14 6', JADE)),
  piece('M-38 6L-20-26H20L38 6Z', '#d8382a', line('M-26-8H26', '#ffd0a0', 5)),
];

/**
 * The index goes straight into FOODS, so it must be from 0 to 5. The food comes last, to lie on
 * the plate.
 */
export const dish = (index: number): Picture =>
  drawing(
    [136, 92],
    shape(oval(0, 26, 62, 14), '#0a1a1a44'),
    piece(oval(0, 18, 60, 16), SNOW, line(oval(0, 18, 48, 10), '#3a7ad8', 3)),
    at([0, 8], FOODS[index]),
  );

/**
 * The rim lies 24 above the middle. The view sets the cup at -6 and the seal at 30, so the rim
 * comes to 18 and the seal, reaching down to about 10, covers it.
 */
export const cup = (): Picture =>
  drawing(
    [96, 108],
    shape(oval(0, 44, 34, 8), '#0a1a1a44'),
    piece('M-34-24H34Q32 30 14 36H-14Q-32 30-34-24Z', GILT, line('M-30-6H30', RED, 6)),
    piece('M-22 36H22V44H-22Z', GILT),
  );

/** The red cloth that seals a cup. */
export const seal = (): Picture =>
  drawing(
    [96, 64],
    piece('M-38 14Q-30-22 0-24Q30-22 38 14Q0 26-38 14Z', RED, folds('M-16-16L-20 16M16-16L20 16', RED)),
    written('福', 0, -2, 24, '#ffe680'),
  );

/**
 * Reuses the first of FOODS on a plate of its own, with two lines of steam, as the token of the
 * event.
 */
export const roast = (): Picture =>
  drawing(
    [96, 96],
    at([0, 12], piece(oval(0, 14, 42, 14), SNOW), FOODS[0]),
    at([0, -18], line('M-12 0q-6-8 0-16M8 0q-6-8 0-16', '#ffffff', 4)),
  );
