/** The figures of legend, which are worth most. */

import { adjust, alpha, emoji, type Picture } from '@game/assets/art';
import {
  at,
  bothFlanks,
  crown,
  drawing,
  eye,
  fan,
  fierceEye,
  fin,
  gem,
  glints,
  GOLD,
  limb,
  line,
  oval,
  scales,
  shape,
  skinOf,
  solid,
  spots,
  teeth,
  times,
  trunk,
} from './pen';

export function mermaid(): Picture {
  const tail = skinOf('#ff7ac0', { back: '#d848c8', belly: '#ffe6f6', fin: '#4fe6e0', edge: '#4a1a70' });
  const [flesh, fleshEdge] = ['#ffdcc0', '#a85a48'];
  const hair = (outline: string, strands = '') =>
    solid(outline, ['#fff0a0', '#ffb52e'], GOLD.edge, line(strands, '#e0800a88', 2.4));
  return drawing(
    [472, 176],
    fin(
      'M-84 0C-108-36-150-76-206-66C-186-52-196-30-174-20C-168-12-160-4-148 0C-160 4-168 12-174 20C-196 30-186 52-206 66C-150 76-108 36-84 0Z',
      tail,
      fan(-80, 0, 160, 48),
    ),
    hair(
      'M190-50C160-66 134-48 108-56C84-64 62-54 44-60C52-44 66-42 76-38C64-34 54-34 42-36C62-14 100-20 126-16L176 4Z',
      'M170-46C140-44 110-44 76-50M160-32C130-28 110-34 84-28',
    ),
    fin('M44 18C30 48 4 56-16 52C0 42 6 28 6 12Z', tail, fan(44, 10)),
    solid(
      'M84-22C104-14 120-22 146-22L170-12L164 10C150 12 146 26 130 22C116 16 102 16 84 24Z',
      [flesh, '#f8bc9c'],
      fleshEdge,
    ),
    trunk(
      'M96-21C56-40 20-20-14-16C-44-12-66-10-92-5L-92 5C-60 8-40 12-12 16C24 22 60 40 96 22Q84 0 96-21Z',
      tail,
      scales(-90, 92, 76, 12, '#ffffff77'),
    ),
    times(6, i => gem(95 - 6 * Math.sin((i * Math.PI) / 5), -20 + i * 8.3, 4.6, '#fff0fa')),
    solid(
      'M122-20H142C152-4 156 12 144 23C134 28 122 22 120 14Z',
      ['#b8fff8', '#2fc8d8'],
      tail.edge,
      line(fan(134, -8, 40, 16), '#ffffff66', 1.4),
    ),
    limb('M150-6L164 34L204 42', flesh, fleshEdge, 10) + shape(oval(209, 42, 9, 6), flesh, fleshEdge),
    gem(219, 29, 10, '#c8f4ff'),
    solid(oval(187, -16, 29, 28), [flesh, '#ffd0b0'], fleshEdge),
    hair(
      'M216-24C216-58 162-62 154-28C150-12 156 4 164 10C164-4 168-16 176-28C186-24 196-28 200-36C204-30 210-26 216-24Z',
    ),
    eye(187, -14, 6.5) +
      eye(206, -14, 5.5) +
      spots('#ff8a9a77', [179, -3, 5]) +
      line('M192 1q6 5 12-1', '#d03050', 2.4),
    crown(182, -47, 0.72, -8),
    glints([-150, -36, 11], [-130, 30, 8], [40, -8, 9], [226, 18, 7]),
  );
}

