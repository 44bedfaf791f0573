/** The road through the snow, from the plain to the sleeping dragon's cottage. */

import { alpha, BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  blossom,
  chip,
  folds,
  gilded,
  piece,
  rod,
  SNOW,
  WOOD,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, type Ink, line, oval, shape, spots, times } from '@game/assets/fish/fish/drawings/pen';
import { peaks } from '../../scenery';
import { cells } from './parts/look';

/**
 * Shadows on the snow are this blue, thinned with alpha so that the ground shows through.
 */
const SHADE = '#4a68b0';
const LAMPLIGHT = '#ffc24a';

/** Leads in from the plain, through every cell and up to the door; it swings wide at each bend. */
const road = (() => {
  // The rows are the heights of the three rows of cells with the sign turned, because y grows
  // downwards in a drawing and upwards on the screen: -182, -40 and 102 become 182, 40 and -102.
  // They are written out here, so a change to the cells' row step has to be repeated. The bends
  // are the x of the control points for the right and the left turn.
  const [rows, bends] = [
    [182, 40, -102],
    [283, -521],
  ];
  // Cells 0 and 7 are the two ends of the first row, x -462 and 224. Cell 8 is already the bend.
  const [left, right] = [cells[0][0], cells[7][0]];
  // It starts at -760, outside the backdrop, so its blunt end is not seen. A curve reaches only
  // part of the way to its control points: the right turn peaks near x 263 at y 111, close to the
  // bend cell at 258, and the left one near -501, close to -496. The end at (264, -140) disappears
  // behind the cottage, which is drawn later.
  return (
    `M-760 236Q-620 182 ${left} ${rows[0]}H${right - 20}C${bends[0]} ${rows[0]} ${bends[0]} ${rows[1]} ${right - 20} ${rows[1]}` +
    `H${left + 20}C${bends[1]} ${rows[1]} ${bends[1]} ${rows[2]} ${left + 20} ${rows[2]}H${right}Q266-104 264-140`
  );
})();

/**
 * One path stroked again and again: shadow, snow bank, dark edge, then ever lighter earth. The
 * order matters, as each stroke covers the middle of those below and leaves their borders showing.
 * The group's dash pattern, 3 drawn and 31 left out, breaks the last two strokes into small marks
 * along the road's edges.
 */
const trodden = (): Ink =>
  at([0, 13], line(road, alpha(SHADE, 0.3), 92)) +
  at([0, -3], line(road, '#ffffff', 86)) +
  at([0, 9], line(road, '#8a5f42', 68)) +
  line(road, '#b98a5c', 70) +
  at([0, 2], line(road, '#e9c996', 62)) +
  at([0, -14], line(road, '#f6dfb4', 20)) +
  `<g stroke-dasharray="3 31">${at([0, 20], line(road, '#c89c68', 7))}${at([9, -21], line(road, '#c89c68', 6))}</g>`;

/**
 * A glow without an edge: the colour fades from the given strength at the centre to nothing at the
 * rim.
 */
const lightOn = (x: number, y: number, rx: number, ry: number, strength = 0.75): Ink =>
  shape(oval(x, y, rx, ry), { radial: [alpha(LAMPLIGHT, strength), alpha(LAMPLIGHT, 0)] });

/**
 * The given point is the foot of the trunk. Three tiers are stacked from the bottom, each 21
 * higher and a fifth of full size smaller than the last, with scales 1, 0.8 and 0.6, and each
 * overlaps the one below.
 */
const fir = (x: number, y: number, scale: number, leaf = '#3a9484'): Ink =>
  at(
    [x, y, scale],
    shape(oval(8, 2, 36, 8), alpha(SHADE, 0.35)),
    chip('M-5 2V-14H5V2Z', '#7a4a3a'),
    ...[0, 1, 2].map(tier =>
      at(
        [0, -10 - tier * 21, 1 - tier * 0.2],
        chip('M-32 0Q-14-14 0-40Q14-14 32 0Q16 7 0 3Q-16 7-32 0Z', leaf),
        shape('M-17-15Q-8-24 0-40Q8-24 17-15Q10-10 5-15Q0-8-5-15Q-10-10-17-15Z', [SNOW, '#cfe0fa']),
      ),
    ),
  );

