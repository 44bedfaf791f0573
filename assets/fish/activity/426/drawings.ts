/** A harbour at daybreak, and the gull that brings the mail. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  fin,
  glints,
  type Ink,
  limb,
  line,
  moved,
  oval,
  scallop,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const PLUMAGE = skinOf('#ffffff', { back: '#c8d8ea', belly: '#ffffff', fin: '#a9c4e0', edge: '#24395c' });
/**
 * Also colours the gull's legs and feet, so they always match the beak.
 */
const BEAK = skinOf('#ffa53a', { back: '#ee7414', belly: '#ffd890', edge: '#7a3408' });
const NAVY = skinOf('#3a7ad0', { back: '#1c4a96', belly: '#9ad0ff', edge: '#0c2858' });
const LEATHER = ['#d89050', '#8a4c20'];
const SAND = ['#ffe6b0', '#e8b468'];

/**
 * An 80 by 52 envelope around the origin, reused at several scales: in the gull's bag, at its wing
 * tip, as its cap badge, on the paper and as the letter itself. At 2.7 it measures 216 by about
 * 140, which fits the letter's 240 by 160 picture.
 */
const envelope = (): Ink =>
  solid('M-40-26H40V26H-40Z', ['#fffdf4', '#f4dcae'], '#8a5a28', line('M-40 26L-8-4M40 26L8-4', '#d8a868', 2.6)) +
  solid('M-40-26H40L0 10Z', ['#ffffff', '#f8e4bc'], '#8a5a28') +
  solid(oval(0, 4, 9), ['#ff8a7a', '#c82a34'], '#6a1018');

/**
 * The order carries the overlaps. The bag is drawn as back, envelope, flap, so the letter looks
 * tucked inside. The raised wing follows the bag, then the letter at its tip; the head covers the
 * neck, and the cap covers the top of the head.
 */
export const gull = (): Picture =>
  drawing(
    [300, 340],
    at(
      [-11, 0, 0.95],
      limb('M-24 112V138M24 112V138', BEAK.flank, BEAK.edge, 9),
      bothSides(solid('M6 150Q24 128 46 150Z', [BEAK.flank, BEAK.back], BEAK.edge)),
      fin('M-58 20Q-130 30-142 96Q-112 88-100 98Q-84 84-70 92Q-50 76-48 56Z', PLUMAGE),
      shell('M-70 36C-70-20 70-20 70 36C70 92 42 122 0 122C-42 122-70 92-70 36Z', PLUMAGE),
      line('M-52-6Q10 40 58 66', '#8a4c20', 10),
      at(
        [40, 76, 1, 6],
        solid('M-38-26H38V24Q38 32 30 32H-30Q-38 32-38 24Z', LEATHER, '#4a240c'),
        at([4, -30, 0.6, -10], envelope()),
        solid('M-38-26H38V4Q0 26-38 4Z', LEATHER, '#4a240c'),
        spots('#ffd65a', [0, 8, 6]),
      ),
      fin('M58 6Q120-16 138-84Q110-70 98-78Q88-56 72-54Q50-30 48-4Z', PLUMAGE),
      at([128, -96, 0.82, -14], envelope()),
      shell('M-66-64C-66-136 66-136 66-64C66-14 38 6 0 6C-38 6-66-14-66-64Z', PLUMAGE),
      eye(-27, -66, 13, '#fff', 0.12),
      eye(29, -66, 13, '#fff', 0.12),
      spots('#ff9db488', [-48, -42, 11], [50, -42, 11]),
      solid(
        'M-26-46Q2-60 30-46Q40-34 2-22Q-36-34-26-46Z',
        [BEAK.belly, BEAK.flank, BEAK.back],
        BEAK.edge,
        line('M-24-40Q2-30 30-40', BEAK.edge, 2.4),
      ),
      shell('M-62-94Q-56-150 2-150Q60-150 64-94Q2-116-62-94Z', NAVY),
      solid('M-66-90Q0-120 66-90Q74-76 58-78Q0-100-58-78Q-74-76-66-90Z', ['#2a3a5c', '#141e38'], '#080e20'),
      at([0, -122, 0.34], envelope()),
    ),
  );

/**
 * Finished ink rather than a function, placed as it stands in the token, on the paper and on the
 * beach; a new colour here shows in all three.
 */
const PINK_SHELL = scallop(['#fff0f4', '#ffb4cc', '#f07aa8'], '#8a3a5a', '#c8608a');

