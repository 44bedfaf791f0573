/*
 * Draws the god of wealth, his gold ingot, the card back and the treasury hall behind the game.
 * The shapes are strings of ink joined in painting order, so a later one covers an earlier one.
 * Symmetrical parts are drawn for the right half alone and passed through `bothSides`, and `cash`
 * and `heap` are the small parts that the larger pictures repeat.
 */
import type { Picture } from '@game/assets/art';
import { ingot } from '@game/assets/fish/fish/drawings/figures/champions';
import { face } from '@game/assets/fish/fish/drawings/figures/faces';
import {
  ball,
  chip,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { cloud, halo, person, robe } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
  times,
} from '@game/assets/fish/fish/drawings/pen';
import { portrait } from '@game/assets/fish/fish/species/puppetArt';
import { BACKDROP_SIZE } from '@game/assets/theme/tokens';

/** A coin with a square hole. */
const cash = (x: number, y: number, r: number): Ink =>
  at(
    [x, y, r / 20],
    gilded(oval(0, 0, 20), line(oval(0, 0, 15.5), '#a85a0866', 1.5)),
    shape('M-6-6H6V6H-6Z', '#8a1214', '#a85a08'),
  );

/**
 * The scroll he carries is joined as cloth, rods and then letters; letters put first would vanish
 * under the cloth. The cloth runs from -30 to 14, so the letters are centred on -8. Only the hat's
 * side rods and coins need `bothSides`, since the hat's own outline already covers both halves.
 */
export const godOfWealth = (): Picture =>
  portrait(
    person({
      outfit: robe(RED, GILT, JADE, cash(-26, 68, 11), cash(26, 68, 11)),
      girth: 1.35,
      head: [
        bothSides(rod('M36-46H66', GILT, 4), cash(78, -46, 17)),
        face({ jaw: 'plump', eyes: 'smiling', mouth: 'laugh', beard: 'pointed' }),
        piece(
          'M-48-24C-50-50-36-54-30-56C-32-92 32-92 30-56C36-54 50-50 48-24Q0-40-48-24Z',
          RED,
          line('M-50-28Q0-44 50-28', GILT, 10),
        ),
        ingot(0, -60, 0.75) + gem(0, -36, 6, JADE),
      ],
      holds: ingot(4, -22, 1.5),
      carries:
        piece('M-30 0H14V92H-30Z', '#c81e3c') +
        rod('M-34 0H18M-34 92H18', GILT, 5) +
        written('发', -8, 28, 32, '#ffe680') +
        written('财', -8, 64, 32, '#ffe680'),
      back: [halo('#ffd23c', 84)],
      standsOn: cloud('#fff0c0'),
    }),
  );

/**
 * Uses the same scale of 1.5 as the ingot in the god's hands.
 */
export const goldIngot = (): Picture => drawing([90, 70], ingot(0, 2, 1.5));

/**
 * The card itself is 70 by 68, which leaves a margin of 3 at the sides and 2.5 above and below for
 * its outline.
 */
export const cardBack = (): Picture =>
  drawing(
    [76, 73],
    piece('M-25-34H25Q35-34 35-24V24Q35 34 25 34H-25Q-35 34-35 24V-24Q-35-34-25-34Z', '#d8243c'),
    line('M-28-20V-27H-20M20-27H28V-20M28 20V27H20M-20 27H-28V20', GILT, 2),
    gilded('M0-27L27 0L0 27L-27 0Z'),
    written('财', 0, 0, 26, '#a01424'),
  );

/**
 * Fifteen ingots in three rows of five, each row 34 higher and 34 further right than the one
 * before. For `i` = 7 the column is 2 and the row 1, giving x = 410 + 124 + 34 = 568 and y = 276.
 * The top row ends at 726, past the hall's edge at 693, so the heap seems to run on beyond the
 * picture.
 */
const heap = (): Ink =>
  times(15, i => ingot(410 + (i % 5) * 62 + Math.floor(i / 5) * 34, 310 - Math.floor(i / 5) * 34, 1.3));

/** A red hall, hung with strings of coins and heaped with gold. */
export const treasury = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', { radial: ['#f0602c', '#b8182c 0.5', '#520818'] }),
    times(24, i => at([0, 0, 1, i * 15], shape('M0 0L-46-800H46Z', '#ffd23c14'))),
    bothSides(
      piece(
        'M596-330H660V330H596Z',
        '#a01424',
        folds('M612-330V330', '#a01424', 6),
        line('M590-230H666M590 180H666', GILT, 16),
      ),
      line('M560-320V-20', RED, 4) + times(5, i => cash(560, -190 + i * 42, 19)) + ball(560, 6, 8, RED),
      heap(),
    ),
    times(20, i => at([-665 + i * 70, -320], chip('M-36-4H36Q36 28 0 28Q-36 28-36-4Z', GILT))),
    glints([-420, -220, 12], [-240, -250, 8], [400, -250, 10], [-520, 200, 12]),
  );