/**
 * Unlike the fir, the trunk's foot is 90 units below the given point, times the scale: a tree at y
 * 262 with scale 0.64 stands at about 320. The two lists pair up by index as x and y of a blossom,
 * so both need as many entries as the loop has passes, 16. Each third blossom is the paler pink.
 */
const plumTree = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(oval(6, 90, 46, 10), alpha(SHADE, 0.35)),
    rod('M0 90Q-14 20 6-30Q20-60 60-80M2-10Q-30-40-64-44M4-34Q10-74-14-104', '#6a4038', 10),
    line('M-6 40Q-10 8 4-24M12-42Q30-66 54-78M-8-18Q-34-42-60-45', '#ffffffcc', 3),
    times(16, i =>
      blossom(
        [60, 36, -64, -40, -14, 6, 20, -26, 46, -52, 0, 76, -78, 26, -2, -22][i],
        [-80, -62, -44, -56, -104, -78, -40, -34, -96, -28, -56, -66, -58, -84, -122, -82][i],
        13,
        i % 3 ? '#ff6a98' : '#ffb4cc',
      ),
    ),
  );

/**
 * Stands on the given point. The glow is drawn first, so it lies behind the lantern and on
 * whatever was painted before it.
 */
const lantern = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    lightOn(0, -26, 74, 58) + shape(oval(4, 2, 22, 6), alpha(SHADE, 0.4)),
    chip('M-7 0L-5-20H5L7 0Z', '#8f9bc0') + chip('M-13-18H13V-23H-13Z', '#a9b4d4'),
    chip('M-10-23V-40H10V-23Z', '#ffe08a') + line('M0-24V-39', '#b8742a', 2),
    chip('M-19-39Q-6-43 0-54Q6-43 19-39Z', '#7f8cb4') + line('M-13-43Q-3-46 0-54Q3-46 13-43', SNOW, 5),
  );

/**
 * The snow follows the same humps one unit higher than the leaves, which leaves green showing
 * along the bottom.
 */
const bush = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape(oval(4, 1, 34, 7), alpha(SHADE, 0.3)),
    chip('M-30 0Q-36-16-20-18Q-14-30 2-24Q18-30 22-16Q36-14 30 0Z', '#4fa088'),
    shape('M-27-12Q-24-19-18-19Q-12-31 2-25Q18-30 23-17Q30-15 31-10Q20-6 12-12Q2-4-6-12Q-16-4-27-12Z', [
      SNOW,
      '#d4e4fc',
    ]),
  );

/**
 * Posts are 17 apart, starting at the given point. Five posts stand at 0 to 68 while the rails run
 * from -6 to 85, one step past the last post. The rails come first so that the posts cross in
 * front of them.
 */
const fence = (x: number, y: number, posts: number): Ink =>
  at(
    [x, y],
    line(`M-6-9H${posts * 17}M-6-20H${posts * 17}`, '#6f4a2c', 6) +
      line(`M-6-10H${posts * 17}M-6-21H${posts * 17}`, '#c79a5a', 3),
    times(posts, i => at([i * 17, 0], chip('M-4 2V-29L0-34L4-29V2Z', '#d2a566') + spots(SNOW, [0, -31, 4]))),
  );

/**
 * Built from the walls outwards: windows and door on the walls, then the thatch, the snow on it,
 * and the name board hung last under the eaves. The walls end at y 50, so at scale 0.86 and y -148
 * the house meets the ground at -105.
 */
