/** A sunken chart, and what lies under its doubloons. */

import type { Picture } from '@game/assets/art';
import { face } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  dashed,
  folds,
  gilded,
  GILT,
  JADE,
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
  crown,
  drawing,
  gem,
  glints,
  type Ink,
  line,
  oval,
  PUPIL,
  shape,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by the doubloon and the four pictures of finds, so that they are all the same size.
 */
const CELL = [112, 112] as const;

/**
 * The rounded top is painted first, so the boat-shaped body covers its lower half.
 */
const ingot = (x: number, y: number, scale: number, metal: string): Ink =>
  at([x, y, scale], piece(oval(0, -8, 19, 16), metal), piece('M-38-16Q0 4 38-16Q34 20 0 20Q-34 20-38-16Z', metal));

/**
 * A pile of three with the larger ingot behind. The front two reach 22 + 38 × 0.76 = 51 units from
 * the centre, inside the 56 that half a cell allows.
 */
const ingots = (metal: string): Ink =>
  ingot(0, -14, 0.9, metal) + ingot(-22, 18, 0.76, metal) + ingot(22, 18, 0.76, metal);

/**
 * The dark oval sits 4 units lower than the coin, so a sliver shows beneath it as a shadow. The
 * dots run at radius 45, midway between the rim at 50 and the blue face at 40.
 */
export const doubloon = (): Picture =>
  drawing(
    CELL,
    shape(oval(0, 4, 50), '#5a2b0066'),
    gilded(oval(0, 0, 50)),
    piece(oval(0, 0, 40), '#1c9ab8', shape(spiky(8, 40, 22), '#ffffff26')),
    dashed('0.1 10', line(oval(0, 0, 45), '#a85a08', 3)),
    written('?', 1, 1, 58, '#fff3a0'),
  );

/**
 * The same pile as the silver, told apart by its metal and by the glints.
 */
export const gold = (): Picture => drawing(CELL, ingots(GILT), glints([-30, -26, 9], [34, -12, 7]));

export const silver = (): Picture => drawing(CELL, ingots('#c4d0e4'));

/**
 * Returned as ink and not as a picture, so that the token and the full figure can both place it.
 * The fins come first so that the face covers their inner ends.
 */
const mermansHead = (): Ink =>
  bothSides(piece('M42 0L74-22L66-2L78 8L62 14L66 28L42 22Z', JADE)) +
  face({ hair: '#1c7ae0', fringe: 'wild', iris: '#0c8a8a', mouth: 'grin' }) +
  crown(0, -48, 1.2);

/**
 * At 0.68 the fins, which reach out to 78, end at about 53 and stay within the cell.
 */
export const mermanToken = (): Picture =>
  drawing(CELL, piece(oval(0, 4, 48), '#7fe6ff'), at([0, 12, 0.68], mermansHead()));

/**
 * One bone is drawn from upper left to lower right, and its mirror image completes the cross. The
 * skull comes after the bones to cover where they meet, and the red scarf last to cover the top of
 * the skull.
 */
export const skull = (): Picture =>
  drawing(
    CELL,
    bothSides(rod('M-38-24L38 38', SNOW, 9), ball(42, 36, 7, SNOW), ball(36, 43, 7, SNOW), ball(42, -22, 7, SNOW)),
    piece(
      'M-34-8C-38-56 38-56 34-8Q34 12 20 16V32H-20V16Q-34 12-34-8Z',
      SNOW,
      line('M-9 22V32M0 22V32M9 22V32', '#6a6080'),
    ),
    bothSides(spots(PUPIL, [15, -4, 10]), spots('#ff4a6a', [14, -3, 3.4])),
    shape('M0 7L5 16H-5Z', PUPIL),
    piece('M-36-16C-36-56 36-56 36-16Q0-30-36-16Z', RED, spots('#fff', [-14, -32, 3], [6, -38, 3], [22, -28, 3])),
  );

