/** A snowball fight on a frozen lake: a snowman who grows into a king, and an elk with a sledge of gifts. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  posed,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import { front } from '../kit/place';

/**
 * Also fills the hills beside the lake and the caps on the firs, which don't go through snow().
 */
const SNOW = ['#ffffff', '#f0f8ff 0.55', '#b9d4f5'];
const SNOW_EDGE = '#34508f';
/**
 * Shared by the sceptre's crystal and the key.
 */
const ICE = ['#f0fdff', '#8fe0ff', '#4a9df0'];
const RED = ['#ff7a70', '#d6243a'];
const RED_EDGE = '#701020';
/**
 * The edge colour also outlines the snowman's twig arms and the fort's flagpole, so changing the
 * elk's fur affects those too.
 */
const FUR = skinOf('#c98548', { back: '#9c5c2c', belly: '#f6dcb4', edge: '#4e2a12' });

const snow = (outline: string, ...marks: Ink[]): Ink => solid(outline, SNOW, SNOW_EDGE, ...marks);

/**
 * One arm is drawn 10 long and repeated every 60 degrees, then scaled by r / 10. The stroke grows
 * with it: at r 34 a width of 1.4 becomes about 4.8.
 */
const flake = (x: number, y: number, r: number, colour = '#ffffff'): Ink =>
  at(
    [x, y, r / 10],
    times(6, i => moved(`rotate(${i * 60})`, line('M0 0V-10M-3-9L0-6L3-9', colour, 1.4))),
  );

/**
 * The nose comes last because it lies over the snow and sticks out to the left, from x 4 to -30.
 */
const face = (): Ink =>
  snow(oval(0, -46, 56, 50)) +
  bothSides(spots('#ff9db099', [34, -32, 9])) +
  eye(-21, -54, 11, '#fff', -0.1) +
  eye(21, -54, 11, '#fff', -0.1) +
  shape('M-14-24Q0-4 14-24Q0-19-14-24Z', '#e8506a', SNOW_EDGE) +
  solid('M4-45Q10-37 4-30L-30-34Z', ['#ffb347', '#f26a12'], '#8a3a04');

/**
 * The snowy cuff is drawn over the lower edge of the red palm.
 */
const mitten = (): Ink => solid(oval(0, 0, 14, 16), RED, RED_EDGE) + snow(oval(-5, 13, 13, 6));

/**
 * The arms go first so that the snowball hides where they start, at x 52. Hands are placed at the
 * tip of the right arm and mirrored with it; without an argument the twigs stay bare.
 */
const belly = (hands: Ink = ''): Ink =>
  bothSides(limb('M52 36L98 4M82 15L86-4M84 14L104 18', '#a9703c', FUR.edge, 5), at([100, -2], hands)) +
  snow(oval(0, 66, 76, 68));

/**
 * The hanging end is drawn before the wrap, which covers its top. The wrap lies over the joint
 * between head and belly, so forms add it after both.
 */
const scarf = (): Ink =>
  solid('M20 4L46 2L56 62L30 66Z', RED, RED_EDGE, line('M24 40L56 36M26 54L58 50', '#fff', 5)) +
  solid('M-52-10Q0 12 52-10L54 10Q0 34-54 10Z', RED, RED_EDGE, line('M-30-2V22M0 2V26M30-2V22', '#ffffffcc', 6));

/**
 * The snowy brim covers the hat's lower edge, and the bobble sits on its top.
 */
const woollenHat = (): Ink =>
  solid('M-46-80Q-40-136 8-132Q46-124 46-80Z', RED, RED_EDGE, flake(0, -108, 11)) +
  snow('M-52-86Q0-102 52-86L52-70Q0-86-52-70Z') +
  snow(oval(14, -136, 13));

/**
 * The brim is a flat oval drawn over the bottom of the tube, at y -86, and the jewel goes on top
 * of the band.
 */
const topHat = (): Ink =>
  solid('M-34-86L-40-146Q0-156 40-146L34-86Z', ['#5a66c8', '#232a70'], '#10143c', line('M-40-100H40', '#ffd65a', 14)) +
  solid(oval(0, -86, 62, 11), ['#5a66c8', '#232a70'], '#10143c') +
  gem(20, -102, 7, '#ff3d5e');

