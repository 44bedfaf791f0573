/** A penguin tycoon, his dice and chests, and the atlas in which he finds his islands. */

import type { Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  eye,
  gem,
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
} from '@game/assets/fish/fish/drawings/pen';
import { STOPS } from './parts/look';

const COAT = skinOf('#3d4a86', { back: '#1c2350', belly: '#8a96d0', edge: '#0e1230' });
const HAT = skinOf('#8a4fe0', { back: '#54249c', belly: '#d8b8ff', edge: '#28104e' });
const ORANGE = ['#ffc04a', '#f07a0a'];
const WOOD = ['#d08a48', '#8a4a1c'];
const WOOD_EDGE = '#48220a';

/**
 * Traces a rounded rectangle clockwise about its middle, from the left end of the top edge. For
 * box(0, 5, 84, 84, 20) the pen starts at -22, -37 and first runs 44 to the right. The radius must
 * not pass half of the shorter side, or the straight runs turn negative and the outline folds over
 * itself.
 */
export const box = (x: number, y: number, width: number, height: number, r: number): string =>
  `M${x - width / 2 + r} ${y - height / 2}h${width - 2 * r}q${r} 0 ${r} ${r}v${height - 2 * r}q0 ${r} ${-r} ${r}` +
  `h${2 * r - width}q${-r} 0 ${-r} ${-r}v${2 * r - height}q0 ${-r} ${r} ${-r}Z`;

/** By face, the places of its pips on a grid of three by three. */
const PIPS = ['4', '26', '246', '0268', '02468', '023568'];

/**
 * Two boxes make the depth: the lower one ends at y 47 and the upper at 37, so a rim of 10 shows
 * below. Each digit of PIPS is a cell from 0 to 8, read row by row; cell 5 lands at x 21, y -3.
 * The single pip is larger, and one and four are red. Points must be 1 to 6, since other numbers
 * find no entry and the spread throws.
 */
const dieFace = (points: number): Ink =>
  solid(box(0, 5, 84, 84, 20), '#b8bede', '#343a6e') +
  solid(box(0, -3, 84, 80, 20), ['#ffffff', '#e6eaff'], '#343a6e') +
  [...PIPS[points - 1]]
    .map(Number)
    .map(place => oval(((place % 3) - 1) * 21, Math.floor(place / 3) * 21 - 24, points === 1 ? 15 : 8))
    .map(pip => shape(pip, points === 1 || points === 4 ? ['#ff6a6a', '#d8202e'] : ['#4a8cff', '#1c3fb0']))
    .join('');

export const die = (points: number): Picture => drawing([96, 100], dieFace(points));

export function tycoon(isSad = false): Picture {
  const tear = isSad ? solid('M-46-44Q-58-24-46-20Q-34-24-46-44Z', ['#d8f4ff', '#4ab8ff'], '#1c5a9c') : '';
  // The sad flipper hangs empty at his side, while the cheerful one is raised and holds a die
  // showing five.
  const hand = isSad
    ? shell('M-58 8Q-104 40-92 84Q-64 70-54 50Z', COAT)
    : shell('M-56 24Q-104 20-110-30Q-70-26-52-4Z', COAT) + at([-104, -58, 0.7, -16], dieFace(5));
  // Later shapes cover earlier ones, so the feet, cane and flippers come before the body that
  // hides where they join it, and the face comes after. The monocle is a ring about the eye at 24,
  // -50. The hat turns about 0, -96, the middle of its own brim, so tilting it does not shift it
  // off the head.
  return drawing(
    [290, 350],
    bothSides(solid('M8 156Q14 136 38 138Q66 142 68 162Q36 170 8 164Z', ORANGE, GOLD.edge)),
    limb('M112 162V52q0-22-18-16', '#ffc21a', GOLD.edge, 7),
    shell('M56 6Q104 20 116 66Q84 70 58 48Z', COAT),
    hand,
    shell(
      'M0-102C52-102 66-60 66-20C96 60 84 150 0 150C-84 150-96 60-66-20C-66-60-52-102 0-102Z',
      COAT,
      shape('M0-62C-20-92-62-72-52-26C-76 50-64 140 0 140C64 140 76 50 52-26C62-72 20-92 0-62Z', [
        '#ffffff',
        '#dfe6ff',
      ]),
      bothSides(solid('M0 58L40 8Q82 50 70 112Q30 122 0 102Z', ['#ff6a5a', '#b81c30'], '#5a0a18')),
    ),
    gem(0, 72, 5, '#ffd23c') + gem(0, 92, 5, '#ffd23c') + line('M4 82Q28 102 48 76', '#ffd23c', 3.4),
    bothSides(gilded('M0 14L28 0Q34 14 28 28Z'), spots('#ff8f9c99', [40, -26, 9])),
    gem(0, 14, 7, '#8a4fe0'),
    eye(-24, -50, 13, '#fff', -0.15) + eye(24, -50, 13, '#fff', -0.15),
    line(oval(24, -50, 19) + 'M42-44Q62-16 50 10', '#f0a410', 3.4),
    isSad && bothSides(line('M10-76L38-64', COAT.edge, 5)),
    bothSides(
      solid(isSad ? 'M0-24Q26-26 34 2Q10 0 0-14Z' : 'M0-24Q22-28 46-28Q36-2 0-14Z', ['#fff', '#c8d0ec'], COAT.edge),
    ),
    solid('M-15-34Q0-44 15-34Q8-16 0-14Q-8-16-15-34Z', ORANGE, GOLD.edge),
    tear,
    moved(
      'rotate(-7 0 -96)',
      shell(oval(0, -96, 70, 13), HAT),
      shell('M-40-100L-47-160Q0-174 47-160L40-100Q0-90-40-100Z', HAT, line('M-46-110Q0-98 46-110', '#ffd23c', 15)),
    ),
  );
}

