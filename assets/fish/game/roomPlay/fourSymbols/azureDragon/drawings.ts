/** The dragon king's palace under the sea, his medal, his boxes and his wheel. */

import { BACKDROP_SIZE, type Picture } from '@game/assets/art';
import {
  around,
  ball,
  chip,
  darker,
  flame,
  folds,
  gilded,
  GILT,
  JADE,
  piece,
  RED,
  rod,
  spiky,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';
import { surf } from '@game/assets/fish/fish/drawings/figures/wardrobe';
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
  scales,
  shape,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * The ribbons come first so that the disc hides their upper ends. They reach down to 42, the very
 * edge of the canvas, and the disc is raised by 6 to leave them in view.
 */
export const medal = (): Picture =>
  drawing(
    [84, 84],
    bothSides(chip('M4 14L26 8L32 40L20 34L12 42Z', RED)),
    at([0, -6], gilded(spiky(12, 35, 29)), piece(oval(0, 0, 24), '#12a890'), written('龙', 0, 0, 33, '#fff3a0')),
  );

/**
 * The flame is painted first and rises behind the pearl, which sits 12 below the centre; with a
 * radius of 27 it ends at 39, just inside the canvas.
 */
export const dragonPearl = (): Picture =>
  drawing(
    [84, 84],
    flame(0, 8, 1.25, 0, '#4ae0e0'),
    piece(oval(0, 12, 27), '#ffd84a', shape(oval(0, 12, 16), '#fff8d8')),
    glints([-12, 0, 10]),
  );

/**
 * Shared by the closed and the open chest, so both have the same lower half. The metal rod along
 * the top is added last and covers the seam where the lid or the gold meets the wood.
 */
const chestBody = (metal: string, wood: string): Ink =>
  piece('M-62 0H62L56 50H-56Z', wood, folds('M-60 17H60M-58 34H58', wood), bothSides(line('M42 0L39 52', metal, 13))) +
  rod('M-62 1H62', metal, 7);

/**
 * The lock goes on after the lid and the body because it spans both, from -12 to 26 across the
 * seam at 0.
 */
export const chest = (metal: string, wood: string): Picture =>
  drawing(
    [150, 124],
    piece(
      'M-62 0C-68-66 68-66 62 0Z',
      wood,
      at([0, -26, 1, -90], scales(-30, 30, 130, 13, '#ffffff44')),
      bothSides(line('M42 2Q46-30 34-52', metal, 13)),
    ),
    chestBody(metal, wood),
    piece('M-16-12H16V12L0 26L-16 12Z', metal) + gem(0, 3, 8, JADE) + glints([52, -40, 10]),
  );

/**
 * Coins 0 to 6 form the back row, arched by the sine: the ends lie at -14 and the middle one at
 * -22. Coins 7 to 12 form the front row at -6, shifted by 8 to fill the gaps, from -40 to 40. The
 * body is painted last and hides their lower edges. The canvas is taller than the closed chest's
 * because the raised lid reaches about -67.
 */
export const openChest = (metal: string, wood: string): Picture =>
  drawing(
    [150, 160],
    piece('M-60 0L-66-56Q0-78 66-56L60 0Z', darker(wood, 0.3), line('M-60 0L-66-56Q0-78 66-56L60 0', metal, 12)),
    times(13, i =>
      gilded(oval(-48 + (i % 7) * 16 + (i > 6 ? 8 : 0), i > 6 ? -6 : -14 - 8 * Math.sin((i * Math.PI) / 6), 11, 9)),
    ),
    gem(-22, -22, 8, RED) + gem(24, -20, 7, '#35c8ff'),
    chestBody(metal, wood),
  );

/** Eight blocks, the first at the top. */
export const wheelFace = (): Picture =>
  drawing(
    [440, 440],
    gilded(oval(0, 0, 216)),
    times(8, i =>
      moved(
        `rotate(${i * 45})`,
        shape(
          'M0 0L-75.4-182A197 197 0 0 1 75.4-182Z',
          i % 2 ? ['#fff8e0', '#ffdf9a'] : ['#2ad0b8', '#0a6a78'],
          '#a85a08',
          2.5,
        ),
      ),
    ),
    around(16, ball(0, -206, 6, '#fff8ff')),
  );

/**
 * The arrow is painted before the discs, which cover its base, so only the tip shows. It points
 * straight up, to -92 of the 95 available.
 */
export const wheelPointer = (): Picture =>
  drawing(
    [130, 190],
    piece('M-22-40L0-92L22-40Z', RED),
    gilded(oval(0, 0, 56)),
    piece(oval(0, 0, 46), '#0c7a80'),
    written('龙', 0, 0, 62, '#fff3a0'),
  );

/** Lights the top block. */
export const wheelLight = (): Picture =>
  drawing([180, 420], shape('M-22-54L-75.4-182A197 197 0 0 1 75.4-182L22-54Z', '#ffd23c55', '#ff2a4a', 9));

/**
 * `width` is half the span from tip to tip, and only the horizontal measures follow it. For 150
 * the eaves end at ±150, the ridge at ±67.5 and the underside at ±105, while the height stays from
 * -44 to 16.
 */
const roof = (width: number): Ink =>
  piece(
    `M${-width} -8Q${-width * 0.6} 0 ${-width * 0.45}-44H${width * 0.45}Q${width * 0.6} 0 ${width}-8Q${width * 0.9} 16 ${width * 0.7} 16H${-width * 0.7}Q${-width * 0.9} 16 ${-width}-8Z`,
    '#0f8a88',
  );

/**
 * Three halls are built from one recipe, the middle one at 1.5 times the size. The opacity is set
 * on the group around them, so they fade as a whole and their overlapping walls and roofs don't
 * show through each other. The bubbles look scattered but come from remainders, so each build
 * gives the same picture: for `i` = 4, 1388 % 1280 = 108 puts x at -532, and 524 % 480 = 44 puts y
 * at -246.
 */
export const palace = (): Picture =>
  drawing(
    BACKDROP_SIZE,
    shape('M-693-320H693V320H-693Z', ['#1cb8b8', '#0a6a88 0.5', '#06284e']),
    times(7, i => shape(`M${-560 + i * 190}-320h70l-130 640h-150Z`, ['#ffffff22', '#ffffff00'])),
    `<g opacity="0.55">${[
      [0, -150, 1.5],
      [-430, -40, 1],
      [430, -40, 1],
    ]
      .map(([x, y, scale]) =>
        at(
          [x, y, scale],
          shape('M-100 0H100V420H-100Z', '#0a5068'),
          at([0, 100], roof(190)),
          roof(150),
          ball(0, -56, 13, '#fff3a0'),
        ),
      )
      .join('')}</g>`,
    bothSides(
      piece(
        'M596-326H664V326H596Z',
        '#0c7a80',
        times(7, i => line(`M590 ${-290 + i * 96}q40 44 80 30`, GILT, 9)),
      ),
      gilded('M584-326H676V-292H584Z'),
    ),
    times(9, i => at([-660 + i * 165, 190 + (i % 2) * 16, 1.05], surf(i % 2 ? '#1c9ad0' : '#2ac0d8'))),
    times(16, i =>
      shape(oval(-640 + ((i * 347) % 1280), -290 + ((i * 131) % 480), 4 + (i % 4) * 3), '#ffffff18', '#ffffff66', 1.4),
    ),
  );