/**
 * Has to be the first ink of its form, as it hangs behind the body.
 */
const cloak = (): Ink =>
  solid(
    'M-50-4Q-112 60-112 126Q0 146 112 126Q112 60 50-4Z',
    ['#8a7cf5', '#3b2fa8'],
    '#1a1460',
    line('M-114 122Q0 142 114 122', '#fff', 16),
  );

/**
 * The pole stands at x 104, by the right mitten at 100, and is drawn before it so that the hand
 * seems to grip it. The crystal overlaps the pole's upper end by 6.
 */
const sceptre = (): Ink =>
  limb('M104 96V-58', '#ffd65a', GOLD.edge, 6) +
  solid('M104-112L122-80L104-52L86-80Z', ICE, '#1c5aa8') +
  glints([96, -88, 9]);

/**
 * Three gems down the belly, at y 50, 76 and 102.
 */
const buttons = (colour: string): Ink => times(3, i => gem(0, 50 + i * 26, 7, colour));

/**
 * The index is the form's number, from sprout to king. The offsets keep the smaller ones on the
 * same ground: the belly ends at y 134, and 134 * 0.74 + 34 gives 133.2, 134 * 0.88 + 16 gives
 * 133.9. Entries are functions because wincing hands them to posed, which needs to draw the form
 * with another expression.
 */
const FORMS: (() => Ink)[] = [
  () => at([0, 34, 0.74], belly(), buttons('#3a4468'), face(), limb('M0-94Q2-112 14-116', '#5fd06a', '#1c6a30', 5)),
  () => at([0, 16, 0.88], belly(mitten()), buttons('#3a4468'), face(), scarf(), woollenHat()),
  () => belly(mitten()) + buttons('#35c8ff') + face() + scarf() + moved('rotate(-7 0 -80)', topHat()),
  () =>
    cloak() +
    sceptre() +
    belly(mitten()) +
    flake(0, 76, 34, '#6cc4f8') +
    gem(0, 76, 10, '#35c8ff') +
    face() +
    scarf() +
    crown(0, -88, 2),
];

/**
 * Shared by the whole figure and its wincing face, so that one fits over the other when both are
 * anchored alike.
 */
const SNOWMAN: Size = [256, 320];

/**
 * The form must be 0 to 3; beyond that there is no function to call and this throws.
 */
export const snowman = (form: number): Picture => drawing(SNOWMAN, FORMS[form]());

/** The face of that form with its eyes shut. */
export const wincing = (form: number): Picture =>
  drawing(SNOWMAN, within('M-62-92H62V42H-62Z', posed('blinking', FORMS[form])));

export const snowball = (): Picture =>
  drawing([76, 76], snow(oval(0, 0, 34), flake(2, 2, 18, '#8cc4f5')), glints([-18, -18, 8]));

/**
 * The key is drawn upright, with the head overlapping the shaft by 6, and then turned by 45
 * degrees. The glint stays outside the turn, so its place is given in the canvas's own directions.
 */
export const iceKey = (): Picture =>
  drawing(
    [84, 84],
    moved(
      'rotate(45)',
      solid('M-5-8H5V18H17V26H5V31H14V39H-5Z', ICE, '#1c5aa8'),
      solid('M0-44L19-33V-13L0-2L-19-13V-33Z', ICE, '#1c5aa8', flake(0, -23, 13)),
    ),
    glints([-2, -26, 8]),
  );

/**
 * The right antler; elk mirrors it together with the ear.
 */
const antler = (): Ink => limb('M14-30Q30-50 26-84M26-52L48-62L54-80M27-66L12-80', '#ffe2a8', '#7a4a14', 6);

/**
 * Drawn as a box of 40 units around its centre and scaled by side / 40, so ribbon and outline grow
 * too: side 54 gives 1.35. The bow comes first and its foot is hidden by the box.
 */
const gift = (x: number, y: number, side: number, colours: string[]): Ink =>
  at(
    [x, y, side / 40],
    bothSides(limb('M0-20Q10-38 17-28Q16-20 0-20', '#ffd65a', GOLD.edge, 3)),
    solid('M-20-20H20V20H-20Z', colours, '#2a1a50', line('M0-22V22M-22-4H22', '#ffd65a', 7)),
  );

