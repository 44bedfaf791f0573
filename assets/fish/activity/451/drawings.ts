/** A school under the sea, where a puffer in a mortarboard teaches newcomers. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  GILDING,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * `edge` must stay a six-digit colour, as the side fins append `66` to it for opacity.
 */
const SKIN = skinOf('#ffa8d0', { back: '#e868a8', belly: '#fff4fa', edge: '#6e1c54' });
const GOWN = ['#7a5cf0', '#4a2cb0'];
const CAP = ['#5a48b8', '#2c1c70'];
const WOOD = ['#d89858', '#9a5c2c'];
/**
 * `CAP_EDGE` also outlines the gown and the book covers, and `WOOD_EDGE` the shelves, the
 * blackboard and the floor.
 */
const [CAP_EDGE, WOOD_EDGE] = ['#140a3c', '#4a2410'];

/**
 * The fill can be changed but the outline stays gold. It reaches 40 from the centre, which the
 * medal halves to 20 to fit its face of radius 25.
 */
const star = (fill = GILDING): Ink =>
  solid('M0-40L12-13L40-12L18 8L26 36L0 20L-26 36L-18 8L-40-12L-12-13Z', fill, GOLD.edge);

/**
 * Describes the right half, with the spine at x 0, and lets `bothSides` mirror it into an open
 * book. The page ends at 60 and the cover at 66, so a rim of cover shows.
 */
const book = (cover: string[]): Ink =>
  bothSides(
    solid('M0-26Q30-42 66-32V28Q30 18 0 34Z', cover, CAP_EDGE),
    solid(
      'M0-30Q28-46 60-36V20Q28 10 0 26Z',
      ['#ffffff', '#f0e4c8'],
      '#8a6a3a',
      line('M10-22Q30-30 52-24M10-8Q30-16 52-10M10 6Q30-2 52 4', '#8a6a3a77', 3),
    ),
  );

/**
 * The cap goes first so that the flat board covers its upper edge; the cord then runs from the
 * middle of the board down to the tassel at y 42.
 */
const mortarboard = (): Ink =>
  solid('M-46 0V26Q0 46 46 26V0Z', CAP, CAP_EDGE) +
  solid('M0-30L92 0L0 30L-92 0Z', CAP, CAP_EDGE) +
  limb('M0 0Q44 10 70 14V42', '#ffd23a', GOLD.edge, 4) +
  gilded('M62 42H78L82 66H58Z');

/**
 * Eighteen spines at 20 degrees make the full circle. They start at radius 100, inside the body of
 * 106 by 104 drawn over them, so no gap shows at their roots. The glasses have radius 31 around
 * eyes of 25, which keeps the rims clear of the eyes. The book comes after the gown, and the two
 * small fins come after the book to overlap its outer edges, so that it looks held.
 */
export const scholar = (): Picture =>
  drawing(
    [300, 340],
    times(18, i => moved(`rotate(${i * 20})`, shape('M-9-100L0-126L9-100Z', ['#fff4fa', '#ff8fc4'], SKIN.edge))),
    bothSides(shell('M92-20Q138-50 142-10Q140 30 96 26Z', SKIN, line('M100-8L134-14M100 8L136 6', `${SKIN.edge}66`))),
    shell(oval(0, 0, 106, 104), SKIN, shape(oval(0, 62, 84, 62), ['#ffffff', '#ffe4f0'])),
    solid('M-98 44Q0 86 98 44Q88 104 0 106Q-88 104-98 44Z', GOWN, CAP_EDGE, line('M-34 60L0 104L34 60', '#ffffff', 8)),
    eye(-38, -24, 25, '#fff', 0.06),
    eye(38, -24, 25, '#fff', 0.06),
    bothSides(line('M62-24L96-32', '#5a2c14', 4)),
    line(oval(-38, -24, 31), '#5a2c14', 4.5) +
      line(oval(38, -24, 31), '#5a2c14', 4.5) +
      line('M-8-26Q0-32 8-26', '#5a2c14', 4.5),
    spots('#ff5a9a77', [-74, 14, 13], [74, 14, 13]),
    solid('M-20 14Q0 8 20 14Q16 34 0 36Q-16 34-20 14Z', '#b02a5a', SKIN.edge),
    at([0, -92, 1.05, -6], mortarboard()),
    at([0, 118, 0.92], book(['#35c8a8', '#12806e'])),
    bothSides(shell(oval(62, 112, 17, 14), SKIN)),
    glints([126, -90, 11], [-124, -76, 9]),
  );