export function chest(isOpen: boolean): Picture {
  // Lid and body share these straps, so they line up when the chest is shut. They run from -60 to
  // 44, past both parts at either end.
  const bands = line('M-26-60V44M26-60V44', '#ffc21a', 9);
  const lid = isOpen
    ? solid(
        'M-44-2L-38-42Q0-52 38-42L44-2Z',
        ['#6a3410', '#341604'],
        WOOD_EDGE,
        line('M-38-42Q0-52 38-42', '#ffc21a', 12),
      )
    : solid('M-46 0Q-48-36-22-36H22Q48-36 46 0Z', WOOD, WOOD_EDGE, bands);
  // The lid goes first, so that the front of the chest and its golden rim overlap the lower edge
  // of the lid. Only a shut chest glints.
  return drawing(
    [104, 104],
    lid,
    solid('M-46 0H46L42 38H-42Z', WOOD, WOOD_EDGE, bands, line('M-48 2H48', '#ffd65a', 9)),
    gilded(box(0, 7, 20, 24, 6)) + gem(0, 7, 5, '#ff3d5e'),
    !isOpen && glints([-34, -26, 7]),
  );
}

export const pennant = (): Picture =>
  drawing(
    [56, 64],
    limb('M-16 28V-26', '#fff3c0', WOOD_EDGE, 3),
    solid('M-14-26Q6-28 25-14Q6-2-14 0Z', ['#ff7a6a', '#d8202e'], '#6a0c14'),
  );

/**
 * The lower plate reaches down to y 30 and the upper one to 21, which leaves 9 of the side in
 * view. Road tiles and the locked tile both use this shape, so they match in size.
 */
export const slab = (top: readonly string[], side: string, edge: string): Picture =>
  drawing(
    [76, 66],
    solid(box(0, 4, 67, 52, 12), side, edge),
    solid(box(0, -3, 67, 48, 12), top, edge, line(box(0, -3, 49, 30, 8), '#ffffff55', 2)),
  );

/**
 * The darker oval sits 6 lower than the gilded one and shows as its thickness.
 */
export const pedestal = (): Picture =>
  drawing([72, 64], solid(oval(0, 19, 30, 11), '#b86a10', GOLD.edge), gilded(oval(0, 13, 30, 11)));

export function atlas(): Picture {
  const page = 'M0-232Q240-262 490-238V240Q240 218 0 246Z';
  // STOPS count y upwards, as the nodes on the screen do, but a path counts it downwards, hence
  // the minus. The first two stops, -370, -120 and -320, 120, become M-370 120L-320 -120, so the
  // dotted route runs beneath the buttons that Overview puts at the same stops.
  const route = STOPS.map(([x, y], index) => `${index ? 'L' : 'M'}${x} ${-y}`).join('');
  // Three arcs of 18 make a wave 54 long to the right of x. The one from -90 ends at -36, so it
  // stays clear of the fold at 0.
  const wave = (x: number, y: number) => line(`M${x} ${y}q9-9 18 0t18 0t18 0`, '#3a9ab866', 3);
  // The pages are given as a right half and mirrored. Fold, waves, route and compass differ from
  // side to side, so they stay outside bothSides, and they follow the pages so as not to be
  // covered.
  return drawing(
    [1060, 550],
    solid(box(0, 6, 1044, 524, 26), ['#8a4fe0', '#48208a'], HAT.edge, line(box(0, 6, 1022, 502, 18), '#ffd65a', 3)),
    bothSides(
      at([5, 9], shape(page, '#d8b880', '#8a6428')),
      solid(page, { across: ['#d8bc84', '#fff2d0 0.12', '#fbe8bc'] }, '#8a6428'),
      shape('M0-212Q240-242 470-220V220Q240 198 0 226Z', { across: ['#6ab8c4', '#a4e4e4 0.14', '#90dce4'] }),
    ),
    line('M0-232V246', '#8a642866', 2),
    wave(-200, -170) + wave(-230, 150) + wave(-450, 10) + wave(20, 10) + wave(330, -170) + wave(-90, 180),
    `<path d="${route}" fill="none" stroke="#c8382c" stroke-width="5" stroke-dasharray="4 13"/>`,
    at(
      [400, 160],
      line(oval(0, 0, 26), '#8a6428', 2),
      shape('M0-40L7-7L40 0L7 7L0 40L-7 7L-40 0L-7-7Z', GILDING, GOLD.edge),
    ),
  );
}
