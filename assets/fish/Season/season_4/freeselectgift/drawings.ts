/** A market by the road, and the cart that is filled there. */

import { mix, type Picture, type Size } from '@game/assets/art';
import { dashed } from '@game/assets/fish/fish/drawings/figures/strokes';
import { at, drawing, gem, limb, line, oval, shape, solid, spots, times } from '@game/assets/fish/fish/drawings/pen';
import { ridge, tent } from '../../season_1005/image/drawings';

/**
 * The outline shared by cart, wheels, awnings and rope. A lantern's body and the empty place have
 * outlines of their own.
 */
const INK = '#4e2a12';

/**
 * Four lines through the hub, turned by 0, 45, 90 and 135 degrees, give eight spokes. The hub is
 * drawn last and hides their crossing.
 */
const wheel = (x: number) =>
  at(
    [x, 24],
    solid(oval(0, 0, 15), ['#d8904a', '#8a4a1c'], INK),
    times(4, i => `<g transform="rotate(${i * 45})">${line('M-12 0H12', '#ffe0a0', 3)}</g>`),
    spots('#ffc21a', [0, 0, 4]),
  );

/**
 * The gifts are drawn before the box, so its front, from y -8 down, hides their lower parts. Box
 * and handle reach from x -38 to 46, whose middle is 4; the shift of -4 centres them in the
 * picture.
 */
export const cart = (): Picture =>
  drawing(
    [96, 92],
    at(
      [-4, 0],
      solid(oval(-14, -14, 13), ['#ff9a8a', '#d8303c'], INK),
      solid('M-2-30H24V0H-2Z', ['#8ae0ff', '#2a8ad0'], INK, line('M11-30V0M-2-16H24', '#ffe680', 5)),
      solid('M-38-8H34L28 18H-30Z', ['#ffc878', '#c8702a'], INK, line('M-34 2H32M-32 10H30', '#8a4a1c66', 2)),
      limb('M32-4L46-16', '#a86a34', INK, 5),
      wheel(-18),
      wheel(18),
      gem(0, 4, 6, '#ff5a4a'),
    ),
  );

/**
 * The origin is the middle of the body, so y places the body and not the upper end of its string,
 * which is 40 higher.
 */
const lantern = (x: number, y: number) =>
  at(
    [x, y],
    line('M0-40V-20', INK, 3),
    solid(
      oval(0, 0, 20, 18),
      ['#ffd28a', '#f0483c', '#b81c28'],
      '#5a0c12',
      line('M-8-16Q-14 0-8 16M8-16Q14 0 8 16', '#ffb04a99', 2),
    ),
    limb('M-9-18H9M-9 18H9', '#ffc21a', INK, 5),
    line('M0 20V38', '#ffc21a', 4),
  );

const stall = (x: number, y: number, scale: number, colour: string) => at([x, y], tent(0, 0, scale, colour));

/** The awning over a stall, with a scalloped edge. */
export const awning = (width: number, colour: string): Picture => {
  // Twice a whole number plus one is odd, so both end stripes have the stall's colour and white
  // ones lie between. Width 316 gives 2 * 4 + 1 = 9 stripes, and 468 gives 2 * 6 + 1 = 13.
  const stripes = 2 * Math.round(width / 84) + 1;
  const pitch = width / stripes;
  // The extra 12 in width leaves 6 at each end for the pole, which sticks out by 2 and has a thick
  // outlined stroke.
  return drawing(
    [width + 12, 74],
    at(
      [-width / 2, 0],
      times(stripes, i =>
        solid(
          `M${i * pitch}-32H${(i + 1) * pitch}V14Q${(i + 0.5) * pitch} 46 ${i * pitch} 14Z`,
          i % 2 ? ['#ffffff', '#ffe8c4'] : [mix(colour, '#fff', 0.3), colour],
          INK,
        ),
      ),
      limb(`M-2-32H${width + 2}`, '#ffc21a', INK, 6),
    ),
  );
};

/** Where a gift is still to be put. */
export const place = (): Picture =>
  drawing(
    [100, 100],
    shape('M-44-28Q-44-44-28-44H28Q44-44 44-28V28Q44 44 28 44H-28Q-44 44-44 28Z', ['#f7c98a', '#fff0cc'], '#a8602a', 4),
    dashed('9 8', line('M-36-24Q-36-36-24-36H24Q36-36 36-24V24Q36 36 24 36H-24Q-36 36-36 24Z', '#d8904a', 3)),
    `<g opacity="0.5">${
      solid('M-20-4H20V22H-20Z', ['#ffb08a', '#e8785a'], '#a8402a', line('M0-4V22', '#fff3d0', 7)) +
      solid('M-24-14H24V-3H-24Z', ['#ffc8a0', '#f08a6a'], '#a8402a', line('M0-14V-3', '#fff3d0', 7)) +
      line('M0-14Q-18-30-16-16M0-14Q18-30 16-16', '#a8402a', 5)
    }</g>`,
  );

/** The market at lantern time. */
export const market = (size: Size): Picture => {
  const [width, height] = size;
  // Painted from back to front: sky, sun, two ridges, stalls, rope, lanterns. The lanterns stand
  // 150 apart from x -600 to 600; the square makes their row sag, with y -196 in the middle and
  // -196 - 16 * 4.4 = -266.4 at the ends.
  return drawing(
    size,
    shape(`M${-width / 2} ${-height / 2}h${width}v${height}h${-width}Z`, ['#3a2a7a', '#a84a8a', '#ff9a6a', '#ffe0a0']),
    shape(oval(-300, -150, 60), ['#fffbe0', '#ffe0a0']),
    ridge(size, 60, 60, 240, ['#a8508a', '#d87a7a']),
    ridge(size, 190, 26, 320, ['#8a4a4a', '#4a2434']),
    stall(-600, 250, 1.3, '#e8523c'),
    stall(-470, 292, 0.9, '#ffb02a'),
    stall(610, 250, 1.3, '#3a9ae8'),
    stall(490, 294, 0.9, '#35b862'),
    line(`M${-width / 2}-270Q0-190 ${width / 2}-270`, INK, 4),
    times(9, i => lantern((i - 4) * 150, -196 - Math.abs(i - 4) ** 2 * 4.4)),
  );
};