/** It faces left, and draws its sledge. */
export const elk = (): Picture =>
  drawing(
    [420, 250],
    line('M-70 20Q10 60 70 56', '#ffd65a', 4),
    gift(112, 22, 54, ['#7ae08a', '#22994a']),
    gift(162, 12, 46, ['#b79cff', '#6a3fd8']),
    limb('M50 96Q50 114 76 114H196M92 114V96M166 114V96', '#ffd65a', GOLD.edge, 5),
    solid('M62 36Q84 32 92 54H166Q174 22 200 24Q206 96 170 98H92Q66 92 62 36Z', RED, RED_EDGE, flake(130, 76, 15)),
    limb('M-104 60L-122 84L-112 108M-22 60L-4 84L6 106', FUR.back, FUR.edge, 12),
    shell(oval(2, 18, 13, 9), FUR),
    limb('M-88 64L-84 112M-38 64L-40 112', FUR.flank, FUR.edge, 13),
    spots('#3c2210', [-112, 111, 8], [7, 109, 8], [-84, 114, 8.5], [-40, 114, 8.5]),
    shell(oval(-62, 42, 62, 38), FUR, spots('#fff3dc', [-30, 24, 5], [-16, 38, 4], [-36, 44, 3.5])),
    solid('M-84 6Q-62 0-46 6L-48 48Q-66 56-82 48Z', ['#5fd08a', '#1a8a52'], '#0c4428', flake(-65, 28, 10)),
    limb('M-134 14Q-112 34-88 8', '#e2364a', RED_EDGE, 8),
    gem(-114, 33, 9, '#ffc21a'),
    at(
      [-122, -28],
      bothSides(antler(), shell('M32-20Q58-40 66-20Q56-2 36-6Z', FUR, spots('#f0a8a0', [50, -18, 6]))),
      shell(oval(0, 0, 44, 40), FUR, shape(oval(-6, 22, 30, 20), FUR.belly)),
      eye(-20, -8, 10, '#fff', -0.2),
      eye(14, -8, 10, '#fff', -0.2),
      line('M-16 27Q-6 35 6 26', FUR.edge),
      gem(-8, 12, 10, '#ff3d4e'),
    ),
  );

/**
 * The box sits 14 below the centre to leave room for the bow. At 0.93 its side of 72 comes out as
 * 67.
 */
export const present = (): Picture => drawing([96, 110], at([0, 0, 0.93], gift(0, 14, 72, RED)));

/**
 * The point (x, y) is the foot of the trunk. Three tiers rise by 34 and shrink to 0.78 and 0.56,
 * each painted over the one below; the tip is at 84 + 66 * 0.56, about 121 units up before
 * scaling.
 */
const fir = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-7 0V-20H7V0Z', '#4a2c24'),
    times(3, i =>
      at(
        [0, -16 - i * 34, 1 - i * 0.22],
        solid(
          'M0-66Q26-24 54 0Q0 14-54 0Q-26-24 0-66Z',
          ['#2f9c9a', '#14526e'],
          '#0a2c4c',
          shape('M-40-70H40V-30Q24-14 14-28Q0-12-14-28Q-24-14-40-30Z', SNOW),
        ),
      ),
    ),
  );

/**
 * The x is the left edge, while y lies near the middle. A block is 46 wide and 28 high; the fort
 * stacks rows 27 apart, so they overlap by 1 and show no gap.
 */
const block = (x: number, y: number): Ink =>
  at([x, y], snow('M6-13H40Q46-13 46-7V9Q46 15 40 15H6Q0 15 0 9V-7Q0-13 6-13Z'));

/** A wall to hide behind, with a heap of snowballs at its foot. */
const fort = (x: number, y: number, scale: number, colours: string[]): Ink =>
  at(
    [x, y, scale],
    limb('M70-60V-176', '#c98548', FUR.edge, 6),
    solid('M73-174Q104-190 128-168T176-166V-122Q152-110 128-126T73-124Z', colours, '#701020', flake(122, -146, 15)),
    times(4, row => times(4 + (row % 2), i => block(i * 46 - 92 - (row % 2) * 23, -row * 27))),
    ...[-110, -82, -96].map((ball, i) => snow(oval(ball, i === 2 ? -10 : 10, 16))),
  );

