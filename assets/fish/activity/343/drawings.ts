/** The dragon gate above its waterfall, and the koi that means to leap it. */

import type { Picture, Size } from '@game/assets/art';
import {
  at,
  bothSides,
  drawing,
  eye,
  fan,
  fin,
  glints,
  type Ink,
  limb,
  line,
  moved,
  oval,
  scales,
  shape,
  skinOf,
  solid,
  spots,
  times,
  trunk,
  within,
} from '@game/assets/fish/fish/drawings/pen';
import {
  around,
  ball,
  chip,
  gilded,
  GILT,
  JADE,
  mirrored,
  piece,
  RED,
  rod,
  written,
} from '@game/assets/fish/fish/drawings/figures/strokes';

/**
 * Shared by the trunk and all the fins of `koi`, and its edge colour also draws the barbels and
 * the mouth. The leaping koi, the charm, the boxes and the baskets all embed `koi().svg`, so a
 * change here recolours every one of them.
 */
const KOI = skinOf('#fff4ea', { back: '#ffd9c4', belly: '#ffffff', fin: '#ffb49a', edge: '#8a2a2a' });
/**
 * Runs from the nose at (104, 6) to a flat tail end at x = -58. The tail fin has its root at x =
 * -50, so the trunk, drawn after it, covers the joint by 8 units. The red patch on the head starts
 * from the same nose point, so move both together.
 */
const BODY = 'M104 6C96-40 20-58-58-10L-58 12C6 54 88 48 104 6Z';

/** White with patches of red, and fins like veils. Its head is on the right. */
export const koi = (): Picture =>
  drawing(
    [260, 170],
    fin(
      'M-50 0C-66-34-96-72-126-62C-106-44-124-30-104 2C-124 30-112 52-126 70C-92 72-66 34-50 4Z',
      KOI,
      fan(-44, 0, 120, 44),
    ),
    fin('M58-34C36-84-22-82-60-58C-42-48-46-34-48-16Z', KOI, fan(20, 10, 110, 44)),
    fin('M20 38C6 78-30 84-50 76C-34 62-30 48-26 30Z', KOI, fan(16, 20, 90, 30)),
    trunk(
      BODY,
      KOI,
      shape('M104 6C100-24 74-44 48-44Q36-18 62-6Q86 0 104 6Z', '#ff5a3c'),
      shape('M26-50Q-20-50-34-26Q-20 6 12-4Q34-18 26-50Z', '#ff4a34'),
      shape('M-40-20L-62-12V14L-40 22Q-26 0-40-20Z', '#ff6a3c'),
      scales(-56, 40, 110, 15, '#c8503a55'),
      line('M56-40Q40 2 58 42', '#d8604a', 3),
    ),
    fin('M44 14C36 44 4 60-20 54C-8 42 0 26 14 12Z', KOI, fan(44, 12, 80, 30)),
    eye(78, -10, 11.5),
    limb('M100 12C112 24 108 40 96 48M96 18C98 30 92 40 84 42', '#ffe0b0', KOI.edge, 2.4),
    line('M104 7q-8 8-18 4', KOI.edge, 2.6),
    glints([34, -34, 9], [-20, 12, 7]),
  );

/** The same, leaping upright out of the spray. */
export const leapingKoi = (): Picture =>
  drawing(
    [300, 380],
    times(9, i => ball(-110 + i * 27, 120 + ((i * 37) % 50), 8 + (i % 3) * 4, '#a8ecff')),
    at([0, -6, 1.36, -66], koi().svg),
    shape('M-140 180Q-120 130-90 158Q-70 110-36 150Q0 112 34 150Q70 108 92 158Q122 132 140 180Z', [
      '#ffffff',
      '#8ae0f8',
    ]),
    glints([96, -120, 12], [-90, -60, 10], [110, 20, 8]),
  );

/** The currency: a golden charm in the shape of a small carp. */
export const charm = (): Picture =>
  drawing(
    [100, 100],
    gilded(oval(0, 0, 45), shape(oval(0, 0, 36), ['#ff7a5a', '#d82a3a'], '#fff0a0', 2.4)),
    moved('rotate(-24) scale(0.36)', koi().svg),
    glints([30, -30, 9]),
  );

/**
 * `half` is half the roof's width without the tips, which reach 30 further on each side. For
 * `eaves(-58, 190)` the tips lie at x = ±220 and y = -76, and the ridge runs from -156 to 156 at y
 * = -108. The ridge is 34 shorter than `half` at each end, so `half` has to stay above 34 or its
 * ends would cross.
 */
