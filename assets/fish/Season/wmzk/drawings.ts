/** The plum grove that the thirsty army was promised: a tree, its plums, the bags below it, and a watering gourd. */

import { alpha, canvas, mix, type Picture, rays, rect, type Size } from '@game/assets/art';
import {
  at,
  drawing,
  glints,
  type Ink,
  line,
  moved,
  oval,
  shape,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';
import {
  ball,
  blossom,
  chip,
  darker,
  edgeOf,
  fluffy,
  folds,
  GILT,
  paler,
  piece,
  RED,
  rod,
} from '@game/assets/fish/fish/drawings/figures/strokes';

/**
 * Used for stems, boughs and trunk, and also for the gourd's stopper and the banner poles.
 */
const BARK = '#8a5230';
const LEAF = '#4fb84a';

/** From the cheapest plum to the dearest. */
export const PLUMS = ['#6fd04a', '#f2455e', '#ffc42a', '#b45cf5'] as const;
/**
 * Runs from side to side and fills the finest plum in place of the shading made from its colour.
 */
const RAINBOW = { across: ['#ff6a8a', '#ffc42a 0.3', '#5fe08a 0.6', '#5aa8ff 0.8', '#c46af5'] };

/**
 * Drawn from its stalk at 0, 0, so x and y are where it is attached and the tilt turns it about
 * that point.
 */
const leaf = (x: number, y: number, tilt: number, scale = 1): Ink =>
  at([x, y, scale, tilt], chip('M0 0Q12-14 30-6Q18 10 0 0Z', LEAF), line('M3-1Q14-5 25-5', darker(LEAF), 1.2));

/**
 * The plum's outline, with a dip at the top where the stem goes in.
 */
const ROUND = 'M0-16C-26-24-27 22 0 22C27 22 26-24 0-16Z';

/**
 * Takes an index into PLUMS, from 0 to 3; anything else finds no colour. The last grade gets the
 * rainbow and glints, but its outline and crease still come from its entry in PLUMS. Stem and leaf
 * are painted first, so the fruit covers the stem's lower end.
 */
export function plum(grade: number): Picture {
  const colour = PLUMS[grade];
  const isFinest = grade === PLUMS.length - 1;
  const fill = isFinest ? RAINBOW : [paler(colour, 0.45), colour, darker(colour, 0.2)];
  return drawing(
    [62, 62],
    rod('M0-14Q2-22 8-26', BARK, 4),
    leaf(2, -20, 4, 0.8),
    solid(ROUND, fill, edgeOf(colour), line('M0-15Q-8 2 1 21', alpha(edgeOf(colour), 0.4), 2)),
    spots('#ffffffcc', [-10, -3, 4]),
    isFinest && glints([-16, -14, 8], [16, 12, 7]),
  );
}

const bough = (course: string, width: number) => rod(course, BARK, width);

/**
 * A clump of leaves with radii rx and ry. The fold lines start at fractions of rx, for rx 86 at
 * -43 and 8.6, but their own length is fixed.
 */
const crown = (x: number, y: number, rx: number, ry: number, colour: string): Ink =>
  at(
    [x, y],
    piece(fluffy(11, rx, ry), colour),
    folds(`M${-rx * 0.5} 6q8-12 18-2M${rx * 0.1} -8q10-12 20 0`, colour, 2.6),
  );

/**
 * Painted from back to front: the rear crowns, the boughs over them, the trunk over the joints of
 * the boughs, then two lighter crowns in front. Leaves and blossoms are scattered by remainders
 * instead of chance, so the tree looks the same each time: leaf 5 has 415 % 400 = 15 and 235 % 160
 * = 75, which puts it at -185, -55.
 */
export const tree = (): Picture =>
  drawing(
    [500, 400],
    shape(oval(6, 158, 120, 14), '#1c4a2066'),
    crown(-120, -104, 86, 56, '#3da24a'),
    crown(172, -86, 74, 54, '#3da24a'),
    crown(20, -92, 108, 66, '#48b050'),
    crown(-152, 4, 70, 42, '#3da24a'),
    crown(160, 20, 72, 42, '#48b050'),
    bough('M0 40Q-40-2-96-6T-184 8', 13),
    bough('M14 20Q40-20 92-40T186-122', 13),
    bough('M70-34Q120-26 178 24', 10),
    bough('M-30-4Q-70-60-124-146', 11),
    bough('M6 0Q-10-50 0-112', 11),
    piece(
      'M-34 160Q-18 120-22 70Q-24 20-4-6L20-4Q26 30 24 72Q24 124 48 160Q28 150 22 160Q8 150-4 162Q-16 150-34 160Z',
      BARK,
      folds('M-8 20Q-2 80-12 140M10 10Q10 80 22 140', BARK, 3),
    ),
    crown(-52, -38, 54, 34, '#5fc85a'),
    crown(60, -8, 46, 30, '#5fc85a'),
    times(16, i => leaf(-200 + ((i * 83) % 400), -130 + ((i * 47) % 160), i * 67, 0.9)),
    times(9, i => blossom(-186 + ((i * 97) % 380), -140 + ((i * 53) % 150), 9, '#ffe0ee')),
  );

/**
 * Takes the same index as plum. The cloth is the plum's colour mixed with some brown, for the
 * finest grade too, which has no rainbow here. The dark oval goes in before the front of the bag,
 * which then covers its lower half and makes it look like an opening.
 */
export const bag = (grade: number): Picture => {
  const colour = PLUMS[grade];
  const cloth = mix(colour, '#8a5230', 0.2);
  return drawing(
    [116, 108],
    shape(oval(0, 46, 46, 7), '#1c3a2066'),
    piece(oval(0, -28, 36, 11), darker(cloth, 0.5)),
    piece(
      'M-36-28Q0-14 36-28Q30-14 40 4C64 40 40 50 0 50C-40 50-64 40-40 4Q-30-14-36-28Z',
      cloth,
      folds('M-22-16Q-30 14-24 40M0-12V46M22-16Q30 14 24 40', cloth, 2.4),
    ),
    rod('M-35-10Q0 2 35-10', GILT, 5),
    ball(0, -4, 6, RED),
  );
};

/**
 * All parts are drawn upright and turned together at the end, so edit them as if the gourd stood
 * straight. The turn tips its neck to the left.
 */
export const gourd = (): Picture =>
  drawing(
    [110, 110],
    moved(
      'rotate(-56)',
      piece('M-9-42H9Q8-28 12-22Q24-8 12 4Q38 20 24 42Q0 56-24 42Q-38 20-12 4Q-24-8-12-22Q-8-28-9-42Z', '#e0a04a'),
      line('M-14 2Q0 8 14 2', RED, 6),
      chip('M-9-50H9V-40H-9Z', BARK),
      spots('#ffffff88', [-10, 22, 5], [-6, -12, 3]),
    ),
  );

export const drop = (): Picture =>
  drawing([18, 24], shape('M0-10C10 2 8 10 0 10C-8 10-10 2 0-10Z', ['#e8fbff', '#5ac8ff'], '#1c7ac0', 1.4));

/** A bamboo flask of spring water, which waters the tree once. */
export const flask = (): Picture =>
  drawing(
    [96, 96],
    piece('M-19-26H19V34Q0 42-19 34Z', '#7fc85a', line('M-19-4Q0 4 19-4M-19 16Q0 24 19 16', darker('#7fc85a'), 3)),
    piece(oval(0, -26, 19, 7), '#c8eca0'),
    rod('M-19-20Q-32-43 0-42Q32-43 19-20', RED, 4),
    at([2, 6], shape('M0-14C14 2 11 14 0 14C-11 14-14 2 0-14Z', ['#e8fbff', '#5ac8ff'], '#1c7ac0')),
    glints([-26, -30, 8]),
  );

/**
 * A layer with its own size, since canvas stacks pictures and not bare shapes. The outlines passed
 * in close at x 380 and y 242, which fits 760 by 484; another size would need other outlines.
 */
const hill = (outline: string, colour: string, size: Size): Picture => ({
  size,
  svg: shape(outline, [paler(colour, 0.25), colour]),
});

/** The grove at dawn, with the army's banners behind the hills. */
export function grove(size: Size): Picture {
  // Placed by a point on the pole, which runs from 40 below it to 26 above: with y -4 it spans 36
  // to -30.
  const banner = (x: number, y: number, colour: string) =>
    at([x, y], rod('M0 40V-26', BARK, 3), chip('M0-26Q16-32 30-22L24-14L30-6Q16-12 0-6Z', colour));
  // Layers from back to front: sky, sun rays, the far hill, the banners in front of it, then two
  // nearer hills in deeper greens. The banners are shapes and need drawing around them to become a
  // layer.
  return canvas(
    size,
    rect(size, ['#8ad8f5', '#d6f4ec 0.45', '#fff0c4 0.7', '#bfe88a']),
    rays(760, '#ffffff', { at: [-220, 170], opacity: 0.35, count: 14 }),
    hill('M-380 40Q-260-50-120 20Q40-70 190 10Q300-40 380 20V242H-380Z', '#8ccfa0', size),
    drawing(size, banner(-300, -4, '#3a7ae0'), banner(150, -12, '#3a7ae0'), banner(300, -10, '#3a7ae0')),
    hill('M-380 90Q-200 40 0 84Q220 40 380 92V242H-380Z', '#7cc860', size),
    hill('M-380 150Q-120 112 120 146Q280 120 380 150V242H-380Z', '#5aac48', size),
  );
}