const cottage = (): Ink =>
  shape(oval(0, 52, 108, 14), alpha(SHADE, 0.45)) +
  piece('M-78 50V-14H78V50Z', '#ecd2a0', folds('M-44-14V50M44-14V50M-78 34H-20M20 34H78', WOOD, 3)) +
  chip('M-66 24V2H-34V24Z', '#ffd86a') +
  line('M-50 2V24M-66 13H-34', '#8a5a2c', 2.4) +
  chip('M34 24V2H66V24Z', '#ffd86a') +
  line('M50 2V24M34 13H66', '#8a5a2c', 2.4) +
  piece('M-21 50V2H21V50Z', '#ffc050', line('M0 4V50', '#8a4a1c', 3)) +
  piece(
    'M-114-6Q-70-84-50-94H50Q70-84 114-6Q60 10 0 8Q-60 10-114-6Z',
    '#d39a42',
    folds('M-90-8L-54-70M-56-4L-38-60M-26 4L-18-58M26 4L18-58M56-4L38-60M90-8L54-70', '#8a5a1c', 3),
  ) +
  shape(
    'M-76-58Q-62-84-50-96Q0-106 50-96Q62-84 76-58Q62-48 50-62Q38-44 22-60Q6-46-10-60Q-26-44-40-62Q-58-46-76-58Z',
    [SNOW, '#c8dcf8'],
    '#6a86c0',
    1.6,
  ) +
  rod('M-30-52V-44M30-52V-44', WOOD, 3) +
  gilded('M-36-46H36V-14H-36Z') +
  written('茅庐', 0, -30, 25, '#5a2410');

/** A step of the hillside: lit along its edge and in shadow where the next one begins. */
const terrace = (edge: string, ...colours: string[]): Ink =>
  shape(`${edge}V330H-693Z`, colours) + at([0, 4], line(edge, '#ffffffdd', 7));

/**
 * Painted from far to near. Each terrace fills down to 330, below the backdrop's edge, and the
 * next one covers its lower part, so they must go from top to bottom. The road comes after the
 * terraces, and the trees, lanterns and cottage after the road, since they stand beside or over
 * it. The row of distant firs varies by remainders and is the same each time: fir 1 stands at
 * (-648, -132) with scale 0.49.
 */
export const valley = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V-120H-693Z', ['#4a80dc', '#a8c6f8 0.28', '#ffdcc0 0.55', '#fff0d8']),
    shape(oval(120, -170, 420, 130), { radial: ['#fff2c8cc', '#ffe0a800'] }),
    peaks(-146, 40, ['#8aa6e4', '#e4cbe0'], '#fff0ea'),
    peaks(-132, 118, ['#5f86d4', '#b4c6f0'], '#ffffff'),
    times(34, i => fir(-690 + i * 42, -136 + ((i * 7) % 5) * 2, 0.42 + ((i * 5) % 4) * 0.07, '#4a86a8')),
    terrace('M-693-134Q-420-158-160-146T300-150T693-136', '#eef4ff', '#b4caf2 0.3', '#9fb9ea'),
    terrace('M-693-34Q-460-52-180-42T280-48T693-28', '#f4f8ff', '#bcd0f5 0.3', '#a2bbec'),
    terrace('M-693 104Q-380 84-120 98T320 94T693 112', '#f8fbff', '#c4d7f8 0.4', '#8fabe2'),
    lightOn(262, -92, 150, 44, 0.9),
    trodden(),
    fence(92, -138, 5) + fir(120, -150, 0.7) + fir(60, -146, 0.56),
    at([258, -148, 0.86], cottage()),
    lantern(356, -92, 0.8),
    plumTree(-538, -178, 0.5),
    fir(-386, -2, 0.62) +
      fir(-352, 2, 0.46) +
      bush(-196, -2, 0.8) +
      lantern(-70, 0, 0.7) +
      fir(96, 0, 0.56) +
      fir(130, 3, 0.42),
    lantern(-414, 138, 0.74) +
      bush(-306, 140, 0.86) +
      fir(-116, 140, 0.62) +
      fir(-84, 143, 0.46) +
      bush(78, 142, 0.7) +
      lantern(176, 138, 0.7),
    plumTree(516, 262, 0.64) + fir(556, 316, 1.3) + bush(430, 316, 1.2),
    fir(-548, 316, 1.25) + fir(-490, 326, 0.9) + bush(-424, 322, 1.1),
    fir(-640, 140, 1.3) + plumTree(640, 60, 1.1) + fir(640, 300, 1.5) + plumTree(-640, -40, 1),
  );