/**
 * Three balls at y 18, two at -6 and one at -28, painted from the bottom up so that upper ones
 * rest on lower ones.
 */
const heapOfBalls = (): Picture =>
  drawing(
    [110, 76],
    ...[-34, 0, 34, -17, 17, 0].map((x, i) => snow(oval(x, [18, -6, -28][i < 3 ? 0 : i < 5 ? 1 : 2], 19))),
  );

/** The defenders' side of the battle: a parapet of snow. */
export const parapet = (): Picture =>
  front(
    {
      panels: ['#e8f4ff', '#f6fbff'],
      lifts: [0, 15],
      marks: [line('M-25 0H25M-25 27H25M-6 0V27M14 27V60M-14 27V60', '#8ab4e4', 3)],
      hanging: [snow('M-27-7Q0-13 27-7V3Q18 12 9 5Q0 0-7 8Q-17 13-27 4Z')],
    },
    [heapOfBalls(), 27, 34],
    [present(), 77, 46],
  );

/** Noon on the frozen lake. Drawn for the width of a backdrop; a smaller size shows the same scene from further off. */
export function frozenLake([width, height]: Size): Picture {
  // These scatter points over the scene without randomness, so the picture is the same every time.
  // For i of 0 or more, across gives -693 to 692 and down gives -320 to 319; i = 2 lands at (101,
  // -76).
  const [across, down] = [(i: number) => ((i * 397) % 1386) - 693, (i: number) => ((i * i * 61) % 640) - 320];
  // The scene is 1400 by 640 units and is fitted by height, then cropped at the sides: 760 by 484
  // scales it by 0.756 to about 1059 wide and shows the middle 760. Layers run from the sky to the
  // falling snow in front. The left fort is the same drawing mirrored, so its x of 606 ends up at
  // -606.
  return drawing(
    [width, height],
    moved(
      `scale(${height / 640})`,
      shape('M-700-320H700V320H-700Z', ['#1f8cec', '#7cd4ff 0.3', '#f2fcff 0.56']),
      spots({ radial: ['#fffbe0', '#fff0a0bb 0.35', '#fff0a000'] }, [610, -176, 190]) +
        spots('#fff8c8', [610, -176, 46]),
      ...[-620, -300, 130, 440].map((x, i) =>
        spots(
          '#ffffffdd',
          [x, -270 + (i % 2) * 40, 26],
          [x + 34, -280 + (i % 2) * 40, 34],
          [x + 74, -268 + (i % 2) * 40, 24],
        ),
      ),
      shape('M-700-40L-590-190L-470-60L-340-150L-190-20L-40-90L120 0L280-130L400-40L540-170L700-50V70H-700Z', [
        '#ffffff',
        '#a4d0f4 0.75',
      ]),
      times(29, i => fir(i * 50 - 700, 46 + (i % 3) * 5, 0.34 + (i % 4) * 0.06)),
      shape('M-700 40Q-300 24 100 40T700 36V320H-700Z', ['#f0fdff', '#a8e8fc 0.35', '#58b8ec']),
      times(13, i => line(`M${across(i * 3 + 1)} ${70 + i * 19}l${60 + (i % 3) * 50}-8`, '#ffffffaa', 4 + (i % 3) * 3)),
      line('M-460 150C-200 60-60 250 140 160S330 90 420 190M-300 280C-100 180 60 300 260 250', '#ffffff99', 3),
      shape('M-700 120Q-610 100-560 170T-420 262Q-360 300-330 320H-700Z', SNOW, '#ffffff', 3),
      shape('M700 100Q600 90 560 170T430 264Q370 300 350 320H700Z', SNOW, '#ffffff', 3),
      fir(-640, 190, 1.35) + fir(652, 150, 1.25),
      moved('scale(-1 1)', fort(606, 290, 0.86, RED)) + fort(606, 296, 0.9, ['#ffd65a', '#f0901c']),
      times(26, i => spots('#ffffffcc', [across(i), down(i), 1.5 + (i % 3)])),
      glints([-120, 120, 13], [230, 210, 16], [-660, -40, 10], [40, 60, 9]),
    ),
  );
}
