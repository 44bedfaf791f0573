/** What has legs, arms or a shell. Most are seen from above, so they look right whichever way they head. */

import { alpha, mix, type Picture } from '@game/assets/art';
import {
  at,
  bothFlanks,
  drawing,
  eye,
  fan,
  fierceEye,
  fin,
  gem,
  glints,
  GOLD,
  type Ink,
  limb,
  line,
  oval,
  shape,
  shell,
  type Skin,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
} from './pen';

/** A pincer that opens to the right. */
export const claw = (skin: Skin): Ink =>
  shell('M-14 0C-14-15 8-19 21-5C13-7 7-5 3-1C8 3 13 4 19 3C10 15-14 14-14 0Z', skin);

export function shrimp(skin = skinOf('#ff7a6b', { back: '#f5483c', belly: '#ffe0c8' })): Picture {
  const segment = (i: number) =>
    at([-30 + i * 10, [10, 2, -3, -5][i], 1, -42 + i * 13], trunk(oval(0, 0, 10, 9 + i * 2.2), skin));
  return drawing(
    [108, 82],
    line('M38-10C52-34 10-42-22-32M40-8C60-26 34-40 12-38', skin.belly, 1.8),
    limb(
      times(5, i => `M${26 - i * 10} 8q1 9-6 ${16 - i}`),
      skin.flank,
      skin.edge,
      1.4,
    ),
    fin('M-31 12L-51 16Q-50 24-44 24Q-44 32-35 33Z', skin, fan(-31, 12)),
    times(4, segment),
    trunk('M51-8L39-2C38 14 14 16 5 10C0 2 0-12 6-20C20-23 32-17 38-11Z', skin),
    eye(27, -7, 8),
  );
}

export function jellyfish(): Picture {
  const skin = skinOf('#f59bff', { back: '#a86bff', belly: '#ffffff', edge: '#6a2ab0' });
  return drawing(
    [104, 84],
    bothFlanks(
      line('M6-28C-10-38-22-18-42-30M6-12C-14-22-28-4-50-14', '#c9f6ff', 2.2),
      limb('M8-19C-8-27-16-9-34-19', '#ffb8f0', skin.edge, 4),
    ),
    limb('M8-4C-10-12-22 4-44-3M8 6C-8 0-18 14-36 8', '#ffe0fa', skin.edge, 4.5),
    shell(
      'M8-37C62-42 62 42 8 37' + times(5, () => 'q-12-7.4 0-14.8') + 'Z',
      skin,
      line('M13-38Q20 0 13 38', '#ffffff88', 3),
      spots('#ffffff99', [26, -26, 3.4], [40, 0, 2.6], [24, 27, 2.6]),
    ),
    bothFlanks(eye(30, -11, 6.5)),
  );
}

export function squid(): Picture {
  const skin = skinOf('#ffb3c0', { back: '#f5688f', belly: '#fff', fin: '#ff6f9a', edge: '#7a1844' });
  return drawing(
    [108, 78],
    bothFlanks(
      limb('M-14-8C-26-14-24-30-44-29', skin.flank, skin.edge, 3) +
        shape(oval(-45, -29, 6.5, 4), skin.fin, skin.edge, 1.6),
      limb('M-14-7C-28-8-32-20-46-16M-14-2C-28 0-36-10-50-4', skin.flank, skin.edge, 4.4),
    ),
    fin('M52 0C42-12 32-28 20-29Q12-20 12 0Q12 20 20 29C32 28 42 12 52 0Z', skin, fan(14, 0)),
    shell(oval(-11, 0, 13, 14), skin),
    shell(
      'M48 0C34-14 14-20-3-16Q-7 0-3 16C14 20 34 14 48 0Z',
      skin,
      spots(skin.fin, [8, -7, 3], [20, 3, 3.2], [8, 8, 2.2], [29, -3, 2], [19, -9, 1.8]),
    ),
    bothFlanks(eye(-12, -10, 7)),
  );
}

export function crab(): Picture {
  const skin = skinOf('#ff5a3c', { back: '#d92a20', belly: '#ffd2a0', edge: '#661008' });
  return drawing(
    [104, 96],
    bothFlanks(
      limb('M-4-20L-6-36L-18-44M-14-18L-22-33L-35-37M-22-12L-35-22L-46-21', skin.flank, skin.edge, 4),
      limb('M4-18L14-32L24-30', skin.flank, skin.edge, 6),
      at([31, -27, 0.95, 18], claw(skin)),
    ),
    shell(
      oval(-8, 0, 25, 29),
      skin,
      line('M-20-14Q-10 0-20 14', alpha(skin.edge, 0.35)),
      spots(skin.belly, [-8, -16, 3], [-3, 0, 2.4], [-8, 16, 3]),
    ),
    bothFlanks(eye(16, -9, 7.5)),
  );
}

export function lobster(): Picture {
  const skin = skinOf('#f0383f', { back: '#b01428', belly: '#ffc090', fin: '#ff8a3a', edge: '#560818' });
  return drawing(
    [132, 100],
    bothFlanks(
      line('M32-3C62-4 70-14 62-20M30-5C20-40-10-48-36-40', '#ffd9a0', 1.6),
      limb('M8-10L4-24L-4-29M0-10L-6-22L-14-26M-7-9L-15-19L-23-21', skin.flank, skin.edge, 2.4),
      limb('M14-10L22-26L32-28', skin.flank, skin.edge, 6),
      at([40, -28, 1.12, 6], claw(skin)),
    ),
    fin('M-42 0L-56-19Q-65-15-61-7Q-67 0-61 7Q-65 15-56 19Z', skin, fan(-42, 0, 30, 12)),
    times(4, i => shell(oval(-41 + i * 9, 0, 8, 9.5 + i * 1.5), skin)),
    shell(
      'M38 0C30-17 6-19-9-14Q-13 0-9 14C6 19 30 17 38 0Z',
      skin,
      spots(skin.belly, [2, -6, 2], [2, 6, 2], [10, 0, 2.2]),
    ),
    bothFlanks(eye(27, -7, 5.5)),
  );
}

