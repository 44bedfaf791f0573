/** A bright morning on the beach, and a young seahorse with a straw hat and a purse full of coins. */

import type { Picture, Size } from '@game/assets/art';
import { gilded } from '@game/assets/fish/fish/drawings/figures/strokes';
import {
  at,
  drawing,
  eye,
  glints,
  type Ink,
  limb,
  line,
  moved,
  oval,
  shape,
  shell,
  skinOf,
  solid,
  spots,
  times,
} from '@game/assets/fish/fish/drawings/pen';

const SKIN = skinOf('#ffc53a', { back: '#f58a1c', belly: '#fff4c8', edge: '#7a3404' });
const FIN = skinOf('#ff8fa8', { back: '#f0587c', belly: '#ffe0e8', edge: '#8a1c44' });
const STRAW = ['#fff0b0', '#f0c060', '#c8862c'];
const [STRAW_EDGE, LEAF_EDGE] = ['#6e4410', '#0c5a3c'];

const coin = (): Ink =>
  gilded(oval(0, 0, 40)) +
  shape(oval(0, 0, 29), ['#ffd23a', '#ffb01a'], '#b8680a') +
  solid('M0-20L6-6L21-5L9 4L13 19L0 10L-13 19L-9 4L-21-5L-6-6Z', ['#fffbe0', '#ffe680'], '#b8680a');

const hat = (): Ink =>
  solid('M-44 4Q-46-46 0-48Q46-46 44 4Z', STRAW, STRAW_EDGE, line('M-44-30H44M-46-18H46', '#6e441044')) +
  shape('M-45-10Q0 4 45-10V6Q0 20-45 6Z', ['#5ad0ff', '#2a8ae0'], '#0c3a7a') +
  solid('M-84 4Q0-22 84 4Q80 24 0 24Q-80 24-84 4Z', STRAW, STRAW_EDGE, line('M-74 10Q0-8 74 10', '#6e441044'));

const purse = (): Ink =>
  at([-12, -36, 0.42, -10], coin()) +
  at([14, -38, 0.4, 12], coin()) +
  solid('M-34-22H34Q52 34 0 40Q-52 34-34-22Z', ['#ff7a6a', '#d8364a'], '#6e0c20') +
  limb('M-34-20Q0-10 34-20', '#ffe27a', '#8a4504', 6) +
  at([0, 12, 0.36], coin());

export const seahorse = (): Picture =>
  drawing(
    [280, 380],
    shell('M52-10Q104-30 112 16Q124 60 62 74Z', FIN, line('M60 0L104-4M62 20L114 22M62 42L108 52', `${FIN.edge}66`)),
    limb('M34 100Q48 150 10 164Q-30 172-34 142Q-30 122-10 130', SKIN.flank, SKIN.edge, 28),
    line('M40 108l-22 12M40 132l-22 0M24 154l-14-14', `${SKIN.edge}77`, 3),
    shell('M-44-30Q-84 30-50 84Q-10 130 44 116Q82 76 66 14Q58-40 10-52Z', SKIN),
    shape('M-44-16Q-74 32-44 78Q-20 104 8 104Q22 40-6-30Z', ['#fffbe4', '#ffe9a8'], `${SKIN.edge}55`),
    line('M-58 16Q-24 24 8 14M-60 40Q-22 50 12 38M-52 66Q-20 76 14 62', `${SKIN.edge}55`, 3),
    shell('M64-96Q88-100 84-78Q102-74 90-56Q104-44 84-32L54-40Z', FIN),
    shell(
      'M-6-134C56-134 78-100 74-66C70-26 34-12-6-14C-30-14-44-22-56-32L-112-30Q-126-34-124-48Q-122-62-108-62L-66-70C-64-112-40-134-6-134Z',
      SKIN,
    ),
    shape(oval(-117, -47, 7, 10), '#a85008', SKIN.edge),
    eye(-22, -76, 21, '#fff', -0.16),
    spots('#ff8fa099', [8, -40, 12]),
    line('M-60-38Q-44-22-26-32', SKIN.edge, 4),
    at([8, -126, 0.98, 8], hat()),
    limb('M-8 10Q-60 34-82 62', SKIN.flank, SKIN.edge, 17),
    at([-88, 96, 0.96, -8], purse()),
    glints([104, -112, 10], [-104, -110, 8]),
  );

export const luckyCoin = (): Picture => drawing([90, 90], coin());

const palm = (): Ink =>
  limb('M0 0Q-14-90 24-190', '#c8864a', '#5a2e10', 20) +
  times(7, i => line(`M${-12 + i * 3} ${-22 - i * 24}l18-3`, '#5a2e1066', 3)) +
  times(6, i =>
    at([24, -192, 1, i * 52 - 200], solid('M0 0Q50-40 124-8Q70-8 0 10Z', ['#8fe07a', '#2f9a5a'], LEAF_EDGE)),
  ) +
  spots('#8a4a20', [14, -180, 10], [34, -178, 10]);

const castle = (): Ink =>
  solid('M-70 0V-56H-54V-46H-42V-56H-26V-46H26V-56H42V-46H54V-56H70V0Z', ['#ffe6a0', '#e0a858'], '#8a5a24') +
  solid('M-26 0V-96H-14V-86H14V-96H26V0Z', ['#fff0b8', '#e8b464'], '#8a5a24') +
  shape('M-12 0V-24Q0-40 12-24V0Z', '#a8682c', '#8a5a24') +
  limb('M0-96V-136', '#fff', '#8a5a24', 3) +
  shape('M2-136L34-126L2-114Z', '#ff5a6e', '#8a1c34');

const cloud = (x: number, y: number, scale: number): Ink =>
  at([x, y, scale], shape('M-80 20Q-100-10-60-16Q-50-50-10-40Q20-64 46-32Q90-34 84 20Z', ['#ffffff', '#ffffffaa']));

const starfish = (): Ink =>
  solid('M0-24L8-8L26-6L12 6L17 24L0 14L-17 24L-12 6L-26-6L-8-8Z', ['#ffb0a0', '#f0586a'], '#8a1c34');

export const beach = (size: Size): Picture =>
  drawing(
    size,
    shape('M-693-320H693V320H-693Z', ['#5ac8ff', '#a8ecff 0.45', '#e8fff0']),
    spots('#fffbd044', [-300, -210, 120]),
    spots(['#fffff0', '#ffe27a'], [-300, -210, 66]),
    cloud(-520, -180, 1),
    cloud(120, -250, 1.2),
    cloud(560, -170, 0.9),
    shape('M-693 30H693V320H-693Z', ['#3ab8e8', '#7fe8e0']),
    times(14, i => line(`M${((i * 197) % 1340) - 670} ${50 + (i % 5) * 22}q16-8 32 0t32 0`, '#ffffffaa', 3)),
    shape('M-693 190Q-360 120 0 176T693 140V320H-693Z', ['#fff4c4', '#f0c880'], '#ffffff', 6),
    at([-620, 250, 1.2], palm()),
    at([640, 220, 1.1], moved('scale(-1 1)', palm())),
    at([500, 270], castle()),
    at([-470, 280, 1, 12], starfish()),
    at([330, 290, 0.8, -16], starfish()),
  );