export function dragon(): Picture {
  const flame = { ...GOLD, fin: '#ff4530' };
  const spine = 'M170 0C130-34 96-30 66-2C40 22 14 14-10-4C-40-24-66-6-96 2';
  const leg =
    limb('M0 0L-10 22L8 34', GOLD.flank, GOLD.edge, 11) +
    limb('M8 34l14-4M8 34l13 7M8 34l3 13', '#fff', GOLD.edge, 3.4);
  const crest = [
    [136, -34, 22],
    [110, -38, 0],
    [84, -30, -26],
    [58, -12, -36],
    [30, -3, -6],
    [4, -11, 28],
    [-22, -24, 16],
    [-48, -23, -8],
    [-72, -16, -18],
  ];
  return drawing(
    [484, 184],
    bothFlanks(
      fin(
        'M-88 2C-104-34-136-62-186-66C-168-54-166-46-166-40C-182-42-196-38-208-28C-190-26-182-20-178-14C-194-12-206-6-216 2Z',
        flame,
        fan(-84, 2, 150, 40),
      ),
    ),
    shape('M-90 0C-112-22-140-30-166-24L-150-12L-180 0L-150 12L-166 24C-140 30-112 22-90 0Z', {
      across: [GOLD.belly, GOLD.flank],
    }),
    crest.map(([x, y, tilt]) => at([x, y, 1, tilt], fin('M14 6C10-8-2-18-16-20C-10-10-12-2-14 6Z', flame))).join(''),
    at([112, 4], leg) + at([-34, 0], leg),
    trunk(
      'M172-24C130-54 90-46 56-15C38 1 20-3 0-17C-34-38-66-17-102-4L-100 8C-66 6-42-4-20 11C10 32 44 40 80 14C104-6 130 2 160 26Z',
      GOLD,
      scales(-100, 170, 110, 11, '#d9700a99'),
      at([0, 17], line(spine, GOLD.belly, 9)),
    ),
    fin(
      'M176-30C160-46 144-48 128-46L140-32L120-26L138-14L120-2L140 4L128 22L148 20L144 40C160 36 172 28 180 18Z',
      flame,
      fan(180, -4, 80, 26),
    ),
    limb('M182-28C176-48 162-62 144-70M170-50L172-68M158-61L142-56', '#fff3d0', GOLD.edge, 5.5),
    shape('M182 4L228 2L220 24L184 20Z', '#8a1030'),
    trunk('M170 14C186 16 204 24 222 20C222 34 190 38 166 26Z', GOLD) +
      teeth(196, 22, 3, 8, -7) +
      teeth(194, 5, 4, 8, 8, -0.4),
    trunk(
      'M158-8C158-32 184-38 200-24C206-18 212-18 218-22C234-24 238-2 228 4C212 8 198 4 186 10C178 26 158 18 158-8Z',
      GOLD,
    ),
    fierceEye(190, -15, 8.5, flame.fin) + spots(GOLD.edge, [225, -13, 2.6]),
    limb('M220-4C236 20 226 50 196 54C184 56 180 62 182 70M216-22C224-44 212-54 218-68', '#fff3d0', GOLD.edge, 1.6),
    glints([96, -24, 11], [14, 8, 8], [-56, -10, 8], [-150, -40, 9]),
  );
}

export function moonGoddess(): Picture {
  const cloud = (x: number, y: number, scale: number) =>
    at(
      [x, y, scale],
      solid(
        'M-44 14C-62 12-58-12-40-8C-38-28-12-28-6-16C4-32 32-26 32-8C54-14 60 14 40 16C20 26-24 24-44 14Z',
        ['#fff', '#e6dcff'],
        '#8a78d0',
        line('M-18 4q4-12 14-6t-4 12M18 6q8-8 14 0', '#b8a8f0'),
      ),
    );
  const silk = (course: string, colour: string) => limb(course, colour, '#8a2a70', 8);
  const [flesh, fleshEdge, hair] = ['#ffe2cc', '#a85a48', '#2c2148'];
  return drawing(
    [252, 224],
    solid(
      oval(26, -12, 90),
      ['#fffbd8', '#ffe27a'],
      '#e8a820',
      spots('#f5c84a77', [-26, -48, 14], [84, -30, 11], [-38, -8, 8], [70, -72, 7]),
    ),
    silk('M30-14C-10-70-50-10-80-34S-110-40-118-28', '#ff9ad0') +
      silk('M20 10C-20-10-50 30-80 10S-108 8-118 20', '#8fe8ff'),
    solid(
      'M26-16L54-14C62 16 60 44 66 62C20 78-40 74-92 54C-44 48-2 30 26-16Z',
      ['#fff', '#ffc2e0 0.5', '#f56fb0'],
      '#8a2a70',
      line('M36 16C20 44-10 58-44 62M48 18C44 44 30 60 12 70', '#ffffffaa'),
      line('M10 10L62 16', '#e0305a', 7),
    ),
    solid('M36-12C54-10 60 4 78 0C80 18 72 34 58 38C48 24 34 10 36-12Z', ['#fff', '#ffd0e8'], '#8a2a70'),
    adjust(emoji('rabbit', 46), { at: [86, 10], flip: true }).svg,
    shape(
      oval(28, -82, 11, 14) +
        oval(52, -84, 11, 14) +
        'M14-44C8-84 70-84 68-44C66-30 60-24 50-24C30-16 14-4-6-6C8-16 14-28 14-44Z',
      hair,
    ),
    solid('M22-42C30-46 40-54 44-62C50-52 58-48 66-44C68-12 24-10 22-42Z', [flesh, '#ffd4b8'], fleshEdge),
    eye(38, -39, 5) + eye(56, -39, 4.6) + spots('#ff8a9a77', [31, -30, 4]) + line('M43-28q4 4 9 0', '#d03050', 2),
    line('M14-72L66-72', GOLD.flank, 3.4) + gem(41, -73, 5.5, '#ff3d5e') + line('M44-53v1', alpha('#e0305a', 0.9), 3),
    cloud(-44, 68, 0.95) + cloud(52, 74, 1.1),
    glints([-30, -78, 10], [106, -62, 9], [-96, -8, 8]),
  );
}
