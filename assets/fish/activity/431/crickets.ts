/** Fighting crickets seen from above, head up, in layers that move by themselves. */

import { mix, type Picture, type Size } from '@game/assets/art';
import {
  at,
  bothSides,
  crown,
  drawing,
  eye,
  gem,
  GOLD,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  type Skin,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

/** The layers lie on each other, so they are of one size. */
const LAYER: Size = [190, 210];

/** By the last part of a skin's name. */
const COLOURS: Record<string, Skin> = {
  hong: skinOf('#e8543c', { back: '#a02414', belly: '#ffb48a', edge: '#4a0c08' }),
  huang: skinOf('#f8c234', { back: '#c07c10', belly: '#fff0a0', edge: '#5a3004' }),
  cheng: skinOf('#f68c34', { back: '#b85010', belly: '#ffd49a', edge: '#5a2404' }),
  zi: skinOf('#8a5cc8', { back: '#54309a', belly: '#d8b8f8', edge: '#24104c' }),
  zih: skinOf('#b04c9c', { back: '#742468', belly: '#f0b0dc', edge: '#380c34' }),
  lan: skinOf('#4c9ce0', { back: '#2460a4', belly: '#b4e0ff', edge: '#0c2850' }),
  lv: skinOf('#6cb84c', { back: '#387c28', belly: '#d0f0a4', edge: '#12380c' }),
  hui: skinOf('#a09484', { back: '#685c50', belly: '#dcd4c4', edge: '#2c2420' }),
};

const SHADOW = skinOf('#8c7860', { back: '#7c6850', belly: '#a08c74', edge: '#6c5840' });

const TRIM = ['#fff3a0', '#ffc21a', '#f08c0a'];

const legPairs = ({ flank, back, edge }: Skin): Ink =>
  bothSides(
    limb('M14-30L44-46L52-74', back, edge, 6),
    limb('M16-8L52-2L70 20', back, edge, 6),
    limb('M62-22L48 44L66 78', back, edge, 7),
    solid('M12 8Q34-34 64-32Q74-26 64-16Q42-10 22 30Z', [mix(flank, '#ffffff', 0.2), flank, back], edge),
    line('M30 2Q44-16 60-22', '#ffffff66', 3),
    line('M54 12l9-2M51 26l9-2M50 40l10-1', edge, 2.4),
  );

/** The wing cases. The better a cricket, the finer they are trimmed. */
function wings({ flank, back, belly, edge }: Skin, quality: number): Ink {
  const ribs = line('M6-14Q18 20 6 62M14-10Q28 22 14 54M7 8L22 0M8 26L24 16M7 44L21 36', mix(back, edge, 0.3), 2);
  const half = solid('M1-22Q32-18 32 24Q28 66 5 78Q1 76 1 60Z', [mix(flank, '#ffffff', 0.15), flank, back], edge, ribs);
  const rim = quality <= 3 ? line('M4-18Q28-14 28 24Q25 60 6 73', TRIM[quality === 1 ? 0 : 1], 3.4) : '';
  const beads =
    quality <= 5
      ? spots(
          quality <= 2 ? '#fff3a0' : belly,
          ...Array.from({ length: 7 - quality }, (_, i): [number, number, number] => [17, i * 11, 3.2]),
        )
      : '';
  return bothSides(half, rim, beads);
}

/** The middle qualities share their colours, so each has a coat of its own. */
const MARKINGS: Record<number, (skin: Skin) => Ink> = {
  4: ({ belly }) => line('M-24 6L0 20L24 6M-26 26L0 40L26 26M-22 46L0 60L22 46', belly, 4),
  5: ({ belly, edge }) => solid('M0-46L12-30L0-14L-12-30Z', [belly, '#ffffff'], edge),
  6: ({ back, edge }) => bothSides(solid('M3 4Q20-2 29 12Q20 26 3 20Z', [back, edge], edge)),
  7: ({ edge, belly }) => spots(edge, [-12, -30, 6], [12, -30, 6]) + spots(belly, [-12, -30, 3], [12, -30, 3]),
};

export const body = (skin: Skin, quality: number): Picture =>
  drawing(
    LAYER,
    line('M-8 70L-18 98M8 70L18 98', skin.edge, 5),
    shell(oval(0, 34, 25, 47), { ...skin, flank: skin.belly, back: mix(skin.flank, skin.belly, 0.4) }),
    wings(skin, quality),
    shell('M-26-44Q0-54 26-44Q32-28 26-16Q0-6-26-16Q-32-28-26-44Z', skin),
    line('M-16-38Q0-44 16-38', '#ffffff88', 3.4),
    shell('M-23-50Q-28-80 0-84Q28-80 23-50Q0-40-23-50Z', skin),
    shape('M-12-60Q0-74 12-60', 'none', mix(skin.belly, '#ffffff', 0.4), 3),
    eye(-19, -68, 8.5),
    eye(19, -68, 8.5),
    MARKINGS[quality]?.(skin),
    quality === 1 && crown(0, -74, 0.75),
    quality === 2 && gem(0, -30, 6, '#ff3d5e'),
    quality === 3 && gem(0, -30, 5, '#35c8ff'),
  );

export const legs = (skin: Skin): Picture => drawing(LAYER, legPairs(skin));

export const feelers = (): Picture =>
  drawing(
    LAYER,
    bothSides(line('M9-80Q20-98 50-98Q74-96 84-78', '#3c2410', 3.4), line('M9-80Q20-98 50-98', '#8c6438', 1.4)),
  );

export const jaws = (): Picture =>
  drawing(LAYER, bothSides(solid('M3-82Q20-88 15-99Q12-102 3-94Z', ['#fff0c8', '#c87c34'], '#4a2408')));

/** The pictures of one skin, such as "3p_cheng". */
export function skinLayers(name: string, quality: number) {
  const skin = COLOURS[name.split('_')[1]] ?? SHADOW;
  return { [`${name}/body`]: body(skin, quality), [`${name}/legs`]: legs(skin) };
}

export const shadowLayers = { 'default/body': body(SHADOW, 9), 'default/legs': legs(SHADOW) };

const ARMOUR = skinOf('#d8442c', { back: '#8c1c10', belly: '#ffb07c', edge: '#480a06' });
const CHITIN = skinOf('#8a5a34', { back: '#5c3418', belly: '#e8bc84', edge: '#2e1606' });

const flag = (colour: string): Ink =>
  limb('M0 30V-92', '#ffe08a', GOLD.edge, 4) +
  solid('M2-92Q30-102 58-88Q44-72 60-56Q32-64 2-52Z', ['#ffe680', colour], '#5a1c08');

/** The general of the crickets stands upright, in the armour of the stage. */
export const general = (): Picture =>
  drawing(
    [300, 420],
    at(
      [0, 0, 0.94],
      bothSides(
        at([44, -36], moved('rotate(16)', flag('#f08c1a'))),
        at([64, -6], moved('rotate(34)', flag('#38a874'))),
      ),
      bothSides(
        limb('M30 90Q96 60 100 118L78 186', CHITIN.flank, CHITIN.edge, 17),
        limb('M78 186Q92 196 108 190', CHITIN.back, CHITIN.edge, 12),
        limb('M46 10Q96 22 92 62', CHITIN.flank, CHITIN.edge, 14),
        limb('M44 40Q76 60 60 90', CHITIN.flank, CHITIN.edge, 12),
      ),
      shell(
        'M-50-20Q-62 90-30 150Q0 176 30 150Q62 90 50-20Z',
        CHITIN,
        times(5, i => line(`M-50 ${44 + i * 22}Q0 ${62 + i * 22} 50 ${44 + i * 22}`, CHITIN.edge, 3)),
      ),
      shell('M-56-22Q0-44 56-22Q62 30 44 70Q0 92-44 70Q-62 30-56-22Z', ARMOUR),
      times(4, row =>
        times(5, i => shape(`M${-40 + i * 17 - (row % 2) * 4} ${-4 + row * 17}q8 14 16 0`, 'none', '#ffe08a', 3)),
      ),
      solid(oval(0, 22, 17), ['#fff3a0', '#ffc21a', '#f08c0a'], GOLD.edge),
      line('M-8 14H8M0 14V30M-9 30H9', GOLD.edge, 3.4),
      bothSides(
        solid(
          'M40-30Q76-42 84-8Q66 8 46 0Z',
          ['#ff8a5c', '#c02c18'],
          ARMOUR.edge,
          line('M48-8Q66-16 78-8', '#ffe08a', 4),
        ),
      ),
      limb('M92 62L96-80', '#c88c4c', CHITIN.edge, 7),
      solid('M96-128Q114-108 106-82H86Q78-108 96-128Z', ['#ffffff', '#a8b8d0'], '#38485c'),
      bothSides(
        line('M16-128Q40-190 106-176', CHITIN.edge, 6),
        line('M16-128Q40-190 106-176', '#c88c4c', 2.4),
        limb('M14-48Q26-34 10-26', '#ffe0a0', CHITIN.edge, 7),
      ),
      shell('M-56-84Q-58-136 0-142Q58-136 56-84Q50-42 0-38Q-50-42-56-84Z', CHITIN),
      spots('#ff8a5c88', [-38, -66, 10], [38, -66, 10]),
      eye(-27, -88, 19),
      eye(27, -88, 19),
      line('M-14-56Q0-46 14-56', CHITIN.edge, 4),
      solid(
        'M-54-104Q-44-152 0-154Q44-152 54-104Q0-126-54-104Z',
        ['#ff8a5c', '#c02c18'],
        ARMOUR.edge,
        line('M-52-106Q0-128 52-106', '#ffe08a', 8),
      ),
      solid('M0-152Q-22-178 4-206Q34-190 12-152Z', ['#ff9a7c', '#d02c1c'], ARMOUR.edge),
      gem(0, -126, 8, '#35c8ff'),
    ),
  );