/**
 * The ribbon tails begin at y 2, behind the disc, which spans -42 to 26 and is drawn over them.
 * They end at 46, just inside the canvas edge at 48.
 */
export const medal = (): Picture =>
  drawing(
    [96, 96],
    bothSides(solid('M2 10L20 46L26 32L40 34L22 2Z', ['#ff7a8a', '#d02a50'], '#6e0c2c')),
    at(
      [0, -8],
      gilded(oval(0, 0, 34)),
      shape(oval(0, 0, 25), ['#ffffff', '#ffe9a0'], '#b8680a'),
      at([0, 0, 0.5], star()),
    ),
  );

/**
 * Four openings of height 88 follow one another at 104, leaving boards of 16 between them. The
 * first spans -206 to -118 and the last 106 to 194, within the case of 220 either way.
 */
const shelf = (): Ink =>
  solid('M-130-220H130V220H-130Z', WOOD, WOOD_EDGE) +
  times(
    4,
    row =>
      shape(`M-116 ${-206 + row * 104}H116V${-118 + row * 104}H-116Z`, ['#4a2410', '#6e3c1c']) +
      times(10, i => {
        // The remainder keeps heights between 54 and 79, below the 88 of an opening. Book 2 in row
        // 1 gets 54 + 93 % 26 = 69 and x -68.
        const [height, x] = [54 + ((i * 37 + row * 19) % 26), -112 + i * 22];
        // Stepping by 3 among five colours uses them all before one repeats, so neighbours differ;
        // adding the row shifts the sequence from shelf to shelf.
        const colour = ['#ff7a8a', '#ffc23a', '#5ad0a8', '#5aa8ff', '#b48aff'][(i * 3 + row) % 5];
        // Drawn upwards from the floor of the opening, so books of different heights stand level.
        // A width of 20 at a pitch of 22 leaves 2 between them.
        return shape(`M${x} ${-118 + row * 104}v${-height}h20v${height}Z`, colour, '#2c140a', 1.6);
      }),
  );

/**
 * The board is inset by 16 on all sides, so the wood shows as a frame. The chalk drawing is moved
 * to the right half, clear of the written lines on the left.
 */
const blackboard = (): Ink =>
  solid('M-230-120H230V110H-230Z', WOOD, WOOD_EDGE) +
  shape('M-214-104H214V94H-214Z', ['#1f6a5c', '#12483f'], WOOD_EDGE) +
  line('M-180-70q30-20 60 0t60 0M-180-30h90M-180 0h120M-180 30h70', '#ffffff88', 5) +
  at(
    [80, -10],
    line('M-60 20Q-10-40 50 0Q0 36-60 20M50 0L84-24L80 26Z', '#ffffffaa', 5),
    spots('#ffffffaa', [-30, 6, 5]),
  );

/**
 * Painted for 693 by 320 around the centre, so `size` should stay within 1386 by 640. The shelves
 * reach down to 20 + 242 = 262 and the floor, drawn after them, starts at 240, which makes them
 * stand behind its edge. The bubbles are placed by remainders and do not change between builds:
 * number 3 lands at [-37, 1] with radius 13. The two books come last so that nothing covers them.
 */
export const classroom = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#4a3cb8', '#8a6af0 0.5', '#c8a0ff']),
    times(9, i => shape(`M${i * 170 - 720}-320h50l${80 - i * 20} 640h-120Z`, '#ffffff12')),
    at([-560, 20, 1.1], shelf()),
    at([560, 20, 1.1], shelf()),
    at([0, -90, 1.2], blackboard()),
    shape('M-693 240H693V320H-693Z', ['#b87a44', '#7a441c'], WOOD_EDGE),
    times(26, i => line(oval(((i * 211) % 1340) - 670, ((i * 97) % 560) - 290, 4 + (i % 4) * 3), '#ffffff88', 2)),
    at([-380, 216, 0.8, -8], book(['#ff8a5a', '#c8402a'])),
    at([390, 216, 0.8, 8], book(['#5aa8ff', '#1c5ac0'])),
  );