export function turtle(skin: Skin, armour: Skin, ornament = ''): Picture {
  const plates = 'M-30 0L-20-13H2L12 0L2 13H-20ZM-30 0H-48M12 0H32M-20-13L-29-30M2-13L11-32M-20 13L-29 30M2 13L11 32';
  return drawing(
    [136, 124],
    bothFlanks(
      shell('M26-16C34-44 6-60-20-58C-6-48 2-38 4-22Z', skin, spots(skin.back, [14, -38, 3], [4, -48, 2.4])),
      shell('M-30-20C-40-38-56-38-63-31C-54-27-50-18-42-10Z', skin),
    ),
    shape('M-46-5L-62 0L-46 5Z', skin.flank, skin.edge),
    shell('M26-10C40-12 44-17 54-14C70-9 70 9 54 14C44 17 40 12 26 10Z', skin),
    shell(
      oval(-8, 0, 43, 35),
      armour,
      line(plates + oval(-8, 0, 37, 29), alpha(armour.edge, 0.6), 2.4),
      shape('M-25 0L-17-9H-1L7 0L-1 9H-17Z', alpha(armour.belly, 0.55)),
    ),
    bothFlanks(eye(54, -9, 5.5)),
    ornament,
  );
}

export const greenTurtle = (): Picture =>
  turtle(skinOf('#a5e85f', { back: '#58b83c' }), skinOf('#22b07a', { back: '#0f7a58', belly: '#d8ff9a' }));

export const goldenTurtle = (): Picture =>
  turtle(
    GOLD,
    { ...GOLD, flank: '#ffb81c', back: '#e07806' },
    gem(-9, 0, 9, '#ff3d5e') +
      bothFlanks(gem(-9, -21, 4.5, '#22d08a'), gem(17, -12, 3.6, '#35c8ff'), gem(-34, -12, 3.6, '#35c8ff')) +
      glints([4, -28, 7], [-32, 20, 5]),
  );

export function crocodile(): Picture {
  const leg = shell('M8 0C16-16 10-26 18-33L27-35L21-40L25-48L16-45L11-53L7-44C-8-34-14-18-14 0Z', GOLD);
  const ridge = (i: number) => {
    const [x, r] = [52 - i * 16, 7.5 - Math.max(0, i - 5) * 0.7];
    const stud = shape(`M${x + r} 0L${x} ${-r}L${x - r} 0L${x} ${r}Z`, [GOLD.belly, GOLD.fin], GOLD.edge, 1.2);
    return i < 7 ? bothFlanks(at([0, -17 + Math.abs(i - 3)], stud)) : stud;
  };
  return drawing(
    [304, 148],
    bothFlanks(at([34, -18], leg), at([-38, -16], leg), teeth(92, -21, 6, 8, -8, 1.2)),
    shell(
      'M140-13C118-13 104-24 84-27C72-28 66-22 58-24C30-40-20-40-54-24C-84-14-120-9-150 0C-120 9-84 14-54 24C-20 40 30 40 58 24C66 22 72 28 84 27C104 24 118 13 140 13C153 11 153-11 140-13Z',
      GOLD,
      line(
        times(12, i => `M${58 - i * 16} -40q-7 40 0 80`),
        alpha(GOLD.edge, 0.25),
        1.6,
      ),
    ),
    times(12, ridge),
    gem(36, 0, 6, '#22d08a') + gem(4, 0, 8.5, '#ff3d5e') + gem(-28, 0, 6, '#22d08a'),
    bothFlanks(fierceEye(86, -14, 8, GOLD.edge), spots(GOLD.edge, [140, -5, 2.2])),
    glints([112, -6, 8], [-70, -10, 8], [20, 26, 7]),
  );
}

export function clam(): Picture {
  const skin = skinOf('#d98cff', { back: '#9a55f0', belly: '#ffe6fa', edge: '#4a1a8a' });
  return drawing(
    [144, 136],
    trunk(
      'M-28 26L-60-2Q-72-20-56-30Q-58-52-36-51Q-28-68-12-60Q0-71 12-60Q28-68 36-51Q58-52 56-30Q72-20 60-2L28 26Z',
      skin,
      line(fan(0, 30, 110, 26), alpha(skin.edge, 0.3)),
      shape(oval(0, 2, 46, 44), { radial: ['#fff', '#ffd6f4cc 0.6', '#ffd6f400'] }),
    ),
    shape(oval(0, 24, 60, 17), ['#ff7ab0', '#ffc2dc'], skin.edge),
    solid(
      oval(0, 6, 24),
      ['#ffffff', '#fff4fb 0.5', '#b8dcff'],
      mix(skin.edge, '#fff', 0.4),
      spots('#fff', [-8, -4, 7]),
    ),
    solid(
      'M-65 22Q-52 36-40 31Q-28 41-14 35Q0 43 14 35Q28 41 40 31Q52 36 65 22C60 72-60 72-65 22Z',
      [skin.flank, skin.back],
      GOLD.edge,
      line(fan(0, 84, 100, 28), alpha(skin.edge, 0.3)),
    ),
    line('M-63 24Q-52 37-40 32Q-28 42-14 36Q0 44 14 36Q28 42 40 32Q52 37 63 24', GOLD.flank, 3.5),
    glints([16, -12, 11], [-34, -26, 7], [40, -30, 5]),
  );
}