const eaves = (y: number, half: number): Ink =>
  gilded(
    `M${-half - 30} ${y - 18}Q${-half} ${y - 16} ${-half + 34} ${y - 50}H${half - 34}Q${half} ${y - 16} ${half + 30} ${y - 18}Q${half} ${y + 8} 0 ${y + 6}T${-half - 30} ${y - 18}Z`,
  );

/** Two jade dragons look at the pearl on its roof. */
const gate = (): Ink =>
  [
    bothSides(piece('M128-60H158V96H128Z', RED), gilded('M120 84H166V104H120Z')),
    piece('M-172-58H172V-18H-172Z', '#2a7ad0', line('M-160-38H160', '#ffe08a', 5)),
    eaves(-58, 190),
    piece('M-72-100H72V-50H-72Z', RED),
    eaves(-100, 104),
    gilded('M-60-96H60V-54H-60Z'),
    written('龙门', 0, -75, 36, '#a01424'),
    ball(0, -160, 13, '#ffffff') + at([0, -160, 0.3], around(10, shape('M-8-60L0-100L8-60Z', '#fff4a0'))),
    bothSides(
      rod('M100-148Q66-140 64-160Q58-178 36-168', JADE, 11),
      piece('M44-180Q24-186 22-168Q26-156 44-160Z', JADE),
      eye(33, -172, 4),
      chip('M42-180L52-194L50-176Z', GILT),
    ),
  ].join('');

/**
 * Draws the left bank alone; `dragonGate` adds the right one by mirroring a second call. The
 * remainders scatter streaks and moss unevenly, yet give the same picture on every call. Streak 2,
 * for example, starts at x = -660 + 88 = -572 and y = -60 + (106 % 90) = -44. Each patch of moss
 * is a pair of dots, the second 30 to the right and 14 below the first.
 */
const cliff = (): Ink =>
  solid(
    'M-700-150Q-560-190-470-130Q-400-150-330-90Q-240-96-190-30L-150 40L-170 130L-130 330H-700Z',
    ['#5ac8a0', '#3a9a98 0.3', '#2a6a98 0.7', '#1c4a80'],
    '#123a64',
    times(12, i =>
      line(`M${-660 + i * 44} ${-60 + ((i * 53) % 90)}l${-14 + (i % 3) * 12} ${120 + (i % 4) * 30}`, '#ffffff22', 9),
    ),
    times(9, i =>
      spots('#8af0b0aa', [-650 + i * 58, -110 + ((i * 41) % 60), 26], [-620 + i * 58, -96 + ((i * 41) % 60), 20]),
    ),
  );

/**
 * The outline is built round its own origin, so `x` and `y` place the cloud's middle and `scale`
 * leaves that point where it is. Closing the path gives the flat base at y = 28. The fill is
 * slightly transparent, which lets the sky and the rays drawn earlier show through.
 */
const cloud = (x: number, y: number, scale: number): Ink =>
  at(
    [x, y, scale],
    shape('M-66 28A28 28 0 0 1-62-28A42 42 0 0 1 14-40A36 36 0 0 1 68-20A25 25 0 0 1 72 28Z', '#ffffffd8'),
  );

/**
 * Used twice, once as the water's fill and once as the bound for its streaks, so both follow the
 * same edge. It narrows from ±176 at the top to ±160 at y = 60, then widens to ±186 at y = 160.
 * That foot lies below the surface of the pool, which is painted later and hides the straight
 * lower edge.
 */
const FALL = 'M-176-20H176L160 60L186 160H-186L-160 60Z';