/**
 * Painted from back to front: trident, tail, arms, body, belt, head. The body ends at 54 and the
 * tail begins at 50, and the belt is laid over that seam. The ingot is placed by the end of the
 * raised arm.
 */
export const merman = (): Picture =>
  drawing(
    [240, 340],
    rod('M-84 150V-110', GILT, 6) + rod('M-106-146V-122Q-84-98-62-122V-146M-84-110V-160', GILT, 6),
    piece(
      'M52 130Q70 84 112 84Q100 116 114 148Q78 156 52 130Z',
      '#7fe6ff',
      folds('M56 130L104 94M56 130L106 142', '#7fe6ff'),
    ),
    piece(
      'M-34 50H34Q30 112 66 124Q40 168-4 150Q-48 124-34 50Z',
      JADE,
      folds('M-30 84q10 10 20 0q10 10 20 0q10 10 20 0M-24 110q10 10 20 0q10 10 20 0', JADE),
    ),
    rod('M-34 4Q-56 30-80 16', '#ffcfa4', 17) + rod('M34 4Q62 22 76-8', '#ffcfa4', 17),
    piece('M-38-12H38Q42 20 32 54H-32Q-42 20-38-12Z', '#ffcfa4', folds('M-24 16Q-12 24 0 14Q12 24 24 16', '#e8a872')),
    rod('M-33 54Q0 64 33 54', GILT, 9) + gem(0, 59, 8, RED),
    ingot(82, -26, 0.8, GILT),
    at([0, -54], mermansHead()),
  );

/**
 * The 17 coins form two rows. Numbers 0 to 8 make the back row, from x = -64 to 64; 9 to 16 make
 * the front row, shifted by 8 to fill the gaps, from -56 to 56, and 12 units lower. The sine heaps
 * them up in the middle: coin 0 lies at y = -14 and coin 4 at about -36. The box is painted
 * afterwards and hides the bottom of the heap.
 */
export const chest = (): Picture =>
  drawing(
    [200, 180],
    piece('M-76-4L-66-64Q0-88 66-64L76-4Z', '#7a4420', line('M-46-76L-54 0M46-76L54 0', GILT, 10)),
    times(17, i =>
      chip(
        oval(
          -64 + (i % 9) * 16 + (i > 8 ? 8 : 0),
          (i > 8 ? -2 : -14) - 22 * Math.sin(((i % 9) * Math.PI) / 8.5),
          14,
          11,
        ),
        GILT,
      ),
    ),
    gem(-30, -12, 11, RED) + gem(34, -16, 10, '#35c8ff'),
    piece(
      'M-84 4H84L76 78H-76Z',
      WOOD,
      folds('M-80 30H80M-78 54H78', WOOD),
      line('M-54 4L-50 80M54 4L50 80', GILT, 12),
    ),
    gilded('M-88-2H88V14H-88Z') + gilded('M-15 6H15V36L0 46L-15 36Z') + spots('#5a2b00', [0, 25, 5]),
    glints([-70, -50, 12], [10, -52, 14], [78, -34, 10]),
  );

/**
 * The dashed route ends at 250, 190, just above the red cross. The rollers come last so that they
 * lie over the paper's side edges; one is drawn at x = 312 and mirrored.
 */
export const chart = (): Picture =>
  drawing(
    [680, 560],
    piece(
      'M-300-240L-180-232L-60-244L90-234L300-242L292-110L304 20L290 130L300 262L150 254L20 266L-140 256L-300 264L-290 120L-304-10L-292-130Z',
      '#f2d498',
      shape('M-300 110Q-200 60-150 150T-40 270H-300ZM300-120Q180-130 190-20T300 90Z', '#8fd0c866'),
      dashed('10 12', line('M-260 220Q-200 20-80 60T60-60T250 190', '#a8642c88', 4)),
      line('M250 208l28 28m0-28l-28 28', RED, 7),
    ),
    bothSides(rod('M312-252V266', '#e8bd78', 30), ball(312, -266, 12, GILT), ball(312, 266, 12, GILT)),
  );
