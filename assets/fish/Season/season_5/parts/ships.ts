/** The ships of the Red Cliffs, all heading right. */

import type { Picture } from '@game/assets/art';
import {
  ball,
  chip,
  flame,
  folds,
  gilded,
  GILT,
  piece,
  RED,
  rod,
  STEEL,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, type Ink, line, oval, shape, times } from '@game/assets/fish/fish/drawings/pen';

/**
 * Shared by the scarecrows and the bundles on the fire ships, so both keep the same straw.
 */
const STRAW = '#f0c860';

/**
 * The deck lies at y 32 and rises towards the bow on the right. The trim follows the same edge 6
 * lower. What is drawn before the hull ends up behind its side, and what comes later stands in
 * front.
 */
const hull = (trim: string): Ink =>
  shape(oval(0, 62, 96, 9), '#06183855') +
  piece(
    'M-94 14Q-66 34-40 32H44Q76 34 98 6C94 44 72 62 42 62H-42C-72 62-90 46-94 14Z',
    WOOD,
    line('M-94 20Q-66 38-40 36H44Q76 38 98 12', trim, 7),
    folds('M-80 46H80', WOOD),
  );

/**
 * The height is measured upwards from the ship's origin, so cloth, folds, sign and pennant move
 * with it, while the mast's foot stays on the deck at y 32. A height of 130 puts the mast's top at
 * y -116 and the tip of the pennant's upper edge at -136.
 */
const sail = (colour: string, sign: string, height = 96): Ink =>
  rod(`M-6 32V${-height + 14}`, WOOD, 6) +
  piece(
    `M0 ${-height + 18}Q52 ${-height + 28} 58 ${-height * 0.4}Q58 0 50 14Q26 22 0 16Z`,
    colour,
    folds(`M4 ${-height + 42}Q36 ${-height + 46} 54 ${-height + 56}M4-6Q30-2 54-8`, colour),
    written(sign, 28, -height * 0.36, 32, '#fff6d8'),
  ) +
  piece(`M-6 ${-height + 12}L-36 ${-height + 4}L-6 ${-height - 6}Z`, colour);

/** A man of straw, with the arrows that he has borrowed. */
const scarecrow = (x: number, arrows: number): Ink =>
  at(
    [x, 16],
    piece('M-12 18L-9-16H9L12 18Z', STRAW, folds('M-6-12V18M0-12V18M6-12V18', STRAW)),
    line('M-10 0H10', RED, 4),
    ball(0, -24, 10, STRAW),
    piece('M-17-26L0-42L17-26Z', '#c89a3c'),
    times(
      arrows,
      i => line(`M-3 ${-14 + i * 11}l26-${9 + i * 2}`, '#5a3a20', 2.6) + chip(`M20-${26 - i * 8}l10-6l-3 10Z`, RED),
    ),
  );

/**
 * With its flag the boat reaches from -94 to 120, so the shift of -13 centres it at 107 on both
 * sides of a canvas 220 wide. The straw men come after the hull and stand on its deck, 30 apart,
 * carrying 0, 1, 2, 0 and 1 arrows.
 */
export const strawBoat = (): Picture =>
  drawing(
    [220, 190],
    at(
      [-13, 0],
      at(
        [0, 20],
        hull('#2fae7c'),
        times(5, i => scarecrow(-62 + i * 30, i % 3)),
        rod('M86 6V-50', WOOD, 5),
        piece('M88-50L120-40L88-28Z', '#2fae5c'),
      ),
    ),
  );

/**
 * The cabin and sail come before the hull, which covers where they meet the deck, and the shields
 * follow it to hang on its side. The shift of 44 uses the canvas fully: the shadow's lower edge at
 * 71 lands on 115, half of 230.
 */
export const warship = (): Picture =>
  drawing(
    [230, 230],
    at(
      [0, 44],
      piece('M-70 32V-2H-16V32Z', '#c8502a', folds('M-54 0V32M-34 0V32', WOOD)),
      piece('M-80 0Q-60-6-54-20H-30Q-24-6-6 0Z', '#3a4a8a', line('M-56-14H-28', GILT, 3)),
      sail('#3a7ae0', '魏', 130),
      hull(GILT),
      times(5, i => ball(-54 + i * 27, 40, 8, STEEL)),
    ),
  );

/** Three classes, each larger than the last. */
export const fireShip = (size: number): Picture =>
  drawing(
    [230, 200],
    at(
      [0, 30, 0.72 + size * 0.12],
      sail(['#f0843c', '#e0483c', '#8a4ae0'][size], '吴', 100 + size * 8),
      times(3 + size, i =>
        at([-66 + i * 24, 26], piece('M-15 10Q-18-18 0-22Q18-18 15 10Z', STRAW, line('M-15-4H15', RED, 4))),
      ),
      flame(-66, -4, 0.9, -12) + flame(-38, -6, 0.7, 6),
      hull(RED),
      size === 2 ? gilded('M88 8L116-14L104 14Z') : '',
    ),
  );

/** An arrow that falls to the left, and how it looks where it has struck. */
const shaft = (from: number): Ink => line(`M${from} 0H26`, '#ffe9b0', 3.4) + chip('M20-6L34-8L28 0L34 8L20 6Z', RED);
/**
 * The point is on the left and the feathers on the right. borrowedArrows uses a shorter shaft
 * without this point, as if it were buried in the straw.
 */
const arrow = (): Ink => shaft(-34) + chip('M-44 0L-32-6V6Z', STEEL);

/**
 * Fourteen arrows are scattered by remainders with their centres within 190 and 100 of the middle,
 * which leaves a margin for their length. Arrow 1 lies at -93, -39.
 */
export const volley = (): Picture =>
  drawing(
    [500, 260],
    times(14, i => at([((i * 97) % 380) - 190, ((i * 61) % 200) - 100, 1, -24], arrow())),
  );

/** What a volley leaves in the straw of a boat. */
export const borrowedArrows = (): Picture =>
  drawing(
    [220, 190],
    times(7, i => at([-66 + i * 22, 16 + ((i * 17) % 30), 0.9, -24 + ((i * 5) % 11)], shaft(-12))),
  );
