/** What stands for love in each of the worship stages' editions. */

import { mix, type Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  solid,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/**
 * Runs from grey through white to grey across the blade, which gives it a bright ridge down the
 * middle.
 */
const STEEL = { across: ['#8793a1', '#ffffff', '#8793a1'] };
/**
 * One colour yields the whole look: a paler start of the fill, the colour itself, and a dark
 * violet mixture for the outline.
 */
export const glossy = (outline: string, colour: string, ...marks: Ink[]) =>
  solid(outline, [mix(colour, '#fff', 0.5), colour], mix(colour, '#100020', 0.6), ...marks);

export const HEART = 'M0 38C-70-8-30-58 0-20C30-58 70-8 0 38Z';
export const DROP = 'M0-44C16-18 32-2 32 14A32 30 0 0 1-32 14C-32-2-16-18 0-44Z';
const FLAME = 'M0 40C-50 30-26-4-4-44C0-14 14-16 18-28C42 6 40 36 0 40Z';
/**
 * One barbed arm, turned in steps of 60 degrees from 0 to 300.
 */
export const flake = (): Ink =>
  times(6, i => moved(`rotate(${i * 60})`, line('M0 0V-34M-9-28L0-19L9-28', '#ffffff', 4)));
/**
 * The gem comes last, as it covers the point (0, 24) where guard and grip meet.
 */
export const sword = (colour: string): Ink =>
  solid('M0-52L7-40V22H-7V-40Z', STEEL, '#33445c') +
  limb('M-15 24H15M0 26V42', '#ffc21a', GOLD.edge, 5) +
  gem(0, 24, 5, colour);

/**
 * Outlines here are drawn around the origin and have to fit this square; the sword is the longest,
 * from -52 to 42.
 */
const token = (...inks: Ink[]): Picture => drawing([100, 100], ...inks);

export const heart = () => token(glossy(HEART, '#f0346c'), glints([-18, -16, 8]));
/**
 * The disc's radius of 42 leaves room for the flake's arms of 34; scaled by 0.62, it is about 26
 * within the flame.
 */
export const frostFire = () =>
  token(glossy(FLAME, '#ff6a2c'), at([0, 12, 0.62], shape(oval(0, 0, 42), '#2f8ad0'), flake()));
export const shield = () =>
  token(
    glossy(
      'M0-44Q20-32 38-36Q44 24 0 46Q-44 24-38-36Q-20-32 0-44Z',
      '#2f6ad0',
      line('M0-46V46M-40-8H40', '#ffd23c', 12),
    ),
    gem(0, -8, 8, '#ff3d5e'),
  );
export const droplet = () => token(glossy(DROP, '#2fc0e8'), at([0, 16, 0.36], shape(HEART, '#ff8fb8')));
/**
 * The same sword leans 40 degrees to either side, so the blades cross.
 */
export const swords = () => token(moved('rotate(40)', sword('#b07aff')), moved('rotate(-40)', sword('#3fffb0')));

/** A glass jar whose inside is 100 high, from -50 to 50. */
export const jar = (): Picture =>
  drawing(
    [130, 130],
    shape('M-50-56V40Q-50 56-34 56H34Q50 56 50 40V-56', '#ffffff22', '#ffffff', 4),
    gilded('M-58-62H58V-50H-58Z'),
    line('M-36-34V30', '#ffffffaa', 6),
  );
