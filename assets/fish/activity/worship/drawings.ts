/** The five worlds of the worship stages, and what stands for love in each. */

import { BACKDROP_SIZE, mix, type Picture } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  bothSides,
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
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const SKY = 'M-693-320H693V320H-693Z';
const STEEL = { across: ['#8793a1', '#ffffff', '#8793a1'] };
const glossy = (outline: string, colour: string, ...marks: Ink[]) =>
  solid(outline, [mix(colour, '#fff', 0.5), colour], mix(colour, '#100020', 0.6), ...marks);

const HEART = 'M0 38C-70-8-30-58 0-20C30-58 70-8 0 38Z';
const DROP = 'M0-44C16-18 32-2 32 14A32 30 0 0 1-32 14C-32-2-16-18 0-44Z';
const FLAME = 'M0 40C-50 30-26-4-4-44C0-14 14-16 18-28C42 6 40 36 0 40Z';
const flake = (): Ink => times(6, i => moved(`rotate(${i * 60})`, line('M0 0V-34M-9-28L0-19L9-28', '#ffffff', 4)));
const sword = (colour: string): Ink =>
  solid('M0-52L7-40V22H-7V-40Z', STEEL, '#33445c') +
  limb('M-15 24H15M0 26V42', '#ffc21a', GOLD.edge, 5) +
  gem(0, 24, 5, colour);

/** Scattered over the screen, the same at every bake. */
const strewn = (count: number, size: number, ink: Ink): Ink =>
  times(count, i =>
    at([((i * 373) % 1380) - 690, ((i * 167) % 600) - 310, size * (1 + (i % 3) * 0.5), ((i * 47) % 60) - 30], ink),
  );

const scene = (...inks: Ink[]): Picture => drawing(BACKDROP_SIZE, ...inks);
const token = (...inks: Ink[]): Picture => drawing([100, 100], ...inks);

export const heart = () => token(glossy(HEART, '#f0346c'), glints([-18, -16, 8]));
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
export const swords = () => token(moved('rotate(40)', sword('#b07aff')), moved('rotate(-40)', sword('#3fffb0')));

export const roseClouds = () =>
  scene(
    shape(SKY, ['#c8449a', '#ff9cc4', '#ffe4d4']),
    times(5, i =>
      line(
        oval(0, 420, 760 - i * 22, 640 - i * 22),
        ['#ff8a8a88', '#ffd98a88', '#b8f0a088', '#9fd8ff88', '#c8a8ff88'][i],
        22,
      ),
    ),
    strewn(26, 0.3, shape(HEART, '#ffffff77')),
    times(14, i => spots('#fff4f8', [i * 106 - 690, 320 - (i % 3) * 16, 76])),
  );

export const iceAndFire = () =>
  scene(
    shape(SKY, { across: ['#0c2c78', '#3a6ad0', '#5a2a7c', '#c8341c', '#5a0c14'] }),
    times(6, i =>
      at(
        [i * 96 - 660, 330],
        glossy(
          `M-50 0L-34 ${-190 - (i % 3) * 110}L0 ${-260 - (i % 3) * 110}L34 ${-190 - (i % 3) * 110}L50 0Z`,
          '#6fc8f0',
        ),
      ),
    ),
    times(6, i =>
      moved(
        `translate(${i * 100 + 180} 230) scale(${2.4 + (i % 3)} ${4 + (i % 3) * 2})`,
        shape(FLAME, ['#ff4a1c', '#ffd23c']),
      ),
    ),
    strewn(20, 0.3, flake()),
  );

const tower = (x: number, top: number): Ink =>
  at(
    [x, top],
    glossy(
      'M-50 0H50V600H-50Z',
      '#a8a498',
      line(
        times(9, i => `M-50 ${i * 40 + 30}h100M${(i % 2) * 40 - 20} ${i * 40 + 30}v40`),
        '#00000022',
      ),
    ),
    line('M0-96V-150', '#33445c', 3),
    shape('M0-150l48 14l-48 14Z', '#ffd23c'),
    glossy('M-66 4L0-100L66 4Z', '#2f6ad0'),
    shape('M-12 90V56a12 12 0 0 1 24 0V90Z', '#33304e'),
  );

export const castle = () =>
  scene(
    shape(SKY, ['#3a96e8', '#bfe9ff', '#fff6dc']),
    glossy(`M-693 320V60${times(14, () => 'h56v30h44v-30')}V320Z`, '#98948a'),
    bothSides(tower(620, -130), tower(500, -30)),
    shape('M-693 270Q0 220 693 270V320H-693Z', ['#9be06a', '#3a9a4a']),
  );

export const spring = () =>
  scene(
    shape(SKY, ['#0f7a8c', '#5fe0c8', '#d8fff4']),
    bothSides(
      glossy('M693-320H560Q500-160 580-40Q520 120 470 320H693Z', '#2f8a6c'),
      shape('M590-320H660L640 250H540Z', ['#ffffffdd', '#9fe8ff99']),
      times(5, i => spots('#ffffff', [510 + i * 40, 250, 28])),
    ),
    shape('M-693 250H693V320H-693Z', ['#6fd8e0', '#1c8ac8']),
    strewn(22, 0.24, shape(DROP, '#ffffff66')),
  );

export const swordPeak = () =>
  scene(
    shape(SKY, ['#0a1430', '#1c4460', '#4a8a8c']),
    shape(oval(430, -200, 90), ['#f4ffe8', '#b8e0d0']),
    times(7, i =>
      at(
        [i * 220 - 680, 320],
        shape(`M-170 0L-20 ${-250 - (i % 3) * 80}L30 ${-190 - (i % 3) * 60}L170 0Z`, ['#0c2436', '#2a5a68']),
      ),
    ),
    bothSides(at([610, 60, 5.4, 172], sword('#b07aff'))),
    strewn(18, 0.16, glints([0, 0, 30])),
  );

/** A glass jar whose inside is 100 high, from -50 to 50. */
export const jar = (): Picture =>
  drawing(
    [130, 130],
    shape('M-50-56V40Q-50 56-34 56H34Q50 56 50 40V-56', '#ffffff22', '#ffffff', 4),
    gilded('M-58-62H58V-50H-58Z'),
    line('M-36-34V30', '#ffffffaa', 6),
  );