/** Drawn for the width of a backdrop. The pool at the foot of the fall is left to the koi. */
export function dragonGate([width, height]: Size): Picture {
  // Layers go from back to front: sky, rays, clouds, cliffs, glow, river, fall, gate and pool. The
  // gate has to follow the fall so that its pillars stand before the water, and the foam has to
  // follow the pool to cover the line where the fall meets it. Foam dots run from x = -196 to 196,
  // just past the fall's foot at ±186. Shapes use fixed coordinates of ±700 by ±320 and do not
  // follow `width` or `height`. The leaves take x and y from two parallel lists, so their count
  // must match the length of both.
  return drawing(
    [width, height],
    shape('M-700-320H700V320H-700Z', ['#4ab4f0', '#9ae4ff 0.4', '#ffe9c0 0.62', '#ffd0a0']),
    at([0, -120], around(16, shape('M-26 0L0-900L26 0Z', '#ffffff22'))),
    cloud(-480, -230, 1.1) + cloud(460, -250, 1.3) + cloud(300, -170, 0.7),
    cliff() + mirrored(cliff()),
    shape(oval(0, -90, 240, 150), { radial: ['#fff6b0cc', '#ffe06a00'] }),
    shape('M-182-24Q-150-62 0-60T182-24Q0-8-182-24Z', ['#d8f8ff', '#6accf0']),
    shape(FALL, ['#ffffff', '#a8ecff 0.3', '#5ac4f0 0.7', '#e8fbff']),
    within(
      FALL,
      times(22, i =>
        line(`M${-170 + i * 16}-20l${(i % 3) * 4 - 4} ${60 + ((i * 47) % 110)}`, i % 2 ? '#ffffffaa' : '#2a8ad055', 6),
      ),
    ),
    at([0, -70], gate()),
    shape('M-700 150Q-350 110 0 130T700 150V320H-700Z', ['#5ad4e8', '#1c8ac8 0.4', '#0f4f90']),
    times(18, i => line(`M${-660 + i * 76} ${176 + ((i * 43) % 120)}h${40 + (i % 3) * 20}`, '#ffffff55', 5)),
    times(15, i => spots('#ffffffbb', [-196 + i * 28, 142 + ((i * 17) % 16), 20 + (i % 3) * 6])),
    times(5, i =>
      at(
        [[-600, -470, 450, 560, 640][i], [210, 270, 250, 190, 280][i]],
        chip('M0 0L44-8Q40 16 0 18Q-44 16-44 0Q-40-16 0-16Q20-16 34-12Z', '#4ac87a'),
      ),
    ),
  );
}

/** Where the koi leaves the water, or falls back. */
export const splash = (): Picture =>
  drawing(
    [300, 120],
    shape('M-140 50Q-130-6-96 24Q-84-44-48 10Q-30-58 0 6Q30-58 48 10Q84-44 96 24Q130-6 140 50Q0 66-140 50Z', [
      '#ffffff',
      '#8ae0f8',
    ]),
    times(7, i => ball(-110 + i * 36, -34 + ((i * 29) % 40), 7, '#c8f4ff')),
  );

/** A box on the way to the gate, the finer the further. */
export function box(stage: number): Picture {
  // Stages count from 1, so stage 4 reads index 3, the orange, and is also the first to get
  // glints. A stage outside 1 to 5 finds no colour; `art.ts` asks for exactly that range, so a
  // sixth box needs a sixth colour here.
  const colour = ['#5ac87a', '#4aa8f0', '#b07af0', '#ff8a3c', RED][stage - 1];
  return drawing(
    [92, 88],
    piece('M-36-6H36V32Q0 40-36 32Z', colour, line('M-36 8H36', '#ffffff44', 4)),
    piece('M-40-6Q-40-36 0-36T40-6Q0 2-40-6Z', colour),
    gilded('M-8-35H8V-4H-8Z'),
    gilded('M-42-10H42V0H-42Z'),
    at([0, 6, 0.26, -24], koi().svg),
    stage > 3 && glints([32, -30, 9], [-34, -26, 7]),
  );
}

/** The emblem of the packs: a basket of carps, heaped for the finer one. */
export function basket(isFine: boolean): Picture {
  // Each number is the x of one carp, and every second carp sits 10 higher so that the heads do
  // not form a straight row. The finer basket puts them at -36, -12, 14 and 38, with y at -18,
  // -28, -18 and -28. Turned by -78 degrees, the koi point almost straight up. They are drawn
  // before the basket, whose front then hides their tails.
  const heads = isFine ? [-36, -12, 14, 38] : [-20, 18];
  return drawing(
    [150, 170],
    heads.map((x, i) => at([x, -18 - (i % 2) * 10, 0.42, -78], koi().svg)).join(''),
    piece('M-60-6H60L46 54H-46Z', isFine ? GILT : '#c88a4a', line('M-54 14H54M-50 34H50', '#7a4a1a66', 5)),
    piece('M-66-14H66V4H-66Z', isFine ? RED : '#a8642c'),
    isFine && glints([50, -46, 11], [-54, -40, 9]),
  );
}