export const shellToken = (): Picture =>
  drawing([96, 90], PINK_SHELL, spots({ radial: ['#ffffff', '#ffe8c8', '#e8b888'] }, [0, 24, 11]));

/** The letter of welcome, and its paper. */
export const letter = (): Picture => drawing([240, 160], moved('scale(2.7)', envelope()));
/**
 * The inner border keeps 18 units from the edge on each side. The shell and envelope come last so
 * that they lie over its lower corners.
 */
export const paper = (): Picture =>
  drawing(
    [430, 300],
    solid('M-200-136H200V136H-200Z', ['#fffdf2', '#f8e4b8'], '#a87038', line('M-182-118H182V118H-182Z', '#e8bc78', 3)),
    at([-162, 100, 0.66, -16], PINK_SHELL),
    at([158, 102, 0.7, 12], envelope()),
  );

/**
 * The lower colour of the fill is more transparent than the upper one, so the cloud thins out
 * towards its base.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-70 14Q-92 14-84-4Q-70-16-54-10Q-44-42-10-34Q14-60 42-32Q70-36 70-10Q94-8 88 14Z', [
      '#ffffffdd',
      '#ffe0d088',
    ]),
  );

const bird = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], line('M-24 4Q-12-12 0 2Q12-12 24 4', '#4a5a8a', 4));

/**
 * Drawn around its own origin, with the foot at y 130. The three red bands are 32 high and repeat
 * every 66, starting at y -50, 16 and 82, which leaves 34 of white between them. The beam starts
 * as high as the lamp, widens to 160 units and fades to nothing at its far end.
 */
const lighthouse = (): Ink =>
  solid(
    'M-30 130L-20-80H20L30 130Z',
    { across: ['#ffffff', '#d8dcec'] },
    '#3a3a6a',
    times(3, i => shape(`M-40 ${-50 + i * 66}H40V${-18 + i * 66}H-40Z`, '#f0605a')),
  ) +
  solid('M-18-116H18V-80H-18Z', ['#fff8c8', '#ffd65a'], '#3a3a6a') +
  solid('M-30-114Q0-126 30-114L0-150Z', ['#f0605a', '#b82c38'], '#3a3a6a') +
  shape('M18-108L420-190V-30L18-88Z', { across: ['#fff6c0aa', '#fff6c000'] });

/**
 * Painted from the sky forwards. The headland must follow the lighthouse, because its top near y
 * 80 hides the tower's foot at 106. The sand's upper edge and the white foam line repeat the same
 * curve, so edit both together. The light strokes on the sea start at y 56, below the horizon at
 * 36; for i = 4 the stroke is at y 56 + 18 = 74 and is 32 long.
 */
export const harbour = ([width, height]: Size): Picture => {
  const [x, y] = [width / 2, height / 2];
  return drawing(
    [width, height],
    shape(`M${-x}${-y}H${x}V${y}H${-x}Z`, ['#6ab4f0', '#ffd0b8 0.42', '#ffe9b0 0.55']),
    spots({ radial: ['#fffbe0', '#fff0a8 0.4', '#fff0a800'] }, [40, 30, 260]),
    cloud(-420, -210, 1.2),
    cloud(150, -236, 0.9),
    cloud(470, -170, 1.3),
    bird(-160, -170, 1),
    bird(-110, -196, 0.7),
    bird(320, -210, 0.9),
    shape(`M${-x} 36H${x}V${y}H${-x}Z`, ['#ffc890', '#4ab8d8 0.2', '#1c7ab8']),
    times(26, i =>
      line(`M${((i * 173) % width) - x} ${56 + ((i * 37) % 130)}h${30 + ((i * 13) % 50)}`, '#ffffff88', 3),
    ),
    at([-610, -24], lighthouse()),
    shape('M-693 90Q-600 60-520 108T-460 150H-693Z', ['#8a9a7a', '#4a5a58']),
    shape(`M${-x} 214Q-300 150 80 214T${x} 190V${y}H${-x}Z`, SAND),
    line(`M${-x} 214Q-300 150 80 214T${x} 190`, '#ffffffcc', 9),
    at([-420, 270, 0.7, -20], PINK_SHELL),
    at([240, 284, 0.5, 24], scallop(['#f0fbff', '#a8dcf4', '#5aa8d8'], '#8a3a5a', '#c8608a')),
    glints([60, 120, 8], [-240, 100, 7], [380, 130, 8]),
  );
};
