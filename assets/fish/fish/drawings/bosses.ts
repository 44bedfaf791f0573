/** Bosses roam without turning, so they face the player. */

import { alpha, type Picture } from '@game/assets/art';
import { claw } from './creatures';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
  fierceEye,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  PUPIL,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
} from './pen';

/**
 * The ring and the square hole scale with r, but the hole's outline stays 1.4 wide. With r = 27
 * the ring is 2.25 wide at radius 20, and the hole is 13.5 across, centred on x, y.
 */
const coin = (x: number, y: number, r: number): Ink =>
  solid(oval(x, y, r), ['#fff3a0', '#ffb81c'], GOLD.edge, line(oval(x, y, r * 0.74), '#e08a0a', r / 12)) +
  shape(`M${x - r / 4} ${y - r / 4}h${r / 2}v${r / 2}h${-r / 2}Z`, '#b02020', GOLD.edge, 1.4);

/**
 * Drawn around 0, 0 in its own units, then placed and scaled by `at`. One slanted bone and its
 * mirror image make the cross. The bones come first so that the skull covers their crossing.
 */
export const skull = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    bothSides(line('M-20-12L20 16', '#fff', 5)),
    shape('M-13 0C-16-20 16-20 13 0L7 5V12H-7V5Z', '#fff', PUPIL, 1.6),
    bothSides(spots(PUPIL, [5.5, -3, 3.8]), line('M2.4 7v5', PUPIL, 1.2)),
  );

export function pirateCrab(): Picture {
  const skin = skinOf('#ff5a3c', { back: '#d02820', belly: '#ffd9a8', edge: '#5a0c08' });
  // Painted back to front: limbs and claws are hidden at their roots by the trunk, and the hat
  // comes after the strap of the eye patch. The box is centred on 0, 0, so x has 144 each way and
  // y has 126. The gold tooth lies on the fifth of the six, at -35 + 4 × 12 = 13, and must move
  // with the row.
  return drawing(
    [288, 252],
    bothSides(
      limb('M60 50L104 56L122 86M54 64L88 80L98 110M36 76L60 94L62 116', skin.flank, skin.edge, 11),
      limb('M66 24L104 14L108-14', skin.flank, skin.edge, 15),
      at([108, -34, 2.1, -86], claw(skin)),
      line('M96 4L118 4', GOLD.flank, 8),
    ),
    trunk(
      oval(0, 28, 86, 62),
      skin,
      shape(oval(0, 92, 66, 34), skin.belly),
      spots(alpha(skin.belly, 0.6), [-64, 30, 5], [66, 34, 5], [-54, 46, 3], [56, 48, 3]),
    ),
    shape('M-40 40Q0 52 42 36C34 76-30 78-40 40Z', '#5c0f20', skin.edge) +
      teeth(-35, 43, 6, 12, 12, -0.2) +
      shape('M13 43l6 12l6-13Z', GOLD.flank),
    fierceEye(-28, 8, 17, skin.edge),
    line('M-6-24L82 30', PUPIL, 5) + shape(oval(30, 8, 19, 17), ['#4a4a66', PUPIL], PUPIL),
    solid(
      'M-92-22C-84-56-66-56-56-62C-44-124 44-124 56-62C66-56 84-56 92-22C50-36 30-16 0-14C-30-16-50-36-92-22Z',
      ['#51507a', '#1c1a38'],
      '#0a0820',
    ),
    line('M-88-25C-50-39-30-20 0-18C30-20 50-39 88-25', GOLD.flank, 6),
    skull(0, -64, 1.45),
    glints([-112, -58, 10], [60, -70, 8]),
  );
}

export function octopusKing(): Picture {
  const skin = skinOf('#c05cf5', { back: '#8a34d8', belly: '#ffb8ec', edge: '#38106a' });
  // Strokes one course twice: a thick limb, then a thinner line in the belly colour. The group
  // hands its dash pattern down to that line, and dashes of 0.1 with gaps of 15 leave a row of
  // dots, the suckers.
  const arm = (course: string) =>
    limb(course, skin.flank, skin.edge, 23) + `<g stroke-dasharray="0.1 15">${line(course, skin.belly, 9)}</g>`;
  // Four courses become eight arms by mirroring. They come before the trunk, which hides where
  // they start. The tooth too is drawn once, at x = 7, and mirrored.
  return drawing(
    [312, 300],
    bothSides(
      arm('M50 30C100 50 142 20 132-20C126-40 104-34 108-18'),
      arm('M44 44C76 76 120 92 134 68C140 54 126 48 120 58'),
      arm('M30 50C44 100 70 132 98 120C110 112 102 100 92 104'),
      arm('M12 54C10 90 14 130 38 130C50 128 50 116 42 114'),
    ),
    trunk(
      'M0-110C96-110 100-20 68 18C76 74-76 74-68 18C-100-20-96-110 0-110Z',
      skin,
      spots(alpha(skin.belly, 0.5), [-46, -66, 11], [-62, -40, 6], [50, -62, 8], [32, -78, 5], [64, -38, 5]),
    ),
    bothSides(fierceEye(-31, -4, 19, skin.edge, '#fff3a0')),
    shape('M-22 30Q0 38 22 30C16 52-16 52-22 30Z', '#4a0a30', skin.edge) + bothSides(teeth(7, 33, 1, 10, 10, -2)),
    crown(0, -92, 1.55),
    gem(0, -46, 10, '#22d08a') + glints([-62, -84, 12], [70, -96, 9]),
  );
}

export function goldenToad(): Picture {
  // The seven coins run from x = -105 to 105 in steps of 35, with each second one 6 lower, and
  // come first so that the toad sits on them. The big coin must follow the mouth, or the mouth
  // would cover it.
  return drawing(
    [292, 256],
    times(7, i => coin(-105 + i * 35, 98 + (i % 2) * 6, 20)),
    bothSides(
      shell(
        'M60 10C110-16 146 30 122 70L138 88L112 86L104 98L70 84Z',
        GOLD,
        spots(GOLD.fin, [106, 28, 7], [116, 48, 5], [94, 50, 4]),
      ),
    ),
    trunk(
      'M0-72C70-72 100-36 94 4C104 70 60 96 0 96C-60 96-104 70-94 4C-100-36-70-72 0-72Z',
      GOLD,
      shape(oval(0, 62, 58, 46), GOLD.belly),
      line('M-46 52Q0 64 46 52M-44 72Q0 84 44 72', '#e8b04a'),
    ),
    bothSides(
      shell(oval(48, -68, 29), GOLD) + eye(48, -68, 19, '#ff6a55', -0.1),
      limb('M70 36L58 84', GOLD.flank, GOLD.edge, 19) +
        limb('M58 86l-18 10M58 86v14M58 86l16 11', GOLD.flank, GOLD.edge, 8),
      spots(GOLD.edge, [11, -38, 3]) + spots('#ff6a5566', [70, -22, 12]) + line('M55 62L73 66', '#e0283c', 7),
    ),
    shape('M-72-14Q0 6 72-14C50 34-50 34-72-14Z', ['#7a0c20', '#e0384c'], GOLD.edge, 3),
    coin(0, 20, 27),
    crown(0, -70, 1.25),
    glints([-76, -40, 12], [22, 2, 10], [112, 8, 10], [-96, 92, 9]),
  );
}
