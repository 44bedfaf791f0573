/** A greedy goldfish who looks up at what falls, the bags that he is after, and the hooks that are after him. */

import type { Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
  drawing,
  fan,
  fin,
  gem,
  GILDING,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  PUPIL,
  shape,
  skinOf,
  solid,
  spots,
  trunk,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Body, fins and mouth outlines all take their colours from this skin, so the three faces stay
 * matched when it changes.
 */
const SCALES = skinOf('#ff8a3c', { back: '#f0452c', belly: '#fff0c8', fin: '#ff6a4a', edge: '#7a1c10' });

/**
 * The pupil sits 4 above the eye's centre, which makes the fish look up, and with its radius of
 * 7.5 it still fits inside the 13 of the white. Only one eye is drawn; bothSides supplies the
 * other.
 */
const upturnedEye = (): Ink =>
  shape(oval(20, -17, 13), '#fff', PUPIL, 1.8) + spots(PUPIL, [19, -21, 7.5]) + spots('#fff', [21.5, -24, 3]);
/**
 * The same white with a cross in place of the pupil, centred on the eye at 20, -17.
 */
const crossedEye = (): Ink =>
  shape(oval(20, -17, 13), '#fff', PUPIL, 1.8) + line('M14-23L26-11M26-23L14-11', PUPIL, 3.4);

/**
 * Each face is a function, so goldfish draws only the one it is asked for. The keys also form the
 * type of its parameter, so a face added here is accepted there at once.
 */
const FACES = {
  shut: () => bothSides(upturnedEye()) + line('M-13 7Q0 20 13 7', SCALES.edge, 3.2),
  open: () =>
    bothSides(upturnedEye()) + solid(oval(0, 13, 19, 17), '#6a1020', SCALES.edge, spots('#ff7a8c', [0, 28, 13])),
  hooked: () => bothSides(crossedEye()) + shape(oval(0, 10, 7, 9), '#6a1020', SCALES.edge),
};

/**
 * Fins come first so that the trunk hides their roots, and the face comes last to lie on the
 * trunk. The trunk is 88 by 78; the side fins reach x 62, exactly half the width of the frame, so
 * a longer fin needs a wider frame.
 */
export const goldfish = (face: keyof typeof FACES): Picture =>
  drawing(
    [124, 108],
    bothSides(
      fin('M2 28Q30 26 42 48Q24 54 14 47Q4 54 0 40Z', SCALES, fan(0, 28)),
      fin('M34 2Q50-12 60-6Q62 8 55 12Q54 24 36 20Z', SCALES, fan(34, 10)),
    ),
    fin('M-15-34Q-12-54 0-52Q12-54 15-34Z', SCALES, fan(0, -26)),
    trunk(oval(0, 0, 44, 39), SCALES, line('M-12-31q6 6 12 0q6 6 12 0', '#ffd98a', 2)),
    bothSides(spots('#ff5a6a88', [31, 6, 7])),
    FACES[face](),
  );

/**
 * Ordered by the size that sack takes. The scale shrinks the whole drawing inside the same 84
 * square, so a small bag fills less of its picture, not a smaller picture.
 */
const SACKS = [
  { cloth: ['#ff8a72', '#d8222e'], edge: '#6a0c14', scale: 0.78 },
  { cloth: ['#d08cff', '#7a2fd0'], edge: '#34106a', scale: 0.9 },
  { cloth: GILDING, edge: GOLD.edge, scale: 1 },
];

/** Small, middling or large, from 0. */
export function sack(size: number): Picture {
  // The size must be 0, 1 or 2; with another number the lookup gives undefined and this line
  // throws.
  const { cloth, edge, scale } = SACKS[size];
  // The large bag is gold itself, so its cord turns red, as does its seal below, where the lesser
  // bags use gold.
  const cord = size === 2 ? '#e8303a' : '#ffd23c';
  // Bags above size 0 show three coins at x -10, 9 and 0, the last one 3 higher. They are drawn
  // first so that the neck and the sack cover their lower parts. The square in the seal takes the
  // last shade of the cloth.
  return drawing(
    [84, 84],
    moved(
      `scale(${scale})`,
      size > 0 ? [-10, 9, 0].map((x, i) => gilded(oval(x, i > 1 ? -32 : -29, 8))).join('') : '',
      solid('M-12-16L-24-32Q-12-26-8-31Q0-24 8-31Q12-26 24-32L12-16Z', cloth, edge),
      solid('M-12-18C-44 0-42 38 0 38C42 38 44 0 12-18Z', cloth, edge),
      limb('M-13-17Q0-12 13-17M4-14Q16-10 20 0M4-14Q20-18 27-9', cord, edge, 3),
      solid(oval(0, 14, 14), size === 2 ? ['#ff8a72', '#d8222e'] : GILDING, edge),
      shape('M-4.5 9.5h9v9h-9Z', cloth[cloth.length - 1], edge, 1.6),
      glints([-22, 6, 6]),
    ),
  );
}

/** Its point is the picture's centre. */
export const hook = (): Picture =>
  drawing(
    [64, 160],
    limb('M0-44V2C0 26-24 26-24 4V-4L-17 3', '#e4eef8', '#27344e', 4.6),
    line(oval(0, -48, 5), '#27344e', 3),
    limb('M2-22q11 2 6 10t-8 8q-8 4 4 11', '#ff9ab0', '#8a2846', 5),
    at([0, -66], solid(oval(0, 0, 10, 12), '#fff', '#5a1420', shape('M-12-14H12V0H-12Z', '#f0303a'))),
    glints([-24, -7, 7]),
  );

/**
 * The caller gives the colours, so the full and the lost heart have one outline and can replace
 * each other without a shift.
 */
export const heart = (fill: string[], edge: string): Picture =>
  drawing([48, 44], solid('M0 18C-34-4-16-28 0-11C16-28 34-4 0 18Z', fill, edge));

/**
 * Half of the width falls outside the radius of 62: a ring of 12 reaches 68, within the frame's
 * 75. Widths above 26 would be cut off.
 */
export const ring = (colour: string, width: number): Picture =>
  drawing([150, 150], line(oval(0, 0, 62), colour, width));

/**
 * The dark groove is an arc of radius 62 around y 24, the same radius as ring. A ring of width 12
 * centred there leaves 2.5 of the 17-wide groove showing on either side.
 */
export const dial = (): Picture =>
  drawing(
    [176, 120],
    solid('M-80 46V24A80 80 0 0 1 80 24V46Q80 56 70 56H-70Q-80 56-80 46Z', ['#e8493c', '#8a1226'], '#ffd65a'),
    line('M-62 24A62 62 0 0 1 62 24', '#4a0814', 17),
    bothSides(gem(62, 44, 5, '#ffc21a')),
  );
